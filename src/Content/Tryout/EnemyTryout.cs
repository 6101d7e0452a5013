namespace Tormalyn.Content;

/// <summary>
/// Any row of the battle objects but a boss, again and again on an empty road, against a hero who does not fall:
/// <c>--screen enemy5</c>.
/// </summary>
static class EnemyTryout
{
    const float between = 4;
    static readonly Vector3 upTheRoad = new(0, 6, 0);

    /// <summary>False when there is no such row.</summary>
    public static bool TryStart(string number)
    {
        if (!int.TryParse(number, out int id) || id is < 0 or >= BattleObjectData.Count || Enum.IsDefined((E.Boss)id)) return false;
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.PlayerM.isImmortal = true;
        Game.PlayerM.StartRoutine(Send(id));
        return true;
    }

    static IEnumerator<Wait> Send(int id)
    {
        yield return Wait.Frame;
        for (float wait = 1; Game.playerActive; wait -= Game.Clock.deltaTime)
        {
            Game.LevelM.shouldSpawn = false;
            Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP);
            if (wait <= 0)
            {
                Game.LevelM.SpawnSpecific(id, level: 1, upTheRoad, delay: 0);
                wait = between;
            }
            yield return Wait.Frame;
        }
    }
}
