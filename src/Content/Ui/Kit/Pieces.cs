namespace Tormalyn.Content;

/// A picture that is never distorted, as large as fits a square or a box.
class Icon : Image
{
    public Icon(string name, string sprite, (float X, float Y) at = default, int size = 120, (int Width, int Height)? box = null,
        Color? color = null, int depth = 0, float alpha = 1,
        bool active = true, float angle = 0)
            : base(name, sprite, at, box ?? (size, size), color, depth: depth, alpha: alpha, active: active,
                angle: angle, set: p => p.KeepsShape = true) { }
}

/// A framed place with an icon, which is its child "spriteIcon". Its frames:
/// frame_gear, with _empty, _chosen, _locked or _legend, and frame_pet.
class Tile : Image
{
    public Tile(string name, string icon, (float X, float Y) at = default, int size = 240, string frame = "frame_gear",
        string iconName = "spriteIcon", bool active = true) :
        base(name, frame, at, (size, size), active: active) => Add(new Icon(iconName, icon, size: size * 3 / 4));
}

/// A strip of lighter paper for one entry of a list.
class Row : Image
{
    public Row(string name, (float X, float Y) at, (int Width, int Height) size, bool isChosen = false, bool active = true) :
        base(name, isChosen ? "row_active" : "row", at, size, active: active) { }
}

/// How much there is of something: an icon on the left end of a dark plate, and the number.
class Counter : Image
{
    public Counter(string name, string icon, string label, (float X, float Y) at = default, int width = 280,
        string text = "0", bool active = true) :
        base(name, "notice", at, (width, 94), active: active)
    {
        Add(new Icon("spriteIcon", icon, at: (12 - width / 2f, 0), size: 104));
        Add(new Line(label, text, at: (width / 2f - 30, 0), size: 50, box: (width - 110, 70), color: Shades.Gold, pivot: Pivot.Right));
    }
}

/// Makes all of a counter a way to more of what it counts.
class More<T> : Image where T : ButtonOvi, new()
{
    public More(string name, int width, Action<T>? set = null) : base(name, "", size: (width, 94))
    {
        Add(With<TouchArea>());
        Add(With(set));
        Add(new Icon("spriteAdd", "icon_add", at: (46 - width / 2f, -28), size: 54, depth: 1));
    }
}

/// A tube that is filled by a share. Its fills: health, magic, experience, boss, gold and plain.
class Bar : Image
{
    public Bar(string name, string fill, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string fillName = "spriteBarFill", string frame = "bar_frame",
        Color? color = null, bool active = true) : base(name, frame, at, size ?? (470, 74), active: active)
    {
        var (width, height) = size ?? (470, 74);
        Add(new Image(fillName, "bar_fill_" + fill, size: (width - 28, height - 28), color: color));
    }
}
