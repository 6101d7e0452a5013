/*
 * Builds the popup as a node tree: a titled window holds a scroll list, its scroll bar and a close
 * button. AttributeRows turns the sorted attribute data into rows, with HasName leaving out
 * entries that lack a name.
 */
namespace Tormalyn.Content;

/// <summary>The popup that explains the hero's attributes.</summary>
static class popupAttributesLayout
{
    const int rowHeight = 150;

    public static Node Popup => new Popup("popupAttributes")
    {
        With<popupAttributes>(),
        new Window("containerBG", size: (1400, 1840), title: "TRAITS EXPLAINED", ribbon: "ribbon_blue")
        {
            new Scroll("containerList", at: (-25, 80), size: (1190, 1400)) { Each(AttributeRows) },
            new ScrollBarTrack("scrollBar", at: (605, 80), height: 1400),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -770), size: (500, 150)),
        },
    };

    /// <summary>
    /// The index counts the rows left after filtering, so a hidden attribute leaves no gap. Rows
    /// are 164 apart: y is 622, then 458, then 294.
    /// </summary>
    static IEnumerable<Node> AttributeRows => Game.Data.attributes.sortedAttribs
        .Where(attribute => attribute.showInAttributes && HasName(attribute))
        .Select((attribute, i) => new Row("row" + i, at: (0, 622 - i * (rowHeight + 14)), size: (1170, rowHeight))
        {
            new BodyText("labelName", GameDetails.GetAttribText(attribute.attrib), at: (-545, 26), size: 50, box: (1090, 60), pivot: Pivot.Left),
            new BodyText("labelDesc", attribute.desc, at: (-545, -32), size: 38, box: (1090, 48), color: UiColors.Brown, pivot: Pivot.Left),
        });

    static bool HasName(AttributeDef attribute)
    {
        // An attribute value outside the list gives null instead of an exception, and so counts as
        // nameless.
        string? name = GameDetails.attribBonusText.ElementAtOrDefault((int)attribute.attrib);
        return !string.IsNullOrEmpty(name);
    }
}
