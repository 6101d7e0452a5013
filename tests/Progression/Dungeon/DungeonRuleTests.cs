/*
 * Plays dungeons with different rules and checks what the rules do to the hero, the shop and the
 * hub. RestartOn picks the dungeon through the day of the week and prepares the hero, so it has to
 * run before StartDailyD. GoToHub and LeaveHub then move the run from one level set to the next,
 * which is where rules begin and end. The Rulebreaker's Charm is used or bought in the hub and
 * must switch the rules off for the set that follows.
 */
using Tests.Bot;
using Tormalyn;

namespace Tests.Progression;

/// <summary>Tests of the level sets' rules and of the hub between the sets.</summary>
public class DungeonRuleTests : GameTestBase
{
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    static PlayerManager Hero => Game.PlayerM;

    /// <summary>
    /// Restarts the game on a day of the week, which decides the dungeon. The hero has armor and a pet that increases
    /// his health.
    /// </summary>
    static void RestartOn(DayOfWeek day)
    {
        // Adding 7 keeps the time span positive. From a Wednesday (3) to Monday (1) it is 7 + 1 -
        // 3 = 5 days; the range is 1 to 13.
        Restart(timeAway: TimeSpan.FromDays(7 + day - Now.DayOfWeek));
        RunSeconds(1);
        HeroSetup.CreateHero(60);
        TestHelper.MarkAllTipsSeen();
        TestHelper.ClosePopups();
        Game.CurPlayer.PetInfo.curPet = PetId.Bear;
        Game.CurPlayer.PetInfo.petLevels[PetId.Bear] = 5;
    }

    static void GoToHub()
    {
        while (!Hero.atDailyDungeonHub) Game.LevelM.SetLevel(increment: true);
    }

    static void LeaveHub()
    {
        Game.LevelM.SetLevel(increment: true);
        RunSeconds(7);
    }

    [Theory]
    [InlineData(DayOfWeek.Monday), InlineData(DayOfWeek.Tuesday), InlineData(DayOfWeek.Thursday), InlineData(DayOfWeek.Sunday)]
    public void Dungeon_rules_apply_only_in_their_level_set_unless_the_Rulebreakers_Charm_disables_them(DayOfWeek day)
    {
        // The check for armor reads the name of the hero's sprite, so the sprites have to be
        // loaded.
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        RestartOn(day);
        Hero.Init();
        // Measured before the run starts, while the pet still adds its health. A lower value later
        // on shows that the pet's bonus is gone.
        float maxHealthWithPet = Game.GetAttrib(E.Attribs.MaxHP);
        Game.StartDailyD();
        RunSeconds(5);
        // Each pass is one level set. Two passes with the charm and a last one without it show
        // that the charm has to be used again for each set and that the rules return afterwards.
        foreach (bool hasCharm in new[] { false, false, true, true, false })
        {
            TestHelper.HealHero();
            GoToHub();
            // The maximum can drop or rise between sets with the pet. The hero was healed before,
            // so his current health must have been limited to the new maximum.
            Assert.True(Hero.stamina <= Game.GetAttrib(E.Attribs.MaxHP));
            if (hasCharm) Game.UseItemM.UseItem(ItemId.RulebreakersCharm, forceUse: true);
            LeaveHub();

            // The Lich removes all positive effects. This must not bring the rules back.
            Game.StatusEffectM.RemovePlayerEffect(-1, all: true, positiveOnly: true);

            bool hasPet = Game.PetM.curPetGO is { IsActive: true };
            bool hasLessHealth = Game.GetAttrib(E.Attribs.MaxHP) < maxHealthWithPet;
            bool hasNoArmor = Game.Player.playerAnimation.subSprites[0].Name.Contains("default");
            bool isBurning = Hero.curStatusEffects.Exists(effect => effect.id == PlayerEffectId.FireBurn);
            bool hasWeather = HasRule(ModeRules.FreezeDamage) || HasRule(ModeRules.Dehydration);
            Assert.Equal(HasRule(ModeRules.NoPets), !hasPet);
            Assert.Equal(HasRule(ModeRules.NoPets), hasLessHealth);
            Assert.Equal(HasRule(ModeRules.NoArmor), hasNoArmor);
            Assert.Equal(HasRule(ModeRules.EnvironmentDamage), isBurning);
            Assert.Equal(hasWeather, EnviroEffect.curAmount > 0);

            // With the charm the answer is false for each rule, so the comparisons above then
            // expect a hero with pet, armor and full health, and no weather.
            bool HasRule(ModeRules rule) => !hasCharm && Dungeon.IsRuleInCurrentSet((int)rule);
        }
    }

    [Fact]
    public void Next_dungeon_run_starts_on_the_first_floor_without_weather_effects()
    {
        // This dungeon has weather effects, but not on its first floor.
        RestartOn(DayOfWeek.Thursday);
        Game.StartDailyD();
        GoToHub();
        LeaveHub();
        // The run is stopped in the second level set, so both the level and the weather have to be
        // reset.
        Game.StopGame();
        RunSeconds(1);
        Assert.Equal(1, Dungeon.curLevelDef.dailyDungeonLev);
        Game.StartDailyD();
        Assert.Equal(0, EnviroEffect.curAmount);
    }

    [Theory]
    [InlineData(DayOfWeek.Tuesday, new[] { ItemId.RulebreakersCharm })]
    [InlineData(DayOfWeek.Saturday, new[] { ItemId.QuicksilverShard, ItemId.WoodenBoomerang, ItemId.HerosBow })]
    public void Dungeon_shop_sells_no_items_that_are_useless_under_the_current_rules(
        DayOfWeek day, int[] uselessItems)
    {
        RestartOn(day);
        var shop = new DailyDungeonShop();
        // The stock changes with each Reset, so one look could miss a useless item by chance.
        for (int visit = 0; visit < 40; visit++)
        {
            shop.Reset();
            Assert.Empty(shop.itemIds.Intersect(uselessItems));
        }
    }

    [Theory]
    [InlineData(DayOfWeek.Saturday, 2)]    // The charm allows the use of items, so bombs can be refilled.
    [InlineData(DayOfWeek.Sunday, 0)]      // The charm brings the pet back, which increases the maximum health.
    public void Buying_the_Rulebreakers_Charm_immediately_changes_the_shop_refills_and_the_rule_list(
        DayOfWeek day, int refill)
    {
        RestartOn(day);
        var hero = Game.CurPlayer;
        hero.currentGold = 50000;
        hero.currencyEpicCoins = 500;
        hero.curUseItems[0] = ItemId.Bomb;
        // One bomb is left, so a count above 1 proves the refill.
        hero.ownedUseItems[ItemId.Bomb] = 1;
        Game.StartDailyD();
        GoToHub();
        RunSeconds(5);
        TestHelper.ClosePopups();
        // The charm is put into the stock by hand, as the test can't rely on the shop offering it.
        Game.DungeonShop!.itemIds[1] = ItemId.RulebreakersCharm;
        var walker = new Routes.RouteWalker();
        // The order matters: the charm is bought first, then the refill is used in the same visit,
        // which shows that the shop reacts at once. The last button opens the list of rules that
        // is read below. Refill 0 restores health and refill 2 the bombs.
        walker.Follow($"shop [DungeonShop] item1 buttonBuy refill{refill}/buttonRefill buttonClose buttonSetDesc");
        bool isRefilled = refill == 0
            ? Hero.stamina == Game.GetAttrib(E.Attribs.MaxHP)
            : hero.ownedUseItems[ItemId.Bomb] > 1;
        Assert.True(isRefilled);
        string ruleText = PopupManager.activePopup!.Get<Label>("containerBG/labelDesc").Text;
        Assert.DoesNotContain(GameDetails.conditionsText, ruleText.Contains);
    }

    [Fact]
    public void Entering_the_hub_cancels_a_charged_attack()
    {
        RestartOn(DayOfWeek.Tuesday);
        Game.StartDailyD();
        // The key is not released, so the attack is still charging when the hero enters the hub.
        Input.Press(Key.D);
        RunSeconds(3);
        Assert.True(Game.Player.isCharging);

        GoToHub();
        RunSeconds(4);
        Assert.False(Game.Player.GetChild("charge").IsActive);
    }

    [Fact]
    public void Hub_buttons_ignore_taps_while_the_screen_fades()
    {
        RestartOn(DayOfWeek.Tuesday);
        Game.StartDailyD();
        RunSeconds(3);

        GoToHub();
        // The short wait ends while the screen is still fading. The tap must be dropped, not
        // carried out later, so the check follows four seconds afterwards.
        RunSeconds(0.4f);
        Finger.TapAt(Finger.On(World.GetChild("buttonNextLevel")));
        RunSeconds(4);
        Assert.Null(PopupManager.FrontPopup);

        // The position is taken before the hero leaves, while the button can still be found. The
        // tap then hits the same spot during the next fade.
        var rulesButton = Finger.On(World.GetChild("buttonSetDesc"));
        new Routes.RouteWalker().Follow("buttonNextLevel buttonYes");
        Finger.TapAt(rulesButton);
        RunSeconds(1);
        Assert.Null(PopupManager.FrontPopup);
    }
}
