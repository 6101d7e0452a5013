namespace Tormalyn;

/// <summary>
/// Which spells the hero knows, how well, which of them he carries, and what they are worth in his hands.
/// </summary>
public sealed partial class SpellManager : Component
{
    /// <summary>So many points of intelligence double the damage of a spell, or its duration.</summary>
    public float intModDam = 50, intModDur = 100;

    public SpellData spellData => Game.Data.spells;

    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef Saved => PlayerManager.CurPlayer;

    public SpellDef? GetSpellById(int id)
    {
        foreach (var spell in spellData.spellData)
            if (spell.id == id) return spell;
        if (id != -1) Log.Error("[Error] That spell doesn't exist");
        return null;
    }

    public int GetSpellLevel(int id) => Saved.ownedSpells[id];
    public bool OwnsSpell(int id) => GetSpellLevel(id) > 0;

    /// <summary>In magic.</summary>
    public int GetSpellCost(int id) =>
        (int)MathF.Round(MathF.Max(spellData.spellData[id].magicCost * (1 + Game.GetAttrib(E.Attribs.ManaCost)), 0));

    /// <summary>In seconds.</summary>
    public float GetSpellCooldown(int id) => MathF.Max(spellData.spellData[id].cooldown * (1 + Game.GetAttrib(E.Attribs.SpellCooldown)), 0.1f);

    /// <summary>One of the spell's five numbers, counted from 1, at the hero's own level.</summary>
    public float GetSpellValue(int spellId, int valueIndex) =>
        valueIndex is >= 1 and <= 5 ? GetValueAtLevel(ValuesOf(spellData.spellData[spellId], valueIndex), GetSpellLevel(spellId)) : 0;

    /// <summary>All five at a level, for who takes them along.</summary>
    public float[] GetAllSpellValues(int spellId, int level)
    {
        var spell = spellData.spellData[spellId];
        var values = new float[5];
        for (int i = 0; i < values.Length; i++) values[i] = GetValueAtLevel(ValuesOf(spell, i + 1), level);
        return values;
    }

    static float[] ValuesOf(SpellDef spell, int index) => index switch
    {
        1 => spell.value1,
        2 => spell.value2,
        3 => spell.value3,
        4 => spell.value4,
        _ => spell.value5,
    };

    /// <summary>Some rows end early: whoever is better than that gets the last number.</summary>
    public static float GetValueAtLevel(float[] values, int level) => values[Math.Clamp(level, 0, values.Length - 1)];

    public float GetModifiedDamage(float val) => val + val * Game.GetAttrib(E.Attribs.Int) / intModDam;
    public float GetModifiedDuration(float val) => val + val * Game.GetAttrib(E.Attribs.Int) / intModDur;

    /// <summary>One level more, which is paid for or not. The first one goes into an empty slot.</summary>
    public void AcquiredSpell(SpellDef spell, bool deductGold)
    {
        int level = GetSpellLevel(spell.id);
        if (level >= spell.GetMaxLevel()) return;
        if (deductGold) Hero.DecreaseCurrency(spell.GetCurrency(), spell.costLevels[level]);
        Saved.ownedSpells[spell.id] = level + 1;
        Analytics.ReportEvent("Bought Spell - " + spell.name);
        if (level == 0 && GetEmptySlot() != -1 && IsSpellEquipped(spell.id) == -1) EquipSpell(spell, -1);
    }

    /// <summary>The first slot that is his and holds nothing, or -1.</summary>
    public int GetEmptySlot()
    {
        int slot = Array.IndexOf(Saved.curSpells, -1);
        return Game.GetAttrib(E.Attribs.SpellSlots) > slot ? slot : -1;
    }

    /// <summary>The slot that holds it, or -1.</summary>
    public int IsSpellEquipped(int id) => Array.IndexOf(Saved.curSpells, id);

    /// <summary>Without a slot it takes the first empty one.</summary>
    public void EquipSpell(SpellDef spell, int index)
    {
        if (index == -1) index = Array.IndexOf(Saved.curSpells, -1);
        if (index == -1) return;
        Saved.curSpells[index] = spell.id;
        SaveDataManager.SavePlayerData();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.SetSpellsAndItems();
    }

    public void UnEquipSpell(int index)
    {
        Saved.curSpells[index] = -1;
        SaveDataManager.SavePlayerData();
    }

    public int GetEquippedSpellCount() => Saved.curSpells.Count(static id => id != -1);
}
