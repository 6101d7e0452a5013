namespace Tormalyn;

/// <summary>
/// A beam from the sky. It holds one enemy where he is, strikes him for a second and lets go of him with the hardest
/// blow. When there is nobody it comes down for nothing.
/// </summary>
public sealed class SmiteBeam : Component
{
    const float moveDownSpeed = 0.5f, electricuteTime = 1, emptyTime = 0.5f;
    const float tickTime = 1 / 12f, tickDamage = 10, shake = 0.1f;
    const int held = 10;

    enum Phase { Waiting, Drop, Strike, Rise }

    /// <summary>How it comes down and goes up.</summary>
    public Curve gotoCurve = Curve.FromValues(0, 0.5f, 1);

    Transform bottom;
    SceneObject spriteBlast, spriteParticles;
    UseItemDef useItemDef;
    Enemy? enemy;

    /// <summary>From its middle to its foot.</summary>
    float distToBot;
    Vector3 origPosition, target, origEnemyPos;
    Phase phase;
    float timer, curTickTime, finalTotalDamage;
    int num;

    protected override void OnCreate()
    {
        (bottom, spriteBlast, spriteParticles) =
            (GetChild("spriteBeam/spriteBottom").Transform, GetChild("spriteBeam/spriteBlast"), GetChild("spriteBeam/spriteParticles"));
        distToBot = MathF.Abs(bottom.Position.Y - Transform.Position.Y);
    }

    protected override void OnEnable() => phase = Phase.Waiting;

    /// <summary>Nobody stays bound when the beam is taken away in the middle.</summary>
    protected override void OnDisable() => LetGo();

    public void Init(bool preInstantiate, UseItemDef def)
    {
        if (preInstantiate)
        {
            GoBack();
            return;
        }
        ShowStrike(false);
        useItemDef = def;
        enemy = Game.GetRandomEnemy(excludeStatic: true, excludeInvincible: true);
        if (enemy is not null) Bind(enemy);

        float x = enemy?.Transform.Position.X ?? Rng.Range(Game.minX + 1, Game.maxX - 1);
        float y = enemy?.Transform.Position.Y ?? Rng.Range(Game.minY + 2, Game.maxY - 2);
        origPosition = new Vector3(x, Game.maxY + distToBot + 2, 0);
        target = new Vector3(x, y + distToBot, 0);
        Transform.Position = origPosition;
        Begin(Phase.Drop);
    }

    static void Bind(Enemy enemy)
    {
        if (enemy.animator is not null) enemy.animator.Enabled = false;
        enemy.invincTimer = held;
        enemy.SetState(EnemyState.Stunned);
        enemy.Stun(held);
    }

    /// <summary>Whoever has died meanwhile is held no longer.</summary>
    void LetGo()
    {
        if (enemy is not { } bound) return;
        enemy = null;
        if (!bound.Exists()) return;
        if (bound.animator is not null) bound.animator.Enabled = true;
        if (!bound.isAlive) return;
        bound.invincTimer = 0;
        if (bound.state == EnemyState.Stunned) bound.SetState(EnemyState.Moving);
    }

    bool HasVictim => enemy is { isAlive: true, state: EnemyState.Stunned } && enemy.Exists();

    void Begin(Phase next) => (phase, timer) = (next, 0);

    void ShowStrike(bool on)
    {
        spriteBlast.SetActive(on);
        spriteParticles.SetActive(on);
    }

    protected override void OnFrame()
    {
        if (phase == Phase.Waiting) return;
        // The hero's fall ends every stun. And who has died is let go before his body has another life.
        if (!HasVictim) LetGo();
        timer += Game.Clock.deltaTime;
        switch (phase)
        {
            case Phase.Drop:
                // He is carried along with the road until he is struck.
                if (HasVictim) target.Y = enemy!.Transform.Position.Y + distToBot;
                if (Glide(origPosition, target)) Strike();
                break;
            case Phase.Strike:
                if (HasVictim) Electrocute();
                if (timer >= (HasVictim ? electricuteTime : emptyTime)) Release();
                break;
            case Phase.Rise:
                if (Glide(target, origPosition)) GoBack();
                break;
        }
    }

    bool Glide(Vector3 from, Vector3 to)
    {
        float share = MathF.Min(timer / moveDownSpeed, 1);
        Transform.Position = Vector3.Lerp(from, to, gotoCurve.Evaluate(share));
        return share >= 1;
    }

    void Strike()
    {
        Begin(Phase.Strike);
        ShowStrike(true);
        finalTotalDamage = Rng.Range(useItemDef.values![1], useItemDef.values[2]);
        (curTickTime, num) = (0, 0);
        if (HasVictim) origEnemyPos = enemy!.Transform.Position;
    }

    void Electrocute()
    {
        var victim = enemy!;
        num++;
        curTickTime += Game.Clock.deltaTime;
        if (curTickTime > tickTime)
        {
            curTickTime = 0;
            finalTotalDamage -= tickDamage;
            victim.hp = Math.Clamp(victim.hp - tickDamage, 0, victim.maxHP);
            Game.UI.CreateDamageLabel(MathF.Round(tickDamage), victim.Transform.Position, GameDetails.GetDamageColor(tickDamage));
        }
        var jolt = num % 2 == 1 ? Rng.PointInUnitCircle() * shake : default;
        victim.Transform.Position = origEnemyPos + new Vector3(jolt, 0);
    }

    void Release()
    {
        var victim = HasVictim ? enemy : null;
        LetGo();
        victim?.TakeDamage(finalTotalDamage, DamageType.TrueDamage);
        ShowStrike(false);
        Begin(Phase.Rise);
    }

    void GoBack() => Game.GenericDead(this, Object.Name);
}
