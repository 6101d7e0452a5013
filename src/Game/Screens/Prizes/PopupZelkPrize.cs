namespace Tormalyn;

/// <summary>
/// One prize with its amount. An item is shown before it is given, while the bag still tells whether it fits.
/// </summary>
public sealed class PopupZelkPrize : SlidingPopup
{
    /// <summary>By <see cref="E.Currency"/>.</summary>
    static readonly string[] currencyIcons =
        ["icon_coin", "icon_epicCoin", "icon_challengeTickets", "icon_petorb", "icon_perkPoint", "Bonus_XP_Icon"];

    ButtonOvi okay;

    protected override void OnCreate()
    {
        base.OnCreate();
        okay = Get<ButtonOvi>("Main/Okay");
        okay.ClickCallback = TransOut;
    }

    public void SetContentsCurrency(E.Currency currency, int amount, string title, string subtitle) =>
        Show("Currency", "Item", title, subtitle, amount, currencyIcons.ElementAtOrDefault((int)currency) ?? "");

    public void SetContentsItem(UseItemDef useItemDef, int amount, string title, string subtitle)
    {
        Show("Item", "Currency", title, subtitle, amount, "itemIcon_" + Invariant.Format(useItemDef.id));
        Get<Label>("Main/Item/Item_Name").Text = useItemDef.name;
        Get<Label>("Main/Item/Item_Desc").Text = Game.UseItemM.GetNoRoomText(useItemDef, amount) ?? Game.UseItemM.GetItemDesc(useItemDef.id);
    }

    void Show(string form, string otherForm, string title, string subtitle, int amount, string icon)
    {
        Get<Label>("Main/Title").Text = title;
        Get<Label>("Main/SubTitle").Text = subtitle;
        Get<Label>($"Main/{form}/{form}_Amount").Text = "x" + Invariant.Format(amount);
        Get<Picture>($"Main/{form}/{form}_Icon").SpriteName = icon;
        Get<Widget>("Main/" + otherForm).Object.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) okay.OnClick();
    }
}
