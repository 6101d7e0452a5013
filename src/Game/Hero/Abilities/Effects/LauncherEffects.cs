/*
 * Turns a weapon item into one or more launchers, each requested by prefab name through
 * Game.GetGeneric. The single-shot effects and the bow do everything in OnSpawn and then call
 * DestroyEffect, so they hold no state between frames. The epic slingshot and the flame staff
 * derive from Volley instead: they supply a shot count, a pause and a Fire method that produces
 * one shot. The public fields tune the spread, the counts and the variant that is launched.
 */
namespace Tormalyn;

// Effects of weapon items. Each one only launches its projectiles, which then move and hit by themselves.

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

    protected override float ShotCount => slingShotBombs;
    protected override float SecondsBetweenShots => timeDelay;

    /// <summary>
    /// Launches one bomb per call. The number of calls and the pause between them come from the two
    /// properties above, and nothing here ends the effect.
    /// </summary>
    protected override void Fire(int shotIndex) =>
        Game.GetGeneric<SlingShotLauncher>("SlingShotEpic", Vector3.Zero, Quaternion.Identity);
}

/// <summary>Shoots several arrows at the same time, in different directions.</summary>
public sealed class BattleEffectHerosBow : BattleEffect
{
    /// <summary>Degrees between the middle of the volley and its edge.</summary>
    public float arrowAngle = 25;
    /// <summary>
    /// Degrees added to each arrow's angle, which turns the whole volley without changing the
    /// spacing.
    /// </summary>
    public float offset = 0.1f;
    public int numArrows = 3;
    public bool isEpic;

    protected override void OnSpawn()
    {
        string arrowName = isEpic ? "HerosBowEpic" : "HerosBow";
        for (int i = 0; i < numArrows; i++)
        {
            // The step is 2 * arrowAngle / numArrows. With the default values it is 16.67 degrees,
            // so the arrows leave at about -24.9, -8.2 and 8.4 degrees.
            var rotation = Rotations.AroundZ(offset - arrowAngle + i * 2 * arrowAngle / numArrows);
            Game.GetGeneric<HerosBowLauncher>(arrowName, Vector3.Zero, rotation);
        }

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

/// <summary>
/// Shoots several fans of fireballs, one after the other. In freezing weather, each fireball also warms the hero.
/// </summary>
public sealed class BattleEffectFlameStaff : Volley
{
    /// <summary>The distance from the hero at which the fireballs start.</summary>
    const float startDistance = 0.5f;

    public float spreadAngle = 25, offSet, waitBetweenBalls = 0.3f, heatAmount = 0.5f;
    public int numPasses = 2, numBalls = 5;
    public bool heroVersion;

    protected override float ShotCount => numPasses;
    protected override float SecondsBetweenShots => waitBetweenBalls;

    protected override void Fire(int shotIndex)
    {
        float degreesBetweenBalls = spreadAngle * 2 / numBalls;
        // Read once per fan, so all fireballs of a fan follow the same weather, while the next fan
        // checks again.
        bool isFreezing = Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Freeze };
        for (int i = 0; i < numBalls; i++)
        {
            var rotation = Rotations.AroundZ(offSet - spreadAngle + i * degreesBetweenBalls);
            // Moves the start point along the fireball's own direction, so the fan begins on an
            // arc around the hero's current position.
            var position = Game.PlayerPos + Vector3.Transform(Vector3.UnitY, rotation) * startDistance;
            var fireball = Game.GetGeneric<FlameStaffLauncher>("FlameStaff", position, rotation);
            if (fireball is not null) fireball.heroVersion = heroVersion;
            // Runs even if no fireball was created. A fan of 5 lowers the amount by 2.5, and the
            // floor of 0 keeps it from going negative.
            if (isFreezing) EnviroEffect.curAmount = MathF.Max(EnviroEffect.curAmount - heatAmount, 0);
        }

        // Shots count from 0, so with two passes the shot with index 1 is the last.
        bool isLastShot = shotIndex == numPasses - 1;
        if (isLastShot) Hero.Controller.AnimHack();
    }
}
