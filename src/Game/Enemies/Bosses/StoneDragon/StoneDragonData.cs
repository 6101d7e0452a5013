namespace Tormalyn;

/// <summary>
/// The movement paths of the Stone Dragon's states, and the relative chances of these states in each phase. The order
/// of the chances is: move, attack, second attack, ranged attack.
/// </summary>
public sealed class StoneDragonData
{
    public int[] phase1Weights = new int[4], phase2Weights = new int[4];
    public int[] phase3Weights = new int[4], phase4Weights = new int[4];
    public List<BossMoveCoord> normalMoveCoords = [], attack1MoveCoord = [];
    public List<BossMoveCoord> attack2MoveCoord = [], rangeAttackMoveCoord = [];
}
