namespace Tormalyn;

/// <summary>The rows that are mostly about what they leave behind: bosses, rare monsters and pickups.</summary>
public sealed partial class BattleObjectData
{
    void AddBosses()
    {
        //    id  name              hp   +hp  hurts +   speed     xp    gold  stamina  epic  drops    met in  then: what, how often         hearts: picks, upgrade %
        Boss( 20, "Goblin King",    150,  50,  5,  1,  2,         0,     75,  0.5f,     5,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Rock",          def: 0.3f, mdef: 0.5f, stun: 50);
        Boss( 21, "Mo Bat",         250,  75, 10,  2,  2,         0,    150,  0.5f,    10,  [6, 9],   1,     [32, 35],     [40, 25],      1, 10, "Proj_AcidSpit",      def: 0.3f, mdef: 0.3f, mburn: 1, blind: 100);
        Boss( 22, "Ooze Queen",     500, 100, 15,  4,  2,         0,    300,  1,       15,  [6, 10],  2,     [35, 36],     [50, 30],      2, 10, "",                   def: 0.4f, poison: 25, dodge: 60, slow: 1).weakness = DamageType.Magic;
        Boss( 23, "Swamp Monster", 1000, 150, 25,  5,  2,         0,    500,  2,       20,  [6, 10],  3,     [36, 37],     [50, 10],      2, 15, "Proj_MudFling",      def: 0.5f, mdef: 0.3f);
        Boss( 24, "Demon Knight",  1500, 200, 35,  8,  2,         0,   1000,  3,       25,  [6, 11],  4,     [37, 38],     [50, 20],      3, 20, "Proj_Slice",         def: 0.5f, mdef: 0.7f, mburn: 3, poison: 50);
        Boss( 25, "Lich",          3000, 350, 45,  2,  1.5f,      0,   2500,  4,       30,  [7, 11],  5,     [38],         [50],          4, 30, "Proj_Fireball",      def: 0.7f, mdef: 0.5f, mburn: 1, slow: 1);
        Boss( 99, "Wraith",        6000, 400, 50,  6,  2,      2750,   2750,  5,       30,  [6, 11],  5,     [38],         [50],          4, 30, "Proj_WraithMissile", def: 0.7f, mdef: 0.6f, mburn: 1, slow: 1);
        Boss(107, "Stone Dragon",   500, 175, 10,  1,  2,         0,   1500,  0.5f,     0,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Fireball",      def: 0.3f, mdef: 0.5f, stun: 50);
        Boss(108, "Ghost Captain",  500, 175, 10,  1,  2,         0,   1500,  0.5f,     0,  [6, 9],   0,     [31, 32, 35], [40, 10, 10],  1, 10, "Proj_Fireball",      def: 0.3f, mdef: 0.5f, stun: 50).weakness = DamageType.Magic;
    }

    BattleObjectDef Boss(
        int id, string name, float hp, float hpGrowth, float damage, float damageGrowth, float speed,
        float xp, float gold, float stamina, int epicCoins,
        int[] lootTables, int area, int[] leaves, int[] leavesOften, int pickups, int upgrade, string shot,
        float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0, float blind = 0, float dodge = 0, float slow = 0)
    {
        var row = Row(id, name, inBestiary: true);
        row.SetConditions(true, true, true, false);
        row.SetAttribs(hp, damage, 2, 0, speed, 0);
        row.SetGrowthRates(hpGrowth, damageGrowth, 0);
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, 0, dodge, slow, 0, 0, 0);
        row.SetLoot(xp, gold, stamina);
        row.SetGold(gold, 100);
        row.epicCoins = epicCoins;
        row.lootTableIds = lootTables;
        row.appearsIn = [area];
        row.spawnOnDeathIDs = leaves;
        row.spawnOnDeathChances = leavesOften;
        row.collectItems = [Pickup(E.CollectItemTypes.Gold), Pickup(E.CollectItemTypes.HP, upgrade),
            Pickup(E.CollectItemTypes.MP, upgrade)];
        row.collectItemChances = [5, 2, 2];
        row.collectItemTimes = pickups;
        row.projPrefab = shot;
        return row;
    }

    void AddRareMonsters()
    {
        //   id  name               hp  +hp  hurts  every  range  walks  drags      xp   gold   items: which, how often               nothing, heart, mana, orb   picks, upgrade %  met in
        Rare(26, "Golden Pigeon",   25,  5,   1,    1,     0,     3,     0.01f,     25,    75,  [17, 0, 18, 2, 4], [25, 10, 25, 10, 2],  [4, 5, 5, 1],   3, 10,  0, mdef: 0.25f, steal: 1, dodge: 20).deathSprites = [5, 6];
        Rare(27, "Were Rabbit",     50,  5,   4,    1,     0,     2.5f,  0.01f,     50,   175,  [17, 0, 18, 2, -1], [5, 2, 5, 2, 5],     [4, 5, 5, 1],   3, 10,  1, stun: 15);
        Rare(28, "White Sasquatch", 75,  5,  14,    1.75f, 0,     2,     0.04f,     75,   450,  [0, 2, 1, 3, -1],  [5, 5, 10, 10, 5],    [4, 5, 5, 1],   3, 10,  2, def: 0.2f, slow: 1);
        Rare(29, "Mutant Frog",    100,  6,   8,    0.75f, 2,     2.75f, 0.02f,    150,   500,  [19, 1, 3, -1],    [2, 2, 2, 2],         [2, 6, 6, 1],   3, 10,  3, poison: 100).deathSprites = [0, 1];
        Rare(30, "Flying Books",   150,  8,   6,    0.5f,  0,     3.75f, 0,        250,   750,  [2, 3, 4, -1],     [4, 3, 1, 2],         [2, 7, 7, 1],   5, 15,  4, mdef: 0.85f, mburn: 2);
        Rare(39, "Demon Cherub",   200,  9,  18,    1.25f, 2,     2,     0.01f,    500,  1250,  [4, 11, -1],       [3, 4, 3],            [1, 9, 9, 1],   7, 20,  5, stun: 25, blind: 25, dodge: 20);
    }

    BattleObjectDef Rare(
        int id, string name, float hp, float hpGrowth, float damage, float attackRate, float range,
        float speed, float slowDown, float xp, float gold,
        int[] items, int[] itemsOften, int[] pickupsOften, int pickups, int upgrade, int area,
        float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0, float blind = 0,
        float steal = 0, float dodge = 0, float slow = 0)
    {
        var row = Row(id, name, inBestiary: true);
        row.SetAttribs(hp, damage, attackRate, range, speed, slowDown);
        row.SetGrowthRates(hpGrowth, 1, 0);
        row.SetAbilities(def, mdef, mburn, poison, stun, blind, steal, dodge, slow, 0, 0, 0);
        row.SetLoot(xp, gold, 0);
        row.rarity = 2;
        row.lootTableIds = [8];
        row.appearsIn = [area];
        row.bonusLootDropIDs = items;
        row.bonusLootDropChances = itemsOften;
        row.collectItems = [null, Pickup(E.CollectItemTypes.HP, upgrade), Pickup(E.CollectItemTypes.MP, upgrade),
            Pickup(E.CollectItemTypes.PetOrb)];
        row.collectItemChances = pickupsOften;
        row.collectItemTimes = pickups;
        return row;
    }

    void AddPickups()
    {
        const E.SoundList pouch = E.SoundList.PlayerPickUpPouch, wisdom = E.SoundList.PlayerPickUpXP, chest = E.SoundList.PlayerPickUpChest;
        //    id  name             xp  gold  sound    use items: which, how often
        Found(31, "Gold Pouch",     0,   50, pouch);
        Found(32, "Gold Bag",       0,  250, pouch);
        Found(33, "XP Pouch",      25,    0, wisdom);
        Found(34, "XP Bag",       125,    0, wisdom);
        Found(35, "Bronze Chest",   0,    0, chest,  [0, 2, 20],                     [40, 40, 40]);
        Found(36, "Silver Chest",   0,    0, chest,  [0, 1, 2, 3, 5, 6, 7, 8, 9, 10], [10, 30, 10, 30, 20, 20, 20, 20, 20, 20]);
        Found(37, "Gold Chest",     0,    0, chest,  [1, 3, 4],                      [30, 30, 30]);
        Found(38, "Epic Chest",     0,    0, chest,  [11, 12, 14, 15, 21],           [5, 5, 5, 5, 1]);
        Found(53, "Item Pouch",     0,    0, chest,  [17, 18, 20],                   [3, 3, 1]);
    }

    void Found(int id, string name, float xp, float gold, E.SoundList sound, int[]? items = null, int[]? itemsOften = null)
    {
        var row = Row(id, name, inBestiary: false, E.SpawnTypes.Item);
        row.SetConditions(false, true, false, true);
        row.SetAttribs(1, 0, 0, 0, 2, 0);
        row.SetLoot(xp, gold, 0);
        row.soundDeath = sound;
        if (items == null) return;
        row.bonusLootDropIDs = items;
        row.bonusLootDropChances = itemsOften!;
    }

    static CollectItemDef Pickup(E.CollectItemTypes type, int upgradeChance = 0) => new(type, 1, upgradeChance);
}
