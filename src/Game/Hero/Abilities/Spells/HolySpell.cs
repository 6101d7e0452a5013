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

    float BaseDuration => Value1;
    float BaseDamage => Value2;
    float WidthScale => Value3;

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
        destroyTime = Spells.GetModifiedDuration(BaseDuration);
        AttachToHero(new Vector3(0, 0, 0.25f));
        damage = Spells.GetModifiedDamage(BaseDamage) * (1 + Game.GetAttrib(E.Attribs.HolyDamage));

        boxCollider.Size = new Vector2(WidthScale * beamWidth, beamLength);
        spriteBeam.LocalScale = new Vector3(WidthScale, 1, 1);
        float particleOffset = WidthScale * 0.15f + 0.1f;
        leftSide.LocalPosition = new Vector3(-particleOffset, 0, 0);
        rightSide.LocalPosition = new Vector3(particleOffset, 0, 0);

        // Cancel out the hero's health regeneration while the spell lasts.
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
