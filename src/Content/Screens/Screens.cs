/*
 * Registers the builders of the screens and popups under their resource paths. Some groups have a
 * Register method of their own, which is called from here, and the others are added one by one.
 */
namespace Tormalyn.Content;

/// The way from the title to the result of a run, and back.
static class Screens
{
    public static void Register()
    {
        Shops.Register();
        Prizes.Register();
        DailyDungeonScreens.Register();
        Offers.Register();
        // The lambda delays the work: the panel is built when Resources calls it, not during
        // registration. The path is the key for finding the screen, so it has to match the string
        // used in the lookup.
        Resources.Add("UI/Panels/panelMainMenu", () => TitleScreen.Panel);
        Resources.Add("UI/Panels/panelIntro", () => Story.Intro);
        Resources.Add("UI/Panels/panelInstructions", () => Story.Lessons);
        Resources.Add("Prefabs/prefabTapRing", () => Story.TapRing);
        Resources.Add("UI/Panels/panelGameMode", () => ModeCards.Panel);
        PlayerPanel.Register();
        Resources.Add("UI/Panels/panelMinigame", () => ArcheryDisplay.Panel);
        Resources.Add("UI/Panels/panelLevelEnd", () => AreaMap.Panel);
        Resources.Add("UI/Panels/panelGameOver", () => RunResult.Panel);
        Resources.Add("UI/Popups/popupOptions", () => OptionSheets.Options);
        Resources.Add("UI/Popups/popupMoreOptions", () => OptionSheets.MoreOptions);
        Resources.Add("UI/Popups/popupCredits", () => Credits.Popup);
        Resources.Add("UI/Popups/popupRanks", () => RankBoard.Popup);
        Resources.Add("UI/Popups/popupRevive", () => SecondChance.Popup);
    }
}
