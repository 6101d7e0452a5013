/*
 * Checks the legend tab, where a hero of a high level starts over in exchange for perk points,
 * spends them on perks and sees the bonuses of each legend level. Open prepares the hero
 * completely, including the badge, before it opens the tab. The tests then tap through the popups
 * and compare LegendInfo with the labels.
 */
using Tormalyn;

namespace Tests.Screens;

public class CmpPrestigeTests : PanelPlayerTestBase
{
    /// <summary>
    /// Serves as an index into both perkLevels and cmpIcons, and is also the number in the name of
    /// the expected icon.
    /// </summary>
    const int legacy = 24;

    static LegendInfo Legend => Hero.LegendInfo;

    /// <summary>
    /// Perks that aren't in learned keep the level they have after SetUpHero.
    /// </summary>
    static CmpPrestige Open(int level, int legendLevel = 0, int points = 0, params (int Perk, int Level)[] learned)
    {
        SetUpHero();
        Hero.level = level;
        Hero.KeyItemInfo.keyItems[KeyItemId.LegendsBadge] = 1;
        Hero.KeyItemInfo.keyItemLevels[KeyItemId.LegendsBadge] = 1;
        Legend.legendLevel = legendLevel;
        Legend.perkPoints = points;
        foreach (var (perk, perkLevel) in learned) Legend.perkLevels[perk] = perkLevel;
        return OpenTab<CmpPrestige>();
    }

    /// <summary>
    /// Level 59 is just too low. Levels 79 and 80 lie on both sides of a step from 6 to 9 points.
    /// </summary>
    [Theory]
    [InlineData(59, false, "")]
    [InlineData(79, true, "[FF00FF]6[-]")]
    [InlineData(80, true, "[FF00FF]9[-]")]
    public void Hero_can_become_a_legend_from_level_60_and_earns_more_points_at_higher_levels(
        int level, bool canStartOver, string points)
    {
        var tab = Open(level);
        Assert.Equal(canStartOver, tab.buttonLegend.Object.IsActive);
        Assert.Equal(!canStartOver, tab.labelCant.Object.IsActive);
        if (canStartOver) Assert.Contains(points, tab.labelLegend.Text);
    }

    [Fact]
    public void Hero_becomes_a_legend_after_two_confirmations_and_can_double_his_points_once()
    {
        var tab = Open(80, legendLevel: 1, points: 2);
        Tap("buttonLegend");
        Assert.Contains("Legend 2", PopupManager.activePopup!.Get<PopupLegend>()!.labelDesc.Text);
        // The first confirmation is the active popup and the second lies in activeOtherUI. Both
        // buttons have the same path, so each is tapped within its own popup.
        TapChild(PopupManager.activePopup!, "containerBG/buttonYes");
        TapChild(PopupManager.activeOtherUI.Single(), "containerBG/buttonYes");
        Assert.Equal(1, Hero.level);
        Assert.Equal(2, Legend.legendLevel);
        // The 2 points from before are kept and level 80 adds 9.
        Assert.Equal(11, Legend.perkPoints);
        Assert.Equal("popupLegendComplete", PopupManager.activePopup?.Name);
        Assert.Equal(3, Panel.curTabIndex);
        Assert.Equal("2", tab.labelLevel.Text);

        TapChild(PopupManager.activePopup!, "containerBG/containerSpecial/buttonYes");
        RunSeconds(5);
        // Only the 9 points just earned are given again: 11 + 9 = 20, not 22.
        Assert.Equal(20, Legend.perkPoints);
        Assert.Equal("popupPurchaseComplete", PopupManager.activePopup?.Name);
        PressBack();
        // Closing the receipt must not bring back the popup with the offer, or the points could be
        // doubled again.
        Assert.Null(PopupManager.activePopup);
    }

    [Fact]
    public void Perk_can_be_upgraded_until_the_points_are_spent()
    {
        var tab = Open(10, legendLevel: 1, points: 2);
        Assert.Equal("Increases HP by [4CFF4C]5[-].", tab.labelDesc.Text);
        Tap("buttonPerk");
        Assert.Equal("Increases HP by [4CFF4C]5[-]. Next: [4CFF4C]+5[-]", tab.labelDesc.Text);
        Tap("buttonPerk");
        // This third tap comes when both points are spent, so the level must stay at 2 and the
        // points must not fall below 0.
        Tap("buttonPerk");
        Assert.Equal(2, Legend.perkLevels[PerkId.HealthyHabits]);
        Assert.Equal(0, Legend.perkPoints);
        Assert.Equal("Lv. 2/40", tab.labelPerkLevel.Text);

        // The header shows the gold that the hero has just been given for the achievement of learning a perk.
        Assert.Equal(Invariant.Format(Hero.currentGold), Game.UI.panelPlayer.cmpHeader.labelGold.Text);
    }

    [Fact]
    public void Fully_upgraded_perk_has_a_golden_icon_and_no_upgrade_button()
    {
        // Plenty of points are left, so the upgrade button can only be missing because the perk is
        // at its maximum of 5.
        var tab = Open(10, legendLevel: 4, points: 99, learned: (legacy, 5));
        Tap(tab.cmpIcons[legacy].Object);
        Assert.True(tab.labelReqLegend.Object.IsActive);
        Assert.False(tab.buttonPerk.Object.IsActive);
        Assert.True(tab.labelMaxed.Object.IsActive);
        Assert.Equal("perkIcon_24_gold", tab.cmpIcons[legacy].spriteIcon.SpriteName);
    }

    /// <summary>
    /// The last bonus is hidden at legend level 0, is announced as the next one at 19 and has been
    /// reached at 25, where no entry at either end of the list is marked as next.
    /// </summary>
    [Theory]
    [InlineData(0, "[00FF00]Next:[-] HP +50, MP +50, Dmg +15", "???")]
    [InlineData(19, "HP +50, MP +50, Dmg +15", "[00FF00]Next:[-] Revive Chance +10%, Revive HP +75")]
    [InlineData(25, "HP +50, MP +50, Dmg +15", "Revive Chance +10%, Revive HP +75")]
    public void Legend_bonuses_beyond_the_next_level_are_hidden(int legendLevel, string first, string last)
    {
        Open(level: 10, legendLevel);
        Tap("buttonBonuses");
        var list = PopupManager.activePopup!.Get<PopupLegendBonus>()!.itemEntries;
        Assert.Equal(first, list[0].lblDesc.Text);
        Assert.Equal(last, list[^1].lblDesc.Text);
    }
}
