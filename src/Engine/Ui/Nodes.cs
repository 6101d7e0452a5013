namespace Engine;

/// <summary>
/// An invisible widget with a size, to group others or to receive taps:
/// <code>
/// new Box("buttonClose", at: (300, 400), size: (120, 120))
/// {
///     With&lt;TouchArea&gt;(),
///     new Image("sprite", "icon_close"),
/// }
/// </code>
/// </summary>
public class Box : Node
{
    public Box(string name, (float X, float Y) at = default, (int Width, int Height) size = default,
        Pivot pivot = Pivot.Center, int depth = 0, float alpha = 1, bool active = true, float scale = 1)
        : base(name, at, active: active, scale: scale)
    {
        Add(With<Widget>(widget =>
        {
            widget.Width = size.Width;
            widget.Height = size.Height;
            widget.Pivot = pivot;
            widget.Depth = depth;
            widget.Alpha = alpha;
        }));
    }
}

/// <summary>A <see cref="Picture"/>. Without a <c>size</c> it gets the size of its sprite.</summary>
public class Image : Node
{
    public Image(string name, string sprite, (float X, float Y) at = default, (int Width, int Height) size = default,
        Color? color = null, Pivot pivot = Pivot.Center, int depth = 0, float alpha = 1, bool active = true,
        float scale = 1, float angle = 0, Action<Picture>? setUp = null)
        : base(name, at, active: active, angle: angle, scale: scale)
    {
        Add(With<Picture>(picture =>
        {
            picture.Width = size.Width;
            picture.Height = size.Height;
            picture.Pivot = pivot;
            picture.Depth = depth;
            picture.SpriteName = sprite;
            picture.Color = color ?? Color.White;
            picture.Alpha *= alpha;
            setUp?.Invoke(picture);
        }));
    }
}

/// <summary>
/// A <see cref="Label"/>. <c>size</c> is the font size. <c>box</c> is the space for the text: with a height, the text
/// wraps; without one, it stays on one line.
/// </summary>
public class Text : Node
{
    public Text(string name, string text, (float X, float Y) at = default, int size = 40,
        (int Width, int Height) box = default, Color? color = null, Color? outline = null,
        Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1, bool active = true,
        Action<Label>? setUp = null)
        : base(name, at, active: active)
    {
        Add(With<Label>(label =>
        {
            label.Text = text;
            label.FontSize = size;
            label.Width = box.Width;
            label.Height = box.Height;
            label.Pivot = pivot;
            label.Align = align;
            label.Depth = depth;
            label.Color = color ?? Color.White;
            label.Outline = outline ?? Color.Clear;
            label.Alpha *= alpha;
            setUp?.Invoke(label);
        }));
    }
}

/// <summary>An object with a <see cref="ScrollView"/>, in which the player can scroll the object's children.</summary>
public class Scroll : Node
{
    public Scroll(string name, (float X, float Y) at, (int Width, int Height) size,
        int depth = 1, bool horizontal = false)
        : base(name, at)
    {
        Add(With<Layer>(layer =>
        {
            layer.Width = size.Width;
            layer.Height = size.Height;
            layer.Depth = depth;
        }));
        Add(With<ScrollView>(view =>
        {
            view.Horizontal = horizontal;
            view.Vertical = !horizontal;
        }));
    }
}
