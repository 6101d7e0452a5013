namespace Tormalyn;

/// What the hero is made of: some hundred numbers, each summed up from all that he wears, has learned and owns. For the length of a run
/// the sums are kept, and only what is on him for a while comes on top.
public partial class PlayerManager
{
    /// Ids are their own hash.
    public sealed class AttribComparer : IEqualityComparer<E.Attribs>
    {
        public bool Equals(E.Attribs a, E.Attribs b) => a == b;
        public int GetHashCode(E.Attribs attrib) => (int)attrib;
    }

    public int hpPerLevel = 5, mpPerLevel = 2;
    public float[] attribs = new float[GameDetails.attribCount], statusEffectBonus = new float[GameDetails.attribCount];
    public readonly Dictionary<E.Attribs, float> finalAttribValues = new(GameDetails.attribCount, new AttribComparer());
    public bool usingFinalAttribValues;

    void SetBaseAttribs()
    {
        int grown = CurPlayer.level - 1;
        statusEffectBonus = new float[GameDetails.attribCount];
        attribs = new float[GameDetails.attribCount];
        foreach (var (attrib, value) in ((E.Attribs, float)[])
        [
            (E.Attribs.MaxHP, 20 + hpPerLevel * grown),
            (E.Attribs.MaxMana, 10 + mpPerLevel * grown),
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
        ]) attribs[(int)attrib] = value;
    }

    public float GetAttribValue(E.Attribs attrib, bool includeStatus = true, bool returnBase = false)
    {
        float status = includeStatus ? statusEffectBonus[(int)attrib] : 0;
        if (usingFinalAttribValues) return finalAttribValues[attrib] + status;
        return returnBase ? attribs[(int)attrib] : Sum(attrib) + status;
    }

    /// The pet counts from the first step of a run, though it follows the hero a little later.
    static bool PetComesAlong => !(Game.playerActive && Game.GetRule(ModeRules.NoPets));

    /// A promotion multiplies what is his own, not what was lent to him.
    float Sum(E.Attribs attrib)
    {
        float own = attribs[(int)attrib]
            + Game.GearM.GetStatValue(attrib, CurPlayer.curGear)
            + GetSkillValue(attrib)
            + Game.PetM.GetPetAttribValue(attrib, isStatic: PetComesAlong)
            + Game.KeyItemM.GetAttribValue(attrib)
            + Game.PrestigeM.GetAttribValue(attrib)
            + Game.BonusM.GetAttribValue(attrib);
        float sum = PromoManager.GetPromoValueForAttribute(attrib, own) + Game.PrestigeM.GetBonusValue(attrib);
        foreach (var rune in CurPlayer.equippedRunes)
            if (rune is not null) sum += RuneManager.GetFinalAttrib(attrib, rune);
        return sum + TimedBuffManager.AddToAttrib(attrib);
    }

    public float GetSkillValue(E.Attribs attrib)
    {
        float sum = 0;
        for (int id = 0; id < CurPlayer.ownedSkills.Count; id++)
            if (Game.Data.skills.skillData[id].GetPropsAttrib() == attrib) sum += Game.SkillM.GetPlayerSkillValue(id);
        return sum;
    }

    /// Keeps the sums for the run. What is on the hero for a while stays out of them, or it would count twice and never end.
    public void SetAllFinalAttribValues()
    {
        for (int i = 0; i < attribs.Length; i++)
            finalAttribValues[(E.Attribs)i] = AttributeBoosts.WithLoan((E.Attribs)i, Sum((E.Attribs)i));
    }

    /// Lets what the hero has gained since then take effect.
    public void UpdateFinalAttribValues()
    {
        SetAllFinalAttribValues();
        // A pet that leaves, or a skill that is given back, takes its share of these along.
        (stamina, magic) = (MathF.Min(stamina, GetAttribValue(E.Attribs.MaxHP)), MathF.Min(magic, GetAttribValue(E.Attribs.MaxMana)));
        usingFinalAttribValues = true;
        // The bag's limit is read from these.
        CacheStaticAttribs();
    }

    /// What menus show when no run is on.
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
        float size = 1 + GetAttribValue(E.Attribs.PlayerScale);
        goPlayer.Transform.LocalScale = new Vector3(size, size, 1);
    }

    /// How much better a piece of gear is than what he wears in its place, as shops show it.
    public float GetAttribDiff(E.Attribs attrib, GearDef gear, bool isDiff)
    {
        var worn = CurPlayer.curGear[(int)gear.gearType];
        gear.TryGetValue(attrib, out float value);
        float wornValue = 0;
        worn?.TryGetValue(attrib, out wornValue);
        return Game.UI.GetAttribDisplayValue(attrib, value, isDiff, gear) - Game.UI.GetAttribDisplayValue(attrib, wornValue, isDiff, worn);
    }

    /// A draw from 0 to 100, both included, that the chance has to beat.
    static bool Beats(float chance) => chance > Chance.Range(0, 101);

    public bool ResistAilmentCheck()
    {
        if (!Beats(GetAttribValue(E.Attribs.ResistAilment))) return false;
        Hud.ShowEffectText("Resist!", GameDetails.GetColor(E.Colors.CautionYellow));
        Sound(E.SoundList.PlayerResisted);
        return true;
    }

    public bool CheckLuck(int amount) => GetAttribValue(E.Attribs.Luck) >= Chance.Range(0, amount);
}
