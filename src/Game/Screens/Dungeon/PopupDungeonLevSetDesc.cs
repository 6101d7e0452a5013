namespace Tormalyn;

/// What the next floors are like. Any touch closes it, once there was time to read.
public sealed class PopupDungeonLevSetDesc : OviPopup
{
    public float waitToCloseTime = 1.5f, curTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        Part<Label>("containerBG/labelDesc").Text = Game.DailyDungeon?.curLevSet.levelSetDescription ?? "";
    }

    protected override void OnFrame()
    {
        curTime += Time.Frame;
        if (curTime > waitToCloseTime && Input.PointerHeld && PopupManager.IsInFront(Object)) this.ClosePopup();
    }
}
