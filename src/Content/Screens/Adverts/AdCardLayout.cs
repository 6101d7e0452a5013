/*
 * Builds the node tree of the card: a window with a framed picture and an enemy in it, two stat
 * boxes on either side, a tip row, and a strip at the bottom for the countdown or the collect
 * button. Several labels and the enemy's sprite start empty, so the tree has to be filled in after
 * it is built. That works by node name, which makes the name strings here part of the contract.
 */
namespace Tormalyn.Content;

/// <summary>The card that is shown in place of an ad: an enemy with four stats, a tip and a countdown.</summary>
static class AdCardLayout
{
    /// <summary>
    /// The picture spans y -55 to 585. The frame, the enemy's feet and the stat boxes move with
    /// imageY, but the name and the tip do not.
    /// </summary>
    const int imageSize = 640, imageY = 265;

    /// <summary>The Y position of the enemy's feet.</summary>
    public const int GroundY = imageY - 215;

    /// <summary>
    /// Builds a new tree on each read. The waiting box and buttonAdvertDone share the spot (0,
    /// -690), so the button starts inactive and the box must be hidden when it appears.
    /// </summary>
    public static Node Popup => new Popup("advertCard", LayerDepths.Interlude, backdrop: UiColors.DarkPurple)
    {
        With<Interlude>(),
        With<AdCard>(),
        LargePopup.TitledWindow("INTERMISSION", "ribbon_purple"),
        new BodyText("labelPlain", "This card stands in for an ad.\nThe game has none, so here is an enemy instead.",
            at: (0, 725), size: 50, box: (1200, 130), color: UiColors.Brown),
        new Image("spriteFrame", "frame_pet", at: (0, imageY), size: (imageSize + 50, imageSize + 50)),
        new Image("spriteArea", "charScreen_area0", at: (0, imageY), size: (imageSize, imageSize)),
        new Node("foe", at: (0, GroundY)) { With<SpriteRenderer>(s => s.Order = LayerDepths.Interlude + 2) },
        StatBox("Health", "pickupHeart", x: -505, y: 176),
        StatBox("Damage", "icon_smallSword", x: -505, y: -176),
        StatBox("Gold", "icon_coin", x: 505, y: 176),
        StatBox("Defeated", "icon_skull", x: 505, y: -176),
        new Title("labelName", "", at: (0, -160), size: 96, box: (1200, 120), color: UiColors.Gold),
        new Row("rowTip", at: (0, -375), size: (LargePopup.InnerWidth, 250))
        {
            new Icon("spriteJeb", "popUp_jebTip", at: (-510, -4), size: 190),
            new BodyText("labelTip", "", at: (-370, 0), size: 56, box: (970, 200), pivot: Pivot.Left),
        },
        new Box("waiting", at: (0, -690))
        {
            new Title("labelCount", "", at: (0, 95), size: 76),
            new ProgressBar("barTime", "gold", at: (0, -15), size: (1000, 90)),
            new BodyText("labelWarning", "Close it early and you get no reward.", at: (0, -115), size: 46,
                color: UiColors.Brown),
        },
        new Button<AdCard.ButtonCloseAd>("buttonAdvertDone", "COLLECT", at: (0, -690), size: (700, 190),
            fontSize: 80, active: false),
        new RoundButton<AdCard.ButtonCloseAd>("buttonAdvertClose", "×", at: (650, 905), sprite: "buttonRed_round"),
    };

    /// <summary>
    /// The name is both the caption and part of the node name: "Health" gives "factHealth", so
    /// rewording a caption also changes the path to its value.
    /// </summary>
    static Node StatBox(string name, string icon, float x, float y) =>
        new Row("fact" + name, at: (x, imageY + y), size: (286, 330))
        {
            new Icon("spriteIcon", icon, at: (0, 82), size: 104),
            new Title("labelValue", "", at: (0, -24), size: 72, box: (240, 90), color: UiColors.Gold),
            new BodyText("labelCaption", name, at: (0, -104), size: 46, color: UiColors.Brown),
        };
}
