using Tests.Bot;
using Tormalyn;

namespace Tests.Progression;

/// <summary>From set to set, and the resting place between them.</summary>
public class DungeonRuleTests : GameTestBase
{
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    static PlayerManager Vell => Game.PlayerM;

    /// <summary>Somebody in armor, whose pet adds to his health.</summary>
    static void Prepare(DayOfWeek day)
    {
        Restart(timeAway: TimeSpan.FromDays(7 + day - Now.DayOfWeek));
        RunSeconds(1);
        HeroSetup.CreateHero(60);
        TestHelper.MarkAllTipsSeen();
        TestHelper.ClosePopups();
        (Game.CurPlayer.PetInfo.curPet, Game.CurPlayer.PetInfo.petLevels[PetId.Bear]) = (PetId.Bear, 5);
    }

    public override void Dispose()
    {
        Sprites.Load(Path.GetTempFileName());
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    static void ReachRest()
    {
        while (!Vell.atDailyDungeonHub) Game.LevelM.SetLevel(increment: true);
    }

    static void LeaveRest()
    {
        Game.LevelM.SetLevel(increment: true);
        RunSeconds(7);
    }

    [Theory]
    [InlineData(DayOfWeek.Monday), InlineData(DayOfWeek.Tuesday), InlineData(DayOfWeek.Thursday), InlineData(DayOfWeek.Sunday)]
    public void A_rule_holds_for_its_set_and_not_under_the_charm(DayOfWeek day)
    {
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Prepare(day);
        Vell.Init();
        float withPet = Game.GetAttrib(E.Attribs.MaxHP);
        Game.StartDailyD();
        RunSeconds(5);
        foreach (bool hasCharm in new[] { false, false, true, true, false })
        {
            TestHelper.HealHero();
            ReachRest();
            Assert.True(Vell.stamina <= Game.GetAttrib(E.Attribs.MaxHP));
            if (hasCharm) Game.UseItemM.UseItem(ItemId.RulebreakersCharm, forceUse: true);
            LeaveRest();
            // The Lich's stare takes blessings, not rules.
            Game.StatusEffectM.RemovePlayerEffect(-1, all: true, positiveOnly: true);
            Assert.Equal(
                (Holds(ModeRules.NoPets), Holds(ModeRules.NoPets), Holds(ModeRules.NoArmor), Holds(ModeRules.EnvironmentDamage),
                    Holds(ModeRules.FreezeDamage) || Holds(ModeRules.Dehydration)),
                (Game.PetM.curPetGO is not { IsActive: true }, Game.GetAttrib(E.Attribs.MaxHP) < withPet,
                    Game.Player.playerAnimation.subSprites[0].Name.Contains("default"),
                    Vell.curStatusEffects.Exists(effect => effect.id == PlayerEffectId.FireBurn), EnviroEffect.curAmount > 0));

            bool Holds(ModeRules rule) => !hasCharm && Dungeon.IsRuleInCurrentSet((int)rule);
        }
    }

    [Fact]
    public void The_next_run_has_nothing_of_the_last()
    {
        Prepare(DayOfWeek.Thursday);
        Game.StartDailyD();
        ReachRest();
        LeaveRest();
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(1, Dungeon.curLevelDef.dailyDungeonLev);
        Game.StartDailyD();
        Assert.Equal(0, EnviroEffect.curAmount);
    }

    [Theory]
    [InlineData(DayOfWeek.Tuesday, new[] { ItemId.RulebreakersCharm })]
    [InlineData(DayOfWeek.Saturday, new[] { ItemId.QuicksilverShard, ItemId.WoodenBoomerang, ItemId.HerosBow })]
    public void The_stand_sells_nothing_that_the_rules_make_useless(DayOfWeek day, int[] useless)
    {
        Prepare(day);
        var shop = new DailyDungeonShop();
        for (int visit = 0; visit < 40; visit++)
        {
            shop.Reset();
            Assert.Empty(shop.itemIds.Intersect(useless));
        }
    }

    [Theory]
    [InlineData(DayOfWeek.Saturday, 2), InlineData(DayOfWeek.Sunday, 0)]      // his items may be used again; his pet brings health
    public void The_stand_and_the_way_ahead_know_of_the_charm_at_once(DayOfWeek day, int refill)
    {
        Prepare(day);
        var hero = Game.CurPlayer;
        (hero.currentGold, hero.currencyEpicCoins, hero.curUseItems[0], hero.ownedUseItems[ItemId.Bomb]) = (50000, 500, ItemId.Bomb, 1);
        Game.StartDailyD();
        ReachRest();
        RunSeconds(5);
        TestHelper.ClosePopups();
        Game.DungeonShop!.itemIds[1] = ItemId.RulebreakersCharm;
        var walker = new Routes.RouteWalker();
        walker.Follow($"stand [DungeonShop] item1 buttonBuy refill{refill}/buttonRefill buttonClose buttonSetDesc");
        Assert.True(refill == 0 ? Vell.stamina == Game.GetAttrib(E.Attribs.MaxHP) : hero.ownedUseItems[ItemId.Bomb] > 1);
        string told = PopupManager.activePopup!.Get<Label>("containerBG/labelDesc").Text;
        Assert.DoesNotContain(GameDetails.conditionsText, told.Contains);
    }

    [Fact]
    public void The_resting_place_takes_no_taps_in_the_dark_or_after_the_yes_and_ends_a_charge()
    {
        Prepare(DayOfWeek.Tuesday);
        Game.StartDailyD();
        Input.Press(Key.D);
        RunSeconds(3);
        Assert.True(Game.Player.isCharging);
        ReachRest();
        RunSeconds(0.4f);
        Finger.TapAt(Finger.On(World.GetChild("buttonNextLevel")));
        RunSeconds(4);
        Assert.Null(PopupManager.FrontPopup);
        Assert.False(Game.Player.GetChild("charge").IsActive);

        var wayAhead = Finger.On(World.GetChild("buttonSetDesc"));
        new Routes.RouteWalker().Follow("buttonNextLevel buttonYes");
        Finger.TapAt(wayAhead);
        RunSeconds(1);
        Assert.Null(PopupManager.FrontPopup);
    }
}
