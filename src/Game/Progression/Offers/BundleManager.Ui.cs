/*
 * Prepares the texts, icon names and item tiles with which a popup presents a bundle. A popup
 * passes its components to SetBundleUI, which shows the bundle's content first and then gives the
 * buy button its store item and callback, unless the bundle can't be sold. The time text relies on
 * the same level ranges and expiry times that decide whether a bundle is still offered.
 */
namespace Tormalyn;

/// <summary>Fills the popups that offer bundles.</summary>
public static partial class BundleManager
{
    /// <summary>The components of a popup that <see cref="SetBundleUI"/> fills.</summary>
    public class BundleUIRefs(Label title, Transform goldOffer, Transform epicOffer, Label goldLabel,
        Label epicLabel, Label buyLabel, Grid itemGrid,
        ButtonBundleBuy buttonBundleBuy, Action OnPurchase)
    {
        public Label title = title;
        public Transform goldOffer = goldOffer, epicOffer = epicOffer;
        public Label goldLabel = goldLabel, epicLabel = epicLabel, buyLabel = buyLabel;
        public Grid itemGrid = itemGrid;
        public ButtonBundleBuy buttonBundleBuy = buttonBundleBuy;
        public Action OnPurchase = OnPurchase;
    }

    static readonly Vector3 tileScale = new(0.75f, 0.75f, 0);

    public static string GetIcon(BundleDef bundle) => bundle.localType switch
    {
        LocalBundleType.StarterBundleII => "starterBundleIcon_1",
        LocalBundleType.StarterBundleIII => "starterBundleIcon_2",
        _ => "starterBundleIcon",
    };

    /// <summary>Returns the first currency that a bundle contains, or gold if it contains none.</summary>
    public static E.Currency GetCurrencyBundleGives(BundleDef bundle)
    {
        // The order decides when a bundle has several currencies: one with 150,000 gold and 1000
        // epic coins counts as gold.
        if (bundle.gold > 0) return E.Currency.Gold;
        if (bundle.challengeTickets > 0) return E.Currency.Tickets;
        if (bundle.perkPoints > 0) return E.Currency.Perks;
        if (bundle.petOrbs > 0) return E.Currency.Orbs;
        if (bundle.epicCoins > 0) return E.Currency.Epic;
        return E.Currency.Gold;
    }

    public static string GetTimeLeftString(BundleDef bundle)
    {
        if (bundle.timingType == BundleTimingType.Level)
        {
            // This is 0 if no level range fits the hero, which gives "0 Levels left."
            int levelsLeft = LevelsLeftWithBundle(bundle);
            return levelsLeft == 1 ? "Last Level!" : $"{levelsLeft} Levels left.";
        }
        var timeLeft = GetTimeRemaining(bundle);
        // Time that has run out has negative parts, which become 0 here. Five seconds after the
        // end, the text is 00:00:00 and has no minus signs.
        int hours = Math.Clamp(timeLeft.Hours, 0, 24);
        int minutes = Math.Clamp(timeLeft.Minutes, 0, 60);
        int seconds = Math.Clamp(timeLeft.Seconds, 0, 60);
        return $"{hours:D2}:{minutes:D2}:{seconds:D2}";
    }

    /// <summary>
    /// The template needs both a CmpBundleItem and a ButtonOvi, because neither result is checked
    /// for null.
    /// </summary>
    public static CmpBundleItem MakeCmpBundleItem(CmpBundleItem template, Transform parent)
    {
        var tile = GameResources.Instantiate(template, parent).Get<CmpBundleItem>()!;
        tile.Transform.LocalScale = tileScale;

        // The button returns to its starting scale when the player releases it.
        tile.Get<ButtonOvi>()!.startingScale = tileScale;
        return tile;
    }

    /// <summary>
    /// Meant for a freshly opened popup: a call adds tiles and a callback to those already there,
    /// and removes none.
    /// </summary>
    public static void SetBundleUI(BundleUIRefs refs, BundleDef def, CmpBundleItem template)
    {
        refs.title.Text = def.name;

        // Some bundles show their gold and Dozu Voded as tiles, like items.
        ShowCurrency(refs.goldOffer, refs.goldLabel, def.useCurrencyItems ? 0 : def.gold);
        ShowCurrency(refs.epicOffer, refs.epicLabel, def.useCurrencyItems ? 0 : def.epicCoins);
        // A bundle with useCurrencyItems, 300,000 gold and 2500 epic coins hides both lines above
        // and gets two tiles, ahead of its gear and consumables.
        if (def.useCurrencyItems && def.gold > 0) AddTile().SetCurrency(E.Currency.Gold, def.gold);
        if (def.useCurrencyItems && def.epicCoins > 0) AddTile().SetCurrency(E.Currency.Epic, def.epicCoins);

        foreach (int id in def.GearUnlockIds ?? [])
        {
            // RewardPlayer skips unknown gear ids in the same way, so no tile promises gear that
            // the hero won't get.
            if (Game.GearM.GetGearByID(id) is { } gear) AddTile().SetContent(gear);
        }
        // Yields nothing if the bundle has different numbers of ids and amounts, so no consumable
        // tiles appear then.
        foreach (var (item, amount) in GetUseItems(def)) AddTile().SetContent(item, amount);
        if (def.hasTimedBuff) AddTile().SetAsTimedBuff();

        if (def.Purchased || def.storeItemId == -1) return;
        // The store item is a copy, to which GetOfferFor attaches only the server's bundle. For a
        // local bundle, the purchase therefore takes its content from the game's data and not from
        // this def.
        refs.buttonBundleBuy.storeItem = Game.StoreItemM.GetOfferFor(def);
        refs.buttonBundleBuy.onPurchaseCallBack += refs.OnPurchase;

        CmpBundleItem AddTile() => MakeCmpBundleItem(template, refs.itemGrid.Transform);
    }

    static void ShowCurrency(Transform container, Label label, int amount)
    {
        container.Object.SetActive(amount > 0);
        if (amount > 0) label.Text = $"x{amount}";
    }
}
