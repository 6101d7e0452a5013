namespace Engine;

/// <summary>An animation for an <see cref="Animator"/>: a series of sprites, a changing pose, or both.</summary>
/// <param name="SpritePrefix">
/// The name of the sprites without their number, such as "walk" for walk_0, walk_1 and so on. Null if the clip changes
/// only the pose.
/// </param>
/// <param name="Seconds">The duration.</param>
public sealed record Clip(string Name, string? SpritePrefix, float Seconds)
{
    /// <summary>
    /// If true, the clip repeats. Otherwise, the animator stops at the last frame or, if the clip was started by its
    /// <see cref="Trigger"/>, returns to the idle clip.
    /// </summary>
    public bool Loops { get; init; }

    /// <summary>The name of the trigger that starts the clip.</summary>
    public string? Trigger { get; init; }

    /// <summary>The clip plays as long as this <c>bool</c> value of the animator is true.</summary>
    public string? PlaysWhileTrue { get; init; }

    /// <summary>
    /// The clip plays as long as this number of the animator is greater than 0, unless another clip plays because of
    /// <see cref="PlaysWhileTrue"/>.
    /// </summary>
    public string? PlaysWhilePositive { get; init; }

    /// <summary>
    /// If true, the clip is combined with the current one and doesn't stop it. The overlay's sprites replace those of
    /// the current clip, unless that clip was started by a trigger, has <see cref="KeepsSprites"/>, or is an action
    /// that started later.
    /// </summary>
    public bool IsOverlay { get; init; }

    /// <summary>Returns the pose at a point of the clip. The argument goes from 0 to 1.</summary>
    public Func<float, Pose>? Pose { get; init; }

    /// <summary>
    /// Calls of <see cref="Component.OnClipEvent"/> for all components of the object. <c>At</c> is the point of the
    /// clip at which the call is made, from 0 to 1.
    /// </summary>
    public (float At, string Call, int Value)[] Events { get; init; } = [];

    /// <summary>
    /// If true, the remaining events are raised immediately when another clip interrupts this one. Otherwise, they are
    /// skipped: an enemy that is stunned while it attacks doesn't hit.
    /// </summary>
    public bool RaisesEventsWhenInterrupted { get; init; }

    /// <summary>The part of the sprites that the clip shows.</summary>
    public Range Frames { get; init; } = Range.All;

    /// <summary>
    /// The points of the clip at which each sprite ends, from 0 to 1. After the last one, an overlay changes only the
    /// pose. If this is empty, all sprites are shown for the same time.
    /// </summary>
    public float[] FrameEnds { get; init; } = [];

    /// <summary>If true, overlays change only the pose while this clip plays.</summary>
    public bool KeepsSprites { get; init; }

    Sprite[]? frameSprites;

    /// <summary>All sprites with this prefix, in their order. Empty if the clip changes only the pose.</summary>
    internal Sprite[] FrameSprites => frameSprites ??= SpritePrefix is null ? [] : Sprites.GetFrames(SpritePrefix);

    /// <summary>Returns the sprite at a point of the clip, from 0 to 1.</summary>
    internal Sprite GetSprite(float progress)
    {
        var sprites = FrameSprites;
        int start = Frames.Start.GetOffset(sprites.Length);
        int end = Math.Min(Frames.End.GetOffset(sprites.Length), sprites.Length);

        int frame = FrameEnds.Length == 0 ? (int)(progress * (end - start)) : 0;
        foreach (float frameEnd in FrameEnds)
        {
            if (progress >= frameEnd) frame++;
        }

        // If the game runs without sprites, there is only a placeholder.
        return sprites[Math.Min(start + frame, end - 1)];
    }
}
