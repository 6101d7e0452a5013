namespace Tormalyn.Content;

/// <summary>
/// The tile for an item in a shop. <typeparamref name="TIcon"/> shows the item, and <typeparamref name="TButton"/>
/// handles taps on the tile.
/// </summary>
class ShopTile<TIcon, TButton> : Box where TIcon : Component, new() where TButton : ButtonOvi, new()
{
    public const int Size = 240;

    /// <summary>
    /// Creates a tile. The given children are drawn above the background, and below the lock and the other symbols that
    /// all tiles have.
    /// </summary>
    public ShopTile(string name, IEnumerable<Node> children) : base(name, size: (Size, Size))
    {
        Add(new Image("spriteFrame", "panel_dark", at: (0, -7), size: (Size, Size)));
        Add(new Image("spriteBoard", "frame_gear", size: (Size, Size)));
        Add(new Image("spriteSelected", "frame_gear_chosen", size: (Size, Size), active: false));
        Add(Each(children));
        Add(new Icon("spriteLock", "icon_lock", at: (66, -60), size: 92, active: false));
        Add(new Icon("spriteEquipped", "checkbox_mark", at: (74, 74), size: 84, active: false));
        Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", size: (Size - 40, Size - 40), alpha: 0));
        Add(new Image("buttonSelect", "", size: (Size, Size))
        {
            With<TouchArea>(),
            With<TButton>(button => button.popParentOnClick = true),
        });
        Add(With<TIcon>());
    }
}
