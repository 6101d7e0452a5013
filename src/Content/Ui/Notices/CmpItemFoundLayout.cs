namespace Tormalyn.Content;

/// An item that was found.
static class CmpItemFoundLayout
{
    public static Node Banner => new Banners.Board("cmpItemFound", at: (0, 230), size: (620, 190))
    {
        With<CmpItemFound>(),
        new Icon("spriteIcon", "itemIcon_0", at: (-215, 0), size: 140),
        new Line("labelName", "", at: (-120, 0), size: 54, box: (400, 80), color: Shades.Cream, pivot: Pivot.Left),
    };
}
