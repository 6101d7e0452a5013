namespace Tormalyn;

/// <summary>The indexes of <see cref="PlayerDef.metricTrackers"/>, which counts actions of the hero.</summary>
public static class MetricId
{
    public const int
        AdForItem = 0, AdForRevive = 1, AdForGold = 2, GoblinKingKilled = 3, MoBatKilled = 4, OozeQueenKilled = 5,
        SwampMonsterKilled = 6, DemonKnightKilled = 7, LichKilled = 8, SkillPointPotBought = 9, AdForPetOrb = 10,
        AdForTickets = 11;
}
