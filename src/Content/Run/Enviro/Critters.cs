namespace Tormalyn.Content;

/// <summary>Small creatures that cross the road in its scenes, and the globe that rolls down it.</summary>
static class Critters
{
    const string events = "Prefabs/Enviro/Event/";

    public static void Register()
    {
        //        name             picture            speed  frame  size
        Add("FlyingBird",     "prop_bird_blue", 3.4f, 0.09f, 0.22f, static bird => (bird.AtDestGenericPool, bird.lookAtOnY) = (true, false), over: true);
        Add("FollowingBunny", "prop_bunny",     3.2f, 0.1f,  0.7f,  static bunny => (bunny.AtDestGenericPool, bunny.lookAtOnY) = (true, false));
        Add("JumpingFish",    "prop_fish",      4.2f, 0.1f,  0.25f, static fish => (fish.AtDestGenericPool, fish.lookAtOnY, fish.AnimFrameByDist, fish.MoveWithLevel) = (true, false, true, true));
        Add("BatFlying",      "enemy_40_walk",  5,    0.06f, 1,     static bat => bat.lookAtOnY = false, over: true);
        Add("BugFlying",      "prop_bug",       3.6f, 0.05f, 0.55f, static bug => bug.lookAtOnY = false, over: true);

        Resources.Add("Prefabs/Enviro/Breakables/BreakableGlobe", () => new("BreakableGlobe", scale: 1.2f)
        {
            With<SpriteRenderer>(s => (s.Sprite, s.Order) = ("BreakableGlobe_0", 60)),
            With<ClickBreakable>(globe =>
            {
                (globe.MaxHealth, globe.clickRectSize, globe.FrameDelay) = (5, new(2), 0.07f);
                (globe.healthSprites, globe.breakAnimation) = (Sprites.GetFrames("BreakableGlobe"), Sprites.GetFrames("BreakableGlobe_break"));
            }),
        });
    }

    /// <summary>The scenes make birds and fish four times as large as they are drawn.</summary>
    static void Add(string name, string picture, float speed, float frame, float size, Action<SpriteAnimMoveTo> set, bool over = false) =>
        Resources.Add(events + name, () => new(name)
        {
            With<SpriteRenderer>(s => (s.Sprite, s.Order, s.Pose) = (picture + "_0", over ? 320 : 0, Pose.Identity with { Scale = new(size) })),
            With<SpriteAnimMoveTo>(one =>
            {
                (one.Sprites, one.moveSpeed, one.FrameDelay) = (Sprites.GetFrames(picture), speed, frame);
                set(one);
            }),
            Each(over ? [] : [With<SortOnLayer>()]),
        });
}
