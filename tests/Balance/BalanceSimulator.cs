using Tormalyn;

namespace Tests.Balance;

/// <summary>
/// Estimates from the data tables how hard the levels of the game are, and what they pay. No level is really played.
/// </summary>
sealed class BalanceSimulator
{
    readonly BattleObjectDef[] battleObjects = new BattleObjectData().battleObjectData;
    readonly WaveDef[] waves = new WaveData().waveData;
    readonly LevelDef[] levels = new LevelData().levelData;
    readonly GameModeDef[] modes = new GameModeData().gameModeData;
    readonly MapNodeDef[] mapNodes = new MapNodeData().mapData;
    readonly PrizeDef[] prizes = new PrizeData().data;
    readonly GearData gear = new();
    readonly SkillData skills = new();

    IEnumerable<MapNodeDef> Stages =>
        GameDetails.mapNodePath.Select(id => mapNodes[id]).Where(node => node.nodeType == E.NodeType.Battle);

    /// <summary>Returns each stage of the world map with the level that a hero is expected to have there.</summary>
    public IEnumerable<(MapNodeDef Node, int Level)> GetStagesWithHeroLevels()
    {
        (int First, int Last)[] levelsByArea = [(1, 5), (6, 12), (13, 20), (22, 30), (31, 39), (41, 52)];
        foreach (var area in Stages.GroupBy(node => node.areaSprite))
        {
            var (firstLevel, lastLevel) = levelsByArea[area.Key];
            int lastIndex = area.Count() - 1;
            int index = 0;
            foreach (var node in area)
            {
                yield return (node, firstLevel + (lastLevel - firstLevel) * index / lastIndex);
                index++;
            }
        }
    }

    /// <summary>
    /// Estimates each stage of the world map, and its master stage, for a hero of the expected level.
    /// </summary>
    public List<(StageEstimate Stage, StageEstimate Master)> SimulateStages()
    {
        List<(StageEstimate, StageEstimate)> estimates = [];
        foreach (var (node, level) in GetStagesWithHeroLevels())
        {
            var hero = CreateHero(level);
            var stage = EstimateLevel(hero, modes[node.subTypeID]);
            var master = EstimateMasterStage(hero, node, victories: 0);
            estimates.Add((stage, master));
        }

        return estimates;
    }

    /// <summary>Estimates each area of the endless mode for a hero of the level that he usually has there.</summary>
    public IEnumerable<StageEstimate> SimulateAreas()
    {
        int[] heroLevels = [4, 9, 15, 28, 38, 52];
        return heroLevels.Select((level, area) => EstimateLevel(CreateHero(level), modes[0], area: area));
    }

    /// <summary>
    /// Estimates the first round of each challenge for a hero of the same level as its first enemies.
    /// </summary>
    public IEnumerable<StageEstimate> SimulateChallenges()
    {
        const int firstChallengeMode = 90;
        int[] heroLevels = [15, 25, 30, 40, 35, 80, 40];
        return heroLevels.Select((level, i) => EstimateLevel(CreateHero(level), modes[firstChallengeMode + i]));
    }

    /// <summary>
    /// Estimates fights against each single enemy, for heroes of several levels. The enemy has the hero's level.
    /// </summary>
    public IEnumerable<(BattleObjectDef Enemy, FightEstimate[] Fights, float[] HeroHealth)> SimulateDuels(
        params int[] heroLevels)
    {
        var heroes = Array.ConvertAll(heroLevels, CreateHero);
        foreach (var hero in heroes) hero.BuyBetterGear();

        float[] heroHealth = Array.ConvertAll(heroes, hero => hero.Hp);
        foreach (var enemy in battleObjects)
        {
            bool isNormalEnemy = enemy.GetSpawnType() == E.SpawnTypes.Enemy && !enemy.IsStationary() && !enemy.IsBoss();
            if (!isNormalEnemy) continue;

            var fights = Array.ConvertAll(heroes, hero => FightEstimate.Estimate(hero, enemy, hero.Level));
            yield return (enemy, fights, heroHealth);
        }
    }

    /// <summary>
    /// Estimates all stages of the world map in their order, for one hero who grows on the way. Before a stage that is
    /// too hard for him, he practices: he plays master stages, up to five times each, or the endless mode.
    /// </summary>
    public List<StageEstimate> SimulateCampaign()
    {
        const int maxPracticeRuns = 99;
        var hero = new TypicalHero(gear, skills);
        List<StageEstimate> estimates = [];
        Dictionary<MapNodeDef, int> masterVictories = [];
        foreach (var node in Stages)
        {
            var mode = modes[node.subTypeID];
            int practiceRuns = 0;
            float practiceMinutes = 0;
            var stage = EstimateLevel(hero, mode);
            while (!hero.CanSurvive(stage) && practiceRuns < maxPracticeRuns)
            {
                var (practiceNode, practice) = ChoosePracticeRun(hero, masterVictories);
                if (practiceNode is not null) masterVictories[practiceNode]++;
                hero.Earn(practice.Xp, practice.Gold);
                practiceRuns++;
                practiceMinutes += practice.Minutes;
                stage = EstimateLevel(hero, mode);
            }

            stage.PracticeRuns = practiceRuns;
            stage.PracticeMinutes = practiceMinutes;
            estimates.Add(stage);
            hero.Earn(stage.Xp, stage.Gold);
            if (mode.finishPrizeID >= 0) EarnPrize(hero, prizes[mode.finishPrizeID]);
            masterVictories[node] = 0;
        }

        return estimates;
    }

    /// <summary>
    /// Returns the run that gives the hero the most experience per minute. The node is null for the endless mode.
    /// </summary>
    (MapNodeDef? Node, StageEstimate Run) ChoosePracticeRun(
        TypicalHero hero, Dictionary<MapNodeDef, int> masterVictories)
    {
        const int maxMasterVictories = 5;
        return masterVictories
            .Where(stage => stage.Value < maxMasterVictories)
            .Select(stage => (Node: (MapNodeDef?)stage.Key, Run: EstimateMasterStage(hero, stage.Key, stage.Value)))
            .Where(candidate => hero.CanSurvive(candidate.Run))
            .Append((Node: null, Run: EstimateEndlessRun(hero)))
            .MaxBy(candidate => candidate.Run.Xp / candidate.Run.Minutes);
    }

    static void EarnPrize(TypicalHero hero, PrizeDef prize)
    {
        if (prize.prizeType == PrizeTypes.XP) hero.Earn(prize.prizeValue, 0);
        else if (prize.prizeType == PrizeTypes.Gold) hero.Earn(0, prize.prizeValue);
    }

    /// <summary>Creates a hero with the gold that he has usually earned until he reaches a level.</summary>
    TypicalHero CreateHero(int level) => new(gear, skills) { Level = level, Gold = 7.5f * level * level * level + 300 };

    StageEstimate EstimateMasterStage(TypicalHero hero, MapNodeDef node, int victories)
    {
        var mode = modes[node.subTypeIDMaster];
        return EstimateLevel(hero, mode, mode.enemyLevelGrowth * victories);
    }

    /// <summary>Estimates a run through the endless mode until the hero dies.</summary>
    StageEstimate EstimateEndlessRun(TypicalHero hero)
    {
        const int areaCount = 5;
        var run = EstimateLevel(hero, modes[0]);
        for (int area = 1; area < areaCount && hero.CanSurvive(run); area++)
        {
            run.Append(EstimateLevel(hero, modes[0], area: area));
        }

        return run;
    }

    StageEstimate EstimateLevel(TypicalHero hero, GameModeDef mode, int extraEnemyLevels = 0, int area = 0)
    {
        hero.BuyBetterGear();
        var level = levels[mode.levelIds![area]];
        var estimate = new StageEstimate(level.name, hero);
        // The hero gets the gold of a stage on the world map a second time when he finishes it.
        float goldFactor = mode.gameType == E.GameModes.WorldMapBattle ? 2 * mode.goldMultiple : mode.goldMultiple;

        foreach (var wave in level.waveIDs.Select(id => waves[id]).Where(wave => !wave.isEndWave))
        {
            int baseLevel = Math.Min(wave.spawnMaxLevel[0], Math.Max(wave.spawnMinLevel[0], hero.Level));
            int enemyLevel = baseLevel + wave.enemyLevelOffset + extraEnemyLevels;
            if (wave.isBossWave)
            {
                var boss = battleObjects[wave.spawnIDS[0]];
                estimate.AddBoss(boss, enemyLevel);
                AddReward(boss, 1);
                continue;
            }

            estimate.Meters += wave.GetDistance();
            float enemiesPerSpawn = Math.Max((wave.spawnCounts[0] + wave.spawnCounts[1] - 1) / 2f, wave.spawnCounts[0]);
            float enemyCount = MathF.Floor(wave.GetDistance() / wave.GetRate()) * enemiesPerSpawn;
            float totalChance = wave.spawnChances.Sum();
            for (int i = 0; i < wave.spawnIDS.Length && enemyCount > 0; i++)
            {
                var enemy = battleObjects[wave.spawnIDS[i]];
                float count = enemyCount * wave.spawnChances[i] / totalChance;
                estimate.AddEnemies(enemy, enemyLevel, count);
                AddReward(enemy, count);
            }
        }

        return estimate;

        void AddReward(BattleObjectDef enemy, float count)
        {
            estimate.Xp += count * enemy.GetLootXP() * mode.xpMultiple;
            estimate.Gold += count * enemy.GetLootGold() * enemy.goldChance / 100f * goldFactor;
        }
    }
}
