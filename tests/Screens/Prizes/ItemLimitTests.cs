/*
 * Gives the hero five items from different reward sources and checks whether the popup says that
 * he can't carry them. Cases pairs the sources with amounts of free space, and the theory sets the
 * hero's item count before it triggers the reward. The result is read from the active popup, so
 * whichever branch runs has to leave one open.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>
/// Tests what happens if the hero can't carry all items of a reward. Rewards that he can only get once are given in
/// full.
/// </summary>
public class ItemLimitTests : ScreenTestBase
{
    public enum RewardSource { Prize, UniquePrize, Milestone, Box, Quest }

    /// <summary>
    /// Makes 5 x 3 = 15 cases. Five items exceed a free space of 0 by 5 and a free space of 4 by 1,
    /// while 5 is just enough.
    /// </summary>
    public static IEnumerable<object[]> Cases =>
        from source in Enum.GetValues<RewardSource>()
        from freeSpace in (int[])[0, 4, 5]
        select new object[] { source, freeSpace };

    [Theory, MemberData(nameof(Cases))]
    public void Reward_popup_mentions_the_carry_limit_only_when_items_are_lost(
        RewardSource source, int freeSpace)
    {
        const int firstChallengeBombsPrizeId = 102;
        bool isGivenInFull = source == RewardSource.UniquePrize;
        int prizeId = isGivenInFull ? firstChallengeBombsPrizeId : (int)E.OtherPrizes.FiveHolyBomb;
        var prize = Game.MapM.GetPrizeDefByID(prizeId);
        var item = Game.UseItemM.GetItemById((int)prize.prizeValue)!;
        Game.CurPlayer.ownedUseItems[item.id] = (int)Game.GetAttrib(E.Attribs.MaxUseItems) - freeSpace;
        switch (source)
        {
            case RewardSource.Prize or RewardSource.UniquePrize:
                Game.AwardPrize(prize.id);
                break;
            case RewardSource.Milestone:
                Game.AllocateDungeonFromSettings();
                // The items are given silently before the popup opens, so the popup has to report
                // a loss that has already happened.
                Game.AwardPrize(prize.id, popup: false);
                PopupManager.ShowDungeonPrizePopup(prize.id, firstPrize: false);
                break;
            case RewardSource.Box:
                var itemType = (E.LootItemTypes)item.id;
                new BonusBoxDef { rewardCount = 1, rewards = [new() { itemType = itemType, amount = 5 }] }.ShowPopup();
                break;
            case RewardSource.Quest:
                PopupManager.ShowItemPrize(item, 5, "", "");
                break;
        }

        if (isGivenInFull)
        {
            int countAboveLimit = Game.CurPlayer.ownedUseItems[item.id] - (int)Game.GetAttrib(E.Attribs.MaxUseItems);
            Assert.Equal(5 - freeSpace, countAboveLimit);
        }
        // Hidden labels are searched too, so without a loss the text must be absent and not merely
        // invisible.
        var labels = PopupManager.activePopup!.All<Label>(inactive: true);
        Assert.Equal(freeSpace < 5 && !isGivenInFull, labels.Any(label => label.Text.Contains("can't carry")));
    }
}
