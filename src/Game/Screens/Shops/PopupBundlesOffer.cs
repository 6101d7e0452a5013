namespace Tormalyn;

/// The packs for beginners.
public sealed class PopupBundlesOffer : Component
{
    /// There is one that he has not taken yet.
    public static bool CanShow()
    {
        for (var type = LocalBundleType.StarterBundle; type < LocalBundleType.COUNT; type++)
            if (BundleManager.GetBundleIfNotBought(type) is not null) return true;
        return false;
    }

    public void SetContent() { }
}
