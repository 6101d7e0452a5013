namespace Tormalyn;

/// <summary>Leads from the hero's panel to the packs that he has not taken yet.</summary>
public sealed class ButtonBundleOffer : ButtonOvi
{
    public Picture? spriteIcon;

    static bool IsLocked => Game.UI.panelPlayer?.containerLocked is { IsActive: true };

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteIcon = Find("spriteIcon")?.Get<Picture>();
    }

    /// <summary>The next pack may come while he looks at the page.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (!spriteIcon.Exists()) return;
        spriteIcon.Color = IsLocked ? Color.Clear : Color.White;
        if (BundleManager.CurrentBundle is { } bundle) spriteIcon.SpriteName = BundleManager.GetIcon(bundle);
    }

    public override void OnClick()
    {
        BulgeCallback = Open;
        base.OnClick();
    }

    static void Open()
    {
        // The merchant may have left since the panel was opened.
        Game.UI.SetBundleState(BundleManager.HasOffer);
        if (!BundleManager.HasOffer || IsLocked) return;
        if (PopupBundlesOffer.CanShow()) PopupManager.ShowBundlesOffer();
        else ButtonPersonalBundle.ShowPersonalBundle();
    }
}
