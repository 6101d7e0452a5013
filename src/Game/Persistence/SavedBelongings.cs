/*
 * Maps the fields of gear, runes, chests, items, buffs and bundles to the keys under which they
 * are saved. SavedForms registers each method as the table of one record type, and SavedRecord
 * calls it both to write and to read; SavedKeys decides the direction, so one line per field
 * serves both. Fields are passed by ref because reading may replace them. A key that the save
 * lacks leaves its field as it was, and a saved key that no table asks for is ignored. Renaming a
 * key therefore loses the value in existing saves.
 */
namespace Tormalyn;

/// What a hero holds between runs.
static class SavedBelongings
{
    /// <summary>
    /// The object is never null here: SavedRecord writes null without calling the table, and
    /// creates a new GearDef before reading into a null field. Every field type used in a table
    /// needs a form in SavedForms, or Field throws.
    /// </summary>
    public static void Gear(GearDef gear, SavedKeys keys)
    {
        keys.Field("gearType", ref gear.gearType);
        keys.Field("attribs", ref gear.attribs);
        keys.Field("statusEffects", ref gear.statusEffects);
        keys.Field("statusEffectChances", ref gear.statusEffectChances);
        keys.Field("specialAttribs", ref gear.specialAttribs);
        keys.Field("weaponHitSound", ref gear.weaponHitSound);
        keys.Field("attackType", ref gear.attackType);
        keys.Field("subType", ref gear.subType);
        keys.Field("legendaryLevelCount", ref gear.legendaryLevelCount);
        keys.Field("nextText", ref gear.nextText);
        keys.Field("nextLevelIncrements", ref gear.nextLevelIncrements);
        keys.Field("isLegacy", ref gear.isLegacy);
        keys.Field("rarity", ref gear.rarity);
        keys.Field("specialAttribIds", ref gear.specialAttribIds);
        keys.Field("keyValues", ref gear.keyValues);
        keys.Field("id", ref gear.id);
        // Name, description and cost are saved with the gear itself, so reading takes them from
        // the save and not from the current definitions.
        keys.Field("name", ref gear.name);
        keys.Field("desc", ref gear.desc);
        keys.Field("cost", ref gear.cost);
        keys.Field("costType", ref gear.costType);
        keys.Field("sortVal", ref gear.sortVal);
        keys.Field("reqLevel", ref gear.reqLevel);
        keys.Field("reqLegendLevel", ref gear.reqLegendLevel);
        keys.Field("specialUnlockID", ref gear.specialUnlockID);
        keys.Field("enabled", ref gear.enabled);
        keys.Field("itemType", ref gear.itemType);
        keys.Field("hiddenUntilOwned", ref gear.hiddenUntilOwned);
        keys.Field("unlockMessage", ref gear.unlockMessage);
    }

    /// <summary>
    /// Entries of a list are read into new objects, so a RuneDef in a list keeps nothing from the
    /// rune that was at its index before. A null entry stays null and keeps its place.
    /// </summary>
    public static void Rune(RuneDef rune, SavedKeys keys)
    {
        keys.Field("rarity", ref rune.rarity);
        keys.Field("id", ref rune.id);
        keys.Field("stackAmount", ref rune.stackAmount);
        keys.Field("attribsApplied", ref rune.attribsApplied);
        keys.Field("attribsAppliedLevel", ref rune.attribsAppliedLevel);
    }

    /// <summary>
    /// Check the form before changing the type of the end time: a DateTime is written as an empty
    /// object and not read back.
    /// </summary>
    public static void Chest(LootChest chest, SavedKeys keys)
    {
        keys.Field("tier", ref chest.tier);
        keys.Field("endTime", ref chest.endTime);
    }

    /// <summary>
    /// Null items are saved as null and come back as null, even over a collection that a new bag
    /// creates for itself. Only a missing key leaves that collection in place.
    /// </summary>
    public static void Bag(UseItemInventory bag, SavedKeys keys)
    {
        keys.Field("items", ref bag.items);
    }

    /// <summary>
    /// If the save has no isNew key, the item keeps the value that a new UseableItem starts with.
    /// </summary>
    public static void Item(UseableItem item, SavedKeys keys)
    {
        keys.Field("itemType", ref item.itemType);
        keys.Field("isNew", ref item.isNew);
    }

    public static void Buff(TimedBuff buff, SavedKeys keys)
    {
        keys.Field("type", ref buff.type);
        keys.Field("endTime", ref buff.endTime);
    }

    /// <summary>
    /// The spelling of the keys is mixed, as in Purchased and UseItemIds. Keep each one, since
    /// reading looks up exactly the text given here.
    /// </summary>
    public static void Bundle(BundleDef bundle, SavedKeys keys)
    {
        keys.Field("localType", ref bundle.localType);
        keys.Field("type", ref bundle.type);
        keys.Field("id", ref bundle.id);
        keys.Field("name", ref bundle.name);
        keys.Field("desc", ref bundle.desc);
        keys.Field("watchedStory", ref bundle.watchedStory);
        keys.Field("Purchased", ref bundle.Purchased);
        keys.Field("costType", ref bundle.costType);
        keys.Field("cost", ref bundle.cost);
        keys.Field("timingType", ref bundle.timingType);
        // Each LevelStipulation goes through Levels. Its array form takes the saved length: with 2
        // entries saved, an array of 3 is replaced by one of 2.
        keys.Field("levelStipulations", ref bundle.levelStipulations);
        keys.Field("hoursActive", ref bundle.hoursActive);
        keys.Field("expiryTime", ref bundle.expiryTime);
        keys.Field("serverStartTime", ref bundle.serverStartTime);
        keys.Field("serverEndTime", ref bundle.serverEndTime);
        keys.Field("gold", ref bundle.gold);
        keys.Field("epicCoins", ref bundle.epicCoins);
        keys.Field("skillPoints", ref bundle.skillPoints);
        keys.Field("perkPoints", ref bundle.perkPoints);
        keys.Field("petOrbs", ref bundle.petOrbs);
        keys.Field("challengeTickets", ref bundle.challengeTickets);
        keys.Field("commonRunes", ref bundle.commonRunes);
        keys.Field("epicRunes", ref bundle.epicRunes);
        keys.Field("value", ref bundle.value);
        keys.Field("UseItemIds", ref bundle.UseItemIds);
        keys.Field("UseItemAmounts", ref bundle.UseItemAmounts);
        keys.Field("GearUnlockIds", ref bundle.GearUnlockIds);
        keys.Field("PetUnlocks", ref bundle.PetUnlocks);
        keys.Field("keyItemUnlockId", ref bundle.keyItemUnlockId);
        keys.Field("hasTimedBuff", ref bundle.hasTimedBuff);
        keys.Field("useCurrencyItems", ref bundle.useCurrencyItems);
        keys.Field("storeItemId", ref bundle.storeItemId);
    }

    public static void Levels(LevelStipulation levels, SavedKeys keys)
    {
        keys.Field("prestiged", ref levels.prestiged);
        keys.Field("start", ref levels.start);
        keys.Field("end", ref levels.end);
    }
}
