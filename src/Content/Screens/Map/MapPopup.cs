namespace Tormalyn.Content;

/// What the popups of the map have in common.
static class MapPopup
{
    /// What opens on the map leaves room for the guide below.
    public const int Height = 1160, CenterY = 320;

    /// The way back to the map.
    public static Node CloseButton((float X, float Y) at) => new RoundButton<ButtonClose>("buttonClose", "×", at, sprite: "buttonRed_round");
}
