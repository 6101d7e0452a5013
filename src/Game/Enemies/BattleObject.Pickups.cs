namespace Tormalyn;

/// <summary>What hops out of the dead, for the hero to gather.</summary>
public partial class BattleObject
{
    public void CollectItemCheck()
    {
        if (definition.collectItems is not { Length: > 0 } choices) return;
        var mode = Game.ActiveGameMode;
        int times = definition.collectItemTimes + (IsBoss ? Game.LevelM.completionLoops : 0)
            + (int)Game.GetAttrib(E.Attribs.RareMonsterCollectTimes);
        if (IsBoss && mode?.gameType == E.GameModes.WorldMapBattle) times *= 2;
        for (int i = 0; i < times; i++)
        {
            // A place without anything is a chance of nothing.
            int index = ZelkUtils.GetWeightedChoiceIndex(definition.collectItemChances!, definition.collectItemChances!);
            if (choices[index] is not { } found) continue;
            if (IsBoss && mode?.currency == (int)E.Currency.Epic && found.itemType == E.CollectItemTypes.Gold)
                found = new(E.CollectItemTypes.EpicCoins, found.value, 0);
            Game.GetGeneric<CollectItem>("CollectItem", Transform.Position, Quaternion.Identity)?.SetValue(found);
        }
    }
}
