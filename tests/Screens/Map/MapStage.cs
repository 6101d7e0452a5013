using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// Travels on the map, by taps on what can be seen there.
public abstract class MapStage : ScreenStage
{
    protected static PanelWorldMap Panel => Game.UI.panelWorldMap;
    protected static MapInfo Map => PlayerManager.CurPlayer.MapInfo;
    protected static ButtonNode Node(int id) => Panel.nodes.First(node => node.nodeID == id);
    protected static string? Popup => PopupManager.Front?.Name;

    /// A hero who has done everything on the road up to a place.
    protected static void Travel(int last)
    {
        Assert.True(Tormalyn.Content.Tryout.Show($"map{last}"));
        Seconds(1);
    }

    protected static void TapNode(int id)
    {
        Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(Node(id).Transform);
        Frames(2);
        Tap(Node(id).Object);
    }
}
