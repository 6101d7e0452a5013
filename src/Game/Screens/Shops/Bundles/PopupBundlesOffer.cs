namespace Tormalyn;

/// The packs for beginners that the hero has not taken yet, each on its card, the best one on top.
public sealed class PopupBundlesOffer : Component
{
    const float slideTime = 0.25f, dimTime = 0.5f, hiddenX = 1500;

    /// The sheet is measured in steps of five pixels. So high it is without a card.
    const int step = 5, emptyHeight = 94;

    public CmpLrgBundleOffer lrgBundleOfferPrefab;
    public CmpSmlBundleOffer smlBundleOfferPrefab;
    public CmpBundleItem bundleItem;

    /// Where the first card begins, in pixels.
    public float topY;
    public int cmpSpacingPixels = 10, bgSpacingPixels = 10, cmpSmallAmount, cmpLargeAmount;

    public Picture spriteClickShield;
    public Transform Main;
    public Widget BG;
    public ButtonClosePopup buttonClose;
    readonly List<BundleCard> cards = [];
    bool inTransition;

    /// There is one that he has not taken yet.
    public static bool CanShow()
    {
        for (var type = LocalBundleType.StarterBundle; type < LocalBundleType.COUNT; type++)
            if (BundleManager.GetBundleIfNotBought(type) is not null) return true;
        return false;
    }

    protected override void OnCreate()
    {
        spriteClickShield = Object.Part<Picture>("spriteClickShield");
        Main = Find("Main")!.Transform;
        BG = Object.Part<Widget>("Main/BG");
        buttonClose = Object.Part<ButtonClosePopup>("Main/buttonClose");
        buttonClose.secondaryAction = () =>
        {
            if (!inTransition) StartRoutine(TransOutCR());
        };
        buttonClose.Object.SetActive(false);
    }

    public void SetContent()
    {
        float y = topY - step * cmpSpacingPixels;
        int height = emptyHeight;
        for (var type = LocalBundleType.StarterBundleIII; type >= LocalBundleType.StarterBundle; type--)
        {
            if (BundleManager.GetBundleIfNotBought(type) is not { } bundle) continue;
            bool isLarge = type == LocalBundleType.StarterBundleIII;
            BundleCard card = isLarge ? World.Clone(lrgBundleOfferPrefab, parent: Main) : World.Clone(smlBundleOfferPrefab, parent: Main);
            ZelkUtils.Reset(card.Transform);
            card.Transform.LocalPosition = new(0, y, 0);
            card.SetContent(bundle, bundleItem);
            cards.Add(card);
            y -= card.sprite.Height + step * cmpSpacingPixels;
            height += (isLarge ? cmpLargeAmount : cmpSmallAmount) + bgSpacingPixels;
        }
        BG.Height = step * height;
        // However many there are, the sheet lies in the middle.
        Main.Position += new Vector3(0, Main.Position.Y - BG.Center.Y, 0);
        StartRoutine(TransInCR());
    }

    public IEnumerator<Wait> TransInCR()
    {
        inTransition = true;
        StartRoutine(ZelkUtils.Fade(spriteClickShield, 0, Colors.FinalFadeDim, dimTime));
        yield return Wait.For(Slide(hiddenX, 0, Game.curves.transIn));
        foreach (var card in cards) yield return Wait.For(card.TransInCR());
        buttonClose.Object.SetActive(true);
        inTransition = false;
    }

    public IEnumerator<Wait> TransOutCR()
    {
        inTransition = true;
        StartRoutine(ZelkUtils.Fade(spriteClickShield, Colors.FinalFadeDim, 0, dimTime));
        yield return Wait.For(Slide(0, hiddenX, Game.curves.transOut));
        Game.PopupM.RemovePopup(Object);
    }

    IEnumerator<Wait> Slide(float from, float to, Curve curve) =>
        ZelkUtils.Move(Main, Main.LocalPosition with { X = from }, Main.LocalPosition with { X = to }, slideTime, curve);
}
