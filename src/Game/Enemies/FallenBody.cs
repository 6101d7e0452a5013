namespace Tormalyn;

/// <summary>The body of a dead enemy, which falls over and fades away.</summary>
public class FallenBody : Component
{
    const string prefabName = nameof(FallenBody);
    const float fallSeconds = 0.35f, fallDegrees = 80, fallDistance = 0.5f;

    SpriteRenderer renderer;
    float elapsedSeconds;

    /// <summary>Shows a fallen body with the sprite and position of an enemy that has just died.</summary>
    public static void Spawn(SpriteRenderer enemyRenderer)
    {
        Game.AddGenericPrefabToDic<FallenBody>("Prefabs/Enemy/", prefabName);
        var transform = enemyRenderer.Transform;
        if (Game.GetGeneric<FallenBody>(prefabName, transform.Position, transform.Rotation) is not { } body) return;

        Game.AddGenericCleanup(body, prefabName);
        body.Transform.LocalScale = transform.Scale;
        body.renderer.Sprite = enemyRenderer.Sprite;
        body.elapsedSeconds = 0;
        body.UpdatePose();
    }

    protected override void OnCreate() => renderer = Get<SpriteRenderer>()!;

    protected override void OnFrame()
    {
        elapsedSeconds += Game.Clock.deltaTime;
        if (elapsedSeconds >= fallSeconds) Game.GenericDead(this, prefabName);
        else if (TYUtils.StayOnGround_PoolGeneric(Transform, this, prefabName)) UpdatePose();
    }

    /// <summary>Lets the hit push the body back and squash it for a moment, before it falls over.</summary>
    void UpdatePose()
    {
        float progress = elapsedSeconds / fallSeconds;
        float push = 1 - (1 - progress) * (1 - progress);
        float squash = MathF.Max(0, 1 - 4 * progress);
        var offset = new Vector2(0, fallDistance * push);
        float degrees = fallDegrees * progress * progress;
        var scale = new Vector2(1 + 0.25f * squash, 1 - 0.3f * squash - 0.5f * progress);
        var color = Color.Lerp(Color.White, Colors.DamageColor, 0.6f).WithAlpha(1 - progress * progress);
        renderer.Pose = new(offset, degrees, scale, color);
    }
}
