using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupQuestTests : ScreenTestBase
{
    [Fact]
    public void A_quest_is_rewarded_once_and_whoever_opened_the_quests_hears_when_they_are_closed()
    {
        var hero = PlayerManager.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 1).Take(2)];
        hero.crusades[1].status = CrusadeStatus.completed;
        hero.crusades[1].reward = new Reward { type = RewardType.Gold, amount = 250 };
        int gold = hero.currentGold;
        bool isClosed = false;
        Game.QuestM.ShowQuestPopup(() => isClosed = true);
        RunSeconds(1);
        var quests = PopupManager.activePopup!.Get<PopupQuest>()!;
        Assert.False(quests.crusades[0].buttonReward.Object.IsActive);

        var collect = quests.crusades[1].buttonReward;
        Finger.Tap(collect.Object);
        Finger.Tap(collect.Object);
        RunSeconds(1);
        collect.ClickCallback!();
        Assert.Equal((gold + 250, "Completed!"), (hero.currentGold, quests.crusades[1].Mystery.Text));

        PressBack();
        PressBack();
        RunSeconds(1);
        Assert.Same(quests.Object, PopupManager.activePopup);
        PressBack();
        RunSeconds(1);
        Assert.Null(PopupManager.activePopup);
        Assert.True(isClosed);
    }

    [Fact]
    public void What_he_has_finished_waits_over_the_days_and_then_makes_room_for_the_new_quests()
    {
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.QuestScroll] = 1;
        for (int day = 0; day < 3; day++)
        {
            Now = Now.AddDays(1);
            Game.Server.Init(Game.HandleServerSettings);
            RunFrames(10);
            foreach (var quest in Hero.crusades.TakeLast(2 - day).ToArray()) CrusadeManager.UpdateProgress(quest.type, 1e6f);
        }
        Assert.Equal(3 + 3, Hero.crusades.Select(quest => quest.type).Distinct().Count());

        Hero.crusades.ForEach(quest => quest.reward = new Reward { type = RewardType.Gold, amount = 100 });
        int gold = Hero.currentGold;
        Game.QuestM.ShowQuestPopup(null);
        RunSeconds(1);
        var quests = PopupManager.activePopup!.Get<PopupQuest>()!;
        for (int i = 0; i < 3; i++)
        {
            Tap(quests.crusades[0].buttonReward.Object);
            RunSeconds(1);
            PressBack();
            RunSeconds(1);
        }
        Assert.Equal(gold + 300, Hero.currentGold);
        Assert.Equal(Hero.crusades, quests.crusades.Select(row => row.crusade));
        Assert.All(Hero.crusades, quest => Assert.Equal(CrusadeStatus.inProgress, quest.status));
    }
}
