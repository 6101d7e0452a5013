namespace Tormalyn.Content;

/// <summary>Those who stand on the road and fight: what they look like and how they move.</summary>
static class Summons
{
    public static Node Knight => Each(
    [
        // Back to those who stand at the hero, and nowhere further than his blow.
        With<CircleCollider>(reach =>
        {
            reach.Offset = new(0, 0.35f);
            reach.Radius = 1.5f;
        }),
        // His own light surrounds him.
        Figure("spriteShadow", 1.07f, -0.04f, 0.05f, KnightMoves(strikes: false),
            s =>
            {
                s.Look = Aura;
                s.Color = Color.White.WithAlpha(0.35f);
            }),
        Figure("sprite", 1, 0, 0, KnightMoves(strikes: true), s => s.Color = Color.White.WithAlpha(0.9f)),
    ]);

    static Look Aura => new() { Effect = Effect.Silhouette, EffectColor = Color.FromRgb(0xbfeaff) };

    static Clip[] KnightMoves(bool strikes) =>
    [
        new("idle", "GhostKnight_idle", 0.8f) { Loops = true },
        Blow("attack", "GhostKnight_attack", 0.3f, "trigAttack", strikes),
        Blow("attackLeft", "GhostKnight_attackLeft", 0.3f, "trigAttackLeft", strikes),
        Blow("special", "GhostKnight_special", 0.45f, "trigSpecial", strikes),
    ];

    static Clip Blow(string name, string frames, float seconds, string trigger, bool strikes) => new(name, frames, seconds)
    {
        Trigger = trigger,
        Events = strikes ? [(0.4f, nameof(BattleEffect.DoEffect), 0)] : [],
    };

    public static Node Hydra => Each(
    [
        With<CircleCollider>(reach =>
        {
            reach.Offset = new(0, 0.5f);
            reach.Radius = 0.65f;
        }),
        Figure("sprite", 1, 0, 0,
        [
            new("idle", "Hydra_idle", 0.9f) { Loops = true },
            new("attack", "Hydra_attack", 0.5f) { Trigger = "trigAttack", Events = [(0.4f, nameof(BattleEffect.DoEffect), 0)] },
            new("despawn", "Hydra_despawn", 0.5f)
            {
                Trigger = "trigDespawn", Events = [(0.9f, nameof(BattleEffect_AnimController.DoDestroyEffect), 0)],
            },
        ]),
    ]);

    static Node Figure(string name, float size, float y, float offset, Clip[] moves, Action<SpriteRenderer>? look = null) =>
        new(name, at: (0, y), scale: size)
        {
            With<SpriteRenderer>(s =>
            {
                s.Sprite = moves[0].Frames + "_0";
                look?.Invoke(s);
            }),
            With<Animator>(a => a.Clips = moves),
            With<BattleEffect_AnimController>(),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                s.offSetY = offset;
            }),
        };

    /// <summary>It rises, turns until the storm is over, and falls. Each part calls the next one.</summary>
    public static Node Tornado => Each(
    [
        With<CircleCollider>(reach =>
        {
            reach.Offset = new(0, 0.65f);
            reach.Radius = 0.7f;
        }),
        Storm(0, 5, "sprite1"),
        Storm(1, 6, "sprite2"),
        Storm(2, 5, ""),
    ]);

    static Node Storm(int part, int pictures, string next) => new($"sprite{part}", active: false)
    {
        With<SpriteRenderer>(s => s.Sprite = $"Tornado_{part}_0"),
        With<AnimatedSprite>(s =>
        {
            s.spriteCount = pictures;
            s.switchRate = 0.06f;
            s.repeatTimes = 0;
            s.playAnimSpriteWhenFinished = next;
            s.destroyOnFinished = false;
            s.hideWhenFinished = true;
            s.canPause = true;
        }),
        With<SortOnLayer>(s =>
        {
            s.useParentTransform = true;
            s.offSetY = -0.2f;
        }),
    };
}
