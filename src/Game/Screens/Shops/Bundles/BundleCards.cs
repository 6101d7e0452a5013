namespace Tormalyn;

/// <summary>
/// A card that shows the contents of a bundle, with a button to buy it. The card is hidden until its opening animation
/// starts.
/// </summary>
public abstract class BundleCard(float fadeTime) : Component
{
    public float fadeTime = fadeTime;
    public Picture sprite;
    public Label OfferTitle, OfferGoldLabel, OfferEpicLabel, BuyLabel;
    public Grid OfferItemGrid;
    public ButtonBundleBuy OfferBuy;

    protected override void OnCreate()
    {
        sprite = Get<Picture>()!;
        OfferTitle = Get<Label>("OfferTitle");
        OfferGoldLabel = Get<Label>("OfferGoldLabel");
        OfferEpicLabel = Get<Label>("OfferEpicLabel");
        OfferItemGrid = Get<Grid>("OfferItemGrid");
        OfferBuy = Get<ButtonBundleBuy>("OfferBuy");
        BuyLabel = Get<Label>("OfferBuy/BuyLabel");
    }

    public virtual void SetContent(BundleDef bundle, CmpBundleItem tilePrefab)
    {
        var components = new BundleManager.BundleUIRefs(
            OfferTitle, OfferGoldLabel.Transform, OfferEpicLabel.Transform,
            OfferGoldLabel, OfferEpicLabel, BuyLabel,
            OfferItemGrid, OfferBuy, OnPurchaceCallBack);
        BundleManager.SetBundleUI(components, bundle, tilePrefab);
        Object.SetActive(false);
    }

    /// <summary>Plays the opening animation.</summary>
    public virtual IEnumerator<Wait> TransInCR()
    {
        Object.SetActive(true);
        return PopIn(sprite);
    }

    protected IEnumerator<Wait> PopIn(Picture picture)
    {
        Coroutines.Pop(picture.Transform, fadeTime, 1);
        return Coroutines.Fade(picture, 0, 1, fadeTime);
    }

    /// <summary>Called when the hero has received the contents of the bundle.</summary>
    public virtual void OnPurchaceCallBack() => BuyLabel.Text = "OKAY";
}

public sealed class CmpSmlBundleOffer() : BundleCard(fadeTime: 0.1f);

/// <summary>The card for the best bundle. Two badges appear on it after the opening animation.</summary>
public sealed class CmpLrgBundleOffer() : BundleCard(fadeTime: 0.2f)
{
    /// <summary>If this is the starter bundle, a purchase sets off fireworks. Set in the card's template.</summary>
    public BundleDef? currentDef;

    public Picture SavePercentageBG, bestValueBG;

    protected override void OnCreate()
    {
        base.OnCreate();
        SavePercentageBG = Get<Picture>("SavePercentageBG");
        bestValueBG = Get<Picture>("bestValueBG");
    }

    public override void SetContent(BundleDef bundle, CmpBundleItem tilePrefab)
    {
        base.SetContent(bundle, tilePrefab);
        SetBadgesVisible(isVisible: false);
    }

    void SetBadgesVisible(bool isVisible)
    {
        SavePercentageBG.Object.SetActive(isVisible);
        bestValueBG.Object.SetActive(isVisible);
    }

    public override IEnumerator<Wait> TransInCR()
    {
        yield return Wait.For(base.TransInCR());
        SetBadgesVisible(isVisible: true);
        StartRoutine(PopIn(SavePercentageBG));
        yield return Wait.For(PopIn(bestValueBG));
    }

    public override void OnPurchaceCallBack()
    {
        base.OnPurchaceCallBack();
        if (currentDef is { localType: LocalBundleType.StarterBundle }) Game.FireWorkShow();
    }
}
