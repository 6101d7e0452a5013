/*
 * Builds the visible parts of three battle effects, which BattleEffectTemplates attaches as
 * children to the effects it registers. Each public property combines a collider with child
 * objects for the sprites. Knight and hydra get theirs from Creature, whose clips react to
 * triggers and raise events, so that damage and removal follow the animation. The tornado has no
 * animator: it is a chain of three inactive sprites, each of which names the one to play after it.
 */
namespace Tormalyn.Content;

/// <summary>Sprites and animations of the creatures that the hero summons.</summary>
static class Summons
{
    public static Node Knight => Each(
    [
        // The circle reaches the enemies next to the hero, but no farther than the knight's attack.
        With<CircleCollider>(circle =>
        {
            // The attack area has a radius of 0.33 * 5 = 1.65 at the smaller of its two scales, so
            // 1.5 stays within its reach.
            circle.Offset = new(0, 0.35f);
            circle.Radius = 1.5f;
        }),
        // A slightly larger, transparent copy of the knight makes him glow.
        Creature("spriteShadow", scale: 1.07f, y: -0.04f, sortingOffset: 0.05f, CreateKnightClips(causesDamage: false),
            s =>
            {
                s.Look = new() { Effect = Effect.Silhouette, EffectColor = Color.FromRgb(0xbfeaff) };
                s.Color = Color.White.WithAlpha(0.35f);
            }),
        Creature("sprite", scale: 1, y: 0, sortingOffset: 0, CreateKnightClips(causesDamage: true),
            s => s.Color = Color.White.WithAlpha(0.9f)),
    ]);

    /// <summary>
    /// Both copies of the knight need the same triggers and durations to move in step. Only one may
    /// cause damage, or each attack would take effect twice.
    /// </summary>
    static Clip[] CreateKnightClips(bool causesDamage) =>
    [
        new("idle", "GhostKnight_idle", 0.8f) { Loops = true },
        AttackClip("attack", "GhostKnight_attack", 0.3f, "trigAttack", causesDamage),
        AttackClip("attackLeft", "GhostKnight_attackLeft", 0.3f, "trigAttackLeft", causesDamage),
        AttackClip("special", "GhostKnight_special", 0.45f, "trigSpecial", causesDamage),
    ];

    public static Node Hydra => Each(
    [
        With<CircleCollider>(circle =>
        {
            // The circle covers heights from -0.15 to 1.15 above the effect's position.
            circle.Offset = new(0, 0.5f);
            circle.Radius = 0.65f;
        }),
        Creature("sprite", scale: 1, y: 0, sortingOffset: 0,
        [
            new("idle", "Hydra_idle", 0.9f) { Loops = true },
            AttackClip("attack", "Hydra_attack", 0.5f, "trigAttack", causesDamage: true),
            new("despawn", "Hydra_despawn", 0.5f)
            {
                Trigger = "trigDespawn",
                Events = [(0.9f, nameof(BattleEffect_AnimController.DoDestroyEffect), 0)],
            },
        ]),
    ]);

    /// <summary>
    /// Event times are fractions of the clip, not seconds: 0.4 is 0.12 s into the knight's attack
    /// of 0.3 s, and 0.2 s into the hydra's of 0.5 s.
    /// </summary>
    static Clip AttackClip(string name, string frames, float seconds, string trigger, bool causesDamage) =>
        new(name, frames, seconds)
        {
            Trigger = trigger,
            Events = causesDamage ? [(0.4f, nameof(BattleEffect.DoEffect), 0)] : [],
        };

    static Node Creature(string name, float scale, float y, float sortingOffset, Clip[] clips,
        Action<SpriteRenderer>? setUpRenderer = null) =>
        new(name, at: (0, y), scale: scale)
        {
            With<SpriteRenderer>(s =>
            {
                // The first clip must be the idle one, because its first frame is the initial
                // sprite, such as "Hydra_idle_0".
                s.Sprite = clips[0].SpritePrefix + "_0";
                setUpRenderer?.Invoke(s);
            }),
            With<Animator>(a => a.Clips = clips),
            With<BattleEffect_AnimController>(),
            With<SortOnLayer>(s =>
            {
                s.useParentTransform = true;
                // A larger offset sorts farther back, so 0.05 puts the glow behind the knight.
                s.offSetY = sortingOffset;
            }),
        };

    /// <summary>
    /// A tornado of three animations that play one after the other: it rises, rotates until its time is up, and
    /// collapses.
    /// </summary>
    public static Node Tornado => Each(
    [
        With<CircleCollider>(circle =>
        {
            circle.Offset = new(0, 0.65f);
            circle.Radius = 0.7f;
        }),
        TornadoPhase(0, frameCount: 5, nextObject: "sprite1"),
        TornadoPhase(1, frameCount: 6, nextObject: "sprite2"),
        TornadoPhase(2, frameCount: 5, nextObject: ""),
    ]);

    static Node TornadoPhase(int number, int frameCount, string nextObject) => new($"sprite{number}", active: false)
    {
        With<SpriteRenderer>(s => s.Sprite = $"Tornado_{number}_0"),
        With<AnimatedSprite>(s =>
        {
            // One pass takes 5 * 0.06 = 0.3 s, or 0.36 s for the six frames of the middle phase.
            s.spriteCount = frameCount;
            s.switchRate = 0.06f;
            s.repeatTimes = 0;
            // This must match the generated name of the next phase. The last phase passes an empty
            // name.
            s.playAnimSpriteWhenFinished = nextObject;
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
