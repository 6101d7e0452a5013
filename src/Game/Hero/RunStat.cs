namespace Tormalyn;

/// Indexes into the hero's `runStats` and `areaStats`.
/// Index 0 is the distance in `runStats` and the time in `areaStats`.
public static class RunStat
{
    public const int Distance = 0, Time = 0, Kills = 1, Gold = 2, Epic = 3;
}
