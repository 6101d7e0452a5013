namespace Tormalyn.Content;

/// Takes a price, or stands for what else can be done with a good. It gleams while the hero can pay.
class PriceKey<T> : Image where T : PriceButton, new()
{
    public PriceKey(string name, (float X, float Y) at, (int Width, int Height) size, Action<T>? set = null) : base(name, "buttonPlain", at, size)
    {
        const int lift = 8, margin = 40;
        int coin = size.Height / 2, room = size.Width - 2 * margin;
        Add(With<TouchArea>());
        Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", at: (0, lift), size: (size.Width - 22, size.Height - 36), depth: 1, alpha: 0)
        {
            With<AlphaTween>(t => (t.From, t.To, t.Duration, t.Style) = (0, 0.6f, 0.7f, Style.PingPong)),
        });
        Add(new Icon("spriteGoldIcon", "icon_coin", at: (margin + coin / 2f - size.Width / 2f, lift), size: coin, depth: 2));
        Add(new Title("labelCost", "", at: ((coin + 12) / 2f, lift), box: (room - coin - 12, size.Height - 60), depth: 2));
        Add(new Title("labelEquip", "", at: (0, lift), box: (room, size.Height - 60), depth: 2));
        Add(With<T>(button =>
        {
            button.buttonClickIndex = 0;
            set?.Invoke(button);
        }));
    }
}

/// A cell of a bag or a shelf. The line within its frame takes on the colour that tells what it is.
static class Cell
{
    public const int Size = 240;

    public static Node Tinted(int size, string line) => Node.Each(
    [
        new Image("spriteWood", "frame_gear", size: (size, size)),
        new Image(line, "frame_pet_upgrade_fill_white", size: (size - 34, size - 34)),
        new Image("spriteBoard", "frame_pet_upgrade_fill_white", size: (size - 50, size - 50), color: Color.Of(0xF0D39B)),
    ]);

    public static Node Template => new Box("cmpUseInvItem", size: (Size, Size))
    {
        Tinted(Size, "Frame"),
        new Icon("InnerFrame", "icon_buff_frame", size: Size - 56),
        new Icon("Icon", "", size: Size - 100),
        new Title("miniLabel", "", at: (100, -78), size: 44, pivot: Pivot.Right, depth: 1),
        new Title("newLabel", "NEW", at: (0, 86), size: 40, color: Shades.Green, depth: 1),
        new Image("Button", "", size: (Size, Size)) { With<TouchArea>(), With<ButtonOvi>(b => b.popParentOnClick = true) },
    };
}

/// What the hero has of the money that counts here. Its icon is "spriteGoldIcon", with the amount below it.
static class Purse
{
    public static Node At(float x, float y, int width = 340, string icon = "spriteGoldIcon") => Node.Each(
    [
        new Image("spritePurse", "notice", at: (x, y), size: (width, 94)) { More(E.PopupList.GoldShop, width) },
        new Icon(icon, "icon_coin", at: (x + 12 - width / 2f, y), size: 104)
        {
            new Line("labelGold", "", at: (width - 42, 0), size: 50, box: (width - 110, 70), color: Shades.Gold, pivot: Pivot.Right),
        },
    ]);

    /// Makes a counter of money a way to more of it.
    public static Node More(E.PopupList shop, int width) => new More<ButtonShowPopup>("buttonMore", width, set: b => b.popup = shop);
}

/// A bright place for the picture of what is looked at, with rays turning behind it.
static class Showcase
{
    public static Node At(float x, float y, int width = 390, int height = 390) => Node.Each(
    [
        new Image("spriteGlass", "panel_sunk", at: (x, y), size: (width, height)),
        new Image("spriteRays", "fxRays", at: (x, y), size: (height - 26, height - 26), alpha: 0.4f) { Turning() },
    ]);

    /// Once round in so many seconds; below zero, the other way.
    public static Node Turning(float seconds = 24) =>
        With<RotationTween>(t => (t.To, t.Duration, t.Style) = (new(0, 0, MathF.CopySign(360, seconds)), MathF.Abs(seconds), Style.Loop));
}

/// Rows of five goods that can be pulled up and down. The goods come under "containerGear/panelGrid".
static class Shelf
{
    const int cell = 256, columns = 5;

    public static Node At(float y, int height) => Node.Each(
    [
        new Scroll("containerGear", at: (-22, y), size: (columns * cell + 10, height))
        {
            new("panelGrid", at: (-columns * cell / 2f, 0)) { With<Grid>(g => (g.CellWidth, g.CellHeight, g.Columns) = (cell, cell, columns)) },
        },
        new Track("scrollBar", at: (650, y), height: height - 10),
    ]);
}

/// A good on a shelf, which is chosen by a tap on its "buttonSelect".
class Good<T, TButton> : Box where T : Component, new() where TButton : ButtonOvi, new()
{
    public const int Size = 240;

    /// Its own parts lie between its board and what is the same for all goods.
    public Good(string name, IEnumerable<Node> parts) : base(name, size: (Size, Size))
    {
        Add(new Image("spriteFrame", "panel_dark", at: (0, -7), size: (Size, Size)));
        Add(new Image("spriteBoard", "frame_gear", size: (Size, Size)));
        Add(new Image("spriteSelected", "frame_gear_chosen", size: (Size, Size), active: false));
        Add(Each(parts));
        Add(new Icon("spriteLock", "icon_lock", at: (66, -60), size: 92, active: false));
        Add(new Icon("spriteEquipped", "checkbox_mark", at: (74, 74), size: 84, active: false));
        Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", size: (Size - 40, Size - 40), alpha: 0));
        Add(new Image("buttonSelect", "", size: (Size, Size)) { With<TouchArea>(), With<TButton>(b => b.popParentOnClick = true) });
        Add(With<T>());
    }
}
