namespace Tormalyn;

/// <summary>
/// Moves its object down the screen with the ground. Removes the object when it has left the screen or its time is up.
/// </summary>
public sealed class StayOnGround : Component
{
    /// <summary>Seconds until the object is removed, or 0 for no limit.</summary>
    public float destroyTime;
    public bool poolOnDestroy;
    float timer;

    protected override void OnEnable() => timer = 0;

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        bool isOnScreen = TYUtils.StayOnGround(Transform);
        bool hasTimeLeft = destroyTime == 0 || timer <= destroyTime;
        if (isOnScreen && hasTimeLeft) return;

        if (poolOnDestroy) Game.EffectDead(Object, Object.Name);
        else Game.ZelkDestroy(Object);
    }
}

/// <summary>A strip of ground that scrolls down the screen and starts again at the top.</summary>
public sealed class PrefabScroll : Component
{
    /// <summary>When the strip is below y = <c>posLoopZ</c>, it jumps back up to y = <c>posStartZ</c>.</summary>
    public float posStartZ, posLoopZ;

    protected override void OnFrame()
    {
        if (!Game.PlayerM.Controller.Exists()) return;

        if (Game.PlayerM.useRelativeSpeed)
        {
            float distance = Game.Clock.deltaTime * Game.PlayerM.RelativeSpeed;
            Transform.Translate(new Vector3(0, 0, -distance));
        }
        if (Transform.Position.Y < posLoopZ) ZelkUtils.SetY(Transform, posStartZ);
    }
}
