namespace Tormalyn.Content;

/// <summary>
/// An animated hero or enemy on a panel. Drawn in front of everything else on the panel, but behind all popups. The
/// position is the point between his feet.
/// </summary>
class CharacterSprite : Node
{
    const int order = LayerDepths.Panel + 2;

    /// <summary>A sprite in which the hero faces the player.</summary>
    const string frontSprite = "player_default_cheer_5";

    /// <summary>The fraction by which the hero's height changes with each breath.</summary>
    const float breathSize = 0.02f;

    const float breathSeconds = 1.1f;

    CharacterSprite(string name, string sprite, (float X, float Y) at, float size, bool active)
        : base(name, at, active: active, scale: Sprite.PixelsPerUnit * size)
    {
        Add(With<SpriteRenderer>(s =>
        {
            s.Sprite = sprite;
            s.Order = order;
        }));
    }

    /// <summary>
    /// The hero with his equipped gear. Inactive at first, since the panel is created before the heroes are loaded.
    /// </summary>
    public static Node Hero(string name, (float X, float Y) at, float size = 1) =>
        new CharacterSprite(name, frontSprite, at, size, active: false)
        {
            With<PlayerAnimation>(),
            Breathing(size),
            Weapon,
        };

    public static Node Enemy(int id, (float X, float Y) at, float size = 1) =>
        new CharacterSprite("enemy" + id, $"enemy_{id}_idle_0", at, size, active: true)
        {
            With<Animator>(a => a.Clips = [new("idle", $"enemy_{id}_idle", 0.9f) { Loops = true }]),
        };

    /// <summary>The hero, cheering all the time.</summary>
    public static Node CheeringHero((float X, float Y) at, float size = 1) => new("greeting", at)
    {
        With<ShowHeroWhenLoaded>(),
        new CharacterSprite("hero", frontSprite, default, size, active: false)
        {
            With<Animator>(a => a.Clips = [new("cheer", "player_default_cheer", 0.9f) { Loops = true }]),
            With<PlayerAnimation>(),
            Weapon,
        },
    };

    /// <summary>
    /// The hero on a popup. He fades together with the popup, and cheers when the animator's "cheer" trigger is set.
    /// </summary>
    public static Node HeroOnPopup(string name, (float X, float Y) at, float size = 1) =>
        new CharacterSprite(name, frontSprite, at, size, active: false)
        {
            With<Animator>(a => a.Clips =
            [
                new("stand", null, 1),
                new("cheer", "player_default_cheer", 0.9f) { Trigger = "cheer" },
            ]),
            Breathing(size),
            With<PlayerAnimation>(),
            With<FollowLayerDepth>(),
            Weapon,
        };

    static Node Weapon => new("hand")
    {
        With<SpriteRenderer>(),
        With<HeldWeapon>(),
    };

    static Node Breathing(float size) => With<ScaleTween>(t =>
    {
        float scale = Sprite.PixelsPerUnit * size;
        t.From = new(scale);
        t.To = new(scale * (1 - breathSize / 2), scale * (1 + breathSize), scale);
        t.Duration = breathSeconds;
        t.RepeatMode = RepeatMode.PingPong;
        t.Curve = Curve.FromValues(0, 0.15f, 0.85f, 1);
    });

    /// <summary>Keeps a sprite just in front of the layer that contains it, so that both fade together.</summary>
    public sealed class FollowLayerDepth : Component
    {
        const int orderAboveLayer = 2;

        Layer layer;
        SpriteRenderer spriteRenderer;

        protected override void OnCreate()
        {
            layer = Object.GetAbove<Layer>()!;
            spriteRenderer = Get<SpriteRenderer>()!;
        }

        protected override void OnEnable() => OnLateFrame();
        protected override void OnLateFrame() => spriteRenderer.Order = layer.Depth + orderAboveLayer;
    }

    /// <summary>Shows the hero in the first frame. Before that, the heroes are still being loaded.</summary>
    sealed class ShowHeroWhenLoaded : Component
    {
        protected override void OnStart() => GetChild("hero").SetActive(true);

        protected override void OnEnable()
        {
            // The hero or his gear may have changed since the screen was last visible.
            if (Find("hero") is { ActiveSelf: true } hero) hero.Get<PlayerAnimation>()!.Init(-1);
        }
    }
}
