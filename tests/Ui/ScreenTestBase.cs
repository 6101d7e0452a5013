using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

/// <summary>
/// Any screen on its own, as a hero of choice sees it. Buttons are tapped by name, where the player would tap them.
/// </summary>
public abstract class ScreenTestBase : GameTestBase
{
    /// <summary>Longer than a button's pop, and than a popup's fade.</summary>
    protected const float AnimationSeconds = 0.3f;

    protected static PlayerDef Hero => Game.CurPlayer;

    protected static SceneObject Open(string name, int hero = 0)
    {
        PlayerManager.SetCurrentPlayer(hero);
        Assert.True(Tryout.Show(name), $"There is no screen {name}.");
        RunSeconds(AnimationSeconds);
        return PopupManager.FrontPopup ?? World.GetChild(name);
    }

    /// <summary>Where something has just changed under his finger he looks first.</summary>
    protected static void Tap(SceneObject target)
    {
        while (PopupManager.IsDoubleTap(Finger.On(target))) RunFrames(1);
        Finger.Tap(target);
        RunSeconds(AnimationSeconds);
    }

    protected static void Tap(string button) => Tap(World.GetChild(button));

    protected static void TapChild(SceneObject screen, string path) => Tap(screen.GetChild(path));

    protected static void TapAnywhere(float waitSeconds = AnimationSeconds)
    {
        Finger.TapAt(Finger.ScreenCenter);
        RunSeconds(waitSeconds);
    }

    protected static void PressBack()
    {
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
        RunSeconds(AnimationSeconds);
    }
}
