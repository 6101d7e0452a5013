namespace Tormalyn;

/// <summary>
/// Plays a sound once, <see cref="startTime"/> seconds after its object was created. The time also passes while the
/// game is paused.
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
