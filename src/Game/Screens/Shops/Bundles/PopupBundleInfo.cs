/*
 * Opens the info popup and fills its labels and icon. The overloads for use items and gear only
 * build the texts and the icon name, then pass them to the overload with four strings, which
 * activates the popup and writes to its component.
 */
namespace Tormalyn;

/// <summary>Shows the details of an item in a bundle.</summary>
public sealed class PopupBundleInfo : Component
{
    public Label labelItemName, labelAccessoryDesc, labelAmount;
    public Picture spriteItem;

    protected override void OnCreate()
    {
        labelItemName = Get<Label>("container/labelItemName");
        labelAccessoryDesc = Get<Label>("container/parentItem/labelAccessoryDesc");
        spriteItem = Get<Picture>("container/parentItem/spriteItemBorder/spriteItem");
        labelAmount = Get<Label>("container/parentItem/spriteItemBorder/labelAmount");
    }

    public static void Show(string name, string desc, string amount, string icon)
    {
        // Without an active popup that has this component, the call ends here and no text is set.
        if (Game.PopupM.SetActivePopup(E.PopupList.BundleInfo)?.Get<PopupBundleInfo>() is not { } popup) return;

        popup.labelItemName.Text = name;
        popup.labelAccessoryDesc.Text = desc;
        popup.labelAmount.Text = amount;
        popup.spriteItem.SpriteName = icon;
    }

    public static void Show(UseItemDef item, string amount) =>
        Show(item.name, item.FinalDesc, amount, "itemIcon_" + Invariant.Format(item.id));

    /// <summary>Shows a piece of gear with all its attributes.</summary>
    public static void Show(GearDef gear)
    {
        string description = gear.desc;
        // Appends one line per attribute, with the value converted for display first. Gear without
        // attributes shows only its own description.
        foreach (var (attrib, attribValue) in gear.attribsD)
        {
            string value = Invariant.Format(Game.UI.GetAttribDisplayValue(attrib, attribValue.Value));
            description += $" \n {GameDetails.GetAttribText(attrib)} [00ff00]+{value}[-]";
        }

        Show(gear.name, description, "", "gearIcon_" + Invariant.Format(gear.id));
    }
}
