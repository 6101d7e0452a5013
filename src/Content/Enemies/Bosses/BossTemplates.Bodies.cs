namespace Tormalyn.Content;

/// <summary>
/// The nine, and what they do. A blow lands in the middle of its seconds, before the boss has turned to something else.
/// </summary>
public static partial class BossTemplates
{
    const string strikes = nameof(BossAnimEvent.Attack), shoots = nameof(BossAnimEvent.RangedAttack);

    //                                    size   wide   high  breath steps
    static readonly BossBody King    = new(0.68f, 1.9f, 1.9f, 1.1f, 0.8f,
        new("attack", 1.2f, strikes, 0), new("rangeAttack", 0.4f, shoots, 1), new("chargeAttack", 1.3f, strikes, 2)) { DistanceBelowPosition = -0.35f };

    static readonly BossBody Bat     = new(0.68f, 1.8f, 1.8f, 0.6f, 0.45f,
        BossAction.CreateComboHit("attack", StateBat_AttackMultiBite.SecondsBetweenBites, strikes, 0), new("lastBite", 1.2f, strikes, 1) { SpriteAction = "attack" },
        new("attack2", 1.1f, shoots, 2), new("screech", 1), new("summon", 1.2f));

    static readonly BossBody Queen   = new(0.7f, 1.7f, 1.6f, 1.2f, 0.8f,
        new("attack0", 1.2f, strikes, 1), new("attack1", 1.2f, strikes, 2), new("jump", 0.8f),
        new("taunt", 0.8f) { While = "isTaunt" }) { DistanceBelowPosition = 0.53f };

    static readonly BossBody Swamp   = new(0.68f, 2, 1.9f, 1.3f, 0.8f,
        new("attack", 1.2f, strikes, 0), new("mudfling", 0.9f, shoots, 1), new("belch", 0.9f, shoots, 3), new("groundPound", 0.6f),
        new("taunt", 0.8f) { IsLooping = true }, new("tauntExit", 0.15f) { SpriteAction = "idle" }) { DistanceBelowPosition = 0.3f };

    static readonly BossBody Knight  = new(0.68f, 1.7f, 1.9f, 1, 0.6f,
        BossAction.CreateComboHit("attack", StateDemonKnight_Attack.SecondsBetweenAttacks, strikes, 0), new("attack2", 1.3f, strikes, 1),
        new("rangeAttack", 1.1f, shoots, 2), new("special", 1), new("taunt", 0.8f) { While = "isTaunt" });

    static readonly BossBody Lich    = new(0.68f, 1.5f, 1.9f, 1.2f, 0.8f,
        new("attack", 1.35f, strikes, 0), new("attack2", 1.35f, strikes, 1), new("spell1", 1.3f, shoots, 2), new("spell2", 0.9f),
        new("stare", 3), new("stareDone", 0.3f)) { DistanceBelowPosition = 0.6f };

    static readonly BossBody Wraith  = new(0.68f, 1.6f, 1.9f, 1.2f, 0.8f,
        new("attack", 1.2f, strikes, 0), new("attack2", 1.2f), new("spell1", 1), new("spell2", 1.2f), new("phase", 1)) { DistanceBelowPosition = 0.6f };

    static readonly BossBody Dragon  = new(0.68f, 1.9f, 1.9f, 1.2f, 0.8f,
        new("attack", 1.2f, strikes, 0), new("attack2", 1.2f, strikes, 1), new("rangeAttack", 1, shoots, 3));

    static readonly BossBody Captain = new(0.68f, 1.6f, 1.9f, 1.2f, 0.8f,
        new("attack", 1.2f, strikes, 0), new("attack2", 1.2f, strikes, 1), new("rangeAttack", 1, shoots, 3), new("spell1", 1));

    /// <summary>The glow over the Lich's eyes, and the ray that goes out from them.</summary>
    static Node Eyes => new("spriteEyes", active: false)
    {
        With<SpriteRenderer>(s => s.Sprite = "boss_25_eyes_0"),
        With<Animator>(a => a.Clips = [new("Glow", "boss_25_eyes", 0.4f) { Loops = true }]),
        With<SortOnLayer>(s => s.offSetY = -3),
    };

    /// <summary>Pressed flat, so that the ray takes two thirds of its second to reach the hero.</summary>
    static Node Stare => new("stare", at: (0, 1.7f))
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

    static StoneDragonData DragonMoods => new()
    {
        // moves, strikes, sweeps, spits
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
