/*
 * Tests how quests are listed, completed and paid out, with the hero's crusades list as the state
 * that the popup shows. One test puts two quests into that list by hand and tries to collect a
 * reward repeatedly. The other lets the game add quests over three simulated days and then
 * collects the rewards row by row.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupQuestTests : ScreenTestBase
{
    [Fact]
    public void Quest_reward_can_be_collected_only_once_and_closing_the_popup_calls_its_callback()
    {
        var hero = PlayerManager.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 1).Take(2)];
        hero.crusades[1].status = CrusadeStatus.completed;
        hero.crusades[1].reward = new Reward { type = RewardType.Gold, amount = 250 };
        int gold = hero.currentGold;
        bool isClosed = false;
        Game.QuestM.ShowQuestPopup(() => isClosed = true);
        RunSeconds(1);
        var popup = PopupManager.activePopup!.Get<PopupQuest>()!;
        Assert.False(popup.crusades[0].buttonReward.Object.IsActive);

        var rewardButton = popup.crusades[1].buttonReward;
        Finger.Tap(rewardButton.Object);
        Finger.Tap(rewardButton.Object);
        RunSeconds(1);
        // The callback is called directly because a tap might no longer reach the button. Even so,
        // the gold may grow by 250 only once.
        rewardButton.ClickCallback!();
        Assert.Equal((gold + 250, "Completed!"), (hero.currentGold, popup.crusades[1].Mystery.Text));

        // Two presses still leave the quest popup on top. Only the third one closes it and runs
        // the callback.
        PressBack();
        PressBack();
        RunSeconds(1);
        Assert.Same(popup.Object, PopupManager.activePopup);

        PressBack();
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
        Assert.True(isClosed);
    }

    [Fact]
    public void Completed_quests_stay_listed_for_days_until_their_rewards_are_collected()
    {
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] = 1;
        for (int day = 0; day < 3; day++)
        {
            Now = Now.AddDays(1);
            Game.Server.Init(Game.HandleServerSettings);
            RunFrames(10);
            // Completes 2 quests on the first day, 1 on the second and none on the third, 3 in
            // total. ToArray takes a copy, so the loop doesn't depend on what UpdateProgress does
            // to the list.
            foreach (var quest in Hero.crusades.TakeLast(2 - day).ToArray())
            {
                CrusadeManager.UpdateProgress(quest.type, 1e6f);
            }
        }
        Assert.Equal(3 + 3, Hero.crusades.Select(quest => quest.type).Distinct().Count());

        Hero.crusades.ForEach(quest => quest.reward = new Reward { type = RewardType.Gold, amount = 100 });
        int gold = Hero.currentGold;
        Game.QuestM.ShowQuestPopup(null);
        RunSeconds(1);
        var popup = PopupManager.activePopup!.Get<PopupQuest>()!;
        for (int i = 0; i < 3; i++)
        {
            // The first row is used each time, because a collected quest leaves the list and the
            // next one moves up. Three rounds of 100 gold make 300, and only quests in progress
            // remain.
            Tap(popup.crusades[0].buttonReward.Object);
            RunSeconds(1);
            PressBack();
            RunSeconds(1);
        }
        Assert.Equal(gold + 300, Hero.currentGold);
        Assert.Equal(Hero.crusades, popup.crusades.Select(row => row.crusade));
        Assert.All(Hero.crusades, quest => Assert.Equal(CrusadeStatus.inProgress, quest.status));
    }
}
