/*
 * Shows a popup with a row for each attribute whose showInAttributes is set, in the order of
 * sortedAttribs. OnCreate looks up the widgets, OnStart calls Populate to fill the grid, and a row
 * writes its own texts in SetContents.
 */
namespace Tormalyn;

/// <summary>The list of all attributes of the hero.</summary>
public sealed class PopupAllAttributes : OviPopup
{
    public ScrollView uiScroll;
    public Grid uiGrid;

    readonly List<CmpAttribute> rows = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        uiScroll = Get<ScrollView>("containerGrid");
        uiGrid = uiScroll.Get<Grid>("panelGrid");
    }

    protected override void OnStart()
    {
        base.OnStart();
        Populate();
    }

    public void Populate()
    {
        var attribs = Game.Data.attributes.sortedAttribs.Where(attrib => attrib.showInAttributes);
        uiGrid.Fill(rows, "UI/Cmps/cmpAttribute", attribs, (row, attrib) => row.SetContents(attrib, this));
    }
}

/// <summary>A row for one attribute.</summary>
public sealed class CmpAttribute : Component
{
    public PopupAllAttributes popup;
    public Label labelName, labelDesc, labelValue;

    protected override void OnCreate()
    {
        labelName = Get<Label>("labelName");
        labelDesc = Get<Label>("labelDesc");
        labelValue = Get<Label>("labelValue");
    }

    public void SetContents(AttributeDef attribute, PopupAllAttributes popup)
    {
        this.popup = popup;
        labelName.Text = attribute.name;
        labelDesc.Text = attribute.desc;
        // MathF.Round takes halves to the even neighbor, so a display value of 2.5 shows as 2 and
        // 3.5 as 4.
        labelValue.Text = Invariant.Format(MathF.Round(Game.UI.GetAttribDisplayValue(attribute.attrib)));
    }
}
