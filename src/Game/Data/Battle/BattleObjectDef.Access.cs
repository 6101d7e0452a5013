/*
 * Names the values that BattleObjectDef keeps in a tuple and several arrays, so that callers don't
 * need array positions. Some setters replace a whole array, while others write into the existing
 * one. The difference matters because CopyDef gives a copy its own attribs and loot, but leaves
 * conditions, growthRates, abilities and abilityValue shared with the source. A position is fixed
 * only by agreement between setter and getter, so both must change together. The last methods look
 * up the hero's count, the template and the damage data.
 */
namespace Tormalyn;

/// <summary>Methods and properties that give names to the values in the arrays of this class.</summary>
public partial class BattleObjectDef
{
    /// <summary>
    /// The prefab is given relative to the enemy folder: "Bat" is stored as "Prefabs/Enemy/Bat",
    /// and GetPrefabName returns that full path.
    /// </summary>
    public void SetGeneral(int id, string name, E.SpawnTypes spawnType, string prefab, bool showInBeastiary) =>
        general = (id, name, spawnType, "Prefabs/Enemy/" + prefab, showInBeastiary);

    public void SetConditions(bool stopsPlayer, bool forceCenterSpawn, bool isBoss, bool isStationary) =>
        conditions = [stopsPlayer, forceCenterSpawn, isBoss, isStationary];

    public void SetAttribs(float hp, float damage, float attackRate, float range, float speed, float slowDown) =>
        attribs = [hp, damage, attackRate, range, speed, slowDown];

    /// <summary>
    /// Range, speed and slowdown keep their growth, which is 0 by default. The values go into the
    /// existing array, so copies from CopyDef that share it see them too.
    /// </summary>
    public void SetGrowthRates(float hp, float damage, float attackRate)
    {
        GrowthHP = hp;
        GrowthDamage = damage;
        GrowthAttackRate = attackRate;
    }

    /// <summary>
    /// Replaces all twelve chances, so an omitted argument becomes 0, even if SetAbility set that
    /// chance before. The strengths in abilityValue stay as they are.
    /// </summary>
    public void SetAbilities(
        float def = 0, float mdef = 0, float mburn = 0, float poison = 0, float stun = 0, float blind = 0,
        float steal = 0, float dodge = 0, float slow = 0, float gooed = 0, float burn = 0, float frost = 0) =>
        abilities = [def, mdef, mburn, poison, stun, blind, steal, dodge, slow, gooed, burn, frost];

    /// <summary>Sets the chance and the strength of an effect that the enemy's attacks can have.</summary>
    public void SetAbility(float chance, E.DamageAbilities type, float value)
    {
        if (type is < 0 or >= E.DamageAbilities.NONE) return;

        // The arrays also contain Def and MDef at the start, and Dodge before Slow.
        int index = (int)type + (type < E.DamageAbilities.Slow ? 2 : 3);
        // Steal is 4 and goes to index 6, while Slow is 5 and goes to index 8. Index 7, Dodge,
        // can't be reached from here.
        abilities[index] = chance;
        abilityValue[index] = value;
    }

    public void SetLoot(float xp, float gold, float stamina) => loot = [xp, gold, stamina];

    public void SetGold(float amount, int chance)
    {
        // Writes into the existing array. CopyDef calls this after giving the copy an array of its
        // own, so 7.9 gold in the source becomes 7 in the copy only.
        loot[1] = amount;
        goldChance = chance;
    }

    public void SetPhase(float chance, float time)
    {
        phaseChance = chance;
        phaseTime = time;
    }

    public void SetCurseChance(float chance) => curseChance = chance;

    public int GetID() => general.id;
    public string GetName() => general.name;
    public E.SpawnTypes GetSpawnType() => general.spawnType;
    public string GetPrefabName() => general.prefab;
    public bool GetShowInBeastiary() => general.showInBeastiary;

    public bool StopsPlayer() => conditions[0];
    public bool IsCenterSpawn() => conditions[1];
    public bool IsBoss() => conditions[2];
    public bool IsStationary() => conditions[3];

    public float AttribHP { get => attribs[0]; set => attribs[0] = value; }
    public float AttribDamage { get => attribs[1]; set => attribs[1] = value; }
    public float AttribAttackRate { get => attribs[2]; set => attribs[2] = value; }
    public float AttribRange { get => attribs[3]; set => attribs[3] = value; }
    public float AttribSpeed { get => attribs[4]; set => attribs[4] = value; }
    public float AttribSlowDownRate { get => attribs[5]; set => attribs[5] = value; }

    public float GrowthHP { get => growthRates[0]; set => growthRates[0] = value; }
    public float GrowthDamage { get => growthRates[1]; set => growthRates[1] = value; }
    public float GrowthAttackRate { get => growthRates[2]; set => growthRates[2] = value; }
    public float GrowthRange { get => growthRates[3]; set => growthRates[3] = value; }
    public float GrowthSpeed { get => growthRates[4]; set => growthRates[4] = value; }
    public float GrowthSlowDownRate { get => growthRates[5]; set => growthRates[5] = value; }

    public float GetAbilityDef() => abilities[0];
    public float GetAbilityMDef() => abilities[1];
    public float GetAbilityMBurn() => abilities[2];
    public float GetAbilityPoison() => abilities[3];
    public float GetAbilityStun() => abilities[4];
    public float GetAbilityBlind() => abilities[5];
    public float GetAbilitySteal() => abilities[6];
    public float GetAbilityDodge() => abilities[7];
    public float GetAbilitySlow() => abilities[8];
    public float GetAbilityGooed() => abilities[9];
    public float GetAbilityBurn() => abilities[10];
    public float GetAbilityFrost() => abilities[11];

    /// <summary>
    /// The strengths use the same positions as the chances, so index 3 is Poison in both arrays.
    /// </summary>
    public float GetAbilityValDef() => abilityValue[0];
    public float GetAbilityValMDef() => abilityValue[1];
    public float GetAbilityValMBurn() => abilityValue[2];
    public float GetAbilityValPoison() => abilityValue[3];
    public float GetAbilityValStun() => abilityValue[4];
    public float GetAbilityValBlind() => abilityValue[5];
    public float GetAbilityValSteal() => abilityValue[6];
    public float GetAbilityValDodge() => abilityValue[7];
    public float GetAbilityValSlow() => abilityValue[8];
    public float GetAbilityValGooed() => abilityValue[9];
    public float GetAbilityValBurn() => abilityValue[10];
    public float GetAbilityValFrost() => abilityValue[11];

    /// <summary>Returns the rounded experience. Halves are rounded to the nearest even number.</summary>
    public int GetLootXP() => (int)MathF.Round(loot[0]);
    public int GetLootGold() => (int)MathF.Round(loot[1]);
    public float GetLootStamina() => loot[2];

    /// <summary>
    /// Returns how many of these enemies the hero has defeated, or how many of these pickups he has collected.
    /// </summary>
    public int GetCollectCount() => PlayerManager.CurPlayer.spawnItemCounts[GetID()];

    public static bool HasBeenKilled(int id)
    {
        var battleObjects = Game.Data.battleObjects.battleObjectData;
        // Ids outside the table are moved to the nearest row, so -1 reads row 0. With an empty
        // table, Clamp throws an exception because the maximum would be -1.
        int index = Math.Clamp(id, 0, battleObjects.Length - 1);
        // The row is found by its position, but its count by the id stored in it, so the answer
        // belongs to the given id only where the two are equal.
        return battleObjects[index].GetCollectCount() > 0;
    }

    /// <summary>
    /// Returns the template for new objects. Objects without a template of their own use a placeholder.
    /// </summary>
    public BattleObject? GetPrefab() => GameResources.GetComponent<BattleObject>(GetPrefabName()) ?? GetEnemyPHPrefab();

    public static BattleObject? GetEnemyPHPrefab() =>
        GameResources.GetComponent<BattleObject>("Prefabs/Enemy/Enemy_PH");

    /// <summary>
    /// Returns the object itself, not a copy. CopyDef gives each copy its own DamageDef, but the
    /// effect arrays inside it are still shared with the source.
    /// </summary>
    public DamageDef GetDamData() => damData;
    public DamageDef GetProjDamData() => projDamData;
}
