namespace Tormalyn.Content;

/// A country: its pictures begin with its name, and its colours and small things are its own.
sealed record Area(int Id, string Name, uint Ground)
{
    /// How many stretches of road it has, and how many for scenes.
    public int LoopSectionCount { get; init; } = 2;
    public int EventSectionCount { get; init; }

    /// What may stand at the edge of the road.
    public string[] Props { get; init; } = [];

    /// What is in the air.
    public AirParticles? Air { get; init; }
}

/// Small things that drift over the whole view: how many a second, how fast they fall (below zero they rise), and how large they are.
sealed record AirParticles(string Sprite, uint Color, float Rate, float FallSpeed, float Size, float Spin = 60, float Alpha = 0.8f);
