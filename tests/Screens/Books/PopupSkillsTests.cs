/*
 * Checks learning and resetting skills in their popup, both outside and during a run. The local
 * Open writes level, points, gold and learned skills into the hero before it opens the popup;
 * SelectSkill then brings a tile into view and taps it, and the buttons act on the skill selected
 * last. Results are compared on both sides, in the hero's data and in what the popup or the HUD
 * shows.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSkillsTests : ScreenTestBase
{
    /// <summary>
    /// These numbers find the tiles and fill ownedSkills, while many checks read ownedSkills
    /// through SkillId, so the two must agree.
    /// </summary>
    const int health = 0, shieldTraining = 30, parry = 14, treasureHunter = 33;

    static PopupSkills Open(int level, int points, int gold, params (int Skill, int Points)[] learned)
    {
        Hero.level = level;
        Hero.skillPoints = points;
        Hero.currentGold = gold;
        foreach (var (skill, count) in learned) Hero.ownedSkills[skill] = count;
        // A text doesn't fit this method's own parameters, so the call goes to the inherited Open
        // and not back to itself.
        return Open("popupSkills").Get<PopupSkills>()!;
    }

    static CmpSkillIcon GetTile(PopupSkills popup, int skill) => popup.gridIcons.Single(tile => tile.id == skill);

    static void SelectSkill(PopupSkills popup, int skill)
    {
        // A finger can only hit what is visible, so the list is scrolled to the tile first and
        // gets a second to come to rest.
        popup.scrollView.CenterOn(GetTile(popup, skill).Transform);
        RunSeconds(1);
        Finger.Tap(GetTile(popup, skill).buttonSelect.Object);
        RunSeconds(AnimationSeconds);
    }

    [Fact]
    public void Each_tap_on_the_learn_button_spends_one_skill_point_until_none_are_left()
    {
        var popup = Open(level: 3, points: 2, gold: 0);
        var info = popup.cmpSkillInfo;
        SelectSkill(popup, treasureHunter);
        Assert.Equal("not learned", info.labelLevel.Text);
        Assert.True(info.spriteArrow.Object.IsActive);
        Assert.False(info.labelNext.Object.IsActive);

        // Both points go into the same skill, giving level 2 of 5 and a bar filled to 0.4. Gold is
        // 0 from the start, so learning can't cost any.
        Tap("buttonBuy");
        Tap("buttonBuy");
        Assert.Equal(2, Hero.ownedSkills[SkillId.TreasureHunter]);
        Assert.Equal(0, Hero.skillPoints);
        Assert.Equal("Lv. 2/5", info.labelLevel.Text);
        Assert.Equal("Increases Bonus Item Rare chance by [4CFF4C]2[-]%.", info.labelDesc.Text);
        Assert.Equal("[4CFF4C]+1[-]%", info.labelNext.Text);
        Assert.Equal(2 / 5f, GetTile(popup, treasureHunter).spriteFill.FillAmount);
        Assert.False(info.spriteArrow.Object.IsActive);

        // With no points left, the tap must bring up a message and leave the level at 2.
        Tap("buttonBuy");
        Assert.Equal("OUT OF POINTS", PopupManager.activeOtherUI.Single().Get<PopupConfirmation>()!.labelTitle.Text);
        Assert.Equal(2, Hero.ownedSkills[SkillId.TreasureHunter]);
    }

    [Fact]
    public void Learning_a_skill_to_its_maximum_level_unlocks_the_next_skill()
    {
        // Shield Training starts one level below its maximum of 3, so that a single purchase
        // completes it.
        var popup = Open(level: 20, points: 5, gold: 0, (shieldTraining, 2));
        var parryTile = GetTile(popup, parry);
        var info = popup.cmpSkillInfo;
        SelectSkill(popup, parry);
        Assert.Equal(("req 'Shield Training' skill", false, true),
            (info.labelReqSkill.Text, info.buttonUpgrade.Object.IsActive, parryTile.spriteLock.Object.IsActive));

        SelectSkill(popup, shieldTraining);
        Tap("buttonBuy");
        Assert.Equal((3, "[4CFF4C]Maxed", false),
            (Hero.ownedSkills[SkillId.ShieldTraining], info.labelLevel.Text, info.buttonUpgrade.Object.IsActive));
        // The tile must lose its lock right after the purchase. The details still show Shield
        // Training, so Parry has to be selected again to get its button.
        Assert.False(parryTile.spriteLock.Object.IsActive);

        SelectSkill(popup, parry);
        Assert.True(info.buttonUpgrade.Object.IsActive);
    }

    [Theory]
    [InlineData(299, false)]
    [InlineData(300, true)]
    public void Resetting_skills_costs_100_gold_for_each_spent_point_and_returns_all_points(int gold, bool isEnough)
    {
        // A hero of level 10 has risen nine times, hence the factor. Three of those points are
        // spent on health, so the rest are handed over as unspent, and a reset must restore the
        // full total.
        int totalPoints = Game.PlayerM.skillPointsLevel * 9;
        var popup = Open(level: 10, points: totalPoints - 3, gold, (health, 3));
        Assert.Equal("300", popup.labelRespec.Text);

        Tap("buttonRespec");
        // With 299 gold the price of 3 x 100 is out of reach and no question appears; with 300 it
        // does, and confirming it leaves exactly 0.
        Assert.Equal(isEnough, PopupManager.activeOtherUI.Count > 0);
        if (!isEnough) return;

        Tap("buttonYes");
        Assert.Equal((0, 0, totalPoints), (Hero.currentGold, Hero.ownedSkills[SkillId.HP], Hero.skillPoints));
        Assert.False(popup.buttonRespec.Object.IsActive);
        Assert.Equal((Hero.skillPoints.ToString(), 0),
            (popup.labelSkillPoints.Text, GetTile(popup, health).spriteFill.FillAmount));
    }

    [Fact]
    public void Skills_are_reset_for_free_if_one_of_them_is_above_its_maximum_level()
    {
        // Level 6 exceeds the maximum of 5, so the reset happens on opening and the tap below
        // merely dismisses a message. The points are worked out from the hero's level, and the 50
        // gold stay untouched.
        Open(level: 10, points: 0, gold: 50, (treasureHunter, 6));
        Tap("buttonNo");
        Assert.Equal((50, 0, Game.PlayerM.skillPointsLevel * 9),
            (Hero.currentGold, Hero.ownedSkills[SkillId.TreasureHunter], Hero.skillPoints));
        Assert.Null(PopupManager.activePopup);
    }

    [Fact]
    public void Skills_learned_during_a_run_take_effect_immediately_and_end_when_they_are_reset()
    {
        const int efficientPacking = 4;
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.skillPoints = 2;
        Hero.currentGold = 5000;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        float initialHealth = Game.PlayerM.stamina;
        Tap("containerSkills/button");
        // Nothing has been selected yet, so this buys the skill that the popup shows when it
        // opens, which raises health by 3.
        Tap("buttonBuy");
        SelectSkill(PopupManager.activePopup!.Get<PopupSkills>()!, efficientPacking);
        Tap("buttonBuy");
        // Far more bombs are bought than the hero can carry, so the number he ends up with reveals
        // his current limit, here 10.
        Game.UseItemM.BoughtItem(Game.UseItemM.GetItemById(ItemId.Bomb)!, deductGold: false, 99);
        Assert.Equal((initialHealth + 3, 10), (Game.PlayerM.stamina, Hero.ownedUseItems[ItemId.Bomb]));

        Tap("buttonRespec");
        Tap("buttonYes");
        Tap("buttonNo");
        PressBack();
        // The health in the running game and its label on the HUD must both fall back to the value
        // read before the purchases.
        Assert.Equal(
            (initialHealth, Invariant.Format(initialHealth)), (Game.PlayerM.stamina, Game.UI.hud.labelHP.Text));
    }

    [Fact]
    public void Resetting_skills_during_a_run_removes_the_spell_slots_that_they_gave()
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.skillPoints = 1;
        Hero.currentGold = 5000;
        // -1 marks an empty slot, so the hero begins with two spells in three slots.
        Hero.curSpells = [SpellId.Barrier, SpellId.MagicMissile, -1];
        Hero.ownedSpells[SpellId.Barrier] = 1;
        Hero.ownedSpells[SpellId.MagicMissile] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        Tap("containerSkills/button");
        Assert.Equal("popupSkills", PopupManager.activePopup?.Name);
        Assert.True(Game.Clock.isPaused);

        Tap("buttonRespec");
        Tap("buttonYes");
        Tap("buttonNo");
        // The second spell is taken out by writing -1 in its place: the list keeps its length, and
        // the first spell stays where it was.
        Assert.Equal([SpellId.Barrier, -1, -1], Hero.curSpells);

        PressBack();
        Assert.False(Game.Clock.isPaused);
        // The HUD must follow the change: a single button remains for the single spell that is
        // left.
        Assert.Equal([true, false, false], Game.UI.hud.buttonUseSpells.Select(button => button.Object.IsActive));
    }
}
