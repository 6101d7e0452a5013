namespace Tormalyn;

/// <summary>Decides which panel, popup or dialog the back key closes. Only the frontmost one closes.</summary>
static class BackKey
{
    public static bool CanBackOutPanel(SceneObject panel) => CanBackOut(panel, nameof(CanBackOutPanel));
    public static bool CanBackOutPopup(SceneObject popup) => CanBackOut(popup, nameof(CanBackOutPopup));

    /// <summary>
    /// True if the player has pressed the back key, and it should close this question or dialog.
    /// </summary>
    public static bool CanBackOutOtherUIThing(SceneObject confirmation) =>
        CanBackOut(confirmation, "CanBackOutConfirmation");

    static bool CanBackOut(SceneObject screen, string caller)
    {
        if (!Input.WasPressed(Key.Escape)) return false;

        bool canBackOut = screen.IsActive && PopupManager.AcceptsInput(screen);
        LogResult(canBackOut, screen, caller);
        return canBackOut;
    }

    /// <summary>
    /// Logs whether the screen will close, and why. The result is the "True" or "False" in parentheses. The words
    /// "could not back out" are part of every message.
    /// </summary>
    static void LogResult(bool canBackOut, SceneObject screen, string caller)
    {
        string popupDetails = caller switch
        {
            nameof(CanBackOutPanel) => $" GetActivePopup == Null {PopupManager.activePopup is null} ",
            nameof(CanBackOutPopup) =>
                $" isActive Popup Count {PopupManager.GetContainingPopup(screen) == PopupManager.activePopup} ",
            _ => "",
        };

        Log.Info($"[BackOut] ==> ({canBackOut}) {caller} {screen.Name} could not back out: "
            + $"activeInHierarchy {screen.IsActive}{popupDetails}"
            + $"activeConfirmations Count {PopupManager.activeOtherUI.Count}");
    }
}
