namespace Tormalyn;

/// <summary>Removes its object after a number of seconds, counted from when the object was activated.</summary>
public sealed class DestroyTime : Component
{
    public float destroyTime = 1;

    /// <summary>If true, the object returns to its pool instead of being destroyed.</summary>
    public bool poolOnDestroy;

    protected override void OnEnable()
    {
        if (poolOnDestroy) Game.TimedEffectPoolDestroy(Object, destroyTime);
        else StartRoutine(DestroyLater());
    }

    IEnumerator<Wait> DestroyLater()
    {
        yield return Wait.Seconds(destroyTime);
        Game.ZelkDestroy(Object);
    }
}
