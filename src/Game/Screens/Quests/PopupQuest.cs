/*
 * Lists quests and buffs in two grids that are filled once, when the popup is created. Refresh
 * binds the current quests to the existing quest rows, while OnFrame updates the buffs and the
 * countdown to the next quests at the pace of refreshTimer.
 */
namespace Tormalyn;

/// <summary>Shows the daily quests and the hero's timed buffs.</summary>
public sealed class PopupQuest : SlidingPopup, IRefreshable
{
    public ButtonOvi closeButton;
    public CrusadeUI[] crusades = [];
    public CmpBuffInfo[] buffsInfo = [];
    SceneObject[] rows = [];
    Label nextTime;
    RefreshTimer refreshTimer;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        closeButton = Get<ButtonOvi>("Main/Close");
        closeButton.ClickCallback = TransOut;
        nextTime = Get<Label>("Main/NextTime");

        var questGrid = Get<Grid>("Main/QuestGrid");
        // The number of rows is fixed here, up to maxNumberOfCrusades. This must come before
        // Refresh, which pairs rows with quests.
        rows = [.. PlayerManager.CurPlayer.crusades.Take(CrusadeManager.maxNumberOfCrusades)
            .Select(_ => CreateRow("cmpQuestInfo", questGrid))];
        Refresh();

        var buffGrid = Get<Grid>("Main/BoostGrid");
        buffsInfo = [.. Enumerable.Range(0, (int)TimedBuffTypes.COUNT)
            .Select(type => new CmpBuffInfo(CreateRow("cmpBuffInfo", buffGrid), (TimedBuffTypes)type))];
    }

    /// <summary>
    /// Updates the list of quests. Quests from earlier days may be left, so that there are more quests than rows. In
    /// this case, removes quests whose reward has been collected.
    /// </summary>
    public void Refresh()
    {
        var quests = PlayerManager.CurPlayer.crusades;
        while (quests.Count > rows.Length)
        {
            var collectedQuest = quests.Find(static quest => quest.status == CrusadeStatus.collectedAward);
            // Quests that aren't collected are never removed. With 3 rows and 5 quests, one of
            // them collected, 4 quests remain and the loop ends here.
            if (collectedQuest is null) break;
            quests.Remove(collectedQuest);
        }
        // Zip stops at the shorter list, so quests beyond the last row aren't shown. The new
        // objects reuse the rows and replace their click callbacks.
        crusades = [.. rows.Zip(quests, static (row, quest) => new CrusadeUI(row, quest))];
    }

    static SceneObject CreateRow(string template, Grid grid) =>
        Resources.GetTemplateNode("UI/Cmps/" + template).BuildAsChildOf(grid.Transform);

    protected override void OnFrame()
    {
        // Checked before the timer, so that it runs in every frame and not just once per interval.
        if (Game.CanBackOutPopup(Object)) closeButton.OnClick();
        if (!refreshTimer.TryStartNextInterval()) return;

        foreach (var buff in buffsInfo) buff.Refresh();
        var left = CrusadeManager.GetTimeUntilNextQuests(PlayerManager.CurPlayer);
        // Keeps the countdown at 00:00:00 if the time for new quests has already passed.
        if (left < TimeSpan.Zero) left = TimeSpan.Zero;
        nextTime.Text = $"[FF0B15]{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}[-]";
    }
}
