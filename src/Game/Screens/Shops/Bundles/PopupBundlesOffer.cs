namespace Tormalyn;

/// <summary>The list of bundles for beginners that the hero hasn't bought yet. The best one is at the top.</summary>
public sealed class PopupBundlesOffer : SlidingPopup
{
    const float dimSeconds = 0.5f;

    /// <summary>The height of the background is counted in units of this many pixels.</summary>
    const int pixelsPerUnit = 5;

    /// <summary>Height of the background without any cards, in units of <see cref="pixelsPerUnit"/>.</summary>
    const int emptyHeight = 94;

    public CmpLrgBundleOffer lrgBundleOfferPrefab;
    public CmpSmlBundleOffer smlBundleOfferPrefab;
    public CmpBundleItem bundleItem;

    /// <summary>The Y position of the first card in pixels, before the space above the card is subtracted.</summary>
    public float topY;

    public int cmpSpacingPixels = 10;
    public int bgSpacingPixels = 10;
    public int cmpSmallAmount, cmpLargeAmount;

    public Picture spriteClickShield;
    public Widget BG;
    public ButtonClosePopup buttonClose;
    readonly List<BundleCard> cards = [];

    /// <summary>True if there is a bundle that the hero hasn't bought yet.</summary>
    public static bool CanShow()
    {
        for (var type = LocalBundleType.StarterBundle; type < LocalBundleType.COUNT; type++)
        {
            if (BundleManager.GetBundleIfNotBought(type) is not null) return true;
        }

        return false;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteClickShield = Get<Picture>("spriteClickShield");
        BG = Get<Widget>("Main/BG");
        buttonClose = Get<ButtonClosePopup>("Main/buttonClose");
        buttonClose.secondaryAction = TransOut;
        buttonClose.Object.SetActive(false);
    }

    /// <summary>Creates a card for each bundle that the hero hasn't bought, below one another.</summary>
    public void SetContent()
    {
        float y = topY - pixelsPerUnit * cmpSpacingPixels;
        int height = emptyHeight;
        for (var type = LocalBundleType.StarterBundleIII; type >= LocalBundleType.StarterBundle; type--)
        {
            if (BundleManager.GetBundleIfNotBought(type) is not { } bundle) continue;

            bool isLarge = type == LocalBundleType.StarterBundleIII;
            var card = CreateCard(isLarge);
            card.Transform.LocalPosition = new(0, y, 0);
            card.SetContent(bundle, bundleItem);
            cards.Add(card);

            y -= card.sprite.Height + pixelsPerUnit * cmpSpacingPixels;
            height += (isLarge ? cmpLargeAmount : cmpSmallAmount) + bgSpacingPixels;
        }

        BG.Height = pixelsPerUnit * height;

        // Center the background on the screen.
        main.Position += new Vector3(0, main.Position.Y - BG.Center.Y, 0);
    }

    BundleCard CreateCard(bool isLarge)
    {
        BundleCard card = isLarge
            ? World.Clone(lrgBundleOfferPrefab, parent: main)
            : World.Clone(smlBundleOfferPrefab, parent: main);
        ZelkUtils.Reset(card.Transform);
        return card;
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        StartRoutine(ZelkUtils.Fade(spriteClickShield, 0, Colors.FinalFadeDim, dimSeconds));
        yield return Wait.For(base.TransInCR());
        foreach (var card in cards) yield return Wait.For(card.TransInCR());
        buttonClose.Object.SetActive(true);
    }
}
