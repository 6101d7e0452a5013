/*
 * Pairs the saved fields of a PlayerDef with the text keys they have in a saved game. Keys hands
 * the pairs one by one to the SavedKeys it is given, with the field by reference, so that the
 * SavedKeys can look at the field or replace its value. The code holds no state and has no
 * branches; it settles which fields belong to a saved hero, under which key and in which order.
 * Records inside the hero, such as the pets, have key lists of their own in SavedProgress.
 */
namespace Tormalyn;

/// The keys of a hero, in the order in which they are written. Saved games keep them for good, misspelt or not.
static class SavedHero
{
    /// <summary>
    /// Needs a hero that isn't null, because taking a reference to one of its fields would throw.
    /// The keys are literals instead of nameof, so a field can be renamed in code while its key
    /// stays as saved games have it. The ref arguments also demand real fields: turning one into an
    /// ordinary property stops the build here.
    /// </summary>
    public static void Keys(PlayerDef hero, SavedKeys keys)
    {
        keys.Field("currencyEpicCoins", ref hero.currencyEpicCoins);
        keys.Field("currencyChallengeTickets", ref hero.currencyChallengeTickets);
        keys.Field("xp", ref hero.xp);
        keys.Field("level", ref hero.level);
        keys.Field("skillPoints", ref hero.skillPoints);
        keys.Field("skillPointsBonus", ref hero.skillPointsBonus);
        keys.Field("currentGold", ref hero.currentGold);
        keys.Field("highScore", ref hero.highScore);
        keys.Field("highScoreHero", ref hero.highScoreHero);
        keys.Field("highScoreDailyD", ref hero.highScoreDailyD);
        keys.Field("sawTutorial", ref hero.sawTutorial);
        keys.Field("showStory", ref hero.showStory);
        keys.Field("curQuest", ref hero.curQuest);
        keys.Field("curGear", ref hero.curGear);
        keys.Field("ownedGear", ref hero.ownedGear);
        keys.Field("legendaryGearLevels", ref hero.legendaryGearLevels);
        keys.Field("staticAttribs", ref hero.staticAttribs);
        keys.Field("ownedSkills", ref hero.ownedSkills);
        keys.Field("curUseItems", ref hero.curUseItems);
        keys.Field("ownedUseItems", ref hero.ownedUseItems);
        keys.Field("curSpells", ref hero.curSpells);
        keys.Field("ownedSpells", ref hero.ownedSpells);
        keys.Field("specialUnlocks", ref hero.specialUnlocks);
        keys.Field("achievementProgress", ref hero.achievementProgress);
        keys.Field("achievementRewarded", ref hero.achievementRewarded);
        keys.Field("iapCounts", ref hero.iapCounts);
        keys.Field("tipsSeen", ref hero.tipsSeen);
        keys.Field("buttonsClicked", ref hero.buttonsClicked);
        keys.Field("eventsTriggered", ref hero.eventsTriggered);
        keys.Field("dialogSeen", ref hero.dialogSeen);
        keys.Field("spawnItemCounts", ref hero.spawnItemCounts);
        keys.Field("statsOverall", ref hero.statsOverall);
        keys.Field("metricTrackers", ref hero.metricTrackers);
        keys.Field("optionToggles", ref hero.optionToggles);
        // Names the record only. The keys within a PetInfo, such as petOrbs, come from
        // SavedProgress.Pets, so a new field of the pets is added there. Key items, the map and
        // the legend follow the same pattern.
        keys.Field("PetInfo", ref hero.PetInfo);
        keys.Field("KeyItemInfo", ref hero.KeyItemInfo);
        keys.Field("MapInfo", ref hero.MapInfo);
        keys.Field("LegendInfo", ref hero.LegendInfo);
        keys.Field("guid", ref hero.guid);
        keys.Field("seenVIPPopup", ref hero.seenVIPPopup);
        keys.Field("LoginInfo", ref hero.LoginInfo);
        keys.Field("DungeonInfo", ref hero.DungeonInfo);
        keys.Field("GamePromoFollowedURLS", ref hero.GamePromoFollowedURLS);
        keys.Field("GamePromoNoThanksURLS", ref hero.GamePromoNoThanksURLS);
        keys.Field("bundleOffer", ref hero.bundleOffer);
        keys.Field("lastCrusadeTimeStamp", ref hero.lastCrusadeTimeStamp);
        keys.Field("crusades", ref hero.crusades);
        keys.Field("HasMigratedBerserkerSkill", ref hero.HasMigratedBerserkerSkill);
        keys.Field("seenCurseForTheFirstTime", ref hero.seenCurseForTheFirstTime);
        keys.Field("runesSlotsUnlocked", ref hero.runesSlotsUnlocked);
        keys.Field("equippedRunes", ref hero.equippedRunes);
        keys.Field("inventoryRunes", ref hero.inventoryRunes);
        keys.Field("lootChests", ref hero.lootChests);
        keys.Field("freeChest", ref hero.freeChest);
        keys.Field("vipChest", ref hero.vipChest);
        keys.Field("useItemInventory", ref hero.useItemInventory);
        keys.Field("curBuffs", ref hero.curBuffs);
        // Correcting the spelling inside the quotes would create a different key, under which
        // existing saves hold nothing.
        keys.Field("purhchasedBundles", ref hero.purhchasedBundles);
        keys.Field("giftPieces", ref hero.giftPieces);
        keys.Field("furthestDailyDungeonDist", ref hero.furthestDailyDungeonDist);
        keys.Field("gotTier1ChestOnFirstBoss", ref hero.gotTier1ChestOnFirstBoss);
        keys.Field("aquiredNewConsumables", ref hero.aquiredNewConsumables);
        keys.Field("miniBonusShowTime", ref hero.miniBonusShowTime);
        keys.Field("currentMiniBonusShowTime", ref hero.currentMiniBonusShowTime);
        // The compiler doesn't compare a key with its field, so a copied line in which only one of
        // the two was changed from mini to mega would still build.
        keys.Field("miniBoxBonusDayOfYear", ref hero.miniBoxBonusDayOfYear);
        keys.Field("miniBoxDayOfYearCount", ref hero.miniBoxDayOfYearCount);
        keys.Field("megaBoxBonusDayOfYear", ref hero.megaBoxBonusDayOfYear);
        keys.Field("megaBoxDayOfYearCount", ref hero.megaBoxDayOfYearCount);
    }
}
