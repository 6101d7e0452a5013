namespace Tormalyn;

public abstract class StateLich(BossLich boss) : BossState<BossLich>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int attack = 2, move = 3, spell1 = 4, spell2 = 5, stare = 6, summon = 7;
}

public sealed class StateLich_Intro : StateLich
{
    /// <summary>The damage that the Lich takes if the hero wears the Memento.</summary>
    const float mementoDamage = 10000;

    public bool hasMemento;

    public StateLich_Intro(BossLich boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }

    public override void EnterState()
    {
        base.EnterState();
        hasMemento = Game.GearM.GetGearByID(GearId.Memento) is { } gear && Game.GearM.IsGearEquipped(gear);
        if (hasMemento)
        {
            // The dialog pauses the game, and TakeDamage ignores damage during a pause. So add the damage directly.
            boss.enemy.damageStack.Push(
                new(mementoDamage, DamageType.TrueDamage, -1, showHitAnim: true, wasFromWeapon: false));
            Boss.ShowDialog(DialogId.LichSeesMemento);
        }

        Boss.StartLichMusic();
    }

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.Lich);
        boss.AnimTrigger("trigSpell2");
        boss.Summon((int)E.Enemies.Skeleton, 6);
    }
}

public sealed class StateLich_Idle : StateLich
{
    static readonly int[] nextStates = [move, attack, spell1, spell2, summon, stare];
    static readonly int[][] chances =
    [
        [25, 50, 25, 0, 0, 0],
        [15, 45, 15, 0, 0, 25],
        [10, 40, 10, 15, 10, 15],
        [5, 35, 10, 20, 20, 10],
    ];

    public StateLich_Idle(BossLich boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
    }

    public override void Update() => WaitAndChooseNextState(nextStates, chances);
}

public sealed class StateLich_Attack : StateLich
{
    public StateLich_Attack(BossLich boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 1.45f, 0)];
    }

    protected override void DoStateAction()
    {
        bool isStrongAttack = Rng.Range(0, 100) + 25 * Phase > 75;
        boss.AnimTrigger(isStrongAttack ? "trigAttack2" : "trigAttack");
    }
}

public sealed class StateLich_Move : StateLich
{
    public StateLich_Move(BossLich boss) : base(boss)
    {
        stateName = "Move";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }
}

public sealed class StateLich_Spell1 : StateLich
{
    public StateLich_Spell1(BossLich boss) : base(boss)
    {
        stateName = "Spell1";
        moveCoords = [new(0, 5, 0)];
        restTime = 1.5f;
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigSpell1");
}

/// <summary>Shoots skulls from the top of the screen, twice.</summary>
public sealed class StateLich_Spell2 : StateLich
{
    const int volleyCount = 2, skullAttackIndex = 4;

    public StateLich_Spell2(BossLich boss) : base(boss)
    {
        stateName = "Spell 2";
        moveCoords = [new(0, 5.5f, 0)];
        restTime = 0.5f;
    }

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;

        if (!didStateAction && stateTimer2 >= 1)
        {
            stateTimer2 = 0;
            boss.AnimTrigger("trigSpell2");
            boss.ShootFromAbove(skullAttackIndex, "Proj_DoomSkulls");
            moveActionCount++;
            didStateAction = moveActionCount >= volleyCount;
        }

        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}

/// <summary>Makes the Lich's eyes glow and then shoots a beam from them, unless the hero interrupts him.</summary>
public sealed class StateLich_Stare : StateLich
{
    /// <summary>
    /// The times at which the eyes begin to glow, the beam appears and the stare ends, in seconds after its start.
    /// </summary>
    const float glowStart = 0.5f, beamStart = 1.5f, stareEnd = 2.5f;

    /// <summary>The damage that interrupts the stare, and the damage that the Lich takes when this happens.</summary>
    const float damageToInterrupt = 25, interruptDamage = 100;
    const float beamGrowthPerSecond = 600;

    /// <summary>True after the stare has begun.</summary>
    public bool eyesOn;

    /// <summary>Seconds since the beam appeared.</summary>
    public float eyesTimer;

    public StateLich_Stare(BossLich boss) : base(boss)
    {
        stateName = "Stare";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [0.5f, 1];
    }

    public override void EnterState()
    {
        base.EnterState();
        eyesOn = false;
        eyesTimer = 0;
        SetBeamLength(1);
    }

    public override void Update()
    {
        UpdateMovement();
        if (!eyesOn)
        {
            if (finishedMoving) BeginStare();
        }
        else if (stateTimer2 > stareEnd)
        {
            boss.SetState(idle);
        }
        else if (stateTimer2 >= beamStart)
        {
            boss.SetStareVisible(eyes: true, beam: true);
            eyesTimer += Game.Clock.deltaTime;
            SetBeamLength(1 - beamGrowthPerSecond * eyesTimer);
        }
        else if (stateTimer2 >= glowStart)
        {
            boss.SetStareVisible(eyes: true, beam: false);
            if (stateDamage >= damageToInterrupt) InterruptStare();
        }
    }

    public override void ExitState()
    {
        boss.AnimTrigger("trigStareDone");
        boss.SetStareVisible(eyes: false, beam: false);
    }

    /// <summary>Starts the stare, which also removes the hero's positive status effects.</summary>
    void BeginStare()
    {
        eyesOn = true;
        stateTimer2 = 0;
        stateDamage = 0;
        boss.AnimTrigger("trigStare");
        if (Game.StatusEffectM.GetPlayerEffectCount(positiveOnly: true) > 0)
        {
            Game.StatusEffectM.RemovePlayerEffect(index: -1, all: true, positiveOnly: true);
        }
    }

    void InterruptStare()
    {
        Game.UI.hud.ScreenFlash(0.1f);
        boss.enemy.TakeDamage(interruptDamage, DamageType.TrueDamage);
        boss.SetState(idle);
    }

    /// <summary>Scales the beam and moves it, so that it always starts at the Lich's eyes.</summary>
    /// <param name="length">Negative if the beam points down, toward the hero.</param>
    void SetBeamLength(float length)
    {
        boss.spriteBeam.LocalScale = new Vector3(4, length, 1);
        boss.spriteBeam.LocalPosition = new Vector3(0.035f, 0.015f * length + 0.27f, 0);
    }
}

/// <summary>
/// Summons skeletons first, and then a few single strong enemies. Enough damage interrupts the Lich.
/// </summary>
public sealed class StateLich_Summon : StateLich
{
    const float damageToInterrupt = 400;
    static readonly int[] strongEnemies =
        [(int)E.Enemies.Dragon, (int)E.Enemies.DarkKnight, (int)E.Enemies.Wizards, (int)E.Enemies.Ogre];
    static readonly int[] strongEnemyChances = [1, 1, 1, 1];

    public StateLich_Summon(BossLich boss) : base(boss)
    {
        stateName = "Summon";
        moveCoords = [new(0, 2.5f, 0), new(0, 4.5f, 0)];
        positionDelay = [2, 2];
    }

    public override void Update()
    {
        int summonCount = Phase + 2;
        bool isAtPosition = UpdateMovement();
        if (isAtPosition && stateTimer2 > 0.5f && moveActionCount < summonCount)
        {
            boss.AnimTrigger("trigSpell2");
            if (moveActionCount == 0) boss.Summon((int)E.Enemies.Skeleton, 6);
            else boss.Summon(ZelkUtils.GetWeightedChoice(strongEnemies, strongEnemyChances), 1);
            moveActionCount++;
            stateTimer2 = 0;
        }

        if (finishedMoving && !didStateAction && moveActionCount >= summonCount)
        {
            didStateAction = true;
            stateTimer2 = 0;
        }

        bool hasRested = didStateAction && stateTimer2 > restTime;
        if (hasRested || stateDamage >= damageToInterrupt) boss.SetState(idle);
    }
}
