namespace Tormalyn;

/// What may happen by itself when the hero is hit.
public partial class PlayerManager
{
    /// Spells that cast themselves come at this level, whatever the hero has learned.
    const int autoSpellLevel = 4;

    bool Rolls(E.Attribs chance) => ZelkUtils.RollChance(GetAttribValue(chance));

    public void CheckHitProcs(BattleObject? _source)
    {
        AutoSpell(E.Attribs.AutoHitFireball, SpellId.Fireball, "Auto Fireball!");
        AutoSpell(E.Attribs.AutoHaste, SpellId.Haste, "Auto Haste!");
        AutoSpell(E.Attribs.AutoHitMagicMissile, SpellId.MagicMissile, "Auto Missile!");
        AutoSpell(E.Attribs.AutoHitBarrier, SpellId.Barrier, "Auto Barrier!");
        AutoAilment(E.Attribs.AutoHitBurn, _source, (int)E.StatusEffects.Burn, "Auto Burn!");
        AutoItem(E.Attribs.AutoSmokeBomb, ItemId.SmokeBomb, "Auto Smoke Bomb!");
        AutoSpell(E.Attribs.AutoHitHoly, SpellId.Holy, "Auto Holy!");
        AutoSpell(E.Attribs.AutoHitBerserk, SpellId.Berserk, "Auto Berserk!");
        AutoAilment(E.Attribs.AutoHitFrost, _source, (int)E.StatusEffects.Slow, "Auto Frost!");
        AutoSpell(E.Attribs.AutoHitNinjitsu, SpellId.Ninjitsu, "Auto Ninjitsu!");
        AutoItem(E.Attribs.AutoHitBomb, ItemId.Bomb, "Auto Bomb!");
        AutoSpell(E.Attribs.AutoHitTornado, SpellId.Tornado, "Auto Tornado!");
        AutoSpell(E.Attribs.AutoHitLightning, SpellId.Lightning, "Auto Lightning!");
        if (GetStaminaPercent() <= 0.2f) AutoSpell(E.Attribs.LowHPBerserk, SpellId.Berserk, "Auto Berserk!");
        CallGhostKnight();
        if (!Rolls(E.Attribs.AutoHitSpell)) return;
        Game.SpellM.DoRandomOwnedSpell();
        Announce("Auto Spell!");
    }

    static void Announce(string text) => Hud.ShowEffectText(text, GameDetails.GetColor(E.Colors.DarkPurple));

    void AutoSpell(E.Attribs chance, int spell, string text)
    {
        if (!Rolls(chance)) return;
        Game.SpellM.UseSpell(spell, isFreeCast: true, autoSpellLevel);
        Announce(text);
    }

    void AutoItem(E.Attribs chance, int item, string text)
    {
        if (!Rolls(chance)) return;
        Game.UseItemM.UseItem(item, forceUse: true);
        Announce(text);
    }

    void AutoAilment(E.Attribs chance, BattleObject? source, int effect, string text)
    {
        if (!Rolls(chance) || EnemyOf(source) is not { } enemy) return;
        Game.StatusEffectM.AddCreatureEffect(enemy, effect);
        Announce(text);
    }

    /// Once in a run, when all seems lost.
    void CallGhostKnight()
    {
        int level = (int)GetAttribValue(E.Attribs.LowHPGhostKnight);
        if (level < 1 || lowHpGhostKnight || GetStaminaPercent() > 0.1f) return;
        Game.SpellM.UseSpell(SpellId.GhostKnight, isFreeCast: true, level);
        lowHpGhostKnight = true;
    }
}
