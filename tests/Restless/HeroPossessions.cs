/*
 * Turns the possessions of the saved heroes into text lines, so that two snapshots can be
 * compared. The public Describe numbers the heroes by slot, the overload for one hero selects the
 * values, and the generic one joins them into a line. Each hero yields the same kinds of lines in
 * the same order, so a difference points to the slot and the kind that changed.
 */
using Tormalyn;

namespace Tests.Restless;

/// <summary>Lists what the heroes have as text, to find out whether a tap has bought, sold or equipped something.</summary>
static class HeroPossessions
{
    /// <summary>Returns a text line for each hero and each kind of possession, such as gear or spells.</summary>
    public static string[] Describe() =>
    [
        .. SaveDataManager.SaveData.Players
            .SelectMany((hero, slot) => Describe(hero).Select(line => $"hero {slot} {line}")),
    ];

    static string[] Describe(PlayerDef hero)
    {
        // A hero without an inventory gets an empty list, and OfType leaves out null entries.
        var bag = (hero.useItemInventory?.items ?? []).OfType<UseableItem>();
        return
        [
            Describe("currencies", ScreenContents.Currencies.Values.Select(get => get(hero)).Append(hero.giftPieces)),
            Describe("progress", [hero.level, hero.xp, hero.skillPoints]),
            Describe("legend progress", [hero.LegendInfo.legendLevel, hero.LegendInfo.perkPoints]),
            Describe("gear", hero.ownedGear),
            Describe("equipped gear", hero.curGear.Select(gear => gear?.id)),
            Describe("legendary gear", hero.legendaryGearLevels),
            Describe("skills", hero.ownedSkills),
            Describe("perks", hero.LegendInfo.perkLevels),
            Describe("spells", hero.ownedSpells),
            Describe("items", hero.ownedUseItems),
            Describe("equipped items and spells", hero.curUseItems.Concat(hero.curSpells)),
            Describe("key items", hero.KeyItemInfo.keyItems),
            Describe("pets", hero.PetInfo.petLevels.Concat(hero.PetInfo.petCharms).Append(hero.PetInfo.curPet)),
            Describe("map", hero.MapInfo.nodeStatus),
            Describe("runes", [hero.inventoryRunes.Count, hero.equippedRunes.Count(rune => rune is not null)]),
            Describe("chests", hero.lootChests.Select(chest => chest?.tier)),
            Describe("bag", bag.Select(item => item.itemType)),
        ];
    }

    /// <summary>
    /// A null value becomes an empty text but keeps its comma, so the ids 3, null and 7 give
    /// "equipped gear: 3,,7".
    /// </summary>
    static string Describe<T>(string name, IEnumerable<T> values) => $"{name}: {string.Join(",", values)}";
}
