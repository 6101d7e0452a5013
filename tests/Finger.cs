namespace Tests;

/// <summary>
/// Taps and pulls at what the player sees. It fails where he would: at what is hidden, covered or cut off.
/// </summary>
public static class Finger
{
    /// <summary>Presses and lets go of the middle of a thing, and plays the frames that it takes.</summary>
    public static void Tap(SceneObject thing)
    {
        var at = On(thing);
        Assert.True(Touch.At(at) == thing, $"{thing.Name} can't be tapped: {Touch.At(at)?.Name ?? "nothing"} is there.");
        TapAt(at);
        TestBase.RunFrames(2);
    }

    public static void Tap(string name) => Tap(World.GetChild(name));

    /// <summary>
    /// Presses and lets go at a point of the screen, whatever is there. The game learns of it with its next frame.
    /// </summary>
    public static void TapAt(Vector2 position)
    {
        Input.MovePointer(position);
        Input.PressPointer();
        Input.ReleasePointer();
    }

    /// <summary>Pulls by pixels of the screen, a little each frame, and lets go.</summary>
    public static void Drag(Vector2 start, Vector2 distance, int frameCount = 10)
    {
        Input.MovePointer(start);
        Input.PressPointer();
        TestBase.RunFrames(1);
        for (int i = 1; i <= frameCount; i++)
        {
            Input.MovePointer(start + distance * i / frameCount);
            TestBase.RunFrames(1);
        }
        Input.ReleasePointer();
        TestBase.RunFrames(1);
    }

    public static Vector2 ScreenCenter => new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2;

    /// <summary>Where the middle of a thing lies on the screen.</summary>
    public static Vector2 On(SceneObject thing) =>
        thing.GetAbove<Camera>()!.WorldToScreen(thing.Get<Widget>()?.Center ?? thing.Transform.Position);
}
