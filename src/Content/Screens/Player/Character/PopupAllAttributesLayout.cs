namespace Tormalyn.Content;

/// <summary>The list of all attributes of the hero.</summary>
static class PopupAllAttributesLayout
{
    const int rowWidth = 1250;
    const int rowHeight = 158;

    public static Node Popup => new Popup("popupAllAttributes")
    {
        With<PopupAllAttributes>(),
        new Window("containerBG", size: (1440, 1840), title: "TRAITS", ribbon: "ribbon_blue"),
        ScrollGrid.Create("containerGrid", "panelGrid", at: (-24, -14), size: (rowWidth, 1640), columns: 1, rowHeight),
        new CloseButton(at: (650, 900)),
    };

    public static Node Row => new Row("cmpAttribute", at: default, size: (rowWidth - 10, rowHeight - 12))
    {
        With<CmpAttribute>(),
        // The description is larger than the name, because the names are abbreviations that new players don't know.
        new BodyText("labelName", "", at: (-580, 31), size: 36, box: (900, 50), color: UiColors.Brown, pivot: Pivot.Left),
        new BodyText("labelDesc", "", at: (-580, -22), size: 50, box: (940, 64), pivot: Pivot.Left),
        new Title("labelValue", "", at: (580, 0), size: 60, box: (230, 80), color: UiColors.Gold, pivot: Pivot.Right),
    };
}
