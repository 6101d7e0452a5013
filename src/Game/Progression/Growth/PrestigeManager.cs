using System.Runtime.InteropServices;

namespace Tormalyn;

/// <summary>
/// Restarts heroes with a high level as a legend. They lose their level and most items, and get perk points.
/// </summary>
public class PrestigeManager
{
    /// <summary>Index of the legend tab in the hero panel.</summary>
    const int legendTab = 3;

    /// <summary>Perk points from the last restart.</summary>
    public int StoredPerkPoints;

    public PrestigeManager() => LegendBonusData.Initialize();

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public PerkDef GetPerkByID(int id) => Game.Data.perkData.data[id];

    /// <summary>Returns the perk points that the hero would get if he restarted now.</summary>
    public int GetPotentialPerkPoints()
    {
        int levelsAboveMinimum = Hero.level - GameDetails.legendMinLevel;
        if (levelsAboveMinimum < 0) return 0;
        int increments = levelsAboveMinimum / GameDetails.legendLevelIncrement + 1;
        return GameDetails.legendPerkPointIncrement * increments;
    }

    /// <summary>Restarts the hero as a legend.</summary>
    public void Prestige()
    {
        if (Hero.level < GameDetails.legendMinLevel) return;
        int perkPoints = GetPotentialPerkPoints();
        Hero.LegendInfo.legendLevel++;
        Hero.LegendInfo.perkPoints += perkPoints;

        ResetLevelAndSkills();
        ResetItems();
        ResetMap();
        Game.PlayerM.ResetCurrency(E.Currency.Gold);

        Game.AchievementM.UpdateProgress(AchievementGoal.ReachLegendLevel, 1);
        BundleManager.ResetLocalBundlesBought();
        BundleManager.TryToApplyABundle();

        // Recalculate the attributes, which still depend on the old level and skills.
        Game.PlayerM.Init();
        SaveDataManager.SavePlayerData_V2();
        ShowLegendPopup(perkPoints);
    }

    static void ResetLevelAndSkills()
    {
        Game.SkillM.RespecSkills(-1, all: true);
        Hero.xp = 0;
        Hero.level = 1;
        Hero.skillPoints = 0;
        Hero.skillPointsBonus = 0;
    }

    /// <summary>Removes all items, but keeps legendary gear with its levels, and the experience of pets.</summary>
    static void ResetItems()
    {
        foreach (var gear in Game.Data.gear.gearData)
        {
            if (!GearManager.IsLegendary(gear)) Hero.ownedGear[gear.id] = false;
        }
        SetAllToZero(Hero.ownedSpells);
        SetAllToZero(Hero.ownedUseItems);
        SetAllToZero(Hero.PetInfo.petLevels);
        SetAllToZero(Hero.PetInfo.petCharms);

        Hero.EquipStartingGear();
        foreach (var gear in Hero.curGear)
        {
            if (gear is not null) Hero.ownedGear[gear.id] = true;
        }
        Hero.curUseItems = [-1, -1, -1];
        Hero.curSpells = [-1, -1, -1];
        Hero.PetInfo.curPet = -1;
    }

    static void ResetMap()
    {
        foreach (var node in Game.Data.mapNodeData.mapData) Hero.MapInfo.nodeStatus[node.id] = node.defaultStatus;
        SetAllToZero(Hero.MapInfo.prizesCollected);
        Hero.MapInfo.curNode = NodeId.VellsHouse;
    }

    static void SetAllToZero(List<int> values) => CollectionsMarshal.AsSpan(values).Clear();

    static void ShowLegendPopup(int perkPoints)
    {
        using (var context = Context.Get())
        {
            context.Set("Tab", legendTab);
            Game.UI.panelPlayer.Init(context);
        }

        var popup = Game.PopupM.Open<PopupLegendComplete>(E.PopupList.LegendComplete);
        popup?.SetContents(Hero.LegendInfo.legendLevel, perkPoints);
        Game.FireWorkShow();
    }

    /// <summary>Buys a level of a perk. The caller must check that the hero's legend level is high enough.</summary>
    public void AddPerkLevel(int id)
    {
        var perk = GetPerkByID(id);
        if (Hero.LegendInfo.perkPoints < perk.cost || perk.IsMaxed) return;
        Hero.LegendInfo.perkLevels[id]++;
        Hero.LegendInfo.perkPoints -= perk.cost;

        // The perk may increase the number of items that the hero can carry.
        Game.PlayerM.CacheStaticAttribs();
        Game.AchievementM.UpdateProgress(AchievementGoal.SpendPerkPoint, 1);
        Game.SoundM.Play2DSound(perk.IsMaxed ? E.SoundList.UIAchievementComplete : E.SoundList.PlayerActionSuccess);
        SaveDataManager.SavePlayerData_V2();
    }

    /// <summary>Returns the total bonus of all perks for an attribute.</summary>
    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var perk in Game.Data.perkData.data)
        {
            if (!perk.enabled || perk.GetLevel() <= 0) continue;
            for (int i = 0; i < perk.attribs.Length; i++)
            {
                if (perk.attribs[i] == attrib) sum += perk.values[i, perk.GetLevel()];
            }
        }
        return sum;
    }

    /// <summary>
    /// Returns the bonus of the hero's legend level for an attribute. Each legend level unlocks one more bonus.
    /// </summary>
    public float GetBonusValue(E.Attribs attrib)
    {
        float sum = 0;
        int bonusCount = Math.Min(Hero.LegendInfo.legendLevel, LegendBonusData.BonusDefs.Length);
        for (int bonusIndex = 0; bonusIndex < bonusCount; bonusIndex++)
        {
            var bonus = LegendBonusData.BonusDefs[bonusIndex];
            for (int i = 0; i < bonus.attribs.Length; i++)
            {
                if (bonus.attribs[i] == attrib) sum += bonus.values[i];
            }
        }
        return sum;
    }

    public void ResetPrestige()
    {
        SetAllToZero(Hero.LegendInfo.perkLevels);
        Hero.LegendInfo.legendLevel = 0;
    }
}
