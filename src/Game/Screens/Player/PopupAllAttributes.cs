/*
 * Lists the hero's attributes, each as a row with a name, a description and a rounded value.
 * OnCreate finds the grid, and OnStart then calls Populate, which gives Grid.Fill the attributes
 * to show and a callback by which each row fills itself.
 */
namespace Tormalyn;

/// Everything that can be said of the hero in numbers.
public sealed class PopupAllAttributes : OviPopup
{
    public ScrollView uiScroll;
    public Grid uiGrid;

    readonly List<CmpAttribute> rows = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        uiScroll = Find("containerGrid")!.Get<ScrollView>()!;
        uiGrid = uiScroll.Find("panelGrid")!.Get<Grid>()!;
    }

    protected override void OnStart()
    {
        base.OnStart();
        Populate();
    }

    /// <summary>
    /// The filter drops attributes without showInAttributes and keeps the order of sortedAttribs
    /// for the rest.
    /// </summary>
    public void Populate() =>
        uiGrid.Fill(rows, "UI/Cmps/cmpAttribute", Game.Data.attributes.sortedAttribs.Where(row => row.showInAttributes), (row, attrib) => row.SetContents(attrib, this));
}

public sealed class CmpAttribute : Component
{
    public PopupAllAttributes popup;
    public Label labelName, labelDesc, labelValue;

    protected override void OnCreate()
    {
        labelName = Find("labelName")!.Get<Label>()!;
        labelDesc = Find("labelDesc")!.Get<Label>()!;
        labelValue = Find("labelValue")!.Get<Label>()!;
    }

    public void SetContents(AttributeDef attrib, PopupAllAttributes pop)
    {
        popup = pop;
        (labelName.Text, labelDesc.Text) = (attrib.name, attrib.desc);
        // MathF.Round takes halves to the nearest even number, so 2.5 is shown as 2 and 3.5 as 4.
        labelValue.Text = Plain.Text(MathF.Round(Game.UI.GetAttribDisplayValue(attrib.attrib)));
    }
}
