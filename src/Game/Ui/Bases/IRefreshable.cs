namespace Tormalyn;

/// <summary>
/// A screen, or a component of one, that has to be refreshed after a popup was closed, because the popup may have
/// changed the values shown.
/// </summary>
public interface IRefreshable
{
    /// <summary>Updates the displayed values. Must not open popups or change what the player has selected.</summary>
    void Refresh();
}

public static class ScreenExtensions
{
    /// <summary>
    /// Closes the popup that contains this component. Does nothing if the component is already destroyed.
    /// </summary>
    public static void ClosePopup(this Component component)
    {
        if (component.Exists()) Game.PopupM.RemovePopup(PopupManager.GetContainingPopup(component.Object));
    }

    /// <summary>
    /// Refreshes all <see cref="IRefreshable"/> components of the screen that are active and have been started.
    /// </summary>
    public static void RefreshComponents(this SceneObject screen)
    {
        foreach (var component in screen.All<IRefreshable>().ToArray())
        {
            if (component is Component { IsOnAndStarted: true }) component.Refresh();
        }
    }
}
