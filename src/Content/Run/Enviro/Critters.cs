/*
 * Registers the factories that build the road animals and a breakable globe under their resource
 * names. Register hands each animal's sprite series, speed, frame time and scale to Add, which
 * wraps them in a factory, so nodes and components are made only when that factory runs. No state
 * is kept here: two animals differ only by the arguments and the setUp callback passed to Add.
 */
namespace Tormalyn.Content;

/// <summary>Templates for the small animals of road events, and for the globe that rolls down the road.</summary>
static class Critters
{
    const string path = "Prefabs/Enviro/Event/";

    /// <summary>Sorting order of animals in the air, in front of all characters.</summary>
    const int airborneOrder = 320;

    public static void Register()
    {
        // The events scale birds and fish up to four times this size.
        Add("FlyingBird", "prop_bird_blue", speed: 3.4f, frameSeconds: 0.09f, scale: 0.22f, isAirborne: true,
            static bird =>
            {
                bird.AtDestGenericPool = true;
                bird.lookAtOnY = false;
            });
        Add("FollowingBunny", "prop_bunny", speed: 3.2f, frameSeconds: 0.1f, scale: 0.7f, isAirborne: false,
            static bunny =>
            {
                bunny.AtDestGenericPool = true;
                bunny.lookAtOnY = false;
            });
        Add("JumpingFish", "prop_fish", speed: 4.2f, frameSeconds: 0.1f, scale: 0.25f, isAirborne: false,
            static fish =>
            {
                fish.AtDestGenericPool = true;
                fish.lookAtOnY = false;
                fish.AnimFrameByDist = true;
                fish.MoveWithLevel = true;
            });
        Add("BatFlying", "enemy_40_walk", speed: 5, frameSeconds: 0.06f, scale: 1, isAirborne: true,
            static bat => bat.lookAtOnY = false);
        Add("BugFlying", "prop_bug", speed: 3.6f, frameSeconds: 0.05f, scale: 0.55f, isAirborne: true,
            static bug => bug.lookAtOnY = false);

        Resources.Add("Prefabs/Enviro/Breakables/BreakableGlobe", () => Globe);
    }

    /// <summary>
    /// setUp runs after the shared values are assigned, so a callback can still override the speed,
    /// frames or delay given as arguments.
    /// </summary>
    static void Add(string name, string sprite, float speed, float frameSeconds, float scale, bool isAirborne,
        Action<SpriteAnimMoveTo> setUp) =>
        Resources.Add(path + name, () => new(name)
        {
            With<SpriteRenderer>(s =>
            {
                // The sprite argument is the name of a series without a frame number: "prop_fish"
                // shows "prop_fish_0" here and supplies all its frames to SpriteAnimMoveTo below.
                s.Sprite = sprite + "_0";
                // Airborne animals stay at the fixed order of 320. Animals on the ground start at
                // 0 and also get SortOnLayer below.
                s.Order = isAirborne ? airborneOrder : 0;
                s.Pose = Pose.Identity with { Scale = new(scale) };
            }),
            With<SpriteAnimMoveTo>(animal =>
            {
                animal.Sprites = Sprites.GetFrames(sprite);
                animal.moveSpeed = speed;
                animal.FrameDelay = frameSeconds;
                setUp(animal);
            }),
            Each(isAirborne ? [] : [With<SortOnLayer>()]),
        });

    /// <summary>
    /// Each read builds a new node, so two globes never share components.
    /// </summary>
    static Node Globe => new("BreakableGlobe", scale: 1.2f)
    {
        With<SpriteRenderer>(s =>
        {
            s.Sprite = "BreakableGlobe_0";
            s.Order = 60;
        }),
        With<ClickBreakable>(globe =>
        {
            globe.MaxHealth = 5;
            globe.clickRectSize = new(2);
            globe.FrameDelay = 0.07f;
            globe.healthSprites = Sprites.GetFrames("BreakableGlobe");
            globe.breakAnimation = Sprites.GetFrames("BreakableGlobe_break");
        }),
    };
}
