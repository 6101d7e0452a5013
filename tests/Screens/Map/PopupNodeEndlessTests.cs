/*
 * Opens the arena at node 0 and checks how the Epic Key and the coins in the wallet change what it
 * offers.
 */
using Tormalyn;

namespace Tests.Screens;

public class PopupNodeEndlessTests : MapTestBase
{
    [Theory]
    [InlineData(false, "buttonNormal", E.GameModes.Endless)]
    [InlineData(true, "buttonHeromode", E.GameModes.Hero)]
    public void Arena_offers_the_hero_mode_instead_of_the_classic_mode_after_the_epic_key_was_found(
        bool hasEpicKey, string expectedButton, E.GameModes expectedMode)
    {
        OpenMapUpTo(7);
        TestHelper.MarkAllTipsSeen();
        Hero.KeyItemInfo.keyItems[KeyItemId.EpicKey] = hasEpicKey ? 1 : 0;
        TapNode(0);
        var buttons = PopupManager.activePopup!.All<ButtonOvi>().Select(button => button.Object.Name);
        // Intersect drops the popup's other buttons, so the comparison fails if both modes or
        // neither are offered.
        Assert.Equal([expectedButton], buttons.Intersect(["buttonNormal", "buttonHeromode"]));

        Tap(expectedButton);
        Assert.Equal(expectedMode, Game.ActiveGameMode!.gameType);
    }

    [Theory, InlineData(0, true), InlineData(1, false)]
    public void Arena_warns_the_player_only_if_the_wallet_is_full(int freeSpace, bool isWarningExpected)
    {
        OpenMapUpTo(7);
        // An unseen tip could also appear as popupInfo and be taken for the warning.
        TestHelper.MarkAllTipsSeen();
        // The wallet's value is its capacity: with 0 free it is full and warns, with 1 free it
        // doesn't.
        Hero.currencyEpicCoins = (int)Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) - freeSpace;
        TapNode(0);
        Assert.Equal(isWarningExpected, World.Find("popupInfo") is not null);
    }
}
