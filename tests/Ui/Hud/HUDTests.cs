/*
 * Checks the heads-up display in real runs: counters, health, boss bar, flashes, buff icons and
 * the buttons for items, spells, pets and skills. A test that needs equipment calls Equip before
 * it starts the run, then changes the state of the hero or the player, lets the HUD update and
 * reads its widgets. Several tests stop one run and start another, because the same HUD has to be
 * left without traces of the previous run.
 */
using Tormalyn;

namespace Tests.Ui;

public class HUDTests : GameTestBase
{
    /// <summary>
    /// These are properties, not fields, so each use reads the current object from Game, and
    /// nothing is kept from before a Restart.
    /// </summary>
    static HUD Hud => Game.UI.hud;
    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef CurPlayer => Game.CurPlayer;

    /// <summary>
    /// Starts a run with level 0 as its only level and the tutorial marked as seen. Two frames pass
    /// before it returns, so the tests look at a HUD that has been updated.
    /// </summary>
    static void StartRun(E.GameModes mode = E.GameModes.WorldMapBattle, int currency = 0, bool isMaster = false)
    {
        CurPlayer.sawTutorial = true;
        Game.StartGame(new GameModeDef(2, mode, 1, 1) { levelIds = [0], currency = currency, isMaster = isMaster });
        RunFrames(2);
    }

    /// <summary>Equips these items and spells, and gives the hero one of each.</summary>
    static void Equip(int[] items, int[] spells)
    {
        // In both arrays -1 stands for an empty slot. It is filtered out below, so that it is
        // never used to look up an owned count. The counts are set rather than increased, so an
        // item that was owned before is also reduced to one.
        CurPlayer.curUseItems = items;
        CurPlayer.curSpells = spells;
        foreach (int id in items.Where(id => id != -1)) CurPlayer.ownedUseItems[id] = 1;
        foreach (int id in spells.Where(id => id != -1)) CurPlayer.ownedSpells[id] = 1;
    }

    /// <summary>
    /// The first and the third row differ only in the currency: 0 shows the gold counter, while 2
    /// shows neither gold nor epic.
    /// </summary>
    [Theory]
    [InlineData(E.GameModes.WorldMapBattle, 0, "containerGold containerProgress containerDistance")]
    [InlineData(E.GameModes.Hero, 1, "containerEpic containerProgress containerDistance")]
    [InlineData(E.GameModes.WorldMapBattle, 2, "containerProgress containerDistance")]
    [InlineData(E.GameModes.Challenge, 0, "containerScore")]
    public void Each_game_mode_shows_its_own_counters(E.GameModes mode, int currency, string shown)
    {
        StartRun(mode, currency);
        // The visible names are joined in the order of this array, so the expected strings must
        // follow the same order. The last counter is in none of the rows and must therefore stay
        // hidden in all of them.
        string[] counters =
        [
            "containerGold", "containerEpic", "containerScore",
            "containerProgress", "containerDistance", "containerDailyDLev",
        ];
        Assert.Equal(shown, string.Join(' ', counters.Where(name => Hud.GetChild(name).IsActive)));
    }

    /// <summary>
    /// The rows enclose both limits: the heart appears somewhere between 50% and 20% of the maximum
    /// health, the glow between 20% and 10%.
    /// </summary>
    [Theory]
    [InlineData(0.5f, false, false)]
    [InlineData(0.2f, true, false)]
    [InlineData(0.1f, true, true)]
    public void Heart_appears_at_low_health_and_screen_edges_glow_at_very_low_health(
        float healthFraction, bool heart, bool edges)
    {
        StartRun();
        Hero.stamina = healthFraction * Game.GetAttrib(E.Attribs.MaxHP);
        Hud.UpdateStamina();
        RunFrames(5);
        Assert.Equal(heart, Hud.spriteHeart.Object.IsActive);
        Assert.Equal(edges, Hud.spriteDamageFlash.Alpha > 0);
    }

    /// <summary>More than three flashes per second can trigger epileptic seizures.</summary>
    [Fact]
    public void Screen_flashes_at_most_once_per_second_even_if_more_flashes_are_requested()
    {
        StartRun();
        CurPlayer.optionToggles[(int)E.MoreOptions.ShowScreenFlash] = true;
        int flashes = 0;
        // Fifteen rounds of 0.05 + 0.15 seconds take 3 seconds and request a flash every 0.2
        // seconds. With one flash per second, only three of the fifteen requests may be visible.
        for (int i = 0; i < 15; i++)
        {
            Hud.ScreenFlash(0.05f);
            RunSeconds(0.05f);
            // The alpha is read shortly after the request, while an accepted flash is still
            // bright. The rest of the round gives it time to fade, so it isn't counted again in
            // the next one.
            if (Hud.spriteScreenFlash.Alpha > 0.5f) flashes++;
            RunSeconds(0.15f);
        }

        Assert.Equal(3, flashes);
    }

    /// <summary>A hero with less than one health point is still alive.</summary>
    [Fact]
    public void Health_below_one_is_displayed_as_one()
    {
        StartRun();
        // Rounded to the nearest whole number, 0.2 would be displayed as 0, as if the hero were
        // dead.
        Hero.stamina = 0.2f;
        Hud.UpdateStamina();
        Assert.Equal("1", Hud.labelHP.Text);
    }

    /// <summary>
    /// The loops are counted from zero, so 0 adds no numeral and 2 means the third pass, which is
    /// shown as III.
    /// </summary>
    [Theory]
    [InlineData(0, false, "goblin hills")]
    [InlineData(2, false, "goblin hills III")]
    [InlineData(0, true, "goblin hills[A666A6]\nMaster I[-]")]
    public void Level_name_includes_the_loop_or_master_level_and_fades_out(int loops, bool isMaster, string name)
    {
        StartRun(isMaster: isMaster);
        Game.LevelM.completionLoops = loops;
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData.First(node => node.nodeType == E.NodeType.Battle);
        Game.MapM.SetNodeStatus(Game.ActiveMapNode.id, 1);
        Hud.ShowLevel("");
        Assert.Equal(name, Hud.labelLevelName.Text);
        // The name must still be fully visible after 2.9 seconds and gone after 2.9 + 1.2 = 4.1
        // seconds, so the whole fade has to lie between these two moments.
        RunSeconds(2.9f);
        Assert.True(Hud.containerLevelName.Alpha >= 1);
        RunSeconds(1.2f);
        Assert.True(Hud.containerLevelName.Alpha <= 0);
    }

    [Fact]
    public void Buff_icons_form_rows_of_four_and_appear_one_by_one()
    {
        StartRun();
        for (int i = 0; i < 5; i++) TimedBuffManager.AddTimedBuffOfType((TimedBuffTypes)i);
        Hud.ShowLevel("");
        // The icons are 163 units apart and each row is centered on 0, so four icons reach from
        // -244.5 to 244.5. The fifth is alone in the second row, which puts it at 0 and 203 units
        // lower.
        Assert.Equal([-244.5f, -81.5f, 81.5f, 244.5f, 0], Hud.cmpBuffs.Take(5).Select(icon => icon.t.LocalPosition.X));
        Assert.Equal([0, 0, 0, 0, -203], Hud.cmpBuffs.Take(5).Select(icon => icon.t.LocalPosition.Y));
        // After 0.6 seconds only the first icon has appeared. After 1.6 seconds all five are there
        // with their flames.
        RunSeconds(0.6f);
        Assert.Equal([true, false, false], Hud.cmpBuffs.Take(3).Select(icon => icon.obj.IsActive));
        RunSeconds(1);
        Assert.Equal(5, Hud.cmpBuffs.Count(icon => icon.flame.Object.IsActive));
    }

    [Fact]
    public void Boss_health_bar_replaces_the_progress_bar_and_a_dead_boss_keeps_its_dead_icon()
    {
        StartRun();
        // Sets the icon of the current level and keeps its name, because the names of the hit icon
        // and the dead icon are built from it.
        string face = Game.LevelM.curLevelDef!.bossIcon = "icon_bossOgre";
        Hud.EvaluateBossHPToggle(isBoss: true);
        Assert.True(Hud.BossIsNear());
        Assert.False(Hud.containerProgress.IsActive);
        Hud.UpdateBossHP(0.5f);
        // A hit shows another icon for a moment. Only the start of its name is compared, so the
        // test doesn't depend on what follows.
        Assert.StartsWith(face + "_hit", Hud.spriteBossIcon.SpriteName);
        RunSeconds(0.3f);
        Assert.Equal(face, Hud.spriteBossIcon.SpriteName);

        // The last two hits happen in the same frame.
        Hud.UpdateBossHP(0.1f);
        Hud.UpdateBossHP(0);
        // The hits have just switched to the hit icon, and the return to the normal face is still
        // to come. It must not replace the dead icon, which is why the test waits another 0.3
        // seconds before it looks.
        Hud.SetBossDeathIcon();
        RunSeconds(0.3f);
        Assert.Equal(face + "_dead", Hud.spriteBossIcon.SpriteName);
    }

    [Theory]
    [InlineData(0), InlineData(2)]      // a day without a promotion, and a Friday with one
    public void HUD_looks_the_same_in_the_run_after_a_warning_or_a_mini_game(int days)
    {
        // Lists only the direct children of the HUD, in their order, so two results are equal only
        // if exactly the same parts are switched on.
        static string[] GetVisibleParts() =>
            [.. Hud.Transform.Children.Where(part => part.Object.ActiveSelf).Select(part => part.Object.Name)];

        Restart(timeAway: TimeSpan.FromDays(days));
        RunSeconds(1);
        StartRun();
        string[] usualParts = GetVisibleParts();
        // Makes sure that the two rows really cover different cases, one without the promotion and
        // one with it.
        Assert.Equal(days != 0, usualParts.Contains("containerPromo"));

        // The warning is still on when the run is stopped, so it must be gone by the next run
        // without having been turned off here.
        Hud.SetEventNear(turnOn: true, " ");
        Game.StopGame();
        StartRun();
        Assert.Equal(usualParts, GetVisibleParts());

        Game.StopGame();
        Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode?.gameType == E.GameModes.Minigame));
        RunFrames(2);
        // Server settings can arrive in the middle of a mini-game. They must not show the
        // promotion there, even on the day that has one.
        Game.HandleServerSettings(Game.ServerSettings, Success: true, default);
        Assert.False(Hud.containerPromo.IsActive);
        Game.StopGame();
        StartRun();
        Assert.Equal(usualParts, GetVisibleParts());
    }

    [Fact]
    public void Splat_and_text_from_the_end_of_a_run_do_not_reappear_in_the_next_run()
    {
        StartRun();
        // No time passes between these effects and the end of the run, so both are cut off before
        // they can fade out by themselves.
        Hud.ScreenSplat(0, amount: 1);
        Hud.ShowEffectText("Critical!");
        Game.StopGame();
        StartRun();
        Assert.True(Hud.spriteScreenSplats[0].Alpha <= 0, "The splat has reappeared.");
        Assert.True(Hud.containerEffectText.Alpha <= 0, "The text has reappeared.");
    }

    [Fact]
    public void Item_and_spell_buttons_are_stacked_without_gaps()
    {
        Equip([ItemId.MagesJuice, -1, ItemId.Antidote], [-1, SpellId.Fireball, -1]);
        StartRun();
        Assert.Equal([true, false, true], Hud.buttonUseItems.Select(button => button.Object.IsActive));

        float GetItemY(int slot) => Hud.buttonUseItems[slot].Transform.LocalPosition.Y;
        float GetSpellY(int slot) => Hud.buttonUseSpells[slot].Transform.LocalPosition.Y;
        // Slot 1 is empty, so slot 2 moves up to slot 0 and is only one step of 240 units away
        // from it.
        Assert.Equal(240, GetItemY(2) - GetItemY(0));
        // The first spell slot is empty, so the spell in slot 1 takes the place where the stack
        // begins.
        Assert.Equal(GetSpellY(0), GetSpellY(1));
    }

    [Fact]
    public void Item_button_is_disabled_after_the_last_item_was_used()
    {
        Equip([ItemId.MagesJuice, -1, -1], [-1, -1, -1]);
        StartRun();
        RunSeconds(0.5f);
        var button = Hud.buttonUseItems[0];
        Finger.Tap(button.Object);
        Assert.Equal("0", button.labelQuantity.Text);
        // The cooldown has only just started, so the fill may already be slightly below 1.
        Assert.InRange(button.spriteCooldown.FillAmount, 0.9f, 1);

        // Ends the cooldown by hand. The button must stay disabled with a full cover, now because
        // no item is left and no longer because of the cooldown.
        Hero.ResetCooldown(E.PlayerHUDActions.Item, 0, setReady: true);
        RunFrames(3);
        Assert.False(button.canUse);
        Assert.Equal(1, button.spriteCooldown.FillAmount);
        CurPlayer.ownedUseItems[ItemId.MagesJuice] = 1;
        // The count was written directly into the player data, and this call makes the button take
        // it over.
        Hud.SetSpellsAndItems();
        Assert.True(button.canUse);
    }

    [Fact]
    public void Item_won_with_an_achievement_enables_an_empty_button_but_does_not_end_its_cooldown()
    {
        var achievement = Game.AchievementM.GetAchievementDefByID(AchievementId.OutForAStroll);
        // The reward of the achievement is put into the first slot, so that each reward refills
        // exactly the button that is tapped.
        Equip([achievement.GetRewardID(), -1, -1], [-1, -1, -1]);
        StartRun();
        RunSeconds(0.5f);
        var button = Hud.buttonUseItems[0];
        Finger.Tap(button.Object);
        Hero.ResetCooldown(E.PlayerHUDActions.Item, 0, setReady: true);
        RunFrames(3);
        Game.AchievementM.Reward(achievement);
        Assert.Equal("1", button.labelQuantity.Text);
        Assert.True(button.canUse);
        // Uses up the item that was just won and starts a new cooldown. The next reward brings the
        // quantity back to 1, but this time the cooldown is still running, so the button must stay
        // disabled.
        Finger.Tap(button.Object);
        Game.AchievementM.Reward(achievement);
        Assert.Equal("1", button.labelQuantity.Text);
        Assert.False(button.canUse);
    }

    [Fact]
    public void Skills_button_is_visible_with_skill_points_except_in_mini_games()
    {
        StartRun();
        Assert.False(Hud.containerSkills.IsActive);
        // The hero had no skill points so far, as the hidden button shows, and gets some from this
        // item.
        Game.UseItemM.UseItem(ItemId.SkillPointPot, forceUse: true);
        Assert.True(Hud.containerSkills.IsActive);
        Game.StopGame();
        Game.StartDailyD();
        Assert.True(Hud.containerSkills.IsActive);
        // The first mini-game follows a run in which the button was visible, the second follows
        // another mini-game. The button must be hidden in both cases.
        for (int game = 0; game < 2; game++)
        {
            Game.StopGame();
            Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode.gameType == E.GameModes.Minigame));
            RunFrames(2);
            Assert.False(Hud.containerSkills.IsActive);
        }
    }

    [Fact]
    public void Pet_button_and_pet_treat_cannot_be_used_until_the_pet_has_arrived_in_the_next_area()
    {
        // The pet, its level and the whistle have to be in the player data before the run starts.
        CurPlayer.PetInfo.curPet = PetId.Bear;
        CurPlayer.PetInfo.petLevels[PetId.Bear] = 1;
        CurPlayer.KeyItemInfo.keyItems[KeyItemId.PetWhistle] = 1;
        CurPlayer.sawTutorial = true;
        Equip([ItemId.PetTreat, -1, -1], [-1, -1, -1]);
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(4);
        Game.LevelM.LoadNextLevel();
        RunSeconds(1);
        // One second after the change of area the pet is still on its way. Neither tap may have an
        // effect: no cooldown starts and the treat is kept.
        Finger.Tap(Hud.buttonUsePet.Object);
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.False(Hud.buttonUsePet.canUse);
        Assert.Equal(0, Hero.petCooldown);
        Assert.Equal(1, CurPlayer.ownedUseItems[ItemId.PetTreat]);
        WaitFor(() => Hud.buttonUsePet.canUse, timeoutSeconds: 2);
        Finger.Tap(Hud.buttonUsePet.Object);
        // The rising experience shows that the call of the pet has taken effect. Only then is the
        // treat tapped, which now reduces its count from 1 to 0.
        WaitFor(() => CurPlayer.PetInfo.petXP[PetId.Bear] > 0, timeoutSeconds: 2);
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.Equal(0, CurPlayer.ownedUseItems[ItemId.PetTreat]);
    }

    /// <summary>
    /// The hero has no pet and knows no spell, and there is no bad weather, so the first four items would have no
    /// effect.
    /// </summary>
    [Theory]
    [InlineData(ItemId.GourmetPetTreat, 1)]
    [InlineData(ItemId.ChanceScroll, 1)]
    [InlineData(ItemId.MagicTicket, 1)]
    [InlineData(ItemId.WaterSkin, 1)]
    [InlineData(ItemId.BarrierScroll, 0)]
    public void Items_without_any_effect_are_not_used_up(int item, int expectedCount)
    {
        // Equip gives the hero one item, so an expected count of 1 means that it was kept and 0
        // that it was used. The last row proves that the tap reaches the button at all.
        Equip([item, -1, -1], [-1, -1, -1]);
        StartRun();
        Finger.Tap(Hud.buttonUseItems[0].Object);
        Assert.Equal(expectedCount, CurPlayer.ownedUseItems[item]);
    }

    [Fact]
    public void Spell_button_is_disabled_without_enough_mana()
    {
        Equip([-1, -1, -1], [SpellId.Fireball, -1, -1]);
        StartRun();
        var button = Hud.buttonUseSpells[0];
        Assert.True(button.canUse);
        Hero.magic = 0;
        Hud.UpdateMagic();
        Assert.False(button.canUse);
        Assert.Equal(GameDetails.GetColor(E.Colors.DamageRed), button.labelCost.Color);
        // Mana that is exactly equal to the cost is enough to cast the spell.
        Hero.magic = Game.SpellM.GetSpellCost(SpellId.Fireball);
        Hud.UpdateMagic();
        Assert.True(button.canUse);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Mud_covers_all_items_and_spells_except_those_that_remove_it(bool findsItem)
    {
        Equip([ItemId.Antidote, ItemId.MagesJuice, -1], [SpellId.Fireball, SpellId.Recover, -1]);
        StartRun();
        Hero.Controller.IsGooed = true;
        // Getting another bottle of the covered item updates its button while the mud is there.
        // This must not change which buttons are covered.
        if (findsItem) Game.UseItemM.BoughtItem(Game.UseItemM.GetItemById(ItemId.MagesJuice)!, deductGold: false, 1);
        // The antidote and the second spell remove mud, so their buttons stay free while their
        // neighbors are covered.
        Assert.Equal([false, true], Hud.buttonUseItems.Take(2).Select(button => button.spriteMudGoop.Object.IsActive));
        Assert.Equal([true, false], Hud.buttonUseSpells.Take(2).Select(button => button.spriteMudGoop.Object.IsActive));
    }

    [Fact]
    public void Updating_the_HUD_allocates_no_memory_if_nothing_has_changed()
    {
        Equip([ItemId.MagesJuice, ItemId.Antidote, -1], [SpellId.Fireball, SpellId.Recover, -1]);
        StartRun();

        static void Update()
        {
            for (int i = 0; i < 100; i++) Hud.UpdateAll();
        }

        // The first round may still allocate memory, for example for texts that are set for the
        // first time. Only the second round is measured, when there is nothing new to display.
        Update();
        Assert.Equal(0, MeasureAllocatedBytes(Update));
    }
}
