/*
 * Runs a tornado through three animations while it drifts about and hits what it touches. OnCreate
 * fetches the sprites, OnEnable resets the state for a new run, and OnValueChange sets the size
 * from the values. Tick counts up to the duration and then arms two callbacks: the middle
 * animation's launches the debris, and the last one's destroys the effect.
 */
namespace Tormalyn;

/// <summary>
/// A tornado that pushes enemies back and destroys their projectiles. At its end, it throws debris in all directions.
/// </summary>
public sealed class BattleEffectTornado : BattleEffect
{
    const float megaTornadoScale = 1.5f, knockback = 0.5f;

    public float moveMagnitude = 5, timer;
    public bool isOver;

    /// <summary>The animations of the tornado's start, its middle part (which repeats) and its end.</summary>
    readonly AnimatedSprite[] sprites = new AnimatedSprite[3];

    /// <summary>Stored as delegates to avoid an allocation for each tornado.</summary>
    Action launchDebris, destroyEffect;

    float Damage => values[0];
    float DurationSeconds => values[1];
    float Size => values[2];
    float DebrisCount => values[3];
    float MegaTornadoChance => values[4];

    protected override void OnCreate()
    {
        for (int i = 0; i < sprites.Length; i++) sprites[i] = Get<AnimatedSprite>($"sprite{i}");
        launchDebris = LaunchDebris;
        destroyEffect = DestroyEffect;
    }

    protected override void OnEnable()
    {
        timer = 0;
        isOver = false;
        // Clears what an earlier run left behind, as the last sprite's callback is still set when
        // the effect ends.
        foreach (var sprite in sprites)
        {
            sprite.callback = null;
            sprite.Object.SetActive(false);
        }

        sprites[0].Play();
        sprites[1].repeatTimes = -1;
    }

    protected override void OnValueChange()
    {
        bool isMegaTornado = ZelkUtils.RollChance(MegaTornadoChance);
        // A Size of 2 becomes 3 for a mega tornado. The negative X scale below mirrors the picture
        // without changing its size.
        float size = Size * (isMegaTornado ? megaTornadoScale : 1);
        bool isMirrored = Rng.Range(0, 2) != 1;
        Transform.LocalScale = new Vector3(isMirrored ? -size : size, size, 1);
        if (isMegaTornado) Hud.ShowEffectText("Mega Tornado!", GameDetails.GetColor(E.Colors.DarkPurple));
    }

    protected override void Tick(float deltaTime)
    {
        // A new speed is drawn each frame, so the tornado jitters instead of heading one way. It
        // keeps doing so after isOver is set.
        float speedX = Rng.Range(-moveMagnitude, moveMagnitude);
        float speedY = Rng.Range(-moveMagnitude, moveMagnitude);
        Transform.Position += new Vector3(speedX, speedY, 0) * deltaTime;

        timer += deltaTime;
        // Without the isOver check, each later frame would set the callback again that
        // LaunchDebris removes, and debris could fly more than once.
        if (isOver || timer <= DurationSeconds) return;

        isOver = true;
        sprites[1].repeatTimes = 0;
        sprites[1].callback = launchDebris;
        sprites[2].callback = destroyEffect;
    }

    protected override void OnEnter(Collider other)
    {
        // Anything that is neither an enemy nor an enemy projectile is ignored. Enemies are not
        // remembered, so one that enters again is hurt again.
        if (other.Tag != "Enemy")
        {
            other.Get<EnemyProjectile>()?.DestroyEffect();
        }
        else if (Game.GetMappedEnemy(other.Object) is { } enemy)
        {
            enemy.TakeDamage(Damage, DamageType.TrueDamage);
            enemy.Knockback(knockback, 0);
        }
    }

    void LaunchDebris()
    {
        // Remove the callback, so that the animation doesn't call this method again.
        sprites[1].callback = null;

        // DebrisCount is a float, so 2.5 gives three rounds. A round without a projectile is
        // skipped, not repeated.
        for (int i = 0; i < DebrisCount; i++)
        {
            var rotation = Rotations.AroundZ(Rng.Range(0, 360));
            if (Game.GetProjectile("Debris", Transform.Position, rotation) is not { } debris) continue;

            debris.SetValues(speed: Rng.Range(7.5f, 11), damage: Rng.Range(15, 55), DamageType.Physical,
                destroyAfterHit: Rng.Range(1, 3));
        }
    }
}
