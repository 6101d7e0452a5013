/*
 * Builds the popup that advertises the VIP membership, using the same privilege rows and terms as
 * the premium shop.
 */
namespace Tormalyn.Content;

/// <summary>The list of VIP privileges, with a button to become a VIP.</summary>
static class PopupVIPLayout
{
    /// <summary>
    /// The five rows are 164 apart, so they run from 290 down to -366, and the terms at -490 and
    /// the button at -642 follow below. Another row in Privileges would cover the terms.
    /// </summary>
    public static Node Popup => new Popup("popupVIP")
    {
        With<PopupVIP>(),
        new Window("Main", size: (1420, 1620), frame: "popUp_frame_epic")
        {
            new Image("spriteRays", "fxRays", at: (0, 550), size: (560, 560), color: UiColors.Gold, alpha: 0.8f)
            {
                Showcase.ContinuousRotation(),
            },
            new Image("spriteRibbon", "ribbon_purple", at: (0, 800), size: (1100, 150)),
            new Title("labelTitle", "BECOME A VIP!", at: (0, 808), size: 92, box: (770, 120), color: UiColors.Gold),
            new Icon("spriteIcon", "icon_legend", at: (0, 550), size: 330),
            new("grid") { Privileges.Rows(firstRowY: 290) },
            Privileges.Terms(y: -490),
            new Button<ButtonOvi>("tryButton", "BECOME A VIP", at: (0, -642), size: (760, 180), sprite: "buttonFancy", fontSize: 84),
            new RoundButton<ButtonOvi>("closeButton", "×", at: (680, 790), sprite: "buttonRed_round"),
        },
    };
}
