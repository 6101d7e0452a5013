namespace Tormalyn;

/// <summary>
/// A screen, or a part of one, that shows something which a popup may change. It is told whenever a window has closed
/// over it.
/// </summary>
public interface IRefreshable
{
    /// <summary>Shows the same things anew. It opens nothing, and what the player has chosen stays chosen.</summary>
    void Refresh();
}

public static class ScreenExtensions
{
    /// <summary>Closes the popup that this part lies in, if that is still there.</summary>
    public static void ClosePopup(this Component component)
    {
        if (component.Exists()) Game.PopupM.RemovePopup(PopupManager.GetContainingPopup(component.Object));
    }

    /// <summary>Tells all parts of a window that are seen and have had their first frame.</summary>
    public static void RefreshComponents(this SceneObject screen)
    {
        foreach (var part in screen.All<IRefreshable>().ToArray())
            if (part is Component { IsOnAndStarted: true }) part.Refresh();
    }
}
