namespace Tormalyn;

/// <summary>A merchant greets the hero, and asks whether he wants to see his wares.</summary>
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

    public void TextComplete() => StartRoutine(ShowAnswers());

    IEnumerator<Wait> ShowAnswers()
    {
        labelDesc.GetChild("buttonText").SetActive(false);
        buttonNo.Object.SetActive(true);
        buttonYes.Object.SetActive(true);
        for (float t = 0; t < 1;)
        {
            t += Game.Clock.deltaTime / fadeTime;
            buttonNo.oviWidget!.Alpha = buttonYes.oviWidget!.Alpha = t;
            yield return Wait.Frame;
        }
    }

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
