using Tormalyn;

namespace Simulation;

/// <summary>Changes the game in ways that players can't, to skip steps that a test isn't about.</summary>
static class TestHelper
{
    public static void HealHero() => Game.PlayerM.stamina = Game.PlayerM.GetAttribValue(E.Attribs.MaxHP);

    /// <summary>Keeps the game from showing tips, which would open in front of the screen that is tested.</summary>
    public static void MarkAllTipsSeen() => ZelkUtils.Populate(Game.CurPlayer.tipsSeen, _ => 1);

    /// <summary>
    /// Closes all popups, or only those in front of the popup with the name <paramref name="above"/>.
    /// </summary>
    public static void ClosePopups(string? above = null)
    {
        while (PopupManager.activePopup.Exists() && PopupManager.activePopup.Name != above)
        {
            Game.PopupM.RemoveActivePopup();
        }
    }
}
