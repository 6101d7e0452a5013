namespace Tormalyn.Content;

/// <summary>A box with one stat of a run: an icon, the value and a caption.</summary>
sealed class RunStatBox : Image
{
    public RunStatBox(string name, string icon, string labelName, string caption, (float X, float Y) at,
        int width = 390)
        : base(name, "panel_sunk", at, (width, 320))
    {
        Add(new Icon("spriteIcon", icon, at: (0, 75), size: 140));
        Add(new Title(labelName, "", at: (0, -42), size: 84, box: (width - 30, 96)));
        Add(new BodyText("labelWhat", caption, at: (0, -116), size: 42, color: UiColors.Brown));
    }
}
