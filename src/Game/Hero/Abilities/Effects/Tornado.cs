namespace Tormalyn;

/// <summary>
/// A storm that throws enemies back and swallows what they shoot. When it is over, what it has picked up flies about.
/// <c>values</c>: damage of a touch, seconds, size, how much it has picked up, chance of a mega tornado.
/// </summary>
public sealed class BattleEffectTornado : BattleEffect
{
    const float megaSize = 1.5f, push = 0.5f;

    public float moveMagnitude = 5, timer;
    public bool isOver;

    /// <summary>It rises, turns and falls.</summary>
    readonly AnimatedSprite[] sprites = new AnimatedSprite[3];
    Action throwDebris, end;

    protected override void OnCreate()
    {
        for (int i = 0; i < sprites.Length; i++) sprites[i] = Get<AnimatedSprite>($"sprite{i}");
        (throwDebris, end) = (LaunchDebris, DestroyEffect);
    }

    protected override void OnEnable()
    {
        (timer, isOver) = (0, false);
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
        bool isMega = ZelkUtils.RollChance(values[4]);
        float size = values[2] * (isMega ? megaSize : 1);
        Transform.LocalScale = new Vector3(Rng.Range(0, 2) == 1 ? size : -size, size, 1);
        if (isMega) Hud.ShowEffectText("Mega Tornado!", GameDetails.GetColor(E.Colors.DarkPurple));
    }

    protected override void Tick(float seconds)
    {
        Transform.Position += new Vector3(Rng.Range(-moveMagnitude, moveMagnitude),
            Rng.Range(-moveMagnitude, moveMagnitude), 0) * seconds;
        timer += seconds;
        if (isOver || timer <= values[1]) return;
        isOver = true;
        (sprites[1].repeatTimes, sprites[1].callback, sprites[2].callback) = (0, throwDebris, end);
    }

    protected override void OnEnter(Collider other)
    {
        if (other.Tag != "Enemy") other.Get<EnemyProjectile>()?.DestroyEffect();
        else if (Game.GetMappedEnemy(other.Object) is { } enemy)
        {
            enemy.TakeDamage(values[0], DamageType.TrueDamage);
            enemy.Knockback(push, 0);
        }
    }

    /// <summary>Only once, however often the animation says that it is over.</summary>
    void LaunchDebris()
    {
        sprites[1].callback = null;
        for (int i = 0; i < values[3]; i++)
            Game.GetProjectile("Debris", Transform.Position,
                Rotations.AroundZ(Rng.Range(0, 360)))?.SetValues(Rng.Range(7.5f, 11), Rng.Range(15, 55),
                DamageType.Physical, null, null, persistDamage: false, Rng.Range(1, 3), "Enemy", 5, null, ignoreStationary: false);
    }
}
