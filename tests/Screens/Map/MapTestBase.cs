using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// <summary>Base class for tests of the world map and its popups.</summary>
public abstract class MapTestBase : ScreenTestBase
{
    protected static PanelWorldMap Panel => Game.UI.panelWorldMap;
    protected static MapInfo MapInfo => PlayerManager.CurPlayer.MapInfo;
    protected static ButtonNode GetNode(int id) => Panel.nodes.First(node => node.nodeID == id);
    protected static string? FrontPopupName => PopupManager.FrontPopup?.Name;

    /// <summary>Opens the map for a hero who has completed the path up to a node.</summary>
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
