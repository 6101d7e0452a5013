namespace Tormalyn;

/// <summary>Uses an item, casts a spell or starts another battle effect, and then ends.</summary>
public sealed class BattleEffect_UseItemCastSpell : BattleEffect
{
    public E.UseType useType;

    /// <summary>The id of the item or the spell, depending on <see cref="useType"/>.</summary>
    public int id;
    public int spellLevel = -1;
    public bool consumeMana;

    /// <summary>The name of the other battle effect that this one starts.</summary>
    public string battleEffectName = "";

    /// <summary>The source of the input values for the other battle effect.</summary>
    public E.BattleEffectValues battleValuesFrom;
    public float[] battleEffectValuesCustom = [];

    protected override void OnSpawn()
    {
        switch (useType)
        {
            case E.UseType.BattleEffect when battleEffectName != "":
                Game.BattleEffectM.CreateBattleEffect(battleEffectName, GetEffectValues(), Vector3.Zero);
                break;
            case E.UseType.Spell when id >= 0 && id < Game.Data.spells.spellData.Length:
                Game.SpellM.UseSpell(id, isFreeCast: !consumeMana, spellLevel);
                break;
            case E.UseType.Item when id >= 0 && id < Game.Data.useItems.useItemData.Length:
                Game.UseItemM.UseItem(id, forceUse: true);
                break;
        }

        DestroyEffect();
    }

    /// <summary>
    /// Returns the input values for the other battle effect. If their source has none, logs an error and returns the
    /// custom values.
    /// </summary>
    float[] GetEffectValues()
    {
        float[]? effectValues = battleValuesFrom switch
        {
            E.BattleEffectValues.Spell => GetSpellValues(),
            E.BattleEffectValues.Item => Game.UseItemM.GetItemById(id)?.values,
            _ => battleEffectValuesCustom.Length > 0 ? battleEffectValuesCustom : null,
        };
        if (effectValues is not null) return effectValues;

        string source = battleValuesFrom switch
        {
            E.BattleEffectValues.Spell => "the used spell id on a battle effect",
            E.BattleEffectValues.Item => "the used item id on a battle effect",
            _ => "this battle effect",
        };
        Log.Error($"Error. No values present for {source}");
        return battleEffectValuesCustom;
    }

    float[]? GetSpellValues() =>
        Game.SpellM.GetSpellById(id) is null ? null : Game.SpellM.GetAllSpellValues(id, spellLevel);
}
