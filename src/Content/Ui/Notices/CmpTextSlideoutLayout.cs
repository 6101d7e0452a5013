namespace Tormalyn.Content;

/// <summary>
/// The banner for short texts that slide in and out. It is at the bottom edge of the screen, so that it doesn't cover the
/// enemy that it announces.
/// </summary>
static class CmpTextSlideoutLayout
{
    const int gold = 0xFFC53A;

    public static Node Banner => new Banners.Frame("cmpTextSlideout", at: (0, -956), size: (620, 130))
    {
        With<CmpTextSlideout>(),
        new Title("labelText", "", size: 58, box: (560, 90), color: Color.FromRgb(gold)),
    };
}
