using System.Xml.Serialization;

namespace Tormalyn;

public enum LootTableRuleType
{
    OnlyEnviroIDs, OnlyLevelsSpecific, OnlyLevelsHigher, OnlyLevelsLower, OnlyStatic, NoStatic, OnlyBosses,
}

/// <summary>A condition that decides whether an enemy can drop items from the drop table of a level.</summary>
public class LootTableRule
{
    [XmlAttribute] public LootTableRuleType type;
    public List<float> values = [];
    [XmlIgnore] public bool foldOut;

    /// <summary>
    /// True if the condition is met. Rules for bosses and for higher or lower levels are not implemented and always
    /// match.
    /// </summary>
    public bool Matches(BattleObjectDef enemy, LevelDef level) => type switch
    {
        LootTableRuleType.OnlyEnviroIDs => values.Contains(level.enviroPrefabIndex),
        LootTableRuleType.OnlyLevelsSpecific => values.Contains(level.id),
        LootTableRuleType.OnlyStatic => enemy.IsStationary(),
        LootTableRuleType.NoStatic => !enemy.IsStationary(),
        _ => true,
    };

    public void AddValue() => values.Add(0);
    public void RemoveValue() => values.RemoveAt(values.Count - 1);
}
