namespace Tormalyn;

public abstract class StateWraith(BossWraith boss) : BossState<BossWraith>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int attack = 2, move = 3, summon = 4, charge = 5, heal = 6, phase = 7;
}

public sealed class StateWraith_Intro : StateWraith
{
    public StateWraith_Intro(BossWraith boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }

    public override void EnterState()
    {
        base.EnterState();
        Boss.StartLichMusic();
    }

    protected override void DoStateAction()
    {
        Boss.ShowDialog(DialogId.Wraith);
        SummonGhosts(6);
    }
}

public sealed class StateWraith_Idle : StateWraith
{
    static readonly int[] nextStates = [move, attack, summon, charge, heal, phase];
    static readonly int[][] chances =
    [
        [5, 5, 5, 5, 5, 20],
        [15, 35, 15, 15, 15, 3],
        [10, 30, 10, 15, 15, 10],
        [5, 25, 10, 20, 10, 20],
    ];

    public StateWraith_Idle(BossWraith boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 4, 0)];
    }

    public override void Update() => WaitAndChooseNextState(nextStates, chances);
}

public sealed class StateWraith_Attack : StateWraith
{
    public StateWraith_Attack(BossWraith boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 1.45f, 0)];
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigAttack");
}

public sealed class StateWraith_Move : StateWraith
{
    public StateWraith_Move(BossWraith boss) : base(boss)
    {
        stateName = "Move";
        moveCoords = [new(0, 3, 0), new(0, 4.5f, 0)];
        positionDelay = [1, 0];
    }
}

public sealed class StateWraith_Summon : StateWraith
{
    public StateWraith_Summon(BossWraith boss) : base(boss)
    {
        stateName = "Summon";
        moveCoords = [new(0, 5, 0)];
        restTime = 1.5f;
    }

    protected override void DoStateAction() => SummonGhosts(3);
}

/// <summary>
/// Glows in pulses and shoots with every ninth pulse. Intended: the number of pulses isn't reset when the state begins
/// again.
/// </summary>
public sealed class StateWraith_Charge : StateWraith
{
    const int missileAttackIndex = 4;

    /// <summary>Seconds between two pulses, and seconds since the last one.</summary>
    public float pulseTime = 0.2f, curPulseTime;

    /// <summary>The number of pulses for each shot, and the number of pulses since the last shot.</summary>
    public int stagger = 9, curStagger;

    /// <summary>The number of shots so far, and the maximum each time that the state is active.</summary>
    public int curShot, shotAmount = 3;

    /// <summary>The chance in percent that the Wraith increases the curse of the area.</summary>
    public int chance = 5;

    public StateWraith_Charge(BossWraith boss) : base(boss)
    {
        stateName = "Charge";
        moveCoords = [new(0, 5, 0)];
        restTime = 1.5f;
    }

    protected override void DoStateAction()
    {
        boss.AnimTrigger("trigAttack2");
        curShot = 0;
        if (Rng.Range(0, 100) >= chance) return;

        if (Game.EnviroM.CurEnviro?.EnvEffect is { type: EnviroEffectType.Cursed } curse) Enemy.IncreaseCurse(curse);
    }

    public override void Update()
    {
        curPulseTime += Time.DeltaTime;
        if (curPulseTime > pulseTime)
        {
            curPulseTime = 0;
            curStagger++;
            if (curStagger >= stagger && curShot < shotAmount)
            {
                curStagger = 0;
                curShot++;
                boss.ShootFromAbove(missileAttackIndex, "Proj_WraithMissile");
            }

            boss.enemy.Glow(0.2f, Colors.UIPurple, Colors.UIPurple);
        }

        base.Update();
    }
}

public sealed class StateWraith_Heal : StateWraith
{
    static readonly Color green = new(0, 1, 0);

    public float healTime = 0.2f, curHealTime, healAmount = 50;

    public StateWraith_Heal(BossWraith boss) : base(boss)
    {
        stateName = "Heal";
        moveCoords = [new(0, 5, 0)];
        restTime = 1.75f;
    }

    protected override void DoStateAction() => boss.AnimTrigger("trigSpell2");

    public override void Update()
    {
        curHealTime += Time.DeltaTime;
        if (curHealTime > healTime)
        {
            curHealTime = 0;
            Heal();
        }

        base.Update();
    }

    void Heal()
    {
        var enemy = boss.enemy;
        enemy.hp = Math.Clamp(enemy.hp + healAmount, 0, enemy.maxHP);
        enemy.Glow(0.2f, green, green);

        var labelPosition = boss.Transform.Position + new Vector3(Rng.Range(-0.5f, 0.5f), 0, 0);
        Game.UI.CreateScrollLabel(labelPosition, Invariant.Format(healAmount), green);
        Game.UI.hud.UpdateBossHP(enemy.GetLifePercent());
    }
}

/// <summary>Flickers, and then makes the Wraith partly immaterial for 25 seconds.</summary>
public sealed class StateWraith_Phase : StateWraith
{
    /// <summary>The number of flickers, and how many of them have been shown.</summary>
    public int phaseTicks = 5, curPhaseTick;

    /// <summary>Seconds since the last flicker, and seconds between two flickers.</summary>
    public float curPhaseTime, phaseInterval = 0.1f;

    /// <summary>Seconds for which the Wraith stays partly immaterial after the flickers.</summary>
    public float finalTotalPhaseLength = 25;

    /// <summary>True if the flickers have ended.</summary>
    public bool phasedOutFull;

    public StateWraith_Phase(BossWraith boss) : base(boss)
    {
        stateName = "Phase";
        moveCoords = [new(0, 5, 0)];
        restTime = 2;
    }

    protected override void DoStateAction()
    {
        boss.AnimTrigger("trigPhase");
        phasedOutFull = false;
        curPhaseTick = 0;
    }

    public override void Update()
    {
        if (didStateAction && !phasedOutFull) Flicker();
        base.Update();
    }

    void Flicker()
    {
        curPhaseTime += Game.Clock.deltaTime;
        if (curPhaseTime <= phaseInterval) return;

        curPhaseTime = 0;
        boss.enemy.Phase(0, 0, 1, phaseInterval / 2);
        boss.enemy.Glow(0.1f, Color.White, Color.White);
        curPhaseTick++;
        if (curPhaseTick <= phaseTicks) return;

        phasedOutFull = true;
        Game.DelayedFunctionInRun(0.3f, () =>
        {
            if (boss.Exists() && boss.controller.isAlive) boss.enemy.Phase(finalTotalPhaseLength, 0, 1, 0.4f);
        });
    }
}
