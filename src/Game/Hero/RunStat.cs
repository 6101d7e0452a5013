namespace Tormalyn;

/// <summary>
/// Indexes into the hero's <c>runStats</c> and <c>areaStats</c>. Index 0 is the distance in
/// <c>runStats</c> and the time in <c>areaStats</c>.
/// </summary>
public static class RunStat
{
    public const int Distance = 0, Time = 0, Kills = 1, Gold = 2, Epic = 3;
}
