namespace Tormalyn;

/// <summary>A piece of the story. After a moment any touch leads on, and then the place counts as visited.</summary>
public sealed class PopupNodeStory : NodePopup
{
    const float leastTime = 2;

    public ButtonClose buttonClose;
    public Label labelDesc;
    public float timeUntilCloseable;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonClose = Get<ButtonClose>("buttonClose");
        labelDesc = Get<Label>("containerBG/labelDesc");
        labelDesc.Get<Typewriter>()!.Finished = TurnOffClick;
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;
        labelDesc.Text = node.desc ?? "";
        Get<Picture>("containerBG/spriteIcon").SpriteName = node.spriteName;
        timeUntilCloseable = leastTime;
        buttonClose.ClickCallback = CloseTip;
        buttonClose.Object.SetActive(false);
        StartRoutine(ShowWayOut());
    }

    IEnumerator<Wait> ShowWayOut()
    {
        yield return Wait.Seconds(leastTime);
        buttonClose.Object.SetActive(true);
    }

    public void TurnOffClick() => labelDesc.GetChild("buttonText").SetActive(false);

    protected override void OnFrame()
    {
        timeUntilCloseable -= Time.DeltaTime;
        bool isTouched = timeUntilCloseable <= 0 && Input.IsPointerHeld && PopupManager.AcceptsInput(Object);
        if (isTouched || Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }

    public override void CloseTip()
    {
        CollectItemAndShowTip();
        // Only now, with what lies there in his bag: the window may be closed while he reads.
        Game.MapM.SetNodeStatus(nodeDef!.id, 1);
        Game.UI.panelWorldMap.UpdateContents();
    }
}
