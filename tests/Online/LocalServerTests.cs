/*
 * Checks the calendar events, merchant offers, party quests and promotions that the game works out
 * from the date. GoToDay moves the clock and loads the settings again, after which a test reads
 * them or plays through a run, a purchase or a quest. Party quests go through ServerManager:
 * progress is added locally, sent, and settled once the quest has ended. The frames between these
 * steps are needed for pending work to finish before the results are read.
 */
using System.Globalization;
using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>Tests the events, offers and party quests that the game provides itself if no server is set.</summary>
public class LocalServerTests : ScreenTestBase
{
    /// <summary>Sets the time to noon of the given day and loads the settings of that day.</summary>
    static void GoToDay(string day)
    {
        var noon = DateTime.Parse(day + " 12:00", CultureInfo.InvariantCulture);
        // The parsed time has no kind. SpecifyKind marks it as UTC and leaves it at noon, whereas
        // a conversion would shift it by the time zone of the machine.
        Now = DateTime.SpecifyKind(noon, DateTimeKind.Utc);
        RunFrames(10);
        Game.Server.Init(static (_, success, _) => Assert.True(success));
        RunFrames(10);
    }

    [Theory]
    [InlineData("2026-03-04", "")]
    [InlineData("2026-12-09", "")]
    [InlineData("2026-12-26", "winter")]
    [InlineData("2027-01-05", "winter")]
    [InlineData("2027-01-06", "")]
    [InlineData("2027-12-21", "winter sale")]
    [InlineData("2041-12-10", "winter offer")]
    [InlineData("2042-01-11", "")]
    [InlineData("2042-02-13", "offer")]
    [InlineData("2042-02-21", "sale promo")]
    public void Events_and_offers_are_active_on_their_days_in_every_year(string day, string expectedEvents)
    {
        GoToDay(day);
        var settings = Game.ServerSettings;
        (string Name, bool IsActive)[] events =
        [
            ("winter", settings.ActiveEvent.EventType == E.EventType.Christmas),
            ("sale", Game.Server.IsSaleActive()),
            ("offer", BundleManager.CurrentBundleActive),
            ("promo", settings.CurrentPromo.Active),
        ];
        // The names are joined in the order of the array, so an expected text must keep that
        // order: winter, sale, offer, promo.
        var activeEvents = events.Where(item => item.IsActive).Select(item => item.Name);

        Assert.Equal(expectedEvents, string.Join(' ', activeEvents));
        Assert.True(settings.Dungeon.Valid);
    }

    [Fact]
    public void Party_quest_that_ends_while_the_game_is_open_counts_all_progress_and_gives_its_reward()
    {
        RunFrames(10);
        var goal = ServerManager.CurrentGlobalGoal!;
        var progress = SaveDataManager.SaveData.goalInformation!;
        // Half of the goal is added and sent on the first day. The other half is added before the
        // clock jumps seven days but sent after it, and must still count for the old quest.
        foreach (int daysLater in (int[])[0, 7])
        {
            ServerManager.TryAddProgress(goal.Type, goal.Goal / 2);
            Now = Now.AddDays(daysLater);
            ServerManager.SendInProgressUpdate();
            RunFrames(10);
        }

        Assert.True(progress is { IsGoalReached: true, hasBeenRewarded: true });
        Assert.Equal(0, ServerManager.CurrentGlobalGoal!.Current);
    }

    /// <param name="unreportedProgress">Progress that was not reported to the server before the quest ended.</param>
    [Theory, InlineData(9, "popupPartyPrize"), InlineData(0, null)]
    public void Ended_party_quest_counts_unreported_progress_and_shows_its_result_only_to_players_with_progress(
        int unreportedProgress, string? expectedPopup)
    {
        RunFrames(10);
        var goal = ServerManager.CurrentGlobalGoal!;
        var progress = SaveDataManager.SaveData.goalInformation!;
        // With 9 unreported points, all but 9 of the goal are sent in time and the rest completes
        // it. With 0, the player never takes part, so the total stays 0 and no popup is expected.
        int totalProgress = unreportedProgress == 0 ? 0 : goal.Goal;
        ServerManager.TryAddProgress(goal.Type, totalProgress - unreportedProgress);
        ServerManager.SendInProgressUpdate();
        RunFrames(10);

        ServerManager.TryAddProgress(goal.Type, unreportedProgress);
        Now = Now.AddDays(7);
        // The second sync meets a quest that is already settled and must leave the same result as
        // a single one.
        for (int i = 0; i < 2; i++) ServerManager.SyncGlobalGoals();
        RunSeconds(1);

        Assert.Equal(totalProgress, progress.oldGoal!.Current);
        Assert.True(progress.hasBeenRewarded);
        Assert.Equal(expectedPopup, PopupManager.FrontPopup?.Name);
        Assert.Equal(0, ServerManager.CurrentGlobalGoal!.Current);
    }

    [Theory, InlineData("7"), InlineData("99999999")]
    public void Party_quest_from_a_server_still_gives_its_rewards_after_the_server_was_removed(string goalId)
    {
        RunFrames(10);
        var goal = new GlobalGoal($"id={goalId}|Active=True|Goal=90|Current=95|PersonalGoal1=10");
        // The goal counts as reached because 95 is above 90. The first personal tier needs 10,
        // which the full progress of 50 covers, while 5 alone would not.
        var progress = new GlobalGoalInfo(goal) { progress = 5, fullProgress = 50 };
        SaveDataManager.SaveData.goalInformation = progress;
        ServerManager.SyncGlobalGoals();
        RunFrames(10);

        Assert.True(progress is { hasBeenRewarded: true, IsGoalReached: true } && progress.IsTierFinished(1));
        Assert.Equal(ServerManager.CurrentGlobalGoal!.id, SaveDataManager.SaveData.goalInformation.oldGoal!.id);
    }

    [Fact]
    public void Player_who_owns_all_bundles_can_buy_the_merchants_offer_once_per_visit()
    {
        var hero = Game.CurPlayer;
        hero.level = 20;
        hero.sawTutorial = true;
        // Marks the bundles as bought, so that what is on sale must be the merchant's offer.
        for (int i = 0; i < BundleManager.numBundles; i++) hero.purhchasedBundles[i] = 1;
        GoToDay("2026-04-11");
        var bundle = BundleManager.CurrentBundle!;
        bundle.gold = 900;
        bundle.epicCoins = 7;
        bundle.keyItemUnlockId = -1;

        Open("panelPlayer");
        // Popups that open with the panel would cover the button. They are closed one at a time,
        // with a second for each to go away.
        while (PopupManager.activePopup is not null)
        {
            Game.PopupM.RemoveActivePopup();
            RunSeconds(1);
        }
        // The purse is emptied just before the purchase, so that the final amounts equal those of
        // the bundle.
        hero.currentGold = 0;
        hero.currencyEpicCoins = 0;
        Tap("buttonBundle");
        RunSeconds(7);
        TapChild(PopupManager.activePopup!, "containerBG/slideOutOffer/Offer/buttonBuy");

        Assert.Equal(bundle.gold, hero.currentGold);
        Assert.Equal(bundle.epicCoins, hero.currencyEpicCoins);
        Assert.Equal(bundle.UseItemAmounts![1], hero.ownedUseItems[bundle.UseItemIds![1]]);
        Assert.True(hero.ownedGear[bundle.GearUnlockIds![0]]);
        Assert.False(Game.UI.panelPlayer.buttonBundle.ActiveSelf);

        // The offer must still be gone on the next day, and a later visit must bring a new one.
        GoToDay("2026-04-12");
        Assert.False(BundleManager.HasOffer);

        GoToDay("2026-06-11");
        Assert.True(BundleManager.HasOffer);
    }

    /// <param name="goldPerArea">The expected gold for each completed area.</param>
    /// <param name="epicCoinsPerArea">The expected epic coins for each completed area.</param>
    [Theory]
    [InlineData("2026-03-08", E.GameModes.Endless, false, 100, 0)]
    [InlineData("2026-03-06", E.GameModes.Hero, false, 0, 20)]
    [InlineData("2026-03-06", E.GameModes.Hero, true, 0, 40)]
    [InlineData("2026-03-04", E.GameModes.Hero, false, 0, 10)]
    public void Promotion_gives_its_bonus_in_every_run(
        string day, E.GameModes mode, bool hasDoubler, int goldPerArea, int epicCoinsPerArea)
    {
        const int areaCount = 3, areaLength = 100, coinsFoundPerArea = 10;
        GoToDay(day);
        var run = Game.PlayerM;
        Game.CurPlayer.sawTutorial = true;
        SaveDataManager.Settings.purchaseEpicCoinDoubler = hasDoubler;
        // The second run shows that the bonus is given again and that the granted totals start
        // from zero: three areas give 300 gold in the first row, not 600 after two runs.
        for (int i = 0; i < 2; i++)
        {
            Game.StartGameMode(mode);
            for (int area = 1; area <= areaCount; area++)
            {
                run.distance = area * areaLength;
                // The 10 coins found become 20 with the promotion and 40 with the doubler as well.
                // The last row has no promotion and keeps 10.
                if (mode == E.GameModes.Hero) run.ModifyEpicCoins(coinsFoundPerArea);
                PromoManager.CheckGoldAndEpic();
                run.GiveCurrency();
            }
            // The distance has not changed since the last area, so this repeated check must not
            // grant the bonus again.
            PromoManager.CheckGoldAndEpic();
            run.GiveCurrency();
            Assert.Equal(areaCount * goldPerArea, run.goldGranted);
            Assert.Equal(areaCount * epicCoinsPerArea, run.currencyEpicCoinsGranted);
        }
    }

    [Theory]
    [InlineData(E.GameModes.Endless, 1.5f)]
    [InlineData(E.GameModes.Hero, 1)]
    public void Monday_promotion_raises_damage_only_in_classic_mode(E.GameModes mode, float expectedFactor)
    {
        const string wednesday = "2026-03-04", monday = "2026-03-09";
        Game.CurPlayer.sawTutorial = true;

        // Each call goes to its day and starts a new run there, so the two damages come from
        // separate runs. A factor of 1 means that Monday changes nothing in that mode.
        Assert.Equal(expectedFactor * GetDamageOn(wednesday), GetDamageOn(monday), 0.01f);

        float GetDamageOn(string day)
        {
            GoToDay(day);
            Game.StartGameMode(mode);
            RunFrames(2);
            return Game.GetAttrib(E.Attribs.Damage);
        }
    }
}
