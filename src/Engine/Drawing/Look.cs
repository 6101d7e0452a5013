namespace Engine;

/// <summary>What can be done to a picture beside tinting it.</summary>
public enum Effect : byte
{
    None,
    /// <summary>
    /// A line of <c>EffectColor</c> around it; an <c>Amount</c> of 1 would be 16 pixels wide.
    /// </summary>
    Outline,
    /// <summary>Its colors turned round by <c>Amount</c>.</summary>
    Invert,
    /// <summary><c>EffectColor</c> mixed in by <c>Amount</c>.</summary>
    Highlight,
    /// <summary>
    /// Everything outside a circle: <c>Amount</c> is its radius in shares of the width. For
    /// <see cref="Sprites.White"/>, in whatever size.
    /// </summary>
    Wipe,
    /// <summary>Its shape alone, filled with <c>EffectColor</c>, without the shadow on the ground.</summary>
    Silhouette,
    /// <summary>What was drawn on the sheet, with places in shares of its size.</summary>
    Offscreen,
}

/// <summary>
/// A picture that runs without end over the box of a renderer, so many of its widths and heights a second.
/// </summary>
public sealed record ScrollingOverlay(Sprite Sprite, Vector2 Speed);

/// <summary>How a renderer looks beyond its sprite and color.</summary>
public record struct Look
{
    public Effect Effect;
    public Color EffectColor;
    public float Amount;

    /// <summary>How far colors are turned round within an outline.</summary>
    public float InteriorInvertAmount;

    internal readonly float OutlineWidth => Amount * 16;
    internal readonly Look Interior => InteriorInvertAmount > 0 ? Invert(InteriorInvertAmount) : default;
    internal readonly Look Silhouette => new() { Effect = Effect.Silhouette, EffectColor = EffectColor };

    public static Look Outline(Color color, float pixels) => new() { Effect = Effect.Outline, EffectColor = color, Amount = pixels / 16 };
    public static Look Invert(float amount) => new() { Effect = Effect.Invert, Amount = amount };
    public static Look Highlight(Color color, float amount) => new() { Effect = Effect.Highlight, EffectColor = color, Amount = amount };

    /// <summary><paramref name="blur"/> is how wide its edge is, in shares of the width as well.</summary>
    public static Look Wipe(float radius, float blur = 0) =>
        new() { Effect = Effect.Wipe, Amount = radius, EffectColor = Color.Clear with { A = blur } };
}
