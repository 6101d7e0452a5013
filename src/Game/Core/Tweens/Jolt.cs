namespace Tormalyn;

/// Shakes something back and forth at random, ever less, until it is as it was.
/// The first frame has the full strength: some shakes have no other.
public static class Jolt
{
    /// In units of the world, wherever it hangs.
    public static IEnumerator<Wait> Position(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.Position;
        for (var (way, strength) = (new Progress(seconds), 1f); way.Advance() && trans.Exists(); strength = 1 - way.Share)
        {
            trans.Position = start + Around(amount) * strength;
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.Position = start;
    }

    public static IEnumerator<Wait> Scale(Transform trans, Vector3 amount, float seconds)
    {
        var start = trans.LocalScale;
        for (var (way, strength) = (new Progress(seconds), 1f); way.Advance() && trans.Exists(); strength = 1 - way.Share)
        {
            trans.LocalScale = start + Around(amount) * strength;
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalScale = start;
    }

    /// Swings it about its upright axis.
    public static IEnumerator<Wait> Swing(Transform trans, float degrees, float seconds)
    {
        const float turns = 2;
        var start = trans.LocalRotation;
        for (var way = new Progress(seconds); way.Advance() && trans.Exists();)
        {
            trans.LocalRotation = start * Rotations.FromDegrees(0, degrees * MathF.Sin(way.Share * turns * MathF.Tau) * (1 - way.Share), 0);
            yield return Wait.Frame;
        }
        if (trans.Exists()) trans.LocalRotation = start;
    }

    static Vector3 Around(Vector3 amount) => new Vector3(ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1(), ZelkRandom.Neg1To1()) * amount;
}
