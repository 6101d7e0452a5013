using Tormalyn;
using Tormalyn.Content;

namespace Tests.Run;

/// <summary>Needs the pictures, which ./test and ./play have drawn.</summary>
public class PreloadTests : GameTestBase
{
    [Fact, Trait("Speed", "Slow")]
    public void Whoever_comes_down_the_road_was_loaded_when_the_run_began()
    {
        ExpectsErrors = true;
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        try
        {
            World.Reset();
            Names.Register();
            Start.Begin();
            RunFrames(2);
            foreach (int level in new[] { 0, 2, 5 }) Play(level);
            World.Reset();
            Assert.DoesNotContain(Sprites.Pages, page => page.LastNeededFrame >= 0);
        }
        finally { Sprites.Load(Path.GetTempFileName()); }
    }

    static void Play(int level)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(level));
        var wanted = Sprites.Pages.Where(page => page.LastNeededFrame >= 0).ToHashSet();
        int seen = 0;
        for (var run = new SimulatedRun(); Game.playerActive; run.Step())
            foreach (var foe in Game.IterateEnemies())
            {
                if (foe.renderer?.Sprite is not { } sprite || Sprites.IsMissing(sprite)) continue;
                Assert.True(wanted.Contains(sprite.Page), $"{foe.definition.GetName()} comes with {sprite.Page.Name}");
                seen++;
            }
        Assert.True(seen > 0);
    }
}
