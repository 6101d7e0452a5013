namespace Tormalyn;

public enum SetActiveType { KeyItemOwned }

public enum ClickSecret { VellStatue }

/// <summary>A prop for those who have earned it. Tapped, it answers once.</summary>
public sealed class SetActiveDependingOn : Component
{
    public SetActiveType type;
    public ClickSecret clickSecret;

    /// <summary>The key item that it takes.</summary>
    public int id;
    public SpriteRenderer renderer;
    public bool canClick;
    public Rect clickRect;
    public Vector2 clickRectSize = Vector2.One, clickRectOffset;

    protected override void OnCreate() => renderer = Object.GetBelow<SpriteRenderer>(inactive: true)!;

    protected override void OnEnable()
    {
        // Sceneries are also built where no heroes are.
        canClick = type == SetActiveType.KeyItemOwned && Game.KeyItemM is { } items && items.Owned(id);
        renderer.Object.SetActive(canClick);
    }

    protected override void OnFrame()
    {
        if (!canClick || !Touch.IsWorldPressed) return;
        clickRect = TapArea.Create(Transform.Position, clickRectOffset, clickRectSize);
        TryClickable(Camera.Main!.GetWorldMouse());
    }

    public void TryClickable(Vector3 tap)
    {
        if (!Game.playerActive || !clickRect.Contains(tap)) return;
        canClick = false;
        if (clickSecret != ClickSecret.VellStatue) return;
        Game.ClickEffect();
        Game.Player.AnimCheer();
        Game.FireBalloons(20, 0.1f, 1, -0.02f);
        Game.SoundM.Play2DSound(E.SoundList.Cheer, 1, 1);
    }
}
