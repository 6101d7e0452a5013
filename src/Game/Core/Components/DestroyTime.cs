namespace Tormalyn;

/// <summary>Takes its object away so many seconds after it was switched on.</summary>
public sealed class DestroyTime : Component
{
    public float destroyTime = 1;

    /// <summary>Back into the pool instead of for ever.</summary>
    public bool poolOnDestroy;

    protected override void OnEnable()
    {
        if (poolOnDestroy) Game.TimedEffectPoolDestroy(Object, destroyTime);
        else StartRoutine(Expire());
    }

    IEnumerator<Wait> Expire()
    {
        yield return Wait.Seconds(destroyTime);
        Game.ZelkDestroy(Object);
    }
}
