namespace Tormalyn.Content;

/// <summary>A figure of a run: what it counts, and how much.</summary>
sealed class RunStatBox : Image
{
    public RunStatBox(string name, string icon, string label, string what, (float X, float Y) at, int width = 390)
        : base(name, "panel_sunk", at, (width, 320))
    {
        Add(new Icon("spriteIcon", icon, at: (0, 75), size: 140));
        Add(new Title(label, "", at: (0, -42), size: 84, box: (width - 30, 96)));
        Add(new BodyText("labelWhat", what, at: (0, -116), size: 42, color: UiColors.Brown));
    }
}
