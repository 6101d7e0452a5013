/*
 * Holds the title, text and icon of each tip that announces a new part of the game. It is a plain
 * table without logic: the field initializer creates the rows once per TipData object, and TipId
 * supplies the ids, so that a tip can be named in code and its number can be saved. Whether a tip
 * has already been shown is not recorded here.
 */
using static Tormalyn.TipId;

namespace Tormalyn;

/// <summary>Tips that are shown once, when the hero unlocks a part of the game.</summary>
public class TipData
{
    /// <summary>
    /// The rows stand in the order of their ids, so the position of a tip equals its id, from 0 for
    /// GearShop to 17 for LegendaryGear. A new tip belongs at the end with the next number, because
    /// an insertion would shift the later rows away from their ids. The texts are fixed strings:
    /// the 3 Skill Points of LevelUp and the five replays of MasterMode do not follow the game's
    /// rules by themselves and must be edited along with them. Icons may repeat, as keyItemIcon_14
    /// does for both World Map tips.
    /// </summary>
    public readonly TipDef[] tipData =
    [
        new(GearShop,         "Gear Shop Open!",    "You can now buy new Weapons and other powerful Gear!",                                                  "icon_storeGear"),
        new(ItemShop,         "Item Shop Open!",    "You can now buy potions and other fun Items!",                                                          "icon_storeItems"),
        new(MagicShop,        "Magic Shop Open!",   "You can now buy and upgrade Spells!",                                                                   "icon_storeSpells"),
        new(Quests,           "Quests!",            "Quests are now available. Complete them to earn extra Loot!",                                           "icon_quests"),
        new(LevelUp,          "Level Up!",          "Your HP and Mana increased and you earned 3 Skill Points!",                                             "icon_levelUp"),
        new(HeroMode,         "Hero Mode!",         "Battle through much harder enemies to earn Dozu Voded!",                                                "tipIcon_heroMode"),
        new(EpicShop,         "Epic Shop!",         "The Epic Shop sells items with unique properties! Earn epic coins by playing Hero Mode.",               "icon_shop_epic01"),
        new(Pets,             "Pets!",              "Pets are now available. Upgrade and Accessorize them to help you in battle!",                           "achieveIcon_bear"),
        new(KeyItems,         "Key Items!",         "These special items unlock new areas, grant special abilities and more!",                               "tipIcon_keyItem"),
        new(Bonuses,          "Bonuses!",           "You can now earn bonuses! Acquire gear, upgrade spells and more for special bonuses!",                  "tipIcon_bonus"),
        new(GladiatorsGift,   "Gladiator's Gift",   "Acquire gear to increase your Damage and Defense.",                                                     "keyItemIcon_7"),
        new(SorcerorsSurplus, "Sorceror's Surplus", "Upgrade spells to increase your Intelligence and Mana.",                                                "keyItemIcon_8"),
        new(WanderersWealth,  "Wanderer's Wealth",  "Play on consecutive days to boost your Health.",                                                        "keyItemIcon_9"),
        new(WorldMapFound,    "World Map Found!",   "World Map Mode is now available! Find new stages, mini-games, challenges and more!",                    "keyItemIcon_14"),
        new(WorldMap,         "World Map",          "Welcome to the World Map!! Explore new stages, find secrets, and uncover mini-games and challenges!",   "keyItemIcon_14"),
        new(MasterMode,       "Master Mode",        "Master Mode is available! Replay stages up to five times with increased difficulty!",                   "tipIcon_heroMode"),
        new(LegendLevels,     "Legend Levels",      "Become a Legend and access permanent perks and bonuses! The higher the level, the more points earned!", "keyItemIcon_19"),
        new(LegendaryGear,    "Legendary Gear",     "Legendary Gear improves each time you find it in the Daily Dungeon. You can only equip one, though!",   "icon_legend"),
    ];
}
