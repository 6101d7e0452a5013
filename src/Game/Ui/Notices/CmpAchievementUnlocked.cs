namespace Tormalyn;

/// <summary>A banner that shows the achievements that the player has just unlocked, one after the other.</summary>
public sealed class CmpAchievementUnlocked : Component
{
    const float fadeSpeed = 1.5f;

    /// <summary>Seconds that the player has to read the result of a run before the banner covers it.</summary>
    const float readingTime = 4;

    /// <summary>The achievements to show. The first one is visible.</summary>
    public readonly List<AchievementDef> toDisplay = [];

    /// <summary>Seconds for which an achievement is visible.</summary>
    public float displayTime = 3;

    /// <summary>Seconds until the "complete" stamp appears.</summary>
    public float completedTime = 2;

    /// <summary>Seconds since the current achievement appeared.</summary>
    public float counter;

    public Widget widgeAchievement;
    public Label labelName, labelDesc, labelReward;
    public Picture spriteIcon, spriteComplete;

    protected override void OnCreate()
    {
        widgeAchievement = Get<Widget>()!;
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelReward = Get<Label>("labelReward");
        spriteIcon = Get<Picture>("spriteIcon");
        spriteComplete = Get<Picture>("spriteComplete");
        widgeAchievement.Alpha = 0;
    }

    /// <summary>
    /// True if something more important is shown where achievements and quests appear: the rules of a dungeon floor, or
    /// the result of a run.
    /// </summary>
    internal static bool IsPositionOccupied()
    {
        if (ButtonDungeonMod.Instance is { slidingIn: true }) return true;

        return Game.UI.curPanel switch
        {
            UIManager.Panels.LevelEnd => true,
            UIManager.Panels.GameOver => Game.UI.gameOver.delayTimer < readingTime,
            _ => false,
        };
    }

    public void AddAchievement(AchievementDef def) => toDisplay.Add(def);

    public void SetContents(AchievementDef def)
    {
        counter = 0;
        spriteComplete.Alpha = 0;
        spriteIcon.SpriteName = def.iconName;
        labelName.Text = def.name;
        labelDesc.Text = def.desc;
        labelReward.Text = Game.AchievementM.GetRewardText(def);
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
    }

    protected override void OnFrame()
    {
        if (this == Game.UI.cmpAchievementUnlocked) MoveToSmallBannerIfNeeded();
        if (toDisplay.Count == 0 || IsPositionOccupied())
        {
            widgeAchievement.Alpha = 0;
            return;
        }

        if (counter == 0) SetContents(toDisplay[0]);
        counter += Game.Clock.deltaTime;
        widgeAchievement.Alpha = fadeSpeed * counter;
        spriteComplete.Alpha = counter > completedTime ? 1 : 0;
        if (counter <= displayTime) return;

        counter = 0;
        toDisplay.RemoveAt(0);
    }

    /// <summary>
    /// Shows the achievements in the small banner instead if a popup or a boss has appeared behind this one.
    /// </summary>
    void MoveToSmallBannerIfNeeded()
    {
        var banner = Game.UI.AchievementBanner;
        if (banner == this) return;

        bool hasBeenRead = counter > completedTime;
        if (hasBeenRead) toDisplay.RemoveAt(0);
        banner.toDisplay.AddRange(toDisplay);
        toDisplay.Clear();
        counter = 0;
    }
}
