/*
 * Lays out the question that comes before a new start as a legend: an icon over turning rays, a
 * text on what is won and lost, and a button to agree.
 */
namespace Tormalyn.Content;

/// <summary>Explains what the hero gains and loses if he starts over as a legend.</summary>
static class PopupLegendLayout
{
    /// <summary>
    /// The description is a template. Keep [value1], the legend level, and [value], the perk
    /// points, exactly as they are, since they are there to be replaced. The mark [FF7CFF] starts a
    /// colour and [-] ends it, so each pair must stay complete.
    /// </summary>
    public static Node Popup => new Popup("popupLegend")
    {
        With<PopupLegend>(),
        new Window("containerBG", size: (1240, 1120), "BECOME A LEGEND", frame: "popUp_frame_epic", ribbon: "ribbon_purple")
        {
            new Icon("spriteRays", "fxRays", at: (0, 250), size: 460, color: UiColors.Gold, alpha: 0.7f)
            {
                Showcase.ContinuousRotation(),
            },
            new Icon("spriteIcon", "icon_legend", at: (0, 250), size: 330),
            new Image("spriteDescBG", "panel_dark", at: (0, -120), size: (1100, 330)),
            new BodyText("labelDesc",
                "Start over as [FF7CFF]Legend [value1][-] and earn [FF7CFF][value][-] Perk Points and a permanent bonus! You lose your level, gold, skills, spells, items, pets, map and most gear.",
                at: (0, -120), size: 54, box: (1020, 280), color: UiColors.Cream, align: Align.Center),
            new Button<ButtonOvi>("buttonYes", "LEGEND", at: (0, -400), size: (560, 170), sprite: "buttonFancy", fontSize: 76),
        },
        new CloseButton(at: (580, 520)),
    };
}
