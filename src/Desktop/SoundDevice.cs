using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Tormalyn.Desktop;

/// Plays the built sounds. Everything that takes time happens on its own thread: the game only leaves its wishes.
sealed class SoundDevice : IAudioDevice, IDisposable
{
    const int Voices = 32;

    /// An effect that could not be played within this many milliseconds is no longer wanted.
    const int Late = 200;

    /// Larger files, and all that repeats, are streams, and in memory only while they play.
    const long LongFile = 300_000;

    /// The effects leave each other much room, and the volumes of the game take more away. With this a fight lies near -24 dB.
    static readonly Limiter master = new(decibels: 10.5f);

    enum Wish { Play, Change, Stop }
    readonly record struct Order(Wish Wish, int Voice, string Path = "", float Volume = 0, float Pitch = 1, bool Loop = false)
    {
        public readonly long Time = Environment.TickCount64;
    }

    /// An effect that is held in memory, or a stream with the bytes that it reads until it ends.
    readonly record struct Playing(Sound? Effect, Music? Stream, nint Bytes = 0);

    readonly Dictionary<string, FileInfo> files = [];
    readonly Dictionary<string, Sound> held = [];
    readonly ConcurrentQueue<Order> orders = [];
    readonly AutoResetEvent bell = new(false);
    readonly Dictionary<int, Playing> playing = [];
    readonly Thread thread;
    readonly int[] voices = new int[Voices];        // the number of what each one plays, or 0
    int last;
    volatile bool isOver, isDeaf;

    /// Holds everything where it is.
    public volatile bool IsResting;

    public SoundDevice(string folder)
    {
        if (Directory.Exists(folder))
            foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*.qoa", SearchOption.AllDirectories))
                files[Path.ChangeExtension(Path.GetRelativePath(folder, file.FullName), null).Replace('\\', '/')] = file;
        if (files.Count == 0) Log.Error($"The sounds in {folder} are missing: the game is silent.");
        // With the ten milliseconds that it gets otherwise, the music ticks on a busy machine. A value of the player's own stays.
        // What .NET sets itself, a library in C doesn't see.
        SDL.SDL3.SDL_setenv_unsafe("PULSE_LATENCY_MSEC", "60", 0);
        thread = new Thread(Work) { IsBackground = true, Name = "Sound" };
        thread.Start();
    }

    public bool Has(string path) => files.ContainsKey(path);

    public int Play(string path, float volume, float pitch, bool loop)
    {
        int free = Array.IndexOf(voices, 0);
        if (isDeaf || free < 0 || !Has(path)) return 0;
        int voice = ++last * Voices + free;
        Volatile.Write(ref voices[free], voice);
        Leave(new(Wish.Play, voice, path, volume, pitch, loop));
        return voice;
    }

    public void Change(int voice, float volume, float pitch)
    {
        if (IsPlaying(voice)) Leave(new(Wish.Change, voice, "", volume, pitch));
    }

    public void Stop(int voice)
    {
        if (!IsPlaying(voice)) return;
        Free(voice);
        Leave(new(Wish.Stop, voice));
    }

    public bool IsPlaying(int voice) => voice != 0 && Volatile.Read(ref voices[voice % Voices]) == voice;

    public void Dispose()
    {
        isOver = true;
        bell.Set();
        thread.Join(1000);
    }

    void Leave(Order order)
    {
        orders.Enqueue(order);
        bell.Set();
    }

    void Free(int voice) => Interlocked.CompareExchange(ref voices[voice % Voices], 0, voice);

    // From here on everything runs on the sound's own thread.

    void Work()
    {
        HushDriver();
        Raylib.SetAudioStreamBufferSizeDefault(4096);
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady() || RaylibLog.IsMute)
        {
            isDeaf = true;
            Array.Clear(voices);
            MainLoop.Post(static () => Log.Info("There is no sound device: the game is silent."));
        }
        else Master();
        while (!isOver && !isDeaf)
        {
            bell.WaitOne(10);
            bool rests = IsResting || Interlude.IsShown;
            Raylib.SetMasterVolume(rests ? 0 : 1);
            if (rests) continue;
            while (orders.TryDequeue(out var order)) Carry(order);
            foreach (var (voice, sound) in playing)
                if (!GoesOn(sound)) End(voice, sound);
        }
        if (Raylib.IsAudioDeviceReady()) Raylib.CloseAudioDevice();
    }

    static unsafe void Master()
    {
        Raylib.AttachAudioMixedProcessor(&Pass);

        [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
        static void Pass(void* mix, uint frames) => master.Pass(new Span<float>(mix, 2 * (int)frames));
    }

    /// On a machine without a sound card its driver fills the screen with complaints; ours is one line.
    static unsafe void HushDriver()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out nint driver)
            && NativeLibrary.TryGetExport(driver, "snd_lib_error_set_handler", out nint set))
            ((delegate* unmanaged[Cdecl]<nint, int>)set)((nint)(delegate* unmanaged[Cdecl]<void>)&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }

    void Carry(Order order)
    {
        if (order.Wish == Wish.Play) Begin(order);
        else if (!playing.TryGetValue(order.Voice, out var sound)) return;
        else if (order.Wish == Wish.Stop) End(order.Voice, sound);
        else Tune(sound, order);
    }

    void Begin(Order order)
    {
        var file = files[order.Path];
        var begun = order.Loop || file is { Exists: true, Length: > LongFile } ? StreamOf(file.FullName, order.Loop)
            : Environment.TickCount64 - order.Time > Late ? null : EffectOf(file.FullName);
        if (begun is not { } sound)
        {
            Free(order.Voice);
            return;
        }
        Tune(playing[order.Voice] = sound, order);
        if (sound.Effect is { } effect) Raylib.PlaySound(effect);
        if (sound.Stream is { } stream) Raylib.PlayMusicStream(stream);
    }

    Playing? EffectOf(string file)
    {
        if (!held.TryGetValue(file, out var source))
        {
            if (Read(file) is not { } wave) return null;
            held[file] = source = Raylib.LoadSoundFromWave(wave);
            Raylib.UnloadWave(wave);
        }
        return new(Raylib.LoadSoundAlias(source), null);
    }

    /// The samples get the head of a WAV file: raylib's stream from a QOA file in memory takes the file's head for its first frame.
    static unsafe Playing? StreamOf(string file, bool loop)
    {
        if (Read(file) is not { } wave) return null;
        uint frame = wave.Channels * sizeof(short), size = wave.SampleCount * frame;
        var head = MemoryMarshal.AsBytes<uint>(
        [
            BitConverter.ToUInt32("RIFF"u8), 36 + size, BitConverter.ToUInt32("WAVE"u8),
            BitConverter.ToUInt32("fmt "u8), 16, 1 | wave.Channels << 16, wave.SampleRate, wave.SampleRate * frame, frame | 16 << 16,
            BitConverter.ToUInt32("data"u8), size,
        ]);
        int length = head.Length + (int)size;
        byte* bytes = (byte*)Raylib.MemRealloc(wave.Data, (uint)length);
        NativeMemory.Copy(bytes, bytes + head.Length, size);
        head.CopyTo(new Span<byte>(bytes, length));
        using var ending = ".wav".ToUtf8Buffer();
        return new(null, Raylib.LoadMusicStreamFromMemory(ending.AsPointer(), bytes, length) with { Looping = loop }, (nint)bytes);
    }

    /// One that can't be read is told of, and the game goes on without it.
    static unsafe Wave? Read(string file)
    {
        var wave = RaylibFile.Read<Wave>(file, &Raylib.LoadWaveFromMemory);
        if (Raylib.IsWaveValid(wave)) return wave;
        Raylib.UnloadWave(wave);
        MainLoop.Post(() => Log.Once($"The sound {file} is missing or damaged."));
        return null;
    }

    static void Tune(Playing sound, Order order)
    {
        var stream = sound.Effect?.Stream ?? sound.Stream!.Value.Stream;
        Raylib.SetAudioStreamVolume(stream, order.Volume);
        Raylib.SetAudioStreamPitch(stream, MathF.Max(order.Pitch, 0.01f));
    }

    static bool GoesOn(Playing sound)
    {
        if (sound.Effect is { } effect) return Raylib.IsSoundPlaying(effect);
        Raylib.UpdateMusicStream(sound.Stream!.Value);
        return Raylib.IsMusicStreamPlaying(sound.Stream.Value);
    }

    unsafe void End(int voice, Playing sound)
    {
        if (sound.Effect is { } effect) Raylib.UnloadSoundAlias(effect);
        if (sound.Stream is { } stream) Raylib.UnloadMusicStream(stream);
        Raylib.MemFree((void*)sound.Bytes);
        playing.Remove(voice);
        Free(voice);
    }
}
