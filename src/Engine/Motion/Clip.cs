namespace Engine;

/// <summary>A movement: a series of frames, a pose over time, or both, and moments that mean something.</summary>
public sealed record Clip(string Name, string? Frames, float Seconds)
{
    /// <summary>
    /// Begins again at its end. Otherwise it stays on its last frame, or goes back to what played before when it was
    /// set off by <see cref="Trigger"/>.
    /// </summary>
    public bool Loops { get; init; }

    /// <summary>The trigger that sets it off.</summary>
    public string? Trigger { get; init; }

    /// <summary>Plays as long as this switch of the animator is on.</summary>
    public string? PlaysWhileTrue { get; init; }

    /// <summary>Plays while this number of the animator is above zero.</summary>
    public string? PlaysWhilePositive { get; init; }

    /// <summary>
    /// Lies over what plays and never stops it. What was set off by a trigger keeps its own pictures and takes on only
    /// the pose.
    /// </summary>
    public bool IsOverlay { get; init; }

    /// <summary>Offset, angle, scale and tint over the clip's time, from 0 to 1.</summary>
    public Func<float, Pose>? Pose { get; init; }

    /// <summary>Calls to the components beside the animator, at moments from 0 to 1.</summary>
    public (float At, string Call, int Value)[] Events { get; init; } = [];

    /// <summary>
    /// When another clip cuts it short, the events that it still owes are told at once. Without this they are dropped,
    /// as a blow is by a stun.
    /// </summary>
    public bool RaisesEventsWhenInterrupted { get; init; }

    Sprite[]? pictures;

    /// <summary>Its frames in their order. A mere pose has none.</summary>
    internal Sprite[] FrameSprites => pictures ??= Frames is null ? [] : Sprites.GetFrames(Frames);
}
