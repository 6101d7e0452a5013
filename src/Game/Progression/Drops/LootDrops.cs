namespace Tormalyn;

/// <summary>What enemies leave besides gold and experience.</summary>
static class LootDrops
{
    const string usualDrops = "DropTables_0", festiveDrops = "DropTables_Holiday";

    /// <summary>
    /// The settings may call for those of a season. Damaged ones are refused, and the last good ones stay.
    /// </summary>
    public static void LoadUpLootTables()
    {
        if (Game.ServerSettings.ActiveEvent is { } season)
            Game.curDropTableFileName = season.EventType == E.EventType.Christmas ? festiveDrops : usualDrops;
        if (ReadDropTables() is { } tables) Game.curDropTables = tables;
        else if (Game.curDropTables is null && Game.curDropTableFileName != usualDrops)
        {
            Game.curDropTableFileName = usualDrops;
            Game.curDropTables = ReadDropTables();
        }
    }

    static DropTables? ReadDropTables()
    {
        var tables = XMLUtil.LoadXMLAsFromResources<DropTables>(Game.dropTablePath);
        string? fault = tables is null ? "There is nothing to read" : tables.FindError();
        if (fault is null) return tables;
        Log.Error($"{Game.dropTablePath} is refused. {fault}.");
        return null;
    }

    /// <summary>One draw from each table of the enemy, of the level where it fits, and of the promotion.</summary>
    public static void HandleLootDrop(BattleObjectDef enemyDef, Transform enemy)
    {
        if (Game.curDropTables is not { } tables) return;
        if (enemyDef.lootTableIds is { } ids)
        {
            tables.GetTablesOfIds(ids, out var own);
            if (own is not null) DropTables.TablesRoll(own, Game.curLootDrops, enemyDef);
        }
        if (Game.LevelM.curLevelDef is { lootTableIds: { } levelIds } level)
        {
            tables.GetTablesOfIds(levelIds, out var places);
            foreach (var table in places ?? [])
                if (table!.DoesTablePass(enemyDef, level)) DropTables.TableRoll(table, Game.curLootDrops, enemyDef);
        }
        if (Game.ServerSettings.CurrentPromo is { Active: true } promo)
            DropTables.TableRoll(tables.GetTableOfId(promo.LootTableId), Game.curLootDrops, enemyDef);
        if (Game.curLootDrops.Count > 0) ProcessLootDrops(enemy);
    }

    /// <summary>Gold and the like are for chests: from an enemy they give nothing.</summary>
    public static void ProcessLootDrops(Transform? enemy)
    {
        foreach (var drop in Game.curLootDrops)
            switch (drop.type)
            {
                case < E.LootItemTypes.RuneCommon when Game.UseItemM.GetItemById((int)drop.type) is { } item:
                    Game.UseItemM.BoughtItem(item, deductGold: false, 1);
                    break;
                case E.LootItemTypes.RuneCommon: FindRune(drop, RuneRarity.Common, E.MetricType.RunesFoundCommon); break;
                case E.LootItemTypes.RuneEpic: FindRune(drop, RuneRarity.Epic, E.MetricType.RunesFoundEpic); break;
                case E.LootItemTypes.LootChestTier1: LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier1); break;
                case E.LootItemTypes.LootChestTier2: LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier2); break;
                case E.LootItemTypes.LootChestTier3: LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier3); break;
            }
        Game.curLootDrops.Clear();
    }

    /// <summary>The notice shows the rune that was found last, so that one has to be there first.</summary>
    static void FindRune(Item drop, RuneRarity rarity, E.MetricType metric)
    {
        RuneManager.AddRuneToPlayerInventory(rarity);
        Game.UI.ShowItemFound(new UseItemDef { id = (int)drop.type });
        ServerManager.ReportMetricV2(metric.ToString(), 1);
    }
}
