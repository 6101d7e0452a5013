namespace Engine;

/// A movement: a series of frames, a pose over time, or both, and moments that mean something.
public sealed record Clip(string Name, string? Frames, float Seconds)
{
    /// Begins again at its end. Otherwise it stays on its last frame, or goes back to what played before when it was set off by `Trigger`.
    public bool Loops { get; init; }

    /// The trigger that sets it off.
    public string? Trigger { get; init; }

    /// Plays as long as this switch of the animator is on.
    public string? PlaysWhileTrue { get; init; }

    /// Plays while this number of the animator is above zero.
    public string? PlaysWhilePositive { get; init; }

    /// Lies over what plays and never stops it. What was set off by a trigger keeps its own pictures and takes on only the pose.
    public bool IsOverlay { get; init; }

    /// Offset, angle, scale and tint over the clip's time, from 0 to 1.
    public Func<float, Pose>? Pose { get; init; }

    /// Calls to the components beside the animator, at moments from 0 to 1.
    public (float At, string Call, int Value)[] Events { get; init; } = [];

    /// When another clip cuts it short, the events that it still owes are told at once.
    /// Without this they are dropped, as a blow is by a stun.
    public bool RaisesEventsWhenInterrupted { get; init; }

    Sprite[]? pictures;

    /// Its frames in their order. A mere pose has none.
    internal Sprite[] FrameSprites => pictures ??= Frames is null ? [] : Sprites.GetFrames(Frames);
}
