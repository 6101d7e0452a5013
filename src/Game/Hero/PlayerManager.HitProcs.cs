namespace Tormalyn;

/// <summary>
/// Procs: effects that are triggered by chance when an enemy hits the hero, such as a spell that casts itself.
/// </summary>
public partial class PlayerManager
{
    /// <summary>The level of automatic spells, regardless of the level that the hero has learned.</summary>
    const int autoSpellLevel = 4;

    public void CheckHitProcs(BattleObject? _source)
    {
        RollSpell(E.Attribs.AutoHitFireball, SpellId.Fireball, "Auto Fireball!");
        RollSpell(E.Attribs.AutoHaste, SpellId.Haste, "Auto Haste!");
        RollSpell(E.Attribs.AutoHitMagicMissile, SpellId.MagicMissile, "Auto Missile!");
        RollSpell(E.Attribs.AutoHitBarrier, SpellId.Barrier, "Auto Barrier!");
        RollEnemyEffect(E.Attribs.AutoHitBurn, _source, E.StatusEffects.Burn, "Auto Burn!");
        RollItem(E.Attribs.AutoSmokeBomb, ItemId.SmokeBomb, "Auto Smoke Bomb!");
        RollSpell(E.Attribs.AutoHitHoly, SpellId.Holy, "Auto Holy!");
        RollSpell(E.Attribs.AutoHitBerserk, SpellId.Berserk, "Auto Berserk!");
        RollEnemyEffect(E.Attribs.AutoHitFrost, _source, E.StatusEffects.Slow, "Auto Frost!");
        RollSpell(E.Attribs.AutoHitNinjitsu, SpellId.Ninjitsu, "Auto Ninjitsu!");
        RollItem(E.Attribs.AutoHitBomb, ItemId.Bomb, "Auto Bomb!");
        RollSpell(E.Attribs.AutoHitTornado, SpellId.Tornado, "Auto Tornado!");
        RollSpell(E.Attribs.AutoHitLightning, SpellId.Lightning, "Auto Lightning!");
        if (GetStaminaPercent() <= 0.2f) RollSpell(E.Attribs.LowHPBerserk, SpellId.Berserk, "Auto Berserk!");
        CheckGhostKnight();
        if (RollAttrib(E.Attribs.AutoHitSpell))
        {
            Game.SpellM.DoRandomOwnedSpell();
            ShowProcText("Auto Spell!");
        }
    }

    void RollSpell(E.Attribs chance, int spellId, string text)
    {
        if (!RollAttrib(chance)) return;

        Game.SpellM.UseSpell(spellId, isFreeCast: true, autoSpellLevel);
        ShowProcText(text);
    }

    void RollItem(E.Attribs chance, int itemId, string text)
    {
        if (!RollAttrib(chance)) return;

        Game.UseItemM.UseItem(itemId, forceUse: true);
        ShowProcText(text);
    }

    void RollEnemyEffect(E.Attribs chance, BattleObject? source, E.StatusEffects effect, string text)
    {
        if (!RollAttrib(chance) || GetEnemy(source) is not { } enemy) return;

        Game.StatusEffectM.AddCreatureEffect(enemy, (int)effect);
        ShowProcText(text);
    }

    /// <summary>Casts Ghost Knight, once in a run, when the hero has little health left.</summary>
    void CheckGhostKnight()
    {
        int level = (int)GetAttribValue(E.Attribs.LowHPGhostKnight);
        if (level < 1 || lowHpGhostKnight || GetStaminaPercent() > 0.1f) return;

        Game.SpellM.UseSpell(SpellId.GhostKnight, isFreeCast: true, level);
        lowHpGhostKnight = true;
    }

    /// <summary>Returns true with a chance that is stored in an attribute, in percent.</summary>
    bool RollAttrib(E.Attribs chance) => ZelkUtils.RollChance(GetAttribValue(chance));

    static void ShowProcText(string text) => Hud.ShowEffectText(text, GameDetails.GetColor(E.Colors.DarkPurple));
}
