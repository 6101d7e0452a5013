namespace Tormalyn;

/// <summary>
/// An item that permanently changes the rules of the game for a hero, for example by unlocking pets. The player can
/// switch some of them off.
/// </summary>
public class KeyItemDef : BaseItemDef
{
    /// <summary>The price and the effect of each level.</summary>
    public int[] costLevels, values;
    public bool canToggle, isBought;
    public string findText = "You haven't found this item yet", upgradeText = "";
    public bool shouldShowTip = true;
    public float[] attribs = new float[GameDetails.attribCount];

    public KeyItemDef(int id, string name, string desc, int[] values, int[] costLevels, int costType, int reqLevel)
    {
        this.id = id;
        this.name = name;
        this.desc = desc;
        this.values = values;
        this.costLevels = costLevels;
        this.costType = costType;
        this.reqLevel = reqLevel;
        cost = costLevels[0];
        itemType = E.ShopItemTypes.KeyItem;
    }

    /// <summary>Returns one of the values of <see cref="KeyItemStatus"/>.</summary>
    public int GetStatus() => Hero.KeyItemInfo.keyItems[id];
    public void SetStatus(int status) => Hero.KeyItemInfo.keyItems[id] = status;

    public int GetLevel() => Hero.KeyItemInfo.keyItemLevels[id];
    public bool GetIsMaxLevel() => GetLevel() + 1 == values.Length;

    /// <summary>Returns the effect at the current level. Levels without a value use that of the first level.</summary>
    public int GetValue()
    {
        int level = GetLevel();
        bool hasOwnValue = level > 0 && level < values.Length;
        return values[hasOwnValue ? level : 0];
    }

    public override bool GetIsOwned() => GetStatus() > 0;
    public override bool GetIsEquipped() => GetStatus() == KeyItemStatus.On;
    public override bool GetIsMaxed() => GetIsMaxLevel();
}
