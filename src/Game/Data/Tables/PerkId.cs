namespace Tormalyn;

/// <summary>Names for ids in <see cref="PerkData"/>. Each name is that of the row.</summary>
public static class PerkId
{
    public const int HealthyHabits = 0;
}
