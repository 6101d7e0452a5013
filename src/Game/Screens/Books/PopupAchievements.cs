/*
 * Fills a grid with one row per achievement when the popup starts, and shows the completed total
 * above it. The popup passes the sorted list to Populate, which creates the rows and has each one
 * fill itself in. A row asks Game.AchievementM for its progress once, in SetContents, so it
 * changes only when that is called again.
 */
namespace Tormalyn;

/// <summary>Lists all achievements with the hero's progress.</summary>
public sealed class PopupAchievements : OviPopup
{
    public Label labelCompleted;
    public Grid grid;

    /// <summary>The rows, in the order of the list.</summary>
    public readonly List<CmpAchievement> gridIcons = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        labelCompleted = Get<Label>("labelCompleted");
        grid = Get<Grid>("containerStats/panelGrid");
    }

    protected override void OnStart()
    {
        base.OnStart();
        var table = Game.AchievementM.achievementData;
        Populate(table.sortedAchieves);

        // The total includes achievements that aren't listed.
        labelCompleted.Text = $"Completed: {Game.AchievementM.GetCompletedTotal()}/{table.achievementData.Length}";
    }

    /// <summary>
    /// Keeps the rows in gridIcons, the same list that ClearList later empties together with the
    /// grid.
    /// </summary>
    public void Populate(List<AchievementDef> list) =>
        grid.Fill(gridIcons, "UI/Cmps/cmpAchievement", list, (row, achievement) => row.SetContents(achievement, this));

    public void ClearList() => grid.Clear(gridIcons);
}

/// <summary>A row in the list of achievements.</summary>
public sealed class CmpAchievement : Component
{
    static readonly Color incompleteColor = new(0.5f, 0.5f, 0.5f);

    public PopupAchievements popup;
    public Label labelDesc, labelReward, labelRewardTitle, labelProgress;
    public Picture spriteIcon, spriteBGGold, spriteBar, spriteProgress;

    protected override void OnCreate()
    {
        labelDesc = Get<Label>("labelDesc");
        labelReward = Get<Label>("labelReward");
        labelRewardTitle = Get<Label>("labelReward?");
        spriteIcon = Get<Picture>("spriteIcon");
        spriteBGGold = Get<Picture>("spriteBGGold");
        spriteBar = Get<Picture>("spriteBar");
        // Looked up below the bar, so hiding the bar for a finished achievement hides the fill and
        // the percentage too.
        spriteProgress = spriteBar.Get<Picture>("spriteProgress");
        labelProgress = spriteBar.Get<Label>("labelProgress");
    }

    public void SetContents(AchievementDef achievement, PopupAchievements popup)
    {
        this.popup = popup;
        float progress = Game.AchievementM.CheckProgress(achievement);
        // Progress is a fraction, with 1 as the goal. It swaps the two looks of the row: gold
        // background and reward when done, bar and "labelReward?" before that.
        bool isDone = progress >= 1;
        spriteBGGold.Object.SetActive(isDone);
        labelReward.Object.SetActive(isDone);
        labelRewardTitle.Object.SetActive(!isDone);
        spriteBar.Object.SetActive(!isDone);

        labelDesc.Text = achievement.desc;
        // Rounded to a whole percent: a progress of 0.376 shows as 38%, while the bar is filled by
        // the exact fraction.
        labelProgress.Text = $"{(int)MathF.Round(progress * 100)}%";
        spriteProgress.FillAmount = progress;
        spriteIcon.SpriteName = achievement.iconName;
        spriteIcon.Color = isDone ? Color.White : incompleteColor;
        bool unlocksSomething = achievement.GetRewardType() == (int)AchievementData.RewardKind.Unlock;
        labelReward.Text = (unlocksSomething ? "UNLOCKED: " : "REWARD: ") + Game.AchievementM.GetRewardText(achievement);
    }
}
