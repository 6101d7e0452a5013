/*
 * Ties six popup paths to the trees of DungeonGate and RestGames; each lambda reads its property
 * only when called, so Register itself builds no popup and a later call gets a fresh tree.
 */
namespace Tormalyn.Content;

/// All that opens on the way through the daily dungeon.
static class DailyDungeonScreens
{
    public static void Register()
    {
        Resources.Add("UI/Popups/popupDungeonMain", () => DungeonGate.Main);
        Resources.Add("UI/Popups/popupDungeonMod", () => DungeonGate.Rules);
        Resources.Add("UI/Popups/popupDungeonLevSetDesc", () => DungeonGate.Floors);
        Resources.Add("UI/Popups/popupDungeonReward", () => DungeonGate.Reward);
        Resources.Add("UI/Popups/popupDungeonShop", () => RestGames.Shop);
        Resources.Add("UI/Popups/popupDungeonFountain", () => RestGames.Fountain);
    }
}
