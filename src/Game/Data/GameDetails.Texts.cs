namespace Tormalyn;

/// <summary>Texts that the player sees, indexed by enum values.</summary>
public static partial class GameDetails
{
    /// <summary>Ratings for the time in which the hero completed an area, from the best to the worst.</summary>
    public static readonly string[] areaRatings = ["A+", "A", "B", "C"];

    /// <summary>Names indexed by <see cref="E.Areas"/>.</summary>
    public static readonly string[] areaText =
        ["Goblin Hills", "Dark Forest", "Gloom Cavern", "Deadly Marsh", "Castle", "Castle 2"];

    /// <summary>
    /// Names of the areas that exist only in dungeons. The first one is <see cref="E.LevelEnviro.Catacombs"/>.
    /// </summary>
    public static readonly string[] dungeonAreaText =
    [
        "Catacombs", "Sunken Ruins", "Lava Temple", "Desert Ruins", "Ice Cavern", "Cemetery",
        "Mountain Pass", "Highlands Bridge", "Ghost Ship",
    ];

    /// <summary>Names of the enemies' abilities in the bestiary.</summary>
    public static readonly string[] enemyAbilityText =
        ["Def", "MDef", "MBurn", "Poison", "Stun", "Blind", "Steal", "Dodge", "Slow"];

    /// <summary>Texts indexed by <see cref="ModeRules"/>.</summary>
    public static readonly string[] conditionsText =
    [
        "No Blocking", "No Attacking", "No Items", "No Spells", "No Pets", "Take 2x Damage", "Deal 1/2 Damage",
        "No Armor", "Painful Magic", "Painful Items", "No Charge Attacks", "Environment Damage", "Dehydration",
        "Freeze Damage",
    ];

    /// <summary>Names indexed by <see cref="E.StatsOverall"/>.</summary>
    public static readonly string[] statsOverallText =
    [
        "Best Gold", "Best Distance", "Total Gold", "Total Distance", "Run Time", "Damage Taken",
        "Spells Used", "Items Used", "Loops Complete",
        "Furthest Area", "Monsters KOs", "Boss KOs", "Highest Combo", "Areas Completed",
        "Quests Completed", "Max Loops in Run", "Pet Actions",
    ];

    /// <summary>Short names indexed by <see cref="E.Attribs"/>. The last two attributes have no name.</summary>
    public static readonly string[] attribBonusText =
    [
        "Max HP", "A Spd", "Attack", "Damage", "Range", "Speed", "Accel", "HP Regen", "Defense", "Dodge%", "Crit%",
        "Crit Damage%", "Luck", "Return Damage", "Instant Kill%", "Revive%", "Revive HP", "Max Items", "Max MP",
        "Mana Cost%", "Item Cooldown%", "Mana Regen", "Invincibility", "Size", "Vs. Weakness%", "Boss Loot%",
        "Item Slots", "Spell Slots", "Dupe Item%", "Spell Cooldown%", "Crit Bonus: Mana", "Copy Spell%",
        "Block Bonus: Crit%", "Derivavir", "Knockback", "Charge Damage", "Charge Size", "Charge Speed", "Vs. Nature%",
        "Vs. Bosses%", "Visibility", "Poison", "Block Delay", "Block Damage", "Resist%", "Intelligence", "Slow",
        "Gooed", "Bomb Damage", "Frost", "???", "Auto Star%", "Magic Damage", "Treasure Hunt", "Pet XP%",
        "Auto Meteor%", "Auto Lightning%", "Auto Missile%", "Auto Fireball%", "Revive Limit", "Revive Mana",
        "Mega Bomb%", "Rare Monster Loot", "Charge Crit%", "Free Cast%", "Vs. Bosses%", "Auto Spell%",
        "Double Pet Action%", "Missile Count", "No Damage%", "Auto Barrier%", "Auto Doom%", "Auto Burn%",
        "Fire Damage%", "Block Projectile%", "Meteor Count", "Meteor Damage", "Pet Rate%", "Super Range%",
        "Auto Smash%", "Ice Damage%", "Auto Smokebomb%", "Sneak Attack%", "Auto Snowball%", "Lit Damage%",
        "Auto Haste%", "Throw Damage%", "Holy Damage%", "Auto Lightning%", "Auto Holy%", "Auto Holy%", "Poison Damage",
        "Ice Attack%", "Fire Attack%", "Auto Berserk%", "Auto Berserk%", "Auto Frost%", "Auto Frost%", "Auto Ninjitsu%",
        "Auto Ninjitsu%", "Auto Bomb%", "Auto Bomb%", "Crit Bonus: Mega Bomb", "Auto Spell%", "Auto Throw Axe%",
        "Auto Tornado%", "Auto Tornado%", "Low HP: Berserk%", "Bonus Damage%", "HP Pot Bonus%", "MP Pot Bonus%",
        "Summon Damage%", "Summon Dur%", "Goblin Hills Bonus%", "Dark Forest Bonus%", "Resist Poison%", "Auto Poison%",
        "Sword Damage%", "Dagger Crit%", "Axe Crit Dmg%", "HP/MP Recover%", "Low HP: Bonus Dmg%", "Meteor Count",
        "Player XP Rate%", "Spell Bonus HP%", "Use Item: Mana%", "Block: Bomb%", "Staff Damage%", "Hydra Summon%",
        "Charge AOE Dmg", "Low HP: Ghost Knight", "Environment Damage", "Auto Blade Ring%", "Auto Acid Rain%",
        "Reduce Sandstorm%", "Reduce Dehydration", "", "Nothing", "Auto Enchant", "Freeze%", "Gift Drop%",
        "Auto Icicle%", "Auto Ornament Bomb%",
    ];
}
