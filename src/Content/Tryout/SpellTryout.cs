namespace Tormalyn.Content;

/// <summary>
/// Casts spells repeatedly against a group of enemies, for debugging. For example, start the game with
/// <c>--screen spell7</c>, or with <c>--screen spell8+11+16</c> for several spells at the same time.
/// </summary>
public static class SpellTryout
{
    const int heroLevel = 40, spellLevel = 3, enemyCount = 8;
    const float secondsBetweenActions = 6, enemyHealth = 600;

    /// <summary>Returns false if one of the spells doesn't exist.</summary>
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
    /// Starts a run with an immortal hero. Every few seconds, new enemies appear and the action is executed.
    /// </summary>
    public static void StartWithRepeatedAction(Action action)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.level = Math.Max(Game.CurPlayer.level, heroLevel);
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.PlayerM.StartRoutine(RepeatAction(action));
    }

    static IEnumerator<Wait> RepeatAction(Action action)
    {
        yield return Wait.Seconds(4);
        while (Game.playerActive)
        {
            Tryout.HealHero();
            Game.KillAllEnemies(reward: false, includeStatic: false, includeBosses: false);
            SpawnGoblins();
            yield return Wait.Seconds(0.3f);
            action();
            yield return Wait.Seconds(secondsBetweenActions);
        }
    }

    /// <summary>Creates goblins in rows of four.</summary>
    static void SpawnGoblins()
    {
        for (int i = 0; i < enemyCount; i++)
        {
            var position = new Vector3(i % 4 - 1.5f, 4.5f + i / 4 * 1.3f, 0);
            var goblin = Game.LevelM.SpawnSpecific((int)E.Enemies.Goblin, level: 1, position, delay: 0);
            goblin?.enemy?.SetLife(enemyHealth);
        }
    }
}
