/*
 * Lays out a dark board with a tile on the left and the name, level, description and next-level
 * text beside it, all added in the constructor with empty texts to be filled in later.
 */
namespace Tormalyn.Content;

/// A dark board for the one that is chosen: its picture, its name and what it does.
class BookCard : Box
{
    public const int Text = -290, Right = 606;

    public BookCard(string name, int height) : base(name, size: (Books.Inner, height))
    {
        // Positions count from the centre, so top is the upper edge. The rows keep their distance
        // from it at any height: 470 puts the tile at 45.
        float top = height / 2f;
        Add(new Image("spriteBG", "panel_dark", size: (Books.Inner, height)));
        Add(new Tile("tile", "", at: (-470, top - 190), size: 300));
        Add(new Title("labelName", "", at: (Text, top - 80), size: 70, box: (600, 90), color: UiColors.Gold, pivot: Pivot.Left));
        Add(new Title("labelLevel", "", at: (Right, top - 80), size: 48, box: (290, 70), pivot: Pivot.Right));
        Add(new BodyText("labelDesc", "", at: (Text, top - 130), size: 48, box: (Right - Text, 120),
            color: UiColors.Cream, pivot: Pivot.TopLeft));
        Add(new BodyText("labelNextTitle", "Next:", at: (Text, top - 278), size: 46, color: UiColors.Gold, pivot: Pivot.Left));
        Add(new BodyText("labelNext", "", at: (Text + 140, top - 278), size: 46, box: (750, 60), color: UiColors.Cream, pivot: Pivot.Left));
    }
}
