namespace Tests;

/// <summary>Plays nothing, but counts the sounds that have started.</summary>
sealed class SoundCounter : IAudioDevice
{
    public int Count;

    public int Play(string path, float volume, float pitch, bool loop) => volume > 0 ? ++Count : 0;
    public void Change(int voice, float volume, float pitch) { }
    public void Stop(int voice) { }
    public bool IsPlaying(int voice) => false;
    public bool Has(string path) => true;
}
