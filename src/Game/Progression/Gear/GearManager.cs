namespace Tormalyn;

/// <summary>What the hero owns and wears, and what he may buy. Whether he can pay is asked before.</summary>
public partial class GearManager
{
    public GearData gearData => Game.Data.gear;

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public GearDef? GetGearByID(int id)
    {
        if (Array.Find(gearData.gearData, gear => gear.id == id) is { } found) return found;
        if (id != -1) Log.Error($"That gear doesn't exist .. Id: {id}");
        return null;
    }

    /// <summary>
    /// What a shelf of the shop shows, in its order. Without a list, everything of that sort is let through.
    /// </summary>
    public List<GearDef> CreateGearList(List<E.GearTypes>? gearTypes = null, List<int>? costTypes = null) =>
    [
        .. gearData.gearData
            .Where(gear => gear.enabled && gearTypes?.Contains(gear.gearType) != false && costTypes?.Contains(gear.costType) != false)
            .OrderBy(gear => (gear.gearType, gear.reqLevel, gear.cost, gear.costType, gear.reqLegendLevel)),
    ];

    public List<GearDef> CreateLegendaryList() => [.. gearData.gearData.Where(IsLegendary)];

    public static bool IsLegendary(GearDef gear) => gear.legendaryLevelCount > 0;

    public bool OwnsGear(int id) => Hero.ownedGear[id];

    public GearDef? GetSpecialUnlock(int unlockId) => Array.Find(gearData.gearData, gear => gear.specialUnlockID == unlockId);

    public string GetMiniIconOfGear(GearDef gear) => gear.gearType switch
    {
        E.GearTypes.Accessory => "icon_smallAccessory",
        E.GearTypes.Armor => "icon_smallArmor",
        _ => "icon_smallSword",
    };

    /// <summary>Also for gear that is found or won, which costs nothing.</summary>
    public void BoughtGear(GearDef gear, bool deductGold)
    {
        if (deductGold) Pay(gear);
        if (IsLegendary(gear)) UpgradeLegendaryGear(gear.id);
        else Hero.ownedGear[gear.id] = true;
        Game.AchievementM.UpdateProgress(AchievementGoal.GetGear, 1);
        SaveDataManager.SavePlayerData();
    }

    static void Pay(GearDef gear)
    {
        ServerManager.ReportMetricV2(
            (gear.costType == CostType.Gold ? E.MetricType.BoughtGearGold : E.MetricType.BoughtGearEpic).ToString(), 1);
        ServerManager.ReportMetricV2($"{E.MetricType.BoughtGearId}_{gear.id}", 1);
        bool costsEpic = gear.costType == CostType.Epic;
        Game.PlayerM.DecreaseCurrency(costsEpic ? E.Currency.Epic : E.Currency.Gold, gear.cost);
        if (costsEpic) Game.AchievementM.UpdateProgress(AchievementGoal.BuyEpicGear, 1);
    }
}
