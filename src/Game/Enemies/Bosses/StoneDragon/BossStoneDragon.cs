namespace Tormalyn;

/// <summary>Where it goes and how often it does what stands in its content, not here.</summary>
public sealed class BossStoneDragon : Boss
{
    public StoneDragonData bossData;

    protected override void OnStart()
    {
        SetFourPhases();
        damages = CreateUndeadAttacks();
        base.OnStart();
        states =
        [
            new StateStoneDragon_Intro(this), new StateStoneDragon_Idle(this), new StateStoneDragon_Attack(this),
            new StateStoneDragon_Attack2(this), new StateStoneDragon_RangeAttack(this), new StateStoneDragon_Move(this),
        ];
        SetState((int)StoneDragonState.Intro);
    }
}
