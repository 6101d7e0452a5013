namespace Tormalyn;

/// <summary>The shop in the daily dungeon's hub, near the left edge of the screen. A tap opens it.</summary>
public class DungeonShopTrigger : Component
{
    /// <summary>
    /// Distance from the edge of the screen to the shop's center, as a multiple of half the shop's width.
    /// </summary>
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
        float x = camera.VisibleBounds.Min.X + halfWidthsFromEdge * collider.Bounds.Extents.X;
        Transform.Position = Transform.Position with { X = x };
    }

    protected override void OnFrame()
    {
        if (!Touch.IsWorldPressed) return;
        if (collider is not { IsOn: true } shop) return;
        var tapPosition = Camera.Main!.ScreenToWorld(Input.PointerPosition);
        if (shop.Bounds.Contains(tapPosition)) PopupManager.ShowDungeonShop(Game.DungeonShop!);
    }
}
