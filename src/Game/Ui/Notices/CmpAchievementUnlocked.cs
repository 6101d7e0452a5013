namespace Tormalyn;

public sealed class CmpAchievementUnlocked : Component
{
    /// <summary><see cref="readingTime"/> is what a player needs for the result of his run.</summary>
    const float fadeSpeed = 1.5f, readingTime = 4;

    /// <summary>The first one is showing.</summary>
    public readonly List<AchievementDef> toDisplay = [];

    /// <summary>How long each is shown, and when the stamp falls on it.</summary>
    public float displayTime = 3, completedTime = 2;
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
    /// Where it lies, the floor's rules are announced too, and they can't wait. Results have their title and figures
    /// there.
    /// </summary>
    static bool IsPlaceTaken => ButtonDungeonMod.Instance is { slidingIn: true } || Game.UI.curPanel switch
    {
        UIManager.Panels.LevelEnd => true,
        UIManager.Panels.GameOver => Game.UI.gameOver.delayTimer < readingTime,
        _ => false,
    };

    public void AddAchievement(AchievementDef def) => toDisplay.Add(def);

    public void SetContents(AchievementDef def)
    {
        counter = 0;
        spriteComplete.Alpha = 0;
        spriteIcon.SpriteName = def.iconName;
        (labelName.Text, labelDesc.Text, labelReward.Text) = (def.name, def.desc, Game.AchievementM.GetRewardText(def));
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
    }

    protected override void OnFrame()
    {
        if (toDisplay.Count == 0 || IsPlaceTaken)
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
}
