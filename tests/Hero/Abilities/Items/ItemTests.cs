using Tormalyn;

namespace Tests.Hero;

public class ItemTests : HeroTestBase
{
    static readonly UseItemDef[] items = Game.Data.useItems.useItemData;

    public ItemTests()
    {
        SetAttrib(E.Attribs.MaxMana, 1000);
        (Vell.stamina, Vell.magic) = (500, 400);
    }

    static void Use(int id)
    {
        SavedHero.ownedUseItems[id] = 2;
        Game.UseItemM.UseItem(id);
    }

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
    public void Drink_restores_health_and_mana(int id, float health, float mana)
    {
        Use(id);
        Assert.Equal((500 + health, 400 + mana), (Vell.stamina, Vell.magic));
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
    public void Item_changes_an_attribute_for_a_limited_time(int id, E.Attribs attrib, float gain, float seconds)
    {
        if (attrib is E.Attribs.Damage or E.Attribs.Defense) SetAttrib(attrib, 100);
        float before = Game.GetAttrib(attrib);
        Use(id);
        Assert.Equal(before + gain, Game.GetAttrib(attrib), 0.01f);
        RunSeconds(seconds - 0.5f);
        Assert.Equal(before + gain, Game.GetAttrib(attrib), 0.01f);
        RunSeconds(1);
        Assert.Equal(before, Game.GetAttrib(attrib), 0.01f);
    }

    /// <summary>Uses an item on a goblin that can't move, and returns the damage of each hit.</summary>
    static List<float> BlowsOf(int id, float x, float y)
    {
        Controller.IsStopped = true;
        var goblin = new Crowd(1).Enemies.First();
        var place = goblin.Transform.Position = new Vector3(x, y, 0);
        Use(id);
        List<float> blows = [];
        for (int frame = 0; frame < 8 * 60; frame++)
        {
            goblin.Transform.Position = place;
            float before = goblin.hp;
            RunFrames(1);
            if (goblin.hp < before) blows.Add(before - goblin.hp);
        }
        return blows;
    }

    [Theory]
    //          item                         x     y  least most  hits, or null if their number is random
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
    public void Weapon_item_deals_the_expected_damage_to_an_enemy(int id, float x, float y, float least, float most, int? times)
    {
        var blows = BlowsOf(id, x, y);
        Assert.InRange(blows.Min(), least, most);
        Assert.Equal(times ?? blows.Count, blows.Count);
        Assert.DoesNotContain(Thrown, thing => thing.IsActive && thing.Get<ThrownItem>() is not null);
    }

    [Fact]
    public void Snowball_hits_once_and_then_deals_frost_damage() =>
        Assert.Equal([50, .. Enumerable.Repeat(5f, 18)], BlowsOf(ItemId.Snowball, 0, 4));

    [Fact]
    public void Doom_skull_damages_an_enemy_in_every_step_while_passing_through()
    {
        var blows = BlowsOf(ItemId.DoomSkull, 0, 6);
        Assert.All(blows, blow => Assert.Equal(2500, blow));
        Assert.InRange(blows.Count, 30, 45);
    }

    [Fact]
    public void Poison_ampule_adds_poison_damage_to_sword_attacks()
    {
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 1);
        goblin.SetLife(10_000);
        Use(ItemId.PoisonAmpule);
        RunSeconds(1);
        HoldKey(Key.D, 0.2f);
        float struck = goblin.hp;
        RunSeconds(0.25f);
        // 15 points from the ampule and 1 from the hero's own attributes.
        Assert.Equal(16, struck - goblin.hp);
    }

    [Theory]
    //          seconds between using the gem and the end of the run
    [InlineData(0.2f)]
    [InlineData(5)]
    public void Gem_of_XP_gives_all_its_experience_once_even_if_the_run_ends_early(float seconds)
    {
        static int Experience() => SavedHero.xp + GameDetails.xpLevels.Take(SavedHero.level - 1).Sum();
        SavedHero.level = 10;
        int before = Experience();
        Use(ItemId.GemOfXP);
        RunSeconds(seconds);
        Game.StopGame();
        RunSeconds(5);
        Assert.Equal(5000, Experience() - before);
    }

    /// <summary>All items that attack enemies.</summary>
    static readonly int[] weapons =
    [
        ItemId.StarChunk, ItemId.Shuriken, ItemId.Bomb, ItemId.MegaBomb, ItemId.DoomSkull, ItemId.Snowball, ItemId.HolyBomb,
        ItemId.ThrowingAxes, ItemId.ChargedRelic, ItemId.BombBrigade, ItemId.DaggerFan, ItemId.ApprenticesBow, ItemId.BasicSlingshot,
        ItemId.WoodenBoomerang, ItemId.HerosBow, ItemId.HerosSlingshot, ItemId.HerosBoomerang, ItemId.FlameStaff, ItemId.HerosFlameStaff,
        ItemId.SacredChime, ItemId.HerosSacredChime, ItemId.OrnamentBomb, ItemId.WindRod, ItemId.HerosWindRod
    ];

    static IEnumerable<SceneObject> Thrown =>
        Game.GenericsParent.Transform.Children.Concat(Game.projectilePoolT.Children).Concat(Game.BattleEffectM.parent.Children)
            .Select(place => place.Object);

    [Fact, Trait("Speed", "Slow")]
    public void Weapon_items_reuse_their_thrown_objects()
    {
        // Creates enough pooled goblins first, since each new crowd reuses those of an earlier one.
        for (int i = 0; i < 2; i++) _ = new Crowd();
        foreach (int id in weapons)
        {
            Game.UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
            Rng.Seed(3);
            _ = new Crowd();
            Use(id);
            RunSeconds(10);
            var made = Thrown.ToHashSet();
            string[] busy = [.. made.Where(thing => thing.IsActive).Select(thing => thing.Name)];
            Assert.True(busy.Length == 0, $"{items[id].name} leaves {string.Join(", ", busy)}");
            Rng.Seed(3);
            _ = new Crowd();
            Use(id);
            RunSeconds(10);
            string[] extra = [.. Thrown.Where(thing => !made.Contains(thing)).Select(thing => thing.Name)];
            Assert.True(extra.Length == 0, $"{items[id].name} makes {string.Join(", ", extra)}");
        }
    }

    [Fact]
    public void Thrown_items_stop_during_a_pause_and_continue_after_it()
    {
        foreach (int id in new[] { ItemId.Bomb, ItemId.BombBrigade, ItemId.ApprenticesBow, ItemId.WoodenBoomerang,
            ItemId.FlameStaff, ItemId.SacredChime })
        {
            var crowd = new Crowd();
            Use(id);
            RunSeconds(0.1f);
            Game.Clock.Pause();
            RunFrames(1);
            var before = (crowd.Damage, Places());
            RunSeconds(7);
            Assert.Equal(before, (crowd.Damage, Places()));
            Game.Clock.Resume();
            RunSeconds(5);
            Assert.True(crowd.Damage > before.Damage, items[id].name);
        }

        static string Places() =>
            string.Join(' ', Game.GenericsParent.Transform.Children.Where(thing => thing.Object.IsActive)
                .Select(thing => $"{thing.Object.Name} {thing.Position}"));
    }

    [Theory]
    //          item                       least most
    [InlineData(ItemId.SacredChime,        250,  350)]
    [InlineData(ItemId.HerosSacredChime,   450,  650)]
    public void Sacred_chime_damages_an_enemy_and_stuns_it_for_a_moment(int id, float least, float most)
    {
        var crowd = new Crowd(1);
        var goblin = crowd.Enemies.First();
        Use(id);
        RunSeconds(1);
        Assert.Equal(EnemyState.Stunned, goblin.state);
        var place = goblin.Transform.Position;
        RunSeconds(0.4f);
        Assert.True(Vector3.Distance(place, goblin.Transform.Position) < 0.25f);
        RunSeconds(2);
        Assert.Equal(EnemyState.Moving, goblin.state);
        Assert.InRange(crowd.Damage, least, most);
        Assert.True(goblin is { invincTimer: <= 0, animator.Enabled: true });
    }

    [Fact]
    public void Enemy_stunned_by_sacred_chime_can_be_hurt_after_hero_dies_and_revives()
    {
        var goblin = new Crowd(1).Enemies.First();
        Use(ItemId.SacredChime);
        RunSeconds(0.8f);
        Vell.isDying = true;
        RunSeconds(0.3f);
        Vell.Revive();
        Assert.True(goblin is { invincTimer: <= 0, animator.Enabled: true });
    }

    [Fact]
    public void Items_in_use_end_with_the_run_and_work_again_in_the_next()
    {
        foreach (int id in weapons) Use(id);
        RunFrames(20);
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(0, Thrown.Count(thing => thing.IsActive));
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        RunSeconds(3);
        var crowd = new Crowd();
        Use(ItemId.Bomb);
        RunSeconds(3);
        Assert.NotEqual(0, crowd.Damage);
    }

    [Fact]
    public void Preloading_items_does_not_use_them()
    {
        var crowd = new Crowd();
        var before = (Vell.stamina, Vell.magic, SavedHero.skillPoints, SavedHero.xp, Vell.curStatusEffects.Count);
        for (int id = 0; id < items.Length; id++) Game.UseItemM.UseItem(id, forceUse: true, preInstantiate: true);
        Assert.Equal(0, Thrown.Count(thing => thing.IsActive));
        RunFrames(1);
        Assert.Equal(before, (Vell.stamina, Vell.magic, SavedHero.skillPoints, SavedHero.xp, Vell.curStatusEffects.Count));
        Assert.Equal(0, crowd.Damage);
    }

    [Fact]
    public void Buying_more_items_than_fit_in_the_bag_costs_only_those_that_fit()
    {
        (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.staticAttribs[(int)E.Attribs.MaxUseItems], SavedHero.currentGold) = (4, 5, 1000);
        Assert.True(Game.UseItemM.BoughtItem(items[ItemId.Bomb], deductGold: true, 3));
        Assert.Equal((5, 900), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.currentGold));
        Assert.False(Game.UseItemM.BoughtItem(items[ItemId.Bomb], deductGold: true, 3));
        Assert.Equal((5, 900), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.currentGold));
    }

    [Fact]
    public void Refill_costs_the_announced_price()
    {
        SetAttrib(E.Attribs.MaxUseItems, 5);
        SavedHero.staticAttribs[(int)E.Attribs.MaxUseItems] = 5;
        SavedHero.curUseItems = [ItemId.Bomb, ItemId.DoomSkull, ItemId.HPVial];
        (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.ownedUseItems[ItemId.DoomSkull], SavedHero.ownedUseItems[ItemId.HPVial]) = (2, 1, 0);
        (SavedHero.currentGold, SavedHero.currencyEpicCoins) = (225, 1000);
        int[] price = Game.UseItemM.GetRefillGoldCost();
        Assert.Equal([220, 4], price);
        Game.UseItemM.Refill();
        Assert.Equal((5, 1000), (SavedHero.currentGold, SavedHero.currencyEpicCoins));
        Assert.Equal((4, 1, 2), (SavedHero.ownedUseItems[ItemId.Bomb], SavedHero.ownedUseItems[ItemId.DoomSkull],
            SavedHero.ownedUseItems[ItemId.HPVial]));
    }

    [Fact]
    public void Painful_items_never_kill_hero_and_item_count_never_goes_below_zero()
    {
        Game.ActiveGameMode!.modeRules = [.. Enumerable.Repeat(0, 14)];
        Game.ActiveGameMode.modeRules[(int)ModeRules.PainfulItems] =
            Game.ActiveGameMode.modeRules[(int)ModeRules.PlayerTakeDoubleDamage] = 1;
        Vell.stamina = 100;
        Use(ItemId.Antidote);
        Assert.Equal(90, Vell.stamina);
        Vell.stamina = 3;
        Use(ItemId.Antidote);
        Assert.True(Vell is { isAlive: true, isDying: false, stamina: > 0 });
        SetAttrib(E.Attribs.MegaBombChance, 100);
        SavedHero.ownedUseItems[ItemId.Bomb] = 1;
        Game.UseItemM.UseItem(ItemId.Bomb);
        Game.UseItemM.UseItem(ItemId.Bomb, forceUse: true);
        Assert.Equal(0, SavedHero.ownedUseItems[ItemId.Bomb]);
    }
}
