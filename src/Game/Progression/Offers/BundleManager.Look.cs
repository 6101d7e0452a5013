/*
 * Turns a bundle into what an offer screen shows: an icon name, one currency to stand for its
 * money, a text for the time left, and the filled screen itself. SetBundleUI does the filling
 * through the references that its caller collects in BundleUIRefs. It writes the title and the
 * money lines, adds tiles to the grid for other content, and connects the buy button last.
 */
namespace Tormalyn;

/// <summary>How a pack looks in the screens that offer it.</summary>
public static partial class BundleManager
{
    /// <summary>The parts of such a screen.</summary>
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

    /// <summary>The first kind of money in it.</summary>
    public static E.Currency GetCurrencyBundleGives(BundleDef bundle) =>
        bundle.gold > 0 ? E.Currency.Gold
        : bundle.challengeTickets > 0 ? E.Currency.Tickets
        : bundle.perkPoints > 0 ? E.Currency.Perks
        : bundle.petOrbs > 0 ? E.Currency.Orbs
        : bundle.epicCoins > 0 ? E.Currency.Epic
        : E.Currency.Gold;

    /// <summary>
    /// The hero's current level counts as one that is left. In a range that ends at 100, level 98
    /// gives "3 Levels left." and level 100 gives "Last Level!".
    /// </summary>
    public static string GetTimeLeftString(BundleDef bundle)
    {
        if (bundle.timingType == BundleTimingType.Level)
            return LevelsLeftWithBundle(bundle) is var levels && levels == 1 ? "Last Level!" : $"{levels} Levels left.";
        var left = GetTimeRemaining(bundle);
        // The parts of a negative TimeSpan are zero or negative, so the lower limits make an
        // expired bundle read 00:00:00.
        return $"{Math.Clamp(left.Hours, 0, 24):D2}:{Math.Clamp(left.Minutes, 0, 60):D2}:{Math.Clamp(left.Seconds, 0, 60):D2}";
    }

    public static CmpBundleItem MakeCmpBundleItem(CmpBundleItem template, Transform parent)
    {
        var tile = GameResources.Instantiate(template, parent).Get<CmpBundleItem>()!;
        // Its button goes back to this size when it is let go.
        tile.Get<ButtonOvi>()!.startingScale = tile.Transform.LocalScale = tileScale;
        return tile;
    }

    public static void SetBundleUI(BundleUIRefs refs, BundleDef def, CmpBundleItem template)
    {
        refs.title.Text = def.name;
        // An amount of 0 hides the line, so money that gets a tile below isn't shown twice.
        ShowMoney(refs.goldOffer, refs.goldLabel, def.useCurrencyItems ? 0 : def.gold);
        ShowMoney(refs.epicOffer, refs.epicLabel, def.useCurrencyItems ? 0 : def.epicCoins);
        if (def is { useCurrencyItems: true, gold: > 0 }) Tile().SetCurrency(E.Currency.Gold, def.gold);
        if (def is { useCurrencyItems: true, epicCoins: > 0 }) Tile().SetCurrency(E.Currency.Epic, def.epicCoins);

        foreach (int id in def.GearUnlockIds ?? [])
            if (Game.GearM.GetGearByID(id) is { } gear) Tile().SetContent(gear);
        foreach (var (item, amount) in UseItems(def)) Tile().SetContent(item, amount);
        if (def.hasTimedBuff) Tile().SetAsTimedBuff();

        // The content stays visible in both cases, but the button gets no offer. An id of -1 must
        // not reach GetOfferFor, which uses it as an array index.
        if (def.Purchased || def.storeItemId == -1) return;
        refs.buttonBundleBuy.storeItem = Game.StoreItemM.GetOfferFor(def);
        refs.buttonBundleBuy.onPurchaseCallBack += refs.OnPurchase;

        CmpBundleItem Tile() => MakeCmpBundleItem(template, refs.itemGrid.Transform);
    }

    static void ShowMoney(Transform line, Label label, int amount)
    {
        line.Object.SetActive(amount > 0);
        // A hidden label keeps its old text.
        if (amount > 0) label.Text = $"x{amount}";
    }
}
