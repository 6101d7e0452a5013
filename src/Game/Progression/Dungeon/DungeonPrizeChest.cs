namespace Tormalyn;

/// A chest on the road of the daily dungeon. Whoever touches it is told what he has won.
public class DungeonPrizeChest : Component
{
    public int prizeId;
    public bool isFinalPrize, rewarded;

    /// Out of the pool it is an ordinary chest, until it is given a prize.
    protected override void OnEnable() => rewarded = true;

    public void Init(int prizeId, bool isFinalPrize) => (this.prizeId, this.isFinalPrize, rewarded) = (prizeId, isFinalPrize, false);

    protected override void OnEnter(Collider other)
    {
        if (rewarded || other.Tag != "Player") return;
        rewarded = true;
        if (isFinalPrize) PopupManager.ShowDungeonPopup(DungeonPopupType.Final);
        else PopupManager.ShowDungeonPrizePopup(prizeId, firstPrize: false);
    }
}
