namespace Tormalyn;

/// <summary>Manages the gear that the hero owns, and lists the gear for the shop.</summary>
public partial class GearManager
{
    public GearData gearData => Game.Data.gear;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public GearDef? GetGearByID(int id)
    {
        if (Array.Find(gearData.gearData, gear => gear.id == id) is { } gear) return gear;
        if (id != -1) Log.Error($"That gear doesn't exist .. Id: {id}");
        return null;
    }

    /// <summary>Returns the gear for a shop tab in its order. A filter that is null lets everything through.</summary>
    public List<GearDef> CreateGearList(List<E.GearTypes>? gearTypes = null, List<int>? costTypes = null)
    {
        return
        [
            .. gearData.gearData
                .Where(IsListed)
                .OrderBy(gear => (gear.gearType, gear.reqLevel, gear.cost, gear.costType, gear.reqLegendLevel)),
        ];

        bool IsListed(GearDef gear)
        {
            bool hasType = gearTypes is null || gearTypes.Contains(gear.gearType);
            bool hasCostType = costTypes is null || costTypes.Contains(gear.costType);
            return gear.enabled && hasType && hasCostType;
        }
    }

    public List<GearDef> CreateLegendaryList() => [.. gearData.gearData.Where(IsLegendary)];

    public static bool IsLegendary(GearDef gear) => gear.legendaryLevelCount > 0;

    public bool OwnsGear(int id) => Hero.ownedGear[id];

    public GearDef? GetSpecialUnlock(int unlockId) =>
        Array.Find(gearData.gearData, gear => gear.specialUnlockID == unlockId);

    public string GetMiniIconOfGear(GearDef gear) => gear.gearType switch
    {
        E.GearTypes.Accessory => "icon_smallAccessory",
        E.GearTypes.Armor => "icon_smallArmor",
        _ => "icon_smallSword",
    };

    /// <summary>
    /// Gives gear to the hero. If it was found or won, <paramref name="deductGold"/> is false. The caller must check
    /// that the hero can afford it.
    /// </summary>
    public void BoughtGear(GearDef gear, bool deductGold)
    {
        if (deductGold) PayFor(gear);
        if (IsLegendary(gear)) UpgradeLegendaryGear(gear.id);
        else Hero.ownedGear[gear.id] = true;
        Game.AchievementM.UpdateProgress(AchievementGoal.GetGear, 1);
        SaveDataManager.SavePlayerData();
    }

    static void PayFor(GearDef gear)
    {
        bool costsGold = gear.costType == CostType.Gold;
        bool costsEpicCoins = gear.costType == CostType.Epic;

        var metric = costsGold ? E.MetricType.BoughtGearGold : E.MetricType.BoughtGearEpic;
        ServerManager.ReportMetricV2(metric.ToString(), 1);
        ServerManager.ReportMetricV2($"{E.MetricType.BoughtGearId}_{gear.id}", 1);

        Game.PlayerM.DecreaseCurrency(costsEpicCoins ? E.Currency.Epic : E.Currency.Gold, gear.cost);
        if (costsEpicCoins) Game.AchievementM.UpdateProgress(AchievementGoal.BuyEpicGear, 1);
    }
}
