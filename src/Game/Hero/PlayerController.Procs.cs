namespace Tormalyn;

/// What a blow may set off by itself.
public partial class PlayerController
{
    const int autoSpellLevel = 4;

    readonly record struct Proc(E.Attribs Chance, Action<PlayerController> Effect, string Text = "");

    /// Each is rolled with every blow, in this order.
    static readonly Proc[] procs =
    [
        new(E.Attribs.AutoSnowball,        static _ => Battle("Snowball", 3, Game.UseItemM.GetItemById(ItemId.Snowball)!.props[(int)E.ItemProps.value]), "Auto Snowball!"),
        new(E.Attribs.AutoAttackPoison,    static _ => Battle("Poison", 5, 25, 3),    "Auto Poison!"),
        new(E.Attribs.AutoSmashChance,     static _ => Battle("Smash", 2, 50),        "Auto Smash!"),
        new(E.Attribs.SuperRangeChance,    static hero => hero.weapon.SetSize(Game.Attrib(E.Attribs.Range), isSuperRange: true), "Super Range!"),
        new(E.Attribs.NinjaStar,           static _ => Use(ItemId.Shuriken),                       "Auto Star!"),
        new(E.Attribs.AutoAttackMeteor,    static _ => Use(ItemId.StarChunk),                       "Auto Meteor!"),
        new(E.Attribs.AutoAttackDeath,     static _ => Use(ItemId.DoomSkull),                       "Auto Doom!"),
        new(E.Attribs.AutoAttackLightning, static _ => Cast(SpellId.Lightning),                       "Auto Lightning!"),
        new(E.Attribs.AutoAttackHoly,      static _ => Cast(SpellId.Holy),                       "Auto Holy!"),
        new(E.Attribs.AutoAttackBerserk,   static _ => Cast(SpellId.Berserk),                       "Auto Berserk!"),
        new(E.Attribs.AutoAttackNinjitsu,  static _ => Cast(SpellId.Ninjitsu),                      "Auto Ninjitsu!"),
        new(E.Attribs.AutoAttackBomb,      static _ => Use(ItemId.Bomb),                       "Auto Bomb!"),
        new(E.Attribs.AutoAttackSpell,     static _ => Game.SpellM.DoRandomOwnedSpell(), "Auto Spell!"),
        new(E.Attribs.AutoThrowingAxe,     static _ => Use(ItemId.ThrowingAxes),                       "Auto Throwing Axe!"),
        new(E.Attribs.AutoAttackTornado,   static _ => Cast(SpellId.Tornado),                      "Auto Tornado!"),
        new(E.Attribs.AutoBladeRing,       static _ => Cast(SpellId.BladeRing),                       "Auto Blade Ring!"),
        new(E.Attribs.AutoAcidRain,        static _ => Cast(SpellId.AcidRain),                      "Auto Acid Rain!"),
        new(E.Attribs.AutoOrnamentBomb,    static _ => Game.UseItemM.HandleUseItemExecution(ItemId.OrnamentBomb), "Auto Ornament!"),
        new(E.Attribs.AutoIceProjectile,   static hero => hero.ShootIce()),
        new(E.Attribs.AutoEnchant,         static _ => Cast(SpellId.Enchant),                      "Auto Enchant!"),
    ];

    static void Battle(string effect, params float[] values) => Game.BattleEffectM.CreateBattleEffect(effect, values, Vector3.Zero);
    static void Use(int item) => Game.UseItemM.UseItem(item, forceUse: true);
    static void Cast(int spell) => Game.SpellM.UseSpell(spell, isFreeCast: true, autoSpellLevel);

    public void CheckAttackProcs()
    {
        foreach (var proc in procs)
        {
            if (!ZelkUtils.RollChance(Game.Attrib(proc.Chance))) continue;
            proc.Effect(this);
            if (proc.Text != "") Hud.ShowEffectText(proc.Text, GameDetails.GetColor(E.Colors.DarkPurple));
        }
    }

    void ShootIce()
    {
        if (Game.GetProjectile("IceProjectile", Transform.Position, Quaternion.Identity) is not { } ice) return;
        ice.SetValues(10, Chance.Range(100, 150), DamageType.Frost,
            Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Frost, creatureEffect: true), null, persistDamage: false, 1, "Enemy", 5,
            [new CreateFX("fxSnowballHit")], ignoreStationary: false);
    }
}
