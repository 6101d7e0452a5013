namespace Tormalyn;

/// What is told once, when it first matters.
public class TipData
{
    public readonly TipDef[] tipData =
    [
        new(0,  "Gear Shop Open!",    "You can now buy new Weapons and other powerful Gear!",                                                  "icon_storeGear"),
        new(1,  "Item Shop Open!",    "You can now buy potions and other fun Items!",                                                          "icon_storeItems"),
        new(2,  "Magic Shop Open!",   "You can now buy and upgrade Spells!",                                                                   "icon_storeSpells"),
        new(3,  "Quests!",            "Quests are now available. Complete them to earn extra Loot!",                                           "icon_quests"),
        new(4,  "Level Up!",          "Your HP and Mana increased and you earned 3 Skill Points!",                                             "icon_levelUp"),
        new(5,  "Hero Mode!",         "Battle through much harder enemies to earn Dozu Voded!",                                                "tipIcon_heroMode"),
        new(6,  "Epic Shop!",         "The Epic Shop sells items with unique properties! Earn epic coins by playing Hero Mode.",               "icon_shop_epic01"),
        new(7,  "Pets!",              "Pets are now available. Upgrade and Accessorize them to help you in battle!",                           "achieveIcon_bear"),
        new(8,  "Key Items!",         "These special items unlock new areas, grant special abilities and more!",                               "tipIcon_keyItem"),
        new(9,  "Bonuses!",           "You can now earn bonuses! Acquire gear, upgrade spells and more for special bonuses!",                  "tipIcon_bonus"),
        new(10, "Gladiator's Gift",   "Acquire gear to increase your Damage and Defense.",                                                     "keyItemIcon_7"),
        new(11, "Sorceror's Surplus", "Upgrade spells to increase your Intelligence and Mana.",                                                "keyItemIcon_8"),
        new(12, "Wanderer's Wealth",  "Play on consecutive days to boost your Health.",                                                        "keyItemIcon_9"),
        new(13, "World Map Found!",   "World Map Mode is now available! Find new stages, mini-games, challenges and more!",                    "keyItemIcon_14"),
        new(14, "World Map",          "Welcome to the World Map!! Explore new stages, find secrets, and uncover mini-games and challenges!",   "keyItemIcon_14"),
        new(15, "Master Mode",        "Master Mode is available! Replay stages up to five times with increased difficulty!",                   "tipIcon_heroMode"),
        new(16, "Legend Levels",      "Become a Legend and access permanent perks and bonuses! The higher the level, the more points earned!", "keyItemIcon_19"),
        new(17, "Legendary Gear",     "Legendary Gear improves each time you find it in the Daily Dungeon. You can only equip one, though!",   "icon_legend"),
    ];
}
