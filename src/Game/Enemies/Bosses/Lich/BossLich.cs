/*
 * Sets up the Lich's phases, attacks and states, and owns the eye and beam sprites used by his
 * stare. OnCreate finds the sprites, and OnStart then enters the intro and gives the beam's
 * projectile its damage values. StateLich_Stare shows, hides and stretches the sprites until
 * OnDeath destroys them.
 */
namespace Tormalyn;

/// <summary>
/// The Lich, the final boss of the story. The beam from his eyes is deadly, but the hero can prevent it by dealing
/// enough damage when the eyes begin to glow.
/// </summary>
public sealed class BossLich : Boss
{
    /// <summary>
    /// Position of the beam's entry in damages, the one with damage 10 and speed 8. Reordering that
    /// list would silently give the beam another attack's values.
    /// </summary>
    const int beamAttackIndex = 3;

    public Transform spriteEyes, spriteBeam;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteEyes = GetChild("sprite/spriteEyes").Transform;
        spriteBeam = GetChild("sprite/stare/spriteBeam").Transform;
    }

    protected override void OnStart()
    {
        SetFourPhases();
        damages =
        [
            CreateMeleeAttack(damage: 2),
            CreateAilmentAttack(damage: 3),
            CreateRangedAttack(damage: 2, speed: 6.5f, (E.DamageAbilities.Stun, Chance: 100, Strength: 2)),
            CreateRangedAttack(damage: 10, speed: 8, (E.DamageAbilities.Stun, Chance: 100, Strength: 3)),
            CreateRangedAttack(damage: 0.5f, speed: 4),
        ];
        base.OnStart();
        states =
        [
            new StateLich_Intro(this),
            new StateLich_Idle(this),
            new StateLich_Attack(this),
            new StateLich_Move(this),
            new StateLich_Spell1(this),
            new StateLich_Spell2(this),
            new StateLich_Stare(this),
            new StateLich_Summon(this),
        ];
        SetState(introState);

        var beamAttack = damages[beamAttackIndex];
        spriteBeam.Object.Get<Projectile>()!.SetValues(beamAttack.projSpeed, beamAttack.damage, DamageType.Physical,
            persistDamage: true, targetType: "Player", destroyTime: -1);
    }

    /// <summary>
    /// The stare shows the eyes alone as a warning, then both, and hides both on exit.
    /// </summary>
    public void SetStareVisible(bool eyes, bool beam)
    {
        spriteEyes.Object.SetActive(eyes);
        spriteBeam.Object.SetActive(beam);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        // Grants the key only while it hasn't been found, so killing the Lich again doesn't raise
        // its level.
        if (Game.KeyItemM.GetKeyItemStatus(KeyItemId.EpicKey) == KeyItemStatus.NotFound)
        {
            Game.KeyItemM.AddKeyItemLevel(KeyItemId.EpicKey, removeCurrency: false);
        }

        spriteEyes.Object.Destroy();
        spriteBeam.Object.Destroy();
        Game.PlayerM.MetricTrigger(MetricId.LichKilled);
    }
}
