namespace Tormalyn;

/// <summary>What a pickup gives, and the chance in percent that it comes as a better one.</summary>
public class CollectItemDef(E.CollectItemTypes itemType, float value, int upgradeChance)
{
    public E.CollectItemTypes itemType = itemType;
    public float value = value;
    public int upgradeChance = upgradeChance;
}
