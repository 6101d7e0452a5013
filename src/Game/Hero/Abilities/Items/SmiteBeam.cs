namespace Tormalyn;

/// <summary>
/// A beam that comes down from the sky on a random enemy. It holds the enemy in place, damages it for a second, and
/// then deals the rest of its damage in one hit. Without an enemy, the beam comes down at a random position.
/// </summary>
public sealed class SmiteBeam : Component
{
    const float moveDownSpeed = 0.5f, electricuteTime = 1, emptyTime = 0.5f;
    const float tickTime = 1 / 12f, tickDamage = 10, shakeDistance = 0.1f;

    /// <summary>Seconds for which the enemy is stunned and invincible, unless the beam releases it earlier.</summary>
    const int maxHoldSeconds = 10;

    enum Phase { Waiting, Drop, Strike, Rise }

    /// <summary>
    /// The fraction of the way that the beam has covered at each moment, from 0 to 1. Used on the way down and up.
    /// </summary>
    public Curve gotoCurve = Curve.FromValues(0, 0.5f, 1);

    Transform bottom;
    SceneObject spriteBlast, spriteParticles;
    UseItemDef useItemDef;
    Enemy? enemy;

    /// <summary>The distance from the center of the beam to its lower end.</summary>
    float distToBot;
    Vector3 origPosition, target, origEnemyPos;
    Phase phase;
    float timer, curTickTime;

    /// <summary>The damage that is left for the hit at the end of the strike.</summary>
    float finalTotalDamage;
    int num;

    bool IsHoldingEnemy => enemy is { isAlive: true, state: EnemyState.Stunned } && enemy.Exists();

    /// <summary>Starts the beam.</summary>
    /// <param name="preInstantiate">
    /// If true, doesn't start the beam but returns it to its pool, where it is ready for later.
    /// </param>
    public void Init(bool preInstantiate, UseItemDef def)
    {
        if (preInstantiate)
        {
            ReturnToPool();
            return;
        }

        SetStrikeEffectsVisible(false);
        useItemDef = def;
        enemy = Game.GetRandomEnemy(excludeStatic: true, excludeInvincible: true);
        if (enemy is not null) HoldEnemy(enemy);

        float x = enemy?.Transform.Position.X ?? Rng.Range(Game.minX + 1, Game.maxX - 1);
        float y = enemy?.Transform.Position.Y ?? Rng.Range(Game.minY + 2, Game.maxY - 2);
        origPosition = new Vector3(x, Game.maxY + distToBot + 2, 0);
        target = new Vector3(x, y + distToBot, 0);
        Transform.Position = origPosition;
        StartPhase(Phase.Drop);
    }

    protected override void OnCreate()
    {
        bottom = GetChild("spriteBeam/spriteBottom").Transform;
        spriteBlast = GetChild("spriteBeam/spriteBlast");
        spriteParticles = GetChild("spriteBeam/spriteParticles");
        distToBot = MathF.Abs(bottom.Position.Y - Transform.Position.Y);
    }

    protected override void OnEnable() => phase = Phase.Waiting;

    /// <summary>Releases the enemy if the beam is removed before it has finished.</summary>
    protected override void OnDisable() => ReleaseEnemy();

    protected override void OnFrame()
    {
        if (phase == Phase.Waiting) return;

        // The stun ends early if the hero or the enemy dies. Release the enemy then, before its object is reused.
        if (!IsHoldingEnemy) ReleaseEnemy();

        timer += Game.Clock.deltaTime;
        switch (phase)
        {
            case Phase.Drop:
                // Until the beam arrives, the enemy scrolls with the road.
                if (IsHoldingEnemy) target.Y = enemy!.Transform.Position.Y + distToBot;
                if (MoveBeam(origPosition, target)) StartStrike();
                break;
            case Phase.Strike:
                if (IsHoldingEnemy) Electrocute();
                if (timer >= (IsHoldingEnemy ? electricuteTime : emptyTime)) EndStrike();
                break;
            case Phase.Rise:
                if (MoveBeam(target, origPosition)) ReturnToPool();
                break;
        }
    }

    static void HoldEnemy(Enemy enemy)
    {
        if (enemy.animator is not null) enemy.animator.Enabled = false;
        enemy.invincTimer = maxHoldSeconds;
        enemy.SetState(EnemyState.Stunned);
        enemy.Stun(maxHoldSeconds);
    }

    /// <summary>Releases the enemy that the beam holds, so that the enemy can move and be damaged again.</summary>
    void ReleaseEnemy()
    {
        if (enemy is not { } heldEnemy) return;

        enemy = null;
        if (!heldEnemy.Exists()) return;

        if (heldEnemy.animator is not null) heldEnemy.animator.Enabled = true;
        if (!heldEnemy.isAlive) return;

        heldEnemy.invincTimer = 0;
        if (heldEnemy.state == EnemyState.Stunned) heldEnemy.SetState(EnemyState.Moving);
    }

    void StartPhase(Phase newPhase)
    {
        phase = newPhase;
        timer = 0;
    }

    /// <summary>Moves the beam between two positions. Returns true when it has arrived.</summary>
    bool MoveBeam(Vector3 from, Vector3 to)
    {
        float progress = MathF.Min(timer / moveDownSpeed, 1);
        Transform.Position = Vector3.Lerp(from, to, gotoCurve.Evaluate(progress));
        return progress >= 1;
    }

    void StartStrike()
    {
        StartPhase(Phase.Strike);
        SetStrikeEffectsVisible(true);
        float minDamage = useItemDef.values![1];
        float maxDamage = useItemDef.values[2];
        finalTotalDamage = Rng.Range(minDamage, maxDamage);
        curTickTime = 0;
        num = 0;
        if (IsHoldingEnemy) origEnemyPos = enemy!.Transform.Position;
    }

    /// <summary>Shakes the enemy, and damages it twelve times a second.</summary>
    void Electrocute()
    {
        var heldEnemy = enemy!;
        num++;
        curTickTime += Game.Clock.deltaTime;
        if (curTickTime > tickTime)
        {
            curTickTime = 0;
            finalTotalDamage -= tickDamage;
            heldEnemy.hp = Math.Clamp(heldEnemy.hp - tickDamage, 0, heldEnemy.maxHP);
            var labelColor = GameDetails.GetDamageColor(tickDamage);
            Game.UI.CreateDamageLabel(MathF.Round(tickDamage), heldEnemy.Transform.Position, labelColor);
        }

        // In every other frame, the enemy is back at its original position.
        var offset = num % 2 == 1 ? Rng.PointInUnitCircle() * shakeDistance : default;
        heldEnemy.Transform.Position = origEnemyPos + new Vector3(offset, 0);
    }

    /// <summary>Releases the enemy and applies the rest of the damage.</summary>
    void EndStrike()
    {
        var heldEnemy = IsHoldingEnemy ? enemy : null;
        ReleaseEnemy();
        heldEnemy?.TakeDamage(finalTotalDamage, DamageType.TrueDamage);
        SetStrikeEffectsVisible(false);
        StartPhase(Phase.Rise);
    }

    void SetStrikeEffectsVisible(bool isVisible)
    {
        spriteBlast.SetActive(isVisible);
        spriteParticles.SetActive(isVisible);
    }

    void ReturnToPool() => Game.GenericDead(this, Object.Name);
}
