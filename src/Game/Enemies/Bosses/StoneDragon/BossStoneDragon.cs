namespace Tormalyn;

/// <summary>The Stone Dragon. Its template sets the movement paths and the chances of its states.</summary>
public sealed class BossStoneDragon : Boss
{
    public StoneDragonData bossData;

    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateSharedAttacks();
        base.OnStart();
        states =
        [
            new StateStoneDragon_Intro(this),
            new StateStoneDragon_Idle(this),
            new StateStoneDragon_Attack(this),
            new StateStoneDragon_Attack2(this),
            new StateStoneDragon_RangeAttack(this),
            new StateStoneDragon_Move(this),
        ];
        SetState((int)StoneDragonState.Intro);
    }
}
