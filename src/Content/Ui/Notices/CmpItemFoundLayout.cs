namespace Tormalyn.Content;

/// <summary>The banner for items that the hero has found.</summary>
static class CmpItemFoundLayout
{
    public static Node Banner => new Banners.Frame("cmpItemFound", at: (0, -870), size: (620, 190))
    {
        With<CmpItemFound>(),
        new Icon("spriteIcon", "itemIcon_0", at: (-215, 0), size: 140),
        new BodyText("labelName", "", at: (-120, 0), size: 54, box: (400, 80), color: UiColors.Cream, pivot: Pivot.Left),
    };
}
