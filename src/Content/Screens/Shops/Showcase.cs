namespace Tormalyn.Content;

/// <summary>A bright background for the image of the selected item, with rotating rays.</summary>
static class Showcase
{
    public static Node Create(float x, float y, int width = 390, int height = 390) => Node.Each(
    [
        new Image("spriteGlass", "panel_sunk", at: (x, y), size: (width, height)),
        new Image("spriteRays", "fxRays", at: (x, y), size: (height - 26, height - 26), alpha: 0.4f)
        {
            ContinuousRotation(),
        },
    ]);

    /// <summary>Rotates the object forever. With a negative number of seconds, it turns the other way.</summary>
    public static Node ContinuousRotation(float secondsPerTurn = 24) =>
        With<RotationTween>(t =>
        {
            t.To = new(0, 0, MathF.CopySign(360, secondsPerTurn));
            t.Duration = MathF.Abs(secondsPerTurn);
            t.RepeatMode = RepeatMode.Loop;
        });
}
