#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>Adds the objects that give special rewards: bosses, rare monsters and pickups.</summary>
public sealed partial class BattleObjectData
{
    void AddBosses()
    {
        // Columns with "+" are added for each level after the first one. "heal" is unused, and "epic" is the number of
        // epic coins that the hero gets. The hero also gets random rewards: "count" is their number, and "better %"
        // the chance that a reward is replaced with a better one.
        //       id  name              hp    +hp  dmg +dmg speed     xp     gold heal      epic drops    area   pickups: ids, chances        count, better %, projectile
        AddBoss( 20, "Goblin King",    150,  50,  5,  1,  2,         0,     75,  0.5f,     5,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Rock",          def: 0.3f, mdef: 0.5f, stun: 50);
        AddBoss( 21, "Mo Bat",         250,  75, 10,  2,  2,         0,    150,  0.5f,    10,  [6, 9],   1,     [32, 35],     [40, 25],      1, 10, "Proj_AcidSpit",      def: 0.3f, mdef: 0.3f, mburn: 1, blind: 100);
        AddBoss( 22, "Ooze Queen",     500, 100, 15,  4,  2,         0,    300,  1,       15,  [6, 10],  2,     [35, 36],     [50, 30],      2, 10, "",                   def: 0.4f, poison: 25, dodge: 60, slow: 1, weakness: DamageType.Magic);
        AddBoss( 23, "Swamp Monster", 1000, 150, 25,  5,  2,         0,    500,  2,       20,  [6, 10],  3,     [36, 37],     [50, 10],      2, 15, "Proj_MudFling",      def: 0.5f, mdef: 0.3f);
        AddBoss( 24, "Demon Knight",  1500, 200, 35,  8,  2,         0,   1000,  3,       25,  [6, 11],  4,     [37, 38],     [50, 20],      3, 20, "Proj_Slice",         def: 0.5f, mdef: 0.7f, mburn: 3, poison: 50);
        AddBoss( 25, "Lich",          3000, 350, 45,  2,  1.5f,      0,   2500,  4,       30,  [7, 11],  5,     [38],         [50],          4, 30, "Proj_Fireball",      def: 0.7f, mdef: 0.5f, mburn: 1, slow: 1);
        AddBoss( 99, "Wraith",        6000, 400, 50,  6,  2,      2750,   2750,  5,       30,  [6, 11],  5,     [38],         [50],          4, 30, "Proj_WraithMissile", def: 0.7f, mdef: 0.6f, mburn: 1, slow: 1);
        AddBoss(107, "Stone Dragon",   500, 175, 10,  1,  2,         0,   1500,  0.5f,     0,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Fireball",      def: 0.3f, mdef: 0.5f, stun: 50);
        AddBoss(108, "Ghost Captain",  500, 175, 10,  1,  2,         0,   1500,  0.5f,     0,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Fireball",      def: 0.3f, mdef: 0.5f, stun: 50, weakness: DamageType.Magic);
    }

    void AddBoss(
        int id, string name, float hp, float hpGrowth, float damage, float damageGrowth, float speed,
        float xp, float gold, float stamina, int epicCoins,
        int[] lootTables, int area, int[] pickupIds, int[] pickupChances, int rewardCount, int upgradeChance,
        string projectile, float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0,
        float blind = 0, float dodge = 0, float slow = 0, DamageType weakness = DamageType.TrueDamage)
    {
        var row = InitRow(id, name, isInBestiary: true);
        row.SetConditions(stopsPlayer: true, forceCenterSpawn: true, isBoss: true, isStationary: false);
        row.SetAttribs(hp, damage, attackRate: 2, range: 0, speed, slowDown: 0);
        row.SetGrowthRates(hpGrowth, damageGrowth, attackRate: 0);
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, steal: 0, dodge, slow);
        row.SetLoot(xp, gold, stamina);
        row.SetGold(gold, chance: 100);
        row.epicCoins = epicCoins;
        row.lootTableIds = lootTables;
        row.appearsIn = [area];
        row.spawnOnDeathIDs = pickupIds;
        row.spawnOnDeathChances = pickupChances;
        row.collectItems =
        [
            CreateReward(E.CollectItemTypes.Gold),
            CreateReward(E.CollectItemTypes.HP, upgradeChance),
            CreateReward(E.CollectItemTypes.MP, upgradeChance),
        ];
        row.collectItemChances = [5, 2, 2];
        row.collectItemTimes = rewardCount;
        row.projPrefab = projectile;
        row.weakness = weakness;
    }

    void AddRareMonsters()
    {
        // "+hp" is added for each level after the first one. "delay" is the time in seconds between two attacks, and
        // "slow" is how much the monster slows the hero down. The hero also gets random rewards: "weights" shows how
        // likely nothing, health, mana and a pet orb are, "count" is the number of rewards, and "better %" is the
        // chance that a reward is replaced with a better one.
        //             id  name               hp   +hp  dmg   delay  range  speed  slow       xp     gold items: ids,        chances               weights         count, better %, area
        AddRareMonster(26, "Golden Pigeon",   25,  5,   1,    1,     0,     3,     0.01f,     25,    75,  [17, 0, 18, 2, 4], [25, 10, 25, 10, 2],  [4, 5, 5, 1],   3, 10,  0, mdef: 0.25f, steal: 1, dodge: 20, deathSprites: [5, 6]);
        AddRareMonster(27, "Were Rabbit",     50,  5,   4,    1,     0,     2.5f,  0.01f,     50,   175,  [17, 0, 18, 2, -1], [5, 2, 5, 2, 5],     [4, 5, 5, 1],   3, 10,  1, stun: 15);
        AddRareMonster(28, "White Sasquatch", 75,  5,  14,    1.75f, 0,     2,     0.04f,     75,   450,  [0, 2, 1, 3, -1],  [5, 5, 10, 10, 5],    [4, 5, 5, 1],   3, 10,  2, def: 0.2f, slow: 1);
        AddRareMonster(29, "Mutant Frog",    100,  6,   8,    0.75f, 2,     2.75f, 0.02f,    150,   500,  [19, 1, 3, -1],    [2, 2, 2, 2],         [2, 6, 6, 1],   3, 10,  3, poison: 100, deathSprites: [0, 1]);
        AddRareMonster(30, "Flying Books",   150,  8,   6,    0.5f,  0,     3.75f, 0,        250,   750,  [2, 3, 4, -1],     [4, 3, 1, 2],         [2, 7, 7, 1],   5, 15,  4, mdef: 0.85f, mburn: 2);
        AddRareMonster(39, "Demon Cherub",   200,  9,  18,    1.25f, 2,     2,     0.01f,    500,  1250,  [4, 11, -1],       [3, 4, 3],            [1, 9, 9, 1],   7, 20,  5, stun: 25, blind: 25, dodge: 20);
    }

    void AddRareMonster(
        int id, string name, float hp, float hpGrowth, float damage, float attackRate, float range,
        float speed, float slowDown, float xp, float gold,
        int[] itemIds, int[] itemChances, int[] rewardChances, int rewardCount, int upgradeChance, int area,
        float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0, float blind = 0,
        float steal = 0, float dodge = 0, float slow = 0, int[]? deathSprites = null)
    {
        var row = InitRow(id, name, isInBestiary: true);
        row.SetAttribs(hp, damage, attackRate, range, speed, slowDown);
        row.SetGrowthRates(hpGrowth, damage: 1, attackRate: 0);
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, steal, dodge, slow);
        row.SetLoot(xp, gold, stamina: 0);
        row.rarity = 2;
        row.lootTableIds = [8];
        row.appearsIn = [area];
        row.bonusLootDropIDs = itemIds;
        row.bonusLootDropChances = itemChances;
        row.collectItems =
        [
            null,
            CreateReward(E.CollectItemTypes.HP, upgradeChance),
            CreateReward(E.CollectItemTypes.MP, upgradeChance),
            CreateReward(E.CollectItemTypes.PetOrb),
        ];
        row.collectItemChances = rewardChances;
        row.collectItemTimes = rewardCount;
        if (deathSprites != null) row.deathSprites = deathSprites;
    }

    void AddPickups()
    {
        const E.SoundList pouch = E.SoundList.PlayerPickUpPouch;
        const E.SoundList xpBag = E.SoundList.PlayerPickUpXP;
        const E.SoundList chest = E.SoundList.PlayerPickUpChest;

        // Each pair contains the id of an item that the pickup can drop, and its weight.
        AddPickup(31, "Gold Pouch",   xp:   0, gold:  50, pouch);
        AddPickup(32, "Gold Bag",     xp:   0, gold: 250, pouch);
        AddPickup(33, "XP Pouch",     xp:  25, gold:   0, xpBag);
        AddPickup(34, "XP Bag",       xp: 125, gold:   0, xpBag);
        AddPickup(35, "Bronze Chest", xp:   0, gold:   0, chest, (0, 40), (2, 40), (20, 40));
        AddPickup(36, "Silver Chest", xp:   0, gold:   0, chest, (0, 10), (1, 30), (2, 10), (3, 30), (5, 20), (6, 20), (7, 20), (8, 20), (9, 20), (10, 20));
        AddPickup(37, "Gold Chest",   xp:   0, gold:   0, chest, (1, 30), (3, 30), (4, 30));
        AddPickup(38, "Epic Chest",   xp:   0, gold:   0, chest, (11, 5), (12, 5), (14, 5), (15, 5), (21, 1));
        AddPickup(53, "Item Pouch",   xp:   0, gold:   0, chest, (17, 3), (18, 3), (20, 1));
    }

    void AddPickup(
        int id, string name, float xp, float gold, E.SoundList sound, params (int ItemId, int Weight)[] drops)
    {
        var row = InitRow(id, name, isInBestiary: false, E.SpawnTypes.Item);
        row.SetConditions(stopsPlayer: false, forceCenterSpawn: true, isBoss: false, isStationary: true);
        row.SetAttribs(hp: 1, damage: 0, attackRate: 0, range: 0, speed: 2, slowDown: 0);
        row.SetLoot(xp, gold, stamina: 0);
        row.soundDeath = sound;
        row.bonusLootDropIDs = Array.ConvertAll(drops, static drop => drop.ItemId);
        row.bonusLootDropChances = Array.ConvertAll(drops, static drop => drop.Weight);
    }

    /// <summary>Creates a reward that the hero collects after defeating the enemy.</summary>
    static CollectItemDef CreateReward(E.CollectItemTypes type, int upgradeChance = 0) => new(type, 1, upgradeChance);
}
