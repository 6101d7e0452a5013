/*
 * Passes an amount and an optional description to the sale popup and compares the title.
 */
using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSaleActiveTests : ScreenTestBase
{
    /// <summary>
    /// Null selects the standard title, and 0.125 appears as 12 because the half percent is
    /// dropped.
    /// </summary>
    [Theory]
    [InlineData(0.25f, null, "25% Bonus Sale on Now!")]
    [InlineData(0.125f, "Only today: [value]%, really [value]%", "Only today: 12%, really 12%")]
    [InlineData(0.5f, "More of everything", "More of everything")]
    public void Bonus_percentage_replaces_each_placeholder_in_the_sale_title(float amount, string? desc, string title)
    {
        var popup = Game.PopupM.Open<PopupSaleActive>(E.PopupList.SaleActive)!;
        popup.Init(amount, desc);
        Assert.Equal(title, popup.labelTitle.Text);
    }
}
