using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>The quest of all players, while it lasts and when it is over.</summary>
public class PartyQuestTests : ScreenTestBase
{
    static void Play(int own, int all)
    {
        ServerManager.CurrentGlobalGoal = new GlobalGoal(
            $"id=7|Goal_Type=DISTALL|Name=Far|Active=True|Goal=1000000|Current={all}|PersonalGoal1=10000|PersonalGoal2=10000|PersonalGoal3=10000|SecondsLeft=9000");
        SaveDataManager.SaveData.goalInformation = new GlobalGoalInfo(ServerManager.CurrentGlobalGoal) { fullProgress = own };
    }

    static string Text(string label) => PopupManager.activePopup!.Get<Label>("Main/" + label).Text;

    [Theory]
    [InlineData(500, 10, "Tier 1", "Next tier in 9500m", "Prize in 999990m", null)]
    [InlineData(15000, 10, "Tier 2", "Next tier in 5000m", "Prize in 999990m", "You've completed the First Quest!")]
    [InlineData(30000, 10, "Tier 3", "Complete!", "Prize in 999990m", "You've completed the Third Quest!")]
    [InlineData(15000, 1000001, "Tier 2", "Next tier in 5000m", "Complete!", "The Party Quest has been completed. Well done!")]
    public void It_tells_how_far_everybody_is_and_congratulates_once(int own, int all, string tier,
        string ownLeft, string allLeft, string? congratulation)
    {
        Play(own, all);
        for (int visit = 0; visit < 2; visit++)
        {
            PopupManager.ShowPartyQuestPopup();
            RunSeconds(2);
            Assert.Equal((tier, ownLeft, allLeft), (Text("Bar1_TitleTier"), Text("Bar1_Label"), Text("Bar2_Label")));
            Assert.Equal(visit == 0 ? congratulation : null,
                PopupManager.activeOtherUI.LastOrDefault()?.Get<Label>("containerBG/labelDesc").Text);
            if (PopupManager.activeOtherUI.Count > 0) Tap("buttonNo");
            Tap("Okay");
            RunSeconds(1);
            Assert.Null(PopupManager.activePopup);
        }
    }

    [Fact]
    public void In_the_end_what_was_missed_is_locked()
    {
        Play(15000, 999000);
        PopupManager.ShowPartyPrize();
        RunSeconds(2);
        var main = PopupManager.activePopup!.GetChild("Main");
        Assert.Equal([false, true, true, true], Enumerable.Range(1, 4).Select(i => main.GetChild($"Item{i}/Item{i}_Lock").IsActive));
        Assert.Equal(("Missed next reward by 5000m", "Missed reward by 1000m", 0.75f),
            (Text("PersonalProgress_Label"), Text("Item4/Item4_BarLabel"), main.Get<Picture>("PersonalProgress_Fill").FillAmount));
    }
}
