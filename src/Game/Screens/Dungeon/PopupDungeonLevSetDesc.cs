namespace Tormalyn;

/// <summary>What the next floors are like. Any touch closes it, once there was time to read.</summary>
public sealed class PopupDungeonLevSetDesc : OviPopup
{
    public float waitToCloseTime = 1.5f, curTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        string text = Game.DailyDungeon?.curLevSet.levelSetDescription ?? "";
        // It ends with a list of rules and weathers, of which the charm leaves the weathers.
        if (Game.DailyDungeon is { areRulesDisabled: true })
            foreach (string rule in GameDetails.conditionsText) text = text.Replace(rule + ", ", "").Replace(rule + "[-]", "[-]");
        Get<Label>("containerBG/labelDesc").Text = text;
    }

    protected override void OnFrame()
    {
        curTime += Time.DeltaTime;
        if (curTime > waitToCloseTime && Input.IsPointerHeld && PopupManager.AcceptsInput(Object)) this.ClosePopup();
    }
}
