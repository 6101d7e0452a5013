namespace Tormalyn;

/// A screen, or a part of one, that shows something which a popup may change. It is told whenever a window has closed over it.
public interface IRefreshed
{
    /// Shows the same things anew. It opens nothing, and what the player has chosen stays chosen.
    void Refresh();
}

public static class WindowExtensions
{
    /// Closes the popup that this part lies in, if that is still there.
    public static void ClosePopup(this Component part)
    {
        if (part.Exists()) Game.PopupM.RemovePopup(PopupManager.PopupOf(part.Object));
    }

    /// Tells all parts of a window that are seen and have had their first frame.
    public static void RefreshAll(this SceneObject window)
    {
        foreach (var part in window.All<IRefreshed>().ToArray())
            if (part is Component { IsOnAndStarted: true }) part.Refresh();
    }
}
