namespace Tormalyn;

/// <summary>
/// The last one of the story. His stare is death, but whoever hurts him while his eyes begin to glow breaks it.
/// </summary>
public sealed class BossLich : Boss
{
    const int beam = 3;

    public Transform spriteEyes, spriteBeam;

    protected override void OnCreate()
    {
        base.OnCreate();
        (spriteEyes, spriteBeam) = (GetChild("sprite/spriteEyes").Transform, GetChild("sprite/stare/spriteBeam").Transform);
    }

    protected override void OnStart()
    {
        SetFourPhases();
        damages =
        [
            CreateMeleeAttack(2), CreateAilmentAttack(3), CreateRangedAttack(2, 6.5f, (E.DamageAbilities.Stun, 100, 2)),
            CreateRangedAttack(10, 8, (E.DamageAbilities.Stun, 100, 3)), CreateRangedAttack(0.5f, 4),
        ];
        base.OnStart();
        states =
        [
            new StateLich_Intro(this), new StateLich_Idle(this), new StateLich_Attack(this), new StateLich_Move(this),
            new StateLich_Spell1(this), new StateLich_Spell2(this), new StateLich_Stare(this), new StateLich_Summon(this),
        ];
        SetState(0);
        var ray = damages[beam];
        spriteBeam.Object.Get<Projectile>()!.SetValues(ray.projSpeed, ray.damage, DamageType.Physical, null, null, persistDamage: true,
            -1, "Player", -1, null, ignoreStationary: false);
    }

    public void SetStareVisible(bool eyes, bool beam)
    {
        spriteEyes.Object.SetActive(eyes);
        spriteBeam.Object.SetActive(beam);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.EpicKey) == KeyItemStatus.NotFound)
            Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicKey, removeCurrency: false);
        spriteEyes.Object.Destroy();
        spriteBeam.Object.Destroy();
        Game.PlayerM.MetricTrigger(MetricId.LichKilled);
    }
}
