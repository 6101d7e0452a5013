namespace Tormalyn.Content;

/// <summary>An image that keeps its aspect ratio and is scaled to fit into a square or a rectangle.</summary>
class Icon(
    string name, string sprite, (float X, float Y) at = default, int size = 120, (int Width, int Height)? box = null,
    Color? color = null, int depth = 0, float alpha = 1, bool active = true, float angle = 0)
    : Image(
        name, sprite, at, box ?? (size, size), color, depth: depth, alpha: alpha, active: active, angle: angle,
        setUp: p => p.KeepsAspectRatio = true);

/// <summary>
/// A square frame with an icon. Available frames: frame_gear, frame_gear_empty, frame_gear_chosen, frame_gear_locked,
/// frame_gear_legend and frame_pet.
/// </summary>
class Tile : Image
{
    public Tile(string name, string icon, (float X, float Y) at = default, int size = 240, string frame = "frame_gear",
        string iconName = "spriteIcon", bool active = true) :
        base(name, frame, at, (size, size), active: active) => Add(new Icon(iconName, icon, size: size * 3 / 4));
}

/// <summary>The background of a row in a list.</summary>
class Row(
    string name, (float X, float Y) at, (int Width, int Height) size, bool isChosen = false, bool active = true)
    : Image(name, isChosen ? "row_active" : "row", at, size, active: active);

/// <summary>An icon and a number on a dark background, for amounts such as the hero's gold.</summary>
class Counter : Image
{
    public Counter(string name, string icon, string label, (float X, float Y) at = default, int width = 280,
        string text = "0", bool active = true) :
        base(name, "notice", at, (width, 94), active: active)
    {
        Add(new Icon("spriteIcon", icon, at: (12 - width / 2f, 0), size: 104));
        Add(new BodyText(label, text, at: (width / 2f - 30, 0), size: 50, box: (width - 110, 70), color: UiColors.Gold,
            pivot: Pivot.Right));
    }
}

/// <summary>
/// Turns a <see cref="Counter"/> into a button for buying more of its currency. Add this to the counter as a child of
/// the same width.
/// </summary>
class BuyMoreButton<T> : Image where T : ButtonOvi, new()
{
    public BuyMoreButton(string name, int width, Action<T>? setUp = null) : base(name, "", size: (width, 94))
    {
        Add(With<TouchArea>());
        Add(With(setUp));
        Add(new Icon("spriteAdd", "icon_add", at: (46 - width / 2f, -28), size: 54, depth: 1));
    }
}

/// <summary>A progress bar. Available fills: health, magic, experience, boss, gold and plain.</summary>
class ProgressBar : Image
{
    public ProgressBar(string name, string fill, (float X, float Y) at = default, (int Width, int Height)? size = null,
        string fillName = "spriteBarFill", string frame = "bar_frame",
        Color? color = null, bool active = true) : base(name, frame, at, size ?? (470, 74), active: active)
    {
        var (width, height) = size ?? (470, 74);
        Add(new Image(fillName, "bar_fill_" + fill, size: (width - 28, height - 28), color: color));
    }
}
