/*
 * Decides which layer may react to Escape: a panel only without a popup or confirmations, a popup
 * only if it is the active one and there are no confirmations, a confirmation only if it is last
 * in the list. With a popup and one confirmation open, just the confirmation gets true. The
 * methods only answer and log, so closing is up to the caller.
 */
namespace Tormalyn;

/// The back key closes the innermost thing that is open, and only that.
public partial class Game
{
    public static bool CanBackOutPanel(SceneObject panel)
    {
        if (!Input.Pressed(Key.Escape)) return false;
        bool isActive = panel.IsActive, isFree = PopupManager.activePopup is null;
        int others = PopupManager.activeOtherUI.Count;
        bool can = isActive && isFree && others == 0;
        Log.Info($"[BackOut] ==> ({can}) CanBackOutPanel {panel.Name} could not back out: activeInHierarchy {isActive} GetActivePopup == Null {isFree} activeConfirmations Count {others}");
        return can;
    }

    public static bool CanBackOutPopup(SceneObject popup)
    {
        if (!Input.Pressed(Key.Escape)) return false;
        bool isActive = popup.IsActive, isTop = popup == PopupManager.activePopup;
        int others = PopupManager.activeOtherUI.Count;
        bool can = isActive && isTop && others == 0;
        Log.Info($"[BackOut] ==> ({can}) CanBackOutPopup {popup.Name} could not back out: activeInHierarchy {isActive} isActive Popup Count {isTop} activeConfirmations Count {others}");
        return can;
    }

    /// For questions and dialogs.
    public static bool CanBackOutOtherUIThing(SceneObject confirmation)
    {
        if (!Input.Pressed(Key.Escape)) return false;
        bool isActive = confirmation.IsActive;
        var others = PopupManager.activeOtherUI;
        // The count is checked first, because others[^1] throws on an empty list. With two
        // entries, only the second gets true.
        bool can = isActive && others.Count > 0 && others[^1] == confirmation;
        Log.Info($"[BackOut] ==> ({can}) CanBackOutConfirmation {confirmation.Name} could not back out: activeInHierarchy {isActive}activeConfirmations Count {others.Count}");
        return can;
    }
}
