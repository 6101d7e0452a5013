/*
 * Casts spells and battle effects in a running game and compares health, mana, attributes and
 * active objects before and after. Most tests follow one path: place enemies or set the hero's
 * state, cast, let game time run, then read the result. Damage is measured as enemyHealth minus
 * the enemy's remaining hp, so enemies have to start with exactly enemyHealth. Spells, effects and
 * projectiles stay in pools and are switched off when they end, so several tests cast twice or
 * look for objects that are still active. Times in the tables are tied to the durations of the
 * spells and have to change with them.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

/// <summary>Tests the effects of each spell.</summary>
public class SpellTests : SpellTestBase
{
    /// <summary>
    /// Flattens the pools on each use, so a test sees their current content. Effects that have
    /// ended stay in the list, which is why callers check IsActive.
    /// </summary>
    static IEnumerable<BattleEffect> BattleEffects => Game.BattleEffectM.effectPool.Values.SelectMany(pool => pool);

    /// <summary>
    /// The change is added to the attribute and is not a factor. Barrier shows growth by level:
    /// from level 1 to 5 its defense rises from 0.25 to 0.45 and its time from 5.5 to 7.5 seconds,
    /// which is 0.05 and 0.5 per level.
    /// </summary>
    [Theory]
    //          spell         level attribute                   change  seconds
    [InlineData(SpellId.Barrier,  1, E.Attribs.Defense,              0.25f,  5.5f)]
    [InlineData(SpellId.Barrier,  5, E.Attribs.Defense,              0.45f,  7.5f)]
    [InlineData(SpellId.Recover,  1, E.Attribs.ResistAilment,        100,    3)]
    [InlineData(SpellId.Haste,    1, E.Attribs.AtkRate,              -0.01f, 5)]
    [InlineData(SpellId.Haste,    1, E.Attribs.MoveSpeedMax,         1,      5)]
    [InlineData(SpellId.Haste,    1, E.Attribs.DerIvavirDamage,      20,     5)]
    [InlineData(SpellId.Berserk,  1, E.Attribs.PlayerScale,          0.1f,   5)]
    [InlineData(SpellId.Berserk,  1, E.Attribs.HPRegen,              -0.25f, 5)]
    [InlineData(SpellId.Enchant,  1, E.Attribs.Damage,               10,     5)]
    [InlineData(SpellId.Enchant,  1, E.Attribs.WeaponDamageMagic,    1,      5)]
    [InlineData(SpellId.Ninjitsu, 1, E.Attribs.Dodge,                10,     4)]
    [InlineData(SpellId.Ninjitsu, 1, E.Attribs.NinjaStar,            1.5f,   4)]
    [InlineData(SpellId.Ninjitsu, 9, E.Attribs.CritChance,           20,     10)]
    public void Buff_spell_changes_an_attribute_until_it_ends(
        int spellId, int level, E.Attribs attrib, float change, float seconds)
    {
        float before = Game.GetAttrib(attrib);
        CastSpell(spellId, level);
        Assert.Equal(before + change, Game.GetAttrib(attrib), 0.001f);
        // Checks 0.2 seconds before and 0.2 seconds after the expected end. For Barrier at level 1
        // that is at 5.3 and 5.7 seconds, so a duration that is off by more than this fails.
        RunSeconds(seconds - 0.2f);
        Assert.Equal(before + change, Game.GetAttrib(attrib), 0.001f);
        RunSeconds(0.4f);
        // Coming back to the old value shows that the spell takes away exactly what it added.
        Assert.Equal(before, Game.GetAttrib(attrib), 0.001f);
    }

    /// <summary>
    /// The casts overlap, and the end of the first must not hide the effect of the second. With
    /// Haste the casts happen at 0 and 4 seconds and would end at 5 and 9, so the effect has to be
    /// visible at 8.5 and gone at 9.5.
    /// </summary>
    [Theory]
    [InlineData(SpellId.Haste,    "fxHaste", 5)]
    [InlineData(SpellId.Ninjitsu, "fxDodge", 4)]
    public void Buff_spell_is_visible_on_the_hero_until_its_last_cast_ends(int spellId, string effect, float seconds)
    {
        CastSpell(spellId);
        RunSeconds(seconds - 1);
        CastSpell(spellId);
        RunSeconds(seconds - 0.5f);
        Assert.True(Controller.GetChild(effect).IsActive);
        RunSeconds(1);
        Assert.False(Controller.GetChild(effect).IsActive);
    }

    /// <summary>
    /// The damage limits apply to the sum over the whole crowd. The minimum number of enemies is
    /// checked separately because one enemy that takes all the damage could also reach the sum.
    /// </summary>
    [Theory]
    //          spell            min    max   enemies hit
    //                           damage damage at least
    [InlineData(SpellId.Fireball,    200,   2000, 3)]
    [InlineData(SpellId.IceNova,     600,   3000, 12)]
    [InlineData(SpellId.BladeRing,   200,   6000, 3)]
    [InlineData(SpellId.Holy,        1000,  9000, 3)]
    [InlineData(SpellId.Lightning,   300,   5000, 3)]
    [InlineData(SpellId.AcidRain,    100,   4000, 3)]
    [InlineData(SpellId.GhostKnight, 1000,  9000, 3)]
    [InlineData(SpellId.Tornado,     100,   3000, 3)]
    [InlineData(SpellId.Hydra,       300,   5000, 3)]
    public void Attack_spell_deals_the_expected_damage_to_enemies_in_front_of_hero_and_hits_them_again_when_recast(
        int spellId, float minDamage, float maxDamage, int minHitEnemies)
    {
        var enemies = SpawnCrowd();
        CastSpell(spellId);
        RunSeconds(13);
        Assert.InRange(enemies.Sum(enemy => enemyHealth - enemy.hp), minDamage, maxDamage);
        Assert.True(enemies.Count(enemy => enemy.hp < enemyHealth) >= minHitEnemies);

        // Clears the first crowd so that only the second cast can explain damage to the new one.
        // Objects taken from a pool may carry state from the first cast, and this part fails if
        // that stops them from hitting.
        Game.KillAllEnemies(reward: false);
        enemies = SpawnCrowd();
        CastSpell(spellId);
        RunSeconds(13);
        Assert.Contains(enemies, enemy => enemy.hp < enemyHealth);
    }

    /// <summary>
    /// The lowest accepted damage is 1 for all rows, so an effect that hits nothing fails. The
    /// seconds are also the time by which the effect must have switched itself off.
    /// </summary>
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
    public void Battle_effect_deals_damage_and_ends_without_changing_its_input_values(
        string name, float[] values, float maxDamage, float seconds)
    {
        var enemies = SpawnCrowd();
        // Copies the values because the effect receives the array itself. Without the copy, the
        // last check would compare the array with itself and could not fail.
        float[] originalValues = [.. values];
        var effect = Game.BattleEffectM.CreateBattleEffect(name, values, new Vector3(0, 4, 0))!;
        RunSeconds(seconds);
        Assert.InRange(enemies.Sum(enemy => enemyHealth - enemy.hp), 1, maxDamage);
        Assert.False(effect.Object.IsActive);
        Assert.Equal(originalValues, values);
    }

    [Fact]
    public void Hero_with_the_Overcharge_perk_damages_nearby_enemies_while_charging_an_attack()
    {
        // The attack itself can hurt the goblin too, so this first measurement is the baseline and
        // only the additional damage is credited to the perk.
        float damageWithoutPerk = MeasureChargeDamage();
        SetAttrib(E.Attribs.ChargeAOE, 30);
        Assert.InRange(MeasureChargeDamage(), damageWithoutPerk + 50, damageWithoutPerk + 150);

        // Reads the damage before the goblin is killed, then runs one second so that the next
        // measurement starts with a fresh goblin and no attack in progress.
        static float MeasureChargeDamage()
        {
            var enemy = SpawnStationaryGoblin(0, 1.6f);
            HoldKey(Key.D, 2);
            float damage = enemyHealth - enemy.hp;
            Game.KillAllEnemies(reward: false);
            RunSeconds(1);
            return damage;
        }
    }

    [Fact]
    public void Fireball_hits_an_enemy_once_and_burns_it_once()
    {
        var enemy = SpawnStationaryGoblin(0, 3.5f);
        RunFrames(2);
        CastSpell(SpellId.Fireball);
        RunSeconds(0.6f);
        // After 0.6 seconds only the direct hit of 50 may have counted. A second hit would already
        // show as 100.
        Assert.Equal(enemyHealth - 50, enemy.hp);
        RunSeconds(9);
        // The burn may add 30 * 5 = 150 to 40 * 5 = 200, which gives 200 to 250 in total. A second
        // burn of that size would bring at least 350.
        Assert.InRange(enemyHealth - enemy.hp, 50 + 30 * 5, 50 + 40 * 5);
        RunSeconds(2);
        Assert.Empty(enemy.curStatusEffects);
    }

    /// <summary>
    /// The damage is written as projectiles times damage per hit, for example 3 * 15 = 45. A
    /// projectile that misses or hits twice changes the sum, and the comparison is exact.
    /// </summary>
    [Theory]
    //          spell                level damage
    [InlineData(SpellId.MagicMissile, 1,    3 * 15)]
    [InlineData(SpellId.LightningOrb, 2,    2 * 50)]
    public void Each_projectile_of_an_aimed_spell_hits_its_target_once(int spellId, int level, float expectedDamage)
    {
        var enemy = SpawnEnemy((int)E.Enemies.Goblin, 5);
        enemy.SetLife(enemyHealth);
        // Moves the goblin sideways from where it spawned, so that the spell has to aim to hit it.
        enemy.Transform.Translate(new Vector3(1.5f, 0, 0));
        RunFrames(2);
        CastSpell(spellId, level);
        RunSeconds(6);
        Assert.Equal(expectedDamage, enemyHealth - enemy.hp);
    }

    [Theory]
    //          spell                damage to the target
    [InlineData(SpellId.MagicMissile, 0)]
    [InlineData(SpellId.LightningOrb, 25)]
    public void Enemy_in_the_way_stops_magic_missiles_but_not_lightning_orbs(int spellId, float targetDamage)
    {
        var target = SpawnStationaryGoblin(0, 6);
        RunFrames(2);
        CastSpell(spellId);
        // Spawned only after the cast, so the spell has the farther goblin as its sole possible
        // target when it starts. The nearer one then appears between the two.
        var enemyInTheWay = SpawnStationaryGoblin(0, 3.5f);
        RunSeconds(3);
        // The goblin in the way loses no health in either row. What differs is whether the
        // projectile goes on to the target behind it.
        Assert.Equal((targetDamage, 0), (enemyHealth - target.hp, enemyHealth - enemyInTheWay.hp));
    }

    /// <summary>
    /// The expected damage is exact and covers all hits within the given seconds, so the two
    /// columns have to be changed together.
    /// </summary>
    [Theory]
    //          spell                level seconds damage
    [InlineData(SpellId.AcidRain,    1,    5,      4)]
    [InlineData(SpellId.GhostKnight, 2,    1.5f,   150)]
    public void Acid_rain_and_ghost_knight_hit_an_enemy_next_to_hero(
        int spellId, int level, float seconds, float expectedDamage)
    {
        var enemy = SpawnEnemy((int)E.Enemies.Goblin, 1.5f);
        enemy.SetLife(enemyHealth);
        RunSeconds(2);
        CastSpell(spellId, level);
        RunSeconds(seconds);
        Assert.Equal(expectedDamage, enemyHealth - enemy.hp);
    }

    [Fact]
    public void Ice_nova_damages_a_new_enemy_that_reuses_the_object_of_a_killed_one()
    {
        var killedEnemy = SpawnStationaryGoblin(0, 1.3f);
        // With 1 health left, the goblin dies from the spell and its object becomes free for the
        // next spawn.
        killedEnemy.SetLife(1);
        CastSpell(SpellId.IceNova);
        RunSeconds(2);

        var newEnemy = SpawnStationaryGoblin(0, 1.3f);
        // Makes sure that the object really was reused, because otherwise the test would not cover
        // this case. There is no second cast, so the 50 damage comes from the nova that killed the
        // first goblin. If the nova recognized enemies it had hit by their object alone, it would
        // skip this one.
        Assert.Same(killedEnemy, newEnemy);
        RunFrames(3);
        Assert.Equal(50, enemyHealth - newEnemy.hp);
    }

    [Fact]
    public void Second_fireball_adds_a_second_burn()
    {
        var enemy = SpawnStationaryGoblin(0, 3.5f);
        CastSpell(SpellId.Fireball);
        CastSpell(SpellId.Fireball);
        RunSeconds(1.5f);
        // Two entries mean that burns add up. If the second fireball only renewed the first burn,
        // the count would be 1.
        Assert.Equal(2, enemy.curStatusEffects.Count);
    }

    /// <summary>
    /// Compare the last two columns with 500. Spell 2 restores 4 health and costs 5 mana, which
    /// gives 504 and 495. In the rows of type BattleEffect the id only tells where the values come
    /// from: spell 15 or item 39. With Custom the array below is used, so 30 and 20 give 530 and
    /// 520.
    /// </summary>
    [Theory]
    //          triggers                id  source of its values            health mana
    [InlineData(E.UseType.Item,         0,  E.BattleEffectValues.Custom,    525,   500)]
    [InlineData(E.UseType.Spell,        2,  E.BattleEffectValues.Custom,    504,   495)]
    [InlineData(E.UseType.BattleEffect, 15, E.BattleEffectValues.Spell,     504,   504)]
    [InlineData(E.UseType.BattleEffect, 39, E.BattleEffectValues.Item,      508,   525)]
    [InlineData(E.UseType.BattleEffect, 0,  E.BattleEffectValues.Custom,    530,   520)]
    public void UseItemCastSpell_effect_triggers_its_item_spell_or_effect_and_ends(
        E.UseType type, int id, E.BattleEffectValues valuesFrom, float expectedHealth, float expectedMana)
    {
        Vell.stamina = 500;
        var effectObject = new Node("effect") { With<BattleEffect_UseItemCastSpell>() }.Build();
        var effect = effectObject.Get<BattleEffect_UseItemCastSpell>()!;
        effect.useType = type;
        effect.id = id;
        effect.spellLevel = 1;
        effect.consumeMana = true;
        effect.battleEffectName = "Chakra";
        effect.battleValuesFrom = valuesFrom;
        effect.battleEffectValuesCustom = [30, 20, 0];

        // The fields have to be set before this call, which starts the effect with them. The
        // second that follows is long enough for the delay of Chakra.
        effect.ResetEffect();
        RunSeconds(1);
        Assert.Equal((expectedHealth, expectedMana, false), (Vell.stamina, Vell.magic, effect.Object.IsActive));
    }

    [Fact]
    public void Recover_heals_hero_and_removes_ailments()
    {
        Vell.stamina = 500;
        // Skips the resistance check so that the poison is certain to be there. The two flags
        // below are set directly and do not come from this entry, so the test checks flags and
        // list separately.
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false);
        Controller.IsBurning = true;
        Controller.IsPoisoned = true;
        CastSpell(SpellId.Recover);
        // No time has run since the cast, so healing and cure have to happen within the cast
        // itself.
        Assert.Equal(504, Vell.stamina);
        Assert.False(Controller.IsBurning || Controller.IsPoisoned);
        Assert.DoesNotContain(Vell.curStatusEffects, effect => effect.isNegative);
    }

    [Fact]
    public void Chakra_restores_health_and_mana_after_a_delay_unless_hero_dies()
    {
        Vell.stamina = 500;
        Vell.magic = 100;
        Vell.itemCooldowns[0] = 12;
        Vell.itemCooldowns[1] = 30;
        CastSpell(SpellId.Chakra);
        RunSeconds(0.5f);
        Assert.Equal(500, Vell.stamina);
        RunSeconds(0.5f);
        Assert.Equal((504, 104), (Vell.stamina, Vell.magic));
        // After one second the cooldown of 30 is at 14, which is 1 second of waiting and a cut of
        // 15. The cooldown of 12 is shorter than the cut and must stop at 0 instead of becoming
        // negative.
        Assert.Equal(0, Vell.itemCooldowns[0]);
        Assert.Equal(14, Vell.itemCooldowns[1], 0.1f);

        CastSpell(SpellId.Chakra);
        // Kills the hero before the delay is over, so the second cast must not add its 4 mana.
        Vell.TakeDamage(new DamageDef(null, 5000, DamageType.Magic));
        RunSeconds(1);
        Assert.Equal(104, Vell.magic);
    }

    [Fact]
    public void Ghost_knights_stand_in_a_row_and_close_gaps()
    {
        for (int i = 0; i < 3; i++) CastSpell(SpellId.GhostKnight);
        // The row is centered on 0 with 1.5 between neighbors: three knights stand at -1.5, 0 and
        // 1.5, two at -0.75 and 0.75. No frame runs before either check, so casting and destroying
        // have to move the knights immediately.
        Assert.Equal([-1.5f, 0, 1.5f], GetKnightPositions());

        World.FindTagged("Ghost Knight").ElementAt(1).Get<BattleEffect>()!.DestroyEffect();
        Assert.Equal([-0.75f, 0.75f], GetKnightPositions());

        static float[] GetKnightPositions() =>
            [.. World.FindTagged("Ghost Knight").Select(knight => knight.Transform.Position.X)];
    }

    [Fact]
    public void Spells_stop_during_a_pause_and_continue_after_it()
    {
        int[] spellIds =
        [
            SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain, SpellId.GhostKnight, SpellId.Tornado,
            SpellId.Hydra,
        ];
        var enemies = SpawnCrowd();
        foreach (int id in spellIds) CastSpell(id, 3);
        RunSeconds(1);

        Game.Clock.Pause();
        // Lets two frames pass before the health is read, so that hits from the moment of the
        // pause are not mistaken for damage during it.
        RunFrames(2);
        float healthDuringPause = enemies.Sum(enemy => enemy.hp);
        RunSeconds(20);
        Assert.Equal(healthDuringPause, enemies.Sum(enemy => enemy.hp));

        Game.Clock.Resume();
        RunSeconds(1);
        // The pause lasted 20 seconds. Losing more than 500 health in the next second shows that
        // the spells did not use up their time while paused.
        Assert.True(enemies.Sum(enemy => enemy.hp) < healthDuringPause - 500);
    }

    [Fact]
    public void All_spells_end_and_reuse_their_objects_when_cast_again()
    {
        SpawnCrowd();
        float[] attribsBefore = GetAllAttribs();
        CastAllSpells();
        Assert.Equal(attribsBefore, GetAllAttribs());
        Assert.False(Controller.IsHaste || Controller.IsDodge);

        CastAllSpells();
        // Counts after the second round, when the pools have been filled and used once more. The
        // third round then has to manage with these objects.
        int objectCount = CountObjects();
        CastAllSpells();
        // By chance, one or two more bolts or clouds may exist at the same time.
        Assert.InRange(CountObjects(), objectCount, objectCount + 2);
        Assert.DoesNotContain(Game.SpellM.spellPool.Values.SelectMany(pool => pool), spell => spell.Object.IsActive);
        Assert.DoesNotContain(BattleEffects, effect => effect.Object.IsActive);
        Assert.DoesNotContain(Game.projectilePoolT.Children, projectile => projectile.Object.IsActive);

        static void CastAllSpells()
        {
            for (int id = 0; id < Game.Data.spells.spellData.Length; id++)
            {
                CastSpell(id);
                RunSeconds(1);
            }

            // Gives the last spells time to end. The checks after each round rely on nothing being
            // active any more.
            RunSeconds(20);
        }

        // Counts active and inactive objects alike, so the sum grows only when something new is
        // created instead of reused.
        static int CountObjects()
        {
            int spellCount = Game.SpellM.spellPool.Values.Sum(pool => pool.Count);
            int effectCount = Game.BattleEffectM.effectPool.Values.Sum(pool => pool.Count);
            return Game.projectilePoolT.Count + Game.GenericsParent.Transform.Count + spellCount + effectCount;
        }
    }

    [Fact]
    public void Active_spells_end_when_hero_dies_and_are_removed_after_the_run()
    {
        int[] spellIds =
        [
            SpellId.Barrier, SpellId.BladeRing, SpellId.Holy, SpellId.Lightning, SpellId.AcidRain, SpellId.GhostKnight,
            SpellId.Ninjitsu, SpellId.Tornado, SpellId.Hydra,
        ];
        foreach (int id in spellIds) CastSpell(id, 5);
        RunSeconds(0.5f);
        // Magic damage is not reduced by defense, so the Barrier cast above cannot weaken this
        // hit.
        Vell.TakeDamage(new DamageDef(null, 5000, DamageType.Magic));
        RunFrames(1);
        Assert.DoesNotContain(BattleEffects, effect => effect.Object.IsActive);

        // The effects end within a frame of the death, but the pools are emptied only once the run
        // is over, which these 8 seconds allow for.
        RunSeconds(8);
        Assert.False(Game.playerActive);
        Assert.Empty(Game.SpellM.spellPool.Values.SelectMany(pool => pool));

        // Spells still work in the next run.
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        RunSeconds(2);
        // Passes as long as nothing throws, for example because a pool still refers to an object
        // removed with the last run.
        CastSpell(SpellId.BladeRing);
        RunSeconds(1);
    }
}
