namespace Tormalyn.Content;

/// <summary>A cell in an inventory or a shop. The border inside its frame is tinted to show the item's state.</summary>
static class ItemCell
{
    public const int Size = 240;

    /// <summary>
    /// The frame of a cell. The image with the name <paramref name="tintedName"/> is the border that is tinted.
    /// </summary>
    public static Node TintedFrame(int size, string tintedName) => Node.Each(
    [
        new Image("spriteWood", "frame_gear", size: (size, size)),
        new Image(tintedName, "frame_pet_upgrade_fill_white", size: (size - 34, size - 34)),
        new Image("spriteBoard", "frame_pet_upgrade_fill_white", size: (size - 50, size - 50), color: Color.FromRgb(0xF0D39B)),
    ]);
}
