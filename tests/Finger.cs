namespace Tests;

/// <summary>Taps and drags on the screen. A test fails if it taps an object that the player couldn't tap.</summary>
public static class Finger
{
    /// <summary>The center of the screen in pixels.</summary>
    public static Vector2 ScreenCenter => new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2;

    /// <summary>Taps the center of an object. Fails if another object is in front of it.</summary>
    public static void Tap(SceneObject sceneObject)
    {
        var position = On(sceneObject);
        var touchedObject = Touch.At(position);
        Assert.True(touchedObject == sceneObject,
            $"{sceneObject.Name} can't be tapped. A tap there hits {touchedObject?.Name ?? "nothing"}.");
        TapAt(position);
        TestBase.RunFrames(2);
    }

    public static void Tap(string name) => Tap(World.GetChild(name));

    /// <summary>Taps a position on the screen. The game handles the tap over the next two frames.</summary>
    public static void TapAt(Vector2 position)
    {
        Input.MovePointer(position);
        Input.PressPointer();
        Input.ReleasePointer();
    }

    /// <summary>Drags over the screen. The start position and the offset to the end are in pixels.</summary>
    public static void Drag(Vector2 start, Vector2 offset, int frameCount = 10)
    {
        Input.MovePointer(start);
        Input.PressPointer();
        TestBase.RunFrames(1);
        for (int i = 1; i <= frameCount; i++)
        {
            Input.MovePointer(start + offset * i / frameCount);
            TestBase.RunFrames(1);
        }
        Input.ReleasePointer();
        TestBase.RunFrames(1);
    }

    /// <summary>
    /// Returns the position of an object's center on the screen, in pixels from the lower left corner.
    /// </summary>
    public static Vector2 On(SceneObject sceneObject)
    {
        var center = sceneObject.Get<Widget>()?.Center ?? sceneObject.Transform.Position;
        return sceneObject.GetAbove<Camera>()!.WorldToScreen(center);
    }
}
