namespace Tormalyn;

/// <summary>An item that the hero can use during a run, such as a potion.</summary>
public class UseItemDef : BaseItemDef
{
    /// <summary>Values indexed by <see cref="E.ItemProps"/>.</summary>
    public float[] props = new float[5];
    public float[]? values;
    public string useFXPrefab = "";
    public bool canBeDuped = true;

    public UseItemDef() => itemType = E.ShopItemTypes.Item;

    public void SetProps(float lootLevel, float cost, float cooldown, float value, float duration)
    {
        props = [lootLevel, cost, cooldown, value, duration];
        this.cost = (int)cost;
    }

    public int GetQuantity() => Hero.ownedUseItems[id];

    /// <summary>True if the hero can't carry more of these items.</summary>
    public bool isMaxed => GetQuantity() >= Game.GetAttrib(E.Attribs.MaxUseItems);
    public string FinalDesc => desc.Replace("[value]", $"[00ff00]{Invariant.Format(props[(int)E.ItemProps.value])}[-]");

    public override bool GetIsEquipped() => Hero.curUseItems.Contains(id);
    public override bool GetIsMaxed() => isMaxed;
}
