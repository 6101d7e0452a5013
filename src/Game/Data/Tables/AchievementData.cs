/*
 * Builds the game's achievements from a fixed table, in which a row states one goal, one reward
 * and the texts to show. The position of a row becomes the id of its achievement, and that id also
 * gives the name used for the achievement services. When an AchievementData is created, the field
 * initializer first converts all the rows, then the constructor switches one achievement off and
 * collects the enabled ones for display. The full array can be indexed by id, for instance with
 * the constants in AchievementId. A position in the filtered list is not an id, because disabled
 * achievements are left out there.
 */
namespace Tormalyn;

/// <summary>
/// The types of goals. <see cref="UseSpecificItem"/>, <see cref="DefeatEnemies"/> and <see cref="WinPrize"/> can
/// require a certain item, enemy or prize. Goals of the type <see cref="ReachMilestone"/> are completed by the code for
/// the place or level that the hero must reach.
/// </summary>
public enum AchievementGoal
{
    /// <summary>
    /// The position of a member is its number, which CreateAchievement passes to SetGoal as an int:
    /// RunDistance is 0, DefeatEnemies is 4 and BuyEpicGear is 7. Inserting or moving a member
    /// renumbers those after it, so code that works with the plain numbers would match a different
    /// goal. A member added at the end leaves the existing numbers alone.
    /// </summary>
    RunDistance, UseItems, CastSpells, GetGear, DefeatEnemies, BlockAttacks, BuyPet, BuyEpicGear,
    /// <summary>
    /// The hero mode goals are types of their own, so the table can ask for the same feat twice:
    /// enemy 25 is the target of True Hero through DefeatEnemies and of Truest Hero through
    /// DefeatEnemiesInHeroMode. UseSpecificItem needs an item id, while the rows for UseItems have
    /// -1 and accept any item.
    /// </summary>
    DefeatEnemiesInHeroMode, RunDistanceInHeroMode, UpgradePet, UseSpecificItem, UsePetAction, LoginStreak,
    /// <summary>
    /// The unit of the amount depends on the type: FinishWorldMap rows give a percentage of the map
    /// (10, 50 or 100), and ReachLegendLevel rows give the level itself (1 or 5). All
    /// ReachMilestone rows have the goal id -1 and the amount 1, so the goal can't tell them apart.
    /// Only the id of the achievement does.
    /// </summary>
    FinishMasterStage, WinPrize, FinishWorldMap, ReachLegendLevel, SpendPerkPoint, VisitEpicShop, ReachMilestone,
}

/// <summary>The achievements. Each hero gets the reward of an achievement once.</summary>
public class AchievementData
{
    /// <summary>
    /// Decides how the id and the amount of a reward are read, so the same id means different
    /// things for different kinds: Champion gives item 4, but Just Running gives unlock 4. Gold,
    /// Orbs and Coins are plain amounts that need no id. The members are passed on as ints, from 0
    /// for Gold to 6 for KeyItem, so their order matters too.
    /// </summary>
    public enum RewardKind { Gold, Item, Unlock, Orbs, Coins, Tickets, KeyItem }

    /// <summary>
    /// The goal and the reward each have a type, the id of a certain item or enemy (-1 for any), and an amount.
    /// </summary>
    record struct Row(
        string Name, string Text, AchievementGoal Goal, int GoalId, int GoalAmount,
        RewardKind Reward, int RewardId, int RewardAmount, string Icon);

    /// <summary>
    /// The order of the rows is part of the data, because the index of a row is its id: Out for a
    /// Stroll is 0 and True Hero is 18. Add new rows at the end. A row inserted, moved or deleted
    /// further up shifts the ids after it, and then the constants in AchievementId and the service
    /// ids point to the wrong achievements. The Unlock rewards use each id from 0 to 19 exactly
    /// once, so a new one needs an id that is not taken yet.
    /// </summary>
    static readonly Row[] rows =
    [
        new("Out for a Stroll",       "Run 10 meters",                              AchievementGoal.RunDistance,              -1,    10, RewardKind.Item,     0,     1, "icon_achieve_vell1"),
        new("Just Running",           "Run 250 meters",                             AchievementGoal.RunDistance,              -1,   250, RewardKind.Unlock,   4,     1, "icon_achieve_vell2"),
        new("Runner Extreme",         "Run 2500 meters",                            AchievementGoal.RunDistance,              -1,  2500, RewardKind.Unlock,   5,     1, "icon_achieve_vell3"),
        new("Marathon Runner",        "Run 15000 meters",                           AchievementGoal.RunDistance,              -1, 15000, RewardKind.Item,    21,     1, "icon_achieve_vell4"),
        new("Items are Fun!",         "Use an item",                                AchievementGoal.UseItems,                 -1,     1, RewardKind.Gold,    -1,    50, "icon_achieve_item1"),
        new("Potion Popper",          "Use 25 items",                               AchievementGoal.UseItems,                 -1,    25, RewardKind.Gold,    -1,   500, "icon_achieve_item2"),
        new("Item Aficionado",        "Use 100 items",                              AchievementGoal.UseItems,                 -1,   100, RewardKind.Unlock,   9,     1, "icon_achieve_item3"),
        new("Apprentice",             "Cast a spell",                               AchievementGoal.CastSpells,               -1,     1, RewardKind.Item,     2,     1, "icon_achieve_spell1"),
        new("Mage",                   "Cast 25 spells",                             AchievementGoal.CastSpells,               -1,    25, RewardKind.Item,     3,     1, "icon_achieve_spell2"),
        new("Wizard",                 "Cast 100 spells",                            AchievementGoal.CastSpells,               -1,   100, RewardKind.Unlock,   2,     1, "icon_achieve_spell3"),
        new("New Threads",            "Buy a piece gear",                           AchievementGoal.GetGear,                  -1,     1, RewardKind.Item,     5,     1, "icon_achieve_gear1"),
        new("Poppin' Tags",           "Buy 10 pieces of gear",                      AchievementGoal.GetGear,                  -1,    10, RewardKind.Item,    14,     1, "icon_achieve_gear2"),
        new("Big Spender",            "Buy 25 pieces of gear",                      AchievementGoal.GetGear,                  -1,    25, RewardKind.Unlock,   8,     1, "icon_achieve_gear3"),
        new("King Killer",            "Defeat the Goblin King",                     AchievementGoal.DefeatEnemies,            20,     1, RewardKind.Unlock,   0,     1, "icon_bossOgre_dead"),
        new("Bat Basher",             "Defeat the Great Bat",                       AchievementGoal.DefeatEnemies,            21,     1, RewardKind.Unlock,   1,     1, "icon_bossBat_dead"),
        new("Jelly Juicer",           "Defeat the Ooze Queen",                      AchievementGoal.DefeatEnemies,            22,     1, RewardKind.Unlock,  10,     1, "icon_bossOoze_dead"),
        new("Monster Masher",         "Defeat the Swamp Monster",                   AchievementGoal.DefeatEnemies,            23,     1, RewardKind.Unlock,  11,     1, "icon_bossSwamp_dead"),
        new("Knight Krusher",         "Defeat the Dark Knight",                     AchievementGoal.DefeatEnemies,            24,     1, RewardKind.Unlock,   7,     1, "icon_bossKnight_dead"),
        new("True Hero",              "Defeat the ???",                             AchievementGoal.DefeatEnemies,            25,     1, RewardKind.Unlock,  12,     1, "icon_bossLich_dead"),
        new("Goblin Slayer",          "Defeat 10 enemies",                          AchievementGoal.DefeatEnemies,            -1,    10, RewardKind.Item,    16,     1, "icon_achieve_enemy1"),
        new("Mob Mangler",            "Defeat 250 enemies",                         AchievementGoal.DefeatEnemies,            -1,   250, RewardKind.Item,    12,     1, "icon_achieve_enemy2"),
        new("Champion",               "Defeat 2500 enemies",                        AchievementGoal.DefeatEnemies,            -1,  2500, RewardKind.Item,     4,     1, "icon_achieve_enemy3"),
        new("The One",                "Defeat 15000 enemies",                       AchievementGoal.DefeatEnemies,            -1, 15000, RewardKind.Unlock,   3,     1, "icon_achieve_enemy4"),
        new("I Blocked!",             "Block an attack",                            AchievementGoal.BlockAttacks,             -1,     1, RewardKind.Gold,    -1,    50, "icon_achieve_block1"),
        new("Blocker",                "Block 10 times",                             AchievementGoal.BlockAttacks,             -1,    10, RewardKind.Item,     6,     1, "icon_achieve_block2"),
        new("That's SIR Blocker",     "Block 100 times",                            AchievementGoal.BlockAttacks,             -1,   100, RewardKind.Unlock,   6,     1, "icon_achieve_block3"),
        new("Hero Sprinter",          "Run 500 meters in Hero mode",                AchievementGoal.RunDistanceInHeroMode,    -1,   500, RewardKind.Coins,   -1,     5, "achieveIcon_boot"),
        new("Running Hero",           "Run 2500 meters in Hero mode",               AchievementGoal.RunDistanceInHeroMode,    -1,  2500, RewardKind.Unlock,  13,     1, "achieveIcon_boot"),
        new("Heroicathon",            "Run 15000 meters in Hero mode",              AchievementGoal.RunDistanceInHeroMode,    -1, 15000, RewardKind.Unlock,  14,     1, "achieveIcon_boot"),
        new("Truest Hero",            "Defeat the 'Lich' in Hero mode",             AchievementGoal.DefeatEnemiesInHeroMode,  25,     1, RewardKind.Unlock,  15,     1, "achieveIcon_lichhead"),
        new("Wrangler",               "Buy a Pet",                                  AchievementGoal.BuyPet,                   -1,     1, RewardKind.Orbs,    -1,    10, "achieveIcon_pet"),
        new("Good Boy!",              "Upgrade a Pet",                              AchievementGoal.UpgradePet,               -1,     1, RewardKind.Unlock,  16,     1, "achieveIcon_bear"),
        new("It's Epic Time!",        "Visit the Epic Shop",                        AchievementGoal.VisitEpicShop,            -1,     1, RewardKind.Coins,   -1,     1, "achieveIcon_epicstore"),
        new("Purples are Best",       "Buy an Epic item",                           AchievementGoal.BuyEpicGear,              -1,     1, RewardKind.Gold,    -1,  2500, "achieveIcon_epicSword"),
        // Intended: the reward is only 5 gold.
        new("Sit Boo-Boo Sit",        "Use your pet's ability 25 times",            AchievementGoal.UsePetAction,             -1,    25, RewardKind.Gold,     3,     5, "achieveIcon_usePet"),
        new("Snowball Fight!",        "Throw 50 Snowballs",                         AchievementGoal.UseSpecificItem,          25,    50, RewardKind.Unlock,  17,     1, "achieveIcon_snowballFight"),
        new("Endurance Runner",       "Play on 5 consecutive days",                 AchievementGoal.LoginStreak,              -1,     5, RewardKind.Unlock,  18,     1, "icon_achieve_enduranceRunner"),
        new("Chowing Down",           "Feed your pet 50 pet treats",                AchievementGoal.UseSpecificItem,          26,    50, RewardKind.Unlock,  19,     1, "icon_achieve_pet1"),
        new("Mini-Mastery",           "Finish a Master node",                       AchievementGoal.FinishMasterStage,        -1,     1, RewardKind.Item,    27,     1, "achievmentIcon_38"),
        new("Day Tripper",            "Finish 10% of the World Map",                AchievementGoal.FinishWorldMap,           -1,    10, RewardKind.Tickets,  5,     5, "achievmentIcon_39"),
        new("Navigator",              "Finish 50% of the World Map",                AchievementGoal.FinishWorldMap,           -1,    50, RewardKind.Tickets,  5,    10, "achievmentIcon_41"),
        new("Globetrotter",           "Finish 100% of the World Map",               AchievementGoal.FinishWorldMap,           -1,   100, RewardKind.KeyItem, 18,     1, "achievmentIcon_41"),
        new("Eagle Eye",              "Win all Archery prizes",                     AchievementGoal.WinPrize,                  4,     1, RewardKind.Gold,    -1,  1000, "achievmentIcon_42"),
        new("Horde Hunter",           "Win all Goblin Horde prizes",                AchievementGoal.WinPrize,                106,     1, RewardKind.Gold,    -1,  1500, "achievmentIcon_43"),
        new("The Legend Begins",      "Earn your first Legend Level",               AchievementGoal.ReachLegendLevel,         -1,     1, RewardKind.Gold,    -1,  1000, "achievmentIcon_44"),
        new("Perk Up!",               "Spend a Perk Point",                         AchievementGoal.SpendPerkPoint,           -1,     1, RewardKind.Gold,    -1,  1500, "achievmentIcon_45"),
        new("Living Legend",          "Earn Legend Level 5",                        AchievementGoal.ReachLegendLevel,         -1,     5, RewardKind.Gold,    -1, 10000, "achievmentIcon_46"),
        new("Dark Forest Explorer",   "Make your way to the Dark Forest",           AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    20,    10, "achievementIcon_47"),
        new("Gloom Caverns Explorer", "Make your way to the Gloom Caverns",         AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    38,    10, "achievementIcon_48"),
        new("Deadly Marsh Explorer",  "Make your way to the Deadly Marsh",          AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,     1,    10, "achievementIcon_49"),
        new("Castle Explorer",        "Make your way to the Castle",                AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,     3,    10, "achievementIcon_50"),
        new("Dark Castle Explorer",   "Make your way to the Dark Castle",           AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    24,     5, "achievementIcon_51"),
        new("A New Challenge Awaits", "Enter the Daily Dungeon for the first time", AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    27,     5, "achievementIcon_52"),
        new("Safe for now",           "Reach a Daily Dungeon safe room",            AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Gold,    -1,   500, "achievementIcon_54"),
        new("Floor Master",           "Defeat a boss in the Daily Dungeon",         AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Gold,    -1,  2000, "achievementIcon_53"),
        new("Wraith Wrecker",         "Defeat the Wraith in the Daily Dungeon",     AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    69,    10, "icon_bossWraith_dead"),
        new("Learning to Run",        "Reach Level 25",                             AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    22,     5, "achievementIcon_55"),
        new("Running is Easy",        "Reach Level 60",                             AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,     4,     3, "achievementIcon_56"),
        new("Master Runner",          "Reach Level 100",                            AchievementGoal.ReachMilestone,           -1,     1, RewardKind.Item,    21,     1, "achievementIcon_57"),
    ];

    /// <summary>
    /// Select passes the index of each row as the second argument of CreateAchievement, which makes
    /// achievementData[id].id equal to id. This initializer runs before the body of the
    /// constructor, so the array is complete when the constructor changes an entry. Each
    /// AchievementData gets newly created achievements, while the rows are shared. The array can't
    /// be replaced, but its entries can still be changed.
    /// </summary>
    public readonly AchievementDef[] achievementData = [.. rows.Select(CreateAchievement)];

    /// <summary>The achievements that the player can see.</summary>
    public readonly List<AchievementDef> sortedAchieves;

    /// <summary>
    /// Hides achievements first and fills the list afterwards. The list is a snapshot: changing the
    /// enabled flag of an achievement later neither adds it to sortedAchieves nor removes it. The
    /// filter keeps the order of the table, so the list is in the order of the ids, with gaps where
    /// achievements are disabled.
    /// </summary>
    public AchievementData()
    {
        // Navigator is hidden with a flag instead of being deleted from the table, so that it
        // keeps its place at id 40 and Globetrotter stays at 41. This must happen before the next
        // statement, which reads the flag. To hide another achievement, disable it here as well.
        achievementData[AchievementId.Navigator].enabled = false;
        sortedAchieves = [.. achievementData.Where(row => row.enabled)];
    }

    /// <summary>
    /// Converts one row into the object that the game works with. The id must be the index of the
    /// row in the table, since the rows don't contain it themselves.
    /// </summary>
    static AchievementDef CreateAchievement(Row row, int id)
    {
        // The enabled flag isn't set here, so a new achievement has the value that AchievementDef
        // gives it, and the constructor of AchievementData depends on that value when it fills the
        // list.
        var achievement = new AchievementDef { id = id, name = row.Name, desc = row.Text, iconName = row.Icon };
        // The goal type is stored as a number, hence the cast. King Killer, for example, becomes
        // type 4, id 20 and amount 1: defeat enemy 20 once.
        achievement.SetGoal((int)row.Goal, row.GoalId, row.GoalAmount);
        // The reward works the same way: Poppin' Tags becomes type 1, id 14 and amount 1, which is
        // one piece of item 14.
        achievement.SetReward((int)row.Reward, row.RewardId, row.RewardAmount);

        // Both platforms use the same service id, built from the position in the table: True Hero
        // is "ty_18". These strings have to match the achievements registered with the services,
        // which is another reason why the id of an existing row must not change.
        string serviceId = $"ty_{id}";
        achievement.achievementId_IOS = serviceId;
        achievement.achievementId_Android = serviceId;
        return achievement;
    }
}
