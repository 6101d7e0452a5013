namespace Tormalyn.Content;

/// <summary>
/// Starts a run with an immortal hero for debugging, in which the same enemy or object appears repeatedly. For example,
/// start the game with <c>--screen enemy5</c>. The number is the id in <see cref="BattleObjectData"/>. For bosses, see
/// <see cref="BossTryout"/>.
/// </summary>
static class EnemyTryout
{
    const float secondsBetweenEnemies = 4;
    static readonly Vector3 spawnPosition = new(0, 6, 0);

    /// <summary>Returns false if the id doesn't exist or belongs to a boss.</summary>
    public static bool TryStart(string number)
    {
        if (!int.TryParse(number, out int id) || id is < 0 or >= BattleObjectData.Count) return false;

        bool isBoss = Enum.IsDefined((E.Boss)id);
        if (isBoss) return false;

        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.PlayerM.StartRoutine(SpawnRepeatedly(id));
        return true;
    }

    static IEnumerator<Wait> SpawnRepeatedly(int id)
    {
        yield return Wait.Frame;
        float secondsUntilSpawn = 1;
        while (Game.playerActive)
        {
            // Prevents all other enemies of the level.
            Game.LevelM.shouldSpawn = false;
            Tryout.HealHero();
            if (secondsUntilSpawn <= 0)
            {
                Game.LevelM.SpawnSpecific(id, level: 1, spawnPosition, delay: 0);
                secondsUntilSpawn = secondsBetweenEnemies;
            }
            yield return Wait.Frame;
            secondsUntilSpawn -= Game.Clock.deltaTime;
        }
    }
}
