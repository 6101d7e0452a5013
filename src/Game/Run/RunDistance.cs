namespace Tormalyn;

/// <summary>Counts the meters of a run, and sets off what comes with them.</summary>
static class RunDistance
{
    /// <summary>
    /// The flag of the best distance comes into sight this many meters ahead, and only for a distance worth it.
    /// </summary>
    const int flagAhead = 8, leastFlagDistance = 25;

    /// <summary>The record of this kind of run. Those of the map have none in meters.</summary>
    public static int? BestDistance => Game.ActiveGameMode?.gameType switch
    {
        E.GameModes.Endless => Game.CurPlayer.highScore,
        E.GameModes.Hero => Game.CurPlayer.highScoreHero,
        E.GameModes.DailyDungeon => Game.CurPlayer.furthestDailyDungeonDist,
        _ => null,
    };

    /// <summary>The hero went on by so many units.</summary>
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
