namespace Tormalyn.Content;

/// <summary>
/// The popup of a merchant on the map. Leaves space for the banner with a found item in the lower part of the screen.
/// </summary>
static class PopupNodeMerchantLayout
{
    public static Node Popup => new Popup("popupNodeMerchant")
    {
        With<PopupNodeMerchant>(),
        new Box("containerBG", at: (0, 110), size: (1340, 780))
        {
            new Window("board", size: (1340, 780)),
            new Icon("spriteMerchant", "nodeMerchant", at: (0, 500), size: 480),
            TypewriterText.Create(at: (0, 115), size: (1140, 420), fontSize: 70, TypewriterText.SpeakingSpeed),
            new Button<ButtonOvi>("buttonNo", "NO", at: (-300, -225), size: (520, 170), sprite: "buttonRed", fontSize: 80),
            new Button<ButtonOvi>("buttonYes", "YES", at: (300, -225), size: (520, 170), fontSize: 80),
        },
        MapPopup.CloseButton(at: (630, 470)),
    };
}
