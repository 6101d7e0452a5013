/*
 * Builds the skills popup from top to bottom: the box about the selected skill with its learn
 * button, the skill points with the reset button and a tab beside them, and a scrolling grid of
 * skills. The grid starts empty, and its tiles come from the Tile property. Grid and tiles both
 * take their measures from LearnableTile.
 */
namespace Tormalyn.Content;

/// <summary>The popup in which the hero learns skills.</summary>
static class PopupSkillsLayout
{
    /// <summary>
    /// Five cells of 250 make the scroll area 1250 wide, which fits the inner width of 1296. A
    /// sixth column would not.
    /// </summary>
    const int listHeight = 1060, listY = -360, columns = 5;

    public static Node Popup => new Popup("popupSkills")
    {
        With<PopupSkills>(),
        LargePopup.TitledWindow("SKILLS", "ribbon_purple"),
        new Box("containerInfo", at: (0, 565))
        {
            new LearnableInfoBox("cmpSkillInfo", height: 470)
            {
                // The constructor of LearnableInfoBox has already added the tile and the texts
                // when this and the parts below are added. The label for the required skill spans
                // x -284 to 606 and so covers the place of the arrow and the button.
                With<CmpSkillInfo>(),
                new Title("labelReqSkill", "", at: (LearnableInfoBox.TextRight, -150), size: 50, box: (890, 80),
                    color: UiColors.Red, pivot: Pivot.Right),
                new CostButton<ButtonUpgradeSkill>("buttonBuy", "icon_levelUp", at: (391, -145), size: (430, 140),
                    caption: "LEARN", label: "labelButton"),
                new Icon("spriteArrow", "guideArrow", at: (110, -140), size: 120, angle: 90)
                {
                    With<PositionTween>(t =>
                    {
                        // The arrow swings between x 60 and 100. It is 120 wide, so it reaches 160
                        // at most and stays clear of the button, which begins at 176.
                        t.From = new(60, -140, 0);
                        t.To = new(100, -140, 0);
                        t.Duration = 0.4f;
                        t.RepeatMode = RepeatMode.PingPong;
                    }),
                },
            },
        },
        new Counter("containerSkillPoints", "icon_levelUp", "labelSkillPoints", at: (0, 252), width: 280)
        {
            new CostButton<ButtonRespec>("buttonRespec", "icon_coin", at: (418, 0), size: (460, 120), caption: "RESET",
                sprite: "buttonMainGame_orange", label: "labelButton"),
        },
        new Image("tab", "frame_tab", at: (-470, 245), size: (330, 120))
        {
            With<TouchArea>(),
            With<ButtonSkillTab>(),
            new Image("spriteTabSelected", "frame_tab_active", size: (330, 120), active: false),
            new Title("label", "ALL SKILLS", at: (0, -6), size: 46),
        },
        new Image("spriteListBG", "panel_sunk", at: (0, listY), size: (LargePopup.InnerWidth, listHeight + 32)),
        new Scroll("containerSkills", at: (-24, listY), size: (columns * LearnableTile.CellSize, listHeight))
        {
            new Node("panelGrid", at: (-columns * LearnableTile.CellSize / 2, listHeight / 2))
            {
                With<Grid>(g =>
                {
                    // Cells are 250 wide and tiles 236, which leaves 14 between neighbours.
                    g.CellWidth = LearnableTile.CellSize;
                    g.CellHeight = LearnableTile.CellSize;
                    g.Columns = columns;
                }),
            },
        },
        new ScrollBarTrack("scrollBar", at: (622, listY), height: listHeight - 20),
        LargePopup.CloseButton,
    };

    /// <summary>
    /// The select button is as large as the tile, so a press anywhere on the tile counts.
    /// </summary>
    public static Node Tile => new LearnableTile("cmpSkillIcon", "spriteSkillIcon")
    {
        With<CmpSkillIcon>(),
        LearnableTile.SelectButton<ButtonSelectSkill>(),
    };
}
