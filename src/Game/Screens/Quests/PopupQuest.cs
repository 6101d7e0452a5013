namespace Tormalyn;

/// The quests of the day with their rewards, and the boosts that are running.
public sealed class PopupQuest : SlidingPopup
{
    public ButtonOvi closeButton;
    public CrusadeUI[] crusades = [];
    public CmpBuffInfo[] buffsInfo = [];
    Label nextTime;
    Glance glance;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        closeButton = Part<ButtonOvi>("Main/Close");
        closeButton.ClickCallback = TransOut;
        nextTime = Part<Label>("Main/NextTime");
        var quests = Part<Grid>("Main/QuestGrid");
        crusades = [.. PlayerManager.CurPlayer.crusades.Select(quest => new CrusadeUI(Row("cmpQuestInfo", quests), quest))];
        var boosts = Part<Grid>("Main/BoostGrid");
        buffsInfo = [.. Enumerable.Range(0, (int)TimedBuffTypes.COUNT)
            .Select(type => new CmpBuffInfo(Row("cmpBuffInfo", boosts), (TimedBuffTypes)type))];
    }

    static SceneObject Row(string template, Grid grid) => Resources.Source("UI/Cmps/" + template).BuildIn(grid.Transform);

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) closeButton.OnClick();
        if (!glance.IsDue()) return;
        foreach (var buff in buffsInfo) buff.Refresh();
        var left = CrusadeManager.GetTimeUntilNext(PlayerManager.CurPlayer);
        nextTime.Text = left > TimeSpan.Zero ? $"[FF0B15]{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}[-]" : "[FF0B15]00:00:00[-]";
    }
}
