namespace Tormalyn;

/// <summary>
/// The player's statistics as the server knows them. The game compares them with the current ones and reports only the
/// differences. The names of the fields are used in saved games and must not change.
/// </summary>
public class PlayerServerData
{
    public List<PlayerSeverEntry>? OldEntries, NewEntries;

    /// <summary>
    /// Adds the statistics that have changed since the last successful report. The first report contains all of them.
    /// </summary>
    public void AddDifferencesToForm(List<(string, string)> form)
    {
        NewEntries = BuildTrackedStats();
        foreach (var entry in NewEntries)
        {
            var reportedEntry = OldEntries?.Find(old => old.Key == entry.Key);
            if (reportedEntry?.Value != entry.Value) form.Add((entry.Key!, entry.Value!));
        }
    }

    public static List<PlayerSeverEntry> BuildTrackedStats()
    {
        var save = SaveDataManager.SaveData;
        var settings = SaveDataManager.Settings;
        var heroes = save.Players;
        List<PlayerSeverEntry> entries = [];

        Add("SocialId", ZelkSOCIAL.GetUserId());
        Add("Version", GameDetails.CurrentVersion);
        Add("SessionCount", save.SessionCount);
        Add("AvgSessionTime", save.AverageSessionTime);
        Add("LoginStreakCur", save.loginStreak);
        Add("LoginStreakHigh", save.highestLoginStreak);
        Add("Total_Gold", heroes.Sum(static hero => (long)hero.currentGold));
        Add("Total_Epic", heroes.Sum(static hero => (long)hero.currencyEpicCoins));
        Add("NoPushNotifs", save.noPushNotifications);
        Add("HasLiked", settings.hasLiked);
        Add("HasRated", settings.hasRated);
        Add("HasDoubleXP", settings.purchaseDoubleXP);
        Add("HasEpicCoinDoubler", settings.purchaseEpicCoinDoubler);
        Add("HasRemoveAds", settings.purchaseRemovedAds);
        for (int i = 0; i < heroes.Length; i++) Add($"Slot_{i}_Lvl", heroes[i].level);
        for (int i = 0; i < heroes.Length; i++) Add($"Slot_{i}_PrestigeLvl", heroes[i].LegendInfo.legendLevel);

        string[] statNames = Enum.GetNames<E.StatsOverall>();
        int statCount = Math.Min(statNames.Length, Game.CurPlayer.statsOverall.Count);
        for (int i = 0; i < statCount; i++)
        {
            float total = heroes.Sum(hero => i < hero.statsOverall.Count ? hero.statsOverall[i] : 0);
            Add(statNames[i], (long)MathF.Round(total));
        }

        for (int i = 0; i < (int)LootChestTier.COUNT && i < save.aquiredChestCounts?.Count; i++)
        {
            Add("Got" + (LootChestTier)i, save.aquiredChestCounts[i]);
        }
        return entries;

        void Add(string key, object value) => NewEntry(entries, key, value.ToString());
    }

    static void NewEntry(List<PlayerSeverEntry> list, string key, string? value) =>
        list.Add(new() { Key = key, Value = value });
}

public class PlayerSeverEntry
{
    public string? Key, Value;
}
