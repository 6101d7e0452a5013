namespace Tormalyn;

/// The places in the hero's `runStats` and `areaStats`. The first is the distance for a run and the time for an area.
public static class RunStat
{
    public const int Distance = 0, Time = 0, Kills = 1, Gold = 2, Epic = 3;
}
