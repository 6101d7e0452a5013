namespace Tormalyn;

/// <summary>The fountain of the resting place. Once in each visit it plays for prizes.</summary>
public class FountainAccess : Component
{
    const float fromRightEdge = 1.4f, aboveMiddle = 1;

    public static SceneObject? fountainOptions, fountainEmpty;
    public static bool exitingHub;

    public Transform _transform;
    public Collider? _collider;

    /// <summary>Whether it has anything left to give.</summary>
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
        (_transform, _collider) = (Transform, Get<Collider>());
        (fountainOptions, fountainEmpty) = (Find("fountainOptions"), Find("fountainEmpty"));
        ResetFountain();
        if (Camera.Main is { VisibleBounds: var view })
            Transform.Position = Transform.Position with { X = view.Max.X - fromRightEdge, Y = view.Center.Y + aboveMiddle };
    }

    protected override void OnFrame()
    {
        if (!chestsLeft || !Touch.IsWorldPressed || exitingHub) return;
        if (_collider?.Bounds.Contains(Camera.Main!.ScreenToWorld(Input.PointerPosition)) == true)
            PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
    }
}
