/*
 * Ties resource paths to the nodes for prizes, quests and party popups, so that they can be
 * requested by path.
 */
namespace Tormalyn.Content;

/// Where the hero is given something.
static class Prizes
{
    /// <summary>
    /// Passes lambdas instead of finished nodes, so registering builds nothing yet. The paths are
    /// plain strings and have to match those of the requests exactly.
    /// </summary>
    public static void Register()
    {
        Resources.Add("UI/Popups/popupLootOpen", () => ChestOpening.Popup);
        Resources.Add("UI/Popups/popupZelkPrize", () => SmallPrize.Popup);
        Resources.Add("UI/Popups/popupDailyLogin", () => LoginStrip.Popup);
        Resources.Add("UI/Popups/popupDailyPrize", () => LoginStrip.Prize);
        Resources.Add("UI/Popups/popupQuest", () => QuestBoard.Popup);
        Resources.Add("UI/Popups/popupPartyQuest", () => PartySheets.Quest);
        Resources.Add("UI/Popups/popupPartyPrize", () => PartySheets.Prize);
        Resources.Add("UI/Cmps/cmpQuestInfo", () => QuestBoard.Quest);
        Resources.Add("UI/Cmps/cmpBuffInfo", () => QuestBoard.Boost);
    }
}
