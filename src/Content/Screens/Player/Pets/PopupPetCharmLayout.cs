namespace Tormalyn.Content;

/// <summary>The popup for buying a charm, or for switching it on and off.</summary>
static class PopupPetCharmLayout
{
    public static Node Popup => new Popup("popupPetCharm")
    {
        With<PopupPetCharm>(),
        // The window is moved up so that its buy button doesn't cover the charms: a double tap on a charm must not buy
        // it.
        new Window("containerBG", size: (1200, 1080), "CHARM", at: (0, 300), ribbon: "ribbon_blue")
        {
            new Image("frameIcon", "panel_sunk", at: (0, 220), size: (400, 380)),
            new Icon("spriteIcon", "", at: (0, 220), size: 300),
            new Image("spriteDescBG", "panel_dark", at: (0, -104), size: (1060, 210)),
            new BodyText("labelDesc", "", at: (0, -104), size: 56, box: (960, 160), color: UiColors.Cream, align: Align.Center),
            new Box("container0", at: (0, -340))
            {
                new CostButton<ButtonBuyCharm>("buttonBuy", "icon_coin", size: (520, 160)),
            },
            new Box("container1", at: (0, -340))
            {
                new Title("labelStatus", "", at: (-250, 8), size: 62, box: (480, 90)),
                new Button<ButtonToggleCharm>("buttonOkay", "SWITCH", at: (270, 0), size: (440, 150)),
            },
            new Box("container2", at: (0, -340))
            {
                new BodyText("label", "", size: 60, box: (1000, 150), color: UiColors.Red, align: Align.Center),
            },
        },
        new CloseButton(at: (560, 800)),
    };
}
