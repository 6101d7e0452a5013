/*
 * Hits the hero with hand-made DamageDef objects and checks his health, ailments, statistics and
 * the reactions of his gear. He starts with 1000 health, which the expected values are based on.
 * Vell.TakeDamage applies a hit at once and returns true if the hero avoided it, while ailments,
 * revival and the end of the run need game time to pass. HitWithAilments causes ailments without
 * direct damage, so any health lost afterwards comes from the ailment.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

public class HeroDamageTests : HeroTestBase
{
    /// <summary>
    /// Each level above the first adds the growth once: 10 + 0.5 * (5 - 1) = 12. Defense then
    /// lowers physical damage only, 10 * (1 - 0.25) = 7.5, and at least 1 remains even with a
    /// defense of 2. A factor of 0 leaves the damage as it is. Poison cannot kill: 5000 takes 999.9
    /// and leaves 0.1 health.
    /// </summary>
    [Theory]
    // The damage factor comes from an item. It is 0 if the hero has not used the item.
    //          type,                  damage, growth, level, defense, damage factor, expected damage
    [InlineData(DamageType.Physical,   10,     0.5f,   5,     0,       0,             12)]
    [InlineData(DamageType.Physical,   10,     0.5f,   5,     0,       0.5f,          6)]
    [InlineData(DamageType.Physical,   10,     1,      1,     0.25f,   0,             7.5f)]
    [InlineData(DamageType.Physical,   10,     1,      1,     2,       0,             1)]
    [InlineData(DamageType.Magic,      10,     1,      1,     0.5f,    0,             10)]
    [InlineData(DamageType.TrueDamage, 10,     1,      3,     0.5f,    0,             12)]
    [InlineData(DamageType.Poison,     5000,   1,      1,     0,       0,             999.9f)]
    public void Damage_to_hero_depends_on_damage_type_enemy_level_and_defense(
        DamageType type, float damage, float damageGrowth, int level, float defense, float damageFactor,
        float expectedDamage)
    {
        SetAttrib(E.Attribs.Defense, defense);
        Vell.damageReduction = damageFactor;
        var hit = new DamageDef(null, damage, type) { damageGrowth = damageGrowth, spawnLevel = level };
        Assert.False(Vell.TakeDamage(hit));
        Assert.Equal(1000 - expectedDamage, Vell.stamina, 0.01f);
        // The statistics record the damage as given in the hit, before level, defense and item
        // change it. The first row adds 10 here although the hero loses 12.
        Assert.Equal(damage, SavedHero.statsOverall[(int)E.StatsOverall.DamageTaken]);
    }

    [Fact]
    public void Invincible_hero_takes_no_damage_and_his_damage_statistics_stay_the_same()
    {
        SetAttrib(E.Attribs.Invincibility, 1);
        Assert.True(Vell.TakeDamage(new DamageDef(null, 5000)));
        Assert.Equal(1000, Vell.stamina);
        Assert.Equal(0, SavedHero.statsOverall[(int)E.StatsOverall.DamageTaken]);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void Blocking_hero_damages_melee_attackers_but_not_shooters(bool isProjectile, bool damagesAttacker)
    {
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 5);
        SetAttrib(E.Attribs.BlockDamage, 1);
        Input.Press(Key.A);
        RunFrames(1);
        // Both hits are blocked, so the result is true and the health stays at 1000 in both rows.
        // Only the damage to the attacker depends on isProjectile.
        Assert.True(Vell.TakeDamage(new DamageDef(goblin, 50, DamageType.Physical, isProjectile: isProjectile)));
        RunFrames(1);
        Assert.Equal(1000, Vell.stamina);
        Assert.Equal(damagesAttacker, goblin.hp < goblin.maxHP);
    }

    [Fact]
    public void Poison_damages_hero_for_five_seconds()
    {
        HitWithAilments(strength: 20, E.DamageAbilities.Poison);
        Assert.True(Controller.IsPoisoned);

        // Stops just after the five seconds. By then the poison must have taken 160 to 200 health
        // and returned its attribute to 0.
        RunSeconds(5.1f);
        Assert.False(Controller.IsPoisoned);
        Assert.Empty(Vell.curStatusEffects);
        Assert.InRange(Vell.stamina, 800, 840);
        Assert.Equal(0, Game.GetAttrib(E.Attribs.Poison), 0.001f);
    }

    [Theory]
    [InlineData(E.DamageAbilities.Poison, "fxPoison")]
    [InlineData(E.DamageAbilities.Stun, "fxStunned")]
    [InlineData(E.DamageAbilities.Slow, "fxSlow")]
    [InlineData(E.DamageAbilities.Gooed, "fxGooed")]
    [InlineData(E.DamageAbilities.Burn, "fxBurning")]
    [InlineData(E.DamageAbilities.Frost, "fxFreezing")]
    public void Ailment_is_visible_on_the_hero_until_it_ends(E.DamageAbilities ailment, string effect)
    {
        // Some effects may be visible from the start, so only the additional ones are compared.
        // This also fails if an ailment shows a second effect.
        string[] before = GetVisibleEffects();
        HitWithAilments(strength: 2, ailment);
        RunFrames(2);
        Assert.Equal([effect], GetVisibleEffects().Except(before));

        RunSeconds(6);
        Assert.Equal(before, GetVisibleEffects());

        static string[] GetVisibleEffects()
        {
            var names = Controller.Object.All<SpriteRenderer>().Select(sprite => sprite.Object.Name);
            return [.. names.Where(name => name.StartsWith("fx"))];
        }
    }

    [Fact]
    public void Burn_is_visible_until_the_last_of_two_burns_ends()
    {
        HitWithAilments(strength: 2, E.DamageAbilities.Burn);
        RunSeconds(3);
        HitWithAilments(strength: 2, E.DamageAbilities.Burn);
        // Six seconds after the first burn and three after the second, only the second can still
        // be active. Its flag must not have been cleared by the end of the first.
        RunSeconds(3);
        Assert.True(Controller.IsBurning);
        RunSeconds(3);
        Assert.False(Controller.IsBurning);
    }

    [Fact]
    public void All_temporary_effects_on_the_hero_end_and_leave_nothing_behind()
    {
        float[] attribsBefore = GetAllAttribs();
        Controller.IsPoisoned = true;
        Controller.IsGooed = true;
        Controller.IsFreezing = true;
        Controller.IsBurning = true;
        // Permanent effects are left out because they would keep the list from becoming empty, and
        // the wait below would run into its timeout.
        foreach (var effect in Game.StatusEffectM.statusEffectData.playerEffectData.Where(effect => !effect.permanent))
        {
            Game.StatusEffectM.AddPlayerEffect(effect.id, checkResist: false);
        }

        // Without this check the test could pass even if the effects changed nothing at all.
        Assert.NotEqual(attribsBefore, GetAllAttribs());
        // Heals the hero during the wait, since all these effects together could kill him before
        // they end.
        WaitFor(() => Vell.curStatusEffects.Count == 0, timeoutSeconds: 21, TestHelper.HealHero);
        Assert.Equal(attribsBefore, GetAllAttribs());
        Assert.False(Controller.IsPoisoned || Controller.IsGooed || Controller.IsFreezing || Controller.IsBurning);
    }

    [Fact]
    public void Burning_floor_damages_hero_again_and_again()
    {
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.FireBurn, checkResist: false);
        RunSeconds(12);
        // The limits are far apart because the number of burns may vary, but a hero who takes no
        // damage fails.
        Assert.InRange(1000 - Vell.stamina, 2, 12);
    }

    [Fact]
    public void Hero_can_attack_immediately_after_being_cured_of_a_stun()
    {
        HitWithAilments(strength: 4, E.DamageAbilities.Stun, E.DamageAbilities.Burn);
        RunFrames(2);
        Assert.True(Controller.IsStunned);

        // An id of -1 stands for no single effect: stun and burn both have to be gone afterwards.
        Game.StatusEffectM.RemovePlayerNegativeEffect(id: -1);
        RunFrames(2);
        Assert.False(Controller.IsStunned || Controller.IsBurning);
        HoldKey(Key.D, 0.4f);
        Assert.Equal(1, Controller.attackSeed);
    }

    [Fact]
    public void Hero_with_revive_chance_revives_only_once()
    {
        SetAttrib(E.Attribs.ReviveChance, 100);
        int deathCount = 0;
        Vell.EventPlayerDeath += () => deathCount++;
        var deadlyHit = new DamageDef(null, 5000, DamageType.Magic);
        Vell.TakeDamage(deadlyHit);
        // Hits the hero again while he is already dying. That must not count as a second death.
        Vell.TakeDamage(deadlyHit);
        Assert.Equal(1, deathCount);

        RunSeconds(3);
        Assert.True(Vell is { isAlive: true, isDying: false });
        // The hero comes back with 50 of his 1000 health, not fully healed.
        Assert.Equal(50, Vell.stamina, 0.1f);

        // The revive chance is still 100, so only the rule of one revival can keep him dead this
        // time.
        Vell.TakeDamage(deadlyHit);
        RunSeconds(6);
        Assert.False(Vell.isAlive);
        Assert.False(Game.playerActive);
    }

    [Theory]
    [InlineData(E.Attribs.AutoHitFireball, SpellId.Fireball)]
    [InlineData(E.Attribs.AutoHaste, SpellId.Haste)]
    [InlineData(E.Attribs.AutoHitMagicMissile, SpellId.MagicMissile)]
    [InlineData(E.Attribs.AutoHitBarrier, SpellId.Barrier)]
    [InlineData(E.Attribs.AutoHitHoly, SpellId.Holy)]
    [InlineData(E.Attribs.AutoHitBerserk, SpellId.Berserk)]
    [InlineData(E.Attribs.AutoHitNinjitsu, SpellId.Ninjitsu)]
    [InlineData(E.Attribs.AutoHitTornado, SpellId.Tornado)]
    [InlineData(E.Attribs.AutoHitLightning, SpellId.Lightning)]
    [InlineData(E.Attribs.LowHPBerserk, SpellId.Berserk)]
    [InlineData(E.Attribs.LowHPGhostKnight, SpellId.GhostKnight)]
    public void Gear_can_cast_a_spell_when_a_weak_hero_is_hit(E.Attribs chanceAttrib, int spellId)
    {
        // The rows with LowHP in their name need a hero with little health. The hit of 5 leaves
        // him alive, so the spell is not cut off by his death.
        Vell.stamina = 100;
        SetAttrib(chanceAttrib, 100);
        Vell.TakeDamage(new DamageDef(SpawnEnemy((int)E.Enemies.Goblin, 3), 5, DamageType.Physical));
        // No time runs after the hit, so the spell has to be cast within TakeDamage. Its pool is
        // found by name, "Spell_" and the id.
        Assert.Contains(Game.SpellM.spellPool[$"Spell_{spellId}"], spell => spell.Object.IsActive);
    }

    [Fact]
    public void Airstream_around_the_hero_damages_an_enemy_but_does_not_stop_it()
    {
        SetAttrib(E.Attribs.DerIvavirDamage, 1);
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 4);
        goblin.SetLife(1000);
        // Waits until the goblin has hit the hero, which proves that the airstream did not hold it
        // back.
        WaitFor(() => Vell.hitByEnemyCount > 0, timeoutSeconds: 5);
        // On its way the goblin may lose 0.5 to 5 of its 1000 health.
        Assert.InRange(goblin.GetLife(), 995, 999.5f);
    }

    /// <summary>Hits the hero with an attack that does no damage but always causes these ailments.</summary>
    static void HitWithAilments(float strength, params E.DamageAbilities[] ailments)
    {
        // Both arrays are indexed by the number of the ailment, so it has to be below 9. Ailments
        // that are not listed keep a chance of 0.
        var chances = new float[9];
        var strengths = new float[9];
        foreach (var ailment in ailments)
        {
            // Lies above 100 so that no chance roll up to 100 can miss.
            chances[(int)ailment] = 101;
            strengths[(int)ailment] = strength;
        }

        Vell.TakeDamage(new DamageDef(null, 0, DamageType.Physical, chances, effectValues: strengths));
    }
}
