/*
 * Rolls for bonus effects when the hero swings his weapon. SwingWeapon calls CheckAttackProcs once
 * per swing, after it has switched on the weapon's collider and before the weapon starts to turn.
 * The method walks the static table and runs the effect of each entry whose roll succeeds. The
 * effects are thin wrappers that hand over to the item, spell, battle effect and projectile code,
 * except for the longer range, which changes the weapon itself. The table is shared, so its
 * entries receive the hero as an argument.
 */
namespace Tormalyn;

/// <summary>Procs: effects that the hero's attacks trigger by chance, such as a spell that costs no mana.</summary>
public partial class PlayerController
{
    /// <summary>The level at which procs cast spells, regardless of the level that the hero has learned.</summary>
    const int autoSpellLevel = 4;

    /// <param name="ChanceAttrib">The attribute that contains the chance in percent.</param>
    /// <param name="Text">The text that the HUD shows when the effect is triggered.</param>
    readonly record struct Proc(E.Attribs ChanceAttrib, Action<PlayerController> Effect, string Text = "");

    /// <summary>All procs, in the order in which each attack rolls for them.</summary>
    static readonly Proc[] procs =
    [
        new(E.Attribs.AutoSnowball,        static _ => ThrowSnowball(),                           "Auto Snowball!"),
        new(E.Attribs.AutoAttackPoison,    static _ => CreateBattleEffect("Poison", 5, 25, 3),    "Auto Poison!"),
        new(E.Attribs.AutoSmashChance,     static _ => CreateBattleEffect("Smash", 2, 50),        "Auto Smash!"),
        new(E.Attribs.SuperRangeChance,    static hero => hero.ExtendRange(),                     "Super Range!"),
        new(E.Attribs.NinjaStar,           static _ => UseItem(ItemId.Shuriken),                  "Auto Star!"),
        new(E.Attribs.AutoAttackMeteor,    static _ => UseItem(ItemId.StarChunk),                 "Auto Meteor!"),
        new(E.Attribs.AutoAttackDeath,     static _ => UseItem(ItemId.DoomSkull),                 "Auto Doom!"),
        new(E.Attribs.AutoAttackLightning, static _ => CastSpell(SpellId.Lightning),              "Auto Lightning!"),
        new(E.Attribs.AutoAttackHoly,      static _ => CastSpell(SpellId.Holy),                   "Auto Holy!"),
        new(E.Attribs.AutoAttackBerserk,   static _ => CastSpell(SpellId.Berserk),                "Auto Berserk!"),
        new(E.Attribs.AutoAttackNinjitsu,  static _ => CastSpell(SpellId.Ninjitsu),               "Auto Ninjitsu!"),
        new(E.Attribs.AutoAttackBomb,      static _ => UseItem(ItemId.Bomb),                      "Auto Bomb!"),
        new(E.Attribs.AutoAttackSpell,     static _ => Game.SpellM.DoRandomOwnedSpell(),          "Auto Spell!"),
        new(E.Attribs.AutoThrowingAxe,     static _ => UseItem(ItemId.ThrowingAxes),              "Auto Throwing Axe!"),
        new(E.Attribs.AutoAttackTornado,   static _ => CastSpell(SpellId.Tornado),                "Auto Tornado!"),
        new(E.Attribs.AutoBladeRing,       static _ => CastSpell(SpellId.BladeRing),              "Auto Blade Ring!"),
        new(E.Attribs.AutoAcidRain,        static _ => CastSpell(SpellId.AcidRain),               "Auto Acid Rain!"),
        new(E.Attribs.AutoOrnamentBomb,    static _ => DropOrnamentBomb(),                        "Auto Ornament!"),
        new(E.Attribs.AutoIceProjectile,   static hero => hero.ShootIce()),
        new(E.Attribs.AutoEnchant,         static _ => CastSpell(SpellId.Enchant),                "Auto Enchant!"),
    ];

    public void CheckAttackProcs()
    {
        // A success doesn't end the loop, so one swing can trigger several effects: with chances
        // of 50 and 20, about one swing in ten triggers both.
        foreach (var proc in procs)
        {
            // The chance is read only at the entry's turn, after the effects of earlier entries
            // have started.
            if (!ZelkUtils.RollChance(Game.GetAttrib(proc.ChanceAttrib))) continue;

            proc.Effect(this);
            // An entry without a text, such as the ice projectile, triggers without a message.
            if (proc.Text != "") Hud.ShowEffectText(proc.Text, GameDetails.GetColor(E.Colors.DarkPurple));
        }
    }

    static void UseItem(int itemId) => Game.UseItemM.UseItem(itemId, forceUse: true);

    static void CastSpell(int spellId) => Game.SpellM.UseSpell(spellId, isFreeCast: true, autoSpellLevel);

    /// <summary>
    /// The values are passed on by position, so their order matters: the poison entry sends 5, 25,
    /// 3 and the smash entry 2, 50.
    /// </summary>
    static void CreateBattleEffect(string name, params float[] values) =>
        Game.BattleEffectM.CreateBattleEffect(name, values, Vector3.Zero);

    static void ThrowSnowball()
    {
        // The damage comes from the snowball item's own data, so changing the item also changes
        // this proc. The item has to exist, or this line throws.
        float damage = Game.UseItemM.GetItemById(ItemId.Snowball)!.props[(int)E.ItemProps.value];
        CreateBattleEffect("Snowball", 3, damage);
    }

    static void DropOrnamentBomb() => Game.UseItemM.HandleUseItemExecution(ItemId.OrnamentBomb);

    /// <summary>
    /// The longer range lasts until ResetWeapon sets the size again with isSuperRange off, at the
    /// latest when the swing finishes.
    /// </summary>
    void ExtendRange() => weapon.SetSize(Game.GetAttrib(E.Attribs.Range), isSuperRange: true);

    void ShootIce()
    {
        // Without a projectile, the shot is skipped and the loop goes on to the next proc.
        if (Game.GetProjectile("IceProjectile", Transform.Position, Quaternion.Identity) is not { } projectile) return;

        var frost = Game.StatusEffectM.GetEffectByID((int)E.StatusEffects.Frost, creatureEffect: true);
        projectile.SetValues(speed: 10, damage: Rng.Range(100, 150), DamageType.Frost, frost, destroyAfterHit: 1,
            hitFX: [new CreateFX("fxSnowballHit")]);
    }
}
