namespace Tormalyn;

/// <summary>Tracks the distance that the hero has run, and updates everything that depends on it.</summary>
static class RunDistance
{
    /// <summary>The flag at the hero's best distance appears when he is this many meters away from it.</summary>
    const int flagDistance = 8;

    /// <summary>The flag only appears if the best distance is at least this many meters.</summary>
    const int minDistanceWithFlag = 25;

    /// <summary>The hero's best distance in the current game mode, or null if the mode doesn't save it.</summary>
    public static int? BestDistance => Game.ActiveGameMode?.gameType switch
    {
        E.GameModes.Endless => Game.CurPlayer.highScore,
        E.GameModes.Hero => Game.CurPlayer.highScoreHero,
        E.GameModes.DailyDungeon => Game.CurPlayer.furthestDailyDungeonDist,
        _ => null,
    };

    /// <summary>Called every frame with the distance that the hero has run, in world units.</summary>
    public static void ModifyDistance(float value)
    {
        float meters = value / Game.PlayerM.distanceFactor;
        bool isHeroMode = Game.ActiveGameMode?.gameType == E.GameModes.Hero;

        AddToRunDistance(meters);
        BonusBox.TrySpawnMiniBonusChest(Game.Clock.deltaTime);
        Game.LevelM.UpdateSpawnTimer(meters);
        if (Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Game.UI.hud.UpdateDistance();
            Game.UI.hud.UpdateProgress();
        }
        CheckBestDistance();

        var goal = isHeroMode ? AchievementGoal.RunDistanceInHeroMode : AchievementGoal.RunDistance;
        Game.AchievementM.UpdateProgress(goal, meters);
    }

    static void AddToRunDistance(float meters)
    {
        if (Game.ActiveGameMode?.gameType == E.GameModes.DailyDungeon)
        {
            // Steps in the hub don't count.
            if (Game.DailyDungeon is not { } dungeon || Game.PlayerM.atDailyDungeonHub) return;
            dungeon.totalAccumulatedDist += meters;
            dungeon.currentAccumulatedDist += meters;
        }
        Game.PlayerM.distance += meters;
        Game.PlayerM.runStats[RunStat.Distance] += meters;
    }

    /// <summary>Spawns a flag at the hero's best distance, and plays his cheer animation when he reaches it.</summary>
    static void CheckBestDistance()
    {
        if (BestDistance is not { } bestDistance) return;
        var hero = Game.PlayerM;

        bool isFlagNear = hero.distance + flagDistance >= bestDistance;
        if (bestDistance >= minDistanceWithFlag && isFlagNear && !Game.LevelM.createdFlag) Game.LevelM.CreateBestFlag();

        if (hero.distance >= bestDistance && !hero.didNewBestEffect)
        {
            hero.didNewBestEffect = true;
            hero.Controller.AnimCheer();
        }
    }
}
