namespace Tormalyn;

/// <summary>The pickups that an object drops when it dies.</summary>
public partial class BattleObject
{
    /// <summary>Drops random pickups, if this kind of object has any.</summary>
    public void CollectItemCheck()
    {
        if (definition.collectItems is not { Length: > 0 } possibleItems) return;

        int dropCount = GetDropCount();
        int[] chances = definition.collectItemChances!;
        for (int i = 0; i < dropCount; i++)
        {
            // Only the length of the first argument matters.
            int index = ZelkUtils.GetWeightedChoiceIndex(chances, chances);
            // An empty entry is the chance that nothing drops.
            if (possibleItems[index] is not { } item) continue;

            bool isEpicMode = Game.ActiveGameMode?.currency == (int)E.Currency.Epic;
            bool turnsIntoEpicCoins = IsBoss && isEpicMode && item.itemType == E.CollectItemTypes.Gold;
            if (turnsIntoEpicCoins) item = new(E.CollectItemTypes.EpicCoins, item.value, 0);

            Game.GetGeneric<CollectItem>("CollectItem", Transform.Position, Quaternion.Identity)?.SetValue(item);
        }
    }

    int GetDropCount()
    {
        int count = definition.collectItemTimes + (int)Game.GetAttrib(E.Attribs.RareMonsterCollectTimes);
        if (!IsBoss) return count;

        count += Game.LevelM.completionLoops;
        return Game.ActiveGameMode?.gameType == E.GameModes.WorldMapBattle ? count * 2 : count;
    }
}
