/*
 * Passes a hero's fields one by one, each with its key, to a FieldSerializer, which either stores
 * the value or replaces it. One list of calls serves both directions, so a field can't be saved
 * under one key and loaded under another. The PlayerDef holds the state and this class keeps none.
 * The fields inside pets, maps, gear and similar objects are listed in ProgressFields and
 * PossessionFields.
 */
namespace Tormalyn;

/// <summary>
/// Reads or writes the fields of a hero. The keys are part of the save format, so their names, spelling and order must
/// never change.
/// </summary>
static class HeroFields
{
    /// <summary>
    /// The hero must exist before the call, even for reading, because taking a ref to a field of
    /// null throws. Values that are read go straight into this object, so an exception partway can
    /// leave it half filled. A ref needs a field, so turning one of these into an ordinary property
    /// no longer compiles.
    /// </summary>
    public static void ReadOrWrite(PlayerDef hero, FieldSerializer fields)
    {
        fields.ReadOrWrite("currencyEpicCoins", ref hero.currencyEpicCoins);
        fields.ReadOrWrite("currencyChallengeTickets", ref hero.currencyChallengeTickets);
        fields.ReadOrWrite("xp", ref hero.xp);
        // InitialSync_LoadData shows this value for the first three heroes of a cloud save when it
        // asks the player whether to load it.
        fields.ReadOrWrite("level", ref hero.level);
        fields.ReadOrWrite("skillPoints", ref hero.skillPoints);
        fields.ReadOrWrite("skillPointsBonus", ref hero.skillPointsBonus);
        fields.ReadOrWrite("currentGold", ref hero.currentGold);
        fields.ReadOrWrite("highScore", ref hero.highScore);
        fields.ReadOrWrite("highScoreHero", ref hero.highScoreHero);
        fields.ReadOrWrite("highScoreDailyD", ref hero.highScoreDailyD);
        fields.ReadOrWrite("sawTutorial", ref hero.sawTutorial);
        fields.ReadOrWrite("showStory", ref hero.showStory);
        fields.ReadOrWrite("curQuest", ref hero.curQuest);
        fields.ReadOrWrite("curGear", ref hero.curGear);
        fields.ReadOrWrite("ownedGear", ref hero.ownedGear);
        fields.ReadOrWrite("legendaryGearLevels", ref hero.legendaryGearLevels);
        fields.ReadOrWrite("staticAttribs", ref hero.staticAttribs);
        fields.ReadOrWrite("ownedSkills", ref hero.ownedSkills);
        fields.ReadOrWrite("curUseItems", ref hero.curUseItems);
        fields.ReadOrWrite("ownedUseItems", ref hero.ownedUseItems);
        fields.ReadOrWrite("curSpells", ref hero.curSpells);
        fields.ReadOrWrite("ownedSpells", ref hero.ownedSpells);
        fields.ReadOrWrite("specialUnlocks", ref hero.specialUnlocks);
        fields.ReadOrWrite("achievementProgress", ref hero.achievementProgress);
        fields.ReadOrWrite("achievementRewarded", ref hero.achievementRewarded);
        fields.ReadOrWrite("iapCounts", ref hero.iapCounts);
        fields.ReadOrWrite("tipsSeen", ref hero.tipsSeen);
        fields.ReadOrWrite("buttonsClicked", ref hero.buttonsClicked);
        fields.ReadOrWrite("eventsTriggered", ref hero.eventsTriggered);
        fields.ReadOrWrite("dialogSeen", ref hero.dialogSeen);
        fields.ReadOrWrite("spawnItemCounts", ref hero.spawnItemCounts);
        // GetPlayerVersion adds up the TotalVellTime entry of this list over the heroes: 100, 50
        // and 25 seconds give version 175, which beats a save with 170. A null list, or one too
        // short for that index, logs an error and adds nothing, so the save looks older than it
        // is. Entries are found by position, so their order matters too.
        fields.ReadOrWrite("statsOverall", ref hero.statsOverall);
        fields.ReadOrWrite("metricTrackers", ref hero.metricTrackers);
        fields.ReadOrWrite("optionToggles", ref hero.optionToggles);
        // A PetInfo has keys of its own in ProgressFields.ReadOrWritePets, so a new pet value
        // belongs there and not in this list. The same goes for KeyItemInfo, MapInfo and
        // LegendInfo.
        fields.ReadOrWrite("PetInfo", ref hero.PetInfo);
        fields.ReadOrWrite("KeyItemInfo", ref hero.KeyItemInfo);
        fields.ReadOrWrite("MapInfo", ref hero.MapInfo);
        fields.ReadOrWrite("LegendInfo", ref hero.LegendInfo);
        fields.ReadOrWrite("guid", ref hero.guid);
        fields.ReadOrWrite("seenVIPPopup", ref hero.seenVIPPopup);
        fields.ReadOrWrite("LoginInfo", ref hero.LoginInfo);
        fields.ReadOrWrite("DungeonInfo", ref hero.DungeonInfo);
        fields.ReadOrWrite("GamePromoFollowedURLS", ref hero.GamePromoFollowedURLS);
        fields.ReadOrWrite("GamePromoNoThanksURLS", ref hero.GamePromoNoThanksURLS);
        fields.ReadOrWrite("bundleOffer", ref hero.bundleOffer);
        fields.ReadOrWrite("lastCrusadeTimeStamp", ref hero.lastCrusadeTimeStamp);
        fields.ReadOrWrite("crusades", ref hero.crusades);
        fields.ReadOrWrite("HasMigratedBerserkerSkill", ref hero.HasMigratedBerserkerSkill);
        fields.ReadOrWrite("seenCurseForTheFirstTime", ref hero.seenCurseForTheFirstTime);
        fields.ReadOrWrite("runesSlotsUnlocked", ref hero.runesSlotsUnlocked);
        fields.ReadOrWrite("equippedRunes", ref hero.equippedRunes);
        fields.ReadOrWrite("inventoryRunes", ref hero.inventoryRunes);
        fields.ReadOrWrite("lootChests", ref hero.lootChests);
        fields.ReadOrWrite("freeChest", ref hero.freeChest);
        fields.ReadOrWrite("vipChest", ref hero.vipChest);
        fields.ReadOrWrite("useItemInventory", ref hero.useItemInventory);
        fields.ReadOrWrite("curBuffs", ref hero.curBuffs);
        // The key is a string apart from the field's name, so renaming the field leaves the format
        // alone, while editing the string doesn't.
        fields.ReadOrWrite("purhchasedBundles", ref hero.purhchasedBundles);
        fields.ReadOrWrite("giftPieces", ref hero.giftPieces);
        fields.ReadOrWrite("furthestDailyDungeonDist", ref hero.furthestDailyDungeonDist);
        fields.ReadOrWrite("gotTier1ChestOnFirstBoss", ref hero.gotTier1ChestOnFirstBoss);
        fields.ReadOrWrite("aquiredNewConsumables", ref hero.aquiredNewConsumables);
        fields.ReadOrWrite("miniBonusShowTime", ref hero.miniBonusShowTime);
        fields.ReadOrWrite("currentMiniBonusShowTime", ref hero.currentMiniBonusShowTime);
        fields.ReadOrWrite("miniBoxBonusDayOfYear", ref hero.miniBoxBonusDayOfYear);
        fields.ReadOrWrite("miniBoxDayOfYearCount", ref hero.miniBoxDayOfYearCount);
        fields.ReadOrWrite("megaBoxBonusDayOfYear", ref hero.megaBoxBonusDayOfYear);
        fields.ReadOrWrite("megaBoxDayOfYearCount", ref hero.megaBoxDayOfYearCount);
    }
}
