using Tormalyn;
using static Tormalyn.DamageType;

namespace Tests.Enemies;

public class EnemyDamageTests : EnemyTestBase
{
    [Theory]
    //          the hits                            armor  magic   weak        dodges  hurts
    [InlineData(new[] { (int)Physical },            0,      0,      TrueDamage, 0,      10)]
    [InlineData(new[] { (int)Physical },            0.3f,   0,      TrueDamage, 0,      7)]
    [InlineData(new[] { (int)Physical },            0.3f,   0,      Physical,   0,      12)]
    [InlineData(new[] { (int)Physical },            1.5f,   0,      TrueDamage, 0,      0)]
    [InlineData(new[] { (int)Magic },               0.3f,   0.6f,   Physical,   0,      4)]
    [InlineData(new[] { (int)TrueDamage },          0.9f,   0.9f,   TrueDamage, 0,      10)]
    [InlineData(new[] { (int)Magic, (int)Physical, (int)Burn }, 0, 0, TrueDamage, 100,  20)]
    [InlineData(new[] { (int)Physical },            0,      0,      Physical,   100,    0)]
    public void Armour_weakness_and_dodging_change_what_a_hit_does(int[] hits, float def, float mdef,
        DamageType weak, float dodges, float hurts)
    {
        SetAttrib(E.Attribs.VsWeakness, 0.5f);
        var row = CopyDefinition(E.Enemies.Goblin);
        (row.abilities[0], row.abilities[1], row.abilities[7], row.weakness, row.AttribHP) = (def, mdef, dodges, weak, 100);
        var foe = SpawnEnemy(row);
        foreach (int type in hits) foe.TakeDamage(10, (DamageType)type);
        Assert.Equal(100, foe.hp);
        RunFrames(1);
        Assert.Equal(100 - hurts, foe.hp, 0.01f);
    }

    [Fact]
    public void One_swing_earns_its_bonus_once()
    {
        SetAttrib(E.Attribs.CritChance, 0);
        SetAttrib(E.Attribs.InstantKillChance, 0);
        SetAttrib(E.Attribs.LowHPBonusDmg, 1);
        Hero.stamina = 1;
        var row = CopyDefinition(E.Enemies.Goblin);
        row.AttribHP = 100;
        var foe = SpawnEnemy(row);
        foe.TakeDamage(10, Physical, 7, wasFromWeapon: true);
        foe.TakeDamage(10, Physical, 7, wasFromWeapon: true);
        RunFrames(1);
        Assert.Equal(70, foe.hp, 0.01f);
    }

    [Fact]
    public void Hits_on_one_life_do_not_strike_the_next()
    {
        var row = CopyDefinition(E.Enemies.Goblin);
        var first = SpawnEnemy(row);
        first.Freeze(2);
        first.Stun(5);
        Game.StatusEffectM.AddCreatureEffect(first, (int)E.StatusEffects.Poison);
        first.TakeDamage(5, Physical);
        first.KillEnemy();
        var second = SpawnEnemy(row);
        Assert.Same(first, second);
        RunSeconds(2.5f);
        Assert.Equal(second.maxHP, second.hp);
        Assert.False(second.frozen);
        Assert.True(second.Transform.Position.Y < 5, "It does not walk.");
        Assert.Equal(Color.White, second.renderer!.Color);
    }

    [Theory]
    [InlineData(E.StatusEffects.Poison, 18)]
    [InlineData(E.StatusEffects.Burn, 5 * 37)]
    public void Ailments_hurt_four_times_a_second(E.StatusEffects ailment, float hurts)
    {
        SetAttrib(E.Attribs.PoisonDamage, 1);
        var row = CopyDefinition(E.Enemies.Goblin);
        (row.AttribHP, row.AttribSpeed) = (1000, 0);
        var foe = SpawnEnemy(row);
        Game.StatusEffectM.AddCreatureEffect(foe, (int)ailment);
        RunSeconds(11);
        Assert.InRange(1000 - foe.hp, hurts * 0.93f, hurts * 1.07f);
        Assert.Equal(0, foe.statusAttribs[(int)ailment], 0.001f);
    }

    [Fact]
    public void Everybody_strikes_with_a_blow_of_his_own()
    {
        var row = CopyDefinition(E.Enemies.Goblin);
        Enemy weak = SpawnEnemy(row), strong = SpawnEnemy(row, level: 9);
        Assert.Same(weak, weak.definition.damData.source);
        Assert.Equal(row.AttribDamage, weak.definition.damData.damage);
        Assert.Equal(row.AttribDamage + 8 * row.GrowthDamage, strong.definition.damData.damage, 0.001f);

        var shooter = SpawnEnemy(CopyDefinition(E.Enemies.DarkElves));
        EnemyProjectile first = shooter.RangeAttack(null, "")!, second = shooter.RangeAttack(null, "")!;
        Assert.NotSame(first.damageData, second.damageData);
    }
}
