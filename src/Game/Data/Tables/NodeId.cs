/*
 * Names some of the map nodes, so each number must equal the node's index in mapData.
 */
namespace Tormalyn;

/// <summary>Names for ids in <see cref="MapNodeData"/>.</summary>
public static class NodeId
{
    public const int
        ClassicArena = 0, VellsHouse = 1, FirstStage = 2, GoblinHorde = 46, BatBattalion = 47, OozeArmy = 48,
        SwampStomp = 49, CastleCrusade = 50, LichsLegion = 51, Archery = 53, GoblinHillsShop = 59, DailyDungeon = 68;
}
