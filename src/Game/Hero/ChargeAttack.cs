namespace Tormalyn;

/// <summary>The magic wave of a charged attack. It moves up the road and damages every enemy in its way.</summary>
public sealed class ChargeAttack : Component
{
    /// <summary>The wave is destroyed above this height.</summary>
    const float maxY = 10;

    public float speed = 5, damage = 1;

    /// <summary>
    /// Sets the wave's size and damage. An <paramref name="amount"/> of 2 is a full charge. 1 is a partial charge, with
    /// half the size and a quarter of the damage.
    /// </summary>
    public void SetChargeAmount(int amount)
    {
        float size = Game.GetAttrib(E.Attribs.ChargeSize);
        damage = Game.GetAttrib(E.Attribs.ChargeDamage);
        if (ZelkUtils.RollChance(Game.GetAttrib(E.Attribs.ChargeCritical)))
        {
            damage *= Game.GetAttrib(E.Attribs.CritDamage);
            Game.UI.hud.ShowEffectText("Critical Charge!", GameDetails.GetColor(E.Colors.CautionYellow));
        }

        if (amount == 1)
        {
            damage *= 0.25f;
            size *= 0.5f;
        }

        Transform.LocalScale = new Vector3(size, size, 1);
    }

    protected override void OnFrame()
    {
        Transform.Translate(new Vector3(0, speed * Game.Clock.deltaTime, 0));
        if (Transform.Position.Y > maxY) Game.ZelkDestroy(Object);
    }

    protected override void OnEnter(Collider other) => AttackUtils.DamageEnemy(other, damage, DamageType.Magic);
}
