namespace Tormalyn;

/// What everything has that the hero can own. A row's id is its place in its table.
public abstract partial class BaseItemDef
{
    public int id = -1;
    public string name = "Name", desc = "Desc";
    public int cost;

    /// 0 gold, 1 Dozu Voded, -1 not for sale. 2 and 4 are gifts for a visit to the makers' pages.
    public int costType;
    public int sortVal;
    public int reqLevel = -1, reqLegendLevel = -1, specialUnlockID = -1;
    public bool enabled = true;
    public E.ShopItemTypes itemType;
    public bool hiddenUntilOwned;
    public string? unlockMessage;
}
