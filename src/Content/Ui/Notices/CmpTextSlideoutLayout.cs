namespace Tormalyn.Content;

/// <summary>The banner for short texts that slide in and out.</summary>
static class CmpTextSlideoutLayout
{
    const int gold = 0xFFC53A;

    public static Node Banner => new Banners.Frame("cmpTextSlideout", at: (0, 20), size: (620, 150))
    {
        With<CmpTextSlideout>(),
        new Title("labelText", "", size: 58, box: (560, 90), color: Color.FromRgb(gold)),
    };
}
