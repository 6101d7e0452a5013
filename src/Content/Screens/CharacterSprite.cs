namespace Tormalyn.Content;

/// <summary>
/// A living figure on a screen, standing where it is put. It lies over everything else on its panel, and under all
/// popups.
/// </summary>
class CharacterSprite : Node
{
    const int overPanel = LayerDepths.Panel + 2;

    /// <summary>Where he stands and looks at the player.</summary>
    const string facing = "player_default_cheer_5";

    /// <summary>How much it grows with a breath, and how long that takes.</summary>
    const float breath = 0.02f, breathTime = 1.1f;

    CharacterSprite(string name, string sprite, (float X, float Y) at, float size, bool active)
        : base(name, at, active: active, scale: Sprite.PixelsPerUnit * size) =>
        Add(With<SpriteRenderer>(s => (s.Sprite, s.Order) = (sprite, overPanel)));

    /// <summary>The hero in his armor. He may be seen only when the game has started.</summary>
    public static Node Hero(string name, (float X, float Y) at, float size = 1) => new CharacterSprite(name, facing, at, size, active: false)
    {
        With<PlayerAnimation>(),
        Breath(size),
        Hand,
    };

    public static Node Enemy(int id, (float X, float Y) at, float size = 1) =>
        new CharacterSprite("enemy" + id, $"enemy_{id}_idle_0", at, size, active: true)
        {
            With<Animator>(a => a.Clips = [new("idle", $"enemy_{id}_idle", 0.9f) { Loops = true }]),
        };

    /// <summary>The hero cheers as soon as he is known.</summary>
    public static Node CheeringHero((float X, float Y) at, float size = 1) => new("greeting", at)
    {
        With<Curtain>(),
        new CharacterSprite("hero", facing, default, size, active: false)
        {
            With<Animator>(a => a.Clips = [new("cheer", "player_default_cheer", 0.9f) { Loops = true }]),
            With<PlayerAnimation>(),
            Hand,
        },
    };

    /// <summary>The hero on a popup, which he lies on and fades with. He cheers when he is asked to.</summary>
    public static Node HeroOnPopup(string name, (float X, float Y) at, float size = 1) => new CharacterSprite(name, facing, at, size, active: false)
    {
        With<Animator>(a => a.Clips = [new("stand", null, 1), new("cheer", "player_default_cheer", 0.9f) { Trigger = "cheer" }]),
        Breath(size),
        With<PlayerAnimation>(),
        With<FollowLayerDepth>(),
        Hand,
    };

    static Node Hand => new("hand") { With<SpriteRenderer>(), With<HeldWeapon>() };

    static Node Breath(float size) => With<ScaleTween>(t =>
    {
        float scale = Sprite.PixelsPerUnit * size;
        t.From = new(scale);
        t.To = new(scale * (1 - breath / 2), scale * (1 + breath), scale);
        t.Duration = breathTime;
        t.RepeatMode = RepeatMode.PingPong;
        t.Curve = Curve.FromValues(0, 0.15f, 0.85f, 1);
    });

    /// <summary>Keeps a figure right above the pictures of the sheet that it stands on, which it fades with.</summary>
    public sealed class FollowLayerDepth : Component
    {
        const int aboveSheet = 2;

        Layer sheet;
        SpriteRenderer figure;

        protected override void OnCreate()
        {
            sheet = Object.GetAbove<Layer>()!;
            figure = Get<SpriteRenderer>()!;
        }
        protected override void OnEnable() => OnLateFrame();
        protected override void OnLateFrame() => figure.Order = sheet.Depth + aboveSheet;
    }

    /// <summary>Opens with the first frame: before that the heroes are still being loaded.</summary>
    sealed class Curtain : Component
    {
        protected override void OnStart() => GetChild("hero").SetActive(true);

        /// <summary>He may come back in other armor.</summary>
        protected override void OnEnable()
        {
            if (Find("hero") is { ActiveSelf: true } hero) hero.Get<PlayerAnimation>()!.Init(-1);
        }
    }
}
