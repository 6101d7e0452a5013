namespace Tormalyn;

/// The perks that the rules and tests speak of, each called as its row in `PerkData` is.
public static class PerkId
{
    public const int HealthyHabits = 0;
}
