using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

/// Travels on the map, by taps on what can be seen there.
public abstract class MapStage : ScreenStage
{
    protected static PanelWorldMap Panel => Game.UI.panelWorldMap;
    protected static MapInfo Map => PlayerManager.CurPlayer.MapInfo;
    protected static ButtonNode Node(int id) => Panel.nodes.First(node => node.nodeID == id);
    protected static string? Popup => (PopupManager.activeOtherUI.LastOrDefault() ?? PopupManager.activePopup)?.Name;

    protected static void WaitFor(Func<bool> condition, int mostSeconds = 60)
    {
        for (int frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 60 * mostSeconds, $"It doesn't come: {Game.UI.curPanel}, {Popup}");
            Frames(1);
        }
    }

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
        Finger.Tap(Node(id).Object);
        Seconds(Moment);
    }

    protected static void TapAnywhere()
    {
        Input.MovePointer(new Vector2(Camera.ScreenWidth, Camera.ScreenHeight) / 2);
        Input.PressPointer();
        Input.ReleasePointer();
        Seconds(0.1f);
    }
}
