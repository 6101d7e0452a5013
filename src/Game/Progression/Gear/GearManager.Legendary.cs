namespace Tormalyn;

/// <summary>Legendary gear grows with every further piece of it that the hero gets.</summary>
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
    /// What a piece is made for is there at the first level and grows by steps. Everything else is whole only at the
    /// last.
    /// </summary>
    public float GetLegendaryGearAttribValue(E.Attribs attrib, GearDef gear)
    {
        if (!gear.TryGetValue(attrib, out float value)) value = 0;
        float level = Hero.legendaryGearLevels[gear.id];
        return (gear.gearType, attrib) switch
        {
            (E.GearTypes.Weapon, E.Attribs.Damage) => value + Step(0),
            (E.GearTypes.Weapon, E.Attribs.AtkRate or E.Attribs.Range) => value,
            (E.GearTypes.Armor, E.Attribs.MaxHP) => value + Step(1),
            (E.GearTypes.Armor, E.Attribs.Defense) => value + Step(0),
            (E.GearTypes.Armor, E.Attribs.MoveSpeedMax) => value,
            (E.GearTypes.Weapon or E.GearTypes.Armor or E.GearTypes.Accessory, _) => value / maxLegendaryLevel * level,
            _ => value,
        };

        float Step(int which) => (gear.nextLevelIncrements?[which] ?? 0) * (level - 1);
    }
}
