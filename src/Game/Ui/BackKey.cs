namespace Tormalyn;

/// <summary>Decides which panel, popup or dialog the back key closes. Only the frontmost one closes.</summary>
static class BackKey
{
    public static bool CanBackOutPanel(SceneObject panel) => CanBackOut(panel, nameof(CanBackOutPanel));
    public static bool CanBackOutPopup(SceneObject popup) => CanBackOut(popup, nameof(CanBackOutPopup));

    /// <summary>For dialogs and yes/no questions, which lie above all popups.</summary>
    public static bool CanBackOutOtherUIThing(SceneObject confirmation) => CanBackOut(confirmation, "CanBackOutConfirmation");

    static bool CanBackOut(SceneObject window, string kind)
    {
        if (!Input.WasPressed(Key.Escape)) return false;

        bool can = window.IsActive && PopupManager.AcceptsInput(window);
        string popups = kind switch
        {
            nameof(CanBackOutPanel) => $" GetActivePopup == Null {PopupManager.activePopup is null} ",
            nameof(CanBackOutPopup) => $" isActive Popup Count {PopupManager.GetContainingPopup(window) == PopupManager.activePopup} ",
            _ => "",
        };
        Log.Info($"[BackOut] ==> ({can}) {kind} {window.Name} could not back out: activeInHierarchy {window.IsActive}"
            + $"{popups}activeConfirmations Count {PopupManager.activeOtherUI.Count}");
        return can;
    }
}
