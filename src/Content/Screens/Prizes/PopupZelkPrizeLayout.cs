/*
 * Builds a prize popup with a title, a subtitle and two boxes, Currency and Item, that share the
 * space over the rays. The layout leaves both boxes active and their contents empty, so the choice
 * between them falls to the code that fills the popup. Unlike popupPrize, its nodes carry the box
 * as a prefix, as in Item_Icon, which keeps the names distinct.
 */
namespace Tormalyn.Content;

/// <summary>The popup that shows a prize: an amount of a currency, or a number of items.</summary>
static class PopupZelkPrizeLayout
{
    /// <summary>
    /// Okay is a plain ButtonOvi that gets no action here, whereas popupPrize uses a
    /// ButtonClosePopup.
    /// </summary>
    public static Node Popup => new Popup("popupZelkPrize")
    {
        With<PopupZelkPrize>(),
        new Window("Main", size: (1160, 1180), frame: "popUp_frame_epic")
        {
            new Image("spriteRibbon", "ribbon_purple", at: (0, 580), size: (980, 140)),
            new Title("Title", "", at: (0, 587), size: 84, box: (640, 110), color: UiColors.Gold),
            new BodyText("SubTitle", "", at: (0, 400), size: 56, box: (1000, 80)),
            new Image("spriteRays", "fxRays", at: (0, 120), size: (620, 620), color: UiColors.Gold, alpha: 0.8f)
            {
                Showcase.ContinuousRotation(secondsPerTurn: 14),
            },
            new Box("Currency")
            {
                new Icon("Currency_Icon", "", at: (0, 120), size: 300),
                new Title("Currency_Amount", "", at: (0, -170), size: 130, box: (1000, 160), color: UiColors.Gold),
            },
            new Box("Item")
            {
                new Image("Item_Frame", "frame_gear_chosen", at: (0, 130), size: (340, 340)),
                new Icon("Item_Icon", "", at: (0, 130), size: 256),
                new Title("Item_Amount", "", at: (150, 0), size: 90, color: UiColors.Gold),
                new BodyText("Item_Name", "", at: (0, -115), size: 66, box: (1000, 84)),
                new BodyText("Item_Desc", "", at: (0, -225), size: 46, box: (980, 120), color: UiColors.Brown,
                    align: Align.Center),
            },
            new Button<ButtonOvi>("Okay", "OKAY", at: (0, -430), size: (500, 160), fontSize: 72, label: "Okay_Label"),
        },
    };
}
