namespace Tormalyn.Content;

/// <summary>The popup that is shown while a run is paused.</summary>
static class PopupPauseLayout
{
    public static Node Popup => new Popup("popupPause")
    {
        With<PopupPause>(),
        new Title("labelPause", "PAUSED", at: (0, 90), size: 190, color: UiColors.Gold),
        new Title("labelTap", "Tap to continue", at: (0, -90), size: 70),
    };
}
