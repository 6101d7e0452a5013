using System.Buffers.Binary;

namespace Sound.Files;

/// <summary>
/// The parts of the "Quite OK Audio" format that the encoder and the game's decoder share. Each sample is predicted
/// from the four samples before it. Only the difference between the prediction and the sample is stored, rounded to one
/// of eight values. Twenty differences with a common scale factor form a slice of 64 bits, and 256 slices per channel
/// form a frame.
/// </summary>
static class QoaFormat
{
    public const int SamplesPerSlice = 20;
    public const int SlicesPerFrame = 256;
    public const int ScaleFactorCount = 16;
    public const int FrameHeaderSize = 8;
    public const int SliceSize = 8;

    /// <summary>For each scale factor, the eight values to which a difference can be rounded.</summary>
    public static readonly int[][] Differences = [.. Enumerable.Range(1, ScaleFactorCount).Select(static i =>
    {
        double scaleFactor = Math.Round(Math.Pow(i, 2.75));
        return new[] { 0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7 }
            .Select(factor => (int)Math.Round(scaleFactor * factor, MidpointRounding.AwayFromZero)).ToArray();
    })];

    /// <summary>Returns the size of a frame in bytes, given the number of slices for each channel.</summary>
    public static int GetFrameSize(int channelCount, int sliceCount) =>
        FrameHeaderSize + channelCount * (QoaPredictor.Size + sliceCount * SliceSize);
}

/// <summary>Predicts the next sample from the last four, and adapts its weights to each error.</summary>
struct QoaPredictor
{
    /// <summary>The size of a stored predictor in bytes.</summary>
    public const int Size = 16;

    int past1, past2, past3, past4;
    int weight1, weight2, weight3, weight4;

    /// <summary>Reads a stored predictor.</summary>
    public QoaPredictor(ReadOnlySpan<byte> bytes)
    {
        past1 = BinaryPrimitives.ReadInt16BigEndian(bytes);
        past2 = BinaryPrimitives.ReadInt16BigEndian(bytes[2..]);
        past3 = BinaryPrimitives.ReadInt16BigEndian(bytes[4..]);
        past4 = BinaryPrimitives.ReadInt16BigEndian(bytes[6..]);
        weight1 = BinaryPrimitives.ReadInt16BigEndian(bytes[8..]);
        weight2 = BinaryPrimitives.ReadInt16BigEndian(bytes[10..]);
        weight3 = BinaryPrimitives.ReadInt16BigEndian(bytes[12..]);
        weight4 = BinaryPrimitives.ReadInt16BigEndian(bytes[14..]);
    }

    /// <summary>Returns the predictor for the first samples of a sound.</summary>
    public static QoaPredictor Create() => new() { weight3 = -(1 << 13), weight4 = 1 << 14 };

    public readonly int Prediction => (weight1 * past1 + weight2 * past2 + weight3 * past3 + weight4 * past4) >> 13;

    /// <summary>
    /// Additional error for large weights, so that the encoder avoids scale factors that lead to them. The weights have
    /// to fit into 16 bits.
    /// </summary>
    public readonly long Penalty
    {
        get
        {
            long sumOfSquares = (long)weight1 * weight1 + (long)weight2 * weight2
                + (long)weight3 * weight3 + (long)weight4 * weight4;
            long excess = Math.Max(0, (sumOfSquares >> 18) - 0x8ff);
            return excess * excess;
        }
    }

    /// <summary>
    /// Returns the sample with the given difference from the prediction, and prepares the next prediction.
    /// </summary>
    public short Decode(int difference)
    {
        short sample = (short)Math.Clamp(Prediction + difference, short.MinValue, short.MaxValue);

        int change = difference >> 4;
        weight1 += past1 < 0 ? -change : change;
        weight2 += past2 < 0 ? -change : change;
        weight3 += past3 < 0 ? -change : change;
        weight4 += past4 < 0 ? -change : change;

        past1 = past2;
        past2 = past3;
        past3 = past4;
        past4 = sample;
        return sample;
    }

    public readonly void Write(Stream file)
    {
        Span<byte> bytes = stackalloc byte[Size];
        ReadOnlySpan<int> values = [past1, past2, past3, past4, weight1, weight2, weight3, weight4];
        for (int i = 0; i < values.Length; i++)
            BinaryPrimitives.WriteInt16BigEndian(bytes[(2 * i)..], (short)values[i]);
        file.Write(bytes);
    }
}
