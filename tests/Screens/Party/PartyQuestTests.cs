/*
 * Checks the party quest popup and the party prize popup against a made-up global goal.
 * SetProgress puts the goal and the hero's own distance into the static state of ServerManager and
 * SaveDataManager, so it has to run before a popup is shown. The tests then give the game two
 * seconds and read the texts below "Main/" with GetText, which needs an active popup.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Tests the popups for the current party quest and for its results.</summary>
public class PartyQuestTests : ScreenTestBase
{
    /// <summary>
    /// The three personal goals add up: 15000 own metres complete the first 10000 and leave 5000 to
    /// the next tier, and 30000 complete all three. The common distance is a long because
    /// 3,000,000,000 doesn't fit into an int.
    /// </summary>
    static void SetProgress(int own, long common)
    {
        var quest = new GlobalGoal($"id=7|Goal_Type=DISTALL|Name=Far|Active=True|Goal=1000000|Current={common}"
            + "|PersonalGoal1=10000|PersonalGoal2=10000|PersonalGoal3=10000|SecondsLeft=9000");
        ServerManager.CurrentGlobalGoal = quest;
        SaveDataManager.SaveData.goalInformation = new GlobalGoalInfo(quest) { fullProgress = own };
    }

    static string GetText(string label) => PopupManager.activePopup!.Get<Label>("Main/" + label).Text;

    [Theory]
    [InlineData(500, 10, "Tier 1", LootChestTier.LootSackTier1, "Next tier in 9500m", "Prize in 999990m", null)]
    [InlineData(15000, 10, "Tier 2", LootChestTier.LootSackTier2, "Next tier in 5000m", "Prize in 999990m", "You've completed the First Quest!")]
    [InlineData(30000, 10, "Tier 3", LootChestTier.LootSackTier3, "Complete!", "Prize in 999990m", "You've completed the Third Quest!")]
    [InlineData(15000, 3_000_000_000, "Tier 2", LootChestTier.LootSackTier2, "Next tier in 5000m", "Complete!", "The Party Quest has been completed. Well done!")]
    public void Party_quest_popup_shows_the_remaining_distances_and_congratulates_only_once(
        int own, long common, string tier, LootChestTier pouch, string ownRemaining, string commonRemaining,
        string? congratulation)
    {
        SetProgress(own, common);
        // The second visit has the same progress but expects no congratulation, so the game must
        // remember that it was shown.
        for (int visit = 0; visit < 2; visit++)
        {
            PopupManager.ShowPartyQuestPopup();
            RunSeconds(2);
            Assert.Equal((tier, ownRemaining, commonRemaining),
                (GetText("Bar1_TitleTier"), GetText("Bar1_Label"), GetText("Bar2_Label")));
            Assert.Equal(LootChestManager.GetDefString(pouch, LootChest.DefValues.icon),
                PopupManager.activePopup!.Get<Picture>("Main/Bar1_TierSprite").SpriteName);
            // With 15000 own metres and a completed common goal, the message about the whole quest
            // is expected last, not the one for the First Quest.
            Assert.Equal(visit == 0 ? congratulation : null,
                PopupManager.activeOtherUI.LastOrDefault()?.Get<Label>("containerBG/labelDesc").Text);
            if (PopupManager.activeOtherUI.Count > 0) Tap("buttonNo");
            Tap("Okay");
            RunSeconds(1);
            Assert.Null(PopupManager.activePopup);
        }
    }

    [Fact]
    public void Party_quest_results_lock_the_rewards_that_were_missed_and_show_the_distance_that_was_left()
    {
        SetProgress(15000, 999000);
        PopupManager.ShowPartyPrize();
        RunSeconds(2);
        var main = PopupManager.activePopup!.GetChild("Main");
        // Only the first personal goal is reached with 15000, and 999000 is 1000 short of the
        // common goal, so Item4 is locked too.
        Assert.Equal([false, true, true, true],
            Enumerable.Range(1, 4).Select(i => main.GetChild($"Item{i}/Item{i}_Lock").IsActive));
        // The fill matches 15000 of the 20000 metres that the second reward needs.
        Assert.Equal(("Missed next reward by 5000m", "Missed reward by 1000m", 0.75f),
            (GetText("PersonalProgress_Label"), GetText("Item4/Item4_BarLabel"),
                main.Get<Picture>("PersonalProgress_Fill").FillAmount));
    }
}
