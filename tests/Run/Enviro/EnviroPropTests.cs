using Tormalyn;

namespace Tests.Run;

public class EnviroPropTests : GameTestBase
{
    [Fact]
    public void A_prop_breaks_bit_by_bit_and_each_attack_counts_once()
    {
        int broken = 0;
        var prop = new Node("urn")
        {
            Node.With<SpriteRenderer>(),
            Node.With<ClickBreakable>(b => (b.MaxHealth, b.healthSprites, b.breakAnimation, b.FrameDelay) =
                (3, ["whole", "cracked", "open"], ["a", "b", "c", "d"], 0.1f)),
        }.Build(new(1, 2, 0)).Get<ClickBreakable>()!;
        prop.OnBreak = () => broken++;
        string[] expected = ["whole", "cracked", "open"];
        foreach (string stage in expected)
        {
            Assert.Equal(stage, prop.theRenderer.Sprite!.Name);
            prop.UpdateClickBreakable(new Vector3(1.5f, 2, 0));       // on the right edge: a miss
            prop.UpdateClickBreakable(new Vector3(0.5f, 1.5f, 0));    // on the lower left corner: a hit
        }
        Assert.Equal((0, 0), (prop.CurHealth, broken));
        prop.Hit();
        RunSeconds(0.4f);
        Assert.Equal((1, false), (broken, prop.theRenderer.Enabled));
        prop.Object.SetActive(false);
        prop.Object.SetActive(true);
        Assert.Equal((3, true), (prop.CurHealth, prop.theRenderer.Enabled));
    }

    [Fact]
    public void The_nearest_of_a_gang_leads_and_each_follows_the_one_before_him()
    {
        Gang.NewFollowersList("line");
        float[] distances = [5, 1, 3];
        var members = distances.Select(x => Gang.NewFollower("line",
            new SceneObject("bunny") { Transform = { Position = new(x, 0, 0) } }.Transform, Vector3.Zero, 0.5f)).ToArray();
        Gang.ApplyTheLeader("line");
        Assert.Null(members[1].following);
        Assert.Same(members[1].self, members[2].following);
        Assert.Same(members[2].self, members[0].following);
    }

    [Fact]
    public void A_creature_goes_where_it_is_sent_and_back_into_its_pool()
    {
        var bird = Game.GetGeneric<SpriteAnimMoveTo>("FlyingBird", new(-3, 0, 0), Quaternion.Identity)!;
        (bird.GoToPos, bird.moveDelay, bird.moveSpeed) = (new(3, 0, 0), 0.5f, 6);
        RunSeconds(0.4f);
        Assert.Equal(-3, bird.Transform.Position.X);
        RunSeconds(1.3f);
        Assert.False(bird.Object.IsActive);
    }

    [Fact]
    public void When_all_coins_are_in_the_air_another_one_is_left_out()
    {
        for (int i = 0; i < 12; i++) FXManager.SpawnCoin((int)E.Currency.Gold, Vector3.Zero, Quaternion.Identity);
        FXManager.SpawnCoin((int)E.Currency.Epic, Vector3.Zero, Quaternion.Identity);
        Assert.Equal((10, 1), (FXManager.FXCoinGold.Count(coin => coin.LifeTime > 0),
            FXManager.FXCoinEpic.Count(coin => coin.LifeTime > 0)));
        for (int i = 0; i < 25; i++) FXManager.Tick();
        Assert.DoesNotContain(FXManager.FXCoinGold, coin => coin.Transform.Object.IsActive);
    }

    [Fact]
    public void Pieces_of_the_second_kind_leave_the_places_of_the_first_alone()
    {
        for (int i = 0; i < 9; i++) FXManager.SpawnParticles(Vector3.Zero, 1, Color.Red);
        Assert.Equal([0, 8], FXManager.FXDeathParticles.Chunk(8).Select(half => half.Count(slot => slot.LifeTime > 0)));
    }

    [Fact]
    public void A_splat_that_is_not_drawn_is_told_and_replaced()
    {
        ExpectsErrors = true;
        FXManager.SpawnSplat(Vector3.Zero, 8, Color.Red);
        Assert.Contains("[FXManager] Sprite index out of range: 8/8", Errors);
        Assert.Same(FXManager.FXSplatSprites[0], FXManager.FXSplats[0].Renderer.Sprite);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void The_statue_stands_for_its_owner_and_cheers_once(bool owns)
    {
        (Game.CurPlayer.sawTutorial, Game.CurPlayer.KeyItemInfo.keyItems[KeyItemId.StatueOfVell]) = (true, owns ? 1 : 0);
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        var statue = World.Get<SetActiveDependingOn>("statue");
        Assert.Equal((owns, owns), (statue.renderer.Object.IsActive, statue.canClick));
        Finger.Drag(Camera.Main!.WorldToScreen(statue.Transform.Position), distance: default);
        Assert.False(statue.canClick);
    }

    [Fact]
    public void Swirls_and_bursts_move_and_go_back_into_their_pool()
    {
        Resources.Add("Prefabs/FX/swirl",
            () => new("swirl") { With<FXSwirl>(s => s.vertSpeed = 2), new("vertical") { new Node("radial") } });
        Resources.Add("Prefabs/FX/burst", () => new("burst")
        {
            With<FXDeathParticles>(), With<FXDeathSplat>(), new("particle1") { With<Particles>() },
            new("enemy_splat") { With<SpriteRenderer>() },
        });
        SceneObject[] effects = [.. ((string[])["swirl", "burst"]).Select(name =>
        {
            Game.AddEffectPrefabToDic(name);
            return Game.GetEffect(name, Vector3.Zero, Quaternion.Identity)!;
        })];
        RunSeconds(0.5f);
        Assert.Equal(1, effects[0].GetChild("vertical").Transform.LocalPosition.Y, 0.1f);
        Assert.All(effects, effect => Assert.True(effect.IsActive));
        RunSeconds(0.6f);
        Assert.All(effects, effect => Assert.False(effect.IsActive));
    }

    /// <summary>An effect that somebody took to a screen, or made larger, is itself again at its next use.</summary>
    [Fact]
    public void An_effect_plays_once_and_starts_anew_at_its_next_use()
    {
        var flash = Game.GetEffect("fxAppear", Vector3.One, Quaternion.Identity)!;
        flash.Transform.LocalScale = new(3);
        flash.Transform.SetParent(Game.UI.uiCamera.Transform);
        RunSeconds(0.6f);
        Assert.False(flash.IsActive);
        Assert.Same(flash, Game.GetEffect("fxAppear", Vector3.One, Quaternion.Identity));
        Assert.Equal((Vector3.One, Game.EffectsParent.Transform), (flash.Transform.LocalScale, flash.Transform.Parent));
    }
}
