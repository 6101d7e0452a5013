namespace Tormalyn.Content;

/// <summary>
/// One of the six areas of the endless road at once, with a hero who does not fall: <c>--screen area3</c>. Or its last
/// steps, with a boss who falls at the first blow: <c>--screen areaEnd3</c>.
/// </summary>
static class AreaTryout
{
    /// <summary>Heroes come there at about this level.</summary>
    static readonly int[] levels = [1, 10, 16, 25, 40, 60];

    /// <summary>False when there is no such area.</summary>
    public static bool TryStart(string number)
    {
        bool atEnd = number.StartsWith("End");
        if (atEnd) number = number[3..];
        if (!int.TryParse(number, out int area) || area < 1 || area > levels.Length) return false;
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = Math.Max(Game.CurPlayer.level, levels[area - 1]);
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.StartCR(Stay(area, atEnd));
        return true;
    }

    static IEnumerator<Wait> Stay(int area, bool atEnd)
    {
        yield return Wait.Frame;
        if (area > 1)
        {
            // The last one is left out of the first round.
            Game.LevelM.curLevelIndex = area - 2;
            Game.LevelM.completionLoops = area == levels.Length ? 1 : 0;
            Game.LevelM.SetLevel(increment: true);
        }
        if (atEnd) BossTryout.SkipToWeakBoss();
        for (; Game.playerActive; Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP)) yield return Wait.Frame;
    }
}
