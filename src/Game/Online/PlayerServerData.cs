namespace Tormalyn;

/// <summary>
/// The statistics that the server knows already, so that only changes are sent. The names of its fields are keys of
/// saved games.
/// </summary>
public class PlayerServerData
{
    public List<PlayerSeverEntry>? OldEntries, NewEntries;

    /// <summary>What is new since the last report that arrived. The first one tells everything.</summary>
    public void AddDifferencesToForm(List<(string, string)> form)
    {
        NewEntries = BuildTrackedStats();
        foreach (var entry in NewEntries)
            if (OldEntries?.Find(old => old.Key == entry.Key)?.Value != entry.Value) form.Add((entry.Key!, entry.Value!));
    }

    static void NewEntry(List<PlayerSeverEntry> list, string key, string? value) => list.Add(new() { Key = key, Value = value });

    public static List<PlayerSeverEntry> BuildTrackedStats()
    {
        var (saved, settings, slots) = (SaveDataManager.SaveData, SaveDataManager.Settings, SaveDataManager.SaveData.Players);
        List<PlayerSeverEntry> list = [];
        void Add(string key, object value) => NewEntry(list, key, value.ToString());

        Add("SocialId", ZelkSOCIAL.GetUserId());
        Add("Version", GameDetails.CurrentVersion);
        Add("SessionCount", saved.SessionCount);
        Add("AvgSessionTime", saved.AverageSessionTime);
        Add("LoginStreakCur", saved.loginStreak);
        Add("LoginStreakHigh", saved.highestLoginStreak);
        Add("Total_Gold", slots.Sum(static slot => (long)slot.currentGold));
        Add("Total_Epic", slots.Sum(static slot => (long)slot.currencyEpicCoins));
        Add("NoPushNotifs", saved.noPushNotifications);
        Add("HasLiked", settings.hasLiked);
        Add("HasRated", settings.hasRated);
        Add("HasDoubleXP", settings.purchaseDoubleXP);
        Add("HasEpicCoinDoubler", settings.purchaseEpicCoinDoubler);
        Add("HasRemoveAds", settings.purchaseRemovedAds);
        for (int i = 0; i < slots.Length; i++) Add($"Slot_{i}_Lvl", slots[i].level);
        for (int i = 0; i < slots.Length; i++) Add($"Slot_{i}_PrestigeLvl", slots[i].LegendInfo.legendLevel);
        string[] names = Enum.GetNames<E.StatsOverall>();
        for (int i = 0; i < Math.Min(names.Length, Game.CurPlayer.statsOverall.Count); i++)
            Add(names[i], (long)MathF.Round(slots.Sum(slot => i < slot.statsOverall.Count ? slot.statsOverall[i] : 0)));
        for (int i = 0; i < (int)LootChestTier.COUNT && i < saved.aquiredChestCounts?.Count; i++)
            Add("Got" + (LootChestTier)i, saved.aquiredChestCounts[i]);
        return list;
    }
}

public class PlayerSeverEntry
{
    public string? Key, Value;
}
