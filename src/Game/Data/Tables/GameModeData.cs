using static Tormalyn.ModeRules;

namespace Tormalyn;

/// <summary>Every way to play. A mode says which levels come, how the enemies grow and what is forbidden.</summary>
public sealed class GameModeData
{
    const int FirstStage = 2, FirstChallenge = 90, Archery = 97, Ultra = 98;

    public readonly GameModeDef[] gameModeData = new GameModeDef[99];

    public GameModeData()
    {
        var (endless, hero) = (Game.GetLeaderboardIdEndless(), Game.GetLeaderboardIdHero());
        Road(ModeId.Classic, E.GameModes.Endless, growth: 10, gold: 1, E.Currency.Gold, endless, dropsGold: true);
        Road(ModeId.Hero,    E.GameModes.Hero,    growth: 10, gold: 0, E.Currency.Epic, hero,    dropsGold: false);
        Road(Ultra,          E.GameModes.Ultra,   growth: 30, gold: 0, E.Currency.Epic, hero,    dropsGold: true).leaderboardID_IOS = "ultra";
        AddStages();
        AddChallenges();
    }

    /// <summary>All six areas, again and again.</summary>
    GameModeDef Road(int id, E.GameModes type, int growth, float gold, E.Currency currency, string leaderboard, bool dropsGold) =>
        gameModeData[id] = new(id, type, gold, 1)
        {
            enemyLevelGrowth = growth, levelIds = [0, 1, 2, 3, 4, 5], loopAllowed = true, currency = (int)currency, showAreaComplete = true,
            enemiesDropGold = dropsGold, leaderboardID_IOS = leaderboard, leaderboardID_ANDROID = leaderboard,
        };

    /// <summary>
    /// Two modes for each stage of the map: first all of an area, then all of them for masters. Masters meet foes that
    /// grow with each victory.
    /// </summary>
    void AddStages()
    {
        int[][] masterGrowth =
        [
            [2, 2, 2, 3, 4],
            [3, 3, 3, 3, 4, 5],
            [4, 4, 4, 4, 4, 5, 6],
            [5, 5, 5, 5, 5, 5, 6, 7],
            [6, 6, 6, 6, 6, 6, 7, 8],
            [7, 7, 7, 7, 7, 7, 7, 7, 7, 9],
        ];
        int id = FirstStage, mastered = 195;
        foreach (var growth in masterGrowth)
        {
            for (int stage = 0; stage < growth.Length; stage++) Stage(id++);
            foreach (int more in growth)
            {
                var mode = Stage(id++);
                mode.isMaster = true;
                mode.finishStatus = 2;
                mode.enemyLevelGrowth = more;
                mode.masteredPrizeID = mastered++;
            }
        }

        // The first steps into the caverns are the only ordinary stage where foes grow.
        gameModeData[24].enemyLevelGrowth = 1;
        // Masters of 1-4 win what the stage itself gives.
        gameModeData[10].finishPrizeID = 10;
    }

    GameModeDef Stage(int id) => gameModeData[id] = new(id, E.GameModes.WorldMapBattle, 0.5f, 1)
    {
        enemyLevelGrowth = 0,
        levelIds = [LevelOf(id)],
        finishPrizeID = id < 7 ? id + 5 : id + 6,
    };

    /// <summary>
    /// The levels of Goblin Hills take turns, one ordinary and one for masters; later areas keep the order of the
    /// modes.
    /// </summary>
    static int LevelOf(int id) => id < 7 ? 9 + 2 * (id - 2) : id < 12 ? 10 + 2 * (id - 7) : id + 7;

    void AddChallenges()
    {
        //        id  growth  rules
        Challenge(90, 2, NoUseItems);
        Challenge(91, 3, NoUseSpells, NoArmor);
        Challenge(92, 4, PlayerTakeDoubleDamage, PainfulMagic, PainfulItems);
        Challenge(93, 5, NoBlock, NoPets, PlayerDealsHalfDamage);
        Challenge(94, 6, NoBlock, PainfulItems);
        Challenge(95, 7, NoUseItems, NoUseSpells, NoPets);
        Challenge(96, 8);

        var archery = Contest(Archery, E.GameModes.Minigame, NoBlock, NoAttack, NoUseItems, NoUseSpells, NoPets, NoCharge);
        archery.minigameID = 0;
    }

    void Challenge(int id, int growth, params ModeRules[] rules)
    {
        var mode = Contest(id, E.GameModes.Challenge, rules);
        mode.enemyLevelGrowth = growth;
        mode.loopAllowed = true;
    }

    /// <summary>Played for the score alone.</summary>
    GameModeDef Contest(int id, E.GameModes type, params ModeRules[] rules)
    {
        string leaderboard = "challenge" + (id - FirstChallenge);
        var mode = gameModeData[id] = new(id, type, 1, 1)
        {
            levelIds = [id + 7], enemiesDropGold = false, leaderboardID_IOS = leaderboard, leaderboardID_ANDROID = leaderboard,
        };
        foreach (var rule in rules) mode.modeRules[(int)rule] = 1;
        return mode;
    }
}
