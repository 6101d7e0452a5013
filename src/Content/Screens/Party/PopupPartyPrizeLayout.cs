/*
 * Builds the results popup for a party quest, with three personal pouches in the upper half and
 * one shared pouch below. Pouch makes all four, and its number decides the node names, the sack
 * icon and the frame. Each pouch is created with its lock, and the progress labels start empty, so
 * the tree alone doesn't show a result; the nodes have to be updated by name.
 */
namespace Tormalyn.Content;

/// <summary>The results of a party quest. Reward pouches that the player hasn't won have a lock.</summary>
static class PopupPartyPrizeLayout
{
    const int width = 1400;

    /// <summary>
    /// The personal pouches 1 to 3 get x = (i - 2) * 400, which is -400, 0 and 400.
    /// </summary>
    public static Node Popup => new Popup("popupPartyPrize")
    {
        With<PopupPartyPrize>(),
        new Window("Main", size: (width, 1720), title: "THE QUEST IS OVER!", ribbon: "ribbon_purple")
        {
            new BodyText("Desc", "Pouches without a lock are in your Inventory.", at: (0, 710), size: 54, box: (1200, 72))
            {
                With<AlphaTween>(t =>
                {
                    // Starts the text invisible and fades it in. Only the start value is set here,
                    // so the end value is the tween's default.
                    t.From = 0;
                    t.Duration = 0.6f;
                }),
            },
            new Title("PersonalTitle", "YOU", at: (0, 610), size: 64, color: UiColors.Gold),
            new Image("PersonalDim", "panel_dark", at: (0, 320), size: (1270, 490)),
            Each(Enumerable.Range(1, 3).Select(i => Pouch(i, at: ((i - 2) * 400, 420)))),
            new Image("PersonalProgress_Bg", "bar_frame", at: (0, 215), size: (1100, 92)),
            new Image("PersonalProgress_Fill", "bar_fill_plain", at: (0, 215), size: (1072, 64)),
            new Title("PersonalProgress_Label", "", at: (0, 128), size: 50, box: (1180, 64)),
            new Title("PartyTitle", "EVERYBODY", at: (0, 20), size: 64, color: UiColors.Gold),
            new Image("PartyDim", "panel_dark", at: (0, -275), size: (1270, 500)),
            Pouch(4, at: (0, -165), extraChildren:
            [
                new Image("Item4_BarBg", "bar_frame", at: (0, -205), size: (1100, 92)),
                new Image("Item4_BarFill", "bar_fill_plain", at: (0, -205), size: (1072, 64)),
                new Title("Item4_BarLabel", "", at: (0, -292), size: 50, box: (1180, 64)),
            ]),
            new Button<ButtonOvi>("Okay", "OKAY", at: (0, -690), size: (520, 160), fontSize: 72, label: "Okay_label"),
        },
    };

    /// <summary>
    /// Node names count from 1 but sack icons from 0, so pouch 4 is "Item4" with icon_Sack_3. Extra
    /// children are placed relative to the pouch: the shared bar at -205 ends up at -165 - 205 =
    /// -370 in the window. Without extra children an empty list is used.
    /// </summary>
    static Node Pouch(int number, (float X, float Y) at, IEnumerable<Node>? extraChildren = null) =>
        new Box("Item" + number, at)
        {
            new Image($"Item{number}_Frame", number == 4 ? "frame_gear_legend" : "frame_gear", size: (240, 240)),
            new Icon($"Item{number}_Icon", $"icon_Sack_{number - 1}", size: 184),
            new Icon($"Item{number}_Lock", "icon_lock", at: (74, -66), size: 110, depth: 1),
            Node.Each(extraChildren ?? []),
        };
}
