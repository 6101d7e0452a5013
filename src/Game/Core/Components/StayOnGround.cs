namespace Tormalyn;

/// <summary>Lies in the world and goes when it has fallen out of it, or when its time is over.</summary>
public sealed class StayOnGround : Component
{
    /// <summary>Zero is for ever.</summary>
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

/// <summary>A stretch of the ground that goes down the screen and comes in again at its top.</summary>
public sealed class PrefabScroll : Component
{
    /// <summary>The heights at which it comes in and goes out.</summary>
    public float posStartZ, posLoopZ;

    protected override void OnFrame()
    {
        if (!Game.PlayerM.Controller.Exists()) return;
        if (Game.PlayerM.useRelativeSpeed) Transform.Translate(new Vector3(0, 0, -Game.Clock.deltaTime * Game.PlayerM.RelativeSpeed));
        if (Transform.Position.Y < posLoopZ) ZelkUtils.SetY(Transform, posStartZ);
    }
}
