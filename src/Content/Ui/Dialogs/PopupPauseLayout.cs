namespace Tormalyn.Content;

/// Two lines over the run that stands still.
static class PopupPauseLayout
{
    public static Node Popup => new Popup("popupPause")
    {
        With<PopupPause>(),
        new Title("labelPause", "PAUSED", at: (0, 90), size: 190, color: Shades.Gold),
        new Title("labelTap", "Tap to continue", at: (0, -90), size: 70),
    };
}
