namespace Tormalyn;

/// <summary>Constants for the ids in <see cref="PerkData"/>, with the names of the rows.</summary>
public static class PerkId
{
    public const int HealthyHabits = 0;
}
