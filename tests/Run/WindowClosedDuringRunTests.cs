using Tormalyn;
using Tormalyn.Content;

namespace Tests.Run;

/// <summary>The window is closed in a run, and opened again.</summary>
public class WindowClosedDuringRunTests : GameTestBase
{
    public enum Moment { Fight, Away, Falling, SecondChance, BossFalls, Cheer, Prize, Result }

    static PlayerDef Hero => Game.CurPlayer;

    public WindowClosedDuringRunTests() => Hero.sawTutorial = true;

    [Theory]
    [InlineData(Moment.Fight), InlineData(Moment.Away), InlineData(Moment.Falling), InlineData(Moment.SecondChance)]
    [InlineData(Moment.BossFalls), InlineData(Moment.Cheer), InlineData(Moment.Prize), InlineData(Moment.Result)]
    public void A_battle_is_settled_once_and_is_won_when_the_boss_has_fallen(Moment moment)
    {
        const int found = 10000, loot = 2500;
        Hero.KeyItemInfo.keyItems[KeyItemId.FairysBlessing] = moment == Moment.SecondChance ? 1 : 0;
        BossTryout.StartFight(E.Boss.GoblinKing);
        var mode = Game.ActiveGameMode!;
        WaitFor(() => Game.LevelM.activeBoss.Exists(),
            eachFrame: () => Game.KillAllEnemies(reward: false, includeStatic: true));
        RunSeconds(1);
        SimulatedRun.ClosePopups();
        Game.PlayerM.ModifyGold(found);
        bool isWon = moment >= Moment.BossFalls;
        if (isWon) Game.LevelM.activeBoss!.enemy.DeathEffect(-1);
        if (moment is Moment.Falling or Moment.SecondChance) Game.PlayerM.GameOver(showAd: true, reviveCheck: false);
        if (moment == Moment.Away) World.SetAppPaused(true);
        WaitFor(() => moment switch
        {
            Moment.SecondChance => PopupManager.activePopup?.Name == "popupRevive",
            Moment.Cheer => Game.PlayerM.gold >= 2 * found,
            Moment.Prize => PopupManager.activePopup?.Name == "popupPrize",
            Moment.Result => !Game.playerActive,
            _ => true,
        }, eachFrame: SimulatedRun.ClosePopups);
        Assert.Equal(moment != Moment.Result, Game.playerActive);

        Restart();
        int wins = isWon ? 1 : 0;
        Assert.Equal((1, wins, isWon),
            (SaveDataManager.Settings.adCounter, Hero.MapInfo.modeCompleted[mode.id], Game.MapM.GetPrizeCollected(mode.finishPrizeID)));
        Assert.Equal(wins, Hero.statsOverall[(int)E.StatsOverall.AreasCompleted]);
        Assert.InRange(Hero.currentGold - (1 + wins) * found, 0, loot);
    }

    [Theory, InlineData("plays"), InlineData("pauses"), InlineData("turns away")]
    public void A_run_is_his_up_to_its_last_save_when_nobody_says_goodbye(string deed)
    {
        const int found = 10000, loot = 2500;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        Game.PlayerM.ModifyGold(found);
        if (deed == "pauses") PopupManager.ShowPauseMenu();
        if (deed == "turns away") World.SetAppPaused(true);
        else for (int second = 0; second < 21; second++)
        {
            TestHelper.HealHero();
            RunSeconds(1);
        }
        Restart(isKilled: true);
        Assert.InRange(Hero.currentGold - found, 0, loot);
    }

    [Fact]
    public void A_challenge_gives_its_chest()
    {
        var node = Game.Data.mapNodeData.mapData[NodeId.GoblinHorde];
        foreach (int prize in node.mapNodePrizes!) Hero.MapInfo.prizesCollected[prize] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
        Game.PlayerM.score = 500;
        Restart();
        Assert.Equal(node.mapNodePrizes.Length + 1, Hero.MapInfo.prizesCollected.Sum());
    }

    [Theory, InlineData(0, 15), InlineData(1000, 4015), InlineData(30_000, 86_390)]
    public void The_dungeon_has_its_wait_of_a_day_at_most(int metres, int seconds)
    {
        Game.StartDailyD();
        Game.DailyDungeon!.currentAccumulatedDist = metres;
        WaitFor(() => Game.PlayerM.distance > 5);
        Restart();
        Assert.InRange(Game.CurDungeonInfo.GetSecondsTillNextRun(), seconds, seconds + 10);
    }

    [Fact]
    public void The_music_stays_as_loud_as_it_was_set()
    {
        Game.SoundM.MusicVolume = 0.25f;
        Restart();
        Assert.Equal(0.25f, Game.SoundM.MusicVolume);
    }

    [Fact]
    public void A_find_is_his_although_its_giver_still_speaks()
    {
        const int purse = 4;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        LayFind(purse, 2);
        WaitFor(() => PopupManager.FrontPopup is not null);
        Restart();
        Assert.Equal((5000, true), (Hero.currentGold, Game.PlayerM.HasEventTriggered(purse)));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_falls_onto_a_find_takes_it_lying_down_unless_he_has_given_up(bool givesUp)
    {
        const int whistle = 8;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(9));
        RunSeconds(3);
        LayFind(whistle, Game.PlayerPos.Y + 0.5f);
        Game.PlayerM.quitLast = givesUp;
        Game.PlayerM.GameOver(showAd: false, reviveCheck: false);
        WaitFor(() => !Game.playerActive, eachFrame: () =>
        {
            Game.PopupM.RemovePopup(PopupManager.FrontPopup);
            Assert.Equal(PlayerState.Death, Game.Player.CurrentState);
        });
        Assert.Equal(!givesUp, Game.PlayerM.HasEventTriggered(whistle));
    }

    static void LayFind(int id, float y)
    {
        var find = World.Clone(GameResources.GetPrefab("Prefabs/EventItem_Hero")!, new Vector3(0, y, 0));
        find.Get<EventItem>()!.eventId = id;
        find.Add<StayOnGround>();
    }
}
