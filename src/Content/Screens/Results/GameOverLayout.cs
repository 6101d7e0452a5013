/*
 * Builds the node tree of the results panel: stats at the top, then a tip or an ad offer, the
 * buttons, and the quest and rank at the bottom. The tree gives only positions, styles and first
 * states, while the attached GameOver component and the button components bring the behavior.
 * Several pairs of nodes share a place, such as containerGold and containerEpic, containerTips and
 * containerWatchAd, or buttonBonusAd and containerDDRank. Showing both nodes of a pair at once
 * would draw them over each other.
 */
namespace Tormalyn.Content;

/// <summary>The panel with the results of a run.</summary>
static class GameOverLayout
{
    /// <summary>
    /// All four buttons have this width, because they share one grid. A cell is 14 wider, so four
    /// visible buttons take 4 * 320 = 1280 and still fit in the window, which is 1400 wide.
    /// </summary>
    const int buttonWidth = 306;

    /// <summary>
    /// Each access builds a new tree. containerTips and containerButtons start out transparent, and
    /// containerWatchAd and buttonBonusAd start out inactive, so they stay hidden until other code
    /// shows them.
    /// </summary>
    public static Node Panel => new FullScreenPanel("panelGameOver")
    {
        With<GameOver>(),
        new Image("spriteBG", "white", size: (1600, 2100), color: UiColors.Backdrop) { With<TouchArea>() },
        new Window("window", (1400, 1130), at: (0, 205)),
        new Image("spriteRibbon", "ribbon", at: (0, 770), size: (1150, 170)),
        new Box("containerStats", at: (0, 470))
        {
            new Title("labelTitle", "GAME OVER", at: (0, 308), size: 108, box: (800, 140), color: UiColors.Gold),
            new RunStatBox("containerTime", "icon_levelFlag", "labelTime", "Meters", at: (-420, 0))
            {
                new Icon("spriteLoop", "loop1", at: (130, 90), size: 100),
            },
            new RunStatBox("containerKills", "icon_skull", "labelKills", "Enemies", at: (0, 0)),
            new RunStatBox("containerGold", "icon_coin", "labelGold", "Gold", at: (420, 0)) { Multiplier },
            new RunStatBox("containerEpic", "icon_epicCoin", "labelEpic", "Dozu Voded", at: (420, 0)) { Multiplier },
        },
        new Title("labelNewBest", "NEW BEST!", at: (-420, 650), size: 66, color: UiColors.Green),
        new Box("containerTips", at: (0, 130), size: (1240, 260), alpha: 0)
        {
            new Icon("spriteIcon", "popUp_jebTip", at: (-490, 0), size: 260),
            new BodyText("labelTip", "", at: (110, 0), size: 56, box: (860, 200), align: Align.Left),
        },
        new Box("containerWatchAd", at: (0, 130), active: false)
        {
            new Button<ButtonGetItem>("buttonWatchAd", "VIEW A CARD FOR AN ITEM", size: (1100, 210),
                sprite: "buttonMainGame_purple", icon: "icon_storeItems")
            {
                // Placed 60 below the center of a button that is 210 high, so it stays inside the
                // lower edge at -105.
                new Title("labelRareChance", "", at: (80, -60), size: 38),
            },
        },
        new Box("containerButtons", at: (0, -170), alpha: 0)
        {
            // The grid centers the visible buttons, without gaps for the hidden ones.
            With<Grid>(g =>
            {
                g.CellWidth = buttonWidth + 14;
                // The height of the tallest buttons, RETRY and OKAY. SHARE and RANKS are 140 high
                // and fit in the same cell.
                g.CellHeight = 170;
                g.Pivot = Pivot.Center;
            }),
            new Button<ButtonTweet>("buttonTweet", "SHARE", size: (buttonWidth, 140), sprite: "button_game_blue", fontSize: 52),
            new Button<ButtonGameOverRetry>("buttonRetry", "RETRY", size: (buttonWidth, 170), sprite: "buttonMainGame_orange", fontSize: 70),
            new Button<ButtonOvi>("buttonOkay", "OKAY", size: (buttonWidth, 170), fontSize: 70),
            new Button<ButtonMainMenuLeaderboard>("buttonLeaderboard", "RANKS", size: (buttonWidth, 140),
                sprite: "button_game_blue", fontSize: 52),
        },

        // Everything below appears only after a few runs, so it is at the bottom of the screen.
        new Row("containerQuest", at: (0, -510), size: (1400, 270))
        {
            new Icon("spriteQuest", "quest_Icon", at: (-570, 0), size: 170) { With<TouchArea>(), With<ButtonQuest>() },
            new Icon("spriteDungeon", "dungeonMap_0", at: (-570, 0), size: 170),
            new BodyText("labelTitle", "QUEST", at: (-450, 76), size: 56, pivot: Pivot.Left),
            new BodyText("labelDesc", "", at: (-450, 12), size: 44, box: (900, 56), color: UiColors.Brown, pivot: Pivot.Left),
            new Image("spriteFrame", "bar_frame_gold", at: (0, -66), size: (900, 78)),
            new Image("spriteFill", "bar_fill_gold", at: (0, -66), size: (872, 50)),
            new Icon("spriteCollect", "quest_reward", at: (570, 0), size: 170) { With<TouchArea>(), With<ButtonQuestReward>() },
        },
        new Button<ButtonWatchAd>("buttonBonusAd", "VIEW A CARD FOR GOLD", at: (0, -780), size: (900, 150),
            sprite: "buttonFancy", icon: "icon_coin", active: false),
        new Box("containerDDRank", at: (0, -780))
        {
            new Image("plate", "notice", size: (620, 140)),
            new BodyText("labelName", "Your rank", at: (-260, 0), size: 50, color: UiColors.Cream, pivot: Pivot.Left),
            new Title("labelDDRank", "???", at: (130, 0), size: 66, box: (280, 90)),
        },
    };

    /// <summary>
    /// Creates a new label on each access, so containerGold and containerEpic each get one of their
    /// own.
    /// </summary>
    static Node Multiplier => new Title("labelMultiplier", "x2", at: (130, 90), size: 64, color: UiColors.Green);
}
