namespace Tormalyn.Content;

/// What the hero's attributes mean.
static class popupAttributesLayout
{
    const int rowHeight = 150;

    public static Node Popup => new Popup("popupAttributes")
    {
        With<popupAttributes>(),
        new Window("containerBG", size: (1400, 1840), title: "TRAITS EXPLAINED", ribbon: "ribbon_blue")
        {
            new Scroll("containerList", at: (-25, 80), size: (1190, 1400)) { Each(Meanings) },
            new Track("scrollBar", at: (605, 80), height: 1400),
            new Button<ButtonOptionsOkay>("buttonOkay", "OKAY", at: (0, -770), size: (500, 150)),
        },
    };

    /// The rarer ones have no name of their own.
    static IEnumerable<Node> Meanings => Game.Data.attributes.sortedAttribs
        .Where(row => row.showInAttributes && GameDetails.attribBonusText.ElementAtOrDefault((int)row.attrib) is not (null or ""))
        .Select((row, i) => new Row("row" + i, at: (0, 622 - i * (rowHeight + 14)), size: (1170, rowHeight))
        {
            new Line("labelName", GameDetails.GetAttribText(row.attrib), at: (-545, 26), size: 50, box: (1090, 60), pivot: Pivot.Left),
            new Line("labelDesc", row.desc, at: (-545, -32), size: 38, box: (1090, 48), color: Shades.Brown, pivot: Pivot.Left),
        });
}
