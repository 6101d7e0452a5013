using Tormalyn;

namespace Tests.Bot;

/// <summary>A run of a <see cref="Playthrough"/>. The gold and the gear are those at the start of the run.</summary>
/// <param name="Hours">The hours that the player has played since the beginning.</param>
/// <param name="Attempt">1 if the hero plays this stage for the first time, and so on.</param>
/// <param name="IsNewStage">True if the hero had not won this stage of the map before.</param>
sealed record RunRecord(int Run, double Hours, int Attempt, RunResult Result, int Gold, int EarnedGold, string Weapon,
    string Armor, bool HasUpgradeToSaveFor, bool IsNewStage)
{
    public const string TableHeader =
        " run hours  stage              try  level  won  min meters kills lowest   earned     gold  "
        + "weapon, armor; enemies with the most damage";

    public override string ToString()
    {
        var run = Result;
        string won = run.Won ? "yes" : "";
        string bossHealth = run is { Won: false, BossHealth: > 0 }
            ? FormattableString.Invariant($"; the boss had {run.BossHealth:P0} of his health left")
            : "";
        return FormattableString.Invariant(
            $"{Run,4} {Hours,5:0.0}  {run.Name,-18} {Attempt,3} {run.Level,6}  {won,3} {run.Minutes,4:0.0} ")
            + FormattableString.Invariant($"{run.Distance,6} {run.Kills,5} {run.LowestHealth,6:P0} {EarnedGold,8} ")
            + $"{Gold,8}  {Weapon}, {Armor}; {run.DamageSources}{bossHealth}";
    }
}

/// <summary>
/// Plays all runs of a hero from the beginning to the end of the map. The player always wants to see the next stage,
/// and returns to earlier ones only after several defeats.
/// </summary>
/// <param name="advanceHours">Moves the game's clock forward.</param>
sealed class Playthrough(Skill skill, int seed, Action<double> advanceHours)
{
    /// <summary>The time that the player spends in the menus after each run.</summary>
    const double minutesBetweenRuns = 2;

    /// <summary>The player plays for this time each day.</summary>
    const double minutesPerDay = 60;

    readonly Dictionary<string, int> attempts = [];

    /// <summary>The map nodes that the hero couldn't win in master mode.</summary>
    readonly HashSet<int> lostMasterNodes = [];
    int run;

    /// <summary>The number of runs in which the hero still trains in earlier stages after a defeat.</summary>
    int trainingRuns;
    double totalMinutes;
    double minutesToday;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public bool IsMapCompleted => Hero.MapInfo.nodeStatus[GameDetails.mapNodePath[^1]] > 0;

    public RunRecord PlayNextRun()
    {
        run++;
        var (name, mode, node) = ChooseNextRun();
        if (run > 1) BetweenRuns.PrepareForNextRun(isBossNext: node is { isBossBattle: true });

        int attempt = attempts.GetValueOrDefault(name) + 1;
        attempts[name] = attempt;
        int gold = Hero.currentGold;
        string weapon = Hero.curGear[0]!.name;
        string armor = Hero.curGear[2]?.name ?? "nothing";
        bool hasUpgradeToSaveFor = BetweenRuns.HasUpgradeToSaveFor();

        var result = BotRun.Play(name, mode, node, skill, seed + run, maxMinutes: 15);
        UpdateTraining(mode, node, attempt, result.Won);
        AdvanceTime(result.Minutes);

        bool isNewStage = node is not null && !mode.isMaster;
        return new RunRecord(run, totalMinutes / 60, attempt, result, gold, Hero.currentGold - gold, weapon, armor,
            hasUpgradeToSaveFor, isNewStage);
    }

    /// <summary>
    /// Chooses the next stage of the map or, after several defeats there, an earlier stage in master mode for training.
    /// </summary>
    (string Name, GameModeDef Mode, MapNodeDef? Node) ChooseNextRun()
    {
        var modes = Game.Data.gameModes.gameModeData;
        if (!Game.KeyItemM.Owned(KeyItemId.WorldMap)) return ("the old road", modes[0], null);

        MapNodeDef? trainingNode = null;
        foreach (int id in GameDetails.mapNodePath)
        {
            var node = Game.MapM.GetMapNodeByID(id)!;
            bool isCompleted = node.GetStatus() > 0;
            Assert.True(isCompleted || node.GetIsUnlocked(), $"{node.name} {node.areaName} is still locked.");
            if (node.nodeType != E.NodeType.Battle)
            {
                if (isCompleted) continue;
                Game.MapM.SetNodeStatus(id, 1);
                Game.MapM.CheckForFoundItem(node);
            }
            else if (isCompleted)
            {
                bool canTrainHere = !node.isBossBattle && !lostMasterNodes.Contains(id);
                if (canTrainHere && IsBetterForTraining(node, trainingNode)) trainingNode = node;
            }
            else
            {
                if (trainingRuns <= 0) lostMasterNodes.Clear();
                if (trainingRuns <= 0 || trainingNode is null)
                    return ($"{node.name} {node.areaName}", modes[node.subTypeID], node);
                return ($"{trainingNode.name} as master", modes[trainingNode.subTypeIDMaster], trainingNode);
            }
        }
        throw new InvalidOperationException("The hero has already completed the map.");
    }

    /// <summary>Later areas are better for training, and so are stages that the hero has not mastered yet.</summary>
    static bool IsBetterForTraining(MapNodeDef node, MapNodeDef? other) =>
        other is null || node.areaSprite > other.areaSprite || node.GetStatus() < other.GetStatus();

    /// <summary>
    /// Decides how often the hero trains. After the first defeat in a stage, he tries again without training, since it
    /// may have been bad luck.
    /// </summary>
    void UpdateTraining(GameModeDef mode, MapNodeDef? node, int attempt, bool hasWon)
    {
        if (mode.isMaster)
        {
            trainingRuns--;
            if (!hasWon) lostMasterNodes.Add(node!.id);
        }
        else if (node is not null && !hasWon && attempt > 1)
        {
            trainingRuns = node.isBossBattle ? 2 * attempt : attempt;
        }
    }

    /// <summary>
    /// Advances the clock by the duration of a run. At the end of the day's play time, the next day begins.
    /// </summary>
    void AdvanceTime(double runMinutes)
    {
        double minutes = runMinutes + minutesBetweenRuns;
        totalMinutes += minutes;
        minutesToday += minutes;
        advanceHours(minutes / 60);
        if (minutesToday < minutesPerDay) return;

        advanceHours(23);
        minutesToday = 0;
        bool hasQuests = Game.KeyItemM.Owned(KeyItemId.QuestScroll);
        if (hasQuests) Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, run)];
        DailyLoginManager.CheckLoginStreak(Hero, Device.UtcNow);
        TestHelper.ClosePopups();
    }
}
