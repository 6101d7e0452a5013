using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Screens;

/// <summary>The card that stands in for an advert, and every button that leads to it.</summary>
public class AdCardTests : ScreenTestBase
{
    /// <summary>Brings the player to a button, and tells how much he has of what it pays.</summary>
    static (string Button, Func<int> Owned) Reach(string place)
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        switch (place)
        {
            case "box":
                new BonusBoxDef { rewardCount = 1, rewards = [new() { itemType = E.LootItemTypes.PetOrbs3 }] }.ShowPopup();
                RunSeconds(4);
                return ("Collect", () => Hero.PetInfo.petOrbs);
            case "item after a run":
                Finish(Game.Data.gameModes.gameModeData[ModeId.Classic]);
                Game.UI.gameOver.SetWatchAd(true);
                return ("buttonWatchAd", () => Hero.ownedUseItems.Sum());
            case "item for a bag full of potions":
                foreach (int potion in (int[])[ItemId.HPPotion, ItemId.ManaPot, ItemId.Elixir]) Hero.ownedUseItems[potion] = 5;
                goto case "item after a run";
            case "rare item for a bag full of those":
                foreach (int rare in (int[])[ItemId.Elixir, ItemId.StarChunk, ItemId.TastyBait]) Hero.ownedUseItems[rare] = 5;
                var reached = Reach("item after a run");
                Game.PlayerM.attribs[(int)E.Attribs.TreasureHunt] = 100;
                return reached;
            case "gold after a battle":
                var node = Game.Data.mapNodeData.mapData[4];
                Game.ActiveMapNode = node;
                Finish(Game.Data.gameModes.gameModeData[node.subTypeID]);
                return ("buttonBonusAd", () => Hero.currentGold);
            case "merchant":
                Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!.Init(
                    Game.Data.mapNodeData.mapData[NodeId.GoblinHillsShop].mapShopInfo!);
                RunSeconds(1);
                return ("buttonWatchAd", () => Hero.currentGold);
            default:
                Open(place);
                return ("buttonWatchAd", () => place switch
                {
                    "popupGoldShop" => Hero.currentGold,
                    "popupPetOrbShop" => Hero.PetInfo.petOrbs,
                    _ => Hero.currencyChallengeTickets,
                });
        }
    }

    static void Finish(GameModeDef mode)
    {
        Game.StartGame(mode);
        RunSeconds(2);
        Game.StopGame();
        RunSeconds(8);
    }

    static void Watch(string button, bool toItsEnd)
    {
        Tap(button);
        RunSeconds(1);
        Assert.NotNull(World.Find("advertCard"));
        RunSeconds(toItsEnd ? AdCard.DurationSeconds : 3);
        Tap(toItsEnd ? "buttonAdvertDone" : "buttonAdvertClose");
        RunSeconds(2);
    }

    [Theory]
    [InlineData("box")]
    [InlineData("item after a run")]
    [InlineData("item for a bag full of potions")]
    [InlineData("rare item for a bag full of those")]
    [InlineData("gold after a battle")]
    [InlineData("merchant")]
    [InlineData("popupGoldShop")]
    [InlineData("popupPetOrbShop")]
    [InlineData("popupTicketShop")]
    public void A_button_pays_for_a_card_that_ran_to_its_end_and_can_be_tried_again_after_one_that_did_not(string place)
    {
        var (button, owned) = Reach(place);
        int before = owned();
        Watch(button, toItsEnd: false);
        Assert.Equal(before, owned());
        Watch(button, toItsEnd: true);
        Assert.True(owned() > before);
    }

    [Fact]
    public void A_second_try_waits_while_the_item_of_the_first_is_announced()
    {
        Tap(Reach("item after a run").Button);
        RunSeconds(AdCard.DurationSeconds + 1);
        Finger.Tap("buttonAdvertDone");
        RunSeconds(0.4f);
        Finger.Tap("buttonRetry");
        RunSeconds(2);
        Assert.Equal(("popupInfo", true, true), (PopupManager.FrontPopup?.Name, Game.playerActive, Game.Clock.isPaused));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_fallen_hero_rises_for_a_whole_card_only(bool toItsEnd)
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
        Game.PlayerM.GameOver(showAd: true, reviveCheck: true);
        for (int i = 0; i < 300 && PopupManager.activePopup is null; i++) RunFrames(1);
        RunSeconds(1.1f);
        Watch("Main_buttonYes", toItsEnd);
        RunSeconds(1);
        Assert.Equal((toItsEnd, toItsEnd), (Game.playerActive, Game.PlayerM.isAlive));
    }

    [Theory]
    [InlineData(AdKind.Rewarded, 5.1f, "Opened Started Rewarded Ended Closed")]
    [InlineData(AdKind.Rewarded, 4.8f, "Opened Started Closed")]
    [InlineData(AdKind.Interstitial, 5.1f, "Opened Started Ended Closed")]
    public void The_run_waits_under_the_card_and_the_back_key_closes_nothing_else(AdKind kind, float seconds, string moments)
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(3);
        List<AdEvent> heard = [];
        Services.Ads.Happened += (_, moment, _) => heard.Add(moment);
        var before = (Game.PlayerM.GetDistance(), Time.Now);
        Services.Ads.Show(kind);
        RunSeconds(seconds);
        Assert.Equal(before, (Game.PlayerM.GetDistance(), Time.Now));
        PressBack();
        Assert.Equal(moments, string.Join(' ', heard));
        Assert.Null(PopupManager.activePopup);
        Assert.True(Time.Now > before.Now);
    }

    [Fact]
    public void Nobody_is_shown_one_unasked()
    {
        RunSeconds(1);
        Hero.sawTutorial = true;
        Hero.level = 20;
        for (int run = 0; run < 2; run++) Finish(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Assert.Null(World.Find("advertCard"));
    }
}
