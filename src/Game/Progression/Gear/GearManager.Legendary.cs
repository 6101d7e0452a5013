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
    /// Returns an attribute of legendary gear at its current level. The main attributes have their defined value at
    /// level 1, and some of them keep growing from there. All other attributes reach their defined value at the maximum
    /// level.
    /// </summary>
    public float GetLegendaryGearAttribValue(E.Attribs attrib, GearDef gear)
    {
        // Indexes of nextLevelIncrements: the first increment is for damage or defense, the second one for health.
        const int damageOrDefenseIndex = 0;
        const int healthIndex = 1;

        gear.TryGetValue(attrib, out float value);
        float level = Hero.legendaryGearLevels[gear.id];
        return (gear.gearType, attrib) switch
        {
            (E.GearTypes.Weapon, E.Attribs.Damage) => value + GetGrowth(damageOrDefenseIndex),
            (E.GearTypes.Weapon, E.Attribs.AtkRate or E.Attribs.Range) => value,
            (E.GearTypes.Armor, E.Attribs.MaxHP) => value + GetGrowth(healthIndex),
            (E.GearTypes.Armor, E.Attribs.Defense) => value + GetGrowth(damageOrDefenseIndex),
            (E.GearTypes.Armor, E.Attribs.MoveSpeedMax) => value,
            (E.GearTypes.Weapon or E.GearTypes.Armor or E.GearTypes.Accessory, _) => value / maxLegendaryLevel * level,
            _ => value,
        };

        float GetGrowth(int incrementIndex) => (gear.nextLevelIncrements?[incrementIndex] ?? 0) * (level - 1);
    }
}
