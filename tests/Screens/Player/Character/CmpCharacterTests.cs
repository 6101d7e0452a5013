/*
 * Checks the hero tab of the hero screen: its buttons, shop locks, skill points, bundle icon and
 * level badge. Most tests prepare the hero first and then call OpenTab, because the open screen
 * doesn't notice later changes. The shop test instead shows the panel again after each change.
 */
using Tormalyn;

namespace Tests.Screens;

public class CmpCharacterTests : PanelPlayerTestBase
{
    static CmpCharacter Tab => (CmpCharacter)Panel.cmpActiveTabs[0];

    [Theory]
    [InlineData("buttonGear", "popupGearShop")]
    [InlineData("buttonSkills", "popupSkills")]
    [InlineData("buttonAttributes", "popupAllAttributes")]
    public void Buttons_on_the_hero_tab_open_their_popups(string button, string popup)
    {
        SetUpHero();
        OpenTab<CmpCharacter>();
        Tap(button);
        Assert.Equal(popup, PopupManager.activePopup?.Name);
    }

    [Fact]
    public void Shop_is_unlocked_when_the_hero_reaches_its_level_and_announced_once()
    {
        // SetUpHero would create a hero of level 10 and mark all tips as seen. This test needs a
        // low level and unseen announcements, so it sets only the two flags that keep other popups
        // away.
        Tab.checkedDailyLogin = true;
        Hero.seenVIPPopup = true;
        Open("panelPlayer");
        Assert.Equal("Gear Shop Open!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);
        PressBack();
        // A new hero has only the first shop open. Level 3 opens the second, and the third stays
        // locked to the end of the test.
        Assert.Equal([false, true, true], Tab.shopLocks.Select(part => part.ActiveSelf));

        Hero.level = 3;
        Game.UI.ShowPanel(UIManager.Panels.Player);
        Assert.Equal("Item Shop Open!", PopupManager.activePopup!.Get<PopupInfo>()!.labelTitle.Text);
        PressBack();
        // Nothing has changed since the last visit, so showing the panel again must not repeat the
        // announcement.
        Game.UI.ShowPanel(UIManager.Panels.Player);
        Assert.Null(PopupManager.activePopup);
        Assert.Equal([false, false, true], Tab.shopLocks.Select(part => part.ActiveSelf));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Skill_points_are_shown_only_if_there_is_a_skill_left_to_learn(bool knowsAll)
    {
        SetUpHero();
        Hero.skillPoints = 3;
        if (knowsAll)
        {
            // Brings each skill to its maximum, so that the three points can't be spent on
            // anything.
            foreach (var skill in Game.SkillM.skillData.skillData)
            {
                Hero.ownedSkills[skill.id] = skill.GetPropsMaxPoints();
            }
        }

        OpenTab<CmpCharacter>();
        Assert.NotEqual(knowsAll, Tab.spritePoints.Object.IsActive);
    }

    [Fact]
    public void Bundle_button_shows_the_icon_of_the_next_bundle_that_the_hero_has_not_bought()
    {
        SetUpHero();
        Hero.purhchasedBundles[0] = 1;
        Hero.purhchasedBundles[1] = 1;
        OpenTab<CmpCharacter>();
        // Bundles 0 and 1 are bought, and the icon names count from zero like the array, so the
        // next one ends in 2.
        Assert.Equal("starterBundleIcon_2", Panel.buttonBundle.Get<Picture>("spriteIcon").SpriteName);
    }

    /// <summary>
    /// Levels 199 and 200 enclose the limit. At level 200, being a legend takes precedence over the
    /// purple badge.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "icon_shield", "0/")]
    [InlineData(199, 0, "icon_shield", "0/")]
    [InlineData(200, 0, "icon_shield_purple", "maxed")]
    [InlineData(200, 1, "icon_legend", "maxed")]
    public void Level_badge_is_purple_at_the_highest_level_and_different_for_legends(
        int level, int legend, string badge, string progress)
    {
        SetUpHero();
        Hero.level = level;
        Hero.LegendInfo.legendLevel = legend;
        OpenTab<CmpCharacter>();
        Assert.Equal(badge, Tab.spritePlayerLevel.SpriteName);
        // Only the start is compared, so the amount of XP needed after "0/" may change without
        // breaking the test.
        Assert.StartsWith(progress, Tab.labelXP.Text);
    }
}
