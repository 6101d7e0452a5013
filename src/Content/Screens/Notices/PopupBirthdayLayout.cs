namespace Tormalyn.Content;

/// <summary>Three presents on the game's birthday.</summary>
static class PopupBirthdayLayout
{
    const int gift = 360;

    public static Node Popup => new Popup("popupBirthday")
    {
        With<PopupBirthday>(),
        new Window("Main", size: (1380, 1300), title: "HAPPY BIRTHDAY!")
        {
            new BodyText("Desc", "The road to Tormalyn is a year older!\nThese presents are for all of your heroes.", at: (0, 420),
                size: 62, box: (1200, 200), align: Align.Center),
            Each(Enumerable.Range(0, 3).Select(Gift)),
            new Button<ButtonOvi>("buttonOkay", "THANK YOU!", at: (0, -460), size: (700, 180),
                sprite: "buttonFancy", fontSize: 80, label: "labelOkay"),
        },
    };

    static Node Gift(int number) => new Image("Item_" + number, "frame_gear_chosen", at: ((number - 1) * 410, 30), size: (gift, gift))
    {
        new Image("Shine", "fxRays", size: (gift - 40, gift - 40), color: UiColors.Gold) { Showcase.ContinuousRotation() },
        new Icon("icon", $"keyItemIcon_{number + 23}", size: gift - 90),
    };
}
