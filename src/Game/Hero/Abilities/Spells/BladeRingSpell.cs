namespace Tormalyn;

/// <summary>Blade Ring: knives that circle around the hero.</summary>
public sealed class Spell_7() : Spell(SpellId.BladeRing)
{
    const float degreesPerSecond = 250;

    Transform vfx;
    Spell_Blades blades;

    float BaseDuration => Value1;
    float BaseDamage => Value2;
    float Size => Value3;

    protected override void OnCreate()
    {
        base.OnCreate();
        vfx = GetChild("vfx").Transform;
        blades = vfx.Object.Get<Spell_Blades>()!;
    }

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        vfx.LocalScale = new Vector3(Size);
        AttachToHero(Vector3.Zero);
        blades.SetValues(Spells.GetModifiedDamage(BaseDamage));
    }

    protected override void OnFrame()
    {
        vfx.Rotate(new Vector3(0, 0, degreesPerSecond * Game.Clock.deltaTime));
        base.OnFrame();
    }
}

/// <summary>Stores the damage of all knives of a Blade Ring.</summary>
public sealed class Spell_Blades : Component
{
    public float damage;

    public void SetValues(float dam) => damage = dam;
}

/// <summary>One knife of a Blade Ring. It damages an enemy each time it comes around and touches that enemy.</summary>
public sealed class Spell_Blade : Component
{
    Spell_Blades blades;

    protected override void OnCreate() => blades = Object.GetAbove<Spell_Blades>()!;
    protected override void OnEnter(Collider other) =>
        AttackUtils.DamageEnemy(other, blades.damage, DamageType.Physical);
}
