using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class MainMenuTests : ScreenStage
{
    /// Level, lessons, best distance and legend of a hero, and what his place on the title looks like.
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

    /// He may have changed since he was last seen there.
    [Fact]
    public void The_hero_in_play_greets()
    {
        Open("panelMainMenu");
        Open("panelPlayer", hero: 1);
        Open("panelMainMenu", hero: 1);
        Assert.Same(PlayerManager.GetPlayer(1), Game.UI.mainMenu.Part<PlayerAnimation>("greeting/hero").wearer);
    }
}
