namespace Tormalyn;

/// Counts the metres of a run, and sets off what comes with them.
static class RunDistance
{
    /// The flag of the best distance comes into sight this many metres ahead, and only for a distance worth it.
    const int flagAhead = 8, leastFlagDistance = 25;

    /// The record of this kind of run. Those of the map have none in metres.
    public static int? BestDistance => Game.ActiveGameMode?.gameType switch
    {
        E.GameModes.Endless => Game.CurPlayer.highScore,
        E.GameModes.Hero => Game.CurPlayer.highScoreHero,
        E.GameModes.DailyDungeon => Game.CurPlayer.furthestDailyDungeonDist,
        _ => null,
    };

    /// The hero went on by so many units.
    public static void ModifyDistance(float value)
    {
        float amount = value / Game.PlayerM.distanceFactor;
        var mode = Game.ActiveGameMode?.gameType;
        bool counts = mode != E.GameModes.DailyDungeon || Game.DailyDungeon is not null && !Game.PlayerM.atDailyDungeonHub;
        if (counts)
        {
            if (mode == E.GameModes.DailyDungeon)
            {
                Game.DailyDungeon!.totalAccumulatedDist += amount;
                Game.DailyDungeon.currentAccumulatedDist += amount;
            }
            Game.PlayerM.distance += amount;
            Game.PlayerM.runStats[RunStat.Distance] += amount;
        }
        BonusBox.TrySpawnMiniBonusChest(Game.Clock.deltaTime);
        Game.LevelM.UpdateSpawnTimer(amount);
        if (Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Game.UI.hud.UpdateDistance();
            Game.UI.hud.UpdateProgress();
        }

        int? best = BestDistance;
        if (best >= leastFlagDistance && Game.PlayerM.distance + flagAhead >= best && !Game.LevelM.createdFlag)
            Game.LevelM.CreateBestFlag();
        if (Game.PlayerM.distance >= best && !Game.PlayerM.didNewBestEffect)
        {
            Game.PlayerM.didNewBestEffect = true;
            Game.PlayerM.Controller.AnimCheer();
        }
        Game.AchievementM.UpdateProgress(mode == E.GameModes.Hero ? AchievementGoal.RunDistanceInHeroMode : AchievementGoal.RunDistance, amount);
    }
}
