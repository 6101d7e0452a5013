namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="PerkData"/>, named after the rows.</summary>
public static class PerkId
{
    public const int HealthyHabits = 0;
}
