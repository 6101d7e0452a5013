namespace Tormalyn;

/// <summary>
/// The fountain in the daily dungeon's hub. A tap opens a minigame with prizes, which can be played once per visit.
/// </summary>
public class FountainAccess : Component
{
    const float distanceFromRightEdge = 1.4f;
    const float heightAboveCenter = 1;

    public static SceneObject? fountainOptions, fountainEmpty;
    public static bool exitingHub;

    public Transform _transform;
    public Collider? _collider;

    /// <summary>True if the fountain still has chests. Setting it shows the full or the empty fountain.</summary>
    public static bool chestsLeft
    {
        get;
        set
        {
            field = value;
            if (!fountainOptions.Exists()) return;
            fountainOptions.SetActive(value);
            fountainEmpty?.SetActive(!value);
        }
    }

    public static void ResetFountain()
    {
        chestsLeft = true;
        PopupFountain.shownOnceInHub = false;
        exitingHub = false;
    }

    protected override void OnCreate()
    {
        _transform = Transform;
        _collider = Get<Collider>();
        fountainOptions = Find("fountainOptions");
        fountainEmpty = Find("fountainEmpty");
        ResetFountain();

        if (Camera.Main is not { } camera) return;
        var view = camera.VisibleBounds;
        float x = view.Max.X - distanceFromRightEdge;
        float y = view.Center.Y + heightAboveCenter;
        Transform.Position = Transform.Position with { X = x, Y = y };
    }

    protected override void OnFrame()
    {
        if (!chestsLeft || !Touch.IsWorldPressed || exitingHub) return;
        var tapPosition = Camera.Main!.ScreenToWorld(Input.PointerPosition);
        bool isTapped = _collider?.Bounds.Contains(tapPosition) == true;
        if (isTapped) PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
    }
}
