/*
 * Runs a popup in which a merchant slides in, tells a bundle's story on the first visit and then
 * reveals the offer. OnCreate finds the children, moves them to their start positions, fills in
 * the contents through the overridable Fill and starts TransitionInCR. The close button leads to
 * TransitionOut, which plays the exit and then closes the popup; a completed purchase links the
 * buy button to the same exit. The slides end at layout positions that FindComponents saves, so it
 * has to run before them.
 */
namespace Tormalyn;

/// <summary>
/// A merchant who offers a single bundle. The first time, he describes the bundle before he shows its contents.
/// </summary>
public abstract class BundleOffer : Component
{
    const int slotCount = 3;
    /// <summary>
    /// Index of the gear slot and also the number of item slots before it: slots 0 and 1 hold use
    /// items, slot 2 holds gear.
    /// </summary>
    const int gearSlot = 2;
    const float slideSeconds = 0.7f;
    const float closeSeconds = 0.2f;
    const float storySeconds = 3;

    /// <summary>
    /// Replaces just the X of a scroll's layout position, so the scrolls move horizontally. The
    /// merchant's start position replaces all three coordinates.
    /// </summary>
    const float scrollStartX = -1228;

    static readonly Vector3 merchantStartPosition = new(-1000, 709, 0);

    public BundleDef? currentBundle;
    public ButtonClosePopup buttonClose;
    public Transform merchant, slideOutStory, slideOutOffer;
    public Label labelStory, labelOfferTitle, labelButton, labelBonusText, CurrencyLabel;
    public Picture CurrencySprite;
    public ButtonBundleBuy buttonBuy;
    public readonly Picture[] Items = new Picture[slotCount];
    public readonly Label[] labelAmounts = new Label[slotCount];
    /// <summary>
    /// An entry stays null if the bundle has nothing for that slot, and ShowDetails then ignores
    /// the tap.
    /// </summary>
    public readonly UseItemDef?[] ItemDefs = new UseItemDef?[gearSlot];
    public GearDef? Item3Def;
    protected SceneObject Offer;
    /// <summary>
    /// Positions from the layout, saved before the objects are moved away. They are the end points
    /// of the slides into view.
    /// </summary>
    Vector3 merchantPosition, storyPosition, offerPosition;
    /// <summary>
    /// Set by the first TransitionOut and not reset, so the exit plays once per popup.
    /// </summary>
    bool isClosing;

    protected override void OnCreate()
    {
        FindComponents();
        currentBundle = BundleManager.CurrentBundle;
        if (currentBundle is not { } bundle) return;

        labelStory.Text = bundle.desc;
        labelOfferTitle.Text = bundle.name;
        if (SaveDataManager.Settings.purchaseRemovedAds) labelBonusText.Text = "";
        Fill(bundle);
        // A bundle that is already purchased or has the storeItemId -1 leaves the button without a
        // store item, so a click buys nothing.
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

    void FindComponents()
    {
        buttonClose = Get<ButtonClosePopup>("buttonClose");
        buttonClose.secondaryAction = TransitionOut;
        // Hidden until TransitionInCR is done, so the button can't start the exit while the
        // entrance is still moving the same objects.
        buttonClose.Object.SetActive(false);
        merchant = GetChild("containerBG/Merchant").Transform;
        slideOutStory = GetChild("containerBG/slideOutStory").Transform;
        slideOutOffer = GetChild("containerBG/slideOutOffer").Transform;

        merchantPosition = merchant.LocalPosition;
        storyPosition = slideOutStory.LocalPosition;
        offerPosition = slideOutOffer.LocalPosition;
        merchant.LocalPosition = merchantStartPosition;
        slideOutStory.LocalPosition = storyPosition with { X = scrollStartX };
        slideOutOffer.LocalPosition = offerPosition with { X = scrollStartX };

        labelStory = slideOutStory.Get<Label>("labelStory");
        labelOfferTitle = slideOutOffer.Get<Label>("Scroll/labelOfferTitle");
        SetTextVisible(labelStory, isVisible: false);
        SetTextVisible(labelOfferTitle, isVisible: false);

        Offer = slideOutOffer.GetChild("Offer");
        buttonBuy = Offer.Get<ButtonBundleBuy>("buttonBuy");
        labelButton = Offer.Get<Label>("buttonBuy/labelButton");
        labelBonusText = Offer.Get<Label>("ContentContainer/labelBonusText");
        CurrencyLabel = Offer.Get<Label>("ContentContainer/CurrencyLabel");
        CurrencySprite = CurrencyLabel.Get<Picture>("CurrencySprite");
        for (int i = 0; i < slotCount; i++)
        {
            // The lambda needs its own copy. All lambdas would share i, which is 3 after the loop,
            // and ShowDetails(3) does nothing.
            int slot = i;
            Items[i] = Offer.Get<Picture>($"ContentContainer/Item{i + 1}");
            labelAmounts[i] = Items[i].Object.Get<Label>("labelAmount");
            Items[i].Get<ButtonOvi>()!.ClickCallback = () => ShowDetails(slot);
        }
    }

    /// <summary>Shows the first two items, the first piece of gear and the gold in the bundle.</summary>
    protected virtual void Fill(BundleDef bundle)
    {
        // Uses the shorter of the two arrays, so both can be indexed safely below: three ids with
        // one amount give 1, and a missing array gives 0.
        int itemCount = Math.Min(bundle.UseItemIds?.Length ?? 0, bundle.UseItemAmounts?.Length ?? 0);
        for (int i = 0; i < Math.Min(gearSlot, itemCount); i++)
        {
            ItemDefs[i] = Game.UseItemM.GetItemById(bundle.UseItemIds![i]);
            // If no item is found for the id, the slot keeps the label and sprite of its template.
            if (ItemDefs[i] is not { } item) continue;

            labelAmounts[i].Text = "x" + Invariant.Format(bundle.UseItemAmounts![i]);
            Items[i].Get<ButtonOvi>()!.SetButtonSprite("itemIcon_" + Invariant.Format(item.id));
        }

        // The pattern matches neither null nor an empty array, so Item3Def then stays null.
        // Further ids are ignored.
        if (bundle.GearUnlockIds is [int gearId, ..]) Item3Def = Game.GearM.GetGearByID(gearId);
        if (Item3Def is { } gear)
        {
            labelAmounts[gearSlot].Text = "";
            Items[gearSlot].Get<ButtonOvi>()!.SetButtonSprite("gearIcon_" + Invariant.Format(gear.id));
        }

        CurrencyLabel.Text = "x" + Invariant.Format(bundle.gold);
        CurrencySprite.SpriteName = "icon_coin";
    }

    /// <summary>
    /// Does nothing for a slot without a definition. The amount comes from the label, so the
    /// details show the same text as the slot, such as "x3".
    /// </summary>
    void ShowDetails(int slot)
    {
        if (slot == gearSlot && Item3Def is { } gear) PopupBundleInfo.Show(gear);
        else if (slot < gearSlot && ItemDefs[slot] is { } item) PopupBundleInfo.Show(item, labelAmounts[slot].Text);
    }

    /// <summary>
    /// Switches the label and its typewriter together. Both stay off until the scroll has arrived
    /// at its place.
    /// </summary>
    static void SetTextVisible(Label label, bool isVisible)
    {
        label.Get<Typewriter>()!.Enabled = isVisible;
        label.Enabled = isVisible;
    }

    /// <summary>
    /// Reads the start position when it is called, so a slide begins wherever the target is at that
    /// moment.
    /// </summary>
    IEnumerator<Wait> Slide(Transform target, Vector3 endPosition, float duration, Curve curve) =>
        ZelkUtils.Move(target, target.LocalPosition, endPosition, duration, curve);

    /// <summary>
    /// With the story, the close button appears after about 0.7 + 0.7 + 3 + 0.7 + 0.7 = 5.8
    /// seconds, without it after about 1.4.
    /// </summary>
    IEnumerator<Wait> TransitionInCR(BundleDef bundle)
    {
        var slideIn = Game.curves.transIn;
        var slideOut = Game.curves.transOut;
        yield return Wait.For(Slide(merchant, merchantPosition, slideSeconds, slideIn));
        if (!bundle.watchedStory)
        {
            slideOutStory.Object.SetActive(true);
            yield return Wait.For(Slide(slideOutStory, storyPosition, slideSeconds, slideIn));
            SetTextVisible(labelStory, isVisible: true);
            yield return Wait.Seconds(storySeconds);
            // Set only after the story has been on screen for its full time. If the routine stops
            // earlier, the story plays again next time.
            bundle.watchedStory = true;
            var hiddenPosition = storyPosition with { X = scrollStartX };
            yield return Wait.For(Slide(slideOutStory, hiddenPosition, slideSeconds, slideOut));
            slideOutStory.Object.SetActive(false);
        }

        slideOutOffer.Object.SetActive(true);
        yield return Wait.For(Slide(slideOutOffer, offerPosition, slideSeconds, slideIn));
        SetTextVisible(labelOfferTitle, isVisible: true);
        buttonClose.Object.SetActive(true);
    }

    /// <summary>
    /// Can be reached from the close button and, after a purchase, from the buy button. The flag
    /// keeps a second click from starting another exit.
    /// </summary>
    public void TransitionOut()
    {
        if (isClosing) return;

        isClosing = true;
        buttonClose.Object.SetActive(false);
        StartRoutine(TransitionOutCR());
    }

    /// <summary>
    /// The scroll leaves before the merchant, and the popup closes only after both slides, about
    /// 0.4 seconds in total.
    /// </summary>
    IEnumerator<Wait> TransitionOutCR()
    {
        var hiddenPosition = offerPosition with { X = scrollStartX };
        yield return Wait.For(Slide(slideOutOffer, hiddenPosition, closeSeconds, Game.curves.transOut));
        slideOutOffer.Object.SetActive(false);
        yield return Wait.For(Slide(merchant, merchantStartPosition, closeSeconds, Game.curves.transOut));
        this.ClosePopup();
    }

    /// <summary>
    /// Called when the hero has received the contents of the bundle. The next click on the buy button closes the popup.
    /// </summary>
    public void OnPurchaceCallBack()
    {
        // OnCreate registers this callback only after it has found a bundle, hence the "!".
        BundleManager.MarkServerBundleAsBought(currentBundle!);
        Game.UI.SetBundleState(BundleManager.HasOffer);
        buttonBuy.onOkayClick += TransitionOut;
        labelButton.Text = "OKAY";
        // The player panel is rebuilt only if it is the current one, so that it reflects what the
        // hero has just received.
        if (Game.UI.curPanel == UIManager.Panels.Player) Game.UI.panelPlayer.Init();
    }

    /// <summary>
    /// Runs whether or not the bundle was bought. The field is passed by reference, so the check
    /// can replace the hero's offer.
    /// </summary>
    protected override void OnDestroy() => BundleManager.BundlesCheck(ref Game.CurPlayer.bundleOffer);
}
