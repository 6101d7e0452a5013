namespace Tormalyn.Content;

/// <summary>The popup with a prize from the daily dungeon and the progress towards the final prize.</summary>
static class PopupDungeonRewardLayout
{
    public static Node Popup => new Popup("popupDungeonReward")
    {
        With<PopupDungeonReward>(),

        // This popup can open in front of the one with the dungeon's entrance. The OKAY button must not cover the ENTER
        // button there, since a double tap on OKAY could then spend gold by accident.
        new Window("container", size: (1240, 1560), at: (0, 155), frame: "popUp_frame_epic")
        {
            new Image("header", "ribbon_purple", at: (0, 770), size: (1080, 140))
            {
                new Title("labelHeader", "New Prize!", at: (0, 7), size: 80, box: (740, 110), color: UiColors.Gold),
            },
            new BodyText("labelItemName", "", at: (0, 590), size: 72, box: (1080, 90)),
            new Box("parentItem", at: (0, 240))
            {
                new Image("spriteRays", "fxRays", size: (680, 680), color: UiColors.Gold, alpha: 0.8f)
                {
                    Showcase.ContinuousRotation(secondsPerTurn: 14),
                },
                new Icon("spriteItem", "", size: 380),
                new BodyText("labelReward", "", at: (0, -340), size: 62, box: (1100, 190), align: Align.Center),
                new BodyText("labelAccessoryDesc", "", at: (0, -340), size: 56, box: (1060, 170), align: Align.Center),
            },
            new Box("parentProgressBar", at: (0, -280))
            {
                new Image("frame", "bar_frame", size: (1000, 96)),
                new Image("spriteBar", "bar_fill_gold", size: (972, 68)),
                new Title("labelProgress", "", size: 56, box: (800, 70)),
            },
            new BodyText("labelItemStatus", "", at: (0, -410), size: 50, box: (1100, 80)),
            new Button<ButtonClosePopup>("buttonOkay", "OKAY", at: (0, -600), size: (520, 160), fontSize: 72, label: "labelOkay"),
        },
    };
}
