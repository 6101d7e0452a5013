namespace Tormalyn;

/// <summary>For packs with gold in them.</summary>
public sealed class PopupBundleOffer : BundleOffer;
