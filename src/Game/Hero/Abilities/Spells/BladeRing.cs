namespace Tormalyn;

/// <summary>Blade Ring: knives that circle the hero.</summary>
public sealed class Spell_7() : Spell(SpellId.BladeRing)
{
    const float degreesPerSecond = 250;

    Transform vfx;
    Spell_Blades blades;

    protected override void OnCreate()
    {
        base.OnCreate();
        vfx = GetChild("vfx").Transform;
        blades = vfx.Object.Get<Spell_Blades>()!;
    }

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        vfx.LocalScale = new Vector3(Value3);
        AttachToHero(Vector3.Zero);
        blades.SetValues(Spells.GetModifiedDamage(Value2));
    }

    protected override void OnFrame()
    {
        vfx.Rotate(new Vector3(0, 0, degreesPerSecond * Game.Clock.deltaTime));
        base.OnFrame();
    }
}

/// <summary>What the knives of a ring have in common.</summary>
public sealed class Spell_Blades : Component
{
    public float damage;

    public void SetValues(float dam) => damage = dam;
}

/// <summary>One of the knives. It cuts anew each time it comes round.</summary>
public sealed class Spell_Blade : Component
{
    Spell_Blades ring;

    protected override void OnCreate() => ring = Object.GetAbove<Spell_Blades>()!;

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, ring.damage, DamageType.Physical);
}
