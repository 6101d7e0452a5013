namespace Tormalyn.Content;

/// Thick letters with a dark line around them, for what is to be seen at once: titles, numbers, the names of buttons.
class Title : Text
{
    public Title(string name, string text, (float X, float Y) at = default, int size = 58,
        (int Width, int Height) box = default, Color? color = null,
        Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1, bool active = true) :
        base(name, text, at, size, box, color ?? Shades.Cream, Shades.Night, pivot, align, depth, alpha, active,
            l => l.Thickness = 0.06f) { }
}

/// Plain letters on paper, for reading.
class Line : Text
{
    public Line(string name, string text, (float X, float Y) at = default, int size = 48,
        (int Width, int Height) box = default, Color? color = null,
        Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1,
        bool active = true, Action<Label>? set = null) :
        base(name, text, at, size, box, color ?? Shades.Night, pivot: pivot, align: align, depth: depth,
            alpha: alpha, active: active, set: set) { }
}
