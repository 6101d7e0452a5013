namespace Tormalyn;

/// <summary>What a hero holds between runs.</summary>
static class PossessionFields
{
    public static void ReadOrWriteGear(GearDef gear, FieldSerializer keys)
    {
        keys.ReadOrWrite("gearType", ref gear.gearType);
        keys.ReadOrWrite("attribs", ref gear.attribs);
        keys.ReadOrWrite("statusEffects", ref gear.statusEffects);
        keys.ReadOrWrite("statusEffectChances", ref gear.statusEffectChances);
        keys.ReadOrWrite("specialAttribs", ref gear.specialAttribs);
        keys.ReadOrWrite("weaponHitSound", ref gear.weaponHitSound);
        keys.ReadOrWrite("attackType", ref gear.attackType);
        keys.ReadOrWrite("subType", ref gear.subType);
        keys.ReadOrWrite("legendaryLevelCount", ref gear.legendaryLevelCount);
        keys.ReadOrWrite("nextText", ref gear.nextText);
        keys.ReadOrWrite("nextLevelIncrements", ref gear.nextLevelIncrements);
        keys.ReadOrWrite("isLegacy", ref gear.isLegacy);
        keys.ReadOrWrite("rarity", ref gear.rarity);
        keys.ReadOrWrite("specialAttribIds", ref gear.specialAttribIds);
        keys.ReadOrWrite("keyValues", ref gear.keyValues);
        keys.ReadOrWrite("id", ref gear.id);
        keys.ReadOrWrite("name", ref gear.name);
        keys.ReadOrWrite("desc", ref gear.desc);
        keys.ReadOrWrite("cost", ref gear.cost);
        keys.ReadOrWrite("costType", ref gear.costType);
        keys.ReadOrWrite("sortVal", ref gear.sortVal);
        keys.ReadOrWrite("reqLevel", ref gear.reqLevel);
        keys.ReadOrWrite("reqLegendLevel", ref gear.reqLegendLevel);
        keys.ReadOrWrite("specialUnlockID", ref gear.specialUnlockID);
        keys.ReadOrWrite("enabled", ref gear.enabled);
        keys.ReadOrWrite("itemType", ref gear.itemType);
        keys.ReadOrWrite("hiddenUntilOwned", ref gear.hiddenUntilOwned);
        keys.ReadOrWrite("unlockMessage", ref gear.unlockMessage);
    }

    public static void ReadOrWriteRune(RuneDef rune, FieldSerializer keys)
    {
        keys.ReadOrWrite("rarity", ref rune.rarity);
        keys.ReadOrWrite("id", ref rune.id);
        keys.ReadOrWrite("stackAmount", ref rune.stackAmount);
        keys.ReadOrWrite("attribsApplied", ref rune.attribsApplied);
        keys.ReadOrWrite("attribsAppliedLevel", ref rune.attribsAppliedLevel);
    }

    public static void ReadOrWriteChest(LootChest chest, FieldSerializer keys)
    {
        keys.ReadOrWrite("tier", ref chest.tier);
        keys.ReadOrWrite("endTime", ref chest.endTime);
    }

    public static void ReadOrWriteInventory(UseItemInventory bag, FieldSerializer keys)
    {
        keys.ReadOrWrite("items", ref bag.items);
    }

    public static void ReadOrWriteItem(UseableItem item, FieldSerializer keys)
    {
        keys.ReadOrWrite("itemType", ref item.itemType);
        keys.ReadOrWrite("isNew", ref item.isNew);
    }

    public static void ReadOrWriteBuff(TimedBuff buff, FieldSerializer keys)
    {
        keys.ReadOrWrite("type", ref buff.type);
        keys.ReadOrWrite("endTime", ref buff.endTime);
    }

    public static void ReadOrWriteBundle(BundleDef bundle, FieldSerializer keys)
    {
        keys.ReadOrWrite("localType", ref bundle.localType);
        keys.ReadOrWrite("type", ref bundle.type);
        keys.ReadOrWrite("id", ref bundle.id);
        keys.ReadOrWrite("name", ref bundle.name);
        keys.ReadOrWrite("desc", ref bundle.desc);
        keys.ReadOrWrite("watchedStory", ref bundle.watchedStory);
        keys.ReadOrWrite("Purchased", ref bundle.Purchased);
        keys.ReadOrWrite("costType", ref bundle.costType);
        keys.ReadOrWrite("cost", ref bundle.cost);
        keys.ReadOrWrite("timingType", ref bundle.timingType);
        keys.ReadOrWrite("levelStipulations", ref bundle.levelStipulations);
        keys.ReadOrWrite("hoursActive", ref bundle.hoursActive);
        keys.ReadOrWrite("expiryTime", ref bundle.expiryTime);
        keys.ReadOrWrite("serverStartTime", ref bundle.serverStartTime);
        keys.ReadOrWrite("serverEndTime", ref bundle.serverEndTime);
        keys.ReadOrWrite("gold", ref bundle.gold);
        keys.ReadOrWrite("epicCoins", ref bundle.epicCoins);
        keys.ReadOrWrite("skillPoints", ref bundle.skillPoints);
        keys.ReadOrWrite("perkPoints", ref bundle.perkPoints);
        keys.ReadOrWrite("petOrbs", ref bundle.petOrbs);
        keys.ReadOrWrite("challengeTickets", ref bundle.challengeTickets);
        keys.ReadOrWrite("commonRunes", ref bundle.commonRunes);
        keys.ReadOrWrite("epicRunes", ref bundle.epicRunes);
        keys.ReadOrWrite("value", ref bundle.value);
        keys.ReadOrWrite("UseItemIds", ref bundle.UseItemIds);
        keys.ReadOrWrite("UseItemAmounts", ref bundle.UseItemAmounts);
        keys.ReadOrWrite("GearUnlockIds", ref bundle.GearUnlockIds);
        keys.ReadOrWrite("PetUnlocks", ref bundle.PetUnlocks);
        keys.ReadOrWrite("keyItemUnlockId", ref bundle.keyItemUnlockId);
        keys.ReadOrWrite("hasTimedBuff", ref bundle.hasTimedBuff);
        keys.ReadOrWrite("useCurrencyItems", ref bundle.useCurrencyItems);
        keys.ReadOrWrite("storeItemId", ref bundle.storeItemId);
    }

    public static void ReadOrWriteLevels(LevelStipulation levels, FieldSerializer keys)
    {
        keys.ReadOrWrite("prestiged", ref levels.prestiged);
        keys.ReadOrWrite("start", ref levels.start);
        keys.ReadOrWrite("end", ref levels.end);
    }
}
