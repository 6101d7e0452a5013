using Tormalyn;

namespace Tests.Ui;

public class HUDTests : GameTestBase
{
    const int antidote = 16;
    const int recover = 2;
    const int fireball = 3;
    const int drink = 3;

    static HUD Hud => Game.UI.hud;
    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef Slot => Game.CurPlayer;

    static void Begin(E.GameModes mode = E.GameModes.WorldMapBattle, int currency = 0, bool isMaster = false)
    {
        Slot.sawTutorial = true;
        Game.StartGame(new GameModeDef(2, mode, 1, 1) { levelIds = [0], currency = currency, isMaster = isMaster });
        RunFrames(2);
    }

    /// <summary>Equips these items and spells, and gives the hero one of each.</summary>
    static void Carry(int[] items, int[] spells)
    {
        Slot.curUseItems = items;
        Slot.curSpells = spells;
        foreach (int id in items.Where(id => id != -1)) Slot.ownedUseItems[id] = 1;
        foreach (int id in spells.Where(id => id != -1)) Slot.ownedSpells[id] = 1;
    }

    [Theory]
    [InlineData(E.GameModes.WorldMapBattle, 0, "containerGold containerProgress containerDistance")]
    [InlineData(E.GameModes.Hero, 1, "containerEpic containerProgress containerDistance")]
    [InlineData(E.GameModes.WorldMapBattle, 2, "containerProgress containerDistance")]
    [InlineData(E.GameModes.Challenge, 0, "containerScore")]
    public void Each_mode_has_its_counters(E.GameModes mode, int currency, string shown)
    {
        Begin(mode, currency);
        string[] counters = ["containerGold", "containerEpic", "containerScore", "containerProgress",
            "containerDistance", "containerDailyDLev"];
        Assert.Equal(shown, string.Join(' ', counters.Where(name => Hud.GetChild(name).IsActive)));
    }

    [Theory]
    [InlineData(0.5f, false, false)]
    [InlineData(0.2f, true, false)]
    [InlineData(0.1f, true, true)]
    public void Low_health_shows_a_heart_and_then_glowing_edges(float share, bool heart, bool edges)
    {
        Begin();
        Hero.stamina = share * Game.GetAttrib(E.Attribs.MaxHP);
        Hud.UpdateStamina();
        RunFrames(5);
        Assert.Equal(heart, Hud.spriteHeart.Object.IsActive);
        Assert.Equal(edges, Hud.spriteDamageFlash.Alpha > 0);
    }

    /// <summary>More than three flashes per second can trigger epileptic seizures.</summary>
    [Fact]
    public void However_much_bursts_the_whole_screen_flashes_once_a_second()
    {
        Begin();
        Slot.optionToggles[(int)E.MoreOptions.ShowScreenFlash] = true;
        int flashes = 0;
        for (int i = 0; i < 15; i++)
        {
            Hud.ScreenFlash(0.05f);
            RunSeconds(0.05f);
            if (Hud.spriteScreenFlash.Alpha > 0.5f) flashes++;
            RunSeconds(0.15f);
        }

        Assert.Equal(3, flashes);
    }

    /// <summary>A hero with less than one health point is still alive.</summary>
    [Fact]
    public void The_last_bit_of_health_counts_as_one()
    {
        Begin();
        Hero.stamina = 0.2f;
        Hud.UpdateStamina();
        Assert.Equal("1", Hud.labelHP.Text);
    }

    [Theory]
    [InlineData(0, false, "goblin hills")]
    [InlineData(2, false, "goblin hills III")]
    [InlineData(0, true, "goblin hills[A666A6]\nMaster I[-]")]
    public void The_name_of_a_level_tells_the_round_and_fades(int loops, bool isMaster, string name)
    {
        Begin(isMaster: isMaster);
        Game.LevelM.completionLoops = loops;
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData.First(node => node.nodeType == E.NodeType.Battle);
        Game.MapM.SetNodeStatus(Game.ActiveMapNode.id, 1);
        Hud.ShowLevel("");
        Assert.Equal(name, Hud.labelLevelName.Text);
        RunSeconds(2.9f);
        Assert.True(Hud.containerLevelName.Alpha >= 1);
        RunSeconds(1.2f);
        Assert.True(Hud.containerLevelName.Alpha <= 0);
    }

    [Fact]
    public void Buffs_stand_in_rows_of_four_and_land_one_by_one()
    {
        Begin();
        for (int i = 0; i < 5; i++) TimedBuffManager.AddTimedBuffOfType((TimedBuffTypes)i);
        Hud.ShowLevel("");
        Assert.Equal([-244.5f, -81.5f, 81.5f, 244.5f, 0], Hud.cmpBuffs.Take(5).Select(icon => icon.t.LocalPosition.X));
        Assert.Equal([0, 0, 0, 0, -203], Hud.cmpBuffs.Take(5).Select(icon => icon.t.LocalPosition.Y));
        RunSeconds(0.6f);
        Assert.Equal([true, false, false], Hud.cmpBuffs.Take(3).Select(icon => icon.obj.IsActive));
        RunSeconds(1);
        Assert.Equal(5, Hud.cmpBuffs.Count(icon => icon.flame.Object.IsActive));
    }

    [Fact]
    public void A_boss_takes_the_place_of_the_way_and_stays_dead()
    {
        Begin();
        string face = Game.LevelM.curLevelDef!.bossIcon = "icon_bossOgre";
        Hud.EvaluateBossHPToggle(isBoss: true);
        Assert.True(Hud.BossIsNear());
        Assert.False(Hud.containerProgress.IsActive);
        Hud.UpdateBossHP(0.5f);
        Assert.StartsWith(face + "_hit", Hud.spriteBossIcon.SpriteName);
        RunSeconds(0.3f);
        Assert.Equal(face, Hud.spriteBossIcon.SpriteName);

        // The last two hits happen in the same frame.
        Hud.UpdateBossHP(0.1f);
        Hud.UpdateBossHP(0);
        Hud.SetBossDeathIcon();
        RunSeconds(0.3f);
        Assert.Equal(face + "_dead", Hud.spriteBossIcon.SpriteName);
    }

    [Theory]
    [InlineData(0), InlineData(2)]      // a plain day, and a Friday with its promo
    public void Neither_a_warning_nor_archery_leaves_a_trace_in_the_next_run(int days)
    {
        static string[] Shown() => [.. Hud.Transform.Children.Where(part => part.Object.ActiveSelf).Select(part => part.Object.Name)];
        Restart(timeAway: TimeSpan.FromDays(days));
        RunSeconds(1);
        Begin();
        string[] usual = Shown();
        Assert.Equal(days != 0, usual.Contains("containerPromo"));

        Hud.SetEventNear(turnOn: true, " ");
        Game.StopGame();
        Begin();
        Assert.Equal(usual, Shown());

        Game.StopGame();
        Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode?.gameType == E.GameModes.Minigame));
        RunFrames(2);
        Game.HandleServerSettings(Game.ServerSettings, Success: true, default);
        Assert.False(Hud.containerPromo.IsActive);
        Game.StopGame();
        Begin();
        Assert.Equal(usual, Shown());
    }

    [Fact]
    public void Buttons_stand_on_one_another_without_gaps()
    {
        Carry([drink, -1, antidote], [-1, fireball, -1]);
        Begin();
        Assert.Equal([true, false, true], Hud.buttonUseItems.Select(button => button.Object.IsActive));
        Assert.Equal(240, Hud.buttonUseItems[2].Transform.LocalPosition.Y - Hud.buttonUseItems[0].Transform.LocalPosition.Y);
        Assert.Equal(Hud.buttonUseSpells[0].Transform.LocalPosition.Y, Hud.buttonUseSpells[1].Transform.LocalPosition.Y);
    }

    [Fact]
    public void The_last_item_is_used_with_a_tap_and_leaves_a_dark_button()
    {
        Carry([drink, -1, -1], [-1, -1, -1]);
        Begin();
        RunSeconds(0.5f);
        var button = Hud.buttonUseItems[0];
        Finger.Tap(button.Object);
        Assert.Equal("0", button.labelQuantity.Text);
        Assert.InRange(button.spriteCooldown.FillAmount, 0.9f, 1);

        Hero.ResetCooldown(E.PlayerHUDActions.Item, 0, setReady: true);
        RunFrames(3);
        Assert.False(button.canUse);
        Assert.Equal(1, button.spriteCooldown.FillAmount);
        Slot.ownedUseItems[ItemId.MagesJuice] = 1;
        Hud.SetSpellsAndItems();
        Assert.True(button.canUse);
    }

    [Fact]
    public void The_prize_of_an_achievement_lights_an_empty_button_but_ends_no_cooldown()
    {
        var stroll = Game.AchievementM.GetAchievementDefByID(AchievementId.OutForAStroll);
        Carry([stroll.GetRewardID(), -1, -1], [-1, -1, -1]);
        Begin();
        RunSeconds(0.5f);
        var button = Hud.buttonUseItems[0];
        Finger.Tap(button.Object);
        Hero.ResetCooldown(E.PlayerHUDActions.Item, 0, setReady: true);
        RunFrames(3);
        Game.AchievementM.Reward(stroll);
        Assert.Equal(("1", true), (button.labelQuantity.Text, button.canUse));
        Finger.Tap(button.Object);
        Game.AchievementM.Reward(stroll);
        Assert.Equal(("1", false), (button.labelQuantity.Text, button.canUse));
    }

    [Fact]
    public void The_skills_are_offered_for_a_point_from_a_pot_and_in_the_dungeon_but_not_on_the_range()
    {
        Begin();
        Assert.False(Hud.containerSkills.IsActive);
        Game.UseItemM.UseItem(ItemId.SkillPointPot, forceUse: true);
        Assert.True(Hud.containerSkills.IsActive);
        Game.StopGame();
        Game.StartDailyD();
        Assert.True(Hud.containerSkills.IsActive);
        for (int game = 0; game < 2; game++)
        {
            Game.StopGame();
            Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode.gameType == E.GameModes.Minigame));
            RunFrames(2);
            Assert.False(Hud.containerSkills.IsActive);
        }
    }

    [Fact]
    public void The_button_of_the_pet_and_its_treat_wait_for_it_in_the_next_area()
    {
        Slot.PetInfo.curPet = PetId.Bear;
        Slot.PetInfo.petLevels[PetId.Bear] = 1;
        Slot.KeyItemInfo.keyItems[KeyItemId.PetWhistle] = 1;
        Slot.sawTutorial = true;
        Carry([ItemId.PetTreat, -1, -1], [-1, -1, -1]);
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(4);
        Game.LevelM.LoadNextLevel();
        RunSeconds(1);
        Finger.Tap(Hud.buttonUsePet.Object);
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.Equal((false, 0, 1), (Hud.buttonUsePet.canUse, Hero.petCooldown, Slot.ownedUseItems[ItemId.PetTreat]));
        WaitFor(() => Hud.buttonUsePet.canUse, timeoutSeconds: 2);
        Finger.Tap(Hud.buttonUsePet.Object);
        WaitFor(() => Slot.PetInfo.petXP[PetId.Bear] > 0, timeoutSeconds: 2);
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.Equal(0, Slot.ownedUseItems[ItemId.PetTreat]);
    }

    /// <summary>
    /// The hero has no pet and knows no spell, and there is no bad weather, so the first four items would have no
    /// effect.
    /// </summary>
    [Theory]
    [InlineData(ItemId.GourmetPetTreat, 1), InlineData(ItemId.ChanceScroll, 1), InlineData(ItemId.MagicTicket, 1), InlineData(ItemId.WaterSkin, 1)]
    [InlineData(ItemId.BarrierScroll, 0)]
    public void What_would_come_to_nothing_stays_in_the_bag(int item, int left)
    {
        Carry([item, -1, -1], [-1, -1, -1]);
        Begin();
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.Equal(left, Slot.ownedUseItems[item]);
    }

    [Fact]
    public void A_spell_waits_for_its_magic()
    {
        Carry([-1, -1, -1], [fireball, -1, -1]);
        Begin();
        var button = Hud.buttonUseSpells[0];
        Assert.True(button.canUse);
        Hero.magic = 0;
        Hud.UpdateMagic();
        Assert.False(button.canUse);
        Assert.Equal(GameDetails.GetColor(E.Colors.DamageRed), button.labelCost.Color);
        Hero.magic = Game.SpellM.GetSpellCost(SpellId.Fireball);
        Hud.UpdateMagic();
        Assert.True(button.canUse);
    }

    [Fact]
    public void Mud_does_not_reach_what_cures()
    {
        Carry([antidote, drink, -1], [fireball, recover, -1]);
        Begin();
        Hud.SetGooedEffect(true);
        Assert.Equal([false, true], Hud.buttonUseItems.Take(2).Select(button => button.spriteMudGoop.Object.IsActive));
        Assert.Equal([true, false], Hud.buttonUseSpells.Take(2).Select(button => button.spriteMudGoop.Object.IsActive));
    }

    [Fact]
    public void While_nothing_changes_no_memory_is_taken()
    {
        Carry([drink, antidote, -1], [fireball, recover, -1]);
        Begin();
        void Update()
        {
            for (int i = 0; i < 100; i++) Hud.UpdateAll();
        }

        Update();
        Assert.Equal(0, MeasureAllocatedBytes(Update));
    }
}
