namespace Tormalyn.Content;

/// <summary>The size, position and close button that the popups of map nodes have in common.</summary>
static class MapPopup
{
    // The popups leave the lower part of the screen free for tips.
    public const int Height = 1160, CenterY = 320;

    public static Node CloseButton((float X, float Y) at) =>
        new RoundButton<ButtonClose>("buttonClose", "×", at, sprite: "buttonRed_round");
}
