namespace Tormalyn;

/// <summary>Shows the current sale and the time until it ends.</summary>
public sealed class PopupSaleActive : OviPopup
{
    public Label labelTitle, labelDesc;
    RefreshTimer refreshTimer;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelTitle = Get<Label>("containerBG/labelTitle");
        labelDesc = Get<Label>("containerBG/labelDesc");
    }

    /// <param name="saleAmount">The bonus as a fraction: 0.25 for 25 %.</param>
    /// <param name="desc">The title, with "[value]" in place of the percentage.</param>
    public void Init(float saleAmount, string? desc)
    {
        string percentage = Invariant.Format(MathF.Round(saleAmount * 100));
        labelTitle.Text = (desc ?? "[value]% Bonus Sale on Now!").Replace("[value]", percentage);
    }

    protected override void OnFrame()
    {
        if (!refreshTimer.TryStartNextInterval()) return;
        labelDesc.Text = $"Hurry! Sale ends in:\n[00FF00]{Game.StoreItemM.GetSaleTimeLeft()}[-]";
    }
}
