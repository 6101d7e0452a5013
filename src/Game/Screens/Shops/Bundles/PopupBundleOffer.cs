namespace Tormalyn;

/// <summary>The offer of a bundle that contains gold.</summary>
public sealed class PopupBundleOffer : BundleOffer;
