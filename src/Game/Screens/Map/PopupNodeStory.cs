namespace Tormalyn;

/// <summary>
/// Shows a part of the story. After a short delay, a tap anywhere closes the popup, and the node counts as visited.
/// </summary>
public sealed class PopupNodeStory : NodePopup
{
    const float minReadingTime = 2;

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
        timeUntilCloseable = minReadingTime;
        buttonClose.ClickCallback = CloseTip;
        buttonClose.Object.SetActive(false);
        StartRoutine(ShowCloseButton());
    }

    IEnumerator<Wait> ShowCloseButton()
    {
        yield return Wait.Seconds(minReadingTime);
        buttonClose.Object.SetActive(true);
    }

    /// <summary>Removes the button that skips the typewriter effect, since the whole text is now visible.</summary>
    public void TurnOffClick() => labelDesc.GetChild("buttonText").SetActive(false);

    protected override void OnFrame()
    {
        timeUntilCloseable -= Time.DeltaTime;
        bool isTapped = timeUntilCloseable <= 0 && Input.IsPointerHeld && PopupManager.AcceptsInput(Object);
        if (isTapped || Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }

    public override void CloseTip()
    {
        CollectItemAndShowTip();

        // Marks the node as visited only now, after the hero has got the item that lies here. If it were marked
        // earlier, the item would be lost if the player closed the game while reading.
        Game.MapM.SetNodeStatus(nodeDef!.id, 1);
        Game.UI.panelWorldMap.UpdateContents();
    }
}
