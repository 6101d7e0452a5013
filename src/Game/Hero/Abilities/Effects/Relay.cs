/*
 * Passes its own spawn on to another system and then ends at once. OnSpawn picks the target by
 * useType, and only the battle effect case calls ChosenValues to find the numbers it hands over. A
 * request with an empty name or an id out of range matches no case, so nothing is started, yet
 * DestroyEffect still runs.
 */
namespace Tormalyn;

/// <summary>Does nothing but set off something else: an item, a spell or another effect.</summary>
public sealed class BattleEffect_UseItemCastSpell : BattleEffect
{
    public E.UseType useType;

    /// <summary>Of the item or the spell.</summary>
    public int id;
    public int spellLevel = -1;
    public bool consumeMana;
    public string battleEffectName = "";
    public E.BattleEffectValues battleValuesFrom;
    public float[] battleEffectValuesCustom = [];

    protected override void OnSpawn()
    {
        switch (useType)
        {
            case E.UseType.BattleEffect when battleEffectName != "":
                Game.BattleEffectM.CreateBattleEffect(battleEffectName, ChosenValues(), Vector3.Zero);
                break;
            // The guard keeps id inside the table: with 40 spells, 39 is cast, while 40 and -1 do
            // nothing.
            case E.UseType.Spell when id >= 0 && id < Game.Data.spells.spellData.Length:
                Game.SpellM.UseSpell(id, !consumeMana, spellLevel);
                break;
            case E.UseType.Item when id >= 0 && id < Game.Data.useItems.useItemData.Length:
                Game.UseItemM.UseItem(id, forceUse: true);
                break;
        }
        DestroyEffect();
    }

    /// <summary>
    /// Here id only tells whose values to borrow; that spell or item is not used. A missing source
    /// is logged, and the custom array is returned even if it is empty, so the caller never gets
    /// null.
    /// </summary>
    float[] ChosenValues()
    {
        float[]? found = battleValuesFrom switch
        {
            E.BattleEffectValues.Spell => Game.SpellM.GetSpellById(id) is null ? null : Game.SpellM.GetAllSpellValues(id, spellLevel),
            E.BattleEffectValues.Item => Game.UseItemM.GetItemById(id)?.values,
            _ => battleEffectValuesCustom.Length > 0 ? battleEffectValuesCustom : null,
        };
        if (found is not null) return found;
        Log.Error(battleValuesFrom switch
        {
            E.BattleEffectValues.Spell => "Error. No values present for the used spell id on a battle effect",
            E.BattleEffectValues.Item => "Error. No values present for the used item id on a battle effect",
            _ => "Error. No values present for this battle effect",
        });
        return battleEffectValuesCustom;
    }
}
