namespace Engine;

/// An empty box of a size, to hold others or to feel taps:
///
///     new Box("buttonClose", at: (300, 400), size: (120, 120)) { With&lt;TouchArea>(), new Image("sprite", "icon_close") }
public class Box : Node
{
    public Box(string name, (float X, float Y) at = default, (int Width, int Height) size = default, Pivot pivot = Pivot.Center,
        int depth = 0, float alpha = 1, bool active = true, float scale = 1) : base(name, at, active: active, scale: scale) =>
        Add(With<Widget>(w => { (w.Width, w.Height, w.Pivot, w.Depth, w.Alpha) = (size.Width, size.Height, pivot, depth, alpha); }));
}

/// A picture in a screen's tree. Without a size it is as large as it was drawn.
public class Image : Node
{
    public Image(string name, string sprite, (float X, float Y) at = default, (int Width, int Height) size = default,
        Color? color = null, Pivot pivot = Pivot.Center,
        int depth = 0, float alpha = 1, bool active = true, float scale = 1, float angle = 0, Action<Picture>? set = null)
            : base(name, at, active: active, angle: angle, scale: scale) =>
        Add(With<Picture>(p =>
        {
            (p.Width, p.Height, p.Pivot, p.Depth, p.SpriteName) = (size.Width, size.Height, pivot, depth, sprite);
            p.Color = color ?? Color.White;
            p.Alpha *= alpha;
            set?.Invoke(p);
        }));
}

/// A label in a screen's tree. With a height it wraps and fits its box, with a width alone it is one line that fits.
public class Text : Node
{
    public Text(string name, string text, (float X, float Y) at = default, int size = 40, (int Width, int Height) box = default,
        Color? color = null, Color? outline = null,
        Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1, bool active = true,
        Action<Label>? set = null) : base(name, at, active: active) =>
        Add(With<Label>(l =>
        {
            (l.Text, l.FontSize, l.Width, l.Height, l.Pivot, l.Align, l.Depth) = (text, size, box.Width, box.Height, pivot, align, depth);
            (l.Color, l.Outline) = (color ?? Color.White, outline ?? Color.Clear);
            l.Alpha *= alpha;
            set?.Invoke(l);
        }));
}

/// A window through which a list is pulled, with all that hangs below it. `ScrollView.ResetPosition` brings its beginning to the top.
public class Scroll : Node
{
    public Scroll(string name, (float X, float Y) at, (int Width, int Height) size, int depth = 1, bool horizontal = false) : base(name, at)
    {
        Add(With<Layer>(l => (l.Width, l.Height, l.Depth) = (size.Width, size.Height, depth)));
        Add(With<ScrollView>(s => (s.Horizontal, s.Vertical) = (horizontal, !horizontal)));
    }
}
