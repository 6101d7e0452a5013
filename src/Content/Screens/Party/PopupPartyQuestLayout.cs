/*
 * Builds the popup for a running party quest: the time, a panel describing the quest, and two
 * progress sections made by Progress. The section for everybody is named Bar2 and stands above the
 * player's own, which is Bar1, so the numbers don't follow the order on screen. Progress returns a
 * flat list, so its nodes become direct children of the window, told apart by the name prefix.
 */
namespace Tormalyn.Content;

/// <summary>The current party quest, with the progress of all players together and the player's own progress.</summary>
static class PopupPartyQuestLayout
{
    /// <summary>
    /// The panels and rows are 1270 wide, which leaves (1400 - 1270) / 2 = 65 units at either side
    /// of the window.
    /// </summary>
    const int width = 1400;

    /// <summary>
    /// Since Progress adds no parent for its nodes, its y is added to each position; moving a
    /// section means changing y alone. Rows are 380 high, so the upper one covers 280 to -100 and
    /// the lower one -130 to -510, with 30 units between them. Texts such as the time and the
    /// quest's name start empty, and the tiers and pouches given here are starting values.
    /// </summary>
    public static Node Popup => new Popup("popupPartyQuest")
    {
        With<PopupPartyQuest>(),
        new Window("Main", size: (width, 1680), title: "PARTY QUEST", ribbon: "ribbon_blue")
        {
            new Title("Time", "", at: (0, 690), size: 56, box: (1100, 72)),
            new Image("Desc", "panel_dark", at: (0, 470), size: (1270, 300)),
            new Image("Desc_Frame", "frame_gear", at: (-490, 470), size: (230, 230)),
            new Icon("Desc_iconType", "PQ_IconType_Dist", at: (-490, 470), size: 170),
            new BodyText("Desc_Name", "", at: (-345, 550), size: 66, box: (940, 84), color: UiColors.Gold,
                pivot: Pivot.Left),
            new BodyText("Desc_Label", "", at: (-345, 430), size: 48, box: (940, 130), color: Color.White,
                pivot: Pivot.Left, align: Align.Left),
            Each(Progress("Bar2", "EVERYBODY", "Epic Pouch", "icon_Sack_3", y: 90)),
            Each(Progress("Bar1", "YOU", "Tier 1", "icon_Sack_0", y: -320)),
            new BodyText("Prizes", "Pouches are handed out when the time is up.", at: (0, -560), size: 46,
                color: UiColors.Brown),
            new Button<ButtonOvi>("Okay", "OKAY", at: (0, -690), size: (520, 160), fontSize: 72, label: "Okay_label"),
        },
    };

    /// <summary>A row with a progress bar and the reward pouch for it.</summary>
    static IEnumerable<Node> Progress(string name, string title, string tier, string prize, int y) =>
    [
        new Row(name, at: (0, y), size: (1270, 380)),
        new Title(name + "_Title", title, at: (-590, y + 120), size: 60, pivot: Pivot.Left),
        new Title(name + "_TitleTier", tier, at: (290, y + 120), size: 54, box: (420, 70), color: UiColors.Gold,
            pivot: Pivot.Right),
        new Image(name + "_Bg", "bar_frame", at: (-150, y), size: (880, 96)),
        new Image(name + "_Fill", "bar_fill_plain", at: (-150, y), size: (852, 68)),
        new Title(name + "_Label", "", at: (-150, y - 110), size: 52, box: (860, 66)),
        new Image(name + "_TierButton", "frame_gear_chosen", at: (465, y), size: (270, 270))
        {
            With<TouchArea>(),
            With<ButtonOvi>(b => b.hasOver = false),
            new Icon("sign", "questionMark", at: (98, 98), size: 74, depth: 2),
        },
        new Icon(name + "_TierSprite", prize, at: (465, y), size: 200, depth: 1),
    ];
}
