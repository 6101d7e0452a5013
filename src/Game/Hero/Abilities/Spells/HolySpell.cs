namespace Tormalyn;

/// <summary>
/// Holy: a beam of light in front of the hero, which damages enemies in every frame in which they touch it. The hero's
/// health doesn't regenerate during this time.
/// </summary>
public sealed class Spell_8() : Spell(SpellId.Holy)
{
    /// <summary>
    /// The size of the beam's hitbox at a scale of 1. The beam reaches beyond the upper edge of the screen.
    /// </summary>
    const float beamWidth = 0.89f, beamLength = 11.3f;

    SceneObject spriteParticles;
    Transform spriteBeam, leftSide, rightSide;
    AnimatedSprite animSprite;
    BoxCollider boxCollider;
    float damage;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteParticles = GetChild("spriteParticles");
        spriteBeam = GetChild("spriteBeam").Transform;
        leftSide = GetChild("spriteParticles/leftSide").Transform;
        rightSide = GetChild("spriteParticles/rightSide").Transform;
        animSprite = Get<AnimatedSprite>("spriteBeam/spriteCenter");
        boxCollider = Get<BoxCollider>()!;
    }

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        AttachToHero(new Vector3(0, 0, 0.25f));
        damage = Spells.GetModifiedDamage(Value2) * (1 + Game.GetAttrib(E.Attribs.HolyDamage));

        float widthScale = Value3;
        boxCollider.Size = new Vector2(widthScale * beamWidth, beamLength);
        spriteBeam.LocalScale = new Vector3(widthScale, 1, 1);
        float particleOffset = widthScale * 0.15f + 0.1f;
        leftSide.LocalPosition = new Vector3(-particleOffset, 0, 0);
        rightSide.LocalPosition = new Vector3(particleOffset, 0, 0);

        // Cancel the regeneration out while the spell lasts.
        BuffHero(E.Attribs.HPRegen, -Game.GetAttrib(E.Attribs.HPRegen));
    }

    protected override void OnFrame()
    {
        spriteParticles.SetActive(animSprite.GetCurrentIndex() is 1 or 2);
        base.OnFrame();
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);
    protected override void OnStay(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);
}
