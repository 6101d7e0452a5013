/*
 * Runs through the daily dungeon's shop, fountain, rules sign, result panel and entrance. The
 * constructor allocates a dungeon for each test, because xUnit creates a new instance of the class
 * for each one. The tests then set the hero's gold or coins, open a popup or start the dungeon,
 * and let time pass before touching anything.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// What the daily dungeon asks and gives, before it and where the hero rests.
public class DungeonScreenTests : ScreenStage
{
    /// <summary>
    /// Read anew at each use, so it follows a change of the current player.
    /// </summary>
    static PlayerDef Hero => PlayerManager.CurPlayer;

    public DungeonScreenTests()
    {
        Seconds(1);
        Game.AllocateDungeonDirect(0, 120, 3000);
    }

    [Fact]
    public void The_stand_sells_one_thing_for_each_visit()
    {
        var stand = new DailyDungeonShop();
        stand.Reset();
        Hero.currentGold = 100000;
        int price = Game.UseItemM.GetItemById(stand.itemIds[2])!.cost;
        // Both visits use the same stand. The second skips the purchase, yet must find the buy
        // button disabled and the first item still chosen.
        for (int visit = 0; visit < 2; visit++)
        {
            PopupManager.ShowDungeonShop(stand);
            Seconds(Moment);
            var popup = PopupManager.activePopup!;
            TapIn(popup, "container/parentShop/parentItems/item2");
            if (visit == 0) TapIn(popup, "container/parentShop/buttonBuy");
            Assert.False(popup.Part<TouchArea>("container/parentShop/buttonBuy").Enabled);
            TapIn(popup, "container/parentShop/parentItems/item1");
            Assert.Equal((2, 100000 - price, stand.itemIds[2]), (popup.Get<PopupDungeonShop>()!.currentItemIndex, Hero.currentGold, Game.PlayerM.specialItemId));
            PressBack();
            Assert.Null(PopupManager.activePopup);
        }
    }

    [Fact]
    public void Whichever_chest_is_touched_the_prizes_come_in_their_order_and_only_the_first_is_free()
    {
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        PopupFountain.orderOfChestsToAward = [1, 0, 2];
        // Copied before the first touch, because opening a chest can change the prize stored in
        // it.
        int[] tiers = [.. PopupFountain.chests.Select(chest => chest._prizeId)];
        Hero.currencyEpicCoins = 1400;
        Seconds(7);
        // With the order [1, 0, 2], chest 2 gives the prize of chest 1 for free and chest 1 gives
        // that of chest 0 for 1000 coins. The remaining 400 can't pay for chest 0, so it stays
        // closed.
        Touch(2);
        Assert.Equal((tiers[1], 1400), (PopupFountain.chests[2]._prizeId, Hero.currencyEpicCoins));
        Touch(1);
        Assert.Equal((tiers[0], 400), (PopupFountain.chests[1]._prizeId, Hero.currencyEpicCoins));
        Touch(0);
        Assert.Equal((1, 400), (PopupFountain.chestsLeft, Hero.currencyEpicCoins));

        static void Touch(int chest)
        {
            TapIn(PopupManager.activePopup!, $"container/parentChests/chest{chest}/spriteBG");
            Seconds(1);
            // A refused touch shows no prize, and going back then would close another popup.
            if (PopupManager.activePopup!.Get<PopupPrize>() is not null) PressBack();
            Seconds(Moment);
        }
    }

    [Fact]
    public void A_prize_of_the_fountain_is_not_lost_to_a_full_bag()
    {
        const int fiveDraughts = 285, draught = 27;
        PopupFountain.shownOnceInHub = false;
        PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain);
        (PopupFountain.orderOfChestsToAward, PopupFountain.chests[1]._prizeId) = ([1, 0, 2], fiveDraughts);
        // The prize adds five draughts to these five, so the bag must end with 10.
        Hero.ownedUseItems[draught] = 5;
        Seconds(7);
        Tap("chest0/spriteBG");
        Assert.Equal(10, Hero.ownedUseItems[draught]);
    }

    [Fact]
    public void The_sign_of_the_rules_takes_a_tap_between_two_blinks()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        var sign = ButtonDungeonMod.Instance!;
        Seconds(1);
        sign.SlideIn();
        // Stops at the first invisible frame, or after 600 frames, in which case the next check
        // fails.
        for (int frame = 0; frame < 600 && sign.anchorMod.Alpha > 0; frame++) World.Step();
        Assert.Equal(0, sign.anchorMod.Alpha);
        Finger.Tap(sign.Object);
        Assert.Equal("popupDungeonMod", PopupManager.activePopup?.Name);
    }

    [Fact]
    public void The_result_tells_how_far_it_is_to_the_end_and_offers_no_second_try()
    {
        Hero.sawTutorial = true;
        Game.StartDailyD();
        Seconds(3);
        Game.StopGame();
        Seconds(8);
        // A missing or hidden label counts as empty text, so the pattern fails instead of a null
        // reference.
        Assert.Matches(@"^You're \d+m away", World.Find("panelGameOver/containerQuest/labelDesc") is { IsActive: true } told ? told.Get<Label>()!.Text : "");
        Assert.Null(World.Find("buttonRetry"));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(-1, false)]
    public void A_closed_dungeon_opens_for_gold(int spare, bool opens)
    {
        Game.DungeonSettings.Valid = Game.DungeonSettings.Active = true;
        // An exit time five minutes ahead of the clock keeps the dungeon closed, so the play
        // button is hidden.
        Game.CurDungeonInfo.SetLastExitTime(Device.Now.AddMinutes(5));
        PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        var gate = PopupManager.activePopup!.Get<PopupDungeonMain>()!;
        Assert.False(gate.buttonPlay.Object.IsActive);
        Hero.currentGold = gate.GetGoldCooldownCost() + spare;
        gate.SkipCooldown();
        // With exactly the cost, the game starts and at most 12 gold remain. With one gold less,
        // nothing is paid and the game doesn't start.
        Assert.Equal((opens, opens), (Game.playerActive, Hero.currentGold <= 12));
    }
}
