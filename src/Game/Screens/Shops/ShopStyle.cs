namespace Tormalyn;

/// <summary>
/// What all shops show alike: the money that a thing costs, and the hero's purse of it. Dozu Voded are purple, gold is
/// golden.
/// </summary>
static class ShopStyle
{
    static readonly Color strange = new(0.65f, 0.65f, 0.65f), ownFrame = new(0.3f, 0.3f, 0.3f);

    public static string GetCurrencyIcon(int costType) => IsEpic(costType) ? "icon_epicCoin" : "icon_coin";

    public static Color GetNameColor(int costType) =>
        ZelkUtils.HexToColor(GameDetails.UIColors[(int)(IsEpic(costType) ? E.UIColors.Purple : E.UIColors.Yellow)]);

    /// <summary>What is not his yet lies in the shade.</summary>
    public static Color GetIconColor(bool isOwned) => isOwned ? Color.White : strange;
    public static Color GetFrameColor(bool isOwned) => isOwned ? ownFrame : Color.Black;

    public static string GetLockIcon(BaseItemDef item) => IsEpic(item.costType) || item.specialUnlockID != -1 ? "icon_lock_purple" : "icon_lock";

    /// <summary>Only gold has a shop for its "+" to lead to.</summary>
    public static void ShowBalance(Picture icon, Label amount, int costType)
    {
        icon.Transform.Parent!.Object.Get<ButtonOvi>("spritePurse/buttonMore").Object.SetActive(!IsEpic(costType));
        icon.SpriteName = GetCurrencyIcon(costType);
        amount.Text = Invariant.FormatWithCommas(IsEpic(costType) ? Game.CurPlayer.currencyEpicCoins : Game.CurPlayer.currentGold);
    }

    /// <summary>
    /// The tile on which something was bought jumps and lights up, even when the shop is closed meanwhile.
    /// </summary>
    public static void PlayPurchaseEffect(SceneObject tile)
    {
        Bounce(tile.Transform);
        Game.UI.StartRoutine(TYUtils.FlashWidgetAlpha(tile.Get<Picture>("spriteFlash"), 0.1f));
    }

    /// <summary>
    /// What has just been bought or raised swells for a moment, also when its screen is gone by then.
    /// </summary>
    public static void Bounce(Transform transform) => Game.UI.StartRoutine(TYUtils.ScaleBounce(transform, 0.15f, 0.07f, 0.07f));

    static bool IsEpic(int costType) => costType == CostType.Epic;
}
