namespace Tormalyn;

/// <summary>
/// How often the dragon moves, strikes, sweeps and spits in each phase, and the places from which it does so.
/// </summary>
public sealed class StoneDragonData
{
    public int[] phase1Weights = new int[4], phase2Weights = new int[4], phase3Weights = new int[4], phase4Weights = new int[4];
    public List<BossMoveCoord> normalMoveCoords = [], attack1MoveCoord = [], attack2MoveCoord = [], rangeAttackMoveCoord = [];
}
