namespace Tormalyn;

/// <summary>Plays a sound once, so many seconds after it has come. A pause does not hold it up.</summary>
public sealed class PlaySoundDelayed : Component
{
    public E.SoundList sound;
    public float volume = 1, startTime = 1;
    float timer;
    bool hasPlayed;

    protected override bool RunsWhilePaused => true;

    protected override void OnFrame()
    {
        if (hasPlayed || (timer += Game.Clock.deltaTime) <= startTime) return;
        hasPlayed = true;
        Game.SoundM.Play2DSound(sound, volume);
    }
}
