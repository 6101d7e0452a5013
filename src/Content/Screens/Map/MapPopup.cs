namespace Tormalyn.Content;

/// <summary>The size, position and close button shared by the popups of map nodes.</summary>
static class MapPopup
{
    // The popups leave space for tips in the lower part of the screen.
    public const int Height = 1160, CenterY = 320;

    public static Node CloseButton((float X, float Y) at) =>
        new RoundButton<ButtonClose>("buttonClose", "×", at, sprite: "buttonRed_round");
}
