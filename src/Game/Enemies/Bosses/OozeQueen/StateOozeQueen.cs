/*
 * Runs the queen's fight: idle picks the next action by phase, and a blocked attack leads to
 * stunned. States supply a path and hook into the inherited movement through DoStateAction or
 * OnReachedPosition; grow and jump first check the damage taken and return to idle if it is high
 * enough. Her size is changed through boss.SetScale, so it persists from state to state and also
 * sets her contact damage.
 */
namespace Tormalyn;

public abstract class StateOozeQueen(BossOozeQueen boss) : BossState<BossOozeQueen>(boss)
{
    /// <summary>Indexes of the states in <see cref="Boss.states"/>.</summary>
    protected const int attack = 2, sweep = 3, grow = 4, jump = 5, stunned = 7;
}

public sealed class StateOozeQueen_Intro : StateOozeQueen
{
    public StateOozeQueen_Intro(BossOozeQueen boss) : base(boss)
    {
        stateName = "Intro";
        moveCoords = [new(0, 2, 0), new(0, 4, 0)];
        positionDelay = [1, 0];
        positionSpeed = [1, 1.5f];
    }

    public override void EnterState()
    {
        base.EnterState();
        boss.SetScale(0, increment: false);
    }

    protected override void DoStateAction()
    {
        // The grimoire dialog is passed as a callback for when this one closes; the switch to idle
        // doesn't wait for that.
        Boss.ShowDialog(DialogId.OozeQueen, onClosed: ShowGrimoireDialog);
        boss.SetState(idle);
    }

    /// <summary>Shows a second dialog in hero mode, if the hero hasn't found the Ancient Grimoire yet.</summary>
    static void ShowGrimoireDialog()
    {
        bool isHeroMode = Game.playerActive && Game.ActiveGameMode?.gameType == E.GameModes.Hero;
        if (isHeroMode && Game.KeyItemM.GetKeyItemStatus(KeyItemId.AncientGrimoire) == KeyItemStatus.NotFound)
        {
            Boss.ShowDialog(DialogId.OozeQueenWithGrimoire, ignoreDialogOption: true);
        }
    }
}

/// <summary>Chooses the next state after a short time, even if the queen is still moving.</summary>
public sealed class StateOozeQueen_Idle : StateOozeQueen
{
    static readonly int[] nextStates = [sweep, attack, grow, jump];
    /// <summary>
    /// One row per phase, with columns in the order of nextStates. Jump has weight 0 in phase 0, so
    /// it first appears in phase 1.
    /// </summary>
    static readonly int[][] chances = [[25, 50, 25, 0], [10, 30, 30, 10]];

    public float decisionTime;

    public StateOozeQueen_Idle(BossOozeQueen boss) : base(boss)
    {
        stateName = "Idle";
        moveCoords = [new(0, 6.5f, 0), new(0, 3, 0)];
        positionDelay = [0, 0];
    }

    public override void EnterState()
    {
        base.EnterState();
        decisionTime = MathF.Max(2 - Phase, 0.5f);
    }

    public override void Update()
    {
        UpdateMovement();
        if (stateTimer > decisionTime) ChooseNextState(nextStates, chances);
    }
}

public sealed class StateOozeQueen_Attack : StateOozeQueen
{
    public StateOozeQueen_Attack(BossOozeQueen boss) : base(boss)
    {
        stateName = "Attack";
        moveCoords = [new(0, 1.35f, 0)];
        stateDamageMod = 0.5f;
    }

    protected override void DoStateAction() => boss.AnimTrigger(Phase == 0 ? "trigAttack0" : "trigAttack1");

    public override void OnBlock(bool wasBlocked)
    {
        if (wasBlocked) boss.SetState(stunned);
    }
}

public sealed class StateOozeQueen_Move1 : StateOozeQueen
{
    public StateOozeQueen_Move1(BossOozeQueen boss) : base(boss)
    {
        stateName = "Move 1";
        moveCoords = [new(0, 5, 0), new(-1.25f, 2, 0), new(0, 1.35f, 0), new(1.25f, 2, 0), new(0, 5, 0)];
        // She may pause only at the first position, until 0.5 s after setting off; the zeros make
        // the swoop down and up again continuous.
        positionDelay = [0.5f, 0, 0, 0, 0];
        positionSpeed = [1, 1, 1, 1, 1];
        stateSpeedMod = 1.5f;
    }
}

/// <summary>Makes the queen larger, or small again if she takes enough damage during this state.</summary>
public sealed class StateOozeQueen_Grow : StateOozeQueen
{
    const float damageToShrink = 75;

    public StateOozeQueen_Grow(BossOozeQueen boss) : base(boss)
    {
        stateName = "Grow";
        moveCoords = [new(0, 4, 0)];
        restTime = 1.25f;
    }

    public override void Update()
    {
        // Checked before base.Update, so the update that sees 75 damage shrinks her instead of
        // moving or growing. She returns to the smallest size, however often she has grown.
        if (stateDamage >= damageToShrink)
        {
            Game.UI.hud.ScreenFlash(0.25f);
            boss.SetScale(0, increment: false);
            boss.SetState(idle);
        }
        else
        {
            base.Update();
        }
    }

    protected override void DoStateAction()
    {
        // The index is ignored when increment is true. From size 1 she grows to 4/3, 5/3 and 2,
        // and her contact damage goes from 1 to 4, 7 and 10; at the largest size, growing changes
        // nothing.
        boss.SetScale(-1, increment: true);
        boss.AnimBool("isTaunt", true);
    }

    public override void ExitState() => boss.AnimBool("isTaunt", false);
}

/// <summary>Jumps toward the hero and spawns oozes at each position. Enough damage interrupts the jumps.</summary>
public sealed class StateOozeQueen_Jump : StateOozeQueen
{
    const float damageToInterrupt = 100;
    static readonly int[] oozes = [(int)E.Enemies.Ooze, (int)E.Enemies.RedOoze, (int)E.Enemies.GoldOoze];
    static readonly int[] oozeChances = [5, 5, 1];

    public int spawnCount = 2;

    public StateOozeQueen_Jump(BossOozeQueen boss) : base(boss)
    {
        stateName = "Jump";
        moveCoords = [new(0, 5, 0), new(0, 4, 0), new(0, 3, 0)];
        positionDelay = [1, 1, 1];
    }

    public override void Update()
    {
        if (stateDamage > damageToInterrupt && boss.controller.moveIndex > 0) boss.SetState(idle);
        else base.Update();
    }

    protected override void OnReachedPosition(int positionIndex)
    {
        boss.AnimTrigger("trigJump");
        // Each ooze is drawn separately with weights of 5, 5 and 1, so about one in eleven is
        // gold. A full path of three positions gives six oozes.
        for (int i = 0; i < spawnCount; i++) boss.Summon(ZelkUtils.GetWeightedChoice(oozes, oozeChances), 1);
    }
}

public sealed class StateOozeQueen_Taunt : StateOozeQueen
{
    public StateOozeQueen_Taunt(BossOozeQueen boss) : base(boss)
    {
        stateName = "Taunt";
        moveCoords = [new(0, 4, 0)];
    }

    public override void ExitState() => boss.SetScale(2, increment: false);
}

public sealed class StateOozeQueen_Stunned : StunnedState<BossOozeQueen>
{
    /// <summary>
    /// No damage limit is passed, so the default of infinity applies and only the 2 seconds end the
    /// stun.
    /// </summary>
    public StateOozeQueen_Stunned(BossOozeQueen boss) : base(boss, seconds: 2) => positionSpeed = [0];
}
