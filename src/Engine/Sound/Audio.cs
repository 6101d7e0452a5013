namespace Engine;

/// <summary>Plays sound files. Each playing sound has a voice, which is a number greater than 0.</summary>
public interface IAudioDevice
{
    /// <summary>Starts a sound and returns its voice. Returns 0 if the sound can't be played.</summary>
    int Play(string path, float volume, float pitch, bool loop);
    void Change(int voice, float volume, float pitch);
    void Stop(int voice);
    bool IsPlaying(int voice);
    bool Has(string path);
}

public static class Audio
{
    /// <summary>The device that plays all sounds. Until the program sets another one, the game is silent.</summary>
    public static IAudioDevice Device = new SilentDevice();

    /// <summary>
    /// The master volume. Doesn't apply to sources with <see cref="AudioSource.IgnoresMasterVolume"/>.
    /// </summary>
    public static float Volume = 1;

    internal static void Reset() => Volume = 1;

    sealed class SilentDevice : IAudioDevice
    {
        public int Play(string path, float volume, float pitch, bool loop) => 0;
        public void Change(int voice, float volume, float pitch) { }
        public void Stop(int voice) { }
        public bool IsPlaying(int voice) => false;
        public bool Has(string path) => true;
    }
}

/// <summary>Plays one sound at a time.</summary>
public sealed class AudioSource : Component
{
    int voice;
    float volume = 1;
    float pitch = 1;

    /// <summary>The path of the sound file.</summary>
    public string Clip = "";
    public bool Loops;

    /// <summary>If true, <see cref="Audio.Volume"/> doesn't apply to this source.</summary>
    public bool IgnoresMasterVolume;

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            ApplyVolumeAndPitch();
        }
    }

    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = value;
            ApplyVolumeAndPitch();
        }
    }

    public bool IsPlaying => voice != 0 && Audio.Device.IsPlaying(voice);

    /// <summary>The volume at which the sound is played at the moment.</summary>
    float CurrentVolume
    {
        get
        {
            // While the game is paused, looping sounds are silent. Other sounds are short and play to their end.
            if (Loops && IsPaused) return 0;
            return IgnoresMasterVolume ? volume : volume * Audio.Volume;
        }
    }

    /// <summary>Plays the sound from its start, even if it is already playing.</summary>
    public void Play()
    {
        Stop();
        if (IsOn && Clip != "") voice = Audio.Device.Play(Clip, CurrentVolume, pitch, Loops);
    }

    public void Stop()
    {
        if (voice != 0) Audio.Device.Stop(voice);
        voice = 0;
    }

    /// <summary>Call this after a change of <see cref="Audio.Volume"/>.</summary>
    public void ApplyVolumeAndPitch()
    {
        if (voice != 0) Audio.Device.Change(voice, CurrentVolume, pitch);
    }

    protected internal override void OnWorldPause(bool isPaused) => ApplyVolumeAndPitch();
    protected internal override void OnDisable() => Stop();
}
