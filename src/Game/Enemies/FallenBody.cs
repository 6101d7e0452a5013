namespace Tormalyn;

/// <summary>The body of a dead enemy, which falls over and fades away.</summary>
public class FallenBody : Component
{
    const string prefabName = nameof(FallenBody);

    /// <summary>Seconds for which the hit squashes the body before it flies back.</summary>
    const float contactSeconds = 0.05f;

    const float fallSeconds = 0.35f, fallDegrees = 80, fallDistance = 1.3f;

    SpriteRenderer renderer;
    float elapsedSeconds;

    /// <summary>Shows a fallen body with the sprite and position of an enemy that has just died.</summary>
    public static void Spawn(SpriteRenderer enemyRenderer)
    {
        Game.AddGenericPrefabToDic<FallenBody>("Prefabs/Enemy/", prefabName);
        var transform = enemyRenderer.Transform;
        var position = transform.Position + new Vector3(enemyRenderer.Pose.Offset, 0);
        if (Game.GetGeneric<FallenBody>(prefabName, position, transform.Rotation) is not { } body) return;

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

    void UpdatePose()
    {
        bool isSquashed = elapsedSeconds < contactSeconds;
        float progress = isSquashed ? 0 : (elapsedSeconds - contactSeconds) / (fallSeconds - contactSeconds);
        var offset = new Vector2(0, fallDistance * progress * (2 - progress));
        float degrees = fallDegrees * progress * progress;
        var scale = isSquashed ? new Vector2(1.25f, 0.7f) : new Vector2(1, 1 - 0.5f * progress);
        var color = Color.Lerp(Color.White, Colors.DamageColor, 0.6f).WithAlpha(1 - progress * progress);
        renderer.Pose = new(offset, degrees, scale, color);
    }
}
