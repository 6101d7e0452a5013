/*
 * Lays out a page of the story as a sheet of paper with an icon near its top and a typewriter
 * text, whose box leaves 100 units of paper free on the left and right.
 */
namespace Tormalyn.Content;

/// <summary>The popup with a part of the story, written on paper.</summary>
static class PopupNodeStoryLayout
{
    public static Node Popup => new Popup("popupNodeStory")
    {
        With<PopupNodeStory>(),
        new Box("containerBG", size: (1340, 1240))
        {
            new Image("spriteBG", "popUp_paper_Fancy", size: (1340, 1240)),
            new Icon("spriteIcon", "nodeCamp", at: (0, 700), size: 340),
            TypewriterText.Create(
                at: (0, 20), size: (1140, 940), fontSize: 66, TypewriterText.ReadingSpeed, Align.Left),
        },
        MapPopup.CloseButton(at: (630, 590)),
    };
}
