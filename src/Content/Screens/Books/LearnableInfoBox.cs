/*
 * Lays out the picture tile and texts that the skill and spell popups share. Both popups create it
 * with their own height and then add their own button and labels, for which they reuse the text
 * edges defined here.
 */
namespace Tormalyn.Content;

/// <summary>A dark box that describes the selected skill or spell.</summary>
class LearnableInfoBox : Box
{
    /// <summary>
    /// The left and right edges of the text column, measured from the centre of the box.
    /// </summary>
    public const int TextLeft = -290, TextRight = 606;

    public LearnableInfoBox(string name, int height) : base(name, size: (LargePopup.InnerWidth, height))
    {
        // Rows hang from the upper edge, so extra height adds room at the bottom.
        float top = height / 2f;
        Add(new Image("spriteBG", "panel_dark", size: (LargePopup.InnerWidth, height)));
        Add(new Tile("tile", "", at: (-470, top - 190), size: 300));
        Add(new Title("labelName", "", at: (TextLeft, top - 80), size: 70, box: (600, 90), color: UiColors.Gold,
            pivot: Pivot.Left));
        Add(new Title("labelLevel", "", at: (TextRight, top - 80), size: 48, box: (290, 70), pivot: Pivot.Right));
        Add(new BodyText("labelDesc", "", at: (TextLeft, top - 130), size: 48, box: (TextRight - TextLeft, 120),
            color: UiColors.Cream, pivot: Pivot.TopLeft));
        Add(new BodyText("labelNextTitle", "Next:", at: (TextLeft, top - 278), size: 46, color: UiColors.Gold,
            pivot: Pivot.Left));
        Add(new BodyText("labelNext", "", at: (TextLeft + 140, top - 278), size: 46, box: (750, 60),
            color: UiColors.Cream, pivot: Pivot.Left));
    }
}
