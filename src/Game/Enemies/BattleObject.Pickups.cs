namespace Tormalyn;

/// <summary>The pickups that an object drops when it dies.</summary>
public partial class BattleObject
{
    public void CollectItemCheck()
    {
        if (definition.collectItems is not { Length: > 0 } possibleItems) return;

        var mode = Game.ActiveGameMode;
        int dropCount = definition.collectItemTimes
            + (IsBoss ? Game.LevelM.completionLoops : 0)
            + (int)Game.GetAttrib(E.Attribs.RareMonsterCollectTimes);
        if (IsBoss && mode?.gameType == E.GameModes.WorldMapBattle) dropCount *= 2;

        var chances = definition.collectItemChances!;
        for (int i = 0; i < dropCount; i++)
        {
            int index = ZelkUtils.GetWeightedChoiceIndex(chances, chances);
            // An empty entry is the chance that nothing drops.
            if (possibleItems[index] is not { } item) continue;

            bool isEpicMode = mode?.currency == (int)E.Currency.Epic;
            if (IsBoss && isEpicMode && item.itemType == E.CollectItemTypes.Gold)
            {
                item = new(E.CollectItemTypes.EpicCoins, item.value, 0);
            }

            Game.GetGeneric<CollectItem>("CollectItem", Transform.Position, Quaternion.Identity)?.SetValue(item);
        }
    }
}
