using Tormalyn;

namespace Tests.Screens;

public class LayoutsTests : GameTestBase
{
    /// <summary>A popup whose row was forgotten does not open, and only the log says so.</summary>
    [Fact]
    public void Every_popup_has_its_row() =>
        Assert.Empty(
            from popup in Enum.GetValues<E.PopupList>()
            where !Resources.TemplatePaths.Contains(GameDetails.PATH_POPUPS + "popup" + popup)
            select $"{popup}: no row in Layouts.cs");
}
