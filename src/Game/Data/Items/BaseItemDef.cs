namespace Tormalyn;

/// <summary>What everything has that the hero can own. A row's id is its place in its table.</summary>
public abstract class BaseItemDef
{
    public int id = -1;
    public string name = "Name", desc = "Desc";
    public int cost;

    /// <summary>One of <see cref="CostType"/>.</summary>
    public int costType;
    public int sortVal;
    public int reqLevel = -1, reqLegendLevel = -1, specialUnlockID = -1;
    public bool enabled = true;
    public E.ShopItemTypes itemType;
    public bool hiddenUntilOwned;
    public string? unlockMessage;

    /// <summary>The hero who is playing. What he has of an item is kept with him.</summary>
    protected static PlayerDef Hero => PlayerManager.CurPlayer;

    public virtual bool GetIsOwned() => false;
    public virtual bool GetIsEquipped() => false;
    public virtual bool GetIsMaxed() => false;
    public virtual bool CanBeBought() => !GetIsMaxed() && GetIsUnlocked();

    /// <summary>The price of the next step.</summary>
    public virtual int GetCost() => cost;

    public E.Currency GetCurrency() => costType == CostType.Epic ? E.Currency.Epic : E.Currency.Gold;
    public bool IsGift() => costType is CostType.LikeUs or CostType.Follow;

    public bool GetIsUnlocked() =>
        (specialUnlockID == -1 || Hero.specialUnlocks[specialUnlockID] == 1)
        && Hero.level >= reqLevel
        && (costType != CostType.Epic || Hero.KeyItemInfo.IsOn(KeyItemId.EpicKey))
        && (reqLegendLevel == -1 || Hero.LegendInfo.legendLevel >= reqLegendLevel);
}
