/*
 * Fills a sliding popup with a title, a subtitle, an icon and an amount. SetContentsCurrency and
 * SetContentsItem both call Show, which writes the shared parts and hides the container that isn't
 * needed; for items, the name and description follow. The Okay button closes the popup.
 */
namespace Tormalyn;

/// <summary>
/// Shows a prize and its amount. Items must be shown before the hero gets them, since the popup also says how many of
/// them he can't carry.
/// </summary>
public sealed class PopupZelkPrize : SlidingPopup
{
    /// <summary>The icon of each <see cref="E.Currency"/>.</summary>
    static readonly string[] currencyIcons =
        ["icon_coin", "icon_epicCoin", "icon_challengeTickets", "icon_petorb", "icon_perkPoint", "Bonus_XP_Icon"];

    ButtonOvi okayButton;

    protected override void OnCreate()
    {
        base.OnCreate();
        okayButton = Get<ButtonOvi>("Main/Okay");
        okayButton.ClickCallback = TransOut;
    }

    /// <summary>
    /// The currency's value is the index in currencyIcons, so both must keep the same order. A
    /// value outside the array gives an empty sprite name instead of an exception.
    /// </summary>
    public void SetContentsCurrency(E.Currency currency, int amount, string title, string subtitle) =>
        Show("Currency", "Item", title, subtitle, amount, currencyIcons.ElementAtOrDefault((int)currency) ?? "");

    public void SetContentsItem(UseItemDef useItemDef, int amount, string title, string subtitle)
    {
        Show("Item", "Currency", title, subtitle, amount, "itemIcon_" + Invariant.Format(useItemDef.id));
        Get<Label>("Main/Item/Item_Name").Text = useItemDef.name;
        string? noRoomText = Game.UseItemM.GetNoRoomText(useItemDef, amount);
        Get<Label>("Main/Item/Item_Desc").Text = noRoomText ?? Game.UseItemM.GetItemDesc(useItemDef.id);
    }

    /// <summary>
    /// The container's name is also the prefix of its widgets: "Item" leads to
    /// "Main/Item/Item_Amount" and "Main/Item/Item_Icon".
    /// </summary>
    void Show(string container, string unusedContainer, string title, string subtitle, int amount, string icon)
    {
        Get<Label>("Main/Title").Text = title;
        Get<Label>("Main/SubTitle").Text = subtitle;
        Get<Label>($"Main/{container}/{container}_Amount").Text = "x" + Invariant.Format(amount);
        Get<Picture>($"Main/{container}/{container}_Icon").SpriteName = icon;
        Get<Widget>("Main/" + unusedContainer).Object.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) okayButton.OnClick();
    }
}
