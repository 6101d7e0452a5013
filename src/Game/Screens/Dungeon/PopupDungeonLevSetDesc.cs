namespace Tormalyn;

/// <summary>Describes the next floors of the dungeon. After a short delay, a tap anywhere closes the popup.</summary>
public sealed class PopupDungeonLevSetDesc : OviPopup
{
    public float waitToCloseTime = 1.5f, curTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        string description = Game.DailyDungeon?.curLevSet.levelSetDescription ?? "";

        // The Rulebreaker's Charm disables the rules, but not the weather effects.
        if (Game.DailyDungeon is { areRulesDisabled: true }) description = RemoveRules(description);
        Get<Label>("containerBG/labelDesc").Text = description;
    }

    /// <summary>
    /// Removes the rules from the list of rules and weather effects at the end of a description. The list is separated
    /// by commas, and ends with the tag "[-]", which ends its color.
    /// </summary>
    static string RemoveRules(string description)
    {
        foreach (string rule in GameDetails.conditionsText)
        {
            description = description.Replace(rule + ", ", "").Replace(rule + "[-]", "[-]");
        }
        return description;
    }

    protected override void OnFrame()
    {
        curTime += Time.DeltaTime;
        bool canClose = curTime > waitToCloseTime && PopupManager.AcceptsInput(Object);
        if (canClose && Input.IsPointerHeld) this.ClosePopup();
    }
}
