namespace Tormalyn.Content;

/// <summary>The popup in which the merchant shows a message, on a scroll in front of him.</summary>
static class PopupSquireLayout
{
    public static Node Popup => new Popup("popupSquire")
    {
        With<PopupSquire>(),
        new Icon("Merchant", "merchant", at: (-60, 330), size: 900),
        new Image("SlideOutStory", "popUp_paper_Fancy", at: (0, -350), size: (1340, 700))
        {
            new BodyText("Story", "", at: (0, 90), size: 76, box: (1140, 400), align: Align.Center) { With<Typewriter>() },
            new Button<ButtonOvi>("Close", "OKAY", at: (0, -240), size: (460, 150), fontSize: 68),
        },
    };
}
