/*
 * Checks that the card shown in place of an ad pays its reward after a full viewing, and that it
 * interacts properly with runs and popups. OpenScreenWithAdButton prepares one of several screens
 * and returns the button along with a way to read the reward; WatchAd then taps that button and
 * either waits for the end or closes the card early. Other tests open the card through a revive
 * offer or directly through Services.Ads, and look at the pause, the events and the back key.
 */
using Tests.Ui;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Screens;

/// <summary>Tests the card that replaces ads, and every button that opens it.</summary>
public class AdCardTests : ScreenTestBase
{
    /// <summary>
    /// Opens a screen with a button for watching an ad. Returns the button's name, and a function that returns how much
    /// the hero owns of what the ad pays.
    /// </summary>
    static (string Button, Func<int> GetOwnedAmount) OpenScreenWithAdButton(string source)
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        // The named sources need some preparation; any other text is taken as the name of a popup
        // to open. The amount is returned as a function because the test reads it again after each
        // ad.
        switch (source)
        {
            case "box":
                // With a single entry in the list of rewards, the box can't pay anything but pet
                // orbs.
                var petOrbs = new BonusBoxDef
                {
                    rewardCount = 1,
                    rewards = [new() { itemType = E.LootItemTypes.PetOrbs3 }],
                };
                petOrbs.ShowPopup();
                RunSeconds(4);
                return ("Collect", () => Hero.PetInfo.petOrbs);
            case "item after a run":
                PlayRun(Game.Data.gameModes.gameModeData[ModeId.Classic]);
                Game.UI.gameOver.SetWatchAd(true);
                // Adds up all kinds of items, so the check doesn't depend on which one the ad
                // gives.
                return ("buttonWatchAd", () => Hero.ownedUseItems.Sum());
            case "item for a bag full of potions":
                // Five of each of these potions are set before the run, so that the reward has to
                // be found for a bag that already holds them.
                SetItemCounts(5, ItemId.HPPotion, ItemId.ManaPot, ItemId.Elixir);
                goto case "item after a run";
            case "rare item for a bag full of those":
                SetItemCounts(5, ItemId.Elixir, ItemId.StarChunk, ItemId.TastyBait);
                // Calls the method again instead of jumping to the other case, because the
                // attribute must be set after the run and before the ad is watched. A jump would
                // return too early.
                var result = OpenScreenWithAdButton("item after a run");
                Game.PlayerM.attribs[(int)E.Attribs.TreasureHunt] = 100;
                return result;
            case "gold after a battle":
                var node = Game.Data.mapNodeData.mapData[4];
                // Set before the run starts, so that the run counts as a battle of this map node.
                Game.ActiveMapNode = node;
                PlayRun(Game.Data.gameModes.gameModeData[node.subTypeID]);
                return ("buttonBonusAd", () => Hero.currentGold);
            case "merchant":
                Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)!.Init(
                    Game.Data.mapNodeData.mapData[NodeId.GoblinHillsShop].mapShopInfo!);
                RunSeconds(1);
                return ("buttonWatchAd", () => Hero.currentGold);
            default:
                Open(source);
                return ("buttonWatchAd", () => source switch
                {
                    "popupGoldShop" => Hero.currentGold,
                    "popupPetOrbShop" => Hero.PetInfo.petOrbs,
                    _ => Hero.currencyChallengeTickets,
                });
        }
    }

    static void SetItemCounts(int count, params int[] itemIds)
    {
        foreach (int id in itemIds) Hero.ownedUseItems[id] = count;
    }

    static void PlayRun(GameModeDef mode)
    {
        Game.StartGame(mode);
        RunSeconds(2);
        Game.StopGame();
        // Gives the game time to get from the end of the run to the results, where callers look
        // for their buttons.
        RunSeconds(8);
    }

    static void WatchAd(string button, bool watchesWholeAd)
    {
        Tap(button);
        RunSeconds(1);
        Assert.NotNull(World.Find("advertCard"));

        // Together with the second above, a complete ad gets one second more than its duration,
        // and a skipped one is closed after about four. The two cases end with different buttons.
        RunSeconds(watchesWholeAd ? AdCard.DurationSeconds : 3);
        Tap(watchesWholeAd ? "buttonAdvertDone" : "buttonAdvertClose");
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
    public void Ad_button_gives_its_reward_only_for_a_complete_ad_and_works_again_after_a_skipped_one(string source)
    {
        var (button, getOwnedAmount) = OpenScreenWithAdButton(source);
        int before = getOwnedAmount();
        // The skipped ad comes first: it must pay nothing and yet leave the same button usable for
        // the complete one.
        WatchAd(button, watchesWholeAd: false);
        Assert.Equal(before, getOwnedAmount());

        WatchAd(button, watchesWholeAd: true);
        Assert.True(getOwnedAmount() > before);
    }

    [Fact]
    public void Popup_with_the_ad_reward_pauses_the_next_run_if_the_player_has_already_started_it()
    {
        Tap(OpenScreenWithAdButton("item after a run").Button);
        RunSeconds(AdCard.DurationSeconds + 1);
        Finger.Tap("buttonAdvertDone");
        // Long enough for the card to go away, but short enough to tap Retry before the reward's
        // popup appears. The popup then arrives in the new run and has to pause it.
        RunSeconds(0.4f);
        Finger.Tap("buttonRetry");
        RunSeconds(2);
        Assert.Equal(("popupInfo", true, true),
            (PopupManager.FrontPopup?.Name, Game.playerActive, Game.Clock.isPaused));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Hero_is_only_revived_if_the_player_watches_the_whole_ad(bool watchesWholeAd)
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(2);
        Game.PlayerM.GameOver(showAd: true, reviveCheck: true);
        // Waits for the revive offer frame by frame, but gives up after 300 frames, so that a
        // missing popup fails the test instead of blocking it.
        for (int i = 0; i < 300 && PopupManager.activePopup is null; i++) RunFrames(1);
        RunSeconds(1.1f);
        WatchAd("Main_buttonYes", watchesWholeAd);
        RunSeconds(1);
        // The run and the hero's life must agree: after a skipped ad both are over, after a
        // complete one both go on.
        Assert.Equal(watchesWholeAd, Game.playerActive);
        Assert.Equal(watchesWholeAd, Game.PlayerM.isAlive);
    }

    /// <summary>
    /// The durations lie just before and just after the end of the ad. At 4.8 seconds the back key
    /// closes it without Rewarded or Ended; at 5.1 both have occurred, though an interstitial ad
    /// never reports a reward.
    /// </summary>
    [Theory]
    [InlineData(AdKind.Rewarded, 5.1f, "Opened Started Rewarded Ended Closed")]
    [InlineData(AdKind.Rewarded, 4.8f, "Opened Started Closed")]
    [InlineData(AdKind.Interstitial, 5.1f, "Opened Started Ended Closed")]
    public void Run_is_paused_during_an_ad_and_the_back_key_closes_only_the_ad(
        AdKind kind, float seconds, string expectedEvents)
    {
        Hero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(3);
        List<AdEvent> events = [];
        // Subscribes before the ad is shown, since Opened would be missed otherwise.
        Services.Ads.AdEventOccurred += (_, adEvent, _) => events.Add(adEvent);
        var before = (Game.PlayerM.GetDistance(), Time.Now);
        Services.Ads.Show(kind);
        RunSeconds(seconds);
        // Compared without tolerance, because neither the hero nor the game's time may advance at
        // all during the ad.
        Assert.Equal(before, (Game.PlayerM.GetDistance(), Time.Now));

        PressBack();
        Assert.Equal(expectedEvents, string.Join(' ', events));
        // The key press must be used up by the ad; if it also reached the run, a popup would be
        // open now.
        Assert.Null(PopupManager.activePopup);
        Assert.True(Time.Now > before.Now);
    }

    [Fact]
    public void No_ad_appears_after_runs_unless_the_player_asks_for_one()
    {
        RunSeconds(1);
        Hero.sawTutorial = true;
        Hero.level = 20;
        for (int run = 0; run < 2; run++) PlayRun(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        // Looks for the card eight seconds after the second run was stopped, when its results have
        // had time to appear.
        Assert.Null(World.Find("advertCard"));
    }
}
