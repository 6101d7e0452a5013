using Tormalyn;

namespace Tests.Balance;

/// <summary>Plays the roads of the game on paper, with the tables as they are.</summary>
sealed class BalanceSimulator
{
    readonly BattleObjectDef[] objects = new BattleObjectData().battleObjectData;
    readonly WaveDef[] waves = new WaveData().waveData;
    readonly LevelDef[] levels = new LevelData().levelData;
    readonly GameModeDef[] modes = new GameModeData().gameModeData;
    readonly MapNodeDef[] map = new MapNodeData().mapData;
    readonly PrizeDef[] prizes = new PrizeData().data;
    readonly GearData gear = new();
    readonly SkillData skills = new();

    IEnumerable<MapNodeDef> Stages => GameDetails.mapNodePath.Select(id => map[id]).Where(node => node.nodeType == E.NodeType.Battle);

    /// <summary>Every stage with the level of the heroes that it is made for.</summary>
    public IEnumerable<(MapNodeDef Node, int Level)> GetStagesWithHeroLevels()
    {
        (int From, int To)[] madeFor = [(1, 5), (6, 12), (13, 20), (22, 30), (31, 39), (41, 52)];
        foreach (var area in Stages.GroupBy(node => node.areaSprite))
        {
            var (from, to) = madeFor[area.Key];
            int last = area.Count() - 1, i = 0;
            foreach (var node in area) yield return (node, from + (to - from) * i++ / last);
        }
    }

    /// <summary>
    /// Every stage as such a hero meets it, with the gear that they wear; then the same stage for masters.
    /// </summary>
    public List<(StageEstimate Stage, StageEstimate Master)> SimulateStages()
    {
        List<(StageEstimate, StageEstimate)> all = [];
        foreach (var (node, level) in GetStagesWithHeroLevels())
        {
            var hero = Grown(level);
            all.Add((Play(hero, modes[node.subTypeID]), PlayMaster(hero, node, 0)));
        }
        return all;
    }

    /// <summary>The areas of the endless road, one by one and rested, for heroes who have come so far.</summary>
    public IEnumerable<StageEstimate> SimulateAreas()
    {
        int[] levelsThere = [4, 9, 15, 28, 38, 52];
        return levelsThere.Select((level, area) => Play(Grown(level), modes[0], area: area));
    }

    /// <summary>The first round of each challenge, for heroes of the level that its foes begin with.</summary>
    public IEnumerable<StageEstimate> SimulateChallenges()
    {
        int[] levelsThere = [15, 25, 30, 40, 35, 80, 40];
        return levelsThere.Select((level, i) => Play(Grown(level), modes[90 + i]));
    }

    /// <summary>One creature alone, for heroes of several levels, who meet it at their own.</summary>
    public IEnumerable<(BattleObjectDef Foe, FightEstimate[] Fights, float[] Hp)> SimulateDuels(params int[] heroLevels)
    {
        var heroes = Array.ConvertAll(heroLevels, Grown);
        foreach (var hero in heroes) hero.BuyBetterGear();
        return objects
            .Where(foe => foe.GetSpawnType() == E.SpawnTypes.Enemy && !foe.IsStationary() && !foe.IsBoss())
            .Select(foe => (foe, Array.ConvertAll(heroes, hero => FightEstimate.Estimate(hero, foe, hero.Level)),
                Array.ConvertAll(heroes, hero => hero.Hp)));
    }

    /// <summary>With what a hero of that level has spent on gear by then.</summary>
    TypicalHero Grown(int level) => new(gear, skills) { Level = level, Gold = 7.5f * level * level * level + 300 };

    /// <summary>
    /// The stages in their order, by one hero who grows on the way. When the next one is too hard for him he first
    /// masters those behind him, up to five times each, or runs along the endless road as far as he comes.
    /// </summary>
    public List<StageEstimate> SimulateCampaign()
    {
        const int enough = 99;
        var hero = new TypicalHero(gear, skills);
        List<StageEstimate> lines = [];
        Dictionary<MapNodeDef, int> victories = [];
        foreach (var node in Stages)
        {
            var mode = modes[node.subTypeID];
            int lessons = 0;
            float minutes = 0;
            var stage = Play(hero, mode);
            for (; !hero.CanSurvive(stage) && lessons < enough; stage = Play(hero, mode))
            {
                var (where, lesson) = BestLesson();
                if (where != null) victories[where]++;
                hero.Earn(lesson.Xp, lesson.Gold);
                lessons++;
                minutes += lesson.Minutes;
            }

            (stage.Lessons, stage.PracticeMinutes) = (lessons, minutes);
            lines.Add(stage);
            hero.Earn(stage.Xp, stage.Gold);
            if (mode.finishPrizeID >= 0 && prizes[mode.finishPrizeID] is { prizeType: PrizeTypes.Gold or PrizeTypes.XP } prize)
                hero.Earn(prize.prizeType == PrizeTypes.XP ? prize.prizeValue : 0,
                    prize.prizeType == PrizeTypes.Gold ? prize.prizeValue : 0);
            victories[node] = 0;
        }
        return lines;

        (MapNodeDef? Where, StageEstimate Line) BestLesson() => victories
            .Where(past => past.Value < 5)
            .Select(past => (Where: (MapNodeDef?)past.Key, Line: PlayMaster(hero, past.Key, past.Value)))
            .Where(lesson => hero.CanSurvive(lesson.Line))
            .Append((Where: null, Line: EndlessRoad(hero)))
            .MaxBy(lesson => lesson.Line.Xp / lesson.Line.Minutes);
    }

    StageEstimate PlayMaster(TypicalHero hero, MapNodeDef node, int victories)
    {
        var mode = modes[node.subTypeIDMaster];
        return Play(hero, mode, mode.enemyLevelGrowth * victories);
    }

    /// <summary>Up to the area that is his last.</summary>
    StageEstimate EndlessRoad(TypicalHero hero)
    {
        var road = Play(hero, modes[0]);
        for (int area = 1; area < 5 && hero.CanSurvive(road); area++) road.Append(Play(hero, modes[0], area: area));
        return road;
    }

    StageEstimate Play(TypicalHero hero, GameModeDef mode, int extraLevels = 0, int area = 0)
    {
        hero.BuyBetterGear();
        var level = levels[mode.levelIds![area]];
        var line = new StageEstimate(level.name, hero);
        // Whoever finishes a stage of the map gets its gold twice.
        float goldMultiple = mode.gameType == E.GameModes.WorldMapBattle ? 2 * mode.goldMultiple : mode.goldMultiple;

        foreach (var wave in level.waveIDs.Select(id => waves[id]).Where(wave => !wave.isEndWave))
        {
            int foeLevel = Math.Min(wave.spawnMaxLevel[0], Math.Max(wave.spawnMinLevel[0], hero.Level))
                + wave.enemyLevelOffset + extraLevels;
            if (wave.isBossWave)
            {
                var boss = objects[wave.spawnIDS[0]];
                line.AddBoss(boss, foeLevel);
                Pay(boss, 1);
                continue;
            }

            line.Meters += wave.GetDistance();
            float atOnce = Math.Max((wave.spawnCounts[0] + wave.spawnCounts[1] - 1) / 2f, wave.spawnCounts[0]);
            float spawns = MathF.Floor(wave.GetDistance() / wave.GetRate()) * atOnce;
            float weights = wave.spawnChances.Sum();
            for (int i = 0; i < wave.spawnIDS.Length && spawns > 0; i++)
            {
                var foe = objects[wave.spawnIDS[i]];
                float count = spawns * wave.spawnChances[i] / weights;
                line.AddEnemies(foe, foeLevel, count);
                Pay(foe, count);
            }
        }
        return line;

        void Pay(BattleObjectDef foe, float count)
        {
            line.Xp += count * foe.GetLootXP() * mode.xpMultiple;
            line.Gold += count * foe.GetLootGold() * foe.goldChance / 100f * goldMultiple;
        }
    }
}
