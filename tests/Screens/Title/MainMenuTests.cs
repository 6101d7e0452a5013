/*
 * Checks the title screen's hero slots and what happens to a hero who is opened, converted, erased
 * or switched there. The tests write a hero's saved fields directly, open a panel and compare the
 * resulting state or widgets. Order matters: fields have to be set before the panel opens or the
 * slot is tapped, because that is when they are read or converted. Two tests also restart the
 * game, to check what outlasts the running session.
 */
using Tests.Routes;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class MainMenuTests : ScreenTestBase
{
    /// <summary>Each row has a hero's progress, and the text and sprites of his button on the title screen.</summary>
    [Theory]
    [InlineData(1, false, 0, 0, "", "button_game_blue")]
    [InlineData(1, true, 0, 0, "", "button_game_blue")]
    [InlineData(1, true, 5, 0, "Lv. 1", "buttonFancy")]
    [InlineData(200, true, 5, 0, "Lv. 200", "buttonFancy", "buttonMainGame_purple")]
    [InlineData(200, true, 5, 1, "Lv. 200", "buttonFancy", "buttonMainGame_orange")]
    public void Title_screen_shows_the_level_of_a_hero_with_progress_and_offers_a_new_game_otherwise(
        int level, bool sawTutorial, int highScore, int legendLevel, string levelText,
        string buttonSprite, string levelSprite = "buttonMainGame")
    {
        var hero = PlayerManager.GetPlayer(1);
        hero.level = level;
        hero.sawTutorial = sawTutorial;
        hero.highScore = highScore;
        hero.LegendInfo.legendLevel = legendLevel;
        Open("panelMainMenu");
        var button = Game.UI.mainMenu.slotButtons[1];
        // Progress is told by the high score: level 1 with the tutorial seen but a score of 0
        // still gives an empty text, while a score of 5 gives "Lv. 1".
        Assert.Equal((levelText, buttonSprite, levelSprite),
            (button.labelProgress.Text, button.spriteName, button.spriteOverlay.SpriteName));
        Assert.Equal(levelText == "", button.labelNewGame.Object.IsActive);
        Assert.Equal(levelText != "", button.playerSprite.Object.IsActive);
    }

    /// <summary>
    /// Levels 1 to 5 are halved and the odd point comes back: 5 becomes 2 with 1 refunded, so 10
    /// skill points become 11. Level 6 stays 6 without a refund.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 0)]
    [InlineData(3, 1, 1)]
    [InlineData(4, 2, 0)]
    [InlineData(5, 2, 1)]
    [InlineData(6, 6, 0)]
    public void Old_Berserker_Rage_level_is_converted_only_once_and_leftover_skill_points_are_refunded(
        int oldLevel, int newLevel, int refund)
    {
        var hero = PlayerManager.GetPlayer(0);
        hero.level = 5;
        hero.skillPoints = 10;
        hero.ownedSkills[SkillId.BerserkerRage] = oldLevel;
        // The second visit would expose a repeated conversion: 4 becomes 2 at first, and would
        // then become 1.
        for (int visit = 0; visit < 2; visit++)
        {
            Open("panelMainMenu");
            Tap("button1");
            Assert.Equal((newLevel, 10 + refund), (hero.ownedSkills[SkillId.BerserkerRage], hero.skillPoints));
            while (PopupManager.activePopup is not null) PressBack();
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(60)]
    public void Berserker_Rage_learned_in_this_version_is_not_converted(int levelWhenChosen)
    {
        Hero.level = levelWhenChosen;
        Open("panelMainMenu");
        Tap("button1");
        // The level is raised only after the slot was opened, so the rows differ just in the level
        // at which the hero was chosen.
        Hero.level = 60;
        Hero.skillPoints = 2;
        Game.SkillM.AcquiredSkill(Game.SkillM.GetSkillById(SkillId.BerserkerRage)!);
        Restart();
        RunSeconds(1);
        Tap("button1");
        // A conversion would halve level 1 to 0, so a remaining 1 proves that there was none.
        Assert.Equal(1, Hero.ownedSkills[SkillId.BerserkerRage]);
    }

    [Fact]
    public void New_hero_in_an_erased_slot_keeps_the_VIP_subscription_but_nothing_else_from_the_erased_hero()
    {
        RunSeconds(1);
        Game.StoreItemM.AddOrUnlockItem(Game.StoreItemM.GetDefById(StoreItemId.Vip));
        // Kept as a reference, so that the end of the test can tell whether the other slot still
        // holds the very same chest object.
        var otherHeroChest = PlayerManager.GetPlayer(1).vipChest;
        int loginKeyItem = Game.BonusM.GetBonusDef(E.PlayerBonuses.Logins).requireKeyItem;
        Game.KeyItemM.AddKeyItemLevel(loginKeyItem, removeCurrency: false);
        TestHelper.ClosePopups();
        Hero.level = 2;
        Hero.LoginInfo.LoginStreak = 4;
        Hero.LoginInfo.LastLoginTime = Invariant.Format(Now);
        Game.LevelM.playerHasSeenHub = true;
        TestHelper.MarkAllTipsSeen();
        // Deletes the hero, confirms twice, and taps the same slot again to start the new one.
        new RouteWalker().Follow("button1 [Player] buttonOptions buttonDelete buttonYes buttonYes button1 [Intro] buttonContinue");
        Assert.Equal((20, false), (Game.PlayerM.stamina, Game.LevelM.playerHasSeenHub));

        var partyQuest = SaveDataManager.SaveData.goalInformation!;
        // Progress that just equals the first personal goal has to be enough for the reward, which
        // must land in the new hero's first inventory slot.
        partyQuest.fullProgress = partyQuest.oldGoal!.PersonalGoal1;
        ServerManager.HandleRewardGlobalGoal();
        Assert.Equal(UseableItemType.LootSackTier1, Game.CurPlayerInv.GetItemAtSlot(0)?.itemType);

        Game.StopGame();
        Open("panelPlayer");
        Assert.True(LootChestManager.CanOpenChest(Hero.vipChest));
        Assert.Same(otherHeroChest, PlayerManager.GetPlayer(1).vipChest);

        Restart();
        RunSeconds(1);
        Assert.True(Subscriptions.IsSubscribed);
    }

    [Fact]
    public void Title_screen_shows_the_current_hero_after_the_player_has_switched_heroes()
    {
        // The menu is first opened for the original hero, so the last opening has to replace a
        // hero that it already shows.
        Open("panelMainMenu");
        Open("panelPlayer", hero: 1);
        Open("panelMainMenu", hero: 1);
        Assert.Same(PlayerManager.GetPlayer(1), Game.UI.mainMenu.Get<PlayerAnimation>("greeting/hero").shownPlayer);
    }
}
