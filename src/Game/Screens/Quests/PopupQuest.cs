namespace Tormalyn;

/// <summary>The quests of the day with their rewards, and the buffs that are running.</summary>
public sealed class PopupQuest : SlidingPopup, IRefreshable
{
    public ButtonOvi closeButton;
    public CrusadeUI[] crusades = [];
    public CmpBuffInfo[] buffsInfo = [];
    SceneObject[] rows = [];
    Label nextTime;
    RefreshTimer glance;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        closeButton = Get<ButtonOvi>("Main/Close");
        closeButton.ClickCallback = TransOut;
        nextTime = Get<Label>("Main/NextTime");
        var quests = Get<Grid>("Main/QuestGrid");
        rows = [.. PlayerManager.CurPlayer.crusades.Take(CrusadeManager.maxNumberOfCrusades).Select(_ => Row("cmpQuestInfo", quests))];
        Refresh();
        var buffs = Get<Grid>("Main/BoostGrid");
        buffsInfo = [.. Enumerable.Range(0, (int)TimedBuffTypes.COUNT)
            .Select(type => new CmpBuffInfo(Row("cmpBuffInfo", buffs), (TimedBuffTypes)type))];
    }

    /// <summary>
    /// While some of an earlier day wait there are more quests than places. What was fetched makes room for the next.
    /// </summary>
    public void Refresh()
    {
        var quests = PlayerManager.CurPlayer.crusades;
        while (quests.Count > rows.Length && quests.Find(static quest => quest.status == CrusadeStatus.collectedAward) is { } fetched)
            quests.Remove(fetched);
        crusades = [.. rows.Zip(quests, static (row, quest) => new CrusadeUI(row, quest))];
    }

    static SceneObject Row(string template, Grid grid) => Resources.GetTemplateNode("UI/Cmps/" + template).BuildAsChildOf(grid.Transform);

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) closeButton.OnClick();
        if (!glance.TryStartNextInterval()) return;
        foreach (var buff in buffsInfo) buff.Refresh();
        var left = CrusadeManager.GetTimeUntilNextQuests(PlayerManager.CurPlayer);
        nextTime.Text = left > TimeSpan.Zero ? $"[FF0B15]{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}[-]" : "[FF0B15]00:00:00[-]";
    }
}
