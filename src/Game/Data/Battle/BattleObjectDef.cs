namespace Tormalyn;

/// <summary>
/// Whatever can stand in the hero's way: enemies, bosses, obstacles and pickups. Each spawn gets a copy of its row and
/// grows that.
/// </summary>
public partial class BattleObjectDef
{
    public (int id, string name, E.SpawnTypes spawnType, string prefab, bool showInBeastiary) general =
        (0, "", E.SpawnTypes.None, "", false);
    public float moveSpeedVariance = 0.2f, rotateSpeed = 150;
    public DamageType weakness = DamageType.TrueDamage;

    /// <summary>Stops the hero, comes in the middle, is a boss, stands still.</summary>
    public bool[] conditions = new bool[4];

    /// <summary>
    /// Hit points, damage, seconds between attacks, range, speed, how much it slows the hero; and what each level adds.
    /// </summary>
    public float[] attribs = new float[6], growthRates = [1, 1, -1, 0, 0, 0];

    /// <summary>Def, MDef, MBurn, Poison, Stun, Blind, Steal, Dodge, Slow, Gooed, Burn, Frost.</summary>
    public float[] abilities = new float[12], abilityValue = new float[12];

    /// <summary>Experience, gold, stamina.</summary>
    public float[] loot = new float[3];
    public int goldChance = 100, epicCoins;
    public int[] bonusLootDropIDs = [], bonusLootDropChances = [];
    public int[] spawnOnDeathIDs = [-1], spawnOnDeathChances = [1];
    public int spawnOnDeathAmount;
    public int[]? lootTableIds;
    /// <summary>What may hop out of it; an empty entry is nothing.</summary>
    public CollectItemDef?[]? collectItems;
    public int[]? collectItemChances;
    public int collectItemTimes;

    /// <summary>The areas that the bestiary names for it.</summary>
    public int[] appearsIn = [];
    public int[] deathSprites = [2, 3, 4], deathFX = [0, 1];
    public Color deathColor = Colors.HealGreen;
    public bool hasDeathSprite;
    public E.SoundList soundDeath = E.SoundList.EnemyDeath;

    /// <summary>0 normal, 1 elite, 2 rare.</summary>
    public int rarity;
    public MovementDef[] movement = [new([Vector3.Zero], [0], [1], [false], -1)];
    public DamageDef damData = new(), projDamData = new();

    /// <summary>Empty without an attack from afar.</summary>
    public string projPrefab = "";
    public float curseChance, phaseChance, phaseTime;

    /// <summary>The row as one spawn has it. What a spawn makes of its strength and its hits stays its own.</summary>
    public static BattleObjectDef CopyDef(BattleObjectDef source)
    {
        var copy = (BattleObjectDef)source.MemberwiseClone();
        copy.attribs = [.. source.attribs];
        copy.loot = [.. source.loot];
        copy.damData = source.damData.Copy();
        copy.projDamData = source.projDamData.Copy();
        copy.SetGold((int)source.loot[1], source.goldChance);
        return copy;
    }
}
