/*
 * Builds the node tree for short announcements: four Board plates and the cmpTip box, on one
 * sheet. Each root carries the component of the same name, plus a Layer at the depth of the sheet.
 * Board adds that layer in its constructor, while cmpTip is a plain Box and has to list AsOne
 * itself. A new banner made from another node type must do the same.
 */
namespace Tormalyn.Content;

/// What is announced over any screen. Each slides or fades in by itself, from beside the canvas.
static class Banners
{
    /// <summary>
    /// Used only for the text of cmpTextSlideout. The other golden lines take Shades.Gold, so a
    /// change here doesn't reach them.
    /// </summary>
    const int gold = 0xFFC53A;

    /// <summary>
    /// Builds a new tree each time it is read, so a caller that needs the same nodes again has to
    /// keep the result.
    /// </summary>
    public static Node All => new Sheet("panelComponents", Depths.Banners)
    {
        new Board("cmpAchievementUnlocked", at: (0, 676), size: (1240, 300))
        {
            With<CmpAchievementUnlocked>(),
            new Tile("tile", "", at: (-480, 0), size: 210, iconName: "none"),
            new Icon("spriteIcon", "icon_quests", at: (-480, 0), size: 164),
            new Line("labelName", "", at: (-350, 74), size: 60, box: (920, 76), color: Shades.Gold, pivot: Pivot.Left),
            new Line("labelDesc", "", at: (-350, 6), size: 42, box: (920, 52), color: Shades.Cream, pivot: Pivot.Left),
            new Line("labelReward", "", at: (-350, -74), size: 46, box: (700, 58), color: Shades.Green, pivot: Pivot.Left),
            new Image("spriteComplete", "dailyLogin_checkmark", at: (520, -80), size: (110, 110), set: p => p.KeepsShape = true),
        },
        new Board("cmpQuestCompletion", at: (0, 400), size: (1100, 210))
        {
            With<CmpQuestCompletion>(),
            new Icon("spriteIcon", "quest_Icon", at: (-440, 0), size: 150),
            new Line("labelTitle", "Quest complete!", at: (-330, 44), size: 56, color: Shades.Gold, pivot: Pivot.Left),
            new Line("labelDesc", "", at: (-330, -34), size: 44, box: (820, 56), color: Shades.Cream, pivot: Pivot.Left),
        },
        new Board("cmpItemFound", at: (0, 230), size: (620, 190))
        {
            With<CmpItemFound>(),
            new Icon("spriteIcon", "itemIcon_0", at: (-215, 0), size: 140),
            new Line("labelName", "", at: (-120, 0), size: 54, box: (400, 80), color: Shades.Cream, pivot: Pivot.Left),
        },
        new Board("cmpTextSlideout", at: (0, 20), size: (620, 150))
        {
            With<CmpTextSlideout>(),
            new Title("labelText", "", size: 58, box: (560, 90), color: Color.Of(gold)),
        },
        new Box("cmpTip", at: (0, 0), size: (1300, 300))
        {
            With<CmpTip>(),
            AsOne,
            new Image("spriteBG", "popUp_paper_Fancy", size: (1300, 300)),
            new Icon("spriteIcon", "popUp_jebTip", at: (-490, 40), size: 300),
            new Line("labelText", "", at: (80, 0), size: 50, box: (840, 230), align: Align.Left),
            new RoundButton<ButtonOvi>("buttonClose", "×", at: (620, 130), size: 110, look: "buttonRed_round"),
        },
    };

    /// <summary>
    /// Creates a new node for each use, so every banner gets a layer of its own.
    /// </summary>
    static Node AsOne => With<Layer>(l => l.Depth = Depths.Banners);

    /// A dark plate with a golden rim.
    sealed class Board : Image
    {
        /// <summary>
        /// The constructor runs before the collection initializer, so the layer is added ahead of
        /// the children listed in braces.
        /// </summary>
        public Board(string name, (float X, float Y) at, (int Width, int Height) size) : base(name, "notice", at, size) => Add(AsOne);
    }
}
