namespace Tormalyn;

/// <summary>
/// A merchant who offers a single bundle. The first time, he describes the bundle before he shows its contents.
/// </summary>
public abstract class BundleOffer : Component
{
    const int slots = 3;
    const int gearSlot = 2;
    const float slideTime = 0.7f;
    const float leaveTime = 0.2f;
    const float storyTime = 3;

    static readonly Vector3 merchantStart = new(-1000, 709, 0);
    const float scrollStart = -1228;

    public BundleDef? currentBundle;
    public ButtonClosePopup buttonClose;
    public Transform merchant, slideOutStory, slideOutOffer;
    public Label labelStory, labelOfferTitle, labelButton, labelBonusText, CurrencyLabel;
    public Picture CurrencySprite;
    public ButtonBundleBuy buttonBuy;
    public readonly Picture[] Items = new Picture[slots];
    public readonly Label[] labelAmounts = new Label[slots];
    public readonly UseItemDef?[] ItemDefs = new UseItemDef?[gearSlot];
    public GearDef? Item3Def;
    protected SceneObject Offer;
    Vector3 merchantEnd, storyEnd, offerEnd;
    bool isLeaving;

    protected override void OnCreate()
    {
        Bind();
        if ((currentBundle = BundleManager.CurrentBundle) is not { } bundle) return;

        labelStory.Text = bundle.desc;
        labelOfferTitle.Text = bundle.name;
        if (SaveDataManager.Settings.purchaseRemovedAds) labelBonusText.Text = "";
        Fill(bundle);
        if (bundle is { Purchased: false, storeItemId: not -1 })
        {
            buttonBuy.storeItem = Game.StoreItemM.GetOfferFor(bundle);
            buttonBuy.onPurchaseCallBack += OnPurchaceCallBack;
        }

        // Hide the scrolls, since they are too wide to be completely off the screen at their start positions.
        slideOutStory.Object.SetActive(false);
        slideOutOffer.Object.SetActive(false);
        StartRoutine(TransitionInCR(bundle));
    }

    void Bind()
    {
        buttonClose = Get<ButtonClosePopup>("buttonClose");
        buttonClose.secondaryAction = TransitionOut;
        buttonClose.Object.SetActive(false);
        merchant = GetChild("containerBG/Merchant").Transform;
        slideOutStory = GetChild("containerBG/slideOutStory").Transform;
        slideOutOffer = GetChild("containerBG/slideOutOffer").Transform;
        merchantEnd = merchant.LocalPosition;
        storyEnd = slideOutStory.LocalPosition;
        offerEnd = slideOutOffer.LocalPosition;
        merchant.LocalPosition = merchantStart;
        slideOutStory.LocalPosition = storyEnd with { X = scrollStart };
        slideOutOffer.LocalPosition = offerEnd with { X = scrollStart };

        labelStory = slideOutStory.Get<Label>("labelStory");
        labelOfferTitle = slideOutOffer.Get<Label>("Scroll/labelOfferTitle");
        Write(labelStory, isOn: false);
        Write(labelOfferTitle, isOn: false);

        Offer = slideOutOffer.GetChild("Offer");
        buttonBuy = Offer.Get<ButtonBundleBuy>("buttonBuy");
        labelButton = Offer.Get<Label>("buttonBuy/labelButton");
        labelBonusText = Offer.Get<Label>("ContentContainer/labelBonusText");
        CurrencyLabel = Offer.Get<Label>("ContentContainer/CurrencyLabel");
        CurrencySprite = CurrencyLabel.Get<Picture>("CurrencySprite");
        for (int i = 0; i < slots; i++)
        {
            int slot = i;
            Items[i] = Offer.Get<Picture>($"ContentContainer/Item{i + 1}");
            labelAmounts[i] = Items[i].Object.Get<Label>("labelAmount");
            Items[i].Get<ButtonOvi>()!.ClickCallback = () => Explain(slot);
        }
    }

    /// <summary>Shows the first two items, the first piece of gear and the gold in the bundle.</summary>
    protected virtual void Fill(BundleDef bundle)
    {
        int items = Math.Min(bundle.UseItemIds?.Length ?? 0, bundle.UseItemAmounts?.Length ?? 0);
        for (int i = 0; i < Math.Min(gearSlot, items); i++)
        {
            if ((ItemDefs[i] = Game.UseItemM.GetItemById(bundle.UseItemIds![i])) is not { } item) continue;

            labelAmounts[i].Text = "x" + Invariant.Format(bundle.UseItemAmounts![i]);
            Items[i].Get<ButtonOvi>()!.SetButtonSprite("itemIcon_" + Invariant.Format(item.id));
        }

        if (bundle.GearUnlockIds is [int id, ..] && (Item3Def = Game.GearM.GetGearByID(id)) is { } gear)
        {
            labelAmounts[gearSlot].Text = "";
            Items[gearSlot].Get<ButtonOvi>()!.SetButtonSprite("gearIcon_" + Invariant.Format(gear.id));
        }

        CurrencyLabel.Text = "x" + Invariant.Format(bundle.gold);
        CurrencySprite.SpriteName = "icon_coin";
    }

    void Explain(int slot)
    {
        if (slot == gearSlot && Item3Def is { } gear) PopupBundleInfo.Show(gear);
        else if (slot < gearSlot && ItemDefs[slot] is { } item) PopupBundleInfo.Show(item, labelAmounts[slot].Text);
    }

    static void Write(Label label, bool isOn) => label.Enabled = label.Get<Typewriter>()!.Enabled = isOn;

    IEnumerator<Wait> Slide(Transform part, Vector3 to, float time, Curve curve) =>
        ZelkUtils.Move(part, part.LocalPosition, to, time, curve);

    IEnumerator<Wait> TransitionInCR(BundleDef bundle)
    {
        var into = Game.curves.transIn;
        var outOf = Game.curves.transOut;
        yield return Wait.For(Slide(merchant, merchantEnd, slideTime, into));
        if (!bundle.watchedStory)
        {
            slideOutStory.Object.SetActive(true);
            yield return Wait.For(Slide(slideOutStory, storyEnd, slideTime, into));
            Write(labelStory, isOn: true);
            yield return Wait.Seconds(storyTime);
            bundle.watchedStory = true;
            yield return Wait.For(Slide(slideOutStory, storyEnd with { X = scrollStart }, slideTime, outOf));
            slideOutStory.Object.SetActive(false);
        }

        slideOutOffer.Object.SetActive(true);
        yield return Wait.For(Slide(slideOutOffer, offerEnd, slideTime, into));
        Write(labelOfferTitle, isOn: true);
        buttonClose.Object.SetActive(true);
    }

    public void TransitionOut()
    {
        if (isLeaving) return;

        isLeaving = true;
        buttonClose.Object.SetActive(false);
        StartRoutine(TransitionOutCR());
    }

    IEnumerator<Wait> TransitionOutCR()
    {
        yield return Wait.For(Slide(slideOutOffer, offerEnd with { X = scrollStart }, leaveTime, Game.curves.transOut));
        slideOutOffer.Object.SetActive(false);
        yield return Wait.For(Slide(merchant, merchantStart, leaveTime, Game.curves.transOut));
        this.ClosePopup();
    }

    public void OnPurchaceCallBack()
    {
        BundleManager.RememberTakenOffer(currentBundle!);
        Game.UI.SetBundleState(BundleManager.HasOffer);
        buttonBuy.onOkayClick += TransitionOut;
        labelButton.Text = "OKAY";
        if (Game.UI.curPanel == UIManager.Panels.Player) Game.UI.panelPlayer.Init();
    }

    protected override void OnDestroy() => BundleManager.BundlesCheck(ref Game.CurPlayer.bundleOffer);
}
