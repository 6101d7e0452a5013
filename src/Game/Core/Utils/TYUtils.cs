namespace Tormalyn;

/// <summary>What screens and things on the ground have in common.</summary>
public static partial class TYUtils
{
    public static int Sum(int[] array) => array.Sum();
    public static float Sum(float[] array) => array.Sum();

    /// <summary>Whole times only: 1.5 doubles, and so does 2.5.</summary>
    public static void Mult(int[] array, float val)
    {
        int times = (int)MathF.Round(val);
        for (int i = 0; i < array.Length; i++) array[i] *= times;
    }

    public static void Add(int[] array, int val)
    {
        for (int i = 0; i < array.Length; i++) array[i] += val;
    }

    /// <summary>From now on a click calls the handler with this number, and nothing else.</summary>
    public static void SetHandler(ButtonOvi button, int parameter, Action<int> handler) => button.ClickCallback = () => handler(parameter);

    /// <summary>Moves with the world. False once it has fallen below the last line.</summary>
    public static bool StayOnGround(Transform transform)
    {
        if (Game.PlayerM.useRelativeSpeed) transform.Translate(new Vector3(0, -Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime, 0));
        return transform.Position.Y > Game.dummyDeath.Position.Y;
    }

    /// <summary>The same, and there it goes back into its pool.</summary>
    public static bool StayOnGround_PoolGeneric(Transform t, Component c, string poolEntryName)
    {
        bool isThere = StayOnGround(t);
        if (!isThere) Game.GenericDead(c, poolEntryName);
        return isThere;
    }

    /// <summary>Where the interface has to draw what belongs to a place in the world.</summary>
    public static Vector3 WorldToOvi(Vector3 pos) => Camera.Main!.WorldToCamWorld(OviExtentions.UICamera, pos);

    /// <summary>For what is locked or bought. Each call dims it further.</summary>
    public static void DimSprite(Picture sprite) => sprite.Color *= new Color(0.4f, 0.4f, 0.4f);

    /// <summary>Up and back in the game's time.</summary>
    public static IEnumerator<Wait> ScaleBounce(Transform transform, float scale, float growTime, float shrinkTime) =>
        UpAndBack(t => transform.LocalScale = new Vector3(1 + scale * t), growTime, shrinkTime);

    public static IEnumerator<Wait> FlashWidgetAlpha(Widget sprite, float rate) => UpAndBack(t => sprite.Alpha = t, rate, rate);

    /// <summary>The last step each way may go a little too far.</summary>
    static IEnumerator<Wait> UpAndBack(Action<float> set, float upTime, float backTime)
    {
        float t = 0;
        do
        {
            set(t += Game.Clock.deltaTime / upTime);
            yield return Wait.Frame;
        }
        while (t < 1);
        while (t > 0)
        {
            set(t -= Game.Clock.deltaTime / backTime);
            yield return Wait.Frame;
        }
    }

    public static IEnumerator<Wait> FadeOut(Widget widget, float duration)
    {
        for (float t = 1; t > 0;)
        {
            widget.Alpha = t -= Game.Clock.deltaTime / duration;
            yield return Wait.Frame;
        }
    }

    /// <summary>Shows one picture for a moment and then another.</summary>
    public static IEnumerator<Wait> SwapSprite(Picture sprite, string finalName, string firstName, float seconds)
    {
        sprite.SpriteName = firstName;
        yield return Wait.Seconds(seconds);
        sprite.SpriteName = finalName;
    }
}
