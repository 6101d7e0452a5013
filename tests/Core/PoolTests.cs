using Tormalyn;

namespace Tests.Core;

public class PoolTests : RootTestBase
{
    static IEnumerable<SpriteRenderer> Puffs =>
        Game.GenericsParent.All<SpriteRenderer>(inactive: true).Where(one => one.Object.Name == "fxPuff");
    static readonly Quaternion Straight = Quaternion.Identity;

    public PoolTests()
    {
        Resources.Add("Prefabs/FX/fxPuff", () => new Node("anything") { With<SpriteRenderer>() });
        Resources.Add("Prefabs/FX/fxShort",
            () => new Node("anything") { With<DestroyTime>(d => (d.destroyTime, d.poolOnDestroy) = (1, true)) });
        Game.AddEffectPrefabToDic("fxPuff");
        Game.AddEffectPrefabToDic("fxShort");
        Game.AddGenericPrefabToDic<SpriteRenderer>("Prefabs/FX/", "fxPuff");
    }

    [Fact]
    public void Returned_objects_are_used_again_the_oldest_first()
    {
        Game.GenericFill<SpriteRenderer>("fxPuff", 2);
        var all = Puffs.ToArray();
        Assert.Equal(2, all.Length);
        Assert.All(all, one => Assert.False(one.Object.IsActive));
        Assert.Same(all[0], Game.GetGeneric<SpriteRenderer>("fxPuff", new(1, 2, 0), Straight));
        Assert.Same(all[1], Game.GetGeneric<SpriteRenderer>("fxPuff", default, Straight));
        Assert.DoesNotContain(Game.GetGeneric<SpriteRenderer>("fxPuff", default, Straight), all);
        Assert.Equal((true, "fxPuff", new Vector3(1, 2, 0)), (all[0].IsOn, all[0].Object.Name, all[0].Transform.Position));
    }

    [Fact]
    public void An_object_given_back_twice_serves_only_one()
    {
        var puff = Game.GetEffect("fxPuff", default, Straight)!;
        Game.EffectDead(puff, "fxPuff");
        Game.EffectDead(puff, "fxPuff");
        Assert.NotSame(Game.GetEffect("fxPuff", default, Straight), Game.GetEffect("fxPuff", default, Straight));
    }

    [Fact]
    public void The_timer_of_an_earlier_use_does_not_end_a_later_one()
    {
        var first = Game.GetEffect("fxShort", default, Straight)!;
        RunSeconds(0.5f);
        Game.EffectDead(first, "fxShort");
        Assert.Same(first, Game.GetEffect("fxShort", default, Straight));
        RunSeconds(0.8f);
        Assert.True(first.IsActive);
        Game.playerActive = true;
        Game.Clock.Pause();
        RunSeconds(5);
        Assert.True(first.IsActive);
        Game.Clock.Resume();
        RunSeconds(0.3f);
        Assert.False(first.IsActive);
    }

    [Fact]
    public void What_is_missing_or_of_another_kind_is_told_and_gives_none()
    {
        ExpectsErrors = true;
        Game.AddGenericPrefabToDic<SpriteRenderer>("Prefabs/FX/", "fxNothing");
        Assert.Null(Game.GetGeneric<SpriteRenderer>("fxNothing", default, Straight));
        Assert.Null(Game.GetEffect("fxNobody", default, Straight));
        Assert.Null(Game.GetGeneric<DestroyTime>("fxPuff", default, Straight));
        Assert.Equal(3, Errors.Count);
        Assert.NotNull(Game.GetGeneric<SpriteRenderer>("fxPuff", default, Straight));
        Assert.Single(Puffs);
    }

    [Fact]
    public void A_clean_up_destroys_all_of_them_and_keeps_the_templates()
    {
        var used = Game.GetEffect("fxPuff", default, Straight)!;
        Game.CleanUpPools();
        Assert.False(used.Exists());
        Assert.True(Game.GetEffect("fxPuff", default, Straight).Exists());
    }
}
