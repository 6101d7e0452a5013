/*
 * Exercises the object pools of the game, which keep inactive objects for reuse under the name of
 * their template. The constructor registers two templates before each test; fxPuff is known both
 * to the effect pool and to the generic pool of sprite renderers. The tests take objects out with
 * GetEffect or GetGeneric, may give them back with EffectDead, and compare references to see
 * whether an object was reused.
 */
using Tormalyn;

namespace Tests.Core;

public class PoolTests : RootTestBase
{
    static readonly Quaternion noRotation = Quaternion.Identity;

    /// <summary>
    /// Inactive objects have to be included, since those waiting in the pool are switched off. The
    /// name works as a filter because pooled objects carry the name of the pool, not the "anything"
    /// of the node.
    /// </summary>
    static IEnumerable<SpriteRenderer> PooledPuffs =>
        Game.GenericsParent.All<SpriteRenderer>(inactive: true).Where(renderer => renderer.Object.Name == "fxPuff");

    public PoolTests()
    {
        Resources.Add("Prefabs/FX/fxPuff", () => new Node("anything") { With<SpriteRenderer>() });
        Resources.Add("Prefabs/FX/fxShort", () => new Node("anything")
        {
            With<DestroyTime>(d =>
            {
                d.destroyTime = 1;
                d.poolOnDestroy = true;
            }),
        });
        Game.AddEffectPrefabToDic("fxPuff");
        Game.AddEffectPrefabToDic("fxShort");
        Game.AddGenericPrefabToDic<SpriteRenderer>("Prefabs/FX/", "fxPuff");
    }

    [Fact]
    public void Pool_reuses_its_oldest_object_first_and_creates_new_ones_when_it_is_empty()
    {
        Game.GenericFill<SpriteRenderer>("fxPuff", 2);
        var pooled = PooledPuffs.ToArray();
        Assert.Equal(2, pooled.Length);
        Assert.All(pooled, puff => Assert.False(puff.Object.IsActive));

        Assert.Same(pooled[0], Game.GetGeneric<SpriteRenderer>("fxPuff", new(1, 2, 0), noRotation));
        Assert.Same(pooled[1], Game.GetGeneric<SpriteRenderer>("fxPuff", default, noRotation));
        // Both pooled objects are in use now, so a third one has to be created.
        Assert.DoesNotContain(Game.GetGeneric<SpriteRenderer>("fxPuff", default, noRotation), pooled);
        Assert.Equal((true, "fxPuff", new Vector3(1, 2, 0)),
            (pooled[0].IsOn, pooled[0].Object.Name, pooled[0].Transform.Position));
    }

    [Fact]
    public void Object_returned_to_its_pool_twice_is_reused_only_once()
    {
        var puff = Game.GetEffect("fxPuff", default, noRotation)!;
        Game.EffectDead(puff, "fxPuff");
        Game.EffectDead(puff, "fxPuff");
        // If the second return had queued the object again, both requests would get the same one.
        Assert.NotSame(Game.GetEffect("fxPuff", default, noRotation), Game.GetEffect("fxPuff", default, noRotation));
    }

    [Fact]
    public void Reused_effect_lasts_for_its_full_duration_and_does_not_end_during_a_pause()
    {
        var effect = Game.GetEffect("fxShort", default, noRotation)!;
        RunSeconds(0.5f);
        Game.EffectDead(effect, "fxShort");
        Assert.Same(effect, Game.GetEffect("fxShort", default, noRotation));
        // Together with the first use this makes 1.3 seconds, more than the limit of 1, so the
        // timer must have restarted on reuse.
        RunSeconds(0.8f);
        Assert.True(effect.IsActive);

        Game.playerActive = true;
        Game.Clock.Pause();
        RunSeconds(5);
        Assert.True(effect.IsActive);

        Game.Clock.Resume();
        // Without the pause, 0.8 + 0.3 = 1.1 seconds have passed since the reuse, which exceeds
        // the limit.
        RunSeconds(0.3f);
        Assert.False(effect.IsActive);
    }

    [Fact]
    public void Requesting_a_missing_template_or_component_from_a_pool_logs_an_error_and_returns_null()
    {
        ExpectsErrors = true;
        Game.AddGenericPrefabToDic<SpriteRenderer>("Prefabs/FX/", "fxNothing");
        Assert.Null(Game.GetGeneric<SpriteRenderer>("fxNothing", default, noRotation));
        Assert.Null(Game.GetEffect("fxNobody", default, noRotation));
        Assert.Null(Game.GetGeneric<DestroyTime>("fxPuff", default, noRotation));
        // Four calls above cannot be fulfilled, but three errors are expected, so one of them
        // fails silently.
        Assert.Equal(3, Errors.Count);

        Assert.NotNull(Game.GetGeneric<SpriteRenderer>("fxPuff", default, noRotation));
        Assert.Single(PooledPuffs);
    }

    [Fact]
    public void Cleaning_up_the_pools_destroys_all_objects_but_not_their_templates()
    {
        var used = Game.GetEffect("fxPuff", default, noRotation)!;
        Game.CleanUpPools();
        Assert.False(used.Exists());
        // This works without registering the template again.
        Assert.True(Game.GetEffect("fxPuff", default, noRotation).Exists());
    }
}
