/*
 * Asks a question and offers the answers only once the text has been typed out. Init sets the text
 * and hides both buttons; when the typewriter finishes, TextComplete starts the routine that fades
 * them in. Yes replaces this popup with the shop that the node describes, while No goes through
 * CloseTip, which also collects the node's item and refreshes the map.
 */
namespace Tormalyn;

/// <summary>The popup in which a merchant on the map asks whether the hero wants to see his shop.</summary>
public sealed class PopupNodeMerchant : NodePopup
{
    const float fadeTime = 0.5f;

    public Label labelDesc;
    public ButtonOvi buttonYes, buttonNo;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelDesc = Get<Label>("containerBG/labelDesc");
        buttonYes = Get<ButtonOvi>("containerBG/buttonYes");
        buttonNo = Get<ButtonOvi>("containerBG/buttonNo");
        labelDesc.Get<Typewriter>()!.Finished = TextComplete;
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;

        labelDesc.Text = node.desc ?? "";
        buttonYes.ClickCallback = CallbackYes;
        buttonNo.ClickCallback = CloseTip;
        buttonYes.Object.SetActive(false);
        buttonNo.Object.SetActive(false);
    }

    public void TextComplete() => StartRoutine(ShowButtons());

    IEnumerator<Wait> ShowButtons()
    {
        labelDesc.GetChild("buttonText").SetActive(false);
        buttonNo.Object.SetActive(true);
        buttonYes.Object.SetActive(true);
        float alpha = 0;
        while (alpha < 1)
        {
            // Adds the elapsed share of the fade time, so the speed doesn't depend on the frame
            // rate: a frame of 0.1 seconds adds 0.1 / 0.5 = 0.2. The last step may go slightly
            // past 1.
            alpha += Game.Clock.deltaTime / fadeTime;
            buttonNo.oviWidget!.Alpha = alpha;
            buttonYes.oviWidget!.Alpha = alpha;
            yield return Wait.Frame;
        }
    }

    /// <summary>Opens the shop.</summary>
    public void CallbackYes()
    {
        this.ClosePopup();
        Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)?.Init(nodeDef!.mapShopInfo!);
    }

    public override void CloseTip()
    {
        CollectItemAndShowTip();
        Game.UI.panelWorldMap.UpdateContents();
        this.ClosePopup();
    }
}
