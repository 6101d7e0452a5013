namespace Tormalyn;

/// <summary>
/// Makes things of chance that suit the hero's level, for nobody yet: he finds them through <see cref="LootDrops"/> and
/// <see cref="LootChestManager"/>.
/// </summary>
public static class Inventory
{
    const int highestLevel = 100;

    /// <summary>By rarity, from basic to legendary.</summary>
    public static readonly int[] RarityChance = [10, 8, 4, 3, 2];

    static GearData Gear => Game.Data.gear;
    static T Any<T>(IReadOnlyList<T> rows) => ZelkUtils.RandomElement(rows);

    public static Rarity GetRarity() => (Rarity)ZelkRand.Weights(RarityChance);

    public static (int Min, int Max) GetLevelRange(int levRange)
    {
        int level = PlayerManager.CurPlayer.level;
        return (Math.Clamp(level - levRange, 1, highestLevel), Math.Min(highestLevel, level + levRange));
    }

    public static InvItem GenRandItem(int levRange) => GenRandItem(levRange, (InvItemType)Rng.Range(0, (int)InvItemType.GearOrb));

    public static InvItem GenRandItem(int levRange, InvItemType type)
    {
        var rarity = GetRarity();
        switch (type)
        {
            case InvItemType.Gear:
                var row = Any(Gear.gearData);
                return GenerateGear(levRange, rarity, row.gearType, row.id);
            case InvItemType.Spell: return GenerateSpell(levRange, rarity, Any(Game.Data.spells.spellData).id);
            default: return GenerateUseItem(levRange, rarity, Any(Game.Data.useItems.useItemData).id);
        }
    }

    public static InvItem GenerateGear(int levRange, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, GetLevelRange(levRange), rarity, gearType, gearId);

    // Of these only the kind counts.
    public static InvItem GenerateSpell(int levRange, Rarity rarity, int id) =>
        GenerateItemInternal(InvItemType.Spell, GetLevelRange(levRange), rarity);
    public static InvItem GenerateUseItem(int levRange, Rarity rarity, int id) =>
        GenerateItemInternal(InvItemType.Item, GetLevelRange(levRange), rarity);

    public static InvItem GenerateGearOfLevel(int level, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, (level, level + 1), rarity, gearType, gearId);

    /// <summary>As gear was before there were gifts and names for it.</summary>
    public static InvItem GenerateLegacyGear(int level, Rarity rarity, E.GearTypes gearType, int gearId) =>
        GenerateItemInternal(InvItemType.Gear, (level, level + 1), rarity, gearType, gearId, isLegacy: true);

    /// <summary>What the hero's gear would be as things of chance. He keeps what he has.</summary>
    public static List<InvItem> MigrateExisting(PlayerDef player)
    {
        List<InvItem> made = [];
        foreach (var row in Gear.gearData)
        {
            if (!player.ownedGear[row.id]) continue;
            made.Add(GenerateLegacyGear(1, Rarity.Any, row.gearType, row.id));
            made[^1].name = row.name + " *Legacy*";
        }
        return made;
    }

    static InvItem GenerateItemInternal(
        InvItemType type, (int Min, int Max) levels, Rarity rarity, E.GearTypes gearType = E.GearTypes.None,
        int gearId = -1, bool isLegacy = false)
    {
        if (rarity == Rarity.Any) rarity = GetRarity();
        var item = new InvItem { type = type, level = ZelkRandom.RangeInclusive(levels.Min, levels.Max) };
        if (type != InvItemType.Gear) return item;

        var row = gearId != -1 ? Gear.gearData[gearId]
            : Any(gearType == E.GearTypes.None ? Gear.gearData : Array.FindAll(Gear.gearData, gear => gear.gearType == gearType));
        (item.rarity, item.baseDefId, item.gearType) = (rarity, row.id, row.gearType);
        foreach (var attrib in row.attribsD.Keys) item.normalizedMod[attrib] = Rng.NextFraction();
        if (!isLegacy) GiveNameAndGifts(item, row);
        return item;
    }

    static void GiveNameAndGifts(InvItem item, GearDef row)
    {
        const int half = 50;
        bool isSuffix = ZelkRandom.RangeInclusive(0, 100) >= half;
        var gifts = GiftsFor(row.gearType);
        item.name = row.name;
        if (item.rarity is not (Rarity.Magic or Rarity.Rare)) return;

        var first = Any(gifts);
        Give(item, first);
        if (item.rarity == Rarity.Magic)
        {
            item.name = isSuffix ? $"{row.name} of the {first.PostFixName}" : $"{first.PreFixName} {row.name}";
            return;
        }
        var second = Any(Array.FindAll(gifts, gift => gift.Id != first.Id));
        Give(item, second);
        var (before, after) = isSuffix ? (second, first) : (first, second);
        item.name = $"{before.PreFixName} {row.name} of the {after.PostFixName}";
    }

    static SpecialAttribDef[] GiftsFor(E.GearTypes type) => type switch
    {
        E.GearTypes.Accessory => Gear.AccessorySpecials,
        E.GearTypes.Armor => Gear.ArmorSpecials,
        _ => Gear.WeaponsSpecials,
    };

    static void Give(InvItem item, SpecialAttribDef gift) =>
        item.specialAttribs.Add(new(gift.Id, Rng.Range(gift.ValueMin, gift.ValueMax)));

    public static void AddSpecialAttribsFromDef(IReadOnlyCollection<SpecialAttribDef> specials, GearDef gear, InvItem item)
    {
        foreach (int id in gear.specialAttribIds ?? [])
            if (specials.FirstOrDefault(special => special.Id == id) is { } gift) Give(item, gift);
    }

    public static float FinalAttrib(E.Attribs attrib, InvItem item, GearDef gear)
    {
        var row = gear.attribsD[attrib];
        return FinalAttribCalc(row.Value, item.level, row.Growth, item.normalizedMod[attrib] * row.Modifier);
    }

    public static float FinalAttribCalc(float baseValue, int level, float growth, float modifier) =>
        (level - 1) * growth + baseValue + level * modifier;

    public static BaseItemDef? GetItemDef(List<InvItem> items, int index) => items[index] switch
    {
        { type: InvItemType.Gear, baseDefId: var id } => Game.GearM.GetGearByID(id),
        { type: InvItemType.Spell, baseDefId: var id } => Game.Data.spells.spellData.ElementAtOrDefault(id),
        { type: InvItemType.Item, baseDefId: var id } => Game.UseItemM.GetItemById(id),
        _ => null,
    };
}
