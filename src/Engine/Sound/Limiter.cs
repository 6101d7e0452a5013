namespace Engine;

/// <summary>
/// Amplifies a stereo mix, and reduces the volume around peaks that would clip. The output is delayed by two
/// milliseconds, so that the volume is already reduced when the peak is heard.
/// </summary>
public sealed class Limiter(float gainDecibels)
{
    /// <summary>
    /// The highest amplitude of the output. It is one decibel below the maximum, since the system may resample the
    /// sound, which can make peaks a little higher.
    /// </summary>
    public const float Ceiling = 0.89f;

    /// <summary>The delay of the output in frames. A frame is a pair of samples, left and right.</summary>
    const int delayFrames = 96;

    /// <summary>
    /// The fraction of the reduction that is removed in each frame after a peak. The volume is back to normal after
    /// about a tenth of a second.
    /// </summary>
    const float recoveryPerFrame = 1 / 4800f;

    readonly float gain = MathF.Pow(10, gainDecibels / 20);

    /// <summary>
    /// The frames that have not been played yet, each with the <see cref="reduction"/> at the time when it was added.
    /// </summary>
    readonly (float Left, float Right, float Reduction)[] delayedFrames = new (float, float, float)[delayFrames];
    int position;                           // the oldest entry of `delayedFrames`, which is replaced next

    /// <summary>The sum of all reductions in <see cref="delayedFrames"/>.</summary>
    double reductionSum;
    float reduction;                        // from 0 for the full volume to 1 for silence
    int holdFrames;                         // number of frames until `reduction` begins to decrease

    /// <summary>
    /// Amplifies and limits the samples in place. The channels alternate, starting with left and right. Any further
    /// channels stay as they are, because the game doesn't use them.
    /// </summary>
    public void Process(Span<float> samples, int channelCount)
    {
        int rightOffset = channelCount == 1 ? 0 : 1;
        for (int i = 0; i < samples.Length; i += channelCount)
        {
            float left = samples[i] * gain;
            float right = samples[i + rightOffset] * gain;
            UpdateReduction(peak: MathF.Max(MathF.Abs(left), MathF.Abs(right)));

            // Use the average reduction of all delayed frames, so that the volume changes smoothly. A peak raises the
            // reduction until the peak itself is played. By then, all delayed frames have the full reduction, and so
            // does their average.
            reductionSum += (double)reduction - delayedFrames[position].Reduction;
            delayedFrames[position] = (left, right, reduction);
            position = (position + 1) % delayFrames;

            var oldestFrame = delayedFrames[position];
            float volume = 1 - (float)(reductionSum / delayFrames);
            samples[i] = oldestFrame.Left * volume;
            samples[i + rightOffset] = oldestFrame.Right * volume;
        }
    }

    void UpdateReduction(float peak)
    {
        if (peak > Ceiling)
        {
            reduction = MathF.Max(reduction, 1 - Ceiling / peak);
            holdFrames = delayFrames;
        }
        else if (holdFrames > 0)
        {
            holdFrames--;
        }
        else
        {
            reduction = reduction < 1e-4f ? 0 : reduction * (1 - recoveryPerFrame);
        }
    }
}
