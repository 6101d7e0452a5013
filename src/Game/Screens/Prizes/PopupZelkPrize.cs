namespace Tormalyn;

/// One prize with its amount. It was given before.
public sealed class PopupZelkPrize : Component
{
    /// By `E.Currency`.
    static readonly string[] currencyIcons = ["icon_coin", "icon_epicCoin", "icon_challengeTickets", "icon_petorb", "icon_perkPoint", "Bonus_XP_Icon"];

    Dictionary<string, Component> components = [];

    protected override void OnCreate() => Game.DicAll(Object, out components);

    public void SetContentsCurrency(E.Currency currency, int amount, string title, string subtitle)
    {
        Show("Currency", title, subtitle, amount, currencyIcons.ElementAtOrDefault((int)currency) ?? "");
        Part<Widget>("Item").Object.SetActive(false);
    }

    public void SetContentsItem(UseItemDef useItemDef, int amount, string title, string subtitle)
    {
        Show("Item", title, subtitle, amount, "itemIcon_" + Plain.Text(useItemDef.id));
        Part<Label>("Item_Name").Text = useItemDef.name;
        Part<Label>("Item_Desc").Text = Game.UseItemM.GetItemDesc(useItemDef.id);
        Part<Widget>("Currency").Object.SetActive(false);
    }

    void Show(string form, string title, string subtitle, int amount, string icon)
    {
        Part<Label>("Title").Text = title;
        Part<Label>("SubTitle").Text = subtitle;
        Part<Label>(form + "_Amount").Text = "x" + Plain.Text(amount);
        Part<Picture>(form + "_Icon").SpriteName = icon;
    }

    T Part<T>(string name) where T : Component => (T)components[$"{name}_{typeof(T).Name}"];
}
