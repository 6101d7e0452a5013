/*
 * Checks what usable items do to the hero, to a crowd of enemies and to the hero's bag and purse.
 * Most tests call Use, which stocks the item and triggers it, then let game time pass and compare
 * health, attributes, damage or the objects left in the scene. An item's id is its index both in
 * items and in ownedUseItems. Tests of weapons create a new Crowd before each use, so that the
 * damage counted belongs to that item.
 */
using Tormalyn;

namespace Tests.Hero;

public class ItemTests : HeroStage
{
    static readonly UseItemDef[] items = Game.Data.useItems.useItemData;

    public ItemTests()
    {
        // The base constructor has already run and set the health to 1000. The lower values set
        // here leave room for the largest gain of 250, which a full bar would hide.
        Set(E.Attribs.MaxMana, 1000);
        (Vell.stamina, Vell.magic) = (500, 400);
    }

    static void Use(int id)
    {
        // Two are owned, so that one is left after the use and a test can see that exactly one was
        // taken.
        Saved.ownedUseItems[id] = 2;
        Game.UseItemM.UseItem(id, false, false);
    }

    [Theory]
    //          item health mana
    [InlineData(0,  25,  0)]
    [InlineData(1,  100, 0)]
    [InlineData(17, 10,  0)]
    [InlineData(27, 200, 0)]
    [InlineData(2,  0,   25)]
    [InlineData(3,  0,   50)]
    [InlineData(18, 0,   10)]
    [InlineData(28, 0,   100)]
    [InlineData(4,  100, 100)]
    [InlineData(30, 50,  50)]
    [InlineData(40, 250, 250)]
    [InlineData(71, 100, 100)]
    [InlineData(22, 0,   200)]
    public void What_a_drink_gives(int id, float health, float mana)
    {
        Use(id);
        // Both values are compared exactly, so a drink that heals must also leave the mana at 400,
        // and the other way round.
        Assert.Equal((500 + health, 400 + mana), (Vell.stamina, Vell.magic));
        Assert.Equal(1, Saved.ownedUseItems[id]);
    }

    [Theory]
    //          item attribute              gains   seconds
    [InlineData(5,  E.Attribs.Damage,        25,     10)]
    [InlineData(6,  E.Attribs.Defense,       25,     10)]
    [InlineData(9,  E.Attribs.Luck,          10,     10)]
    [InlineData(14, E.Attribs.Invincibility, 1,      5)]
    [InlineData(8,  E.Attribs.Dodge,         10,     10)]
    [InlineData(7,  E.Attribs.MoveSpeedMax,  2,      10)]
    [InlineData(37, E.Attribs.PlayerScale,   1,      10)]
    [InlineData(38, E.Attribs.PoisonDamage,  15,     10)]
    public void What_a_charm_lends_it_takes_back(int id, E.Attribs attrib, float gain, float seconds)
    {
        // These two start at a fixed 100. The other attributes keep the value that the run gives
        // them, and the checks compare with that.
        if (attrib is E.Attribs.Damage or E.Attribs.Defense) Set(attrib, 100);
        float before = Vell.GetAttribValue(attrib);
        Use(id);
        Assert.Equal(before + gain, Vell.GetAttribValue(attrib), 0.01f);
        // The effect is checked half a second before and half a second after its end. For 10
        // seconds these are 9.5 and 10.5, for the 5 seconds of item 14 they are 4.5 and 5.5.
        Seconds(seconds - 0.5f);
        Assert.Equal(before + gain, Vell.GetAttribValue(attrib), 0.01f);
        Seconds(1);
        Assert.Equal(before, Vell.GetAttribValue(attrib), 0.01f);
    }

    [Theory]
    //          item least   most    reaches
    [InlineData(19, 500,     1000,   1)]       // Shuriken
    [InlineData(20, 100,     1200,   1)]       // Bomb
    [InlineData(23, 500,     6000,   4)]       // Mega Bomb
    [InlineData(29, 5000,    60000,  4)]       // Holy Bomb
    [InlineData(70, 250,     3000,   1)]       // Ornament Bomb
    [InlineData(24, 2500,    90000,  3)]       // Doom Skull
    [InlineData(25, 50,      200,    1)]       // Snowball
    [InlineData(11, 2000,    90000,  4)]       // Star Chunk
    [InlineData(34, 750,     27000,  1)]       // Throwing Axes
    [InlineData(39, 6250,    60000,  4)]       // Charged Relic
    [InlineData(44, 1000,    120000, 5)]       // Bomb Brigade
    [InlineData(48, 300,     10000,  2)]       // Dagger Fan
    [InlineData(49, 300,     1200,   1)]       // Apprentice's Bow
    [InlineData(58, 500,     3500,   1)]       // Hero's Bow
    [InlineData(50, 100,     150,    1)]       // Basic Slingshot
    [InlineData(59, 100,     450,    1)]       // Hero's Slingshot
    [InlineData(51, 500,     8000,   2)]       // Wooden Boomerang
    [InlineData(60, 900,     15000,  2)]       // Hero's Boomerang
    [InlineData(64, 500,     42000,  2)]       // Flame Staff
    [InlineData(65, 900,     110000, 2)]       // Hero's Flame Staff
    [InlineData(67, 750,     1050,   1)]       // Sacred Chime
    [InlineData(68, 2700,    3900,   2)]       // Hero's Sacred Chime
    [InlineData(75, 5,       120,    1)]       // Wind Rod
    [InlineData(76, 20,      600,    2)]       // Hero's Wind Rod
    public void What_a_weapon_does_to_a_crowd(int id, float least, float most, int reached)
    {
        var crowd = new Crowd();
        Use(id);
        // After this time the throw must be over: the damage is final enough for the range, whose
        // ends both count, and no ThrownItem is active any more. Inactive ones may stay, since
        // they are used again.
        Seconds(8);
        Assert.InRange(crowd.Damage, least, most);
        Assert.True(crowd.Reached >= reached, $"{items[id].name} has reached {crowd.Reached}");
        Assert.DoesNotContain(Game.GenericsParent.Transform.Children, thing => thing.Object.IsActive && thing.Object.Get<ThrownItem>() is not null);
    }

    /// Everything that flies, falls or strikes.
    static readonly int[] weapons = [11, 19, 20, 23, 24, 25, 29, 34, 39, 44, 48, 49, 50, 51, 58, 59, 60, 64, 65, 67, 68, 70, 75, 76];

    /// <summary>
    /// Joins the children of the three parents under which thrown things and their effects live,
    /// inactive ones included. The query runs anew at each use, so it shows the scene of that
    /// moment unless the result is stored.
    /// </summary>
    static IEnumerable<SceneObject> Thrown =>
        Game.GenericsParent.Transform.Children.Concat(Game.projectilePoolT.Children).Concat(Game.BattleEffectM.parent.Children).Select(place => place.Object);

    [Fact, Trait("Speed", "Slow")]
    public void What_was_thrown_once_is_thrown_again()
    {
        // The bodies of a crowd that makes room for the next one are used again too.
        for (int i = 0; i < 2; i++) _ = new Crowd();
        foreach (int id in weapons)
        {
            // Both rounds start from the same seed, set before the crowd is made, so that they
            // make the same random choices and need the same objects.
            Chance.Seed(3);
            _ = new Crowd();
            Use(id);
            Seconds(10);
            // Stores the objects of the first round, active or not. After the second round, an
            // object outside this set was newly made instead of being taken from those at rest.
            var made = Thrown.ToHashSet();
            string[] busy = [.. made.Where(thing => thing.IsActive).Select(thing => thing.Name)];
            Assert.True(busy.Length == 0, $"{items[id].name} leaves {string.Join(", ", busy)}");
            Chance.Seed(3);
            _ = new Crowd();
            Use(id);
            Seconds(10);
            string[] extra = [.. Thrown.Where(thing => !made.Contains(thing)).Select(thing => thing.Name)];
            Assert.True(extra.Length == 0, $"{items[id].name} makes {string.Join(", ", extra)}");
        }
    }

    [Fact]
    public void A_pause_holds_everything_up_and_loses_nothing()
    {
        foreach (int id in new[] { 20, 44, 49, 51, 64, 67 })
        {
            var crowd = new Crowd();
            Use(id);
            // The pause must come while the item is still at work, or there would be nothing left
            // to hold up.
            Seconds(0.1f);
            Game.Clock.Pause();
            // One frame passes before the snapshot, so that the comparison starts from a settled
            // paused scene.
            Frames(1);
            var before = (crowd.Damage, Places());
            Seconds(7);
            Assert.Equal(before, (crowd.Damage, Places()));
            Game.Clock.Resume();
            Seconds(5);
            Assert.True(crowd.Damage > before.Damage, items[id].name);
        }

        // Joins names and positions into one string, because the tuples above compare strings by
        // content, whereas two arrays would differ even with equal elements.
        static string Places() => string.Join(' ', Game.GenericsParent.Transform.Children.Where(thing => thing.Object.IsActive).Select(thing => $"{thing.Object.Name} {thing.Position}"));
    }

    [Fact]
    public void Whoever_is_smitten_stands_still_and_is_let_go()
    {
        var crowd = new Crowd(1);
        var goblin = crowd.All.First();
        Use(67);
        Seconds(1);
        Assert.Equal(EnemyState.Stunned, goblin.state);
        var place = goblin.Transform.Position;
        // The enemy is checked 1 second after the use and again at 1.4 seconds, and may drift by
        // less than 0.25. At 3.4 seconds it must walk again.
        Seconds(0.4f);
        Assert.True(Vector3.Distance(place, goblin.Transform.Position) < 0.25f);
        Seconds(2);
        Assert.Equal(EnemyState.Moving, goblin.state);
        Assert.InRange(crowd.Damage, 250, 350);
        // No trace of the stun may remain: the invincibility has run out and the animator is on
        // again.
        Assert.True(goblin is { invincTimer: <= 0, animator.Enabled: true });
    }

    [Fact]
    public void The_end_of_a_run_ends_what_was_thrown_and_drunk()
    {
        foreach (int id in weapons) Use(id);
        Frames(20);
        Game.StopGame();
        Seconds(1);
        Assert.Equal(0, Thrown.Count(thing => thing.IsActive));
        // Repeats the start of the base constructor, to show that a bomb still does damage in the
        // run after the one that was cut short.
        Game.StartGame(Game.Data.gameModes.gameModeData[(int)E.GameModes.Endless]);
        Game.LevelM.Stop();
        Seconds(3);
        var crowd = new Crowd();
        Use(20);
        Seconds(3);
        Assert.NotEqual(0, crowd.Damage);
    }

    [Fact]
    public void To_get_ready_is_not_to_use()
    {
        var crowd = new Crowd();
        var before = (Vell.stamina, Vell.magic, Saved.skillPoints, Saved.xp, Vell.curStatusEffects.Count);
        // With both flags set, the items must only be prepared. Nothing may be thrown right after
        // the calls, and a frame later the hero and the crowd must be unchanged.
        for (int id = 0; id < items.Length; id++) Game.UseItemM.UseItem(id, true, true);
        Assert.Equal(0, Thrown.Count(thing => thing.IsActive));
        Frames(1);
        Assert.Equal(before, (Vell.stamina, Vell.magic, Saved.skillPoints, Saved.xp, Vell.curStatusEffects.Count));
        Assert.Equal(0, crowd.Damage);
    }

    [Fact]
    public void A_bag_takes_what_it_has_room_for()
    {
        const int bomb = 20;
        (Saved.ownedUseItems[bomb], Saved.staticAttribs[(int)E.Attribs.MaxUseItems], Saved.currentGold) = (4, 5, 1000);
        // Three are asked for, but only one fits: 4 becomes 5, and 100 gold is paid for that one.
        // The second call finds the bag full, returns false and costs nothing.
        Assert.True(Game.UseItemM.BoughtItem(items[bomb], true, 3));
        Assert.Equal((5, 900), (Saved.ownedUseItems[bomb], Saved.currentGold));
        Assert.False(Game.UseItemM.BoughtItem(items[bomb], true, 3));
        Assert.Equal((5, 900), (Saved.ownedUseItems[bomb], Saved.currentGold));
    }

    [Fact]
    public void A_refill_costs_what_it_says()
    {
        const int vial = 17, bomb = 20, skull = 24;
        Set(E.Attribs.MaxUseItems, 5);
        Saved.staticAttribs[(int)E.Attribs.MaxUseItems] = 5;
        Saved.curUseItems = [bomb, skull, vial];
        (Saved.ownedUseItems[bomb], Saved.ownedUseItems[skull], Saved.ownedUseItems[vial]) = (2, 1, 0);
        (Saved.currentGold, Saved.currencyEpicCoins) = (225, 1000);
        int[] price = Game.UseItemM.GetRefillGoldCost();
        // The 225 gold do not pay for filling all three slots. Two bombs and two vials are bought
        // for 220, which leaves 5 gold, while the skull and the epic coins stay as they were.
        Assert.Equal([220, 4], price);
        Game.UseItemM.Refill();
        Assert.Equal((5, 1000), (Saved.currentGold, Saved.currencyEpicCoins));
        Assert.Equal((4, 1, 2), (Saved.ownedUseItems[bomb], Saved.ownedUseItems[skull], Saved.ownedUseItems[vial]));
    }

    [Fact]
    public void Nobody_dies_of_a_painful_item_or_owes_a_bomb()
    {
        const int potion = 16, bomb = 20;
        // Starts with all rules off, so that just the two set on the next line can affect the
        // result.
        Game.ActiveGameMode!.modeRules = [.. Enumerable.Repeat(0, 14)];
        Game.ActiveGameMode.modeRules[(int)ModeRules.PainfulItems] = Game.ActiveGameMode.modeRules[(int)ModeRules.PlayerTakeDoubleDamage] = 1;
        Vell.stamina = 100;
        Use(potion);
        Assert.Equal(90, Vell.stamina);
        // The potion has just taken 10 health, more than the 3 that are left now, yet the hero
        // must survive with some health.
        Vell.stamina = 3;
        Use(potion);
        Assert.True(Vell is { isAlive: true, isDying: false, stamina: > 0 });
        Set(E.Attribs.MegaBombChance, 100);
        // Use would stock two bombs, so the count is set to 1 here. The first call takes it to 0,
        // and the second must not take it to -1.
        Saved.ownedUseItems[bomb] = 1;
        Game.UseItemM.UseItem(bomb, false, false);
        Game.UseItemM.UseItem(bomb, true, false);
        Assert.Equal(0, Saved.ownedUseItems[bomb]);
    }
}
