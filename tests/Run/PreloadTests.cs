/*
 * Plays three levels with the generated sprites and checks that the texture page of each enemy
 * sprite was already in demand when the run started. The pages in demand are noted once per level
 * and compared with the enemies' sprites before each step.
 */
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Run;

/// <summary>Checks the textures of real sprites, which ./test and ./play generate.</summary>
public class PreloadTests : GameTestBase
{
    [Fact, Trait("Speed", "Slow")]
    public void Enemy_textures_are_loaded_before_the_enemies_appear()
    {
        ExpectsErrors = true;
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        World.Reset();
        Names.Register();
        Start.Begin();
        RunFrames(2);
        foreach (int level in new[] { 0, 2, 5 }) PlayLevelAndCheckTextures(level);
        World.Reset();
        // A page that nothing needs has a negative LastNeededFrame, so resetting the world must
        // release them all.
        Assert.DoesNotContain(Sprites.Pages, page => page.LastNeededFrame >= 0);
    }

    static void PlayLevelAndCheckTextures(int level)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(level));
        // Taken before the first step, so a page that is requested only when its enemy appears is
        // missing from this set and fails the check.
        var preloadedPages = Sprites.Pages.Where(page => page.LastNeededFrame >= 0).ToHashSet();

        int checkedSprites = 0;
        for (var run = new SimulatedRun(); Game.playerActive; run.Step())
        {
            foreach (var enemy in Game.IterateEnemies())
            {
                if (enemy.renderer?.Sprite is not { } sprite || Sprites.IsMissing(sprite)) continue;
                Assert.True(preloadedPages.Contains(sprite.Page),
                    $"{sprite.Page.Name} was not loaded for {enemy.definition.GetName()}.");
                checkedSprites++;
            }
        }
        // Without this, a level in which all sprites are missing or no enemy appears would pass
        // unchecked.
        Assert.True(checkedSprites > 0);
    }
}
