namespace Tormalyn;

/// <summary>Something that grows, stays for a while and fades again, in the time of the game.</summary>
struct FadeInOut(float rise, float hold)
{
    float passed;

    public readonly bool HasEnded => passed >= 2 * rise + hold;

    /// <summary>From 0 to 1 and back.</summary>
    public readonly float Strength => rise <= 0 ? HasEnded ? 0 : 1 : Math.Clamp(MathF.Min(passed, 2 * rise + hold - passed) / rise, 0, 1);

    public void Step(float seconds) => passed += seconds;
}
