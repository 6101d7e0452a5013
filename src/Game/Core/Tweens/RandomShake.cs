namespace Tormalyn;

/// <summary>
/// Shakes an object at random, weaker and weaker, and then restores its original state. The first frame always has the
/// full strength, since some shakes last for only one frame.
/// </summary>
public static class RandomShake
{
    /// <summary>Shakes the world position of an object by up to <paramref name="amount"/> in each direction.</summary>
    public static IEnumerator<Wait> ShakePosition(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.Position;
        float strength = 1;
        var progress = new TweenProgress(seconds);
        while (progress.Advance() && trans.Exists())
        {
            trans.Position = start + GetRandomOffset(amount) * strength;
            yield return Wait.Frame;
            strength = 1 - progress.Fraction;
        }
        if (trans.Exists()) trans.Position = start;
    }

    public static IEnumerator<Wait> ShakeScale(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.LocalScale;
        float strength = 1;
        var progress = new TweenProgress(seconds);
        while (progress.Advance() && trans.Exists())
        {
            trans.LocalScale = start + GetRandomOffset(amount) * strength;
            yield return Wait.Frame;
            strength = 1 - progress.Fraction;
        }
        if (trans.Exists()) trans.LocalScale = start;
    }

    /// <summary>Swings an object around its vertical axis, like a sign in the wind.</summary>
    public static IEnumerator<Wait> SwingAroundY(Transform trans, float degrees, float seconds)
    {
        const float swingCount = 2;
        var start = trans.LocalRotation;
        for (var progress = new TweenProgress(seconds); progress.Advance() && trans.Exists();)
        {
            float swing = MathF.Sin(progress.Fraction * swingCount * MathF.Tau);
            float strength = 1 - progress.Fraction;
            trans.LocalRotation = start * Rotations.FromDegrees(0, degrees * swing * strength, 0);
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalRotation = start;
    }

    static Vector3 GetRandomOffset(Vector3 amount) =>
        new Vector3(ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1()) * amount;
}
