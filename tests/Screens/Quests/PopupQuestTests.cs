using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupQuestTests : ScreenStage
{
    [Fact]
    public void A_quest_is_rewarded_once_and_whoever_opened_the_quests_hears_when_they_are_closed()
    {
        var hero = PlayerManager.CurPlayer;
        hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(hero, 1).Take(2)];
        (hero.crusades[1].status, hero.crusades[1].reward) = (CrusadeStatus.completed, new Reward { type = RewardType.Gold, amount = 250 });
        int gold = hero.currentGold;
        bool isClosed = false;
        Game.QuestM.ShowQuestPopup(() => isClosed = true);
        Seconds(1);
        var quests = PopupManager.activePopup!.Get<PopupQuest>()!;
        Assert.False(quests.crusades[0].buttonReward.Object.IsActive);

        var collect = quests.crusades[1].buttonReward;
        Finger.Tap(collect.Object);
        Finger.Tap(collect.Object);
        Seconds(1);
        collect.ClickCallback!();
        Assert.Equal((gold + 250, "Completed!"), (hero.currentGold, quests.crusades[1].Mystery.Text));

        PressBack();
        PressBack();
        Seconds(1);
        Assert.Same(quests.Object, PopupManager.activePopup);
        PressBack();
        Seconds(1);
        Assert.Null(PopupManager.activePopup);
        Assert.True(isClosed);
    }
}
