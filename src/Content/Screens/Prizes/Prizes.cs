namespace Tormalyn.Content;

/// Where the hero is given something.
static class Prizes
{
    public static void Register()
    {
        Resources.Add("UI/Popups/popupLootOpen", () => ChestOpening.Popup);
    }
}
