/*
 * Builds the world map panel: a map that fills the screen, a title, a back button that leads to
 * the game mode panel, and a window that describes one stage at a time.
 */
namespace Tormalyn.Content;

/// The lands from above, and the stage that can be played.
static class WorldMap
{
    /// <summary>
    /// Positions inside "containerStage" are relative to its center at -560, so its buttons at -210
    /// appear at -770. The three ButtonOvi get no action here, and both stage labels start empty,
    /// so code at run time has to supply them.
    /// </summary>
    public static Node Panel => new Sheet("panelWorldMap")
    {
        With<PanelWorldMap>(),
        new Image("spriteMap", "worldMap_0", size: (1536, 2048)) { With<TouchArea>() },
        new Image("spriteRibbon", "ribbon", at: (0, 930), size: (900, 136)),
        new Title("labelTitle", "WORLD MAP", at: (0, 937), size: 76, box: (600, 110), color: Shades.Gold),
        new RoundButton<ButtonBack>("buttonBack", "<", at: (-670, 930), size: 120, set: b => b.panel = UIManager.Panels.GameMode),
        new Window("containerStage", (1240, 760), at: (0, -560))
        {
            new Icon("spriteArea", "areaSprite_0", at: (-380, 130), size: 330),
            new Icon("spriteDone", "dailyLogin_checkmark", at: (-280, 30), size: 170),
            new Line("labelName", "", at: (-170, 180), size: 96, box: (700, 110), pivot: Pivot.Left),
            new Line("labelArea", "", at: (-170, 80), size: 60, box: (700, 76), color: Shades.Brown, pivot: Pivot.Left),
            new RoundButton<ButtonOvi>("buttonBefore", "<", at: (-440, -210), size: 150),
            new Button<ButtonOvi>("buttonPlay", "PLAY", at: (0, -210), size: (560, 190), letters: 100),
            new RoundButton<ButtonOvi>("buttonNext", ">", at: (440, -210), size: 150),
        },
    };
}
