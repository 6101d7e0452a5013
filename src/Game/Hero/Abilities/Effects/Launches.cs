/*
 * Starts the flying weapons by asking Game.GetGeneric for a launcher with a given prefab name.
 * Most of the effects need only OnSpawn, which launches and then calls DestroyEffect. Two are
 * spread over time through Volley, which reads their count and pause and gets each shot from Fire.
 * The bow and the flame staff also work out a fan of angles around the Z axis.
 */
namespace Tormalyn;

// Weapons of the bag that fly by themselves: the effect lets them go and is over. What they do then is their own affair.

public sealed class BattleEffectBoomerang : BattleEffect
{
    protected override void OnSpawn()
    {
        Game.GetGeneric<BoomerangLauncher>("Boomerang", Vector3.Zero, Quaternion.Identity);
        DestroyEffect();
    }
}

public sealed class BattleEffectBoomerangBasic : BattleEffect
{
    protected override void OnSpawn()
    {
        Game.GetGeneric<BoomerangLauncher>("BoomerangBasic", Vector3.Zero, Quaternion.Identity);
        DestroyEffect();
    }
}

public sealed class BattleEffectSlingShot : BattleEffect
{
    protected override void OnSpawn()
    {
        Game.GetGeneric<SlingShotLauncher>("SlingShot", Vector3.Zero, Quaternion.Identity);
        DestroyEffect();
    }
}

public sealed class BattleEffectSlingShotEpic : Volley
{
    public int slingShotBombs = 3;
    public float timeDelay = 1;

    /// <summary>
    /// The whole number widens to the float that Volley asks for.
    /// </summary>
    protected override float ShotCount => slingShotBombs;
    protected override float SecondsBetweenShots => timeDelay;

    protected override void Fire(int number) => Game.GetGeneric<SlingShotLauncher>("SlingShotEpic", Vector3.Zero, Quaternion.Identity);
}

/// <summary>All arrows at once, in a fan.</summary>
public sealed class BattleEffectHerosBow : BattleEffect
{
    public float arrowAngle = 25, offset = 0.1f;
    public int numArrows = 3;
    public bool isEpic;

    protected override void OnSpawn()
    {
        // With no arrows the loop is skipped, but the effect still ends below. The angles start at
        // offset - arrowAngle and rise by an equal share of twice arrowAngle.
        for (int i = 0; i < numArrows; i++)
            Game.GetGeneric<HerosBowLauncher>(isEpic ? "HerosBowEpic" : "HerosBow", Vector3.Zero,
                Rotations.AroundZ(offset - arrowAngle + i * 2 * arrowAngle / numArrows));
        Hero.Controller.AnimHack();
        DestroyEffect();
    }
}

public sealed class BattleEffectWindRod : BattleEffect
{
    public bool isEpic;

    protected override void OnSpawn()
    {
        Game.GetGeneric<WindProj>(isEpic ? "HerosWindRod" : "WindRod", Vector3.Zero, Quaternion.Identity);
        Hero.Controller.AnimHack();
        DestroyEffect();
    }
}

/// <summary>Fans of fire, one after the other. In a place of ice they warm the hero.</summary>
public sealed class BattleEffectFlameStaff : Volley
{
    /// <summary>
    /// How far from the hero, along its own direction, each flame starts.
    /// </summary>
    const float atHand = 0.5f;

    public float spreadAngle = 25, offSet, waitBetweenBalls = 0.3f, heatAmount = 0.5f;
    public int numPasses = 2, numBalls = 5;
    public bool heroVersion;

    protected override float ShotCount => numPasses;
    protected override float SecondsBetweenShots => waitBetweenBalls;

    protected override void Fire(int number)
    {
        // With 25 degrees and 5 balls the step is 10, so the flames leave at -25, -15, -5, 5 and
        // 15 degrees, plus offSet.
        float step = spreadAngle * 2 / numBalls;
        bool isIcy = Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Freeze };
        for (int i = 0; i < numBalls; i++)
        {
            var turn = Rotations.AroundZ(offSet - spreadAngle + i * step);
            var place = Game.PlayerPos + Vector3.Transform(Vector3.UnitY, turn) * atHand;
            // A launcher that could not be had is skipped, and the rest of the fan still goes out.
            if (Game.GetGeneric<FlameStaffLauncher>("FlameStaff", place, turn) is { } flame) flame.heroVersion = heroVersion;
            // Each ball takes off heatAmount, so two full fans of 5 lower the amount by up to 5,
            // stopping at 0.
            if (isIcy) EnviroEffect.curAmount = MathF.Max(EnviroEffect.curAmount - heatAmount, 0);
        }
        if (number == numPasses - 1) Hero.Controller.AnimHack();
    }
}
