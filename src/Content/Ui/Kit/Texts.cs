namespace Tormalyn.Content;

/// <summary>Bold text with a dark outline, for titles, numbers and captions.</summary>
class Title(
    string name, string text, (float X, float Y) at = default, int size = 58, (int Width, int Height) box = default,
    Color? color = null, Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1,
    bool active = true)
    : Text(
        name, text, at, size, box, color ?? UiColors.Cream, UiColors.DarkPurple, pivot, align, depth, alpha, active,
        l => l.Extrusion = 0.06f);

/// <summary>Plain text without an outline, for longer texts.</summary>
class BodyText(
    string name, string text, (float X, float Y) at = default, int size = 48, (int Width, int Height) box = default,
    Color? color = null, Pivot pivot = Pivot.Center, Align align = Align.ByPivot, int depth = 0, float alpha = 1,
    bool active = true, Action<Label>? setUp = null)
    : Text(
        name, text, at, size, box, color ?? UiColors.DarkPurple, pivot: pivot, align: align, depth: depth,
        alpha: alpha, active: active, setUp: setUp);
