namespace Tormalyn.Content;

/// <summary>
/// Spells over and over against a crowd, without the long road to them: <c>--screen spell7</c>, or several together:
/// <c>--screen spell8+11+16</c>.
/// </summary>
public static class SpellTryout
{
    const int heroLevel = 40, spellLevel = 3;
    const float between = 6, toughness = 600;

    /// <summary>False when there is no such spell.</summary>
    public static bool TryStart(string numbers)
    {
        int[] spells = [.. numbers.Split('+').Select(number => int.TryParse(number, out int id) ? id : -1)];
        if (spells.Any(id => Game.SpellM.GetSpellById(id) is null)) return false;
        StartWithRepeatedAction(() =>
        {
            foreach (int spell in spells) Game.SpellM.UseSpell(spell, isFreeCast: true, spellLevel);
        });
        return true;
    }

    /// <summary>
    /// A run in which the same thing happens to one crowd after the other, and the hero does not fall.
    /// </summary>
    public static void StartWithRepeatedAction(Action action)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = Math.Max(Game.CurPlayer.level, heroLevel);
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.PlayerM.StartRoutine(Showing(action));
    }

    static IEnumerator<Wait> Showing(Action show)
    {
        yield return Wait.Seconds(4);
        while (Game.playerActive)
        {
            Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP);
            Game.KillAllEnemies(reward: false, includeStatic: false, includeBosses: false);
            for (int i = 0; i < 8; i++)
                Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, 1, new Vector3(i % 4 - 1.5f, 4.5f + i / 4 * 1.3f, 0),
                    0)?.enemy?.SetLife(toughness);
            yield return Wait.Seconds(0.3f);
            show();
            yield return Wait.Seconds(between);
        }
    }
}
