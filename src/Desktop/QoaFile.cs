using System.Buffers.Binary;
using Sound.Files;
using static Sound.Files.QoaFormat;

namespace Tormalyn.Desktop;

/// <summary>
/// Reads a sound file in the "Quite OK Audio" format, frame by frame. <see cref="QoaFormat"/> explains the format.
/// </summary>
sealed class QoaFile : IDisposable
{
    /// <summary>The maximum number of samples that <see cref="ReadFrame"/> returns.</summary>
    public const int MaxFrameLength = maxChannelCount * SlicesPerFrame * SamplesPerSlice;

    const int maxChannelCount = 2;
    const int fileHeaderSize = 8;

    readonly FileStream file;

    public int ChannelCount { get; }
    public int SampleRate { get; }

    /// <summary>Opens a file. Throws an <see cref="IOException"/> if it is missing or damaged.</summary>
    public QoaFile(string path)
    {
        file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read, bufferSize: 0);
        Span<byte> headers = stackalloc byte[fileHeaderSize + FrameHeaderSize];
        file.ReadAtLeast(headers, headers.Length, throwOnEndOfStream: false);
        var frameHeader = headers[fileHeaderSize..];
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

    public void Rewind() => file.Position = fileHeaderSize;

    /// <summary>
    /// Decodes the next frame, which lasts for about a tenth of a second. Returns the number of samples, or 0 at the
    /// end of the file. The samples of a stereo sound alternate: left, right, left, right.
    /// </summary>
    public int ReadFrame(Span<short> samples)
    {
        // All frames have the same size, except for the last one, which can be smaller.
        Span<byte> frame = stackalloc byte[GetFrameSize(ChannelCount, SlicesPerFrame)];
        int frameBytes = file.ReadAtLeast(frame, frame.Length, throwOnEndOfStream: false);
        if (frameBytes == 0) return 0;

        int samplesPerChannel = BinaryPrimitives.ReadUInt16BigEndian(frame[4..]);
        int sliceCount = (samplesPerChannel + SamplesPerSlice - 1) / SamplesPerSlice;
        bool isValid = sliceCount is > 0 and <= SlicesPerFrame && frameBytes == GetFrameSize(ChannelCount, sliceCount);
        if (!isValid) throw new IOException($"{file.Name} is damaged.");

        int length = samplesPerChannel * ChannelCount;
        var slices = frame[GetFrameSize(ChannelCount, 0)..];
        for (int channel = 0; channel < ChannelCount; channel++)
        {
            var predictor = new QoaPredictor(frame[(FrameHeaderSize + channel * QoaPredictor.Size)..]);
            int position = channel;
            for (int i = channel; i < sliceCount * ChannelCount; i += ChannelCount)
            {
                ulong slice = BinaryPrimitives.ReadUInt64BigEndian(slices[(i * SliceSize)..]);
                int end = Math.Min(position + SamplesPerSlice * ChannelCount, length);
                DecodeSlice(slice, ref predictor, samples[position..end]);
                position = end;
            }
        }
        return length;
    }

    /// <summary>Decodes samples of one channel. In a stereo sound, these are every other sample.</summary>
    void DecodeSlice(ulong slice, ref QoaPredictor predictor, Span<short> samples)
    {
        // The first four bits are the scale factor, and then each sample has three bits.
        int[] differences = Differences[slice >> 60];
        slice <<= 4;
        for (int i = 0; i < samples.Length; i += ChannelCount)
        {
            samples[i] = predictor.Decode(differences[slice >> 61]);
            slice <<= 3;
        }
    }
}
