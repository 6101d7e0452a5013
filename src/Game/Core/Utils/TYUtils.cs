namespace Tormalyn;

/// <summary>Helper methods for screens and for objects that lie on the ground.</summary>
public static partial class TYUtils
{
    public static int Sum(int[] array) => array.Sum();
    public static float Sum(float[] array) => array.Sum();

    /// <summary>
    /// Multiplies all values by <paramref name="val"/>, rounded to a whole number first. Both 1.5 and 2.5 are rounded
    /// to 2.
    /// </summary>
    public static void Mult(int[] array, float val)
    {
        int factor = (int)MathF.Round(val);
        for (int i = 0; i < array.Length; i++) array[i] *= factor;
    }

    public static void Add(int[] array, int val)
    {
        for (int i = 0; i < array.Length; i++) array[i] += val;
    }

    /// <summary>
    /// Replaces all click handlers of a button. The new handler receives <paramref name="parameter"/>.
    /// </summary>
    public static void SetHandler(ButtonOvi button, int parameter, Action<int> handler) =>
        button.ClickCallback = () => handler(parameter);

    /// <summary>
    /// Moves an object down the screen with the ground, by one frame. Returns false if it has left the screen.
    /// </summary>
    public static bool StayOnGround(Transform transform)
    {
        if (Game.PlayerM.useRelativeSpeed)
        {
            float distance = -Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime;
            transform.Translate(new Vector3(0, distance, 0));
        }
        return transform.Position.Y > Game.dummyDeath.Position.Y;
    }

    /// <summary>
    /// Does the same as <see cref="StayOnGround"/>, and returns the component to its pool when the object has left the
    /// screen.
    /// </summary>
    public static bool StayOnGround_PoolGeneric(Transform t, Component c, string poolEntryName)
    {
        bool isOnScreen = StayOnGround(t);
        if (!isOnScreen) Game.GenericDead(c, poolEntryName);
        return isOnScreen;
    }

    /// <summary>
    /// Converts a position in the game world to the position in the user interface that is at the same point of the
    /// screen.
    /// </summary>
    public static Vector3 WorldToOvi(Vector3 pos) => Camera.Main!.WorldToCamWorld(OviExtentions.UICamera, pos);

    /// <summary>Darkens the sprite of a locked or sold item. Each further call makes it darker.</summary>
    public static void DimSprite(Picture sprite) => sprite.Color *= new Color(0.4f, 0.4f, 0.4f);

    /// <summary>Enlarges an object and shrinks it back, in game time.</summary>
    public static IEnumerator<Wait> ScaleBounce(Transform transform, float scale, float growTime, float shrinkTime) =>
        RiseAndFall(t => transform.LocalScale = new Vector3(1 + scale * t), growTime, shrinkTime);

    public static IEnumerator<Wait> FlashWidgetAlpha(Widget sprite, float rate) =>
        RiseAndFall(t => sprite.Alpha = t, rate, rate);

    /// <summary>
    /// Changes a value from 0 to 1 and back to 0. The last frame of each direction may go slightly beyond 1 or 0.
    /// </summary>
    static IEnumerator<Wait> RiseAndFall(Action<float> setValue, float riseTime, float fallTime)
    {
        float t = 0;
        do
        {
            t += Game.Clock.deltaTime / riseTime;
            setValue(t);
            yield return Wait.Frame;
        }
        while (t < 1);

        while (t > 0)
        {
            t -= Game.Clock.deltaTime / fallTime;
            setValue(t);
            yield return Wait.Frame;
        }
    }

    public static IEnumerator<Wait> FadeOut(Widget widget, float duration)
    {
        float alpha = 1;
        while (alpha > 0)
        {
            alpha -= Game.Clock.deltaTime / duration;
            widget.Alpha = alpha;
            yield return Wait.Frame;
        }
    }

    /// <summary>Shows one sprite for a number of seconds, and then another one.</summary>
    public static IEnumerator<Wait> SwapSprite(Picture sprite, string finalName, string firstName, float seconds)
    {
        sprite.SpriteName = firstName;
        yield return Wait.Seconds(seconds);
        sprite.SpriteName = finalName;
    }
}
