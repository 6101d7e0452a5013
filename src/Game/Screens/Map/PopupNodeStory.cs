namespace Tormalyn;

/// A piece of the story. The place counts as visited at once; after a moment any touch leads on.
public sealed class PopupNodeStory : NodePopup
{
    const float leastTime = 2;

    public ButtonClose buttonClose;
    public Label labelDesc;
    public float timeUntilCloseable;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonClose = Part<ButtonClose>("buttonClose");
        labelDesc = Part<Label>("containerBG/labelDesc");
        labelDesc.Get<Typewriter>()!.Finished = TurnOffClick;
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;
        labelDesc.Text = node.desc ?? "";
        Part<Picture>("containerBG/spriteIcon").SpriteName = node.spriteName;
        timeUntilCloseable = leastTime;
        Game.MapM.SetNodeStatus(node.id, 1);
        buttonClose.ClickCallback = CloseTip;
        buttonClose.Object.SetActive(false);
        StartRoutine(ShowWayOut());
    }

    IEnumerator<Wait> ShowWayOut()
    {
        yield return Wait.Seconds(leastTime);
        buttonClose.Object.SetActive(true);
    }

    public void TurnOffClick() => labelDesc.Child("buttonText").SetActive(false);

    protected override void OnFrame()
    {
        timeUntilCloseable -= Time.Frame;
        bool isTouched = timeUntilCloseable <= 0 && Input.PointerHeld && PopupManager.IsInFront(Object);
        if (isTouched || Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }

    public override void CloseTip()
    {
        Explore();
        Game.UI.panelWorldMap.UpdateContents();
    }
}
