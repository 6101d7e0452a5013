/*
 * Builds the popups from which a run is started: Battle for a single stage and Endless for the
 * arena. Each read of either property creates a new tree with its own component on the root.
 * Battle gets its two mode buttons from Way, and both popups get their close button from Close.
 * The start buttons share the type ButtonPopupNodeBattle, and isMaster is true only for master and
 * hero mode.
 */
namespace Tormalyn.Content;

/// Where runs begin.
static class Stages
{
    /// What opens on the map leaves room for the guide below.
    public const int Height = 1160, Middle = 320;

    /// <summary>
    /// Close is a child of the popup here, not of the window, so Middle has to be added to its
    /// height: 320 + 545 = 865, just below the window's top edge at 320 + 580 = 900. The images
    /// spriteEmpty and spriteFill show the same picture at the same place and size, so they must be
    /// moved or resized together.
    /// </summary>
    public static Node Battle => new Popup("popupNodeBattle")
    {
        With<PopupNodeBattle>(),
        new Window("containerBG", size: (1280, Height), at: (0, Middle))
        {
            new Image("spriteHeader", "popUpHeader_level", at: (0, 560), size: (960, 210), set: p => p.KeepsShape = true),
            new Title("labelTitle", "", at: (0, 575), size: 110, box: (700, 140), color: Shades.Gold),
            new Icon("spriteArea", "areaSprite_0", at: (-400, 265), size: 340),
            new Line("labelArea", "", at: (-200, 360), size: 76, box: (780, 96), pivot: Pivot.Left),
            new Line("labelDesc", "", at: (-200, 205), size: 50, box: (780, 200), color: Shades.Brown, pivot: Pivot.Left),
            new Row("containerMastery", at: (0, -20), size: (1130, 176))
            {
                new Title("label", "Mastery:", at: (-510, 0), size: 60, box: (350, 80), pivot: Pivot.Left),
                new Image("spriteEmpty", "popUp_difficultySkull5", at: (190, 0), size: (620, 128), set: p => p.Look = Look.Highlight(Color.Of(0xD9C19A), 0.9f)),
                new Image("spriteFill", "popUp_difficultySkull5", at: (190, 0), size: (620, 128)),
            },
            Way("buttonNormal", "FIGHT", "Win the stage", at: (-285, -325), "buttonMainGame", "nodeBattle_0", mark: "dailyLogin_checkmark"),
            Way("buttonMaster", "MASTER", "Harder each time", at: (285, -325), "buttonMainGame_purple", "nodeBattle_6", mark: "icon_lock", isMaster: true),
        },
        Close(at: (600, Middle + 545)),
    };

    /// The mark says that it has been won, or that it has to wait; what waits takes no tap.
    static Node Way(string name, string caption, string meaning, (float X, float Y) at, string look, string icon, string mark, bool isMaster = false) =>
        new Button<ButtonPopupNodeBattle>(name, caption, at, size: (540, 370), look: look, letters: 76, set: b => b.isMaster = isMaster)
        {
            new Box("spriteFrame")
            {
                // The second icon, spriteLocked, carries the touch area for master mode. It sits
                // at (170, 100), so the offset (-170, -100) brings the area back to the button's
                // centre, where it covers the full 540 by 370 units. If the icon moves, the offset
                // must follow. The normal button gets no such area, because its check mark would
                // then block a stage that has been won.
                new Icon("spriteIcon", icon, at: (0, 95), size: 140),
                new Icon("spriteLocked", mark, at: (170, 100), size: 96) { Each(isMaster ? [With<TouchArea>(t => (t.Size, t.Offset) = (new(540, 370), new(-170, -100)))] : []) },
            },
            new Line("labelMeaning", meaning, at: (0, -108), size: 42, box: (450, 54), color: Shades.Cream),
            Do(key => key.Child("label").Transform.LocalPosition = new Vector3(0, -35, 0)),
        };

    /// The way back to the map.
    public static Node Close((float X, float Y) at) => new RoundButton<ButtonClose>("buttonClose", "×", at, look: "buttonRed_round");

    /// <summary>
    /// Close is inside the window here, so its position is relative to the window and needs no
    /// Middle. The classic and hero parts use the same space and must not be visible together.
    /// </summary>
    public static Node Endless => new Popup("popupNodeEndless")
    {
        With<PopupNodeEndless>(),
        new Window("containerBG", size: (1240, 1180), title: "CLASSIC ARENA", ribbon: "ribbon_blue")
        {
            new Image("frameIcon", "panel_sunk", at: (0, 220), size: (460, 440)),
            new Box("containerClassic")
            {
                new Icon("spriteIcon", "nodeArena", at: (0, 220), size: 370),
                new Line("labelDesc", "All lands, one after the other, again and again. How far will you get?", at: (0, -115), size: 54, box: (1040, 180), align: Align.Center),
                new Button<ButtonPopupNodeBattle>("buttonNormal", "RUN", at: (0, -380), size: (620, 200), letters: 100),
            },
            new Box("containerHeroMode")
            {
                new Box("containerLocked", active: false),
                new Box("containerActive")
                {
                    new Icon("spriteIcon", "tipIcon_heroMode", at: (0, 220), size: 370),
                    new Line("labelDesc", "Hero mode: harder enemies, and they carry Dozu Voded.", at: (0, -115), size: 54, box: (1040, 180), align: Align.Center),
                    new Button<ButtonPopupNodeBattle>("buttonHeromode", "HERO MODE", at: (0, -380), size: (760, 200), look: "buttonMainGame_purple", letters: 90, set: b => b.isMaster = true),
                },
            },
            Close(at: (570, 545)),
        },
    };
}
