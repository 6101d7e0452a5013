namespace Tormalyn;

/// <summary>Describes the next floors of the dungeon. After a short delay, a tap anywhere closes the popup.</summary>
public sealed class PopupDungeonLevSetDesc : OviPopup
{
    public float waitToCloseTime = 1.5f, curTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        string text = Game.DailyDungeon?.curLevSet.levelSetDescription ?? "";

        // The description ends with a list of rules and weather effects. The Rulebreaker's Charm disables the rules,
        // but not the weather effects.
        if (Game.DailyDungeon is { areRulesDisabled: true })
        {
            foreach (string rule in GameDetails.conditionsText)
            {
                text = text.Replace(rule + ", ", "").Replace(rule + "[-]", "[-]");
            }
        }
        Get<Label>("containerBG/labelDesc").Text = text;
    }

    protected override void OnFrame()
    {
        curTime += Time.DeltaTime;
        bool canClose = curTime > waitToCloseTime && PopupManager.AcceptsInput(Object);
        if (canClose && Input.IsPointerHeld) this.ClosePopup();
    }
}
