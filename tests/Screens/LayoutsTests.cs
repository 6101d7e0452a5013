using Tormalyn;

namespace Tests.Screens;

public class LayoutsTests : GameTestBase
{
    /// <summary>A popup without a row in <c>Layouts</c> doesn't open, and only the log shows the reason.</summary>
    [Fact]
    public void Every_popup_has_a_layout() =>
        Assert.Empty(
            from popup in Enum.GetValues<E.PopupList>()
            where !Resources.TemplatePaths.Contains(GameDetails.PATH_POPUPS + "popup" + popup)
            select $"{popup}: no row in Layouts.cs");
}
