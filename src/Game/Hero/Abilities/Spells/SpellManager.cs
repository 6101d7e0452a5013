namespace Tormalyn;

/// <summary>The spells that the hero has learned, their levels and values, and the slots for equipped spells.</summary>
public sealed partial class SpellManager : Component
{
    /// <summary>The points of intelligence that double a spell's damage, and those that double its duration.</summary>
    public float intModDam = 50, intModDur = 100;

    public SpellData spellData => Game.Data.spells;

    static PlayerManager Hero => Game.PlayerM;
    static PlayerDef SavedHero => PlayerManager.CurPlayer;

    /// <summary>
    /// Returns a spell's data, or null if there is no such spell. Logs an error in this case, unless the id is -1.
    /// </summary>
    public SpellDef? GetSpellById(int id)
    {
        foreach (var spell in spellData.spellData)
        {
            if (spell.id == id) return spell;
        }

        if (id != -1) Log.Error("[Error] That spell doesn't exist");
        return null;
    }

    public int GetSpellLevel(int id) => SavedHero.ownedSpells[id];
    public bool OwnsSpell(int id) => GetSpellLevel(id) > 0;

    /// <summary>Returns the mana that a spell costs.</summary>
    public int GetSpellCost(int id)
    {
        float cost = spellData.spellData[id].magicCost * (1 + Game.GetAttrib(E.Attribs.ManaCost));
        return (int)MathF.Round(MathF.Max(cost, 0));
    }

    /// <summary>Returns the time in seconds that the hero has to wait after casting a spell.</summary>
    public float GetSpellCooldown(int id)
    {
        float cooldown = spellData.spellData[id].cooldown * (1 + Game.GetAttrib(E.Attribs.SpellCooldown));
        return MathF.Max(cooldown, 0.1f);
    }

    /// <summary>Returns one of a spell's five values at the level that the hero has learned.</summary>
    /// <param name="valueIndex">From 1 to 5.</param>
    public float GetSpellValue(int spellId, int valueIndex)
    {
        if (valueIndex is < 1 or > 5) return 0;
        return GetValueAtLevel(GetValues(spellData.spellData[spellId], valueIndex), GetSpellLevel(spellId));
    }

    /// <summary>Returns a new array with all five values of a spell at a level.</summary>
    public float[] GetAllSpellValues(int spellId, int level)
    {
        var spell = spellData.spellData[spellId];
        var values = new float[5];
        for (int i = 0; i < values.Length; i++) values[i] = GetValueAtLevel(GetValues(spell, i + 1), level);
        return values;
    }

    /// <summary>Returns the value for a level, or the last one if there are fewer values than levels.</summary>
    public static float GetValueAtLevel(float[] values, int level) => values[Math.Clamp(level, 0, values.Length - 1)];

    public float GetModifiedDamage(float val) => val + val * Game.GetAttrib(E.Attribs.Int) / intModDam;
    public float GetModifiedDuration(float val) => val + val * Game.GetAttrib(E.Attribs.Int) / intModDur;

    /// <summary>
    /// Raises a spell's level by one, up to its maximum. A new spell is equipped if there is an empty slot.
    /// </summary>
    /// <param name="deductGold">If true, the hero pays for the new level.</param>
    public void AcquiredSpell(SpellDef spell, bool deductGold)
    {
        int level = GetSpellLevel(spell.id);
        if (level >= spell.GetMaxLevel()) return;

        if (deductGold) Hero.DecreaseCurrency(spell.GetCurrency(), spell.costLevels[level]);
        SavedHero.ownedSpells[spell.id] = level + 1;
        Analytics.ReportEvent("Bought Spell - " + spell.name);

        bool isNew = level == 0;
        bool hasEmptySlot = GetEmptySlot() != -1;
        bool isEquipped = IsSpellEquipped(spell.id) != -1;
        if (isNew && hasEmptySlot && !isEquipped) EquipSpell(spell, index: -1);
    }

    /// <summary>Returns the first empty slot that the hero has unlocked, or -1.</summary>
    public int GetEmptySlot()
    {
        int slot = Array.IndexOf(SavedHero.curSpells, -1);
        return Game.GetAttrib(E.Attribs.SpellSlots) > slot ? slot : -1;
    }

    /// <summary>Returns the slot in which a spell is equipped, or -1.</summary>
    public int IsSpellEquipped(int id) => Array.IndexOf(SavedHero.curSpells, id);

    /// <summary>Equips a spell in a slot, or in the first empty one if <paramref name="index"/> is -1.</summary>
    public void EquipSpell(SpellDef spell, int index)
    {
        if (index == -1) index = Array.IndexOf(SavedHero.curSpells, -1);
        if (index == -1) return;

        SavedHero.curSpells[index] = spell.id;
        SaveDataManager.SavePlayerData();
        if (Game.UI.curPanel == UIManager.Panels.HUD) Game.UI.hud.SetSpellsAndItems();
    }

    public void UnEquipSpell(int index)
    {
        SavedHero.curSpells[index] = -1;
        SaveDataManager.SavePlayerData();
    }

    public int GetEquippedSpellCount() => SavedHero.curSpells.Count(static id => id != -1);

    static float[] GetValues(SpellDef spell, int valueIndex) => valueIndex switch
    {
        1 => spell.value1,
        2 => spell.value2,
        3 => spell.value3,
        4 => spell.value4,
        _ => spell.value5,
    };
}
