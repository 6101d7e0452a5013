using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Travels on the map, by taps on what can be seen there.</summary>
public abstract class MapTestBase : ScreenTestBase
{
    protected static PanelWorldMap Panel => Game.UI.panelWorldMap;
    protected static MapInfo MapInfo => PlayerManager.CurPlayer.MapInfo;
    protected static ButtonNode GetNode(int id) => Panel.nodes.First(node => node.nodeID == id);
    protected static string? FrontPopupName => PopupManager.FrontPopup?.Name;

    /// <summary>A hero who has done everything on the road up to a place.</summary>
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
