namespace Tormalyn;

/// <summary>The stand of the resting place. It stays at the left edge of the view, however wide that is.</summary>
public class DungeonShopTrigger : Component
{
    const float halfWidthsFromEdge = 3.5f;

    public static BoxCollider? collider;

    public static void SetCollider(bool value)
    {
        if (collider.Exists()) collider.Enabled = value;
    }

    protected override void OnCreate()
    {
        collider = Get<BoxCollider>();
        if (collider is null || Camera.Main is not { } camera) return;
        Transform.Position = Transform.Position with { X = camera.VisibleBounds.Min.X + halfWidthsFromEdge * collider.Bounds.Extents.X };
    }

    protected override void OnFrame()
    {
        if (!Touch.IsWorldPressed || collider is not { IsOn: true } stand) return;
        if (stand.Bounds.Contains(Camera.Main!.ScreenToWorld(Input.PointerPosition))) PopupManager.ShowDungeonShop(Game.DungeonShop!);
    }
}
