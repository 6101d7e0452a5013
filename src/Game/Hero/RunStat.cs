namespace Tormalyn;

/// <summary>
/// Indexes into the hero's <see cref="PlayerManager.runStats"/> and <see cref="PlayerManager.areaStats"/>. Index 0 is
/// the distance in <see cref="PlayerManager.runStats"/> and the time in <see cref="PlayerManager.areaStats"/>.
/// </summary>
public static class RunStat
{
    public const int Distance = 0, Time = 0, Kills = 1, Gold = 2, Epic = 3, Count = 4;
}
