namespace Tormalyn;

/// For packs with gold in them.
public sealed class PopupBundleOffer : BundleOffer;
