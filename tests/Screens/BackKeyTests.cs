/*
 * Opens popups one after another and checks that a single press of the back key closes each of
 * them. The list of exceptions is subtracted from the whole enum, so a newly added popup is tested
 * unless it is entered there.
 */
using Tormalyn;

namespace Tests.Screens;

public class BackKeyTests : PanelPlayerTestBase
{
    /// <summary>
    /// Popups that need a click or more than one press. The popup with the cheats exists only in debug mode.
    /// </summary>
    static readonly E.PopupList[] exceptions =
    [
        E.PopupList.NodeChallenge, E.PopupList.NodeEndless, E.PopupList.NodeMinigame, E.PopupList.NodeMerchant,
        E.PopupList.ChallengeOver, E.PopupList.ConsolationPrize, E.PopupList.DailyLogin, E.PopupList.DailyPrize,
        E.PopupList.DungeonFountain, E.PopupList.DungeonLevSetDesc, E.PopupList.BundleOffer, E.PopupList.BundleOfferII,
        E.PopupList.PartyQuest, E.PopupList.PartyPrize, E.PopupList.Birthday, E.PopupList.LootOpen,
        E.PopupList.Dialog, E.PopupList.Revive, E.PopupList.RuneEquip, E.PopupList.Cheats,
    ];

    [Fact]
    public void Back_key_closes_popups()
    {
        SetUpHero();
        List<E.PopupList> openPopups = [];
        foreach (var popup in Enum.GetValues<E.PopupList>().Except(exceptions))
        {
            // The name is built from the enum, as in "popupRevive" for Revive, so both must match.
            var screen = Open("popup" + popup);
            RunSeconds(4);
            PressBack();
            RunSeconds(1);
            // Collects failures instead of stopping at the first, so that the final check names
            // all popups that stayed open.
            if (screen.Exists()) openPopups.Add(popup);
            // Clears away what is left, or it could catch the next popup's key press.
            SimulatedRun.ClosePopups();
        }
        Assert.Empty(openPopups);
    }
}
