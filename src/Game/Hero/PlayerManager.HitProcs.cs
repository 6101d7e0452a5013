namespace Tormalyn;

/// <summary>
/// Procs: effects that are triggered by chance when an enemy hits the hero, such as a spell that costs no mana.
/// </summary>
public partial class PlayerManager
{
    /// <summary>The level at which procs cast spells, regardless of the level that the hero has learned.</summary>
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

    void RollSpell(E.Attribs chanceAttrib, int spellId, string text)
    {
        if (!RollAttrib(chanceAttrib)) return;

        Game.SpellM.UseSpell(spellId, isFreeCast: true, autoSpellLevel);
        ShowProcText(text);
    }

    void RollItem(E.Attribs chanceAttrib, int itemId, string text)
    {
        if (!RollAttrib(chanceAttrib)) return;

        Game.UseItemM.UseItem(itemId, forceUse: true);
        ShowProcText(text);
    }

    void RollEnemyEffect(E.Attribs chanceAttrib, BattleObject? source, E.StatusEffects effect, string text)
    {
        if (!RollAttrib(chanceAttrib) || GetEnemy(source) is not { } enemy) return;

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

    /// <summary>Returns true with the chance that an attribute contains, in percent.</summary>
    bool RollAttrib(E.Attribs chanceAttrib) => ZelkUtils.RollChance(GetAttribValue(chanceAttrib));

    static void ShowProcText(string text) => Hud.ShowEffectText(text, GameDetails.GetColor(E.Colors.DarkPurple));
}
