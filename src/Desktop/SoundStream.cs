using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>
/// A sound that is playing. Its file is decoded little by little, and SDL mixes the result with all other sounds.
/// </summary>
sealed unsafe class SoundStream(SDL_AudioDeviceID device, string path, bool loops) : IDisposable
{
    /// <summary>The duration of the samples that are decoded in advance.</summary>
    const float bufferSeconds = 0.3f;

    readonly SDL_AudioStream* stream = SDL_CreateAudioStream(null, null);

    /// <summary>The sound file, or null before the first call of <see cref="DecodeAhead"/>.</summary>
    QoaFile? file;
    bool isAtEnd;

    public void Dispose()
    {
        SDL_DestroyAudioStream(stream);
        file?.Dispose();
    }

    public void SetVolumeAndPitch(float volume, float pitch)
    {
        SDL_SetAudioStreamGain(stream, volume);
        SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(pitch, 0.01f, 100));
    }

    /// <summary>
    /// Decodes the samples that will be needed soon. Returns false if the sound has ended, or if its file is missing or
    /// damaged.
    /// </summary>
    public bool DecodeAhead()
    {
        try
        {
            file ??= OpenFile();
            int bufferBytes = (int)(bufferSeconds * file.SampleRate) * file.ChannelCount * sizeof(short);
            while (!isAtEnd && SDL_GetAudioStreamQueued(stream) < bufferBytes) DecodeFrame(file);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            MainLoop.Post(() =>
                Log.ErrorOnce($"The sound {path} is missing or damaged. Build or copy the game again."));
            return false;
        }
        return !isAtEnd || SDL_GetAudioStreamQueued(stream) > 0;
    }

    /// <summary>Opens the file and connects the stream to the device.</summary>
    QoaFile OpenFile()
    {
        var newFile = new QoaFile(path);
        var format = new SDL_AudioSpec
        {
            format = SDL_AUDIO_S16,
            channels = newFile.ChannelCount,
            freq = newFile.SampleRate,
        };
        SDL_SetAudioStreamFormat(stream, &format, null);
        SDL_BindAudioStream(device, stream);
        return newFile;
    }

    void DecodeFrame(QoaFile file)
    {
        short* samples = stackalloc short[QoaFile.MaxFrameLength];
        int length = file.ReadFrame(new Span<short>(samples, QoaFile.MaxFrameLength));
        if (length > 0)
        {
            SDL_PutAudioStreamData(stream, (nint)samples, length * sizeof(short));
        }
        else if (loops)
        {
            file.Rewind();
        }
        else
        {
            SDL_FlushAudioStream(stream);
            isAtEnd = true;
        }
    }
}
