namespace Tormalyn;

/// <summary>
/// The chest with the fifth day's login prize. The hero already has the prize when the popup opens.
/// </summary>
public sealed class PopupDailyPrize : ChestPopup
{
    /// <summary>
    /// Seconds that the prize is shown before <see cref="onChestPostOpen"/> is called, and again after it.
    /// </summary>
    const float prizeDisplayTime = 1;

    public Label labelPrize;

    /// <summary>Called just before the chest opens.</summary>
    Action? onChestPreOpen;

    /// <summary>Called when the player has seen the prize.</summary>
    Action? onChestPostOpen;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelPrize = Get<Label>("containerBG/labelPrize");
    }

    public void SetValue(PrizeDef? prize, string prizeText, string prizeIconName, string chestIconName,
        Action? onChestPostOpen, Action? onChestPreOpen = null)
    {
        prizeDef = prize;
        labelPrize.Text = prizeText;
        spritePrize.SpriteName = prizeIconName;
        this.onChestPreOpen = onChestPreOpen;
        this.onChestPostOpen = onChestPostOpen;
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
        yield return Wait.Seconds(prizeDisplayTime);
        onChestPostOpen?.Invoke();
        yield return Wait.Seconds(prizeDisplayTime);
        GetChild("containerBG/labelTake").SetActive(true);
        while (!PopupManager.IsTappedAnywhere(Object)) yield return Wait.Frame;
        this.ClosePopup();
        Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(prizeDef, playSound: false);
    }
}
