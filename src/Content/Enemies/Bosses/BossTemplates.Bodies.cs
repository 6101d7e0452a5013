/*
 * Supplies what Register passes to Add for the bosses: their bodies, the extra nodes of the Lich
 * and the attack data of the stone dragon. BossBody.CreateClips turns each action into a clip.
 * Unless the action overrides it, its name yields both the sprite prefix and the animator trigger,
 * so renaming an action changes which sprites and trigger it uses.
 */
namespace Tormalyn.Content;

/// <summary>The bodies of the bosses and their actions.</summary>
public static partial class BossTemplates
{
    /// <summary>
    /// Clip events store the method as text; nameof lets the compiler catch a renamed method. An
    /// action that names neither method calls nothing when it hits.
    /// </summary>
    const string melee = nameof(BossAnimEvent.Attack), ranged = nameof(BossAnimEvent.RangedAttack);

    /// <summary>
    /// Attacks hit after half of their seconds, so these three hit after 0.6, 0.2 and 0.65 seconds.
    /// </summary>
    static readonly BossBody goblinKing = new(Size: 0.68f, Width: 1.9f, Height: 1.9f, IdleSeconds: 1.1f,
        WalkSeconds: 0.8f,
        new("attack", 1.2f, melee, 0),
        new("rangeAttack", 0.4f, ranged, 1),
        new("chargeAttack", 1.3f, melee, 2))
    {
        DistanceBelowPosition = -0.35f,
    };

    /// <summary>
    /// The length of a combo bite follows from the time between bites, so that it hits 0.02 seconds
    /// before the next bite starts. The last bite shows the same sprites, but has its own trigger,
    /// "trigLastBite", and its own attack index.
    /// </summary>
    static readonly BossBody bat = new(Size: 0.68f, Width: 1.8f, Height: 1.8f, IdleSeconds: 0.6f, WalkSeconds: 0.45f,
        BossAction.CreateComboHit("attack", StateBat_AttackMultiBite.SecondsBetweenBites, melee, 0),
        new("lastBite", 1.2f, melee, 1) { SpriteAction = "attack" },
        new("attack2", 1.1f, ranged, 2),
        new("screech", 1),
        new("summon", 1.2f));

    /// <summary>
    /// The attack index differs from the number in the name: "attack0" passes 1 and "attack1"
    /// passes 2. The taunt has no trigger, but loops while "isTaunt" is true.
    /// </summary>
    static readonly BossBody oozeQueen = new(Size: 0.7f, Width: 1.7f, Height: 1.6f, IdleSeconds: 1.2f,
        WalkSeconds: 0.8f,
        new("attack0", 1.2f, melee, 1),
        new("attack1", 1.2f, melee, 2),
        new("jump", 0.8f),
        new("taunt", 0.8f) { PlaysWhileTrue = "isTaunt" })
    {
        // Puts the center of the collider at y = -0.53 and the feet at -0.8 - 0.53 = -1.33.
        DistanceBelowPosition = 0.53f,
    };

    /// <summary>
    /// This taunt is started by "trigTaunt" and loops until another clip starts, unlike taunts that
    /// depend on "isTaunt".
    /// </summary>
    static readonly BossBody swampMonster = new(Size: 0.68f, Width: 2, Height: 1.9f, IdleSeconds: 1.3f,
        WalkSeconds: 0.8f,
        new("attack", 1.2f, melee, 0),
        new("mudfling", 0.9f, ranged, 1),
        new("belch", 0.9f, ranged, 3),
        new("groundPound", 0.6f),
        new("taunt", 0.8f) { IsLooping = true },
        new("tauntExit", 0.15f) { SpriteAction = "idle" })
    {
        DistanceBelowPosition = 0.3f,
    };

    static readonly BossBody demonKnight = new(Size: 0.68f, Width: 1.7f, Height: 1.9f, IdleSeconds: 1,
        WalkSeconds: 0.6f,
        BossAction.CreateComboHit("attack", StateDemonKnight_Attack.SecondsBetweenAttacks, melee, 0),
        new("attack2", 1.3f, melee, 1),
        new("rangeAttack", 1.1f, ranged, 2),
        new("special", 1),
        new("taunt", 0.8f) { PlaysWhileTrue = "isTaunt" });

    static readonly BossBody lich = new(Size: 0.68f, Width: 1.5f, Height: 1.9f, IdleSeconds: 1.2f, WalkSeconds: 0.8f,
        new("attack", 1.35f, melee, 0),
        new("attack2", 1.35f, melee, 1),
        new("spell1", 1.3f, ranged, 2),
        new("spell2", 0.9f),
        new("stare", 3),
        new("stareDone", 0.3f))
    {
        DistanceBelowPosition = 0.6f,
    };

    /// <summary>
    /// Only "attack" calls BossAnimEvent. The clips of the other four actions have no event.
    /// </summary>
    static readonly BossBody wraith = new(Size: 0.68f, Width: 1.6f, Height: 1.9f, IdleSeconds: 1.2f, WalkSeconds: 0.8f,
        new("attack", 1.2f, melee, 0),
        new("attack2", 1.2f),
        new("spell1", 1),
        new("spell2", 1.2f),
        new("phase", 1))
    {
        DistanceBelowPosition = 0.6f,
    };

    static readonly BossBody stoneDragon = new(Size: 0.68f, Width: 1.9f, Height: 1.9f, IdleSeconds: 1.2f,
        WalkSeconds: 0.8f,
        new("attack", 1.2f, melee, 0),
        new("attack2", 1.2f, melee, 1),
        new("rangeAttack", 1, ranged, 3));

    static readonly BossBody captain = new(Size: 0.68f, Width: 1.6f, Height: 1.9f, IdleSeconds: 1.2f, WalkSeconds: 0.8f,
        new("attack", 1.2f, melee, 0),
        new("attack2", 1.2f, melee, 1),
        new("rangeAttack", 1, ranged, 3),
        new("spell1", 1));

    /// <summary>The glowing eyes of the Lich, which are visible while he stares at the hero.</summary>
    static Node LichEyes => new("spriteEyes", active: false)
    {
        With<SpriteRenderer>(s => s.Sprite = "boss_25_eyes_0"),
        With<Animator>(a => a.Clips = [new("Glow", "boss_25_eyes", 0.4f) { Loops = true }]),
        With<SortOnLayer>(s => s.offSetY = -3),
    };

    /// <summary>
    /// The beam from the eyes of the Lich. The node is scaled to half its height, so that the growing beam takes about
    /// 0.7 seconds to reach the hero.
    /// </summary>
    static Node LichStare => new("stare", at: (0, 1.7f))
    {
        Do(stare => stare.Transform.LocalScale = new(1, 0.5f, 1)),
        new Node("spriteBeam", active: false)
        {
            With<BoxCollider>(box => box.Size = new(0.12f, 0.03f)),
            With<Projectile>(),
            With<SpriteRenderer>(s =>
            {
                s.Sprite = "boss_25_beam_0";
                s.Size = new(0.17f, 0.03f);
            }),
            With<Animator>(a => a.Clips = [new("Burn", "boss_25_beam", 0.2f) { Loops = true }]),
            With<SortOnLayer>(s => s.offSetY = -8),
        },
    };

    /// <summary>
    /// Returns a new object on each call, so that bosses don't share the arrays. The weights of
    /// each phase add up to 100: from phase 1 to 4, the sweep attack rises from 10 to 35 at the
    /// expense of moving and melee, while the ranged attack stays at 25.
    /// </summary>
    static StoneDragonData CreateStoneDragonData() => new()
    {
        // Probabilities of moving, a melee attack, a sweep attack and a ranged attack.
        phase1Weights = [25, 40, 10, 25],
        phase2Weights = [20, 35, 20, 25],
        phase3Weights = [15, 30, 30, 25],
        phase4Weights = [10, 30, 35, 25],
        normalMoveCoords = [new(new(-1.5f, 4.5f, 0), 0.5f), new(new(1.5f, 3.5f, 0), 0.5f), new(new(0, 4.5f, 0), 0.25f)],
        attack1MoveCoord = [new(new(0, 5, 0), 0.5f), new(new(0, 0.35f, 0), 0)],
        attack2MoveCoord = [new(new(-1.5f, 3, 0), 0.5f), new(new(0, 0.35f, 0), 0)],
        rangeAttackMoveCoord = [new(new(0, 4.5f, 0), 0.5f)],
    };
}
