namespace Tormalyn;

/// What screens and things on the ground have in common.
public static partial class TYUtils
{
    public static int Sum(int[] array) => array.Sum();
    public static float Sum(float[] array) => array.Sum();

    /// Whole times only: 1.5 doubles, and so does 2.5.
    public static void Mult(int[] array, float val)
    {
        int times = (int)MathF.Round(val);
        for (int i = 0; i < array.Length; i++) array[i] *= times;
    }

    public static void Add(int[] array, int val)
    {
        for (int i = 0; i < array.Length; i++) array[i] += val;
    }

    /// Moves with the world. False once it has fallen below the last line.
    public static bool StayOnGround(Transform transform)
    {
        if (Game.PlayerM.useRelativeSpeed) transform.Translate(new Vector3(0, -Game.PlayerM.RelativeSpeed * Game.Clock.deltaTime, 0));
        return transform.Position.Y > Game.dummyDeath.Position.Y;
    }

    /// The same, and there it goes back into its pool.
    public static bool StayOnGround_PoolGeneric(Transform t, Component c, string poolEntryName)
    {
        bool isThere = StayOnGround(t);
        if (!isThere) Game.GenericDead(c, poolEntryName);
        return isThere;
    }
}
