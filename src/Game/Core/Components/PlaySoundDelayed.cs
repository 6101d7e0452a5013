namespace Tormalyn;

/// <summary>
/// Plays a sound once, a number of seconds after its object was created. Also counts the seconds of a pause.
/// </summary>
public sealed class PlaySoundDelayed : Component
{
    public E.SoundList sound;
    public float volume = 1;
    public float startTime = 1;
    float timer;
    bool hasPlayed;

    protected override bool RunsWhilePaused => true;

    protected override void OnFrame()
    {
        if (hasPlayed) return;

        timer += Game.Clock.deltaTime;
        if (timer <= startTime) return;

        hasPlayed = true;
        Game.SoundM.Play2DSound(sound, volume);
    }
}
