namespace Tormalyn;

public abstract class StateLich(BossLich boss) : BossState<BossLich>(boss)
{
    protected const int attack = 2, move = 3, spell1 = 4, spell2 = 5, stare = 6, summon = 7;
}

public sealed class StateLich_Intro : StateLich
{
    const float oldWound = 10000;

    public bool hasMemento;

    public StateLich_Intro(BossLich boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Intro", [new(0, 3, 0), new(0, 4.5f, 0)], [1, 0]);

    public override void EnterState()
    {
        base.EnterState();
        hasMemento = Game.GearM.GetGearByID(GearId.Memento) is { } gear && Game.GearM.IsGearEquipped(gear);
        if (hasMemento)
        {
            // His cry stops the game, and the wound has to be felt all the same.
            boss.enemy.damageStack.Push(new(oldWound, DamageType.TrueDamage, -1, showHitAnim: true, wasFromWeapon: false));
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
    static readonly int[] next = [move, attack, spell1, spell2, summon, stare];
    static readonly int[][] chances = [[25, 50, 25, 0, 0, 0], [15, 45, 15, 0, 0, 25], [10, 40, 10, 15, 10, 15], [5, 35, 10, 20, 20, 10]];

    public StateLich_Idle(BossLich boss) : base(boss) => (stateName, moveCoords) = ("Idle", [new(0, 4, 0)]);

    public override void Update() => WaitAndChooseNextState(next, chances);
}

public sealed class StateLich_Attack : StateLich
{
    public StateLich_Attack(BossLich boss) : base(boss) => (stateName, moveCoords) = ("Attack", [new(0, 1.45f, 0)]);

    protected override void DoStateAction() => boss.AnimTrigger(Rng.Range(0, 100) + 25 * Phase > 75 ? "trigAttack2" : "trigAttack");
}

public sealed class StateLich_Move : StateLich
{
    public StateLich_Move(BossLich boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Move", [new(0, 3, 0), new(0, 4.5f, 0)], [1, 0]);
}

public sealed class StateLich_Spell1 : StateLich
{
    public StateLich_Spell1(BossLich boss) : base(boss) => (stateName, moveCoords, restTime) = ("Spell1", [new(0, 5, 0)], 1.5f);

    protected override void DoStateAction() => boss.AnimTrigger("trigSpell1");
}

/// <summary>Two volleys of skulls.</summary>
public sealed class StateLich_Spell2 : StateLich
{
    const int volleys = 2, skulls = 4;

    public StateLich_Spell2(BossLich boss) : base(boss) => (stateName, moveCoords, restTime) = ("Spell 2", [new(0, 5.5f, 0)], 0.5f);

    public override void Update()
    {
        UpdateMovement();
        if (!finishedMoving) return;
        if (!didStateAction && stateTimer2 >= 1)
        {
            stateTimer2 = 0;
            boss.AnimTrigger("trigSpell2");
            boss.ShootFromAbove(skulls, "Proj_DoomSkulls");
            didStateAction = ++moveActionCount >= volleys;
        }
        if (didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}

public sealed class StateLich_Stare : StateLich
{
    const float glowsFrom = 0.5f, beamFrom = 1.5f, until = 2.5f, breaksAt = 25, breaking = 100, beamGrows = 600;

    /// <summary>He stares.</summary>
    public bool eyesOn;

    /// <summary>For as long as the beam is there.</summary>
    public float eyesTimer;

    public StateLich_Stare(BossLich boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Stare", [new(0, 3, 0), new(0, 4.5f, 0)], [0.5f, 1]);

    public override void EnterState()
    {
        base.EnterState();
        (eyesOn, eyesTimer) = (false, 0);
        PlaceBeam(1);
    }

    public override void Update()
    {
        UpdateMovement();
        if (!eyesOn)
        {
            if (finishedMoving) Begin();
        }
        else if (stateTimer2 > until) boss.SetState(idle);
        else if (stateTimer2 >= beamFrom)
        {
            boss.SetStareVisible(eyes: true, beam: true);
            eyesTimer += Game.Clock.deltaTime;
            PlaceBeam(1 - beamGrows * eyesTimer);
        }
        else if (stateTimer2 >= glowsFrom)
        {
            boss.SetStareVisible(eyes: true, beam: false);
            if (stateDamage >= breaksAt) Break();
        }
    }

    void Begin()
    {
        eyesOn = true;
        (stateTimer2, stateDamage) = (0, 0);
        boss.AnimTrigger("trigStare");
        if (Game.StatusEffectM.GetPlayerEffectCount(positiveOnly: true) > 0)
            Game.StatusEffectM.RemovePlayerEffect(-1, all: true, positiveOnly: true);
    }

    void Break()
    {
        Game.UI.hud.ScreenFlash(0.1f);
        boss.enemy.TakeDamage(breaking, DamageType.TrueDamage);
        boss.SetState(idle);
    }

    /// <summary>From his eyes down the road.</summary>
    void PlaceBeam(float length)
    {
        boss.spriteBeam.LocalScale = new Vector3(4, length, 1);
        boss.spriteBeam.LocalPosition = new Vector3(0.035f, 0.015f * length + 0.27f, 0);
    }

    public override void ExitState()
    {
        boss.AnimTrigger("trigStareDone");
        boss.SetStareVisible(eyes: false, beam: false);
    }
}

public sealed class StateLich_Summon : StateLich
{
    const float enough = 400;
    static readonly int[] guests = [(int)E.Enemies.Dragon, (int)E.Enemies.DarkKnight, (int)E.Enemies.Wizards, (int)E.Enemies.Ogre],
        guestChances = [1, 1, 1, 1];

    public StateLich_Summon(BossLich boss) : base(boss) =>
        (stateName, moveCoords, positionDelay) = ("Summon", [new(0, 2.5f, 0), new(0, 4.5f, 0)], [2, 2]);

    public override void Update()
    {
        bool isThere = UpdateMovement();
        if (isThere && stateTimer2 > 0.5f && moveActionCount < Phase + 2)
        {
            boss.AnimTrigger("trigSpell2");
            if (moveActionCount++ == 0) boss.Summon((int)E.Enemies.Skeleton, 6);
            else boss.Summon(ZelkUtils.GetWeightedChoice(guests, guestChances), 1);
            stateTimer2 = 0;
        }
        if (finishedMoving && !didStateAction && moveActionCount >= Phase + 2) (didStateAction, stateTimer2) = (true, 0);
        if (stateDamage >= enough || didStateAction && stateTimer2 > restTime) boss.SetState(idle);
    }
}
