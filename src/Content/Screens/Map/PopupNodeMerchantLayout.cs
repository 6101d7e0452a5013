namespace Tormalyn.Content;

/// Somebody along the road who has something to offer. Below him there is room for the note of a find.
static class PopupNodeMerchantLayout
{
    public static Node Popup => new Popup("popupNodeMerchant")
    {
        With<PopupNodeMerchant>(),
        new Box("containerBG", at: (0, 110), size: (1340, 780))
        {
            new Window("board", size: (1340, 780)),
            new Icon("spriteMerchant", "nodeMerchant", at: (0, 500), size: 480),
            Speech.At(at: (0, 115), size: (1140, 420), letters: 70, Speech.Spoken),
            new Button<ButtonOvi>("buttonNo", "NO", at: (-300, -225), size: (520, 170), sprite: "buttonRed", fontSize: 80),
            new Button<ButtonOvi>("buttonYes", "YES", at: (300, -225), size: (520, 170), fontSize: 80),
        },
        MapPopup.Close(at: (630, 470)),
    };
}
