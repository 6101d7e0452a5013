namespace Tormalyn;

/// <summary>
/// The merchant comes with a single pack. The first time he tells about it before he shows what is in it.
/// </summary>
public abstract class BundleOffer : Component
{
    const int slots = 3, gearSlot = 2;
    const float slideTime = 0.7f, leaveTime = 0.2f, storyTime = 3;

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
        (labelStory.Text, labelOfferTitle.Text) = (bundle.desc, bundle.name);
        if (SaveDataManager.Settings.purchaseRemovedAds) labelBonusText.Text = "";
        Fill(bundle);
        if (bundle is { Purchased: false, storeItemId: not -1 })
        {
            buttonBuy.storeItem = Game.StoreItemM.GetOfferFor(bundle);
            buttonBuy.onPurchaseCallBack += OnPurchaceCallBack;
        }
        // They are longer than the way that they are pushed aside.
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
        (merchantEnd, storyEnd, offerEnd) = (merchant.LocalPosition, slideOutStory.LocalPosition, slideOutOffer.LocalPosition);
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

    /// <summary>Two items and a piece of gear, and the money beside them.</summary>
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
        (CurrencyLabel.Text, CurrencySprite.SpriteName) = ("x" + Invariant.Format(bundle.gold), "icon_coin");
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
        var (into, outOf) = (Game.curves.transIn, Game.curves.transOut);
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
