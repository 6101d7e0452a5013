/*
 * Spreads the shots of a hero ability over time instead of releasing them at once. The base class
 * counts down between shots in Tick and passes a zero-based index to Fire, while each subclass
 * supplies the count, the pause and the object to launch. Subclasses read their numbers from
 * values, with the shot count at index 0. When Game returns no object for a shot, that shot is
 * skipped but still counted.
 */
namespace Tormalyn;

/// <summary>Fires several shots one after the other, and then ends.</summary>
public abstract class Volley : BattleEffect
{
    int shotsFired;
    float secondsToNextShot;

    /// <summary>The number of shots, rounded up if it isn't a whole number.</summary>
    protected abstract float ShotCount { get; }
    protected abstract float SecondsBetweenShots { get; }

    protected abstract void Fire(int shotIndex);

    protected override void OnSpawn()
    {
        shotsFired = 0;
        secondsToNextShot = 0;
    }

    protected override void Tick(float deltaTime)
    {
        secondsToNextShot -= Time.DeltaTime;
        // The small tolerance lets a pause end even if float rounding leaves a tiny remainder.
        if (secondsToNextShot > 1e-4f) return;

        // The pause restarts in full and at most one shot is fired per Tick, so long frames
        // stretch the volley rather than bunching shots.
        secondsToNextShot = SecondsBetweenShots;
        // With a count of 2.5, shots 0, 1 and 2 are fired and the check ends the effect at 3, one
        // pause after the last shot. A count of 0 ends it on the first Tick.
        if (shotsFired >= ShotCount)
        {
            DestroyEffect();
            return;
        }

        int shotIndex = shotsFired;
        shotsFired++;
        Fire(shotIndex);
    }
}

/// <summary>Throws axes at random enemies.</summary>
public sealed class BattleEffectThrowingAxe : Volley
{
    float MinDamage => values[1];
    float MaxDamage => values[2];

    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.1f;

    protected override void Fire(int shotIndex)
    {
        // The attribute is a fraction added to 1: a roll of 20 with 0.5 gives 30.
        float damage = Rng.Range(MinDamage, MaxDamage) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
        var position = Game.PlayerPos - Vector3.UnitY;
        if (Game.GetProjectile("ThrowingAxe", position, Quaternion.Identity) is not { } axe) return;

        axe.SetValues(speed: Rng.Range(5, 7.5f), damage, DamageType.Physical);
        AttackUtils.AimAtRandomEnemy(axe.Transform);
    }
}

/// <summary>Throws daggers in different directions.</summary>
public sealed class BattleEffectDaggerFan : Volley
{
    /// <summary>Degrees over which the daggers are distributed.</summary>
    const float totalAngle = 90;

    float MinDamage => values[1];
    float MaxDamage => values[2];
    int MaxHitsPerDagger => (int)values[3];

    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.02f;

    protected override void Fire(int shotIndex)
    {
        float damage = Rng.Range(MinDamage, MaxDamage) * (1 + Game.GetAttrib(E.Attribs.ThrowingDamage));
        var position = Game.PlayerPos - new Vector3(0, 0.25f, 0);
        // With 9 daggers the step is 10 degrees, so they run from -45 to 35.
        var rotation = Rotations.AroundZ(totalAngle / ShotCount * shotIndex - totalAngle / 2);
        var dagger = Game.GetProjectile("DaggerFan", position, rotation);
        dagger?.SetValues(speed: 6, damage, DamageType.Physical, destroyAfterHit: MaxHitsPerDagger);
    }
}

/// <summary>Drops comets at random positions on the road.</summary>
public sealed class BattleEffectMeteor : Volley
{
    float damage;

    /// <summary>
    /// The cast drops the fraction, so 2.9 gives two comets, not three.
    /// </summary>
    protected override float ShotCount => (int)values[0];
    /// <summary>
    /// Without a pause, one comet is dropped per Tick.
    /// </summary>
    protected override float SecondsBetweenShots => 0;

    protected override void OnSpawn()
    {
        // Resets the shot counter and the countdown, which this override would otherwise skip.
        base.OnSpawn();
        float itemDamage = Game.UseItemM.GetItemById(ItemId.StarChunk)!.props[(int)E.ItemProps.value];
        // Fixed here for the whole volley, so later attribute changes don't affect it.
        damage = itemDamage + Game.GetAttrib(E.Attribs.MeteorDamage);
    }

    protected override void Fire(int shotIndex)
    {
        var position = AttackUtils.GetRandomRoadPosition();
        var comet = Game.GetGeneric<Starburst>("Starburst", position, Quaternion.Identity);
        // SetValues also starts the fall; until then the comet stays hidden and inactive.
        comet?.SetValues(damage, Rng.Range(0.65f, 1.5f));
    }
}

/// <summary>
/// Drops bombs at random positions on the road. Some of them are larger, depending on an attribute of the hero.
/// </summary>
public sealed class BattleEffectBombBrigade : Volley
{
    float MinDamage => values[1];
    float MaxDamage => values[2];

    protected override float ShotCount => values[0];
    protected override float SecondsBetweenShots => 0.2f;

    protected override void Fire(int shotIndex)
    {
        // Rolled once per bomb, so that text, damage, prefab and explosion size agree. A chance of
        // 25 succeeds on rolls up to and including 25.
        bool isMegaBomb = Game.GetAttrib(E.Attribs.MegaBombChance) >= Rng.Range(0, 100);
        if (isMegaBomb) Hud.ShowEffectText("Mega Bomb!", GameDetails.GetColor(E.Colors.CautionYellow));

        // A range of 100 to 200 becomes 400 to 700 for a mega bomb, before the attribute is added.
        float baseDamage = isMegaBomb
            ? Rng.Range(MinDamage + 300, MaxDamage + 500)
            : Rng.Range(MinDamage, MaxDamage);
        float damage = baseDamage + Game.GetAttrib(E.Attribs.BombDamage);
        string bombName = isMegaBomb ? "MegaBombBrigade" : "BombBrigade";
        var bomb = Game.GetGeneric<BombBrigade>(bombName, AttackUtils.GetRandomRoadPosition(), Quaternion.Identity);
        bomb?.SetValues(damage, speed: 3.5f, force: 1.5f, explosionSize: isMegaBomb ? 5 : 2);
    }
}
