namespace Tests.Engine;

public class LimiterTests
{
    const int Second = 48_000, Tenfold = 20;

    [Theory]
    [InlineData(1, 2f)]
    [InlineData(40, 0.1f)]
    [InlineData(Second / 2, 5f)]
    public void Loud_burst_does_not_clip_or_change_the_volume_around_it(int frames, float height)
    {
        var random = new Random(1);
        float[] mix = [.. Enumerable.Range(0, 2 * 3 * Second).Select(i => 0.02f * MathF.Sin(i / 2 * 0.05f))];
        for (int i = 0; i < frames; i++) mix[2 * (Second + i) + i % 2] = height * (1 + random.NextSingle()) * (random.Next(2) * 2 - 1);

        var limiter = new Limiter(Tenfold);
        for (int i = 0; i < mix.Length; i += 960) limiter.Process(mix.AsSpan(i, 960));

        Assert.Equal(Limiter.Ceiling, mix.Max(MathF.Abs), 0.001f);
        Assert.Equal(0.2f, mix[..Second].Max(), 0.001f);
        Assert.Equal(0.2f, mix[^Second..].Max(), 0.001f);
    }
}
