namespace Engine;

/// <summary>An effect that the shader applies to a sprite.</summary>
public enum Effect : byte
{
    None,
    /// <summary>Draws an outline in the <c>EffectColor</c>. An <c>Amount</c> of 1 means a width of 16 pixels.</summary>
    Outline,
    /// <summary>Inverts the colors. With an <c>Amount</c> below 1, they are inverted only partly.</summary>
    Invert,
    /// <summary>Mixes the <c>EffectColor</c> into the colors. <c>Amount</c> is the fraction of this color.</summary>
    Highlight,
    /// <summary>
    /// Cuts out a circle in the middle. <c>Amount</c> is its radius as a fraction of the width. Only works with
    /// <see cref="Sprites.White"/>, stretched to any size.
    /// </summary>
    Wipe,
    /// <summary>
    /// Fills the shape of the sprite with the <c>EffectColor</c>. Leaves out the shadow on the ground.
    /// </summary>
    Silhouette,
    /// <summary>Used for <see cref="DrawList.OffscreenPage"/>, where positions are fractions of the size.</summary>
    Offscreen,
}

/// <summary>A sprite that scrolls endlessly over another one.</summary>
/// <param name="Speed">The speed, in widths and heights of the other sprite per second.</param>
public sealed record ScrollingOverlay(Sprite Sprite, Vector2 Speed);

/// <summary>The <see cref="Engine.Effect"/> of a sprite, with its settings.</summary>
public record struct Look
{
    const float pixelsPerOutlineAmount = 16;

    public Effect Effect;

    /// <summary>The second color that some effects need, such as the color of the outline.</summary>
    public Color EffectColor;

    /// <summary>The strength of the effect, from 0 to 1.</summary>
    public float Amount;

    /// <summary>The strength with which the colors inside an outline are inverted, from 0 to 1.</summary>
    public float InteriorInvertAmount;

    /// <summary>The width of the outline in pixels.</summary>
    internal readonly float OutlineWidth => Amount * pixelsPerOutlineAmount;

    /// <summary>The look of the sprite inside its outline.</summary>
    internal readonly Look Interior => InteriorInvertAmount > 0 ? Invert(InteriorInvertAmount) : default;
    internal readonly Look Silhouette => new() { Effect = Effect.Silhouette, EffectColor = EffectColor };

    public static Look Outline(Color color, float pixels) =>
        new() { Effect = Effect.Outline, EffectColor = color, Amount = pixels / pixelsPerOutlineAmount };

    public static Look Invert(float amount) => new() { Effect = Effect.Invert, Amount = amount };

    public static Look Highlight(Color color, float amount) =>
        new() { Effect = Effect.Highlight, EffectColor = color, Amount = amount };

    /// <summary>Creates an <see cref="Effect.Wipe"/>.</summary>
    /// <param name="radius">The radius of the hole, as a fraction of the width.</param>
    /// <param name="blur">The width of the soft edge around the hole, as a fraction of the width.</param>
    public static Look Wipe(float radius, float blur = 0) =>
        new() { Effect = Effect.Wipe, Amount = radius, EffectColor = Color.Clear with { A = blur } };
}
