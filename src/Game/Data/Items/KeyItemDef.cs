namespace Tormalyn;

/// <summary>A find that changes the rules for good. Some can be switched off.</summary>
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
        (this.id, this.name, this.desc, this.values, this.costLevels) = (id, name, desc, values, costLevels);
        (this.costType, this.reqLevel, cost) = (costType, reqLevel, costLevels[0]);
        itemType = E.ShopItemTypes.KeyItem;
    }

    /// <summary>A <see cref="KeyItemStatus"/>.</summary>
    public int GetStatus() => Hero.KeyItemInfo.keyItems[id];
    public void SetStatus(int status) => Hero.KeyItemInfo.keyItems[id] = status;

    public int GetLevel() => Hero.KeyItemInfo.keyItemLevels[id];
    public bool GetIsMaxLevel() => GetLevel() + 1 == values.Length;

    /// <summary>A level without a value of its own has that of the first.</summary>
    public int GetValue() => GetLevel() is var level && level > 0 && level < values.Length ? values[level] : values[0];

    public override bool GetIsOwned() => GetStatus() > 0;
    public override bool GetIsEquipped() => GetStatus() == KeyItemStatus.On;
    public override bool GetIsMaxed() => GetIsMaxLevel();
}
