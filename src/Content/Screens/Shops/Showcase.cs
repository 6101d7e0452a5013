namespace Tormalyn.Content;

/// <summary>A bright place for the picture of what is looked at, with rays turning behind it.</summary>
static class Showcase
{
    public static Node Create(float x, float y, int width = 390, int height = 390) => Node.Each(
    [
        new Image("spriteGlass", "panel_sunk", at: (x, y), size: (width, height)),
        new Image("spriteRays", "fxRays", at: (x, y), size: (height - 26, height - 26), alpha: 0.4f) { ContinuousRotation() },
    ]);

    /// <summary>Once round in so many seconds; below zero, the other way.</summary>
    public static Node ContinuousRotation(float secondsPerTurn = 24) =>
        With<RotationTween>(t => (t.To, t.Duration, t.RepeatMode) = (new(0, 0, MathF.CopySign(360, secondsPerTurn)), MathF.Abs(secondsPerTurn), RepeatMode.Loop));
}
