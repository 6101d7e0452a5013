namespace Tormalyn;

/// <summary>
/// Everything that a wave, a boss or a death can put on the road. An id is a row here for good: heroes save their kills
/// by it.
/// </summary>
public sealed partial class BattleObjectData
{
    /// <summary>Also the id of the next new row.</summary>
    public const int Count = 112;

    public readonly BattleObjectDef[] battleObjectData = new BattleObjectDef[Count];

    public BattleObjectData()
    {
        for (int id = 0; id < battleObjectData.Length; id++) battleObjectData[id] = new();
        AddObstacles();
        AddEnemies();
        AddBosses();
        AddRareMonsters();
        AddPickups();
        if (Dbg.IsDebug) CheckLists();
        foreach (var row in battleObjectData) row.damData = Blow(row);
    }

    /// <summary>A new row; its template carries its id.</summary>
    BattleObjectDef Row(int id, string name, bool inBestiary, E.SpawnTypes type = E.SpawnTypes.Enemy)
    {
        var row = battleObjectData[id];
        row.SetGeneral(id, name, type, "Enemy_" + id, inBestiary);
        return row;
    }

    void AddObstacles()
    {
        //       id  name              hp  hurts  slows  armor
        Obstacle( 0, "Stump",           5, 0.5f,  1,     0.25f, stops: true).SetGold(0, 0);
        Obstacle( 1, "Bush",            5, 0.5f,  0.5f);
        Obstacle(43, "Gem",            10, 0.5f,  1,     0.2f,  stops: true);
        Obstacle(44, "Dark Bush",      10, 0.5f,  0.5f);
        Obstacle(45, "Rock",           10, 0.8f,  1,     0.5f,  stops: true);
        Obstacle(46, "Barrier",        10, 0.25f, 1,     0.5f,  stops: true);
        Obstacle(47, "Weed",            5, 0.5f,  1,            stops: true);
        Obstacle(48, "Vines",          10, 0.5f,  1,     0.35f, stops: true);
        Obstacle(49, "Beige Pot",      10, 0.5f,  0.5f);
        Obstacle(50, "Armor Suit",     10, 0.5f,  1,     0.75f, stops: true);
        Obstacle(51, "Bones",          10, 0.5f,  1,            stops: true);
        Obstacle(52, "Purple Pot",     10, 0.5f,  0.5f);
        Obstacle(69, "Metal Gate",     10, 0.5f,  1);
        Obstacle(70, "Chain",          10, 0.5f,  0.5f);
        Obstacle(71, "Spider Web",     10, 0.5f,  1);
        Obstacle(72, "Urn",            10, 0.5f,  0.5f);
        Obstacle(73, "Long Pipe",      10, 0.5f,  0.5f);
        Obstacle(74, "Chain 2",        10, 0.5f,  1);
        Obstacle(80, "Pyramid",        10, 0.5f,  1);
        Obstacle(81, "Desert Grass",   10, 0.5f,  1);
        Obstacle(82, "Desert Urn",     10, 0.5f,  1);
        Obstacle(83, "Sarcophagus",    10, 0.5f,  1).spawnOnDeathIDs = [64];
        Obstacle(88, "Ice Rock",       10, 0.5f,  1);
        Obstacle(89, "Ice Bones",      10, 0.5f,  1);
        Obstacle(90, "Ice Block",      10, 0.5f,  1);
        Obstacle(94, "Cemetery Rock",  10, 0.5f,  1);
    }

    BattleObjectDef Obstacle(int id, string name, float hp, float damage, float slowDown, float def = 0, bool stops = false)
    {
        var row = Row(id, name, inBestiary: false);
        row.SetConditions(stops, true, false, true);
        row.SetAttribs(hp, damage, 1, 0, 0, slowDown);
        row.SetAbilities(def, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0);
        row.appearsIn = [0, 1];
        row.hasDeathSprite = true;
        return row;
    }

    /// <summary>
    /// What a row does to the hero when it strikes with its own hands. Armor and dodging stay with the row.
    /// </summary>
    static DamageDef Blow(BattleObjectDef row) =>
        new(null, row.AttribDamage, DamageType.Physical, OnHit(row.abilities), false, 4, OnHit(row.abilityValue), "", null);

    /// <summary>The nine ailments in the order of <see cref="E.DamageAbilities"/>.</summary>
    static float[] OnHit(float[] all) => [all[2], all[3], all[4], all[5], all[6], all[8], all[9], all[10], all[11]];

    void CheckLists()
    {
        for (int id = 0; id < battleObjectData.Length; id++)
        {
            var row = battleObjectData[id];
            if (row.bonusLootDropIDs.Length != row.bonusLootDropChances.Length) Complain("bonus loot", id);
            if (row.spawnOnDeathIDs.Length != row.spawnOnDeathChances.Length) Complain("spawn on death", id);
            if (row.collectItems?.Length != row.collectItemChances?.Length) Complain("collect item", id);
        }

        static void Complain(string list, int id) =>
            Log.Error($"[BattleObjectData] {list} ids and chances differ in length at index: {id}");
    }
}
