namespace Tormalyn;

/// What counts for an achievement. `UseThis`, `Defeat` and `WinPrize` may ask for one in particular;
/// `Reach` is told by the place that was reached.
public enum Goal
{
    Run, Use, Cast, GetGear, Defeat, Block, BuyPet, BuyEpicGear, DefeatAsHero, RunAsHero, UpgradePet, UseThis, PetAction, Logins, Master,
    WinPrize, WorldMap, LegendLevel, Perk, EpicShop, Reach,
}

/// The deeds that are rewarded once for each hero.
public class AchievementData
{
    public enum Gift { Gold, Item, Unlock, Orbs, Coins, Tickets, KeyItem }

    /// For the goal and for the gift: the kind, which one (-1 for any), how many.
    record struct Row(string Name, string Text, Goal Goal, int GoalId, int Count, Gift Gift, int GiftId, int Amount, string Icon);

    static readonly Row[] rows =
    [
        new("Out for a Stroll",       "Run 10 meters",                              Goal.Run,           -1,    10, Gift.Item,     0,     1, "icon_achieve_vell1"),
        new("Just Running",           "Run 250 meters",                             Goal.Run,           -1,   250, Gift.Unlock,   4,     1, "icon_achieve_vell2"),
        new("Runner Extreme",         "Run 2500 meters",                            Goal.Run,           -1,  2500, Gift.Unlock,   5,     1, "icon_achieve_vell3"),
        new("Marathon Runner",        "Run 15000 meters",                           Goal.Run,           -1, 15000, Gift.Item,    21,     1, "icon_achieve_vell4"),
        new("Items are Fun!",         "Use an item",                                Goal.Use,           -1,     1, Gift.Gold,    -1,    50, "icon_achieve_item1"),
        new("Potion Popper",          "Use 25 items",                               Goal.Use,           -1,    25, Gift.Gold,    -1,   500, "icon_achieve_item2"),
        new("Item Aficionado",        "Use 100 items",                              Goal.Use,           -1,   100, Gift.Unlock,   9,     1, "icon_achieve_item3"),
        new("Apprentice",             "Cast a spell",                               Goal.Cast,          -1,     1, Gift.Item,     2,     1, "icon_achieve_spell1"),
        new("Mage",                   "Cast 25 spells",                             Goal.Cast,          -1,    25, Gift.Item,     3,     1, "icon_achieve_spell2"),
        new("Wizard",                 "Cast 100 spells",                            Goal.Cast,          -1,   100, Gift.Unlock,   2,     1, "icon_achieve_spell3"),
        new("New Threads",            "Buy a piece gear",                           Goal.GetGear,       -1,     1, Gift.Item,     5,     1, "icon_achieve_gear1"),
        new("Poppin' Tags",           "Buy 10 pieces of gear",                      Goal.GetGear,       -1,    10, Gift.Item,    14,     1, "icon_achieve_gear2"),
        new("Big Spender",            "Buy 25 pieces of gear",                      Goal.GetGear,       -1,    25, Gift.Unlock,   8,     1, "icon_achieve_gear3"),
        new("King Killer",            "Defeat the Goblin King",                     Goal.Defeat,        20,     1, Gift.Unlock,   0,     1, "icon_bossOgre_dead"),
        new("Bat Basher",             "Defeat the Great Bat",                       Goal.Defeat,        21,     1, Gift.Unlock,   1,     1, "icon_bossBat_dead"),
        new("Jelly Juicer",           "Defeat the Ooze Queen",                      Goal.Defeat,        22,     1, Gift.Unlock,  10,     1, "icon_bossOoze_dead"),
        new("Monster Masher",         "Defeat the Swamp Monster",                   Goal.Defeat,        23,     1, Gift.Unlock,  11,     1, "icon_bossSwamp_dead"),
        new("Knight Krusher",         "Defeat the Dark Knight",                     Goal.Defeat,        24,     1, Gift.Unlock,   7,     1, "icon_bossKnight_dead"),
        new("True Hero",              "Defeat the ???",                             Goal.Defeat,        25,     1, Gift.Unlock,  12,     1, "icon_bossLich_dead"),
        new("Goblin Slayer",          "Defeat 10 enemies",                          Goal.Defeat,        -1,    10, Gift.Item,    16,     1, "icon_achieve_enemy1"),
        new("Mob Mangler",            "Defeat 250 enemies",                         Goal.Defeat,        -1,   250, Gift.Item,    12,     1, "icon_achieve_enemy2"),
        new("Champion",               "Defeat 2500 enemies",                        Goal.Defeat,        -1,  2500, Gift.Item,     4,     1, "icon_achieve_enemy3"),
        new("The One",                "Defeat 15000 enemies",                       Goal.Defeat,        -1, 15000, Gift.Unlock,   3,     1, "icon_achieve_enemy4"),
        new("I Blocked!",             "Block an attack",                            Goal.Block,         -1,     1, Gift.Gold,    -1,    50, "icon_achieve_block1"),
        new("Blocker",                "Block 10 times",                             Goal.Block,         -1,    10, Gift.Item,     6,     1, "icon_achieve_block2"),
        new("That's SIR Blocker",     "Block 100 times",                            Goal.Block,         -1,   100, Gift.Unlock,   6,     1, "icon_achieve_block3"),
        new("Hero Sprinter",          "Run 500 meters in Hero mode",                Goal.RunAsHero,     -1,   500, Gift.Coins,   -1,     5, "achieveIcon_boot"),
        new("Running Hero",           "Run 2500 meters in Hero mode",               Goal.RunAsHero,     -1,  2500, Gift.Unlock,  13,     1, "achieveIcon_boot"),
        new("Heroicathon",            "Run 15000 meters in Hero mode",              Goal.RunAsHero,     -1, 15000, Gift.Unlock,  14,     1, "achieveIcon_boot"),
        new("Truest Hero",            "Defeat the 'Lich' in Hero mode",             Goal.DefeatAsHero,  25,     1, Gift.Unlock,  15,     1, "achieveIcon_lichhead"),
        new("Wrangler",               "Buy a Pet",                                  Goal.BuyPet,        -1,     1, Gift.Orbs,    -1,    10, "achieveIcon_pet"),
        new("Good Boy!",              "Upgrade a Pet",                              Goal.UpgradePet,    -1,     1, Gift.Unlock,  16,     1, "achieveIcon_bear"),
        new("It's Epic Time!",        "Visit the Epic Shop",                        Goal.EpicShop,      -1,     1, Gift.Coins,   -1,     1, "achieveIcon_epicstore"),
        new("Purples are Best",       "Buy an Epic item",                           Goal.BuyEpicGear,   -1,     1, Gift.Gold,    -1,  2500, "achieveIcon_epicSword"),
        new("Sit Boo-Boo Sit",        "Use your pet's ability 25 times",            Goal.PetAction,     -1,    25, Gift.Gold,     3,     5, "achieveIcon_usePet"),
        new("Snowball Fight!",        "Throw 50 Snowballs",                         Goal.UseThis,       25,    50, Gift.Unlock,  17,     1, "achieveIcon_snowballFight"),
        new("Endurance Runner",       "Play on 5 consecutive days",                 Goal.Logins,        -1,     5, Gift.Unlock,  18,     1, "icon_achieve_enduranceRunner"),
        new("Chowing Down",           "Feed your pet 50 pet treats",                Goal.UseThis,       26,    50, Gift.Unlock,  19,     1, "icon_achieve_pet1"),
        new("Mini-Mastery",           "Finish a Master node",                       Goal.Master,        -1,     1, Gift.Item,    27,     1, "achievmentIcon_38"),
        new("Day Tripper",            "Finish 10% of the World Map",                Goal.WorldMap,      -1,    10, Gift.Tickets,  5,     5, "achievmentIcon_39"),
        new("Navigator",              "Finish 50% of the World Map",                Goal.WorldMap,      -1,    50, Gift.Tickets,  5,    10, "achievmentIcon_41"),
        new("Globetrotter",           "Finish 100% of the World Map",               Goal.WorldMap,      -1,   100, Gift.KeyItem, 18,     1, "achievmentIcon_41"),
        new("Eagle Eye",              "Win all Archery prizes",                     Goal.WinPrize,       4,     1, Gift.Gold,    -1,  1000, "achievmentIcon_42"),
        new("Horde Hunter",           "Win all Goblin Horde prizes",                Goal.WinPrize,     106,     1, Gift.Gold,    -1,  1500, "achievmentIcon_43"),
        new("The Legend Begins",      "Earn your first Legend Level",               Goal.LegendLevel,   -1,     1, Gift.Gold,    -1,  1000, "achievmentIcon_44"),
        new("Perk Up!",               "Spend a Perk Point",                         Goal.Perk,          -1,     1, Gift.Gold,    -1,  1500, "achievmentIcon_45"),
        new("Living Legend",          "Earn Legend Level 5",                        Goal.LegendLevel,   -1,     5, Gift.Gold,    -1, 10000, "achievmentIcon_46"),
        new("Dark Forest Explorer",   "Make your way to the Dark Forest",           Goal.Reach,         -1,     1, Gift.Item,    20,    10, "achievementIcon_47"),
        new("Gloom Caverns Explorer", "Make your way to the Gloom Caverns",         Goal.Reach,         -1,     1, Gift.Item,    38,    10, "achievementIcon_48"),
        new("Deadly Marsh Explorer",  "Make your way to the Deadly Marsh",          Goal.Reach,         -1,     1, Gift.Item,     1,    10, "achievementIcon_49"),
        new("Castle Explorer",        "Make your way to the Castle",                Goal.Reach,         -1,     1, Gift.Item,     3,    10, "achievementIcon_50"),
        new("Dark Castle Explorer",   "Make your way to the Dark Castle",           Goal.Reach,         -1,     1, Gift.Item,    24,     5, "achievementIcon_51"),
        new("A New Challenge Awaits", "Enter the Daily Dungeon for the first time", Goal.Reach,         -1,     1, Gift.Item,    27,     5, "achievementIcon_52"),
        new("Safe for now",           "Reach a Daily Dungeon safe room",            Goal.Reach,         -1,     1, Gift.Gold,    -1,   500, "achievementIcon_54"),
        new("Floor Master",           "Defeat a boss in the Daily Dungeon",         Goal.Reach,         -1,     1, Gift.Gold,    -1,  2000, "achievementIcon_53"),
        new("Wraith Wrecker",         "Defeat the Wraith in the Daily Dungeon",     Goal.Reach,         -1,     1, Gift.Item,    69,    10, "icon_bossWraith_dead"),
        new("Learning to Run",        "Reach Level 25",                             Goal.Reach,         -1,     1, Gift.Item,    22,     5, "achievementIcon_55"),
        new("Running is Easy",        "Reach Level 60",                             Goal.Reach,         -1,     1, Gift.Item,     4,     3, "achievementIcon_56"),
        new("Master Runner",          "Reach Level 100",                            Goal.Reach,         -1,     1, Gift.Item,    21,     1, "achievementIcon_57"),
    ];

    public readonly AchievementDef[] achievementData = [.. rows.Select(Build)];

    /// Those that are shown.
    public readonly List<AchievementDef> sortedAchieves;

    public AchievementData()
    {
        achievementData[AchievementId.Navigator].enabled = false;
        sortedAchieves = [.. achievementData.Where(row => row.enabled)];
    }

    static AchievementDef Build(Row row, int id)
    {
        var achievement = new AchievementDef { id = id, name = row.Name, desc = row.Text, iconName = row.Icon };
        achievement.SetGoal((int)row.Goal, row.GoalId, row.Count);
        achievement.SetReward((int)row.Gift, row.GiftId, row.Amount);
        achievement.achievementId_IOS = achievement.achievementId_Android = $"ty_{id}";
        return achievement;
    }
}
