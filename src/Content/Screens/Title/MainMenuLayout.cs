/*
 * Builds the title screen from back to front: a veil over the background, the logo with sparkles,
 * two enemies beside a cheering hero, and the buttons. Each hero slot is a button that passes its
 * slot number to ButtonSelectPlayer. The buttons for ranks and Google Play start inactive, so
 * other code has to show them.
 */
namespace Tormalyn.Content;

/// <summary>The title screen.</summary>
static class MainMenuLayout
{
    public const int LogoY = 690;

    /// <summary>
    /// A spacing of 245 leaves a gap of 35 between slots of height 210.
    /// </summary>
    const int slotWidth = 1040, slotHeight = 210, slotSpacing = 245;

    public static Node Panel => new FullScreenPanel("panelMainMenu")
    {
        With<MainMenu>(),
        new Image("veil", "white", size: (1600, 2100), color: UiColors.DarkPurple.WithAlpha(0.25f)) { With<TouchArea>() },
        new Image("logo", "logo", at: (0, LogoY))
        {
            Sparkle(-430, 70),
            Sparkle(110, 90),
            Sparkle(470, -40),
        },
        CharacterSprite.Enemy(5, at: (-290, 190), size: 1.1f),
        CharacterSprite.Enemy(12, at: (290, 190), size: 1.1f),
        CharacterSprite.CheeringHero(at: (0, 190), size: 1.5f),
        new Box("containerButtons")
        {
            Each(Enumerable.Range(0, SaveDataManager.HeroCount).Select(HeroSlot)),
            new Box("containerRow", at: (0, -745))
            {
                With<Grid>(g =>
                {
                    // The middle button is 440 wide and its neighbors 400, so this cell width
                    // leaves a gap of 20 on both sides of it.
                    g.CellWidth = 440;
                    g.Pivot = Pivot.Center;
                }),
                new Button<ButtonMainMenuRate>("buttonRate", "RATE US", size: (400, 130), sprite: "button_game_blue", fontSize: 48)
                {
                    new Icon("spriteFlag", "notifybig", at: (180, 50), size: 70),
                },
                new Button<ButtonOptions>("buttonOptions", "OPTIONS", size: (440, 140)),
                new Button<ButtonMainMenuMoreGames>("buttonMoreGames", "MORE GAMES", size: (400, 130),
                    sprite: "button_game_blue", fontSize: 48),
            },
            new Button<ButtonMainMenuLeaderboard>("buttonLeaderboard", "RANKS", at: (0, -895), size: (440, 130),
                sprite: "buttonMainGame_orange", fontSize: 48, active: false),
            new Button<ButtonGooglePlay>("buttonGooglePlay", "GOOGLE PLAY", at: (-500, -895), size: (440, 120),
                sprite: "buttonPlain", fontSize: 44, active: false),
        },
        new Title("labelVersion", "", at: (740, -990), size: 34, pivot: Pivot.Right),
    };

    /// <summary>
    /// The position is relative to the logo. The sparkle starts fully transparent and stays
    /// invisible until ToggleAlphaOvi changes its alpha.
    /// </summary>
    static Node Sparkle(int x, int y) => new Icon("spriteGlint", "fxSparkle", at: (x, y), size: 110, alpha: 0)
    {
        With<ToggleAlphaOvi>(t =>
        {
            t.holdTime = 0.25f;
            t.holdVariance = 0.08f;
            t.swapRate = 3;
            t.swapVariance = 1.5f;
        }),
    };

    /// <summary>
    /// Slots count from 0, but button names from 1, so slot 0 is "button1". Slots 0, 1 and 2 are
    /// centered at -20, -265 and -510. A fourth would be at -755, on top of the button row at -745.
    /// The parts for an existing hero and the "NEW HERO" label are both active here, so the choice
    /// between them is made at run time.
    /// </summary>
    static Node HeroSlot(int slot) =>
        new Image("button" + (slot + 1), "button_game_blue", at: (0, -20 - slot * slotSpacing), size: (slotWidth, slotHeight))
        {
            With<TouchArea>(),
            With<ButtonSelectPlayer>(b => b.playerSlot = slot),
            new Image("spriteArea", "charScreen_area0", at: (-385, 8), size: (170, 170)),
            new Icon("spriteIcon", "icon_levelFlag", at: (-220, 8), size: 100)
            {
                new Title("labelName", "VELL", at: (70, 0), size: 76, pivot: Pivot.Left),
            },
            new Image("spriteActive", "buttonMainGame", at: (330, 4), size: (270, 120)),
            new Title("labelProgress", "", at: (330, 12), size: 62, box: (240, 80)),
            new Title("labelNewGame", "NEW HERO", at: (0, 10), size: 72),
            CharacterSprite.Hero("spritePlayer", at: (-385, -70), size: 0.72f),
        };
}
