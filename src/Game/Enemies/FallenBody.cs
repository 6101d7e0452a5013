namespace Tormalyn;

/// <summary>The last one sees of an enemy: his body topples over, goes flat and is gone.</summary>
public class FallenBody : Component
{
    const float seconds = 0.35f, turn = 80, push = 0.35f;
    SpriteRenderer picture;
    float passed;

    protected override void OnCreate() => picture = Get<SpriteRenderer>()!;

    public static void Spawn(SpriteRenderer enemyRenderer)
    {
        const string name = nameof(FallenBody);
        Game.AddGenericPrefabToDic<FallenBody>("Prefabs/Enemy/", name);
        if (Game.GetGeneric<FallenBody>(name, enemyRenderer.Transform.Position, enemyRenderer.Transform.Rotation) is not { } fallen) return;
        Game.AddGenericCleanup(fallen, name);
        fallen.Transform.LocalScale = enemyRenderer.Transform.Scale;
        (fallen.picture.Sprite, fallen.passed) = (enemyRenderer.Sprite, 0);
        fallen.Show();
    }

    protected override void OnFrame()
    {
        passed += Game.Clock.deltaTime;
        if (passed >= seconds) Game.GenericDead(this, nameof(FallenBody));
        else if (TYUtils.StayOnGround_PoolGeneric(Transform, this, nameof(FallenBody))) Show();
    }

    void Show()
    {
        float share = passed / seconds;
        picture.Pose = new(new(0, push * share), turn * share * share, new(1, 1 - 0.5f * share),
            Color.Lerp(Color.White, Colors.DamageColor, 0.6f).WithAlpha(1 - share * share));
    }
}
