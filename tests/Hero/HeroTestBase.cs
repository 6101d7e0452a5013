using Tormalyn;

namespace Tests.Hero;

/// <summary>
/// Starts a run in which enemies appear only when a test spawns them. The hero has 1000 health, and no attack misses
/// him by chance.
/// </summary>
public abstract class HeroTestBase : GameTestBase
{
    protected static PlayerManager Vell => Game.PlayerM;
    protected static PlayerController Controller => Game.Player;
    protected static PlayerDef SavedHero => PlayerManager.CurPlayer;

    protected HeroTestBase()
    {
        SavedHero.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        SetAttrib(E.Attribs.MaxHP, 1000);
        Vell.stamina = 1000;
        SetAttrib(E.Attribs.Dodge, -1);
        SetAttrib(E.Attribs.Luck, 0);

        // Wait until the hero has walked to his position.
        RunSeconds(3);
    }

    protected static void SetAttrib(E.Attribs attrib, float value) => Vell.finalAttribValues[attrib] = value;

    /// <summary>Returns the current values of all attributes, including buffs.</summary>
    protected static float[] GetAllAttribs()
    {
        var values = Enumerable.Range(0, (int)E.Attribs.None).Select(attrib => Game.GetAttrib((E.Attribs)attrib));
        return [.. values.Select(value => MathF.Round(value, 3))];
    }

    protected static Enemy SpawnEnemy(int id, float distanceAhead)
    {
        var position = Game.PlayerPos + new Vector3(0, distanceAhead, 0);
        return Game.LevelM.SpawnSpecific(id, level: 1, position, delay: 0)!.enemy!;
    }

    protected static void HoldKey(Key key, float seconds)
    {
        Input.Press(key);
        RunSeconds(seconds);
        Input.Release(key);
    }

    protected static void TapAt(Vector3 position)
    {
        Finger.TapAt(Camera.Main!.WorldToScreen(position));
        RunFrames(2);
    }
}
