using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

/// Any screen on its own, as a hero of choice sees it. Buttons are tapped by name, where the player would tap them.
public abstract class ScreenStage : GameStage
{
    /// Longer than a button's pop, and than a popup's fade.
    protected const float Moment = 0.3f;

    protected static PlayerDef Hero => Game.CurPlayer;

    protected static SceneObject Open(string name, int hero = 0)
    {
        PlayerManager.SetCurrentPlayer(hero);
        Assert.True(Tryout.Show(name), $"There is no screen {name}.");
        Seconds(Moment);
        return PopupManager.Front ?? World.GetChild(name);
    }

    /// Where something has just changed under his finger he looks first.
    protected static void Tap(SceneObject thing)
    {
        while (PopupManager.IsStray(Finger.On(thing))) Frames(1);
        Finger.Tap(thing);
        Seconds(Moment);
    }

    protected static void Tap(string button) => Tap(World.GetChild(button));

    protected static void TapIn(SceneObject screen, string path) => Tap(screen.GetChild(path));

    protected static void TapAnywhere(float wait = Moment)
    {
        Finger.TapAt(Finger.Middle);
        Seconds(wait);
    }

    protected static void PressBack()
    {
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
        Seconds(Moment);
    }
}
