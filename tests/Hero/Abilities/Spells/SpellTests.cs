using Tormalyn;

namespace Tests.Hero;

/// <summary>What each spell does when the hero casts it in a run.</summary>
public class SpellTests : SpellTestBase
{
    [Theory]
    //          spell         level attribute                   change  seconds
    [InlineData(SpellId.Barrier,  1, E.Attribs.Defense,              0.25f,  5.5f)]
    [InlineData(SpellId.Barrier,  5, E.Attribs.Defense,              0.45f,  7.5f)]
    [InlineData(SpellId.Recover,  1, E.Attribs.ResistAilment,        100,    3)]
    [InlineData(SpellId.Haste,    1, E.Attribs.AtkRate,              -0.01f, 5)]
    [InlineData(SpellId.Haste,    1, E.Attribs.MoveSpeedMax,         1,      5)]
    [InlineData(SpellId.Berserk,  1, E.Attribs.PlayerScale,          0.1f,   5)]
    [InlineData(SpellId.Berserk,  1, E.Attribs.HPRegen,              -0.25f, 5)]
    [InlineData(SpellId.Enchant,  1, E.Attribs.Damage,               10,     5)]
    [InlineData(SpellId.Enchant,  1, E.Attribs.WeaponDamageMagic,    1,      5)]
    [InlineData(SpellId.Ninjitsu, 1, E.Attribs.Dodge,                10,     4)]
    [InlineData(SpellId.Ninjitsu, 1, E.Attribs.NinjaStar,            1.5f,   4)]
    [InlineData(SpellId.Ninjitsu, 9, E.Attribs.CritChance,           20,     10)]
    public void Buff_spell_changes_an_attribute_until_it_ends(int spell, int level, E.Attribs attrib, float by, float seconds)
    {
        float before = Game.GetAttrib(attrib);
        CastSpell(spell, level);
        Assert.Equal(before + by, Game.GetAttrib(attrib), 0.001f);
        RunSeconds(seconds - 0.2f);
        Assert.Equal(before + by, Game.GetAttrib(attrib), 0.001f);
        RunSeconds(0.4f);
        Assert.Equal(before, Game.GetAttrib(attrib), 0.001f);
    }

    [Theory]
    //          spell             least damage, most, enemies hit at least
    [InlineData(SpellId.Fireball,    200,   2000, 3)]
    [InlineData(SpellId.IceNova,     600,   3000, 12)]
    [InlineData(SpellId.BladeRing,   200,   6000, 3)]
    [InlineData(SpellId.Holy,        1000,  9000, 3)]
    [InlineData(SpellId.Lightning,   300,   5000, 3)]
    [InlineData(SpellId.AcidRain,    100,   4000, 3)]
    [InlineData(SpellId.GhostKnight, 1000,  9000, 3)]
    [InlineData(SpellId.Tornado,     100,   3000, 3)]
    [InlineData(SpellId.Hydra,       300,   5000, 3)]
    public void Attack_spell_damages_enemies_in_front_of_hero(int spell, float least, float most, int reaches)
    {
        var crowd = SpawnCrowd();
        CastSpell(spell);
        RunSeconds(13);
        Assert.InRange(crowd.Sum(enemy => enemyHealth - enemy.hp), least, most);
        Assert.True(crowd.Count(enemy => enemy.hp < enemyHealth) >= reaches);
    }

    [Theory, Trait("Speed", "Slow")]
    //          effect            input values           most damage, seconds
    [InlineData("Snowball",       new float[] { 3, 40 }, 160,  6)]
    [InlineData("Poison",         new float[] { 5, 25 }, 1000, 6)]
    [InlineData("Smash",          new float[] { 8, 50 }, 600,  1)]
    [InlineData("ThrowingAxe",    new float[] { 2.5f, 40, 40 }, 1440, 6)]
    [InlineData("DaggerFan",      new float[] { 9, 10, 10, 2 }, 180, 6)]
    [InlineData("Meteor",         new float[] { 15 },    20000, 4)]
    [InlineData("BombBrigade",    new float[] { 10, 100, 100 }, 60000, 6)]
    [InlineData("Boomerang",      new float[0],          20000, 8)]
    [InlineData("BoomerangBasic", new float[0],          20000, 8)]
    [InlineData("SlingShot",      new float[0],          20000, 6)]
    [InlineData("SlingShotEpic",  new float[0],          20000, 8)]
    [InlineData("HerosBow",       new float[0],          20000, 6)]
    [InlineData("HerosBowEpic",   new float[0],          20000, 6)]
    [InlineData("WindRod",        new float[0],          20000, 6)]
    [InlineData("HeroWindRod",    new float[0],          20000, 6)]
    [InlineData("FlameStaff",     new float[0],          20000, 7)]
    [InlineData("HeroFlameStaff", new float[0],          99999, 7)]
    public void Battle_effect_deals_damage_ends_and_leaves_its_input_values_unchanged(string name, float[] values, float most, float seconds)
    {
        var crowd = SpawnCrowd();
        float[] told = [.. values];
        var effect = Game.BattleEffectM.CreateBattleEffect(name, values, new Vector3(0, 4, 0))!;
        RunSeconds(seconds);
        Assert.InRange(crowd.Sum(enemy => enemyHealth - enemy.hp), 1, most);
        Assert.False(effect.Object.IsActive);
        Assert.Equal(told, values);
    }

    [Fact]
    public void Charging_an_attack_damages_nearby_enemies_with_the_Overcharge_perk()
    {
        float blows = Charge();
        SetAttrib(E.Attribs.ChargeAOE, 30);
        Assert.InRange(Charge(), blows + 50, blows + 150);

        static float Charge()
        {
            var enemy = SpawnStandingGoblin(0, 1.6f);
            HoldKey(Key.D, 2);
            float lost = enemyHealth - enemy.hp;
            Game.KillAllEnemies(reward: false);
            RunSeconds(1);
            return lost;
        }
    }

    [Fact]
    public void Fireball_hits_an_enemy_once_and_burns_it_once()
    {
        var enemy = SpawnStandingGoblin(0, 3.5f);
        RunFrames(2);
        CastSpell(SpellId.Fireball);
        RunSeconds(0.6f);
        Assert.Equal(enemyHealth - 50, enemy.hp);
        RunSeconds(9);
        Assert.InRange(enemyHealth - enemy.hp, 50 + 30 * 5, 50 + 40 * 5);
        RunSeconds(2);
        Assert.Empty(enemy.curStatusEffects);
    }

    [Theory]
    //          spell                level damage
    [InlineData(SpellId.MagicMissile, 1,    3 * 15)]
    [InlineData(SpellId.LightningOrb, 2,    2 * 50)]
    public void Each_missile_of_an_aimed_spell_hits_its_target_once(int spell, int level, float loses)
    {
        var enemy = SpawnEnemy((int)E.Enemies.Goblin, 5);
        enemy.SetLife(enemyHealth);
        enemy.Transform.Translate(new Vector3(1.5f, 0, 0));
        RunFrames(2);
        CastSpell(spell, level);
        RunSeconds(6);
        Assert.Equal(loses, enemyHealth - enemy.hp);
    }

    [Theory]
    //          spell                damage to the target
    [InlineData(SpellId.MagicMissile, 0)]
    [InlineData(SpellId.LightningOrb, 25)]
    public void Enemy_in_the_way_stops_magic_missiles_but_not_lightning_orbs(int spell, float loses)
    {
        var target = SpawnStandingGoblin(0, 6);
        RunFrames(2);
        CastSpell(spell);
        var other = SpawnStandingGoblin(0, 3.5f);
        RunSeconds(3);
        Assert.Equal((loses, 0), (enemyHealth - target.hp, enemyHealth - other.hp));
    }

    [Theory]
    //          spell                level seconds damage
    [InlineData(SpellId.AcidRain,    1,    5,      4)]
    [InlineData(SpellId.GhostKnight, 2,    1.5f,   150)]
    public void Acid_rain_and_ghost_knight_hit_an_enemy_next_to_hero(int spell, int level, float seconds, float loses)
    {
        var enemy = SpawnEnemy((int)E.Enemies.Goblin, 1.5f);
        enemy.SetLife(enemyHealth);
        RunSeconds(2);
        CastSpell(spell, level);
        RunSeconds(seconds);
        Assert.Equal(loses, enemyHealth - enemy.hp);
    }

    [Fact]
    public void Ice_nova_damages_a_new_enemy_that_reuses_the_object_of_a_killed_one()
    {
        var first = SpawnStandingGoblin(0, 1.3f);
        first.SetLife(1);
        CastSpell(SpellId.IceNova);
        RunSeconds(2);
        var next = SpawnStandingGoblin(0, 1.3f);
        Assert.Same(first, next);
        RunFrames(3);
        Assert.Equal(50, enemyHealth - next.hp);
    }

    [Fact]
    public void Second_fireball_adds_a_second_burn()
    {
        var enemy = SpawnStandingGoblin(0, 3.5f);
        CastSpell(SpellId.Fireball);
        CastSpell(SpellId.Fireball);
        RunSeconds(1.5f);
        Assert.Equal(2, enemy.curStatusEffects.Count);
    }

    [Theory]
    //          triggers                id  source of its values            health mana
    [InlineData(E.UseType.Item,         0,  E.BattleEffectValues.Custom,    525,   500)]
    [InlineData(E.UseType.Spell,        2,  E.BattleEffectValues.Custom,    504,   495)]
    [InlineData(E.UseType.BattleEffect, 15, E.BattleEffectValues.Spell,     504,   504)]
    [InlineData(E.UseType.BattleEffect, 39, E.BattleEffectValues.Item,      508,   525)]
    [InlineData(E.UseType.BattleEffect, 0,  E.BattleEffectValues.Custom,    530,   520)]
    public void UseItemCastSpell_effect_triggers_its_item_spell_or_effect_and_ends(E.UseType type, int id, E.BattleEffectValues from, float health, float mana)
    {
        Vell.stamina = 500;
        var relay = new Node("relay") { With<BattleEffect_UseItemCastSpell>() }.Build().Get<BattleEffect_UseItemCastSpell>()!;
        (relay.useType, relay.id, relay.spellLevel, relay.consumeMana) = (type, id, 1, true);
        (relay.battleEffectName, relay.battleValuesFrom, relay.battleEffectValuesCustom) = ("Chakra", from, [30, 20, 0]);
        relay.ResetEffect();
        RunSeconds(1);
        Assert.Equal((health, mana, false), (Vell.stamina, Vell.magic, relay.Object.IsActive));
    }

    [Fact]
    public void Recover_heals_hero_and_removes_ailments()
    {
        Vell.stamina = 500;
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false);
        (Controller.IsBurning, Controller.IsPoisoned) = (true, true);
        CastSpell(SpellId.Recover);
        Assert.Equal(504, Vell.stamina);
        Assert.False(Controller.IsBurning || Controller.IsPoisoned || Vell.curStatusEffects.Any(effect => effect.isNegative));
    }

    [Fact]
    public void Chakra_restores_health_and_mana_after_a_delay_unless_hero_dies()
    {
        (Vell.stamina, Vell.magic, Vell.itemCooldowns[0], Vell.itemCooldowns[1]) = (500, 100, 12, 30);
        CastSpell(SpellId.Chakra);
        RunSeconds(0.5f);
        Assert.Equal(500, Vell.stamina);
        RunSeconds(0.5f);
        Assert.Equal((504, 104), (Vell.stamina, Vell.magic));
        Assert.Equal(0, Vell.itemCooldowns[0]);
        Assert.Equal(14, Vell.itemCooldowns[1], 0.1f);

        CastSpell(SpellId.Chakra);
        Vell.TakeDamage(new DamageDef(null, 5000, DamageType.Magic));
        RunSeconds(1);
        Assert.Equal(104, Vell.magic);
    }

    [Fact]
    public void Ghost_knights_stand_in_a_row_and_close_gaps()
    {
        for (int i = 0; i < 3; i++) CastSpell(SpellId.GhostKnight);
        Assert.Equal([-1.5f, 0, 1.5f], Knights());
        World.FindTagged("Ghost Knight").ElementAt(1).Get<BattleEffect>()!.DestroyEffect();
        Assert.Equal([-0.75f, 0.75f], Knights());

        static float[] Knights() => [.. World.FindTagged("Ghost Knight").Select(knight => knight.Transform.Position.X)];
    }

    [Fact]
    public void Spells_stop_during_a_pause_and_continue_after_it()
    {
        var crowd = SpawnCrowd();
        foreach (int spell in new[] { SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain, SpellId.GhostKnight,
            SpellId.Tornado, SpellId.Hydra }) CastSpell(spell, 3);
        RunSeconds(1);
        Game.Clock.Pause();
        RunFrames(2);
        float hurt = crowd.Sum(enemy => enemy.hp);
        RunSeconds(20);
        Assert.Equal(hurt, crowd.Sum(enemy => enemy.hp));
        Game.Clock.Resume();
        RunSeconds(1);
        Assert.True(crowd.Sum(enemy => enemy.hp) < hurt - 500);
    }

    [Fact]
    public void All_spells_end_and_reuse_their_objects_when_cast_again()
    {
        SpawnCrowd();
        CastAll();
        CastAll();
        int made = Count();
        CastAll();
        // By chance, one or two more bolts or clouds may exist at the same time.
        Assert.InRange(Count(), made, made + 2);
        Assert.DoesNotContain(Game.SpellM.spellPool.Values.SelectMany(made => made), spell => spell.Object.IsActive);
        Assert.DoesNotContain(Game.BattleEffectM.effectPool.Values.SelectMany(made => made), effect => effect.Object.IsActive);
        Assert.DoesNotContain(Game.projectilePoolT.Children, missile => missile.Object.IsActive);

        static void CastAll()
        {
            for (int spell = 0; spell < Game.Data.spells.spellData.Length; spell++)
            {
                CastSpell(spell);
                RunSeconds(1);
            }
            RunSeconds(20);
        }

        static int Count() => Game.projectilePoolT.Count + Game.GenericsParent.Transform.Count
            + Game.SpellM.spellPool.Values.Sum(made => made.Count) + Game.BattleEffectM.effectPool.Values.Sum(made => made.Count);
    }

    [Fact]
    public void Active_spells_end_when_hero_dies_and_are_removed_after_the_run()
    {
        foreach (int spell in new[] { SpellId.Barrier, SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain,
            SpellId.GhostKnight, SpellId.Ninjitsu, SpellId.Tornado, SpellId.Hydra }) CastSpell(spell, 5);
        RunSeconds(0.5f);
        Vell.TakeDamage(new DamageDef(null, 5000, DamageType.Magic));
        RunFrames(1);
        Assert.DoesNotContain(Game.BattleEffectM.effectPool.Values.SelectMany(made => made), effect => effect.Object.IsActive);
        RunSeconds(8);
        Assert.False(Game.playerActive);
        Assert.Empty(Game.SpellM.spellPool.Values.SelectMany(made => made));

        // Spells still work in the next run.
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        RunSeconds(2);
        CastSpell(SpellId.BladeRing);
        RunSeconds(1);
    }
}
