namespace Tormalyn;

/// <summary>
/// A hero who has come far may begin anew as a greater legend. He gives up most of what he has and gets perk points.
/// </summary>
public class PrestigeManager
{
    const int legendTab = 3;

    /// <summary>What the last new beginning has given.</summary>
    public int StoredPerkPoints;

    public PrestigeManager() => LegendBonusData.Initialize();

    static PlayerDef Hero => PlayerManager.CurPlayer;

    public PerkDef GetPerkByID(int id) => Game.Data.perkData.data[id];

    public int GetPotentialPerkPoints() => Hero.level < GameDetails.legendMinLevel ? 0
        : GameDetails.legendPerkPointIncrement * ((Hero.level - GameDetails.legendMinLevel) / GameDetails.legendLevelIncrement + 1);

    public void Prestige()
    {
        if (Hero.level < GameDetails.legendMinLevel) return;
        int points = GetPotentialPerkPoints();
        Hero.LegendInfo.legendLevel++;
        Hero.LegendInfo.perkPoints += points;

        GiveUpGrowth();
        GiveUpBelongings();
        GiveUpMap();
        Game.PlayerM.ResetCurrency(E.Currency.Gold);

        Game.AchievementM.UpdateProgress(AchievementGoal.ReachLegendLevel, 1);
        BundleManager.ResetLocalBundlesBought();
        BundleManager.TryToApplyABundle();
        // His attributes and what he can carry still go by the level and the skills that he has given up.
        Game.PlayerM.Init();
        SaveDataManager.SavePlayerData_V2();
        Celebrate(points);
    }

    static void GiveUpGrowth()
    {
        Game.SkillM.RespecSkills(-1, all: true);
        (Hero.xp, Hero.level, Hero.skillPoints, Hero.skillPointsBonus) = (0, 1, 0, 0);
    }

    /// <summary>Legendary gear stays with its levels, and so does what pets have learned.</summary>
    static void GiveUpBelongings()
    {
        foreach (var gear in Game.Data.gear.gearData)
            if (!GearManager.IsLegendary(gear)) Hero.ownedGear[gear.id] = false;
        Clear(Hero.ownedSpells);
        Clear(Hero.ownedUseItems);
        Clear(Hero.PetInfo.petLevels);
        Clear(Hero.PetInfo.petCharms);

        Hero.EquipStartingGear();
        foreach (var worn in Hero.curGear)
            if (worn is not null) Hero.ownedGear[worn.id] = true;
        (Hero.curUseItems, Hero.curSpells, Hero.PetInfo.curPet) = ([-1, -1, -1], [-1, -1, -1], -1);
    }

    static void GiveUpMap()
    {
        foreach (var node in Game.Data.mapNodeData.mapData) Hero.MapInfo.nodeStatus[node.id] = node.defaultStatus;
        Clear(Hero.MapInfo.prizesCollected);
        Hero.MapInfo.curNode = NodeId.VellsHouse;
    }

    static void Clear(List<int> values) => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(values).Clear();

    static void Celebrate(int points)
    {
        var context = Context.Get();
        context.Set("Tab", legendTab);
        Game.UI.panelPlayer.Init(context);
        context.Dispose();
        Game.PopupM.Open<PopupLegendComplete>(E.PopupList.LegendComplete)?.SetContents(Hero.LegendInfo.legendLevel, points);
        Game.FireWorkShow();
    }

    /// <summary>Whether the legend level is high enough is asked before.</summary>
    public void AddPerkLevel(int id)
    {
        var perk = GetPerkByID(id);
        if (Hero.LegendInfo.perkPoints < perk.cost || perk.IsMaxed) return;
        Hero.LegendInfo.perkLevels[id]++;
        Hero.LegendInfo.perkPoints -= perk.cost;
        // What he has learned may let him carry more.
        Game.PlayerM.CacheStaticAttribs();
        Game.AchievementM.UpdateProgress(AchievementGoal.SpendPerkPoint, 1);
        Game.SoundM.Play2DSound(perk.IsMaxed ? E.SoundList.UIAchievementComplete : E.SoundList.PlayerActionSuccess);
        SaveDataManager.SavePlayerData_V2();
    }

    /// <summary>What the perks add to an attribute.</summary>
    public float GetAttribValue(E.Attribs attrib)
    {
        float sum = 0;
        foreach (var perk in Game.Data.perkData.data)
        {
            if (!perk.enabled || perk.GetLevel() <= 0) continue;
            for (int i = 0; i < perk.attribs.Length; i++)
                if (perk.attribs[i] == attrib) sum += perk.values[i, perk.GetLevel()];
        }
        return sum;
    }

    /// <summary>What the legend level itself adds: one more row for each.</summary>
    public float GetBonusValue(E.Attribs attrib)
    {
        float sum = 0;
        int rows = Math.Min(Hero.LegendInfo.legendLevel, LegendBonusData.BonusDefs.Length);
        for (int row = 0; row < rows; row++)
        {
            var bonus = LegendBonusData.BonusDefs[row];
            for (int i = 0; i < bonus.attribs.Length; i++)
                if (bonus.attribs[i] == attrib) sum += bonus.values[i];
        }
        return sum;
    }

    public void ResetPrestige()
    {
        Clear(Hero.LegendInfo.perkLevels);
        Hero.LegendInfo.legendLevel = 0;
    }
}
