namespace Tormalyn;

public enum SetActiveType { KeyItemOwned }

public enum ClickSecret { VellStatue }

/// <summary>A prop that is only visible if the hero owns a key item. The first tap on it triggers a secret.</summary>
public sealed class SetActiveDependingOn : Component
{
    public SetActiveType type;
    public ClickSecret clickSecret;

    /// <summary>Id of the required key item.</summary>
    public int id;
    public SpriteRenderer renderer;
    public bool canClick;
    public Rect clickRect;
    public Vector2 clickRectSize = Vector2.One, clickRectOffset;

    protected override void OnCreate() => renderer = Object.GetBelow<SpriteRenderer>(inactive: true)!;

    protected override void OnEnable()
    {
        // Backgrounds are also created by tools without heroes. In this case, there is no KeyItemM.
        bool ownsKeyItem = Game.KeyItemM is { } keyItems && keyItems.Owned(id);
        canClick = type == SetActiveType.KeyItemOwned && ownsKeyItem;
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

        // The prop reacts only to the first tap.
        canClick = false;
        if (clickSecret != ClickSecret.VellStatue) return;
        Game.ClickEffect();
        Game.Player.AnimCheer();
        Game.FireBalloons(amount: 20, gravity: 0.1f, spreadOnY: 1, Weight: -0.02f);
        Game.SoundM.Play2DSound(E.SoundList.Cheer);
    }
}
