/*
 * Starts an Endless run before each test of a derived class, because xUnit creates a new instance
 * per test. The helpers then place enemies, press keys or tap, and let game time pass so that the
 * input takes effect.
 */
using Tormalyn;

namespace Tests.Hero;

/// The hero on an empty road, with 1000 health.
public abstract class HeroStage : GameStage
{
    protected static PlayerManager Vell => Game.PlayerM;
    protected static PlayerController Hands => Game.Player;
    protected static PlayerDef Saved => PlayerManager.CurPlayer;

    protected HeroStage()
    {
        Saved.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        Set(E.Attribs.MaxHP, 1000);
        // The maximum is raised first, so that 1000 health fits under it.
        Vell.stamina = 1000;
        // No attack misses the hero by chance.
        Set(E.Attribs.Dodge, -1);
        Set(E.Attribs.Luck, 0);
        Seconds(3);
    }

    protected static void Set(E.Attribs attrib, float value) => Vell.finalAttribValues[attrib] = value;

    protected static Enemy Meet(int row, float ahead) =>
        Game.LevelM.SpawnSpecific(row, 1, Game.PlayerPos + new Vector3(0, ahead, 0), 0)!.enemy!;

    protected static void Hold(Key key, float seconds)
    {
        Input.Press(key);
        Seconds(seconds);
        Input.Release(key);
    }

    protected static void Tap(Vector3 place)
    {
        Finger.TapAt(Camera.Main!.WorldToScreen(place));
        // The tap needs frames to be processed before the caller checks its result.
        Frames(2);
    }
}
