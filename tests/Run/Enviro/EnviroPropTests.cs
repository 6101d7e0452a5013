/*
 * Checks the props, creatures and effects that appear beside or above the road. Most tests build
 * or spawn one object, let simulated time pass, and compare its state just before and just after a
 * limit. Times are chosen from the configured delay, speed or lifetime, so changing one of these
 * values means recalculating the waiting times too. The effect tests look at the slots of
 * FXManager, where a positive LifeTime marks a slot in use, or at objects that Game.GetEffect
 * hands out and reuses.
 */
using Tormalyn;

namespace Tests.Run;

public class EnviroPropTests : GameTestBase
{
    [Fact]
    public void Breakable_prop_loses_one_health_per_hit_and_breaks_only_once()
    {
        // Counts the calls of OnBreak, to tell a prop that has no health left from one that has
        // finished breaking.
        int breakCount = 0;
        string[] healthSprites = ["whole", "cracked", "open"];
        var prop = new Node("urn")
        {
            Node.With<SpriteRenderer>(),
            Node.With<ClickBreakable>(breakable =>
            {
                breakable.MaxHealth = 3;
                breakable.healthSprites = [.. healthSprites];
                breakable.breakAnimation = ["a", "b", "c", "d"];
                breakable.FrameDelay = 0.1f;
            }),
        }.Build(new(1, 2, 0)).Get<ClickBreakable>()!;
        prop.OnBreak = () => breakCount++;

        // Each round checks the sprite before the hit, so health 3, 2 and 1 must show "whole",
        // "cracked" and "open". The prop covers 0.5 to 1.5 horizontally, with the left edge inside
        // and the right edge outside. If the miss counted as a hit, the second round would already
        // find the wrong sprite.
        foreach (string sprite in healthSprites)
        {
            Assert.Equal(sprite, prop.theRenderer.Sprite!.Name);
            prop.UpdateClickBreakable(new Vector3(1.5f, 2, 0));       // on the right edge: a miss
            prop.UpdateClickBreakable(new Vector3(0.5f, 1.5f, 0));    // on the lower left corner: a hit
        }
        // No frame has run since the last hit, so the health is 0 but the break isn't reported
        // yet.
        Assert.Equal((0, 0), (prop.CurHealth, breakCount));

        // Hits the prop again while it is breaking, which must not cause a second break. The
        // animation has 4 sprites of 0.1 seconds each, so it is over after 0.4 seconds.
        prop.Hit();
        RunSeconds(0.4f);
        Assert.Equal((1, false), (breakCount, prop.theRenderer.Enabled));

        // Activating the object again has to restore the full health and the renderer that the
        // break has disabled.
        prop.Object.SetActive(false);
        prop.Object.SetActive(true);
        Assert.Equal((3, true), (prop.CurHealth, prop.theRenderer.Enabled));
    }

    [Fact]
    public void Creature_closest_to_its_target_leads_and_the_others_follow_in_a_line()
    {
        // The followers are added in the order 5, 1, 3, so that the order of creation can't
        // produce the right line by accident. Sorted by their distance to the target at zero, 1
        // leads, 3 follows 1, and 5 follows 3.
        Gang.NewFollowersList("line");
        var far = AddFollower(5);
        var closest = AddFollower(1);
        var middle = AddFollower(3);
        Gang.ApplyTheLeader("line");
        Assert.Null(closest.following);
        Assert.Same(closest.self, middle.following);
        Assert.Same(middle.self, far.following);

        static Follower AddFollower(float x)
        {
            var rabbit = new SceneObject("bunny") { Transform = { Position = new(x, 0, 0) } };
            return Gang.NewFollower("line", rabbit.Transform, Vector3.Zero, 0.5f);
        }
    }

    [Fact]
    public void Creature_waits_for_its_delay_then_moves_to_its_target_and_disappears()
    {
        // The way from -3 to 3 is 6 units long and takes 1 second at speed 6. With the delay, the
        // bird arrives after 1.5 seconds. The checks are at 0.4 seconds, when it must not have
        // moved at all, and at 1.7 seconds.
        var bird = Game.GetGeneric<SpriteAnimMoveTo>("FlyingBird", new(-3, 0, 0), Quaternion.Identity)!;
        bird.GoToPos = new(3, 0, 0);
        bird.moveDelay = 0.5f;
        bird.moveSpeed = 6;
        RunSeconds(0.4f);
        Assert.Equal(-3, bird.Transform.Position.X);
        RunSeconds(1.3f);
        Assert.False(bird.Object.IsActive);
    }

    [Fact]
    public void At_most_ten_coin_effects_of_each_currency_are_visible_at_a_time()
    {
        // Two more coins than the limit. The epic coin comes last and must still appear, since a
        // full set of gold coins doesn't count against the other currency.
        for (int i = 0; i < 12; i++) FXManager.SpawnCoin((int)E.Currency.Gold, Vector3.Zero, Quaternion.Identity);
        FXManager.SpawnCoin((int)E.Currency.Epic, Vector3.Zero, Quaternion.Identity);
        int goldCoins = FXManager.FXCoinGold.Count(coin => coin.LifeTime > 0);
        int epicCoins = FXManager.FXCoinEpic.Count(coin => coin.LifeTime > 0);
        Assert.Equal((10, 1), (goldCoins, epicCoins));

        for (int i = 0; i < 25; i++) FXManager.Tick();
        Assert.DoesNotContain(FXManager.FXCoinGold, coin => coin.Transform.Object.IsActive);
    }

    [Fact]
    public void Death_particles_of_kind_1_leave_half_of_the_slots_free_for_kind_0()
    {
        // Nine particles are one more than half of the 16 slots. The ninth must not move into the
        // first half, so the expected counts are 0 and 8.
        for (int i = 0; i < 9; i++) FXManager.SpawnParticles(Vector3.Zero, 1, Color.Red);
        var usedSlotsPerHalf = FXManager.FXDeathParticles.Chunk(8)
            .Select(half => half.Count(slot => slot.LifeTime > 0));
        Assert.Equal([0, 8], usedSlotsPerHalf);
    }

    [Fact]
    public void Splat_with_an_invalid_sprite_index_logs_an_error_and_uses_the_first_sprite()
    {
        ExpectsErrors = true;
        // The valid indices are 0 to 7, so 8 is the smallest index that is too large.
        FXManager.SpawnSplat(Vector3.Zero, 8, Color.Red);
        Assert.Contains("[FXManager] Sprite index out of range: 8/8", Errors);
        Assert.Same(FXManager.FXSplatSprites[0], FXManager.FXSplats[0].Renderer.Sprite);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Statue_is_visible_only_if_the_hero_owns_it_and_reacts_to_a_single_tap(bool isOwned)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.StatueOfVell] = isOwned ? 1 : 0;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        var statue = World.Get<SetActiveDependingOn>("statue");
        Assert.Equal((isOwned, isOwned), (statue.renderer.Object.IsActive, statue.canClick));
        // A drag without an offset acts as a tap. It uses up the click of an owned statue, while a
        // statue that isn't owned couldn't be clicked before either.
        Finger.Drag(Camera.Main!.WorldToScreen(statue.Transform.Position), offset: default);
        Assert.False(statue.canClick);
    }

    [Fact]
    public void Swirl_and_burst_effects_disappear_after_their_lifetime()
    {
        Resources.Add("Prefabs/FX/swirl",
            () => new("swirl") { With<FXSwirl>(swirl => swirl.vertSpeed = 2), new("vertical") { new Node("radial") } });
        Resources.Add("Prefabs/FX/burst", () => new("burst")
        {
            With<FXDeathParticles>(), With<FXDeathSplat>(), new("particle1") { With<Particles>() },
            new("enemy_splat") { With<SpriteRenderer>() },
        });
        // The prefabs must be registered under their paths before this, because SpawnEffect looks
        // them up by name.
        var swirl = SpawnEffect("swirl");
        var burst = SpawnEffect("burst");

        RunSeconds(0.5f);
        // At a vertical speed of 2, half a second moves the child up by 1. Both effects are still
        // active here, but must be gone after 1.1 seconds in total.
        Assert.Equal(1, swirl.GetChild("vertical").Transform.LocalPosition.Y, 0.1f);
        Assert.True(swirl.IsActive && burst.IsActive);
        RunSeconds(0.6f);
        Assert.False(swirl.IsActive || burst.IsActive);

        static SceneObject SpawnEffect(string name)
        {
            Game.AddEffectPrefabToDic(name);
            return Game.GetEffect(name, Vector3.Zero, Quaternion.Identity)!;
        }
    }

    /// <summary>The game attaches some effects to other objects, or enlarges them.</summary>
    [Fact]
    public void Reused_effect_is_reset_to_its_original_size_and_parent()
    {
        var flash = Game.GetEffect("fxAppear", Vector3.One, Quaternion.Identity)!;
        flash.Transform.LocalScale = new(3);
        flash.Transform.SetParent(Game.UI.uiCamera.Transform);
        RunSeconds(0.6f);
        Assert.False(flash.IsActive);
        // Without this check, a new object could pass the last assertion, because it would have
        // the right size and parent anyway. The effect has to be inactive before it can be handed
        // out again.
        Assert.Same(flash, Game.GetEffect("fxAppear", Vector3.One, Quaternion.Identity));
        Assert.Equal((Vector3.One, Game.EffectsParent.Transform), (flash.Transform.LocalScale, flash.Transform.Parent));
    }
}
