namespace Tormalyn.Content;

/// <summary>A country: its pictures begin with its name, and its colors and small things are its own.</summary>
sealed record Area(int Id, string Name, uint Ground)
{
    /// <summary>How many stretches of road it has, and how many for scenes.</summary>
    public int LoopSectionCount { get; init; } = 2;
    public int EventSectionCount { get; init; }

    /// <summary>What may stand at the edge of the road.</summary>
    public string[] Props { get; init; } = [];

    /// <summary>What is in the air.</summary>
    public AirParticles? Air { get; init; }
}

/// <summary>
/// Small things that drift over the whole view: how many a second, how fast they fall (below zero they rise), and how
/// large they are.
/// </summary>
sealed record AirParticles(string Sprite, uint Color, float Rate, float FallSpeed, float Size, float Spin = 60, float Alpha = 0.8f);
