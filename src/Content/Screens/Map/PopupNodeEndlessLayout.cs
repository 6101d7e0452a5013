/*
 * Builds the arena popup with two alternative parts in one window: containerClassic and, inside
 * containerHeroMode, containerActive. Icon, text and button sit at matching positions in both, so
 * only one part can be shown at a time without overlap. Both start buttons are of type
 * ButtonPopupNodeBattle, and isMaster tells hero mode from the classic run.
 */
namespace Tormalyn.Content;

/// <summary>The popup of the arena, with one part for classic runs and one for hero mode.</summary>
static class PopupNodeEndlessLayout
{
    /// <summary>
    /// Reads the classic description from Game.Data while the tree is built, so the map data must
    /// be loaded by then and have an entry for NodeId.ClassicArena.
    /// </summary>
    public static Node Popup => new Popup("popupNodeEndless")
    {
        With<PopupNodeEndless>(),
        new Window("containerBG", size: (1240, MapPopup.Height), at: (0, MapPopup.CenterY),
            title: "ARENA", ribbon: "ribbon_blue")
        {
            new Image("frameIcon", "panel_sunk", at: (0, 220), size: (460, 440)),
            new Box("containerClassic")
            {
                new Icon("spriteIcon", "nodeArena", at: (0, 220), size: 370),
                new BodyText("labelDesc", Game.Data.mapNodeData.mapData[NodeId.ClassicArena].desc!, at: (0, -115),
                    size: 54, box: (1040, 180), align: Align.Center),
                new Button<ButtonPopupNodeBattle>("buttonNormal", "RUN", at: (0, -380), size: (620, 200), fontSize: 100),
            },
            new Box("containerHeroMode")
            {
                new Box("containerLocked", active: false),
                new Box("containerActive")
                {
                    new Icon("spriteIcon", "tipIcon_heroMode", at: (0, 220), size: 370),
                    new BodyText("labelDesc", "Hero mode: harder enemies, but bosses drop Dozu Voded.", at: (0, -115),
                        size: 54, box: (1040, 180), align: Align.Center),
                    new Button<ButtonPopupNodeBattle>("buttonHeromode", "HERO MODE", at: (0, -380), size: (760, 200),
                        sprite: "buttonMainGame_purple", fontSize: 90, setUp: b => b.isMaster = true),
                },
            },
            MapPopup.CloseButton(at: (570, 545)),
        },
    };
}
