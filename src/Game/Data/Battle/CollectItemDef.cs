namespace Tormalyn;

/// <summary>The reward of a pickup, and the chance in percent that a better pickup appears instead.</summary>
public class CollectItemDef(E.CollectItemTypes itemType, float value, int upgradeChance)
{
    public E.CollectItemTypes itemType = itemType;
    public float value = value;
    public int upgradeChance = upgradeChance;
}
