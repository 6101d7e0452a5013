/*
 * Checks that the remaining times on several screens keep changing while the screen stays open.
 * The test finds labels whose text looks like a time, lets time pass and compares the same label
 * objects with their earlier texts.
 */
using System.Text.RegularExpressions;
using Tormalyn;

namespace Tests.Screens;

public partial class CountdownTests : PanelPlayerTestBase
{
    [Theory]
    [InlineData("panelGameMode", 1)]
    [InlineData(nameof(CmpRelics), 1)]
    [InlineData("popupPartyQuest", 1)]
    [InlineData("popupPremiumShop", 1)]
    [InlineData("popupPromo", 1)]
    [InlineData("popupQuest", 3)]
    [InlineData("popupSaleActive", 1)]
    public void Countdowns_continue_while_the_player_looks_at_them(string name, int countdownCount)
    {
        SetUpHero();
        LootChestManager.NewFreeChest(isFirst: false);
        LootChestManager.GiveNewChestOfTier(LootChestTier.LootChestTier2);
        var screen = name == nameof(CmpRelics) ? OpenTab<CmpRelics>().Object : Open(name);
        RunSeconds(1);

        var countdowns = screen.All<Label>().Where(label => RemainingTime().IsMatch(label.Text)).ToList();
        Assert.Equal(countdownCount, countdowns.Count);

        // Some countdowns don't show seconds.
        string[] previousTexts = [.. countdowns.Select(label => label.Text)];
        // The clock and the running game are advanced separately, so both must move. 61 seconds
        // cross a minute boundary even where no seconds are shown: "01:59" becomes "01:57" or
        // "01:58".
        Now += TimeSpan.FromSeconds(61);
        RunSeconds(61);
        Assert.All(countdowns, (label, i) => Assert.NotEqual(previousTexts[i], label.Text));
    }

    /// <summary>Matches times such as "01:59:00" or "2d 7h".</summary>
    [GeneratedRegex(@"\d\d:\d\d:\d\d|\dd \d+h")]
    private static partial Regex RemainingTime();
}
