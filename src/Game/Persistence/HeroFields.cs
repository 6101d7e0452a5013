namespace Tormalyn;

/// <summary>
/// The keys of a hero, in the order in which they are written. Saved games keep them for good, misspelt or not.
/// </summary>
static class HeroFields
{
    public static void ReadOrWrite(PlayerDef hero, FieldSerializer keys)
    {
        keys.ReadOrWrite("currencyEpicCoins", ref hero.currencyEpicCoins);
        keys.ReadOrWrite("currencyChallengeTickets", ref hero.currencyChallengeTickets);
        keys.ReadOrWrite("xp", ref hero.xp);
        keys.ReadOrWrite("level", ref hero.level);
        keys.ReadOrWrite("skillPoints", ref hero.skillPoints);
        keys.ReadOrWrite("skillPointsBonus", ref hero.skillPointsBonus);
        keys.ReadOrWrite("currentGold", ref hero.currentGold);
        keys.ReadOrWrite("highScore", ref hero.highScore);
        keys.ReadOrWrite("highScoreHero", ref hero.highScoreHero);
        keys.ReadOrWrite("highScoreDailyD", ref hero.highScoreDailyD);
        keys.ReadOrWrite("sawTutorial", ref hero.sawTutorial);
        keys.ReadOrWrite("showStory", ref hero.showStory);
        keys.ReadOrWrite("curQuest", ref hero.curQuest);
        keys.ReadOrWrite("curGear", ref hero.curGear);
        keys.ReadOrWrite("ownedGear", ref hero.ownedGear);
        keys.ReadOrWrite("legendaryGearLevels", ref hero.legendaryGearLevels);
        keys.ReadOrWrite("staticAttribs", ref hero.staticAttribs);
        keys.ReadOrWrite("ownedSkills", ref hero.ownedSkills);
        keys.ReadOrWrite("curUseItems", ref hero.curUseItems);
        keys.ReadOrWrite("ownedUseItems", ref hero.ownedUseItems);
        keys.ReadOrWrite("curSpells", ref hero.curSpells);
        keys.ReadOrWrite("ownedSpells", ref hero.ownedSpells);
        keys.ReadOrWrite("specialUnlocks", ref hero.specialUnlocks);
        keys.ReadOrWrite("achievementProgress", ref hero.achievementProgress);
        keys.ReadOrWrite("achievementRewarded", ref hero.achievementRewarded);
        keys.ReadOrWrite("iapCounts", ref hero.iapCounts);
        keys.ReadOrWrite("tipsSeen", ref hero.tipsSeen);
        keys.ReadOrWrite("buttonsClicked", ref hero.buttonsClicked);
        keys.ReadOrWrite("eventsTriggered", ref hero.eventsTriggered);
        keys.ReadOrWrite("dialogSeen", ref hero.dialogSeen);
        keys.ReadOrWrite("spawnItemCounts", ref hero.spawnItemCounts);
        keys.ReadOrWrite("statsOverall", ref hero.statsOverall);
        keys.ReadOrWrite("metricTrackers", ref hero.metricTrackers);
        keys.ReadOrWrite("optionToggles", ref hero.optionToggles);
        keys.ReadOrWrite("PetInfo", ref hero.PetInfo);
        keys.ReadOrWrite("KeyItemInfo", ref hero.KeyItemInfo);
        keys.ReadOrWrite("MapInfo", ref hero.MapInfo);
        keys.ReadOrWrite("LegendInfo", ref hero.LegendInfo);
        keys.ReadOrWrite("guid", ref hero.guid);
        keys.ReadOrWrite("seenVIPPopup", ref hero.seenVIPPopup);
        keys.ReadOrWrite("LoginInfo", ref hero.LoginInfo);
        keys.ReadOrWrite("DungeonInfo", ref hero.DungeonInfo);
        keys.ReadOrWrite("GamePromoFollowedURLS", ref hero.GamePromoFollowedURLS);
        keys.ReadOrWrite("GamePromoNoThanksURLS", ref hero.GamePromoNoThanksURLS);
        keys.ReadOrWrite("bundleOffer", ref hero.bundleOffer);
        keys.ReadOrWrite("lastCrusadeTimeStamp", ref hero.lastCrusadeTimeStamp);
        keys.ReadOrWrite("crusades", ref hero.crusades);
        keys.ReadOrWrite("HasMigratedBerserkerSkill", ref hero.HasMigratedBerserkerSkill);
        keys.ReadOrWrite("seenCurseForTheFirstTime", ref hero.seenCurseForTheFirstTime);
        keys.ReadOrWrite("runesSlotsUnlocked", ref hero.runesSlotsUnlocked);
        keys.ReadOrWrite("equippedRunes", ref hero.equippedRunes);
        keys.ReadOrWrite("inventoryRunes", ref hero.inventoryRunes);
        keys.ReadOrWrite("lootChests", ref hero.lootChests);
        keys.ReadOrWrite("freeChest", ref hero.freeChest);
        keys.ReadOrWrite("vipChest", ref hero.vipChest);
        keys.ReadOrWrite("useItemInventory", ref hero.useItemInventory);
        keys.ReadOrWrite("curBuffs", ref hero.curBuffs);
        keys.ReadOrWrite("purhchasedBundles", ref hero.purhchasedBundles);
        keys.ReadOrWrite("giftPieces", ref hero.giftPieces);
        keys.ReadOrWrite("furthestDailyDungeonDist", ref hero.furthestDailyDungeonDist);
        keys.ReadOrWrite("gotTier1ChestOnFirstBoss", ref hero.gotTier1ChestOnFirstBoss);
        keys.ReadOrWrite("aquiredNewConsumables", ref hero.aquiredNewConsumables);
        keys.ReadOrWrite("miniBonusShowTime", ref hero.miniBonusShowTime);
        keys.ReadOrWrite("currentMiniBonusShowTime", ref hero.currentMiniBonusShowTime);
        keys.ReadOrWrite("miniBoxBonusDayOfYear", ref hero.miniBoxBonusDayOfYear);
        keys.ReadOrWrite("miniBoxDayOfYearCount", ref hero.miniBoxDayOfYearCount);
        keys.ReadOrWrite("megaBoxBonusDayOfYear", ref hero.megaBoxBonusDayOfYear);
        keys.ReadOrWrite("megaBoxDayOfYearCount", ref hero.megaBoxDayOfYearCount);
    }
}
