namespace Tormalyn;

/// <summary>A chest on the road of the daily dungeon. Whoever touches it is told what he has won.</summary>
public class DungeonPrizeChest : Component
{
    public int prizeId;
    public bool isFinalPrize, rewarded;

    /// <summary>Out of the pool it is an ordinary chest, until it is given a prize.</summary>
    protected override void OnEnable() => rewarded = true;

    public void Init(int prizeId, bool isFinalPrize) => (this.prizeId, this.isFinalPrize, rewarded) = (prizeId, isFinalPrize, false);

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Player") Tell();
    }

    /// <summary>
    /// The prize is his already, so he is told as well when a boss, the resting place or the run's end clears the road.
    /// </summary>
    protected override void OnDisable() => Tell();

    void Tell()
    {
        if (!rewarded && Game.Instance.Exists()) Game.StartCR(TellWhenSeen(prizeId, isFinalPrize));
        rewarded = true;
    }

    /// <summary>Its pause would hold the curtain where it is.</summary>
    static IEnumerator<Wait> TellWhenSeen(int prizeId, bool isFinalPrize)
    {
        do yield return Wait.Frame;
        while (Game.UI.uiFader.sprite.Color.A > 0 || Game.UI.screenWipe!.IsActive);
        if (isFinalPrize) PopupManager.ShowDungeonPopup(DungeonPopupType.Final);
        else PopupManager.ShowDungeonPrizePopup(prizeId, firstPrize: false);
    }
}
