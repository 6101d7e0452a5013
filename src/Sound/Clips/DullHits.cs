namespace Sound.Clips;

/// <summary>Hits of objects that don't ring.</summary>
static class DullHits
{
    /// <summary>A knock on thick boards, or a body that falls to the ground.</summary>
    /// <param name="size">Size of the object: 1 for a small chest. Larger objects sound lower.</param>
    public static Recording Thud(Noise noise, double size) => noise.PlayBands(
        (150 / size, 0.6, 0.2), (320 / size, 1, 0.14), (750 / size, 0.5, 0.08), (1700 / size, 0.25, 0.05),
        (3500 / size, 0.1, 0.02));
}
