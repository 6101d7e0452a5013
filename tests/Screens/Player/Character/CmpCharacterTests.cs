using Tormalyn;

namespace Tests.Screens;

public class CmpCharacterTests : PanelPlayerTestBase
{
    static CmpCharacter Tab => (CmpCharacter)Panel.cmpActiveTabs[0];

    [Theory]
    [InlineData("buttonGear", "popupGearShop")]
    [InlineData("buttonSkills", "popupSkills")]
    [InlineData("buttonAttributes", "popupAllAttributes")]
    public void Each_key_leads_to_its_popup(string button, string popup)
    {
        SetUpHero();
        OpenTab<CmpCharacter>();
        Tap(button);
        Assert.Equal(popup, PopupManager.activePopup?.Name);
    }

    [Fact]
    public void Each_shop_opens_with_its_level_and_tells_of_it_once()
    {
        Hero.seenVIPPopup = Tab.checkedDailyLogin = true;
        Open("panelPlayer");
        Assert.Equal("Gear Shop Open!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);
        PressBack();
        Assert.Equal([false, true, true], Tab.shopLocks.Select(part => part.ActiveSelf));

        Hero.level = 3;
        Game.UI.ShowPanel(UIManager.Panels.Player);
        Assert.Equal("Item Shop Open!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);
        PressBack();
        Game.UI.ShowPanel(UIManager.Panels.Player);
        Assert.Null(PopupManager.activePopup);
        Assert.Equal([false, false, true], Tab.shopLocks.Select(part => part.ActiveSelf));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Skill_points_are_told_of_while_there_is_something_to_learn(bool knowsAll)
    {
        SetUpHero();
        Hero.skillPoints = 3;
        if (knowsAll)
        {
            foreach (var skill in Game.SkillM.skillData.skillData) Hero.ownedSkills[skill.id] = skill.GetPropsMaxPoints();
        }

        OpenTab<CmpCharacter>();
        Assert.NotEqual(knowsAll, Tab.spritePoints.Object.IsActive);
    }

    [Fact]
    public void The_way_to_the_packs_shows_the_one_that_is_made_for_him()
    {
        SetUpHero();
        Hero.purhchasedBundles[0] = Hero.purhchasedBundles[1] = 1;
        OpenTab<CmpCharacter>();
        Assert.Equal("starterBundleIcon_2", Panel.buttonBundle.Get<Picture>("spriteIcon").SpriteName);
    }

    [Theory]
    [InlineData(1, 0, "icon_shield", "0/")]
    [InlineData(199, 0, "icon_shield", "0/")]
    [InlineData(200, 0, "icon_shield_purple", "maxed")]
    [InlineData(200, 1, "icon_legend", "maxed")]
    public void The_badge_tells_how_far_he_has_come(int level, int legend, string badge, string progress)
    {
        SetUpHero();
        Hero.level = level;
        Hero.LegendInfo.legendLevel = legend;
        OpenTab<CmpCharacter>();
        Assert.Equal(badge, Tab.spritePlayerLevel.SpriteName);
        Assert.StartsWith(progress, Tab.labelXP.Text);
    }
}
