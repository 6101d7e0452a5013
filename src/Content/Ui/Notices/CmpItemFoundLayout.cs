namespace Tormalyn.Content;

/// <summary>
/// The banner for items that the hero has found. It is above the banners at the bottom edge of the screen, since they
/// can appear at the same time.
/// </summary>
static class CmpItemFoundLayout
{
    public static Node Banner => new Banners.Frame("cmpItemFound", at: (0, -824), size: (620, 126))
    {
        With<CmpItemFound>(),
        new Icon("spriteIcon", "itemIcon_0", at: (-225, 0), size: 104),
        new BodyText("labelName", "", at: (-120, 0), size: 54, box: (400, 80), color: UiColors.Cream, pivot: Pivot.Left),
    };
}
