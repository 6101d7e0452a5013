using Tormalyn;

namespace Tests.Hero;

/// <summary>The hero on an empty road, with 1000 health.</summary>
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
        // No attack misses the hero by chance.
        SetAttrib(E.Attribs.Dodge, -1);
        SetAttrib(E.Attribs.Luck, 0);
        RunSeconds(3);
    }

    protected static void SetAttrib(E.Attribs attrib, float value) => Vell.finalAttribValues[attrib] = value;

    protected static Enemy SpawnEnemy(int id, float distanceAhead) =>
        Game.LevelM.SpawnSpecific(id, 1, Game.PlayerPos + new Vector3(0, distanceAhead, 0), 0)!.enemy!;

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
