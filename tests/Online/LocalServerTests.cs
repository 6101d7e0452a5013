using Tests.Ui;
using Tormalyn;

namespace Tests.Online;

/// <summary>What the game's own server has on, and that it pays.</summary>
public class LocalServerTests : ScreenTestBase
{
    /// <summary>Noon of that day, with its settings.</summary>
    static void On(string day)
    {
        Now = DateTime.SpecifyKind(DateTime.Parse(day + " 12:00", System.Globalization.CultureInfo.InvariantCulture), DateTimeKind.Utc);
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
    public void The_calendar_never_runs_out(string day, string expected)
    {
        On(day);
        var settings = Game.ServerSettings;
        (string Name, bool IsOn)[] all = [("winter", settings.ActiveEvent.EventType == E.EventType.Christmas),
            ("sale", Game.Server.IsSaleActive()),
            ("offer", BundleManager.CurrentBundleActive), ("promo", settings.CurrentPromo.Active)];
        Assert.Equal(expected, string.Join(' ', all.Where(one => one.IsOn).Select(one => one.Name)));
        Assert.True(settings.Dungeon.Valid);
    }

    [Fact]
    public void A_week_that_turns_while_the_game_is_open_keeps_its_deeds_and_its_prize()
    {
        RunFrames(10);
        var (goal, own) = (ServerManager.CurrentGlobalGoal!, SaveDataManager.SaveData.goalInformation!);
        foreach (int days in (int[])[0, 7])
        {
            ServerManager.TryAddProgress(goal.Type, goal.Goal / 2);
            Now = Now.AddDays(days);
            ServerManager.SendInProgressUpdate();
            RunFrames(10);
        }
        Assert.True(own is { IsGoalReached: true, hasBeenRewarded: true });
        Assert.Equal(0, ServerManager.CurrentGlobalGoal!.Current);
    }

    /// <summary>Also those that nobody has told of when the next one begins.</summary>
    [Theory, InlineData(9, "popupPartyPrize"), InlineData(0, null)]
    public void A_quest_that_is_over_counts_every_deed_once_and_is_shown_to_who_has_done_any(int rest, string? shown)
    {
        RunFrames(10);
        var (goal, own) = (ServerManager.CurrentGlobalGoal!, SaveDataManager.SaveData.goalInformation!);
        int done = rest == 0 ? 0 : goal.Goal;
        ServerManager.TryAddProgress(goal.Type, done - rest);
        ServerManager.SendInProgressUpdate();
        RunFrames(10);
        ServerManager.TryAddProgress(goal.Type, rest);
        Now = Now.AddDays(7);
        for (int i = 0; i < 2; i++) ServerManager.SyncGlobalGoals();
        RunSeconds(1);
        Assert.Equal((done, true, shown), (own.oldGoal!.Current, own.hasBeenRewarded, PopupManager.FrontPopup?.Name));
        Assert.Equal(0, ServerManager.CurrentGlobalGoal!.Current);
    }

    [Theory, InlineData("7"), InlineData("99999999")]
    public void A_quest_from_a_server_pays_by_its_own_measure_when_the_game_is_at_home_again(string id)
    {
        RunFrames(10);
        var own = SaveDataManager.SaveData.goalInformation = new(new GlobalGoal($"id={id}|Active=True|Goal=90|Current=95|PersonalGoal1=10"))
            { progress = 5, fullProgress = 50 };
        ServerManager.SyncGlobalGoals();
        RunFrames(10);
        Assert.True(own is { hasBeenRewarded: true, IsGoalReached: true } && own.IsTierFinished(1));
        Assert.Equal(ServerManager.CurrentGlobalGoal!.id, SaveDataManager.SaveData.goalInformation.oldGoal!.id);
    }

    [Fact]
    public void Who_has_all_packs_gets_what_the_merchant_shows_once_for_each_visit()
    {
        var hero = Game.CurPlayer;
        (hero.level, hero.sawTutorial) = (20, true);
        for (int i = 0; i < BundleManager.numBundles; i++) hero.purhchasedBundles[i] = 1;
        On("2026-04-11");
        var shown = BundleManager.CurrentBundle!;
        (shown.gold, shown.epicCoins, shown.keyItemUnlockId) = (900, 7, -1);
        Open("panelPlayer");
        for (; PopupManager.activePopup is not null; RunSeconds(1)) Game.PopupM.RemoveActivePopup();
        (hero.currentGold, hero.currencyEpicCoins) = (0, 0);
        Tap("buttonBundle");
        RunSeconds(7);
        TapChild(PopupManager.activePopup!, "containerBG/slideOutOffer/Offer/buttonBuy");
        Assert.Equal((shown.gold, shown.epicCoins), (hero.currentGold, hero.currencyEpicCoins));
        Assert.Equal(shown.UseItemAmounts![1], hero.ownedUseItems[shown.UseItemIds![1]]);
        Assert.True(hero.ownedGear[shown.GearUnlockIds![0]]);
        Assert.False(Game.UI.panelPlayer.buttonBundle.ActiveSelf);

        On("2026-04-12");
        Assert.False(BundleManager.HasOffer);
        On("2026-06-11");
        Assert.True(BundleManager.HasOffer);
    }

    /// <summary>Runs with three area ends each; the numbers are those of one area.</summary>
    [Theory]
    [InlineData("2026-03-08", E.GameModes.Endless, false, 100, 0)]
    [InlineData("2026-03-06", E.GameModes.Hero, false, 0, 20)]
    [InlineData("2026-03-06", E.GameModes.Hero, true, 0, 40)]
    [InlineData("2026-03-04", E.GameModes.Hero, false, 0, 10)]
    public void A_promo_pays_what_it_promises_in_every_run(string day, E.GameModes mode, bool hasDoubler, int gold, int epic)
    {
        const int areas = 3, metres = 100, found = 10;
        On(day);
        var (hero, run) = (Game.CurPlayer, Game.PlayerM);
        (hero.sawTutorial, SaveDataManager.Settings.purchaseEpicCoinDoubler) = (true, hasDoubler);
        for (int runs = 0; runs < 2; runs++)
        {
            Game.StartGameMode(mode);
            for (int area = 1; area <= areas; area++)
            {
                run.distance = area * metres;
                if (mode == E.GameModes.Hero) run.ModifyEpicCoins(found);
                PromoManager.CheckGoldAndEpic();
                run.GiveCurrency();
            }
            PromoManager.CheckGoldAndEpic();
            run.GiveCurrency();
            Assert.Equal((areas * gold, areas * epic), (run.goldGranted, run.currencyEpicCoinsGranted));
        }
    }

    [Theory]
    [InlineData(E.GameModes.Endless, 1.5f)]
    [InlineData(E.GameModes.Hero, 1)]
    public void On_Monday_he_hits_harder_in_Classic(E.GameModes mode, float times)
    {
        Game.CurPlayer.sawTutorial = true;
        Assert.Equal(times * DamageOn("2026-03-04"), DamageOn("2026-03-09"), 0.01f);

        float DamageOn(string day)
        {
            On(day);
            Game.StartGameMode(mode);
            RunFrames(2);
            return Game.GetAttrib(E.Attribs.Damage);
        }
    }
}
