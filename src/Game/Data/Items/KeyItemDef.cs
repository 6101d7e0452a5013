namespace Tormalyn;

/// A find that changes the rules for good. Some can be switched off.
public partial class KeyItemDef : BaseItemDef
{
    /// The price and the effect of each level.
    public int[] costLevels, values;
    public bool canToggle, isBought;
    public string findText = "You haven't found this item yet", upgradeText = "";
    public bool shouldShowTip = true;
    public float[] attribs = new float[GameDetails.attribCount];

    public KeyItemDef(int id, string name, string desc, int[] values, int[] costLevels, int costType, int reqLevel)
    {
        (this.id, this.name, this.desc, this.values, this.costLevels) = (id, name, desc, values, costLevels);
        (this.costType, this.reqLevel, cost) = (costType, reqLevel, costLevels[0]);
        itemType = E.ShopItemTypes.KeyItem;
    }
}
