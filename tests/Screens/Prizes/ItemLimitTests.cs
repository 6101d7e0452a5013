using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>
/// Whatever announces items tells when they don't all fit, and only then. What comes only once comes whole.
/// </summary>
public class ItemLimitTests : ScreenTestBase
{
    public enum Gift { Prize, OnlyPrize, Milestone, Box, Quest }

    public static IEnumerable<object[]> Gifts =>
        from gift in Enum.GetValues<Gift>() from room in (int[])[0, 4, 5] select new object[] { gift, room };

    [Theory, MemberData(nameof(Gifts))]
    public void Five_items_come_to_a_bag_with_so_much_room(Gift gift, int room)
    {
        const int bombsOfTheFirstChallenge = 102;
        bool comesWhole = gift == Gift.OnlyPrize;
        var prize = Game.MapM.GetPrizeDefByID(comesWhole ? bombsOfTheFirstChallenge : (int)E.OtherPrizes.FiveHolyBomb);
        var item = Game.UseItemM.GetItemById((int)prize.prizeValue)!;
        Game.CurPlayer.ownedUseItems[item.id] = (int)Game.GetAttrib(E.Attribs.MaxUseItems) - room;
        switch (gift)
        {
            case Gift.Prize or Gift.OnlyPrize: Game.AwardPrize(prize.id); break;
            case Gift.Milestone:
                Game.AllocateDungeonFromSettings();
                Game.AwardPrize(prize.id, popup: false);
                PopupManager.ShowDungeonPrizePopup(prize.id, firstPrize: false);
                break;
            case Gift.Box:
                new BonusBoxDef { rewardCount = 1, rewards = [new() { itemType = (E.LootItemTypes)item.id, amount = 5 }] }.ShowPopup();
                break;
            case Gift.Quest: PopupManager.ShowItemPrize(item, 5, "", ""); break;
        }
        if (comesWhole) Assert.Equal(5 - room, Game.CurPlayer.ownedUseItems[item.id] - (int)Game.GetAttrib(E.Attribs.MaxUseItems));
        Assert.Equal(room < 5 && !comesWhole, PopupManager.activePopup!.All<Label>(inactive: true).Any(label => label.Text.Contains("can't carry")));
    }
}
