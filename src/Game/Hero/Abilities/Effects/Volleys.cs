namespace Tormalyn;

/// <summary>
/// Several shots, one after the other in the time of the game. It is over a pause after the last one.
/// </summary>
public abstract class Volley : BattleEffect
{
    int shot;
    float wait;

    /// <summary>A whole number or not: with 2.5 there are three.</summary>
    protected abstract float ShotCount { get; }

    /// <summary>Seconds from one shot to the next.</summary>
    protected abstract float SecondsBetweenShots { get; }

    protected abstract void Fire(int number);

    protected override void OnSpawn() => (shot, wait) = (0, 0);

    protected override void Tick(float seconds)
    {
        if ((wait -= Time.DeltaTime) > 1e-4f) return;
        wait = SecondsBetweenShots;
        if (shot < ShotCount) Fire(shot++);
        else DestroyEffect();
    }
}

/// <summary><c>values</c>: how many axes, least and most damage.</summary>
public sealed class BattleEffectThrowingAxe : Volley
{
    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.1f;

    protected override void Fire(int number)
    {
        float damage = Rng.Range(values[1], values[2]) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
        if (Game.GetProjectile("ThrowingAxe", Game.PlayerPos - Vector3.UnitY, Quaternion.Identity) is not { } axe) return;
        axe.SetValues(Rng.Range(5, 7.5f), damage, DamageType.Physical, null, null, persistDamage: false,
            -1, "Enemy", 5, null, ignoreStationary: false);
        AttackUtils.AimAtRandomEnemy(axe.Transform);
    }
}

/// <summary>
/// <c>values</c>: how many daggers, least and most damage, how many enemies each of them goes through.
/// </summary>
public sealed class BattleEffectDaggerFan : Volley
{
    /// <summary>From the left edge of the fan to where the next dagger would be at its right.</summary>
    const float width = 90;

    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.02f;

    protected override void Fire(int number)
    {
        float damage = Rng.Range(values[1], values[2]) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
        var place = Game.PlayerPos - new Vector3(0, 0.25f, 0);
        Game.GetProjectile("DaggerFan", place, Rotations.AroundZ(width / values[0] * number - width / 2))?
            .SetValues(6, damage, DamageType.Physical, null, null, persistDamage: false, (int)values[3],
                "Enemy", 5, null, ignoreStationary: false);
    }
}

/// <summary>Stars fall all over the road. <c>values</c>: how many.</summary>
public sealed class BattleEffectMeteor : Volley
{
    float damage;

    protected override float ShotCount => (int)values[0];
    protected override float SecondsBetweenShots => 0;

    protected override void OnSpawn()
    {
        base.OnSpawn();
        damage = Game.UseItemM.GetItemById(ItemId.StarChunk)!.props[(int)E.ItemProps.value] + Game.GetAttrib(E.Attribs.MeteorDamage);
    }

    protected override void Fire(int number) =>
        Game.GetGeneric<Starburst>("Starburst", AttackUtils.GetRandomRoadPosition(), Quaternion.Identity)?.SetValues(damage,
            Rng.Range(0.65f, 1.5f));
}

/// <summary>
/// Bombs fall all over the road, now and then a big one. <c>values</c>: how many, least and most damage.
/// </summary>
public sealed class BattleEffectBombBrigade : Volley
{
    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.2f;

    protected override void Fire(int number)
    {
        bool isMega = Game.GetAttrib(E.Attribs.MegaBombChance) >= Rng.Range(0, 100);
        if (isMega) Hud.ShowEffectText("Mega Bomb!", GameDetails.GetColor(E.Colors.CautionYellow));
        float damage = (isMega ? Rng.Range(values[1] + 300, values[2] + 500) : Rng.Range(values[1], values[2]))
            + Game.GetAttrib(E.Attribs.BombDamage);
        Game.GetGeneric<BombBrigade>(isMega ? "MegaBombBrigade" : "BombBrigade", AttackUtils.GetRandomRoadPosition(), Quaternion.Identity)?
            .SetValues(damage, 3.5f, 1.5f, isMega ? 5 : 2);
    }
}
