namespace Tormalyn;

/// <summary>
/// The Ooze Queen: grows during the fight. The larger she is, the more damage the hero takes when she touches him.
/// Enough damage while she grows makes her small again.
/// </summary>
public sealed class BossOozeQueen : Boss
{
    const int sizeCount = 4;

    public int scaleIndex;
    public float[] scaleSizes = new float[sizeCount];

    protected override void OnStart()
    {
        moveSpeed = 8;
        phases = 2;
        phaseHPThresholds = [1, 0.7f, 0.4f];
        phaseSpeedMod = [1, 1.25f, 1.75f];
        for (int i = 0; i < sizeCount; i++) scaleSizes[i] = i / 3f + 1;
        damages =
        [
            CreateMeleeAttack(damage: 4),
            CreateMeleeAttack(damage: 6),
            CreateMeleeAttack(damage: 8),
            CreateRangedAttack(damage: 8, speed: 8, (E.DamageAbilities.Slow, Chance: 100, Strength: 1)),
        ];
        base.OnStart();
        states =
        [
            new StateOozeQueen_Intro(this),
            new StateOozeQueen_Idle(this),
            new StateOozeQueen_Attack(this),
            new StateOozeQueen_Move1(this),
            new StateOozeQueen_Grow(this),
            new StateOozeQueen_Jump(this),
            new StateOozeQueen_Taunt(this),
            new StateOozeQueen_Stunned(this),
        ];
        SetState(introState);
    }

    /// <summary>Changes the queen's size to the next larger one, or to the one at <paramref name="index"/>.</summary>
    public void SetScale(int index, bool increment)
    {
        scaleIndex = increment ? Math.Min(scaleIndex + 1, sizeCount - 1) : index;
        float size = scaleSizes[scaleIndex];
        Transform.LocalScale = new Vector3(size, size, 1);
    }

    public override void OnCollision() => Game.PlayerM.TakeDamage(new DamageDef(controller, 3 * scaleIndex + 1));

    public override void OnDeath()
    {
        base.OnDeath();
        Game.PlayerM.MetricTrigger(MetricId.OozeQueenKilled);
    }
}
