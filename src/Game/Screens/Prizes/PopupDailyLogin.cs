namespace Tormalyn;

/// The five prizes for coming back, and the gold for coming back every day.
public sealed class PopupDailyLogin : Component
{
    static readonly Color locked = new(0.25f, 0.25f, 0.25f), claimed = new(0.6f, 0.6f, 0.6f);

    public Label labelStreak, labelNextStreak;
    Label gold;

    protected override void OnCreate()
    {
        labelStreak = Find("containerBG/labelStreak")!.Get<Label>()!;
        labelNextStreak = Find("containerBG/labelNextStreak")!.Get<Label>()!;
        gold = Find("containerBG/gold/labelGold")!.Get<Label>()!;
    }

    public void SetStreakText(int loginCycle, int maxDays, string color)
    {
        int days = maxDays - loginCycle;
        labelNextStreak.Text = $"Next streak in {color}{days}[-] {(days == 1 ? "day" : "days")}";
    }

    public void UpdateProgress(int currentGold, int targetGold, int currentStreak) => gold.Text = Plain.Grouped(currentGold);

    public void SetClaimed(int index) => Tint(index, claimed);
    public void SetLocked(int index) => Tint(index, locked);

    /// Today's.
    public void SetUnlocked(DailyRewardItemDef item, int index)
    {
        Tint(index, Color.White);
        Coroutines.Pop(Slot(index).Transform, 0.4f, 0.4f);
    }

    SceneObject Slot(int index) => Find($"containerBG/button{index}")!;

    void Tint(int index, Color color)
    {
        foreach (var picture in Slot(index).All<Picture>()) picture.Color = color;
    }
}
