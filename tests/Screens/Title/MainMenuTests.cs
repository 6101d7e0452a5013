using Tests.Routes;
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class MainMenuTests : ScreenTestBase
{
    /// <summary>
    /// Level, lessons, best distance and legend of a hero, and what his place on the title looks like.
    /// </summary>
    [Theory]
    [InlineData(1, false, 0, 0, "", "button_game_blue")]
    [InlineData(1, true, 0, 0, "", "button_game_blue")]
    [InlineData(1, true, 5, 0, "Lv. 1", "buttonFancy")]
    [InlineData(200, true, 5, 0, "Lv. 200", "buttonFancy", "buttonMainGame_purple")]
    [InlineData(200, true, 5, 1, "Lv. 200", "buttonFancy", "buttonMainGame_orange")]
    public void Each_hero_has_his_place(int level, bool hasLearned, int best, int legend, string text,
        string button, string mark = "buttonMainGame")
    {
        var hero = PlayerManager.GetPlayer(1);
        (hero.level, hero.sawTutorial, hero.highScore, hero.LegendInfo.legendLevel) = (level, hasLearned, best, legend);
        Open("panelMainMenu");
        var slot = Game.UI.mainMenu.slotButtons[1];
        Assert.Equal((text, button, mark), (slot.labelProgress.Text, slot.spriteName, slot.spriteOverlay.SpriteName));
        Assert.Equal(text == "", slot.labelNewGame.Object.IsActive);
        Assert.Equal(text != "", slot.playerSprite.Object.IsActive);
    }

    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(2, 1, 0)]
    [InlineData(3, 1, 1)]
    [InlineData(4, 2, 0)]
    [InlineData(5, 2, 1)]
    [InlineData(6, 6, 0)]
    public void An_old_skill_is_exchanged_once(int old, int level, int refund)
    {
        var hero = PlayerManager.GetPlayer(0);
        (hero.level, hero.skillPoints, hero.ownedSkills[SkillId.BerserkerRage]) = (5, 10, old);
        for (int visit = 0; visit < 2; visit++)
        {
            Open("panelMainMenu");
            Tap("button1");
            Assert.Equal((level, 10 + refund), (hero.ownedSkills[SkillId.BerserkerRage], hero.skillPoints));
            while (PopupManager.activePopup is not null) PressBack();
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(60)]
    public void The_new_skill_is_not_taken_for_the_old_one(int levelWhenChosen)
    {
        Hero.level = levelWhenChosen;
        Open("panelMainMenu");
        Tap("button1");
        (Hero.level, Hero.skillPoints) = (60, 2);
        Game.SkillM.AcquiredSkill(Game.SkillM.GetSkillById(SkillId.BerserkerRage)!);
        Restart();
        RunSeconds(1);
        Tap("button1");
        Assert.Equal(1, Hero.ownedSkills[SkillId.BerserkerRage]);
    }

    [Fact]
    public void A_hero_in_an_erased_place_has_what_is_the_devices_and_nothing_of_the_last_one()
    {
        RunSeconds(1);
        Game.StoreItemM.AddOrUnlockItem(Game.StoreItemM.GetDefById(StoreItemId.Vip));
        var othersChest = PlayerManager.GetPlayer(1).vipChest;
        Game.KeyItemM.AddKeyItemLevel(Game.BonusM.GetBonusDef(E.PlayerBonuses.Logins).requireKeyItem, removeCurrency: false);
        TestHelper.ClosePopups();
        (Hero.level, Hero.LoginInfo.LoginStreak, Hero.LoginInfo.LastLoginTime) = (2, 4, Invariant.Format(Now));
        Game.LevelM.playerHasSeenHub = true;
        TestHelper.MarkAllTipsSeen();
        new RouteWalker().Follow("button1 [Player] buttonOptions buttonDelete buttonYes buttonYes button1 [Intro] buttonContinue");
        Assert.Equal((20, false), (Game.PlayerM.stamina, Game.LevelM.playerHasSeenHub));

        SaveDataManager.SaveData.goalInformation!.fullProgress = SaveDataManager.SaveData.goalInformation.oldGoal!.PersonalGoal1;
        ServerManager.HandleRewardGlobalGoal();
        Assert.Equal(UseableItemType.LootSackTier1, Game.CurPlayerInv.GetItemAtSlot(0)?.itemType);
        Game.StopGame();
        Open("panelPlayer");
        Assert.True(LootChestManager.CanOpenChest(Hero.vipChest));
        Assert.Same(othersChest, PlayerManager.GetPlayer(1).vipChest);
        Restart();
        RunSeconds(1);
        Assert.True(Subscriptions.IsSubscribed);
    }

    /// <summary>He may have changed since he was last seen there.</summary>
    [Fact]
    public void The_hero_in_play_greets()
    {
        Open("panelMainMenu");
        Open("panelPlayer", hero: 1);
        Open("panelMainMenu", hero: 1);
        Assert.Same(PlayerManager.GetPlayer(1), Game.UI.mainMenu.Get<PlayerAnimation>("greeting/hero").shownPlayer);
    }
}
