namespace Tormalyn;

/// Whatever stands on the road: an enemy, a boss, an obstacle or a pickup.
public partial class BattleObject : Component
{
    /// Its own copy of the row that it was made from.
    public BattleObjectDef definition;
}
