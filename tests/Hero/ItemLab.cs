/*
 * Prints how long each of several items keeps the game busy with a fresh crowd, and how much
 * damage and how many objects result, without asserting anything.
 */
using Tormalyn;
using Xunit.Abstractions;
namespace Tests.Hero;
public class ItemLab(ITestOutputHelper paper) : HeroStage
{
    /// <summary>
    /// Counts the node itself and its descendants, so a leaf gives 1.
    /// </summary>
    static int Count(Transform t) { int n = 1; foreach (var c in t.Children) n += Count(c); return n; }
    [Fact]
    public void Slow()
    {
        var all = System.Diagnostics.Stopwatch.StartNew();
        foreach (int id in new[] { 0, 7, 11, 19, 20, 24, 39, 44, 61, 66, 12, 13, 20 })
        {
            var crowd = new Crowd();
            var clock = System.Diagnostics.Stopwatch.StartNew();
            Game.UseItemM.UseItem(id, true, false);
            int frames = 0;
            // An item ends after 720 frames or three real seconds, whichever comes first.
            for (; frames < 720 && clock.Elapsed.TotalSeconds < 3; frames++) World.Step();
            paper.WriteLine($"{id} {frames} frames {clock.ElapsedMilliseconds} ms damage {crowd.Damage} objects {Count(Game.Instance.Transform)} enemies {Game.ActiveEnemyMap.Count} paused {Game.Clock.isPaused} alive {Vell.isAlive} {Game.LevelM.activeState} panel {Game.UI.curPanel}");
            if (all.Elapsed.TotalSeconds > 25) break;
        }
    }
}
