namespace Tormalyn;

/// <summary>Colors, icons and effects that all shops have in common. Dozu Voded are purple, gold is yellow.</summary>
static class ShopStyle
{
    static readonly Color notOwnedIconColor = new(0.65f, 0.65f, 0.65f);
    static readonly Color ownedFrameColor = new(0.3f, 0.3f, 0.3f);

    public static string GetCurrencyIcon(int costType) => IsEpic(costType) ? "icon_epicCoin" : "icon_coin";

    public static Color GetNameColor(int costType)
    {
        var color = IsEpic(costType) ? E.UIColors.Purple : E.UIColors.Yellow;
        return ZelkUtils.HexToColor(GameDetails.UIColors[(int)color]);
    }

    /// <summary>Returns a dark tint for items that the hero doesn't own.</summary>
    public static Color GetIconColor(bool isOwned) => isOwned ? Color.White : notOwnedIconColor;

    public static Color GetFrameColor(bool isOwned) => isOwned ? ownedFrameColor : Color.Black;

    public static string GetLockIcon(BaseItemDef item) =>
        IsEpic(item.costType) || item.specialUnlockID != -1 ? "icon_lock_purple" : "icon_lock";

    /// <summary>
    /// Shows how much of the currency the hero has. The "+" button is only visible for gold, because there is no
    /// separate shop for Dozu Voded.
    /// </summary>
    public static void ShowBalance(Picture icon, Label amount, int costType)
    {
        icon.Transform.Parent!.Object.Get<ButtonOvi>("spritePurse/buttonMore").Object.SetActive(!IsEpic(costType));
        icon.SpriteName = GetCurrencyIcon(costType);
        int balance = IsEpic(costType) ? Game.CurPlayer.currencyEpicCoins : Game.CurPlayer.currentGold;
        amount.Text = Invariant.FormatWithCommas(balance);
    }

    /// <summary>
    /// Makes the tile of a bought item bounce and flash. The animation runs on the <see cref="UIManager"/>, so that it
    /// continues if the shop is closed.
    /// </summary>
    public static void PlayPurchaseEffect(SceneObject tile)
    {
        Bounce(tile.Transform);
        Game.UI.StartRoutine(TYUtils.FlashWidgetAlpha(tile.Get<Picture>("spriteFlash"), 0.1f));
    }

    /// <summary>
    /// Makes an object bounce after a purchase or an upgrade. The animation runs on the <see cref="UIManager"/>, so
    /// that it continues if the screen is closed.
    /// </summary>
    public static void Bounce(Transform transform) =>
        Game.UI.StartRoutine(TYUtils.ScaleBounce(transform, 0.15f, 0.07f, 0.07f));

    static bool IsEpic(int costType) => costType == CostType.Epic;
}
