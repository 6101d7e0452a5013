using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Tormalyn.Desktop;

/// <summary>
/// Plays sound files on a separate thread. The game only queues commands for that thread, so it doesn't wait for a file
/// or the sound device. If the sound server restarts, the game stays silent, since SDL can't reconnect to it.
/// </summary>
sealed unsafe class SoundDevice : IAudioDevice, IDisposable
{
    /// <summary>Maximum number of sounds that can play at the same time.</summary>
    const int maxVoiceCount = 32;

    /// <summary>Short sounds that can't start within this time are skipped.</summary>
    const int maxDelayMilliseconds = 200;

    /// <summary>Files larger than this are music, and so are all looping sounds. Music may start late.</summary>
    const long maxEffectBytes = 300_000;

    /// <summary>
    /// The maximum time for which the game's start is delayed by SDL's sound system. Without a limit, a sound server
    /// that hangs would delay it by half a minute.
    /// </summary>
    static readonly TimeSpan startTimeout = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Amplifies the mix of all sounds, and keeps it from clipping. The individual sounds are quiet, so that many can
    /// play at the same time. With this gain, a fight reaches about -24 dB.
    /// </summary>
    static readonly Limiter limiter = new(gainDecibels: 7.25f);

    enum CommandKind { Play, Change, Stop }

    readonly record struct Command(
        CommandKind Kind, int Voice, string Path = "", float Volume = 0, float Pitch = 1, bool Loop = false)
    {
        public readonly long CreatedAt = Environment.TickCount64;
    }

    readonly Dictionary<string, FileInfo> files = [];
    readonly ConcurrentQueue<Command> commands = [];
    readonly AutoResetEvent hasCommands = new(false);
    readonly ManualResetEventSlim hasStarted = new();
    readonly Thread thread;

    /// <summary>
    /// The id of the sound that each voice is playing, or 0 if the voice is free. An id modulo
    /// <see cref="maxVoiceCount"/> is the index of its voice.
    /// </summary>
    readonly int[] voices = new int[maxVoiceCount];
    int startedSoundCount;

    volatile bool isDisposed;
    volatile bool isUnavailable;

    /// <summary>The open device. Only the sound thread uses this.</summary>
    SDL_AudioDeviceID device;

    /// <summary>Sounds that are playing, by id. Only the sound thread uses this.</summary>
    readonly Dictionary<int, SoundStream> playing = [];

    /// <summary>If true, the game is silent and commands stay in the queue.</summary>
    public volatile bool IsPaused;

    public SoundDevice(string folder)
    {
        FindFiles(folder);
        if (files.Count == 0)
        {
            Log.Error($"The game is silent, because there are no sounds in {folder}. Build or copy the game again.");
        }

        // With SDL's usual buffer of 20 ms, PulseAudio crackles on a busy computer. Use a longer one, unless the player
        // has set this variable. Native libraries don't see variables set by .NET, so set this one with SDL.
        SDL_setenv_unsafe("PULSE_LATENCY_MSEC", "80", overwrite: 0);

        // If PipeWire's library is installed without its configuration, it prints errors before SDL uses another system.
        SDL_setenv_unsafe("PIPEWIRE_DEBUG", "0", overwrite: 0);
        thread = new Thread(RunSoundThread) { IsBackground = true, Name = "Sound" };
        thread.Start();

        // SDL can't handle events while another thread starts its sound system, which usually takes about 30 ms.
        hasStarted.Wait(startTimeout);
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
        thread.Join(500);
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
            hasCommands.WaitOne(20);
            bool isSilent = IsPaused || Interlude.IsShown;
            SDL_SetAudioDeviceGain(device, isSilent ? 0 : 1);
            if (isSilent) continue;

            while (commands.TryDequeue(out var command)) Execute(command);
            foreach (var (voice, sound) in playing)
            {
                if (!sound.DecodeAhead()) StopPlaying(voice, sound);
            }
        }
        SDL_CloseAudioDevice(device);
    }

    void OpenDevice()
    {
        // Keep ALSA from filling the terminal with errors if there is no sound card. The game logs a single line instead.
        NativeErrors.Ignore("libasound.so.2", "snd_lib_error_set_handler");

        // SDL's thread for newly connected devices shares a lock with the sound. With its usual low priority, it holds
        // that lock for too long on a busy computer, and the sound stutters. This keeps SDL from lowering the priority.
        SDL_SetHint(SDL_HINT_THREAD_PRIORITY_POLICY, "rr");
        SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        SDL_ResetHint(SDL_HINT_THREAD_PRIORITY_POLICY);
        hasStarted.Set();

        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = 44_100 };
        device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format);
        if (device != 0)
        {
            SDL_SetAudioPostmixCallback(device, &LimitMix, 0);
            return;
        }

        isUnavailable = true;
        Array.Clear(voices);
        MainLoop.Post(static () => Log.Info("The game is silent, because there is no sound device."));
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void LimitMix(nint userData, SDL_AudioSpec* format, float* samples, int byteCount) =>
        limiter.Process(new Span<float>(samples, byteCount / sizeof(float)), format->channels);

    void Execute(Command command)
    {
        if (command.Kind == CommandKind.Play)
        {
            StartPlaying(command);
            return;
        }

        if (!playing.TryGetValue(command.Voice, out var sound)) return;
        if (command.Kind == CommandKind.Stop) StopPlaying(command.Voice, sound);
        else sound.SetVolumeAndPitch(command.Volume, command.Pitch);
    }

    void StartPlaying(Command command)
    {
        var file = files[command.Path];
        bool isMusic = command.Loop || (file.Exists && file.Length > maxEffectBytes);
        bool isTooLate = Environment.TickCount64 - command.CreatedAt > maxDelayMilliseconds;
        if (isTooLate && !isMusic)
        {
            FreeVoice(command.Voice);
            return;
        }

        var sound = new SoundStream(device, file.FullName, command.Loop);
        sound.SetVolumeAndPitch(command.Volume, command.Pitch);
        playing[command.Voice] = sound;
    }

    void StopPlaying(int voice, SoundStream sound)
    {
        sound.Dispose();
        playing.Remove(voice);
        FreeVoice(voice);
    }
}
