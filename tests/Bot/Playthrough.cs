using Tormalyn;

namespace Tests.Bot;

/// <summary>A line of a hero's diary: what came of a run, and what he had when he set out.</summary>
sealed record RunRecord(int Run, double Hours, int Attempt, RunResult Result, int Gold, int EarnedGold, string Weapon,
    string Armor, bool HasUpgradeToSaveFor, bool IsNewPlace)
{
    public const string TableHeader =
        " run hours  place              try  level  won  min metres kills lowest   earned     gold  weapon, armour; hurt most near";

    public override string ToString() => FormattableString.Invariant(
        $"{Run,4} {Hours,5:0.0}  {Result.Name,-18} {Attempt,3} {Result.Level,6}  {(Result.Won ? "yes" : ""),3} {Result.Minutes,4:0.0} {Result.Distance,6} {Result.Kills,5} {Result.LowestHealth,6:P0} {EarnedGold,8} {Gold,8}  {Weapon}, {Armor}; {Result.DamageSources}{Boss}");

    string Boss => Result is { Won: false, BossHealth: > 0 } ? FormattableString.Invariant($"; the boss kept {Result.BossHealth:P0}") : "";
}

/// <summary>
/// One hero from his first steps to the end of the map. He plays as somebody does who wants to see what comes next.
/// </summary>
sealed class Playthrough(Skill skill, int seed, Action<double> pass)
{
    const double atHome = 2, evening = 60;

    readonly Dictionary<string, int> tries = [];
    readonly HashSet<int> tooHard = [];
    int run, lessons;
    double minutes, today;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public bool IsMapCompleted => Hero.MapInfo.nodeStatus[GameDetails.mapNodePath[^1]] > 0;

    public RunRecord PlayNextRun()
    {
        run++;
        var (place, mode, node) = Choose();
        if (run > 1) BetweenRuns.PrepareForNextRun(node is { isBossBattle: true });
        int attempt = tries[place] = tries.GetValueOrDefault(place) + 1, gold = Hero.currentGold;
        string weapon = Hero.curGear[0]!.name, armor = Hero.curGear[2]?.name ?? "nothing";
        bool hasWish = BetweenRuns.HasUpgradeToSaveFor();
        var result = BotRun.Play(place, mode, node, skill, seed + run, maxMinutes: 15);
        if (mode.isMaster)
        {
            lessons--;
            if (!result.Won) tooHard.Add(node!.id);
        }
        // The first time it was bad luck.
        else if (node is not null && !result.Won && attempt > 1) lessons = node.isBossBattle ? 2 * attempt : attempt;
        Live(result.Minutes);
        return new(run, minutes / 60, attempt, result, gold, Hero.currentGold - gold, weapon, armor,
            hasWish, node is not null && !mode.isMaster);
    }

    /// <summary>
    /// The next place of the map. Whoever is beaten there again and again first masters what he knows already, the
    /// longer the more often it happened.
    /// </summary>
    (string Place, GameModeDef Mode, MapNodeDef? Node) Choose()
    {
        var modes = Game.Data.gameModes.gameModeData;
        if (!Game.KeyItemM.Owned(KeyItemId.WorldMap)) return ("the old road", modes[0], null);
        MapNodeDef? lesson = null;
        foreach (int id in GameDetails.mapNodePath)
        {
            var node = Game.MapM.GetMapNodeByID(id)!;
            if (node.nodeType != E.NodeType.Battle)
            {
                if (node.GetStatus() > 0) continue;
                Game.MapM.SetNodeStatus(id, 1);
                Game.MapM.CheckForFoundItem(node);
            }
            else if (node.GetStatus() == 0)
            {
                if (lessons <= 0) tooHard.Clear();
                return lessons <= 0 || lesson is null
                    ? ($"{node.name} {node.areaName}", modes[node.subTypeID], node)
                    : ($"{lesson.name} as master", modes[lesson.subTypeIDMaster], lesson);
            }
            else if (!node.isBossBattle && !tooHard.Contains(id)
                && (lesson is null || node.areaSprite > lesson.areaSprite || node.GetStatus() < lesson.GetStatus()))
                lesson = node;
        }
        throw new InvalidOperationException("He has been everywhere.");
    }

    /// <summary>An hour each evening. The next day has its own quests.</summary>
    void Live(double played)
    {
        minutes += played + atHome;
        today += played + atHome;
        pass((played + atHome) / 60);
        if (today < evening) return;
        pass(23);
        today = 0;
        if (Game.KeyItemM.Owned(KeyItemId.QuestScroll)) Hero.crusades = [.. CrusadeManager.GenerateDailyCrusades(Hero, run)];
        DailyLoginManager.CheckLoginStreak(Hero, Device.UtcNow);
        TestHelper.ClosePopups();
    }
}
