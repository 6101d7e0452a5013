namespace Tormalyn;

/// Takes its object away so many seconds after it was switched on.
public sealed class DestroyTime : Component
{
    public float destroyTime = 1;

    /// Back into the pool, in the game's time, instead of for ever.
    public bool poolOnDestroy;

    protected override void OnEnable()
    {
        if (poolOnDestroy) Game.TimedEffectPoolDestroy(Object, destroyTime);
        else Game.DelayedFunction(destroyTime, () => Game.ZelkDestroy(Object));
    }
}
