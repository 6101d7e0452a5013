/*
 * Checks how much health an enemy loses through hits and ailments, and what must not carry over
 * between hits, spawns and enemies. Most tests copy a definition, set the values they need on the
 * copy and spawn an enemy from it. A hit is only stored at first and lowers the health in the next
 * frame, so a frame has to run between a hit and the check of its damage.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;
using static Tormalyn.DamageType;

namespace Tests.Enemies;

public class EnemyDamageTests : EnemyTestBase
{
    /// <summary>
    /// Armor and weakness are added before they scale a hit: 10 * (1 + 0.5 - 0.3) = 12, while
    /// multiplying them would give 10.5. Armor above 1 gives 0 damage instead of healing the enemy.
    /// True damage ignores armor and gets no weakness bonus. With a dodge chance of 100, only the
    /// physical one of the three hits misses, which leaves 20.
    /// </summary>
    [Theory]
    //          types of the hits                   armor   magic   weakness    dodge   expected
    //          (10 damage each)                            armor               chance  damage
    [InlineData(new[] { (int)Physical },            0,      0,      TrueDamage, 0,      10)]
    [InlineData(new[] { (int)Physical },            0.3f,   0,      TrueDamage, 0,      7)]
    [InlineData(new[] { (int)Physical },            0.3f,   0,      Physical,   0,      12)]
    [InlineData(new[] { (int)Physical },            1.5f,   0,      TrueDamage, 0,      0)]
    [InlineData(new[] { (int)Magic },               0.3f,   0.6f,   Physical,   0,      4)]
    [InlineData(new[] { (int)TrueDamage },          0.9f,   0.9f,   TrueDamage, 0,      10)]
    [InlineData(new[] { (int)Magic, (int)Physical, (int)Burn }, 0, 0, TrueDamage, 100,  20)]
    [InlineData(new[] { (int)Physical },            0,      0,      Physical,   100,    0)]
    public void Damage_to_an_enemy_depends_on_its_armor_weakness_and_dodge_chance(
        int[] hitTypes, float armor, float magicArmor, DamageType weakness, float dodgeChance, float expectedDamage)
    {
        SetAttrib(E.Attribs.VsWeakness, 0.5f);
        var definition = CopyDefinition(E.Enemies.Goblin);
        // Index 0 holds the armor, 1 the magic armor and 7 the dodge chance. CopyDefinition copies
        // this array too, so the game's own data stays unchanged.
        definition.abilities[0] = armor;
        definition.abilities[1] = magicArmor;
        definition.abilities[7] = dodgeChance;
        definition.weakness = weakness;
        definition.AttribHP = 100;
        var enemy = SpawnEnemy(definition);

        foreach (int type in hitTypes) enemy.TakeDamage(10, (DamageType)type);
        Assert.Equal(100, enemy.hp);
        RunFrames(1);
        Assert.Equal(100 - expectedDamage, enemy.hp, 0.01f);
    }

    [Theory]
    // A sword hits the enemy, which takes 10 damage without the attribute.
    //          attribute                   enemy                   expected damage
    [InlineData(E.Attribs.SwordBonusDamage, (int)E.Enemies.Goblin,  15)]
    [InlineData(E.Attribs.StaffBonusDamage, (int)E.Enemies.Goblin,  10)]
    [InlineData(E.Attribs.VsBoss,           (int)E.Enemies.Goblin,  10)]
    [InlineData(E.Attribs.VsBoss,           (int)E.Boss.GoblinKing, 15)]
    [InlineData(E.Attribs.VsBosses,         (int)E.Boss.GoblinKing, 15)]
    public void Attribute_for_a_kind_of_weapon_or_enemy_increases_only_the_damage_of_matching_hits(
        E.Attribs attrib, int enemyId, float expectedDamage)
    {
        // Critical hits and instant kills depend on chance and would spoil the exact result, so
        // both are ruled out.
        SetAttrib(E.Attribs.CritChance, -100);
        SetAttrib(E.Attribs.InstantKillChance, 0);
        // A matching attribute turns 10 into 10 * (1 + 0.5) = 15, while a staff bonus leaves the
        // hit of a sword at 10.
        SetAttrib(attrib, 0.5f);
        PlayerManager.CurPlayer.curGear[0] = Game.Data.gear.gearData[GearId.IronSword];
        var definition = CopyDefinition(enemyId);
        definition.abilities[0] = 0;
        definition.weakness = TrueDamage;
        definition.AttribHP = 100;
        var enemy = SpawnEnemy(definition);

        enemy.TakeDamage(10, Physical, attackSeed: 7, wasFromWeapon: true);
        RunFrames(1);
        Assert.Equal(100 - expectedDamage, enemy.hp, 0.01f);
    }

    [Fact]
    public void Weapon_bonus_applies_only_once_when_a_swing_hits_an_enemy_twice()
    {
        SetAttrib(E.Attribs.CritChance, 0);
        SetAttrib(E.Attribs.InstantKillChance, 0);
        // Doubles the damage while the hero has little health.
        SetAttrib(E.Attribs.LowHPBonusDmg, 1);
        Hero.stamina = 1;
        var definition = CopyDefinition(E.Enemies.Goblin);
        definition.AttribHP = 100;
        var enemy = SpawnEnemy(definition);

        enemy.TakeDamage(10, Physical, attackSeed: 7, wasFromWeapon: true);
        // The same seed marks this as part of the same swing. The first hit does 20 damage and
        // this one only 10, which leaves 70; a second bonus would leave 60.
        enemy.TakeDamage(10, Physical, attackSeed: 7, wasFromWeapon: true);
        RunFrames(1);
        Assert.Equal(70, enemy.hp, 0.01f);
    }

    [Fact]
    public void Enemy_bounces_off_the_shield_even_if_it_takes_damage_but_not_if_it_is_frozen()
    {
        var enemy = SpawnEnemy(CopyDefinition(E.Enemies.Goblin));
        enemy.BounceOffShield();
        RunSeconds(0.2f);
        // A hit during the bounce must not end it, so the offset has to be there three frames
        // later.
        enemy.TakeDamage(1, TrueDamage);
        RunFrames(3);
        Assert.True(enemy.renderer!.Pose.Offset.Y > 0.5f);

        enemy.Freeze(2);
        // No frame runs after the freeze, so Freeze itself has to reset the offset.
        Assert.Equal(0, enemy.renderer.Pose.Offset.Y);
    }

    [Fact]
    public void Respawned_enemy_has_no_damage_or_status_effects_from_its_previous_spawn()
    {
        var definition = CopyDefinition(E.Enemies.Goblin);
        var first = SpawnEnemy(definition);
        first.Freeze(2);
        first.Stun(5);
        Game.StatusEffectM.AddCreatureEffect(first, (int)E.StatusEffects.Poison);
        // No frame runs between this hit and the removal, so the damage is still waiting when the
        // enemy goes. It would hurt the next spawn if it were kept.
        first.TakeDamage(5, Physical);
        first.KillEnemy();

        var second = SpawnEnemy(definition);
        // The second spawn reuses the same object, which is what makes leftovers possible.
        Assert.Same(first, second);
        // A leftover stun of 5 seconds would still last after 2.5 and hold the enemy near its
        // starting height of 6, so the check for a height below 5 would fail.
        RunSeconds(2.5f);
        Assert.Equal(second.maxHP, second.hp);
        Assert.False(second.frozen);
        Assert.True(second.Transform.Position.Y < 5, "The enemy doesn't walk.");
        Assert.Equal(Color.White, second.renderer!.Color);
    }

    [Theory]
    //          ailment                 total damage
    [InlineData(E.StatusEffects.Poison, 18)]
    [InlineData(E.StatusEffects.Burn,   5 * 37)]
    public void Poisoned_or_burning_enemy_takes_damage_four_times_a_second(E.StatusEffects ailment, float totalDamage)
    {
        SetAttrib(E.Attribs.PoisonDamage, 1);
        var definition = CopyDefinition(E.Enemies.Goblin);
        definition.AttribHP = 1000;
        // An enemy that doesn't walk stays away from the hero, so only the ailment lowers its
        // health.
        definition.AttribSpeed = 0;
        var enemy = SpawnEnemy(definition);

        Game.StatusEffectM.AddCreatureEffect(enemy, (int)ailment);
        RunSeconds(11);
        Assert.InRange(1000 - enemy.hp, totalDamage * 0.93f, totalDamage * 1.07f);
        Assert.Equal(0, enemy.statusAttribs[(int)ailment], 0.001f);
    }

    [Fact]
    public void Enemies_of_the_same_kind_do_not_share_their_damage_values()
    {
        var definition = CopyDefinition(E.Enemies.Goblin);
        var weakEnemy = SpawnEnemy(definition);
        var strongEnemy = SpawnEnemy(definition, level: 9);
        // Both enemies exist before these checks, so a shared damage object would show the values
        // of the second, which are eight growth steps higher.
        Assert.Same(weakEnemy, weakEnemy.definition.damData.source);
        Assert.Equal(definition.AttribDamage, weakEnemy.definition.damData.damage);
        float strongDamage = definition.AttribDamage + 8 * definition.GrowthDamage;
        Assert.Equal(strongDamage, strongEnemy.definition.damData.damage, 0.001f);

        var shooter = SpawnEnemy(CopyDefinition(E.Enemies.DarkElves));
        var firstProjectile = shooter.RangeAttack(null, "")!;
        var secondProjectile = shooter.RangeAttack(null, "")!;
        Assert.NotSame(firstProjectile.damageData, secondProjectile.damageData);
    }
}
