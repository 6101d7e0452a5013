namespace Tormalyn.Content;

/// <summary>The look of an area. The names of its ground sprites start with <paramref name="Name"/>.</summary>
/// <param name="GroundColor">Color that is shown until the ground sprites are loaded.</param>
sealed record Area(int Id, string Name, uint GroundColor)
{
    /// <summary>Number of normal sections, which appear again and again during a run.</summary>
    public int LoopSectionCount { get; init; } = 2;

    /// <summary>Number of different sections that are used only for events.</summary>
    public int EventSectionCount { get; init; }

    /// <summary>Sprites of the props that can stand beside the road.</summary>
    public string[] Props { get; init; } = [];

    public AirParticles? AirParticles { get; init; }
}

/// <summary>Particles that float in the air of an area, such as snowflakes or sparks.</summary>
/// <param name="Rate">Number of new particles per second.</param>
/// <param name="FallSpeed">Units per second. Particles with a negative speed rise.</param>
/// <param name="Spin">Largest rotation speed, in degrees per second.</param>
sealed record AirParticles(string Sprite, uint Color, float Rate, float FallSpeed, float Size, float Spin = 60,
    float Alpha = 0.8f);
