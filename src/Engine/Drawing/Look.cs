namespace Engine;

/// What can be done to a picture beside tinting it.
public enum Effect : byte
{
    None,
    /// A line of `Extra` around it; an `Amount` of 1 would be 16 pixels wide.
    Outline,
    /// Its colours turned round by `Amount`.
    Invert,
    /// `Extra` mixed in by `Amount`.
    Highlight,
    /// Everything outside a circle: `Amount` is its radius in shares of the width. For `Sprites.White`, in whatever size.
    Wipe,
    /// Its shape alone, filled with `Extra`, without the shadow on the ground.
    Silhouette,
    /// What was drawn on the sheet, with places in shares of its size.
    Offscreen,
}

/// A picture that runs without end over the box of a renderer, so many of its widths and heights a second.
public sealed record ScrollingOverlay(Sprite Sprite, Vector2 Speed);

/// How a renderer looks beyond its sprite and colour.
public record struct Look
{
    public Effect Effect;
    public Color EffectColor;
    public float Amount;

    /// How far colours are turned round within an outline.
    public float InteriorInvertAmount;

    internal readonly float OutlineWidth => Amount * 16;
    internal readonly Look Interior => InteriorInvertAmount > 0 ? Invert(InteriorInvertAmount) : default;
    internal readonly Look Silhouette => new() { Effect = Effect.Silhouette, EffectColor = EffectColor };

    public static Look Outline(Color color, float pixels) => new() { Effect = Effect.Outline, EffectColor = color, Amount = pixels / 16 };
    public static Look Invert(float amount) => new() { Effect = Effect.Invert, Amount = amount };
    public static Look Highlight(Color color, float amount) => new() { Effect = Effect.Highlight, EffectColor = color, Amount = amount };

    /// `blur` is how wide its edge is, in shares of the width as well.
    public static Look Wipe(float radius, float blur = 0) =>
        new() { Effect = Effect.Wipe, Amount = radius, EffectColor = Color.Clear with { A = blur } };
}
