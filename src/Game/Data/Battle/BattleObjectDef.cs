namespace Tormalyn;

/// <summary>
/// The data of an object that the hero meets during a run: an enemy, boss, obstacle or pickup. Each object in the game
/// gets its own copy, whose values grow with its level.
/// </summary>
public partial class BattleObjectDef
{
    public (int id, string name, E.SpawnTypes spawnType, string prefab, bool showInBeastiary) general =
        (0, "", E.SpawnTypes.None, "", false);
    public float moveSpeedVariance = 0.2f, rotateSpeed = 150;
    public DamageType weakness = DamageType.TrueDamage;

    /// <summary>
    /// Four flags: the object stops the hero, always appears in the center, is a boss, and never moves.
    /// </summary>
    public bool[] conditions = new bool[4];

    /// <summary>
    /// Health, damage, seconds between attacks, range, speed, and how much the object slows the hero.
    /// </summary>
    public float[] attribs = new float[6];

    /// <summary>The amounts that each level adds to <see cref="attribs"/>.</summary>
    public float[] growthRates = [1, 1, -1, 0, 0, 0];

    /// <summary>
    /// Def and MDef are the fractions of physical and magic damage that the object absorbs. The others are chances in
    /// percent: MBurn, Poison, Stun, Blind, Steal, Dodge, Slow, Gooed, Burn and Frost.
    /// </summary>
    public float[] abilities = new float[12];

    /// <summary>The strengths of the <see cref="abilities"/>.</summary>
    public float[] abilityValue = new float[12];

    /// <summary>Experience and gold that the hero gets. The third value, health, is unused.</summary>
    public float[] loot = new float[3];
    public int goldChance = 100, epicCoins;
    public int[] bonusLootDropIDs = [], bonusLootDropChances = [];
    public int[] spawnOnDeathIDs = [-1], spawnOnDeathChances = [1];
    public int spawnOnDeathAmount;
    public int[]? lootTableIds;

    /// <summary>Pickups that the object can drop. Null means that it drops nothing.</summary>
    public CollectItemDef?[]? collectItems;
    public int[]? collectItemChances;
    public int collectItemTimes;

    /// <summary>The areas that the bestiary lists for this object.</summary>
    public int[] appearsIn = [];
    public int[] deathSprites = [2, 3, 4], deathFX = [0, 1];
    public Color deathColor = Colors.HealGreen;
    public bool hasDeathSprite;
    public E.SoundList soundDeath = E.SoundList.EnemyDeath;

    /// <summary>0 for normal, 1 for elite and 2 for rare enemies.</summary>
    public int rarity;
    public MovementDef[] movement = [new([Vector3.Zero], [0], [1], [false], -1)];

    /// <summary>The damage of the enemy's direct attacks.</summary>
    public DamageDef damData = new();

    /// <summary>The damage of the enemy's projectiles.</summary>
    public DamageDef projDamData = new();

    /// <summary>The template of the enemy's projectile, or an empty string if the enemy doesn't shoot.</summary>
    public string projPrefab = "";
    public float curseChance;

    /// <summary>
    /// The chance in percent that the enemy becomes partly immaterial when it attacks, and for how many seconds.
    /// </summary>
    public float phaseChance, phaseTime;

    /// <summary>
    /// Creates a copy for one object in the game. The arrays and objects that change during a fight are copied too.
    /// </summary>
    public static BattleObjectDef CopyDef(BattleObjectDef source)
    {
        var copy = (BattleObjectDef)source.MemberwiseClone();
        copy.attribs = [.. source.attribs];
        copy.loot = [.. source.loot];
        copy.damData = source.damData.Copy();
        copy.projDamData = source.projDamData.Copy();

        int wholeGoldPieces = (int)source.loot[1];
        copy.SetGold(wholeGoldPieces, source.goldChance);
        return copy;
    }
}
