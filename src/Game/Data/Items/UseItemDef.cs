namespace Tormalyn;

public class UseItemDef : BaseItemDef
{
    /// <summary>By <see cref="E.ItemProps"/>.</summary>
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

    /// <summary>The hero can carry no more of them.</summary>
    public bool isMaxed => GetQuantity() >= Game.GetAttrib(E.Attribs.MaxUseItems);
    public string FinalDesc => desc.Replace("[value]", $"[00ff00]{Invariant.Format(props[(int)E.ItemProps.value])}[-]");

    public override bool GetIsEquipped() => Hero.curUseItems.Contains(id);
    public override bool GetIsMaxed() => isMaxed;
}
