/*
 * Maps gear, runes, chests, items, buffs and bundles to their keys, with one method for each type.
 * A method gets an object that already exists and hands its fields by ref to the serializer, which
 * stores or replaces them. The methods share no state and don't call each other, so a nested
 * object is passed to the serializer as a whole. Keys such as id and rarity occur in several
 * types, but only once within a type.
 */
namespace Tormalyn;

/// <summary>
/// Reads or writes the fields of everything that a hero owns. The keys are part of the save format and must not change.
/// </summary>
static class PossessionFields
{
    /// <summary>
    /// The name, description, cost and requirements travel with the piece, not just its id. Nothing
    /// is looked up by id here, so reading can replace all of these in the given object.
    /// </summary>
    public static void ReadOrWriteGear(GearDef gear, FieldSerializer fields)
    {
        fields.ReadOrWrite("gearType", ref gear.gearType);
        fields.ReadOrWrite("attribs", ref gear.attribs);
        fields.ReadOrWrite("statusEffects", ref gear.statusEffects);
        fields.ReadOrWrite("statusEffectChances", ref gear.statusEffectChances);
        fields.ReadOrWrite("specialAttribs", ref gear.specialAttribs);
        fields.ReadOrWrite("weaponHitSound", ref gear.weaponHitSound);
        fields.ReadOrWrite("attackType", ref gear.attackType);
        fields.ReadOrWrite("subType", ref gear.subType);
        fields.ReadOrWrite("legendaryLevelCount", ref gear.legendaryLevelCount);
        fields.ReadOrWrite("nextText", ref gear.nextText);
        fields.ReadOrWrite("nextLevelIncrements", ref gear.nextLevelIncrements);
        fields.ReadOrWrite("isLegacy", ref gear.isLegacy);
        fields.ReadOrWrite("rarity", ref gear.rarity);
        fields.ReadOrWrite("specialAttribIds", ref gear.specialAttribIds);
        fields.ReadOrWrite("keyValues", ref gear.keyValues);
        fields.ReadOrWrite("id", ref gear.id);
        fields.ReadOrWrite("name", ref gear.name);
        fields.ReadOrWrite("desc", ref gear.desc);
        // The cost comes before costType here, but after it in ReadOrWriteBundle. Each order
        // belongs to the format of its own type, so the two must not be aligned.
        fields.ReadOrWrite("cost", ref gear.cost);
        fields.ReadOrWrite("costType", ref gear.costType);
        fields.ReadOrWrite("sortVal", ref gear.sortVal);
        fields.ReadOrWrite("reqLevel", ref gear.reqLevel);
        fields.ReadOrWrite("reqLegendLevel", ref gear.reqLegendLevel);
        fields.ReadOrWrite("specialUnlockID", ref gear.specialUnlockID);
        fields.ReadOrWrite("enabled", ref gear.enabled);
        fields.ReadOrWrite("itemType", ref gear.itemType);
        fields.ReadOrWrite("hiddenUntilOwned", ref gear.hiddenUntilOwned);
        fields.ReadOrWrite("unlockMessage", ref gear.unlockMessage);
    }

    /// <summary>
    /// Only these five fields pass through, without a name or description as for gear. Reading
    /// leaves anything else in the given rune as it was.
    /// </summary>
    public static void ReadOrWriteRune(RuneDef rune, FieldSerializer fields)
    {
        fields.ReadOrWrite("rarity", ref rune.rarity);
        fields.ReadOrWrite("id", ref rune.id);
        fields.ReadOrWrite("stackAmount", ref rune.stackAmount);
        fields.ReadOrWrite("attribsApplied", ref rune.attribsApplied);
        fields.ReadOrWrite("attribsAppliedLevel", ref rune.attribsAppliedLevel);
    }

    public static void ReadOrWriteChest(LootChest chest, FieldSerializer fields)
    {
        fields.ReadOrWrite("tier", ref chest.tier);
        fields.ReadOrWrite("endTime", ref chest.endTime);
    }

    /// <summary>
    /// The single key keeps the items one level below the bag. Passing them directly from the hero
    /// would drop that level and change the format.
    /// </summary>
    public static void ReadOrWriteInventory(UseItemInventory bag, FieldSerializer fields)
    {
        fields.ReadOrWrite("items", ref bag.items);
    }

    /// <summary>
    /// The isNew mark is stored with the item, so it outlasts the session in which the item was
    /// added.
    /// </summary>
    public static void ReadOrWriteItem(UseableItem item, FieldSerializer fields)
    {
        fields.ReadOrWrite("itemType", ref item.itemType);
        fields.ReadOrWrite("isNew", ref item.isNew);
    }

    /// <summary>
    /// The method doesn't compare endTime with the clock, so a buff that has run out passes through
    /// like any other.
    /// </summary>
    public static void ReadOrWriteBuff(TimedBuff buff, FieldSerializer fields)
    {
        fields.ReadOrWrite("type", ref buff.type);
        fields.ReadOrWrite("endTime", ref buff.endTime);
    }

    /// <summary>
    /// Handles the texts, price, time limits and contents of the offer together with the marks
    /// watchedStory and Purchased. A stored bundle can thus be restored without looking up its id.
    /// </summary>
    public static void ReadOrWriteBundle(BundleDef bundle, FieldSerializer fields)
    {
        fields.ReadOrWrite("localType", ref bundle.localType);
        fields.ReadOrWrite("type", ref bundle.type);
        fields.ReadOrWrite("id", ref bundle.id);
        fields.ReadOrWrite("name", ref bundle.name);
        fields.ReadOrWrite("desc", ref bundle.desc);
        fields.ReadOrWrite("watchedStory", ref bundle.watchedStory);
        fields.ReadOrWrite("Purchased", ref bundle.Purchased);
        fields.ReadOrWrite("costType", ref bundle.costType);
        fields.ReadOrWrite("cost", ref bundle.cost);
        fields.ReadOrWrite("timingType", ref bundle.timingType);
        // The level limits have keys of their own in ReadOrWriteLevels, so a new limit belongs
        // there.
        fields.ReadOrWrite("levelStipulations", ref bundle.levelStipulations);
        fields.ReadOrWrite("hoursActive", ref bundle.hoursActive);
        fields.ReadOrWrite("expiryTime", ref bundle.expiryTime);
        fields.ReadOrWrite("serverStartTime", ref bundle.serverStartTime);
        fields.ReadOrWrite("serverEndTime", ref bundle.serverEndTime);
        fields.ReadOrWrite("gold", ref bundle.gold);
        fields.ReadOrWrite("epicCoins", ref bundle.epicCoins);
        fields.ReadOrWrite("skillPoints", ref bundle.skillPoints);
        fields.ReadOrWrite("perkPoints", ref bundle.perkPoints);
        fields.ReadOrWrite("petOrbs", ref bundle.petOrbs);
        fields.ReadOrWrite("challengeTickets", ref bundle.challengeTickets);
        fields.ReadOrWrite("commonRunes", ref bundle.commonRunes);
        fields.ReadOrWrite("epicRunes", ref bundle.epicRunes);
        fields.ReadOrWrite("value", ref bundle.value);
        fields.ReadOrWrite("UseItemIds", ref bundle.UseItemIds);
        fields.ReadOrWrite("UseItemAmounts", ref bundle.UseItemAmounts);
        fields.ReadOrWrite("GearUnlockIds", ref bundle.GearUnlockIds);
        fields.ReadOrWrite("PetUnlocks", ref bundle.PetUnlocks);
        fields.ReadOrWrite("keyItemUnlockId", ref bundle.keyItemUnlockId);
        fields.ReadOrWrite("hasTimedBuff", ref bundle.hasTimedBuff);
        fields.ReadOrWrite("useCurrencyItems", ref bundle.useCurrencyItems);
        fields.ReadOrWrite("storeItemId", ref bundle.storeItemId);
    }

    /// <summary>
    /// The bounds pass through as they are: a start of 5 and an end of 3 are neither swapped nor
    /// clamped, so such a case is left to the code that uses the range.
    /// </summary>
    public static void ReadOrWriteLevels(LevelStipulation levels, FieldSerializer fields)
    {
        fields.ReadOrWrite("prestiged", ref levels.prestiged);
        fields.ReadOrWrite("start", ref levels.start);
        fields.ReadOrWrite("end", ref levels.end);
    }
}
