/*
 * Combines a spell's fixed data with the level saved for the hero under its id, which decides
 * whether it is owned or maxed and what it costs.
 */
namespace Tormalyn;

/// <summary>A spell that the hero can learn.</summary>
public class SpellDef : BaseItemDef
{
    public int maxLevel = 5;
    public string nextText = "Upgrade does this...";
    public E.SpellMaterials material = E.SpellMaterials.None;
    public int magicCost = 1;
    public float cooldown = 1;
    public int[] costLevels = [100, 250, 500];

    /// <summary>Five values for each level. Their meaning depends on the spell.</summary>
    public float[] value1 = new float[10], value2 = new float[10], value3 = new float[10];
    public float[] value4 = new float[10], value5 = new float[10];

    const int grimoireExtraLevels = 5;

    public SpellDef() => itemType = E.ShopItemTypes.Spell;

    public int GetLevel() => Hero.ownedSpells[id];

    public int GetMaxLevel()
    {
        // The key item must be switched on, not just owned. The default limit of 5 then becomes
        // 10, the length of the value arrays.
        bool hasGrimoire = Hero.KeyItemInfo.IsOn(KeyItemId.AncientGrimoire);
        return hasGrimoire ? maxLevel + grimoireExtraLevels : maxLevel;
    }

    public override bool GetIsOwned() => GetLevel() > 0;
    public override bool GetIsEquipped() => Hero.curSpells.Contains(id);
    /// <summary>
    /// A level of 7 reached with the grimoire exceeds the limit of 5 once that is switched off,
    /// hence &gt;=.
    /// </summary>
    public override bool GetIsMaxed() => GetLevel() >= GetMaxLevel();
    /// <summary>
    /// The current level is the index, so an unlearned spell costs entry 0, by default 100.
    /// </summary>
    public override int GetCost() => costLevels[GetLevel()];
}
