using Tormalyn;

namespace Tests;

/// <summary>Short cuts that no player has, for what is not the matter of a test.</summary>
static class TestHelper
{
    public static void HealHero() => Game.PlayerM.stamina = Game.PlayerM.GetAttribValue(E.Attribs.MaxHP);

    /// <summary>So that no tip opens over what is looked at.</summary>
    public static void MarkAllTipsSeen() => ZelkUtils.Populate(Game.CurPlayer.tipsSeen, _ => 1);

    /// <summary>Closes them all, or those that lie over one.</summary>
    public static void ClosePopups(string? above = null)
    {
        while (PopupManager.activePopup.Exists() && PopupManager.activePopup.Name != above) Game.PopupM.RemoveActivePopup();
    }
}
