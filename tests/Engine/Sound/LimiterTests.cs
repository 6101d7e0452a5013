namespace Tests.Engine;

public class LimiterTests
{
    const int sampleRate = 48_000;
    const int chunkLength = 960;

    /// <summary>The gain in decibels that multiplies the amplitude by 10.</summary>
    const int tenfoldGain = 20;

    [Theory]
    [InlineData(1, 2f)]
    [InlineData(40, 0.1f)]
    [InlineData(sampleRate / 2, 5f)]
    public void Loud_burst_does_not_clip_or_change_the_volume_around_it(int burstFrames, float amplitude)
    {
        // Three seconds of a quiet stereo tone, with a burst after one second. The samples of the left and the right
        // channel alternate, so each frame has two samples.
        var random = new Random(1);
        var samples = new float[2 * 3 * sampleRate];
        for (int i = 0; i < samples.Length; i++) samples[i] = 0.02f * MathF.Sin(i / 2 * 0.05f);
        for (int frame = 0; frame < burstFrames; frame++)
        {
            int channel = frame % 2;
            float value = amplitude * (1 + random.NextSingle());
            int sign = random.Next(2) * 2 - 1;
            samples[2 * (sampleRate + frame) + channel] = value * sign;
        }

        var limiter = new Limiter(tenfoldGain);
        for (int i = 0; i < samples.Length; i += chunkLength) limiter.Process(samples.AsSpan(i, chunkLength));

        Assert.Equal(Limiter.Ceiling, samples.Max(MathF.Abs), 0.001f);

        // The first and the last half second have the normal volume.
        Assert.Equal(0.2f, samples[..sampleRate].Max(), 0.001f);
        Assert.Equal(0.2f, samples[^sampleRate..].Max(), 0.001f);
    }
}
