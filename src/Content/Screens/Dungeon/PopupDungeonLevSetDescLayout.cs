/*
 * Lays out the floor preview as a window with two texts: labelDesc, left empty for the description
 * to be set later, and a fixed prompt to tap, with no button declared.
 */
namespace Tormalyn.Content;

/// <summary>The popup that describes the next floors of the dungeon.</summary>
static class PopupDungeonLevSetDescLayout
{
    public static Node Popup => new Popup("popupDungeonLevSetDesc")
    {
        With<PopupDungeonLevSetDesc>(),
        new Window("containerBG", size: (1340, 1300), title: "PREVIEW", ribbon: "ribbon_purple")
        {
            new BodyText("labelDesc", "", at: (0, 20), size: 54, box: (1120, 940), align: Align.Center),
            new BodyText("labelTap", "Tap to continue", at: (0, -540), size: 48, color: UiColors.Brown),
        },
    };
}
