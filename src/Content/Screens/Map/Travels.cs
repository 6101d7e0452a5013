/*
 * Registers the map's panel, popups and chest containers under their resource paths. Each path
 * gets a lambda instead of a finished node, so a layout is built only when its lambda runs.
 */
namespace Tormalyn.Content;

/// The map of the world and all that opens on it.
static class Travels
{
    const int chestTiers = 4;

    public static void Register()
    {
        Resources.Add("UI/Panels/panelWorldMap", () => WorldMap.Panel);
        Resources.Add("UI/Popups/popupNodeBattle", () => Stages.Battle);
        Resources.Add("UI/Popups/popupNodeEndless", () => Stages.Endless);
        Resources.Add("UI/Popups/popupNodeChallenge", () => Challenges.Challenge);
        Resources.Add("UI/Popups/popupNodeMinigame", () => Challenges.Minigame);
        Resources.Add("UI/Popups/popupChallengeOver", () => Challenges.Result);
        Resources.Add("UI/Popups/popupNodeStory", () => Encounters.Story);
        Resources.Add("UI/Popups/popupNodeMerchant", () => Encounters.Merchant);
        Resources.Add("UI/Popups/popupPrize", () => MapPrizes.Prize);
        Resources.Add("UI/Popups/popupConsolationPrize", () => MapPrizes.Consolation);
        Resources.Add("UI/Popups/popupMiniGames", () => Gallery.Popup);
        for (int i = 1; i <= chestTiers; i++)
        {
            // A for loop has one variable for all its rounds. Without this copy, lambdas that run
            // after the loop would all see 5 instead of their own tier from 1 to 4.
            int tier = i;
            Resources.Add("UI/WorldMap/cmpContainerChestTier" + tier, () => MapPrizes.Chest(tier));
        }
    }
}
