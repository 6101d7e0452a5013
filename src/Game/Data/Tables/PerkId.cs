namespace Tormalyn;

/// <summary>The perks that the rules and tests speak of, each called as its row in <see cref="PerkData"/> is.</summary>
public static class PerkId
{
    public const int HealthyHabits = 0;
}
