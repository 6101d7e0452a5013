using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// Travels on the map, by taps on what can be seen there.
public abstract class MapTestBase : ScreenTestBase
{
    protected static PanelWorldMap Panel => Game.UI.panelWorldMap;
    protected static MapInfo MapInfo => PlayerManager.CurPlayer.MapInfo;
    protected static ButtonNode GetNode(int id) => Panel.nodes.First(node => node.nodeID == id);
    protected static string? FrontPopupName => PopupManager.FrontPopup?.Name;

    /// A hero who has done everything on the road up to a place.
    protected static void OpenMapUpTo(int lastNodeId)
    {
        Assert.True(Tormalyn.Content.Tryout.Show($"map{lastNodeId}"));
        RunSeconds(1);
    }

    protected static void TapNode(int id)
    {
        Panel.containerMap.Object.Get<ScrollView>()!.JumpTo(GetNode(id).Transform);
        RunFrames(2);
        Tap(GetNode(id).Object);
    }
}
