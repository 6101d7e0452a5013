using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// <summary>
/// Plays sound files on a separate thread. The game only queues commands for that thread, so it never waits for a file
/// or the sound device.
/// </summary>
sealed class SoundDevice : IAudioDevice, IDisposable
{
    /// <summary>Maximum number of sounds that can play at the same time.</summary>
    const int maxVoiceCount = 32;

    /// <summary>Short sounds that can't start within this time are skipped.</summary>
    const int maxDelayMilliseconds = 200;

    /// <summary>
    /// Files larger than this are streamed, and so are all looping sounds. Streamed sounds are unloaded when they end,
    /// while short sounds stay in memory.
    /// </summary>
    const long streamedFileBytes = 300_000;

    /// <summary>
    /// Amplifies the mix of all sounds, and keeps it from clipping. The individual sounds are quiet, so that many can
    /// play at the same time. With this gain, a fight reaches about -24 dB.
    /// </summary>
    static readonly Limiter limiter = new(gainDecibels: 10.5f);

    enum CommandKind { Play, Change, Stop }

    readonly record struct Command(
        CommandKind Kind, int Voice, string Path = "", float Volume = 0, float Pitch = 1, bool Loop = false)
    {
        public readonly long CreatedAt = Environment.TickCount64;
    }

    /// <summary>
    /// A sound that is playing: either a short effect from memory, or a streamed file, which raylib calls music.
    /// </summary>
    /// <param name="MusicBytes">The address of the memory that the music is streamed from.</param>
    readonly record struct PlayingSound(Sound? Effect, Music? Music, nint MusicBytes = 0)
    {
        public AudioStream AudioStream => Effect?.Stream ?? Music!.Value.Stream;
    }

    readonly Dictionary<string, FileInfo> files = [];
    readonly ConcurrentQueue<Command> commands = [];
    readonly AutoResetEvent hasCommands = new(false);
    readonly Thread thread;

    /// <summary>
    /// The id of the sound that each voice is playing, or 0 if the voice is free. An id modulo
    /// <see cref="maxVoiceCount"/> is the index of its voice.
    /// </summary>
    readonly int[] voices = new int[maxVoiceCount];
    int startedSoundCount;

    volatile bool isDisposed;
    volatile bool isUnavailable;

    /// <summary>Short sounds that have been loaded, by file name. Only the sound thread uses this.</summary>
    readonly Dictionary<string, Sound> loadedEffects = [];

    /// <summary>Sounds that are playing, by id. Only the sound thread uses this.</summary>
    readonly Dictionary<int, PlayingSound> playing = [];

    /// <summary>If true, the game is silent and commands stay in the queue.</summary>
    public volatile bool IsPaused;

    public SoundDevice(string folder)
    {
        FindFiles(folder);
        if (files.Count == 0)
        {
            Log.Error($"The game is silent, because there are no sounds in {folder}. Build or copy the game again.");
        }

        // With PulseAudio's default buffer of 10 ms, the music crackles on a busy computer. Use a longer one, unless
        // the player has set this variable. Native libraries don't see variables set by .NET, so set this one with SDL.
        SDL.SDL3.SDL_setenv_unsafe("PULSE_LATENCY_MSEC", "60", overwrite: 0);
        thread = new Thread(RunSoundThread) { IsBackground = true, Name = "Sound" };
        thread.Start();
    }

    public bool Has(string path) => files.ContainsKey(path);

    public int Play(string path, float volume, float pitch, bool loop)
    {
        int freeIndex = Array.IndexOf(voices, 0);
        if (isUnavailable || freeIndex < 0 || !Has(path)) return 0;

        startedSoundCount++;
        int voice = startedSoundCount * maxVoiceCount + freeIndex;
        Volatile.Write(ref voices[freeIndex], voice);
        Enqueue(new Command(CommandKind.Play, voice, path, volume, pitch, loop));
        return voice;
    }

    public void Change(int voice, float volume, float pitch)
    {
        if (IsPlaying(voice)) Enqueue(new Command(CommandKind.Change, voice, "", volume, pitch));
    }

    public void Stop(int voice)
    {
        if (!IsPlaying(voice)) return;
        FreeVoice(voice);
        Enqueue(new Command(CommandKind.Stop, voice));
    }

    public bool IsPlaying(int voice) => voice != 0 && Volatile.Read(ref voices[voice % maxVoiceCount]) == voice;

    public void Dispose()
    {
        isDisposed = true;
        hasCommands.Set();
        thread.Join(1000);
    }

    void FindFiles(string folder)
    {
        if (!Directory.Exists(folder)) return;

        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*.qoa", SearchOption.AllDirectories))
        {
            string path = Path.ChangeExtension(Path.GetRelativePath(folder, file.FullName), null).Replace('\\', '/');
            files[path] = file;
        }
    }

    void Enqueue(Command command)
    {
        commands.Enqueue(command);
        hasCommands.Set();
    }

    /// <summary>Marks a voice as free, unless it is already playing another sound.</summary>
    void FreeVoice(int voice) => Interlocked.CompareExchange(ref voices[voice % maxVoiceCount], 0, voice);

    // All methods below run on the sound thread.

    void RunSoundThread()
    {
        OpenDevice();
        while (!isDisposed && !isUnavailable)
        {
            hasCommands.WaitOne(10);
            bool isSilent = IsPaused || Interlude.IsShown;
            Raylib.SetMasterVolume(isSilent ? 0 : 1);
            if (isSilent) continue;

            while (commands.TryDequeue(out var command)) Execute(command);
            foreach (var (voice, sound) in playing)
            {
                if (!ContinuePlaying(sound)) StopPlaying(voice, sound);
            }
        }
        if (Raylib.IsAudioDeviceReady()) Raylib.CloseAudioDevice();
    }

    void OpenDevice()
    {
        SilenceAlsaErrors();
        Raylib.SetAudioStreamBufferSizeDefault(4096);
        Raylib.InitAudioDevice();
        if (Raylib.IsAudioDeviceReady() && !RaylibLog.HasNullAudioDevice)
        {
            AttachLimiter();
            return;
        }

        isUnavailable = true;
        Array.Clear(voices);
        MainLoop.Post(static () => Log.Info("The game is silent, because there is no sound device."));
    }

    static unsafe void AttachLimiter()
    {
        Raylib.AttachAudioMixedProcessor(&LimitMix);

        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
        static void LimitMix(void* samples, uint frameCount)
        {
            const int channelCount = 2;
            limiter.Process(new Span<float>(samples, channelCount * (int)frameCount));
        }
    }

    /// <summary>
    /// Keeps ALSA from filling the terminal with errors if there is no sound card. The game logs a single line instead.
    /// </summary>
    static unsafe void SilenceAlsaErrors()
    {
        if (!OperatingSystem.IsLinux()) return;
        if (!NativeLibrary.TryLoad("libasound.so.2", out nint alsa)) return;
        if (!NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint setErrorHandler)) return;

        delegate* unmanaged[Cdecl]<void> ignoreError = &IgnoreError;
        ((delegate* unmanaged[Cdecl]<nint, int>)setErrorHandler)((nint)ignoreError);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void IgnoreError() { }

    void Execute(Command command)
    {
        if (command.Kind == CommandKind.Play)
        {
            StartPlaying(command);
            return;
        }

        if (!playing.TryGetValue(command.Voice, out var sound)) return;
        if (command.Kind == CommandKind.Stop) StopPlaying(command.Voice, sound);
        else SetVolumeAndPitch(sound, command);
    }

    void StartPlaying(Command command)
    {
        if (LoadSound(command) is not { } sound)
        {
            FreeVoice(command.Voice);
            return;
        }
        playing[command.Voice] = sound;
        SetVolumeAndPitch(sound, command);
        if (sound.Effect is { } effect) Raylib.PlaySound(effect);
        if (sound.Music is { } music) Raylib.PlayMusicStream(music);
    }

    /// <summary>
    /// Loads the sound for a command. Returns null if the file can't be read, or if it is too late to start a short
    /// sound.
    /// </summary>
    PlayingSound? LoadSound(Command command)
    {
        var file = files[command.Path];
        bool isLargeFile = file.Exists && file.Length > streamedFileBytes;
        if (command.Loop || isLargeFile) return LoadMusic(file.FullName, command.Loop);

        long delayMilliseconds = Environment.TickCount64 - command.CreatedAt;
        if (delayMilliseconds > maxDelayMilliseconds) return null;

        return LoadEffect(file.FullName);
    }

    PlayingSound? LoadEffect(string file)
    {
        if (!loadedEffects.TryGetValue(file, out var source))
        {
            if (ReadWave(file) is not { } wave) return null;
            source = Raylib.LoadSoundFromWave(wave);
            loadedEffects[file] = source;
            Raylib.UnloadWave(wave);
        }
        return new PlayingSound(Raylib.LoadSoundAlias(source), Music: null);
    }

    /// <summary>
    /// Decodes the file to a WAV file in memory, and streams that. raylib would play the header of the QOA file as
    /// sound.
    /// </summary>
    static unsafe PlayingSound? LoadMusic(string file, bool loop)
    {
        if (ReadWave(file) is not { } wave) return null;

        uint sampleBytes = wave.SampleCount * wave.Channels * sizeof(short);
        var header = MemoryMarshal.AsBytes(CreateWavHeader(wave, sampleBytes).AsSpan());

        // Insert the header before the samples.
        int length = header.Length + (int)sampleBytes;
        byte* bytes = (byte*)Raylib.MemRealloc(wave.Data, (uint)length);
        NativeMemory.Copy(bytes, bytes + header.Length, sampleBytes);
        header.CopyTo(new Span<byte>(bytes, length));

        using var extension = ".wav".ToUtf8Buffer();
        var music = Raylib.LoadMusicStreamFromMemory(extension.AsPointer(), bytes, length) with { Looping = loop };
        return new PlayingSound(Effect: null, music, (nint)bytes);
    }

    static uint[] CreateWavHeader(Wave wave, uint sampleBytes)
    {
        const uint headerBytesAfterFileSize = 36;
        const uint formatBytes = 16;
        const uint pcmFormat = 1;
        const uint bitsPerSample = 16;

        // A frame consists of one sample for each channel.
        uint frameBytes = wave.Channels * sizeof(short);
        return
        [
            BitConverter.ToUInt32("RIFF"u8), headerBytesAfterFileSize + sampleBytes, BitConverter.ToUInt32("WAVE"u8),
            BitConverter.ToUInt32("fmt "u8), formatBytes, pcmFormat | wave.Channels << 16,
            wave.SampleRate, wave.SampleRate * frameBytes, frameBytes | bitsPerSample << 16,
            BitConverter.ToUInt32("data"u8), sampleBytes,
        ];
    }

    /// <summary>Decodes a sound file. Returns null and logs an error if the file is missing or damaged.</summary>
    static unsafe Wave? ReadWave(string file)
    {
        var wave = RaylibFile.Load<Wave>(file, &Raylib.LoadWaveFromMemory);
        if (Raylib.IsWaveValid(wave)) return wave;

        Raylib.UnloadWave(wave);
        MainLoop.Post(() => Log.ErrorOnce($"The sound {file} is missing or damaged. Build or copy the game again."));
        return null;
    }

    static void SetVolumeAndPitch(PlayingSound sound, Command command)
    {
        Raylib.SetAudioStreamVolume(sound.AudioStream, command.Volume);
        Raylib.SetAudioStreamPitch(sound.AudioStream, MathF.Max(command.Pitch, 0.01f));
    }

    /// <summary>Supplies streamed music with more samples. Returns false if the sound has ended.</summary>
    static bool ContinuePlaying(PlayingSound sound)
    {
        if (sound.Effect is { } effect) return Raylib.IsSoundPlaying(effect);

        var music = sound.Music!.Value;
        Raylib.UpdateMusicStream(music);
        return Raylib.IsMusicStreamPlaying(music);
    }

    unsafe void StopPlaying(int voice, PlayingSound sound)
    {
        if (sound.Effect is { } effect) Raylib.UnloadSoundAlias(effect);
        if (sound.Music is { } music) Raylib.UnloadMusicStream(music);
        Raylib.MemFree((void*)sound.MusicBytes);
        playing.Remove(voice);
        FreeVoice(voice);
    }
}
