namespace Tormalyn.Content;

/// <summary>A cell of a bag or a shelf. The line within its frame takes on the color that tells what it is.</summary>
static class ItemCell
{
    public const int Size = 240;

    public static Node TintedFrame(int size, string tintedName) => Node.Each(
    [
        new Image("spriteWood", "frame_gear", size: (size, size)),
        new Image(tintedName, "frame_pet_upgrade_fill_white", size: (size - 34, size - 34)),
        new Image("spriteBoard", "frame_pet_upgrade_fill_white", size: (size - 50, size - 50), color: Color.FromRgb(0xF0D39B)),
    ]);
}
