namespace Tormalyn;

/// The wave that a long hold sends up the road, through everybody in its way.
public sealed class ChargeAttack : Component
{
    const float gone = 10;

    public float speed = 5, damage = 1;

    /// 2 is a full one, 1 half its size and a quarter as strong.
    public void SetChargeAmount(int amount)
    {
        float size = Game.Attrib(E.Attribs.ChargeSize);
        damage = Game.Attrib(E.Attribs.ChargeDamage);
        if (ZelkUtils.RollChance(Game.Attrib(E.Attribs.ChargeCritical)))
        {
            damage *= Game.Attrib(E.Attribs.CritDamage);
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
        if (Transform.Position.Y > gone) Game.ZelkDestroy(Object);
    }

    protected override void OnEnter(Collider other) => Strikes.Hit(other, damage, DamageType.Magic);
}
