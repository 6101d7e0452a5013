namespace Tormalyn;

/// <summary>
/// Shakes something back and forth at random, ever less, until it is as it was. The first frame has the full strength:
/// some shakes have no other.
/// </summary>
public static class RandomShake
{
    /// <summary>In units of the world, wherever it hangs.</summary>
    public static IEnumerator<Wait> ShakePosition(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.Position;
        for (var (way, strength) = (new TweenProgress(seconds), 1f); way.Advance() && trans.Exists(); strength = 1 - way.Fraction)
        {
            trans.Position = start + Around(amount) * strength;
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.Position = start;
    }

    public static IEnumerator<Wait> ShakeScale(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.LocalScale;
        for (var (way, strength) = (new TweenProgress(seconds), 1f); way.Advance() && trans.Exists(); strength = 1 - way.Fraction)
        {
            trans.LocalScale = start + Around(amount) * strength;
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalScale = start;
    }

    /// <summary>Swings it about its upright axis.</summary>
    public static IEnumerator<Wait> SwingAroundY(Transform trans, float degrees, float seconds)
    {
        const float turns = 2;
        var start = trans.LocalRotation;
        for (var way = new TweenProgress(seconds); way.Advance() && trans.Exists();)
        {
            trans.LocalRotation = start * Rotations.FromDegrees(0, degrees * MathF.Sin(way.Fraction * turns * MathF.Tau) * (1 - way.Fraction), 0);
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalRotation = start;
    }

    static Vector3 Around(Vector3 amount) => new Vector3(ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1()) * amount;
}
