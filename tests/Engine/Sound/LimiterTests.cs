namespace Tests.Engine;

public class LimiterTests
{
    const int sampleRate = 48_000;
    const int chunkLength = 960;

    /// <summary>The gain in decibels that multiplies the amplitude by 10.</summary>
    const int tenfoldGain = 20;

    [Theory]
    [InlineData(1, 2f, 2)]
    [InlineData(40, 0.1f, 2)]
    [InlineData(40, 0.1f, 1)]
    [InlineData(sampleRate / 2, 5f, 6)]
    public void Loud_burst_does_not_clip_or_change_the_volume_around_it(
        int burstFrames, float amplitude, int channelCount)
    {
        // Three seconds of a quiet tone, with a burst after one second. Each frame has one sample for each channel, but
        // the game only uses the first two channels.
        var random = new Random(1);
        int usedChannelCount = Math.Min(channelCount, 2);
        var samples = new float[channelCount * 3 * sampleRate];
        for (int i = 0; i < samples.Length; i++)
        {
            bool isUsed = i % channelCount < usedChannelCount;
            if (isUsed) samples[i] = 0.02f * MathF.Sin(i / channelCount * 0.05f);
        }
        for (int frame = 0; frame < burstFrames; frame++)
        {
            int channel = frame % usedChannelCount;
            float value = amplitude * (1 + random.NextSingle());
            int sign = random.Next(2) * 2 - 1;
            samples[channelCount * (sampleRate + frame) + channel] = value * sign;
        }

        var limiter = new Limiter(tenfoldGain);
        for (int i = 0; i < samples.Length; i += chunkLength)
        {
            limiter.Process(samples.AsSpan(i, chunkLength), channelCount);
        }

        Assert.Equal(Limiter.Ceiling, samples.Max(MathF.Abs), 0.001f);

        // The first and the last half second have the normal volume.
        int halfSecond = channelCount * sampleRate / 2;
        Assert.Equal(0.2f, samples[..halfSecond].Max(), 0.001f);
        Assert.Equal(0.2f, samples[^halfSecond..].Max(), 0.001f);
    }
}
