namespace Tormalyn.Content;

/// Somebody along the road who has something to offer.
static class PopupNodeMerchantLayout
{
    public static Node Popup => new Popup("popupNodeMerchant")
    {
        With<PopupNodeMerchant>(),
        new Box("containerBG", size: (1340, 900))
        {
            new Window("board", size: (1340, 900)),
            new Icon("spriteMerchant", "nodeMerchant", at: (0, 560), size: 480),
            Speech.At(at: (0, 110), size: (1140, 420), letters: 70, Speech.Spoken),
            new Button<ButtonOvi>("buttonNo", "NO", at: (-300, -280), size: (520, 170), look: "buttonRed", letters: 80),
            new Button<ButtonOvi>("buttonYes", "YES", at: (300, -280), size: (520, 170), letters: 80),
        },
        MapPopup.Close(at: (630, 420)),
    };
}
