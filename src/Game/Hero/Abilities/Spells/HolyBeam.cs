namespace Tormalyn;

/// <summary>
/// Holy: a beam of light up the road that burns as long as somebody stands in it, while the hero's own wounds have to
/// wait.
/// </summary>
public sealed class Spell_8() : Spell(SpellId.Holy)
{
    /// <summary>
    /// The picture of the beam is a little narrower than a unit. It reaches beyond the upper edge of the screen.
    /// </summary>
    const float width = 0.89f, length = 11.3f;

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
        (leftSide, rightSide) = (GetChild("spriteParticles/leftSide").Transform, GetChild("spriteParticles/rightSide").Transform);
        animSprite = Get<AnimatedSprite>("spriteBeam/spriteCenter");
        boxCollider = Get<BoxCollider>()!;
    }

    protected override void Cast()
    {
        destroyTime = Spells.GetModifiedDuration(Value1);
        AttachToHero(new Vector3(0, 0, 0.25f));
        boxCollider.Size = new Vector2(Value3 * width, length);
        damage = Spells.GetModifiedDamage(Value2) * (1 + Game.GetAttrib(E.Attribs.HolyDamage));
        spriteBeam.LocalScale = new Vector3(Value3, 1, 1);
        float side = Value3 * 0.15f + 0.1f;
        (leftSide.LocalPosition, rightSide.LocalPosition) = (new Vector3(-side, 0, 0), new Vector3(side, 0, 0));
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
