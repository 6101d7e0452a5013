namespace Tormalyn;

/// <summary>
/// Generates random items that suit the hero's level. The game doesn't use them yet: heroes find ordinary items through
/// <see cref="LootDrops"/> and <see cref="LootChestManager"/>.
/// </summary>
public static class Inventory
{
    const int maxLevel = 100;

    /// <summary>The weight of each <see cref="Rarity"/>, from basic to legendary.</summary>
    public static readonly int[] RarityChance = [10, 8, 4, 3, 2];

    static GearData Gear => Game.Data.gear;

    public static Rarity GetRarity() => (Rarity)ZelkRand.Weights(RarityChance);

    /// <summary>Returns the possible levels of random items.</summary>
    /// <param name="levRange">Maximum difference from the hero's level.</param>
    public static (int Min, int Max) GetLevelRange(int levRange)
    {
        int heroLevel = PlayerManager.CurPlayer.level;
        int min = Math.Clamp(heroLevel - levRange, 1, maxLevel);
        int max = Math.Min(maxLevel, heroLevel + levRange);
        return (min, max);
    }

    /// <summary>Generates a random item of a random type.</summary>
    /// <param name="levRange">Maximum difference from the hero's level.</param>
    public static InvItem GenRandItem(int levRange)
    {
        var type = (InvItemType)Rng.Range(0, (int)InvItemType.GearOrb);
        return GenRandItem(levRange, type);
    }

    /// <summary>Generates a random item of a certain type.</summary>
    /// <param name="levRange">Maximum difference from the hero's level.</param>
    public static InvItem GenRandItem(int levRange, InvItemType type)
    {
        var rarity = GetRarity();
        switch (type)
        {
            case InvItemType.Gear:
                var gear = ZelkUtils.RandomElement(Gear.gearData);
                return GenerateGear(levRange, rarity, gear.gearType, gear.id);
            case InvItemType.Spell:
                var spell = ZelkUtils.RandomElement(Game.Data.spells.spellData);
                return GenerateSpell(levRange, rarity, spell.id);
            default:
                var useItem = ZelkUtils.RandomElement(Game.Data.useItems.useItemData);
                return GenerateUseItem(levRange, rarity, useItem.id);
        }
    }

    public static InvItem GenerateGear(int levRange, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, GetLevelRange(levRange), rarity, gearType, gearId);

    /// <summary>Generates a spell. The id is ignored, so the item only has a type and a level.</summary>
    public static InvItem GenerateSpell(int levRange, Rarity rarity, int id) =>
        GenerateItemInternal(InvItemType.Spell, GetLevelRange(levRange), rarity);

    /// <summary>Generates a consumable. The id is ignored, so the item only has a type and a level.</summary>
    public static InvItem GenerateUseItem(int levRange, Rarity rarity, int id) =>
        GenerateItemInternal(InvItemType.Item, GetLevelRange(levRange), rarity);

    public static InvItem GenerateGearOfLevel(int level, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, (level, level + 1), rarity, gearType, gearId);

    /// <summary>Generates gear without a special name and without special attributes.</summary>
    public static InvItem GenerateLegacyGear(int level, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, (level, level + 1), rarity, gearType, gearId, isLegacy: true);

    /// <summary>Generates an item for each piece of gear that the hero owns. Doesn't change his gear.</summary>
    public static List<InvItem> MigrateExisting(PlayerDef player)
    {
        List<InvItem> items = [];
        foreach (var gear in Gear.gearData)
        {
            if (!player.ownedGear[gear.id]) continue;
            var item = GenerateLegacyGear(1, Rarity.Any, gear.gearType, gear.id);
            item.name = gear.name + " *Legacy*";
            items.Add(item);
        }
        return items;
    }

    static InvItem GenerateItemInternal(
        InvItemType type, (int Min, int Max) levels, Rarity rarity, E.GearTypes gearType = E.GearTypes.None,
        int gearId = -1, bool isLegacy = false)
    {
        if (rarity == Rarity.Any) rarity = GetRarity();
        var item = new InvItem { type = type, level = ZelkRandom.RangeInclusive(levels.Min, levels.Max) };
        if (type != InvItemType.Gear) return item;

        var gear = gearId != -1 ? Gear.gearData[gearId] : GetRandomGear(gearType);
        item.rarity = rarity;
        item.baseDefId = gear.id;
        item.gearType = gear.gearType;
        foreach (var attrib in gear.attribsD.Keys) item.normalizedMod[attrib] = Rng.NextFraction();
        if (!isLegacy) AddNameAndSpecialAttribs(item, gear);
        return item;
    }

    static GearDef GetRandomGear(E.GearTypes type)
    {
        if (type == E.GearTypes.None) return ZelkUtils.RandomElement(Gear.gearData);
        return ZelkUtils.RandomElement(Array.FindAll(Gear.gearData, gear => gear.gearType == type));
    }

    /// <summary>
    /// Adds one special attribute to magic gear and two to rare gear. Their names become part of the gear's name.
    /// </summary>
    static void AddNameAndSpecialAttribs(InvItem item, GearDef gear)
    {
        const int suffixChance = 50;
        bool isFirstSuffix = ZelkRandom.RangeInclusive(0, 100) >= suffixChance;
        var choices = GetSpecialAttribs(gear.gearType);
        item.name = gear.name;
        if (item.rarity is not (Rarity.Magic or Rarity.Rare)) return;

        var first = ZelkUtils.RandomElement(choices);
        AddSpecialAttrib(item, first);
        if (item.rarity == Rarity.Magic)
        {
            item.name = isFirstSuffix
                ? $"{gear.name} of the {first.PostFixName}"
                : $"{first.PreFixName} {gear.name}";
            return;
        }

        var second = ZelkUtils.RandomElement(Array.FindAll(choices, special => special.Id != first.Id));
        AddSpecialAttrib(item, second);
        item.name = isFirstSuffix
            ? $"{second.PreFixName} {gear.name} of the {first.PostFixName}"
            : $"{first.PreFixName} {gear.name} of the {second.PostFixName}";
    }

    static SpecialAttribDef[] GetSpecialAttribs(E.GearTypes type) => type switch
    {
        E.GearTypes.Accessory => Gear.AccessorySpecials,
        E.GearTypes.Armor => Gear.ArmorSpecials,
        _ => Gear.WeaponsSpecials,
    };

    static void AddSpecialAttrib(InvItem item, SpecialAttribDef special)
    {
        float value = Rng.Range(special.ValueMin, special.ValueMax);
        item.specialAttribs.Add(new(special.Id, value));
    }

    public static void AddSpecialAttribsFromDef(
        IReadOnlyCollection<SpecialAttribDef> specials, GearDef gear, InvItem item)
    {
        foreach (int id in gear.specialAttribIds ?? [])
        {
            var special = specials.FirstOrDefault(special => special.Id == id);
            if (special is not null) AddSpecialAttrib(item, special);
        }
    }

    /// <summary>Returns an attribute of a random item at its current level, including its random quality.</summary>
    public static float FinalAttrib(E.Attribs attrib, InvItem item, GearDef gear)
    {
        var attribDef = gear.attribsD[attrib];
        float modifier = item.normalizedMod[attrib] * attribDef.Modifier;
        return FinalAttribCalc(attribDef.Value, item.level, attribDef.Growth, modifier);
    }

    public static float FinalAttribCalc(float baseValue, int level, float growth, float modifier) =>
        (level - 1) * growth + baseValue + level * modifier;

    /// <summary>Returns the definition of the gear, spell or consumable on which an item is based.</summary>
    public static BaseItemDef? GetItemDef(List<InvItem> items, int index)
    {
        var item = items[index];
        return item.type switch
        {
            InvItemType.Gear => Game.GearM.GetGearByID(item.baseDefId),
            InvItemType.Spell => Game.Data.spells.spellData.ElementAtOrDefault(item.baseDefId),
            InvItemType.Item => Game.UseItemM.GetItemById(item.baseDefId),
            _ => null,
        };
    }
}
