#pragma warning disable format // Keep the columns of the tables.
using static Tormalyn.ModeRules;

namespace Tormalyn;

/// <summary>The game modes: their levels, how fast the enemies gain levels, and their special rules.</summary>
public sealed class GameModeData
{
    const int firstStage = 2, firstHillsMaster = 7, firstForestStage = 12;
    const int firstChallenge = 90, archery = 97, ultra = 98;

    public readonly GameModeDef[] gameModeData = new GameModeDef[99];

    public GameModeData()
    {
        string endless = Game.GetLeaderboardIdEndless();
        string hero = Game.GetLeaderboardIdHero();
        AddEndlessMode(ModeId.Classic, E.GameModes.Endless, growth: 10, gold: 1, E.Currency.Gold, endless, dropsGold: true);
        AddEndlessMode(ModeId.Hero,    E.GameModes.Hero,    growth: 10, gold: 0, E.Currency.Epic, hero,    dropsGold: false);
        AddEndlessMode(ultra,          E.GameModes.Ultra,   growth: 30, gold: 0, E.Currency.Epic, hero,    dropsGold: true);
        gameModeData[ultra].leaderboardID_IOS = "ultra";

        AddStages();
        AddChallenges();
    }

    /// <summary>Adds a mode that repeats all six areas.</summary>
    void AddEndlessMode(
        int id, E.GameModes type, int growth, float gold, E.Currency currency, string leaderboard, bool dropsGold) =>
        gameModeData[id] = new(id, type, goldMultiple: gold, xpMultiple: 1)
        {
            enemyLevelGrowth = growth,
            levelIds = [0, 1, 2, 3, 4, 5],
            loopAllowed = true,
            currency = (int)currency,
            showAreaComplete = true,
            enemiesDropGold = dropsGold,
            leaderboardID_IOS = leaderboard,
            leaderboardID_ANDROID = leaderboard,
        };

    /// <summary>
    /// Adds two modes for each stage on the world map: a normal mode and a master mode. For each area, the normal modes
    /// come first. Enemies in master modes gain levels each time the player wins.
    /// </summary>
    void AddStages()
    {
        // A row for each area. The numbers are the levels that the enemies of each stage gain each time the player
        // completes its master mode.
        int[][] masterGrowth =
        [
            [2, 2, 2, 3, 4],
            [3, 3, 3, 3, 4, 5],
            [4, 4, 4, 4, 4, 5, 6],
            [5, 5, 5, 5, 5, 5, 6, 7],
            [6, 6, 6, 6, 6, 6, 7, 8],
            [7, 7, 7, 7, 7, 7, 7, 7, 7, 9],
        ];
        const int completedAsMaster = 2;
        int id = firstStage, masterPrizeId = 195;
        foreach (int[] areaGrowth in masterGrowth)
        {
            for (int stage = 0; stage < areaGrowth.Length; stage++)
            {
                AddStageMode(id);
                id++;
            }

            foreach (int growth in areaGrowth)
            {
                var mode = AddStageMode(id);
                mode.isMaster = true;
                mode.finishStatus = completedAsMaster;
                mode.enemyLevelGrowth = growth;
                mode.masteredPrizeID = masterPrizeId;
                id++;
                masterPrizeId++;
            }
        }

        // Intended: the first stage of Gloom Caverns is the only normal stage in which the enemies gain levels.
        gameModeData[24].enemyLevelGrowth = 1;

        // Intended: the master mode of stage 1-4 has the same prize as its normal mode.
        gameModeData[10].finishPrizeID = 10;
    }

    GameModeDef AddStageMode(int id)
    {
        // The prizes have the same order as the modes, but prize 12 is for something else.
        int prizeId = id < firstHillsMaster ? id + 5 : id + 6;
        var mode = new GameModeDef(id, E.GameModes.WorldMapBattle, goldMultiple: 0.5f, xpMultiple: 1)
        {
            enemyLevelGrowth = 0,
            levelIds = [GetLevelId(id)],
            finishPrizeID = prizeId,
        };
        gameModeData[id] = mode;
        return mode;
    }

    /// <summary>
    /// Returns the level of a stage. In Goblin Hills, the level of each master mode follows that of the normal mode. In
    /// later areas, the levels have the same order as the modes.
    /// </summary>
    static int GetLevelId(int modeId)
    {
        const int firstLevel = 9;
        if (modeId < firstHillsMaster) return firstLevel + 2 * (modeId - firstStage);
        if (modeId < firstForestStage) return firstLevel + 1 + 2 * (modeId - firstHillsMaster);

        return modeId + 7;
    }

    void AddChallenges()
    {
        AddChallenge(90, growth: 2, NoUseItems);
        AddChallenge(91, growth: 3, NoUseSpells, NoArmor);
        AddChallenge(92, growth: 4, PlayerTakeDoubleDamage, PainfulMagic, PainfulItems);
        AddChallenge(93, growth: 5, NoBlock, NoPets, PlayerDealsHalfDamage);
        AddChallenge(94, growth: 6, NoBlock, PainfulItems);
        AddChallenge(95, growth: 7, NoUseItems, NoUseSpells, NoPets);
        AddChallenge(96, growth: 8);

        var archeryMode = AddScoreMode(
            archery, E.GameModes.Minigame, NoBlock, NoAttack, NoUseItems, NoUseSpells, NoPets, NoCharge);
        archeryMode.minigameID = 0;
    }

    void AddChallenge(int id, int growth, params ModeRules[] rules)
    {
        var mode = AddScoreMode(id, E.GameModes.Challenge, rules);
        mode.enemyLevelGrowth = growth;
        mode.loopAllowed = true;
    }

    /// <summary>Adds a mode in which only the score counts.</summary>
    GameModeDef AddScoreMode(int id, E.GameModes type, params ModeRules[] rules)
    {
        // The levels have the same order as the modes: mode 90 has level 97, and so on.
        int levelId = id + 7;
        string leaderboard = "challenge" + (id - firstChallenge);
        var mode = new GameModeDef(id, type, goldMultiple: 1, xpMultiple: 1)
        {
            levelIds = [levelId],
            enemiesDropGold = false,
            leaderboardID_IOS = leaderboard,
            leaderboardID_ANDROID = leaderboard,
        };
        foreach (var rule in rules) mode.modeRules[(int)rule] = 1;
        gameModeData[id] = mode;
        return mode;
    }
}
