namespace Tormalyn;

/// <summary>Gives the hero items, runes and chests from killed enemies.</summary>
static class LootDrops
{
    const string defaultTables = "DropTables_0";
    const string holidayTables = "DropTables_Holiday";

    /// <summary>
    /// Loads the drop tables of the current season. If they are damaged, the tables that were loaded before stay in
    /// use.
    /// </summary>
    public static void LoadUpLootTables()
    {
        if (Game.ServerSettings.ActiveEvent is { } seasonalEvent)
        {
            bool isChristmas = seasonalEvent.EventType == E.EventType.Christmas;
            Game.curDropTableFileName = isChristmas ? holidayTables : defaultTables;
        }

        if (ReadDropTables() is { } tables)
        {
            Game.curDropTables = tables;
        }
        else if (Game.curDropTables is null && Game.curDropTableFileName != defaultTables)
        {
            Game.curDropTableFileName = defaultTables;
            Game.curDropTables = ReadDropTables();
        }
    }

    /// <summary>
    /// Reads the drop tables from their file. Logs an error and returns null if they are missing or damaged.
    /// </summary>
    static DropTables? ReadDropTables()
    {
        var tables = XMLUtil.LoadXMLAsFromResources<DropTables>(Game.dropTablePath);
        string? error = tables is null ? "The text is missing or damaged" : tables.FindError();
        if (error is null) return tables;
        Log.Error($"{Game.dropTablePath} can't be used. {error}.");
        return null;
    }

    /// <summary>
    /// Draws the drops of a killed enemy: one from each table of the enemy, one from each matching table of the level,
    /// and one from the table of an active promotion.
    /// </summary>
    public static void HandleLootDrop(BattleObjectDef enemyDef, Transform enemy)
    {
        if (Game.curDropTables is not { } tables) return;

        if (enemyDef.lootTableIds is { } enemyTableIds)
        {
            tables.GetTablesOfIds(enemyTableIds, out var enemyTables);
            if (enemyTables is not null) DropTables.TablesRoll(enemyTables, Game.curLootDrops, enemyDef);
        }

        if (Game.LevelM.curLevelDef is { lootTableIds: { } levelTableIds } level)
        {
            tables.GetTablesOfIds(levelTableIds, out var levelTables);

            // Only the tables of levels are checked for rules.
            foreach (var table in levelTables ?? [])
            {
                if (table!.DoesTablePass(enemyDef, level)) DropTables.TableRoll(table, Game.curLootDrops, enemyDef);
            }
        }

        if (Game.ServerSettings.CurrentPromo is { Active: true } promo)
        {
            DropTables.TableRoll(tables.GetTableOfId(promo.LootTableId), Game.curLootDrops, enemyDef);
        }

        if (Game.curLootDrops.Count > 0) ProcessLootDrops(enemy);
    }

    /// <summary>
    /// Gives the drawn items, runes and chests to the hero. Other types, such as gold, are only meant for chests and
    /// are ignored here.
    /// </summary>
    public static void ProcessLootDrops(Transform? enemy)
    {
        foreach (var drop in Game.curLootDrops)
        {
            switch (drop.type)
            {
                case < E.LootItemTypes.RuneCommon when Game.UseItemM.GetItemById((int)drop.type) is { } item:
                    Game.UseItemM.BoughtItem(item, deductGold: false, 1);
                    break;
                case E.LootItemTypes.RuneCommon:
                    GiveRune(drop, RuneRarity.Common, E.MetricType.RunesFoundCommon);
                    break;
                case E.LootItemTypes.RuneEpic:
                    GiveRune(drop, RuneRarity.Epic, E.MetricType.RunesFoundEpic);
                    break;
                case E.LootItemTypes.LootChestTier1:
                    LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier1);
                    break;
                case E.LootItemTypes.LootChestTier2:
                    LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier2);
                    break;
                case E.LootItemTypes.LootChestTier3:
                    LootChestManager.SpawnLootChest(enemy, LootChestTier.LootChestTier3);
                    break;
            }
        }
        Game.curLootDrops.Clear();
    }

    static void GiveRune(Item drop, RuneRarity rarity, E.MetricType metric)
    {
        // The rune must be added first, because the notice shows the last rune that was found.
        RuneManager.AddRuneToPlayerInventory(rarity);
        Game.UI.ShowItemFound(new UseItemDef { id = (int)drop.type });
        ServerManager.ReportMetricV2(metric.ToString(), 1);
    }
}
