namespace Tormalyn;

/// <summary>Base class for everything that the hero can own. The id is the index in the item's table.</summary>
public abstract class BaseItemDef
{
    public int id = -1;
    public string name = "Name", desc = "Desc";
    public int cost;

    /// <summary>One of the values of <see cref="CostType"/>.</summary>
    public int costType;
    public int sortVal;
    public int reqLevel = -1, reqLegendLevel = -1, specialUnlockID = -1;
    public bool enabled = true;
    public E.ShopItemTypes itemType;
    public bool hiddenUntilOwned;
    public string? unlockMessage;

    /// <summary>The current hero. His data contains what he owns and uses.</summary>
    protected static PlayerDef Hero => PlayerManager.CurPlayer;

    public virtual bool GetIsOwned() => false;
    public virtual bool GetIsEquipped() => false;
    public virtual bool GetIsMaxed() => false;
    public virtual bool CanBeBought() => !GetIsMaxed() && GetIsUnlocked();

    /// <summary>Returns the price of the next level.</summary>
    public virtual int GetCost() => cost;

    public E.Currency GetCurrency() => costType == CostType.Epic ? E.Currency.Epic : E.Currency.Gold;

    /// <summary>True for gifts that the player gets for visiting one of the developers' web pages.</summary>
    public bool IsGift() => costType is CostType.LikeUs or CostType.Follow;

    public bool GetIsUnlocked()
    {
        if (specialUnlockID != -1 && Hero.specialUnlocks[specialUnlockID] != 1) return false;
        if (Hero.level < reqLevel) return false;
        if (costType == CostType.Epic && !Hero.KeyItemInfo.IsOn(KeyItemId.EpicKey)) return false;

        return reqLegendLevel == -1 || Hero.LegendInfo.legendLevel >= reqLegendLevel;
    }
}
