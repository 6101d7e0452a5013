namespace Tormalyn;

/// <summary>The sale that runs now, and how long it still does.</summary>
public sealed class PopupSaleActive : OviPopup
{
    public Label labelTitle, labelDesc;
    RefreshTimer glance;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelTitle = Get<Label>("containerBG/labelTitle");
        labelDesc = Get<Label>("containerBG/labelDesc");
    }

    public void Init(float saleAmount, string? desc) =>
        labelTitle.Text = (desc ?? "[value]% Bonus Sale on Now!").Replace("[value]", Invariant.Format(MathF.Round(saleAmount * 100)));

    protected override void OnFrame()
    {
        if (glance.TryStartNextInterval()) labelDesc.Text = $"Hurry! Sale ends in:\n[00FF00]{Game.StoreItemM.GetSaleTimeLeft()}[-]";
    }
}
