namespace Tormalyn;

/// <summary>The prize for the last day of a week of logins. It was given before.</summary>
public sealed class PopupDailyPrize : ChestPopup
{
    const float admireTime = 1;

    public Label labelPrize;

    /// <summary>As the lid flies off, and when everybody has seen what is in it.</summary>
    Action? onChestPreOpen, onChestPostOpen;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelPrize = Get<Label>("containerBG/labelPrize");
    }

    public void SetValue(PrizeDef? prize, string prizeText, string prizeIconName, string chestIconName,
        Action? onChestPostOpen, Action? onChestPreOpen = null)
    {
        (prizeDef, labelPrize.Text, spritePrize.SpriteName) = (prize, prizeText, prizeIconName);
        (this.onChestPreOpen, this.onChestPostOpen) = (onChestPreOpen, onChestPostOpen);
        SetChest(chestIconName);
        spriteChest.acceptsBackKey = true;
    }

    public override void OpenChest()
    {
        onChestPreOpen?.Invoke();
        base.OpenChest();
        labelPrize.Object.SetActive(true);
    }

    protected override IEnumerator<Wait> AwardPrize()
    {
        yield return Wait.Seconds(admireTime);
        onChestPostOpen?.Invoke();
        yield return Wait.Seconds(admireTime);
        GetChild("containerBG/labelTake").SetActive(true);
        while (!PopupManager.IsTappedAnywhere(Object)) yield return Wait.Frame;
        this.ClosePopup();
        Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prizeDef, playSound: false);
    }
}
