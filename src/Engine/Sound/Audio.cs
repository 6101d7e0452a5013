namespace Engine;

/// <summary>Plays what the game asks for. The window brings the real one; without it all is silent.</summary>
public interface IAudioDevice
{
    /// <summary>Begins to play the sound of that path and returns a number for it, or 0 when there is none.</summary>
    int Play(string path, float volume, float pitch, bool loop);
    void Change(int voice, float volume, float pitch);
    void Stop(int voice);
    bool IsPlaying(int voice);
    bool Has(string path);
}

public static class Audio
{
    public static IAudioDevice Device = new Silence();

    /// <summary>For everything but those that do not listen to it.</summary>
    public static float Volume = 1;

    internal static void Reset() => Volume = 1;

    sealed class Silence : IAudioDevice
    {
        public int Play(string path, float volume, float pitch, bool loop) => 0;
        public void Change(int voice, float volume, float pitch) { }
        public void Stop(int voice) { }
        public bool IsPlaying(int voice) => false;
        public bool Has(string path) => true;
    }
}

/// <summary>Where a sound comes from. One speaker plays one sound at a time.</summary>
public sealed class AudioSource : Component
{
    int voice;
    float volume = 1, pitch = 1;

    public string Clip = "";
    public bool Loops;

    /// <summary>Plays as loud as it says, whatever <see cref="Audio.Volume"/> is.</summary>
    public bool IgnoresMasterVolume;

    public float Volume { get => volume; set { volume = value; ApplyVolumeAndPitch(); } }
    public float Pitch { get => pitch; set { pitch = value; ApplyVolumeAndPitch(); } }
    public bool IsPlaying => voice != 0 && Audio.Device.IsPlaying(voice);

    /// <summary>
    /// A sound that would ring out by itself may do so in a held world. One without an end is silent meanwhile.
    /// </summary>
    float Loudness => Loops && IsPaused ? 0 : IgnoresMasterVolume ? volume : volume * Audio.Volume;

    /// <summary>From the start, also when it is playing.</summary>
    public void Play()
    {
        Stop();
        if (IsOn && Clip != "") voice = Audio.Device.Play(Clip, Loudness, pitch, Loops);
    }

    public void Stop()
    {
        if (voice != 0) Audio.Device.Stop(voice);
        voice = 0;
    }

    /// <summary>Brings a change of <see cref="Audio.Volume"/> to what is playing.</summary>
    public void ApplyVolumeAndPitch()
    {
        if (voice != 0) Audio.Device.Change(voice, Loudness, pitch);
    }

    protected internal override void OnWorldPause(bool isPaused) => ApplyVolumeAndPitch();
    protected internal override void OnDisable() => Stop();
}
