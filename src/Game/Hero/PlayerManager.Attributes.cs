namespace Tormalyn;

/// <summary>
/// The hero's attributes. Each is the sum of what his gear, skills, pet, runes and other possessions add to it. During
/// a run the sums are cached, and only status effects are added to them.
/// </summary>
public partial class PlayerManager
{
    /// <summary>Hashes attributes by their number, which is faster than the default comparer.</summary>
    public sealed class AttribComparer : IEqualityComparer<E.Attribs>
    {
        public bool Equals(E.Attribs a, E.Attribs b) => a == b;
        public int GetHashCode(E.Attribs attrib) => (int)attrib;
    }

    public int hpPerLevel = 5, mpPerLevel = 2;

    /// <summary>
    /// The base values of the hero's attributes, and the changes by his current status effects, both by
    /// <see cref="E.Attribs"/>.
    /// </summary>
    public float[] attribs = new float[GameDetails.attribCount], statusEffectBonus = new float[GameDetails.attribCount];

    /// <summary>The cached sums, without status effects.</summary>
    public readonly Dictionary<E.Attribs, float> finalAttribValues = new(GameDetails.attribCount, new AttribComparer());

    /// <summary>True during a run, when the cached sums are used.</summary>
    public bool usingFinalAttribValues;

    /// <summary>False in runs whose rules forbid pets.</summary>
    static bool IsPetAllowed => !(Game.playerActive && Game.GetRule(ModeRules.NoPets));

    /// <summary>Returns the current value of an attribute.</summary>
    /// <param name="includeStatus">If false, the changes by status effects are left out.</param>
    /// <param name="returnBase">If true, returns only the hero's base value. Has no effect during a run.</param>
    public float GetAttribValue(E.Attribs attrib, bool includeStatus = true, bool returnBase = false)
    {
        float statusBonus = includeStatus ? statusEffectBonus[(int)attrib] : 0;
        if (usingFinalAttribValues) return finalAttribValues[attrib] + statusBonus;
        return returnBase ? attribs[(int)attrib] : SumAttrib(attrib) + statusBonus;
    }

    /// <summary>Returns what the hero's skills add to an attribute.</summary>
    public float GetSkillValue(E.Attribs attrib)
    {
        float sum = 0;
        for (int id = 0; id < CurPlayer.ownedSkills.Count; id++)
        {
            if (Game.Data.skills.skillData[id].GetPropsAttrib() == attrib) sum += Game.SkillM.GetPlayerSkillValue(id);
        }

        return sum;
    }

    /// <summary>
    /// Caches the sums for the run. Status effects are left out, because <see cref="GetAttribValue"/> adds them.
    /// </summary>
    public void SetAllFinalAttribValues()
    {
        for (int i = 0; i < attribs.Length; i++)
        {
            var attrib = (E.Attribs)i;
            finalAttribValues[attrib] = AttributeBoosts.ApplyBoost(attrib, SumAttrib(attrib));
        }
    }

    /// <summary>
    /// Recalculates the cached sums after the hero has gained or lost something that changes his attributes.
    /// </summary>
    public void UpdateFinalAttribValues()
    {
        SetAllFinalAttribValues();
        // The maximum health and mana are lower if the hero has lost a pet or a skill that increased them.
        stamina = MathF.Min(stamina, GetAttribValue(E.Attribs.MaxHP));
        magic = MathF.Min(magic, GetAttribValue(E.Attribs.MaxMana));
        usingFinalAttribValues = true;
        // The item limit is read from the static attributes, so update them too.
        CacheStaticAttribs();
    }

    /// <summary>Copies the attributes into the saved hero, for menus that are open outside of a run.</summary>
    public void CacheStaticAttribs()
    {
        for (int i = 0; i < GameDetails.attribCount; i++) CurPlayer.staticAttribs[i] = GetAttribValue((E.Attribs)i);
    }

    public void StatusEffectBuff(E.Attribs attrib, float amount, bool isPercent, bool remove)
    {
        float change = isPercent ? amount * GetAttribValue(attrib, includeStatus: false) : amount;
        statusEffectBonus[(int)attrib] += remove ? -change : change;
        SetScale();
    }

    public void SetScale()
    {
        if (!goPlayer.Exists()) return;

        float scale = 1 + GetAttribValue(E.Attribs.PlayerScale);
        goPlayer.Transform.LocalScale = new Vector3(scale, scale, 1);
    }

    /// <summary>
    /// Returns by how much an attribute would change if the hero replaced his equipped gear with
    /// <paramref name="gear"/>, as shops show it.
    /// </summary>
    public float GetAttribDiff(E.Attribs attrib, GearDef gear, bool isDiff)
    {
        var equipped = CurPlayer.curGear[(int)gear.gearType];
        gear.TryGetValue(attrib, out float value);
        float equippedValue = 0;
        equipped?.TryGetValue(attrib, out equippedValue);
        return Game.UI.GetAttribDisplayValue(attrib, value, isDiff, gear)
            - Game.UI.GetAttribDisplayValue(attrib, equippedValue, isDiff, equipped);
    }

    /// <summary>Returns true if the hero resists an ailment, which depends on one of his attributes.</summary>
    public bool ResistAilmentCheck()
    {
        if (!RollPercent(GetAttribValue(E.Attribs.ResistAilment))) return false;

        Hud.ShowEffectText("Resist!", GameDetails.GetColor(E.Colors.CautionYellow));
        PlaySound(E.SoundList.PlayerResisted);
        return true;
    }

    /// <summary>Returns true if the hero is lucky. A higher <paramref name="amount"/> makes this less likely.</summary>
    public bool CheckLuck(int amount) => GetAttribValue(E.Attribs.Luck) >= Rng.Range(0, amount);

    void SetBaseAttribs()
    {
        int levelsGained = CurPlayer.level - 1;
        statusEffectBonus = new float[GameDetails.attribCount];
        attribs = new float[GameDetails.attribCount];
        foreach (var (attrib, value) in ((E.Attribs, float)[])
        [
            (E.Attribs.MaxHP, 20 + hpPerLevel * levelsGained),
            (E.Attribs.MaxMana, 10 + mpPerLevel * levelsGained),
            (E.Attribs.MoveSpeedMax, 3),
            (E.Attribs.MoveSpeedAccel, 2),
            (E.Attribs.Defense, 0.1f),
            (E.Attribs.CritChance, 1),
            (E.Attribs.CritDamage, 1.5f),
            (E.Attribs.ReviveStamina, 50),
            (E.Attribs.ReviveLimit, 1),
            (E.Attribs.MaxUseItems, 5),
            (E.Attribs.ItemSlots, 3),
            (E.Attribs.SpellSlots, 3),
            (E.Attribs.VsWeakness, 0.1f),
            (E.Attribs.ChargeDamage, 25),
            (E.Attribs.ChargeSize, 1),
            (E.Attribs.ChargeTime, 1.5f),
            (E.Attribs.BlockRate, 0.5f),
            (E.Attribs.TreasureHunt, 5),
            (E.Attribs.PoisonDamage, 1),
        ])
        {
            attribs[(int)attrib] = value;
        }
    }

    float SumAttrib(E.Attribs attrib)
    {
        // With `isStatic`, the pet's attributes count from the start of a run,
        // although the pet appears a few seconds later.
        float ownValue = attribs[(int)attrib]
            + Game.GearM.GetStatValue(attrib, CurPlayer.curGear)
            + GetSkillValue(attrib)
            + Game.PetM.GetPetAttribValue(attrib, isStatic: IsPetAllowed)
            + Game.KeyItemM.GetAttribValue(attrib)
            + Game.PrestigeM.GetAttribValue(attrib)
            + Game.BonusM.GetAttribValue(attrib);

        // Promotions multiply only the sum so far, not the bonuses below.
        float sum = PromoManager.GetPromoValueForAttribute(attrib, ownValue) + Game.PrestigeM.GetBonusValue(attrib);
        foreach (var rune in CurPlayer.equippedRunes)
        {
            if (rune is not null) sum += RuneManager.GetFinalAttrib(attrib, rune);
        }

        return sum + TimedBuffManager.AddToAttrib(attrib);
    }

    /// <summary>
    /// Returns true with a chance of <paramref name="percent"/>. The roll goes from 0 to 100, both included.
    /// </summary>
    static bool RollPercent(float percent) => percent > Rng.Range(0, 101);
}
