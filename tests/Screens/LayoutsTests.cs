using Tormalyn;

namespace Tests.Screens;

public class LayoutsTests : GameStage
{
    /// A popup whose row was forgotten does not open, and only the log says so.
    [Fact]
    public void Every_popup_has_its_row() =>
        Assert.All(Enum.GetValues<E.PopupList>(),
            popup => Assert.Contains(GameDetails.PATH_POPUPS + "popup" + popup, Resources.TemplatePaths));
}
