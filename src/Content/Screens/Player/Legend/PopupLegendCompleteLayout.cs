/*
 * Lays out the popup shown for a new legend level, with the banner and level above, a description,
 * and an offer to double the perk points below. The offer and its empty counterpart share one
 * place. A cover and a flash image come last and start out unseen, ready for the popup's component
 * to use.
 */
namespace Tormalyn.Content;

/// <summary>Congratulates the hero on a new legend level, and offers to double his perk points.</summary>
static class PopupLegendCompleteLayout
{
    /// <summary>
    /// Only containerNoSpecial starts inactive, so the offer shows unless it is switched off.
    /// ClickShieldActive is larger than the window and has a touch area, so once active it covers
    /// the buttons, the close button included. The flash starts at alpha 0 and stays 46 inside each
    /// window edge.
    /// </summary>
    public static Node Popup => new Popup("popupLegendComplete")
    {
        With<PopupLegendComplete>(),
        new Window("containerBG", size: (1300, 1500), "LEGEND!", frame: "popUp_frame_epic", ribbon: "ribbon_purple")
        {
            new Icon("spriteRays", "fxRays", at: (0, 390), size: 620, color: UiColors.Gold, alpha: 0.7f)
            {
                Showcase.ContinuousRotation(),
            },
            new Icon("spriteIcon", "legendBanner_0", at: (0, 390), size: 440),
            new Title("labelLevel", "", at: (0, 400), size: 150),
            new Image("spriteDescBG", "panel_dark", at: (0, 40), size: (1140, 210)),
            new BodyText("labelDesc", "", at: (0, 40), size: 56, box: (1040, 160), color: UiColors.Cream, align: Align.Center),
            new Box("containerSpecial", at: (0, -340))
            {
                new Image("spriteBG", "panel_dark", size: (1140, 460)),
                new BodyText("labelBonusDesc", "", at: (0, 104), size: 56, box: (1020, 160), color: UiColors.Cream, align: Align.Center),
                new Button<ButtonPurchasePerks>("buttonYes", "DOUBLE", at: (0, -96), size: (520, 170), icon: "icon_perkPoint", fontSize: 70),
            },
            new Box("containerNoSpecial", at: (0, -340), active: false),
        },
        new CloseButton(at: (610, 710)),
        new Image("ClickShieldActive", "white", size: (1600, 2100), color: UiColors.Backdrop, active: false)
        {
            With<TouchArea>(),
        },
        new Image("spriteFlash", "white", size: (1208, 1408), alpha: 0),
    };
}
