using Tormalyn;

namespace Tests;

/// Short cuts that no player has, for what is not the matter of a test.
static class Helping
{
    public static void Heal() => Game.PlayerM.stamina = Game.PlayerM.GetAttribValue(E.Attribs.MaxHP);

    /// So that no tip opens over what is looked at.
    public static void KnowAllTips() => ZelkUtils.Populate(Game.CurPlayer.tipsSeen, _ => 1);

    /// Closes them all, or those that lie over one.
    public static void ClosePopups(string? over = null)
    {
        while (PopupManager.activePopup.Exists() && PopupManager.activePopup.Name != over) Game.PopupM.RemoveActivePopup();
    }
}
