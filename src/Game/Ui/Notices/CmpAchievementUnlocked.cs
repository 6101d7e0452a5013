namespace Tormalyn;

public sealed class CmpAchievementUnlocked : Component
{
    const float fadeSpeed = 1.5f;

    /// The first one is showing.
    public readonly List<AchievementDef> toDisplay = [];

    /// How long each is shown, and when the stamp falls on it.
    public float displayTime = 3, completedTime = 2;
    public float counter;
    public Widget widgeAchievement;
    public Label labelName, labelDesc, labelReward;
    public Picture spriteIcon, spriteComplete;

    protected override void OnCreate()
    {
        widgeAchievement = Get<Widget>()!;
        labelName = Part<Label>("labelName");
        labelDesc = Part<Label>("labelDesc");
        labelReward = Part<Label>("labelReward");
        spriteIcon = Part<Picture>("spriteIcon");
        spriteComplete = Part<Picture>("spriteComplete");
        widgeAchievement.Alpha = 0;
    }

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
        // Where it lies, the floor's rules are announced too, and they can't wait.
        if (toDisplay.Count == 0 || ButtonDungeonMod.Instance is { slidingIn: true })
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
