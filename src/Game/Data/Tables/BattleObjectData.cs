#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>
/// The table of everything that the hero meets during a run: enemies, obstacles and pickups. Saved games contain the
/// ids, so they must not change.
/// </summary>
public sealed partial class BattleObjectData
{
    /// <summary>The number of rows. The next new row gets this number as its id.</summary>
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
        if (Dbg.IsDebug) CheckListLengths();

        foreach (var row in battleObjectData) row.damData = CreateMeleeAttack(row);
    }

    /// <summary>Sets the basic data of a row. The name of its template ends with the id.</summary>
    BattleObjectDef InitRow(int id, string name, bool isInBestiary, E.SpawnTypes type = E.SpawnTypes.Enemy)
    {
        var row = battleObjectData[id];
        row.SetGeneral(id, name, type, "Enemy_" + id, isInBestiary);
        return row;
    }

    void AddObstacles()
    {
        // "slow" is how much the obstacle slows the hero down, and "def" is the fraction of physical damage that the
        // obstacle absorbs.
        //          id  name              hp  dmg    slow   def
        AddObstacle( 0, "Stump",           5, 0.5f,  1,     0.25f, stopsHero: true);
        AddObstacle( 1, "Bush",            5, 0.5f,  0.5f);
        AddObstacle(43, "Gem",            10, 0.5f,  1,     0.2f,  stopsHero: true);
        AddObstacle(44, "Dark Bush",      10, 0.5f,  0.5f);
        AddObstacle(45, "Rock",           10, 0.8f,  1,     0.5f,  stopsHero: true);
        AddObstacle(46, "Barrier",        10, 0.25f, 1,     0.5f,  stopsHero: true);
        AddObstacle(47, "Weed",            5, 0.5f,  1,            stopsHero: true);
        AddObstacle(48, "Vines",          10, 0.5f,  1,     0.35f, stopsHero: true);
        AddObstacle(49, "Beige Pot",      10, 0.5f,  0.5f);
        AddObstacle(50, "Armor Suit",     10, 0.5f,  1,     0.75f, stopsHero: true);
        AddObstacle(51, "Bones",          10, 0.5f,  1,            stopsHero: true);
        AddObstacle(52, "Purple Pot",     10, 0.5f,  0.5f);
        AddObstacle(69, "Metal Gate",     10, 0.5f,  1);
        AddObstacle(70, "Chain",          10, 0.5f,  0.5f);
        AddObstacle(71, "Spider Web",     10, 0.5f,  1);
        AddObstacle(72, "Urn",            10, 0.5f,  0.5f);
        AddObstacle(73, "Long Pipe",      10, 0.5f,  0.5f);
        AddObstacle(74, "Chain 2",        10, 0.5f,  1);
        AddObstacle(80, "Pyramid",        10, 0.5f,  1);
        AddObstacle(81, "Desert Grass",   10, 0.5f,  1);
        AddObstacle(82, "Desert Urn",     10, 0.5f,  1);
        AddObstacle(83, "Sarcophagus",    10, 0.5f,  1);
        AddObstacle(88, "Ice Rock",       10, 0.5f,  1);
        AddObstacle(89, "Ice Bones",      10, 0.5f,  1);
        AddObstacle(90, "Ice Block",      10, 0.5f,  1);
        AddObstacle(94, "Cemetery Rock",  10, 0.5f,  1);

        battleObjectData[(int)E.StaticEnemies.Stump].SetGold(amount: 0, chance: 0);

        const int sarcophagus = 83;
        battleObjectData[sarcophagus].spawnOnDeathIDs = [(int)E.Enemies.Mummy];
    }

    void AddObstacle(
        int id, string name, float hp, float damage, float slowDown, float def = 0, bool stopsHero = false)
    {
        var row = InitRow(id, name, isInBestiary: false);
        row.SetConditions(stopsHero, forceCenterSpawn: true, isBoss: false, isStationary: true);
        row.SetAttribs(hp, damage, attackRate: 1, range: 0, speed: 0, slowDown);
        row.SetAbilities(def);
        row.appearsIn = [0, 1];
        row.hasDeathSprite = true;
    }

    /// <summary>Creates the attack with which an enemy hits the hero directly.</summary>
    static DamageDef CreateMeleeAttack(BattleObjectDef row) => new(
        damage: row.AttribDamage,
        damType: DamageType.Physical,
        effects: SelectHitEffects(row.abilities),
        effectValues: SelectHitEffects(row.abilityValue));

    /// <summary>
    /// Returns the values of the effects that an attack can have, in the order of <see cref="E.DamageAbilities"/>. Def,
    /// MDef and Dodge are left out, because they only protect the enemy.
    /// </summary>
    static float[] SelectHitEffects(float[] abilities) =>
    [
        abilities[2], abilities[3], abilities[4], abilities[5], abilities[6],
        abilities[8], abilities[9], abilities[10], abilities[11],
    ];

    void CheckListLengths()
    {
        for (int id = 0; id < battleObjectData.Length; id++)
        {
            var row = battleObjectData[id];
            if (row.bonusLootDropIDs.Length != row.bonusLootDropChances.Length) LogLengthError("bonus loot", id);
            if (row.spawnOnDeathIDs.Length != row.spawnOnDeathChances.Length) LogLengthError("spawn on death", id);
            if (row.collectItems?.Length != row.collectItemChances?.Length) LogLengthError("collect item", id);
        }

        static void LogLengthError(string listName, int id) =>
            Log.Error($"[BattleObjectData] {listName} ids and chances differ in length at index: {id}");
    }
}
