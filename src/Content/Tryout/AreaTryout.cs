namespace Tormalyn.Content;

/// <summary>
/// Starts an endless run in one of its six areas for debugging, with an immortal hero. For example, start the game
/// with <c>--screen area3</c>. With <c>--screen areaEnd3</c>, the run starts shortly before the boss of the area, and
/// the boss has only one health point.
/// </summary>
static class AreaTryout
{
    /// <summary>The usual level of heroes in each area.</summary>
    static readonly int[] heroLevels = [1, 10, 16, 25, 40, 60];

    /// <summary>Returns false if the area doesn't exist.</summary>
    /// <param name="name">The number of the area, or "End" and the number to start shortly before the boss.</param>
    public static bool TryStart(string name)
    {
        const string endPrefix = "End";
        bool isAtEnd = name.StartsWith(endPrefix);
        string number = isAtEnd ? name[endPrefix.Length..] : name;
        if (!int.TryParse(number, out int area) || area < 1 || area > heroLevels.Length) return false;

        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = Math.Max(Game.CurPlayer.level, heroLevels[area - 1]);
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.StartCR(PlayArea(area, isAtEnd));
        return true;
    }

    /// <summary>Moves the hero to the area, and heals him in every frame of the run.</summary>
    static IEnumerator<Wait> PlayArea(int area, bool isAtEnd)
    {
        yield return Wait.Frame;
        if (area > 1)
        {
            // SetLevel starts the level after the current one. Areas are numbered from 1, but levels from 0.
            int levelIndex = area - 1;
            Game.LevelM.curLevelIndex = levelIndex - 1;

            // The first loop through the areas ends before the last one, so the last area needs the second loop.
            Game.LevelM.completionLoops = area == heroLevels.Length ? 1 : 0;
            Game.LevelM.SetLevel(increment: true);
        }
        if (isAtEnd) BossTryout.SkipToWeakBoss();

        while (Game.playerActive)
        {
            yield return Wait.Frame;
            Tryout.HealHero();
        }
    }
}
