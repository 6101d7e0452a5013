namespace Tormalyn.Content;

/// <summary>What the popups of the map have in common.</summary>
static class MapPopup
{
    /// <summary>What opens on the map leaves room for the guide below.</summary>
    public const int Height = 1160, CenterY = 320;

    /// <summary>The way back to the map.</summary>
    public static Node CloseButton((float X, float Y) at) => new RoundButton<ButtonClose>("buttonClose", "×", at, sprite: "buttonRed_round");
}
