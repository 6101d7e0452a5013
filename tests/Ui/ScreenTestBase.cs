using Tormalyn;
using Tormalyn.Content;

namespace Tests.Ui;

/// <summary>
/// Base class for tests that open a single screen with a chosen hero. Buttons are found by name and tapped at their
/// position on the screen.
/// </summary>
public abstract class ScreenTestBase : GameTestBase
{
    /// <summary>Seconds that are enough for the animation of a clicked button or of a popup.</summary>
    protected const float AnimationSeconds = 0.3f;

    protected static PlayerDef Hero => Game.CurPlayer;

    protected static SceneObject Open(string name, int hero = 0)
    {
        PlayerManager.SetCurrentPlayer(hero);
        Assert.True(Tryout.Show(name), $"There is no screen {name}.");
        RunSeconds(AnimationSeconds);
        return PopupManager.FrontPopup ?? World.GetChild(name);
    }

    /// <summary>Taps an object. Waits first if a tap at this position would be ignored as a double tap.</summary>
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
