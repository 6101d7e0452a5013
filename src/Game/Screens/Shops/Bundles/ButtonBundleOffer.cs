namespace Tormalyn;

/// <summary>Opens the list of bundles that the hero hasn't bought yet. A button on the hero screen.</summary>
public sealed class ButtonBundleOffer : ButtonOvi
{
    public Picture? spriteIcon;

    static bool IsLocked => Game.UI.panelPlayer?.containerLocked is { IsActive: true };

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteIcon = Find("spriteIcon")?.Get<Picture>();
    }

    /// <summary>Updates the icon, because a new bundle can be offered while the hero screen is open.</summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        if (!spriteIcon.Exists()) return;

        spriteIcon.Color = IsLocked ? Color.Clear : Color.White;
        if (BundleManager.CurrentBundle is { } bundle) spriteIcon.SpriteName = BundleManager.GetIcon(bundle);
    }

    public override void OnClick()
    {
        BulgeCallback = ShowBundles;
        base.OnClick();
    }

    static void ShowBundles()
    {
        // The last offer may have expired since the hero screen was opened.
        Game.UI.SetBundleState(BundleManager.HasOffer);
        if (!BundleManager.HasOffer || IsLocked) return;

        if (PopupBundlesOffer.CanShow()) PopupManager.ShowBundlesOffer();
        else ButtonPersonalBundle.ShowPersonalBundle();
    }
}
