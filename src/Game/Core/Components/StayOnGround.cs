namespace Tormalyn;

/// Lies in the world and goes when it has fallen out of it, or when its time is over.
public sealed class StayOnGround : Component
{
    /// Zero is for ever.
    public float destroyTime;
    public bool poolOnDestroy;
    float timer;

    protected override void OnEnable() => timer = 0;

    protected override void OnFrame()
    {
        timer += Game.Clock.deltaTime;
        if (TYUtils.StayOnGround(Transform) && (destroyTime == 0 || timer <= destroyTime)) return;
        if (poolOnDestroy) Game.EffectDead(Object, Object.Name);
        else Game.ZelkDestroy(Object);
    }
}

/// A stretch of the ground that goes down the screen and comes in again at its top.
public sealed class PrefabScroll : Component
{
    /// The heights at which it comes in and goes out.
    public float posStartZ, posLoopZ;

    protected override void OnFrame()
    {
        if (!Game.PlayerM.Controller.Exists()) return;
        if (Game.PlayerM.useRelativeSpeed) Transform.Translate(new Vector3(0, 0, -Game.Clock.deltaTime * Game.PlayerM.RelativeSpeed));
        if (Transform.Position.Y < posLoopZ) ZelkUtils.SetY(Transform, posStartZ);
    }
}
