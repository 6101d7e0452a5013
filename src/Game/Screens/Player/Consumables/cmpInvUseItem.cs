/*
 * Binds the widgets of one cell to the content that it shows. The constructor finds the widgets
 * and hides the optional ones, then a SetFromDef overload or the caller itself fills in texts and
 * icon. SetFrameColor judges by that content, so it has to be called after the filling, and again
 * when the selection changes.
 */
namespace Tormalyn;

/// <summary>A cell of an inventory or a shop, with an item, a piece of gear or a buff.</summary>
public sealed class cmpInvUseItem
{
    public GearDef? gearDef;
    public UseItemDef? useItemDef;
    public TimedBuff? timedBuffDef;
    public UseableItem? item;
    public readonly SceneObject go;
    public readonly ButtonOvi button;
    public readonly Picture mainFrame, innerFrame, mainIcon;
    public readonly Label miniLabel, newLabel;
    public int index;
    public string description = "";
    public string name = "";
    public int price, currentAmount, maxAmount;

    public cmpInvUseItem(SceneObject root, int index)
    {
        go = root;
        this.index = index;
        button = root.Get<ButtonOvi>("Button");
        mainFrame = root.Get<Picture>("Frame");
        innerFrame = root.Get<Picture>("InnerFrame");
        mainIcon = root.Get<Picture>("Icon");
        miniLabel = root.Get<Label>("miniLabel");
        newLabel = root.Get<Label>("newLabel");
        newLabel.Object.SetActive(false);
        innerFrame.Object.SetActive(false);
        miniLabel.Text = "";
    }

    public void SetFromDef(UseItemDef def)
    {
        useItemDef = def;
        ShowContent($"itemIcon_{def.id}", def.name, def.desc, def.cost);
        currentAmount = Game.UseItemM.GetItemQuantity(def.id);
        // The cast drops a fraction, so 5.8 allows 5 items. An amount of 5 then shows "Maxed" in
        // red, and 3 shows "x3" in white.
        maxAmount = (int)Game.GetAttrib(E.Attribs.MaxUseItems);

        bool isMaxed = currentAmount >= maxAmount;
        miniLabel.Text = isMaxed ? "Maxed" : $"x{currentAmount}";
        miniLabel.Color = isMaxed ? Colors.UIRed : Color.White;
    }

    public void SetFromDef(GearDef def)
    {
        gearDef = def;
        ShowContent($"gearIcon_{def.id}", def.name, def.desc, def.cost);
    }

    public void SetFromDef(TimedBuff def)
    {
        timedBuffDef = def;
        // The constructor has hidden this frame, and only buffs bring it back.
        innerFrame.Object.SetActive(true);
        innerFrame.SpriteName = TimedBuffManager.GetDefString(def, TimedBuff.DefValues.innerIconFrame);
        ShowContent(def.icon, def.name, def.desc, def.cost);
    }

    void ShowContent(string icon, string name, string description, int price)
    {
        mainIcon.SpriteName = icon;
        this.name = name;
        this.description = description;
        this.price = price;
    }

    /// <summary>
    /// Colors the frame: green if the cell is selected, gray if the hero owns the content, black if not.
    /// </summary>
    public void SetFrameColor(bool selected)
    {
        if (selected) mainFrame.Color = Colors.UISelectedFrame;
        else mainFrame.Color = IsOwned() ? Colors.Grey : Color.Black;
    }

    /// <summary>
    /// Buffs count as owned wherever they are shown. Only the SetFromDef methods set the three
    /// definitions, so a cell that has just an item counts as not owned.
    /// </summary>
    bool IsOwned()
    {
        if (gearDef is not null) return Game.GearM.OwnsGear(gearDef.id);
        if (timedBuffDef is not null) return true;

        return useItemDef is not null && currentAmount > 0;
    }
}
