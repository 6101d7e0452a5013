/*
 * Runs the hero's items in the game itself and checks what they do to health, mana, attributes,
 * enemies, gold and item counts. Most tests follow one path: the constructor sets known hero
 * values, UseItem stocks and uses an item, RunSeconds or RunFrames advances the game, and the
 * assertions read the live state. Tests of weapons place a Crowd first, because creating one
 * removes the other enemies and makes the hero invincible. MeasureHits builds on this to turn one
 * use of an item into a list of damage per frame. The game state is reached through static
 * members, so the order of setup, use and waiting matters within each test.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

public class ItemTests : HeroTestBase
{
    /// <summary>
    /// Indexed by item id throughout the tests, so an entry's position must equal its id.
    /// </summary>
    static readonly UseItemDef[] items = Game.Data.useItems.useItemData;

    /// <summary>All items that attack enemies by themselves.</summary>
    static readonly int[] weaponItems =
    [
        ItemId.StarChunk, ItemId.Shuriken, ItemId.Bomb, ItemId.MegaBomb, ItemId.DoomSkull, ItemId.Snowball, ItemId.HolyBomb,
        ItemId.ThrowingAxes, ItemId.ChargedRelic, ItemId.BombBrigade, ItemId.DaggerFan, ItemId.ApprenticesBow, ItemId.BasicSlingshot,
        ItemId.WoodenBoomerang, ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.FlameStaff, ItemId.HerosFlameStaff,
        ItemId.SacredChime, ItemId.HerosSacredChime, ItemId.OrnamentBomb, ItemId.WindRod, ItemId.HerosWindRod
    ];

    /// <summary>All projectiles and effects of items, including those that wait in their pools.</summary>
    static IEnumerable<SceneObject> ThrownObjects => Game.GenericsParent.Transform.Children
        .Concat(Game.projectilePoolT.Children)
        .Concat(Game.BattleEffectM.parent.Children)
        .Select(transform => transform.Object);

    /// <summary>
    /// xUnit creates a new instance for each test case, so these values are set again before every
    /// row of a table.
    /// </summary>
    public ItemTests()
    {
        // Leaves room above the starting mana of 400, so that a potion's full amount shows. The
        // largest one here, 250, ends at 650.
        SetAttrib(E.Attribs.MaxMana, 1000);
        Vell.stamina = 500;
        Vell.magic = 400;
    }

    /// <summary>
    /// The columns are gains on top of the constructor's 500 health and 400 mana. The Latte, for
    /// example, must end at 550 and 450.
    /// </summary>
    [Theory]
    //          item                   health mana
    [InlineData(ItemId.HPPotion,       25,  0)]
    [InlineData(ItemId.WarriorsDrink,  100, 0)]
    [InlineData(ItemId.HPVial,         10,  0)]
    [InlineData(ItemId.KnightsDraught, 200, 0)]
    [InlineData(ItemId.ManaPot,        0,   25)]
    [InlineData(ItemId.MagesJuice,     0,   50)]
    [InlineData(ItemId.ManaVial,       0,   10)]
    [InlineData(ItemId.WarlocksTonic,  0,   100)]
    [InlineData(ItemId.Elixir,         100, 100)]
    [InlineData(ItemId.Latte,          50,  50)]
    [InlineData(ItemId.Megalixir,      250, 250)]
    [InlineData(ItemId.BottleONog,     100, 100)]
    [InlineData(ItemId.MagicalApple,   0,   200)]
    public void Healing_item_restores_the_expected_health_and_mana(int id, float health, float mana)
    {
        UseItem(id);
        Assert.Equal((500 + health, 400 + mana), (Vell.stamina, Vell.magic));
        // The UseItem helper stocks two, so one left proves that a single use consumes exactly
        // one.
        Assert.Equal(1, SavedHero.ownedUseItems[id]);
    }

    [Theory]
    //          item                   attribute                change  seconds
    [InlineData(ItemId.GrindStone,     E.Attribs.Damage,        25,     10)]
    [InlineData(ItemId.ArmorPolish,    E.Attribs.Defense,       25,     10)]
    [InlineData(ItemId.CloverCookie,   E.Attribs.Luck,          10,     10)]
    [InlineData(ItemId.HolyGel,        E.Attribs.Invincibility, 1,      5)]
    [InlineData(ItemId.SmokeBomb,      E.Attribs.Dodge,         10,     10)]
    [InlineData(ItemId.NRGDrink,       E.Attribs.MoveSpeedMax,  2,      10)]
    [InlineData(ItemId.ColossusPotion, E.Attribs.PlayerScale,   1,      10)]
    [InlineData(ItemId.PoisonAmpule,   E.Attribs.PoisonDamage,  15,     10)]
    public void Item_changes_an_attribute_for_a_limited_time(int id, E.Attribs attrib, float change, float seconds)
    {
        // From a base of 100, a change of 25 is the same number whether it is counted in points or
        // in percent.
        if (attrib is E.Attribs.Damage or E.Attribs.Defense) SetAttrib(attrib, 100);
        float before = Game.GetAttrib(attrib);
        UseItem(id);
        Assert.Equal(before + change, Game.GetAttrib(attrib), 0.01f);
        // Checks half a second before and half a second after the expected end. For a duration of
        // 10 seconds these are 9.5 and 10.5 seconds after use.
        RunSeconds(seconds - 0.5f);
        Assert.Equal(before + change, Game.GetAttrib(attrib), 0.01f);
        RunSeconds(1);
        Assert.Equal(before, Game.GetAttrib(attrib), 0.01f);
    }

    /// <summary>
    /// A hit here is a frame in which the goblin lost health, so projectiles that land in the same
    /// frame count as one hit with their damage added up. The distances are part of the
    /// expectation, as they decide which projectiles reach the goblin and when.
    /// </summary>
    [Theory]
    //          item                     enemy x y  least most  hits, or null if their number is random
    [InlineData(ItemId.Shuriken,         0,    4, 500,  500,  1)]
    [InlineData(ItemId.Bomb,             0,    4, 100,  100,  1)]
    [InlineData(ItemId.MegaBomb,         0,    4, 500,  500,  1)]
    [InlineData(ItemId.HolyBomb,         0,    4, 5000, 5000, 1)]
    [InlineData(ItemId.OrnamentBomb,     0,    4, 250,  250,  1)]
    [InlineData(ItemId.StarChunk,        0,    4, 500,  500,  null)]
    [InlineData(ItemId.ThrowingAxes,     0,    1, 250,  750,  3)]
    [InlineData(ItemId.ChargedRelic,     0,    4, 250,  250,  25)]
    [InlineData(ItemId.BombBrigade,      0,    4, 100,  500,  null)]
    [InlineData(ItemId.DaggerFan,        0,    7, 100,  500,  1)]
    [InlineData(ItemId.ApprenticesBow,   0.7f, 6, 300,  400,  1)]
    [InlineData(ItemId.HerosBow,         0.7f, 7, 500,  700,  1)]
    [InlineData(ItemId.BasicSlingshot,   0,    4, 100,  150,  1)]
    [InlineData(ItemId.HerosSlingshot,   0,    4, 100,  150,  3)]
    [InlineData(ItemId.WoodenBoomerang,  0,    4, 250,  350,  2)]
    [InlineData(ItemId.HerosBoomerang,   0,    5, 450,  650,  2)]
    [InlineData(ItemId.FlameStaff,       0.7f, 7, 250,  350,  2)]
    [InlineData(ItemId.HerosFlameStaff,  0,    7, 450,  650,  4)]
    [InlineData(ItemId.WindRod,          0,    4, 5,    10,   1)]
    [InlineData(ItemId.HerosWindRod,     0,    4, 20,   50,   1)]
    public void Weapon_item_deals_the_expected_damage_to_an_enemy(
        int id, float x, float y, float minDamage, float maxDamage, int? hitCount)
    {
        var hits = MeasureHits(id, x, y);
        // Only the weakest hit is held to the range. Min throws on an empty list, so an item that
        // misses fails here too.
        Assert.InRange(hits.Min(), minDamage, maxDamage);
        // A null count is replaced by the measured one, which makes this comparison pass for items
        // with a random number of hits.
        Assert.Equal(hitCount ?? hits.Count, hits.Count);
        // MeasureHits has run for 480 frames by now, so a thrown item that is still active was
        // never returned or removed.
        Assert.DoesNotContain(ThrownObjects, thrown => thrown.IsActive && thrown.Get<ThrownItem>() is not null);
    }

    /// <summary>
    /// Bomb damage is added in points, 100 + 50 = 150 and 500 + 50 = 550, while throwing damage is
    /// a fraction of the base, 500 * 1.5 = 750.
    /// </summary>
    [Theory]
    //          attribute                 value item             damage
    [InlineData(E.Attribs.BombDamage,     50,   ItemId.Bomb,     150)]
    [InlineData(E.Attribs.BombDamage,     50,   ItemId.MegaBomb, 550)]
    [InlineData(E.Attribs.ThrowingDamage, 0.5f, ItemId.Shuriken, 750)]
    public void Attribute_of_gear_increases_the_damage_of_an_item(E.Attribs attrib, float value, int id, float damage)
    {
        SetAttrib(attrib, value);
        // Comparing the whole list also requires that there is exactly one hit.
        Assert.Equal([damage], MeasureHits(id, x: 0, y: 4));
    }

    [Fact]
    public void Attributes_of_gear_increase_the_health_and_mana_from_potions()
    {
        // Both bonuses are fractions of the Elixir's 100 health and 100 mana: 0.5 gives 150 and 1
        // gives 200.
        SetAttrib(E.Attribs.HPPotionBonus, 0.5f);
        SetAttrib(E.Attribs.ManaPotionBonus, 1);
        UseItem(ItemId.Elixir);
        Assert.Equal((500 + 150, 400 + 200), (Vell.stamina, Vell.magic));
    }

    [Fact]
    public void Every_item_except_the_lucky_charm_has_an_action() =>
        Assert.Equal([ItemId.LuckyCharm], items.Select(item => item.id).Where(id => !Game.UseItemM.HasAction(id)));

    /// <summary>
    /// The first entry is the impact and the other 18 are the frost ticks, so one snowball deals 50
    /// + 18 * 5 = 140 in total.
    /// </summary>
    [Fact]
    public void Snowball_hits_once_and_then_deals_frost_damage() =>
        Assert.Equal([50, .. Enumerable.Repeat(5f, 18)], MeasureHits(ItemId.Snowball, 0, 4));

    [Fact]
    public void Doom_skull_damages_an_enemy_in_every_frame_while_passing_through_it()
    {
        // Even 45 hits of 2500 add up to only 112,500, well below the goblin's million health, so
        // its death can't cut the count short.
        var hits = MeasureHits(ItemId.DoomSkull, 0, 6);
        Assert.All(hits, damage => Assert.Equal(2500, damage));
        Assert.InRange(hits.Count, 30, 45);
    }

    [Fact]
    public void Poison_ampule_adds_poison_damage_to_sword_attacks()
    {
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 1);
        // Enough health to survive the sword, so that the poison still has a living target.
        goblin.SetLife(10_000);
        UseItem(ItemId.PoisonAmpule);
        Assert.False(Controller.IsPoisoned);
        RunSeconds(1);
        HoldKey(Key.D, 0.2f);
        // Read after the swing, so that the sword's own damage is left out and the difference
        // below holds only the poison that follows.
        float healthAfterAttack = goblin.hp;
        RunSeconds(0.25f);
        // 15 points from the ampule and 1 from the hero's own attributes.
        Assert.Equal(16, healthAfterAttack - goblin.hp);
    }

    /// <summary>
    /// The short time stops the run soon after the gem is used, the long one leaves it five seconds
    /// to pay out. Both must give the same 5000.
    /// </summary>
    [Theory]
    //          seconds between using the gem and the end of the run
    [InlineData(0.2f)]
    [InlineData(5)]
    public void Gem_of_XP_gives_all_its_experience_once_even_if_the_run_ends_early(float seconds)
    {
        SavedHero.level = 10;
        int before = GetTotalExperience();
        UseItem(ItemId.GemOfXP);
        RunSeconds(seconds);
        Game.StopGame();
        RunSeconds(5);
        Assert.Equal(5000, GetTotalExperience() - before);

        // Adds the cost of the levels already gained to the current experience, since a level-up
        // would otherwise hide part of the gain. At level 10 this sums the first nine entries of
        // xpLevels.
        static int GetTotalExperience() => SavedHero.xp + GameDetails.xpLevels.Take(SavedHero.level - 1).Sum();
    }

    [Fact, Trait("Speed", "Slow")]
    public void Weapon_item_creates_no_new_objects_when_used_again()
    {
        // Fill the pool of goblins first, so that the crowds below don't create new ones.
        for (int i = 0; i < 2; i++) _ = new Crowd();

        foreach (int id in weaponItems)
        {
            // Creates the item's objects in advance. The real use that follows may still add more,
            // and only objects that appear after that one count as new.
            Game.UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
            UseOnNewCrowd(id);
            // Copied into a set, because ThrownObjects is evaluated again at each use and would
            // otherwise include objects created later. Inactive objects in the pools belong to it
            // too.
            var createdObjects = ThrownObjects.ToHashSet();
            string[] activeNames = [.. createdObjects.Where(thrown => thrown.IsActive).Select(thrown => thrown.Name)];
            Assert.True(activeNames.Length == 0, $"{items[id].name} leaves {string.Join(", ", activeNames)}");

            // Repeats the same use with the same seed, so the objects from the first round should
            // be enough for it.
            UseOnNewCrowd(id);
            string[] newNames =
                [.. ThrownObjects.Where(thrown => !createdObjects.Contains(thrown)).Select(thrown => thrown.Name)];
            Assert.True(newNames.Length == 0, $"{items[id].name} creates {string.Join(", ", newNames)}");
        }

        static void UseOnNewCrowd(int id)
        {
            // The same seed before both uses gives them the same random choices. Without it, the
            // second could throw more projectiles than the first and need new objects for that
            // reason alone.
            Rng.Seed(3);
            _ = new Crowd();
            UseItem(id);
            // Long enough for the item to finish, as the caller expects nothing to be active
            // afterwards.
            RunSeconds(10);
        }
    }

    [Fact]
    public void Thrown_items_stop_during_a_pause_and_continue_after_it()
    {
        int[] ids =
        [
            ItemId.Bomb, ItemId.BombBrigade, ItemId.ApprenticesBow, ItemId.WoodenBoomerang, ItemId.FlameStaff,
            ItemId.SacredChime,
        ];
        foreach (int id in ids)
        {
            // Each item gets a fresh crowd, so damage from the previous item can't count for this
            // one.
            var crowd = new Crowd();
            UseItem(id);
            RunSeconds(0.1f);
            Game.Clock.Pause();
            // Lets one frame pass under the pause before the snapshot is taken.
            RunFrames(1);

            float damageBefore = crowd.TotalDamage;
            string positionsBefore = DescribePositions();
            RunSeconds(7);
            // Compares names and positions as text along with the damage, so an object that moves,
            // appears or vanishes during the pause fails the test.
            Assert.Equal((damageBefore, positionsBefore), (crowd.TotalDamage, DescribePositions()));

            Game.Clock.Resume();
            RunSeconds(5);
            // Damage has to grow after the pause, which shows that the item was only held up and
            // not cancelled.
            Assert.True(crowd.TotalDamage > damageBefore, items[id].name);
        }

        static string DescribePositions()
        {
            var activeObjects = Game.GenericsParent.Transform.Children.Where(child => child.Object.IsActive);
            return string.Join(' ', activeObjects.Select(child => $"{child.Object.Name} {child.Position}"));
        }
    }

    [Theory]
    //          item                       least most
    [InlineData(ItemId.SacredChime,        250,  350)]
    [InlineData(ItemId.HerosSacredChime,   450,  650)]
    public void Sacred_chime_damages_an_enemy_and_holds_it_in_place_meanwhile(int id, float minDamage, float maxDamage)
    {
        var crowd = new Crowd(1);
        var goblin = crowd.Enemies.First();
        UseItem(id);
        RunSeconds(1);
        Assert.Equal(EnemyState.Stunned, goblin.state);

        // Measured while the goblin is stunned. The tolerance of 0.25 allows a little drift but
        // not a normal walk.
        var position = goblin.Transform.Position;
        RunSeconds(0.4f);
        Assert.True(Vector3.Distance(position, goblin.Transform.Position) < 0.25f);

        RunSeconds(2);
        // By now 3.4 seconds have passed since the use, and the goblin must walk again with its
        // damage complete.
        Assert.Equal(EnemyState.Moving, goblin.state);
        Assert.InRange(crowd.TotalDamage, minDamage, maxDamage);
        // The stun must leave neither invincibility nor a stopped animator behind, or the goblin
        // would stay unhurt or frozen.
        Assert.True(goblin is { invincTimer: <= 0, animator.Enabled: true });
    }

    [Fact]
    public void Enemy_stunned_by_sacred_chime_can_be_hurt_after_hero_dies_and_revives()
    {
        var goblin = new Crowd(1).Enemies.First();
        UseItem(ItemId.SacredChime);
        RunSeconds(0.8f);
        // Interrupts the chime while it is at work, so that the goblin's release can't depend on
        // the chime running to its normal end.
        Vell.isDying = true;
        RunSeconds(0.3f);
        Vell.Revive();
        Assert.True(goblin is { invincTimer: <= 0, animator.Enabled: true });
    }

    [Fact]
    public void Items_in_use_end_with_the_run_and_work_again_in_the_next()
    {
        foreach (int id in weaponItems) UseItem(id);
        // Only 20 frames, so that the run ends while items are still in use.
        RunFrames(20);
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(0, ThrownObjects.Count(thrown => thrown.IsActive));

        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        RunSeconds(3);
        var crowd = new Crowd();
        UseItem(ItemId.Bomb);
        RunSeconds(3);
        // Damage in the second run shows that stopping the first one left the bomb usable.
        Assert.NotEqual(0, crowd.TotalDamage);
    }

    [Fact]
    public void Preloading_items_does_not_use_them()
    {
        var crowd = new Crowd();
        var before = GetHeroValues();
        // Goes through every item, not just the weapons, since a potion or gem used by mistake
        // would show up in the hero's values.
        for (int id = 0; id < items.Length; id++) Game.UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
        Assert.Equal(0, ThrownObjects.Count(thrown => thrown.IsActive));
        // Gives effects that start a frame late the chance to show before the values are compared.
        RunFrames(1);
        Assert.Equal(before, GetHeroValues());
        Assert.Equal(0, crowd.TotalDamage);

        static (float, float, int, int, int) GetHeroValues() =>
            (Vell.stamina, Vell.magic, SavedHero.skillPoints, SavedHero.xp, Vell.curStatusEffects.Count);
    }

    [Fact]
    public void Hero_pays_only_for_the_items_he_gets_when_he_cannot_carry_all()
    {
        SavedHero.ownedUseItems[ItemId.Bomb] = 4;
        SavedHero.staticAttribs[(int)E.Attribs.MaxUseItems] = 5;
        SavedHero.currentGold = 1000;
        // Three are requested but only one fits, from 4 to the limit of 5. The hero pays 100 for
        // that one, and the purchase still counts as successful.
        Assert.True(Game.UseItemM.BoughtItem(items[ItemId.Bomb], deductGold: true, 3));
        Assert.Equal((5, 900), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.currentGold));

        // With no room left, the purchase must return false and change neither the count nor the
        // gold.
        Assert.False(Game.UseItemM.BoughtItem(items[ItemId.Bomb], deductGold: true, 3));
        Assert.Equal((5, 900), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.currentGold));
    }

    [Fact]
    public void Full_item_is_reported_once_in_each_run()
    {
        SavedHero.ownedUseItems[ItemId.Bomb] = 99;
        // The tuple's calls run from left to right, so the first attempt must report the full item
        // and the second must stay silent.
        Assert.Equal((true, false), (IsReported(), IsReported()));
        Game.StopGame();
        RunSeconds(1);
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        Assert.Equal((true, false), (IsReported(), IsReported()));

        static bool IsReported()
        {
            // Cleared first, so that any text found afterwards comes from this attempt.
            Game.UI.hud.labelEffectText.Text = "";
            Game.UseItemM.BoughtItem(items[ItemId.Bomb], deductGold: false, 1);
            return Game.UI.hud.labelEffectText.Text != "";
        }
    }

    [Fact]
    public void Refill_costs_the_announced_gold_and_buys_the_announced_number_of_items()
    {
        SetAttrib(E.Attribs.MaxUseItems, 5);
        SavedHero.staticAttribs[(int)E.Attribs.MaxUseItems] = 5;
        SavedHero.curUseItems = [ItemId.Bomb, ItemId.DoomSkull, ItemId.HPVial];
        SavedHero.ownedUseItems[ItemId.Bomb] = 2;
        SavedHero.ownedUseItems[ItemId.DoomSkull] = 1;
        SavedHero.ownedUseItems[ItemId.HPVial] = 0;
        SavedHero.currentGold = 225;
        SavedHero.currencyEpicCoins = 1000;

        int[] priceAndItemCount = Game.UseItemM.GetRefillGoldCost();
        // The first number is the price in gold and the second the number of items. Two bombs at
        // 100 and two vials at 10 make 220 for 4 items.
        Assert.Equal([220, 4], priceAndItemCount);

        Game.UseItemM.Refill();
        // The 225 gold minus the announced 220 leaves 5, and the epic coins must stay untouched
        // although there are plenty.
        Assert.Equal((5, 1000), (SavedHero.currentGold, SavedHero.currencyEpicCoins));
        // Bombs go from 2 to 4 and vials from 0 to 2, while the skulls stay at 1. The limit of 5
        // isn't reached because the gold runs out first.
        Assert.Equal((4, 1, 2), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.ownedUseItems[ItemId.DoomSkull],
            SavedHero.ownedUseItems[ItemId.HPVial]));
    }

    [Fact]
    public void Painful_items_never_kill_hero_and_item_count_never_goes_below_zero()
    {
        // Indexed by ModeRules, where 1 switches a rule on.
        int[] rules = new int[14];
        rules[(int)ModeRules.PainfulItems] = 1;
        rules[(int)ModeRules.PlayerTakeDoubleDamage] = 1;
        Game.ActiveGameMode!.modeRules = rules;

        Vell.stamina = 100;
        UseItem(ItemId.Antidote);
        // Under both rules the use costs 10 health, which is more than the 3 that the hero has in
        // the next step.
        Assert.Equal(90, Vell.stamina);

        Vell.stamina = 3;
        UseItem(ItemId.Antidote);
        Assert.True(Vell is { isAlive: true, isDying: false, stamina: > 0 });

        SetAttrib(E.Attribs.MegaBombChance, 100);
        SavedHero.ownedUseItems[ItemId.Bomb] = 1;
        // Calls the game directly, because the UseItem helper would reset the count to 2. The
        // first use takes the last bomb, and the forced one must leave the count at 0.
        Game.UseItemM.UseItem(ItemId.Bomb);
        Game.UseItemM.UseItem(ItemId.Bomb, forceUse: true);
        Assert.Equal(0, SavedHero.ownedUseItems[ItemId.Bomb]);
    }

    static void UseItem(int id)
    {
        // Overwrites the count instead of adding to it, so there is always one to use and exactly
        // one left afterwards.
        SavedHero.ownedUseItems[id] = 2;
        Game.UseItemM.UseItem(id);
    }

    /// <summary>Uses an item on a goblin that can't move, and returns the damage of each hit.</summary>
    static List<float> MeasureHits(int id, float x, float y)
    {
        Controller.IsStopped = true;
        // A crowd of one removes the other enemies, so the item has a single target and no hit is
        // lost to another.
        var goblin = new Crowd(1).Enemies.First();
        var position = new Vector3(x, y, 0);
        goblin.Transform.Position = position;
        UseItem(id);

        List<float> hits = [];
        // Eight seconds at 60 frames per second, which also covers slow effects such as the frost
        // ticks.
        for (int frame = 0; frame < 8 * 60; frame++)
        {
            // Set again before every frame, as the goblin would otherwise walk or be pushed away
            // from the tested spot.
            goblin.Transform.Position = position;
            float healthBefore = goblin.hp;
            RunFrames(1);
            // Records the total loss of one frame. Three projectiles of 100 landing together give
            // one entry of 300, and frames without damage add nothing.
            if (goblin.hp < healthBefore) hits.Add(healthBefore - goblin.hp);
        }

        return hits;
    }
}
