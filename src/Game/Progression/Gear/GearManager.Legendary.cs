namespace Tormalyn;

/// <summary>Levels up legendary gear. It gains a level each time the hero finds it again.</summary>
public partial class GearManager
{
    public const int maxLegendaryLevel = 10;

    public void UpgradeLegendaryGear(int id)
    {
        Hero.ownedGear[id] = true;
        if (Hero.legendaryGearLevels[id] < maxLegendaryLevel) Hero.legendaryGearLevels[id]++;
    }

    public void DowngradeLegendaryGear(int id)
    {
        if (Hero.legendaryGearLevels[id] <= 0) Hero.ownedGear[id] = false;
        else Hero.legendaryGearLevels[id]--;
    }

    /// <summary>
    /// Returns an attribute of legendary gear at its current level. The main attributes have their full value at level
    /// 1, and some of them grow with each level. All other attributes reach their full value at the maximum level.
    /// </summary>
    public float GetLegendaryGearAttribValue(E.Attribs attrib, GearDef gear)
    {
        gear.TryGetValue(attrib, out float value);
        float level = Hero.legendaryGearLevels[gear.id];
        return (gear.gearType, attrib) switch
        {
            (E.GearTypes.Weapon, E.Attribs.Damage) => value + GetGrowth(0),
            (E.GearTypes.Weapon, E.Attribs.AtkRate or E.Attribs.Range) => value,
            (E.GearTypes.Armor, E.Attribs.MaxHP) => value + GetGrowth(1),
            (E.GearTypes.Armor, E.Attribs.Defense) => value + GetGrowth(0),
            (E.GearTypes.Armor, E.Attribs.MoveSpeedMax) => value,
            (E.GearTypes.Weapon or E.GearTypes.Armor or E.GearTypes.Accessory, _) => value / maxLegendaryLevel * level,
            _ => value,
        };

        float GetGrowth(int incrementIndex) => (gear.nextLevelIncrements?[incrementIndex] ?? 0) * (level - 1);
    }
}
