using System.Buffers.Binary;

namespace Tormalyn.Desktop;

/// <summary>
/// Reads a sound file in the "Quite OK Audio" format, frame by frame. src/Sound/Files/Qoa.cs writes these files and
/// explains the format.
/// </summary>
sealed class QoaFile : IDisposable
{
    /// <summary>The maximum number of samples that <see cref="ReadFrame"/> returns.</summary>
    public const int MaxFrameLength = maxChannelCount * slicesPerFrame * samplesPerSlice;

    const int maxChannelCount = 2;
    const int slicesPerFrame = 256;
    const int samplesPerSlice = 20;
    const int fileHeaderBytes = 8;
    const int frameHeaderBytes = 8;
    const int predictorBytes = 16;
    const int sliceBytes = 8;

    /// <summary>For each scale factor, the eight values that can be added to a prediction.</summary>
    static readonly int[][] differences = [.. Enumerable.Range(1, 16).Select(static i =>
    {
        double scaleFactor = Math.Round(Math.Pow(i, 2.75));
        return new[] { 0.75, -0.75, 2.5, -2.5, 4.5, -4.5, 7, -7 }
            .Select(factor => (int)Math.Round(scaleFactor * factor, MidpointRounding.AwayFromZero)).ToArray();
    })];

    readonly FileStream file;

    public int ChannelCount { get; }
    public int SampleRate { get; }

    /// <summary>Opens a file. Throws an <see cref="IOException"/> if it is missing or damaged.</summary>
    public QoaFile(string path)
    {
        file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        Span<byte> headers = stackalloc byte[fileHeaderBytes + frameHeaderBytes];
        file.ReadAtLeast(headers, headers.Length, throwOnEndOfStream: false);
        var frameHeader = headers[fileHeaderBytes..];
        ChannelCount = frameHeader[0];
        SampleRate = BinaryPrimitives.ReadInt32BigEndian(frameHeader) & 0xffffff;

        bool isValid = headers.StartsWith("qoaf"u8) && ChannelCount is 1 or maxChannelCount && SampleRate > 0;
        if (!isValid)
        {
            Dispose();
            throw new IOException($"{path} isn't a sound.");
        }
        Rewind();
    }

    public void Dispose() => file.Dispose();

    public void Rewind() => file.Position = fileHeaderBytes;

    /// <summary>
    /// Decodes the next frame, which lasts for about a tenth of a second. Returns the number of samples, or 0 at the
    /// end of the file. The samples of a stereo sound alternate: left, right, left, right.
    /// </summary>
    public int ReadFrame(Span<short> samples)
    {
        // All frames have the same size, except for the last one, which can be smaller.
        Span<byte> frame = stackalloc byte[GetFrameBytes(slicesPerFrame)];
        int frameBytes = file.ReadAtLeast(frame, frame.Length, throwOnEndOfStream: false);
        if (frameBytes == 0) return 0;

        int samplesPerChannel = BinaryPrimitives.ReadUInt16BigEndian(frame[4..]);
        int sliceCount = (samplesPerChannel + samplesPerSlice - 1) / samplesPerSlice;
        bool isValid = sliceCount is > 0 and <= slicesPerFrame && frameBytes == GetFrameBytes(sliceCount);
        if (!isValid) throw new IOException($"{file.Name} is damaged.");

        int length = samplesPerChannel * ChannelCount;
        var slices = frame[GetFrameBytes(sliceCount: 0)..];
        for (int channel = 0; channel < ChannelCount; channel++)
        {
            var predictor = new Predictor(frame[(frameHeaderBytes + channel * predictorBytes)..]);
            int position = channel;
            for (int i = channel; i < sliceCount * ChannelCount; i += ChannelCount)
            {
                ulong slice = BinaryPrimitives.ReadUInt64BigEndian(slices[(i * sliceBytes)..]);
                int end = Math.Min(position + samplesPerSlice * ChannelCount, length);
                DecodeSlice(slice, ref predictor, samples[position..end]);
                position = end;
            }
        }
        return length;
    }

    /// <summary>Returns the size of a frame with this number of slices for each channel.</summary>
    int GetFrameBytes(int sliceCount) => frameHeaderBytes + ChannelCount * (predictorBytes + sliceCount * sliceBytes);

    /// <summary>Decodes samples of one channel. In a stereo sound, these are every other sample.</summary>
    void DecodeSlice(ulong slice, ref Predictor predictor, Span<short> samples)
    {
        // The first four bits are the scale factor, and then each sample has three bits.
        int[] sliceDifferences = differences[slice >> 60];
        slice <<= 4;
        for (int i = 0; i < samples.Length; i += ChannelCount)
        {
            samples[i] = predictor.Decode(sliceDifferences[slice >> 61]);
            slice <<= 3;
        }
    }

    /// <summary>Predicts each sample from the last four, and adapts its weights to each error.</summary>
    struct Predictor(ReadOnlySpan<byte> bytes)
    {
        int past1 = ReadNumber(bytes, 0), past2 = ReadNumber(bytes, 1);
        int past3 = ReadNumber(bytes, 2), past4 = ReadNumber(bytes, 3);
        int weight1 = ReadNumber(bytes, 4), weight2 = ReadNumber(bytes, 5);
        int weight3 = ReadNumber(bytes, 6), weight4 = ReadNumber(bytes, 7);

        static int ReadNumber(ReadOnlySpan<byte> bytes, int index) =>
            BinaryPrimitives.ReadInt16BigEndian(bytes[(2 * index)..]);

        public short Decode(int difference)
        {
            int prediction = (weight1 * past1 + weight2 * past2 + weight3 * past3 + weight4 * past4) >> 13;
            short sample = (short)Math.Clamp(prediction + difference, short.MinValue, short.MaxValue);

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
    }
}
