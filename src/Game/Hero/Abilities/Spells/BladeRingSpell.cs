namespace Tormalyn;

/// <summary>Blade Ring: knives that circle around the hero.</summary>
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

/// <summary>Stores the damage of all knives of a Blade Ring.</summary>
public sealed class Spell_Blades : Component
{
    public float damage;

    public void SetValues(float dam) => damage = dam;
}

/// <summary>One knife of a Blade Ring. It damages an enemy each time that it comes around and touches him.</summary>
public sealed class Spell_Blade : Component
{
    Spell_Blades blades;

    protected override void OnCreate() => blades = Object.GetAbove<Spell_Blades>()!;
    protected override void OnEnter(Collider other) =>
        AttackUtils.DamageEnemy(other, blades.damage, DamageType.Physical);
}
