using Tormalyn;

namespace Tests.Progression;

public class PrestigeTests : HomeStage
{
    [Fact]
    public void The_further_the_more_perk_points()
    {
        foreach (var (level, points) in ((int, int)[])[(59, 0), (60, 3), (69, 3), (70, 6), (85, 9), (199, 42)])
        {
            Saved.level = level;
            Assert.Equal((level, points), (level, Game.PrestigeM.GetPotentialPerkPoints()));
        }
    }

    [Fact]
    public void Nobody_begins_anew_too_early()
    {
        (Saved.level, Saved.currentGold) = (59, 500);
        Game.PrestigeM.Prestige();
        Assert.Equal((59, 500, 0), (Saved.level, Saved.currentGold, Saved.LegendInfo.legendLevel));
    }

    [Fact]
    public void A_legend_keeps_what_is_legendary()
    {
        var relic = Game.GearM.CreateLegendaryList()[0];
        (Saved.level, Saved.xp, Saved.skillPointsBonus, Saved.currentGold, Saved.currencyEpicCoins) = (85, 40, 3, 5000, 77);
        for (int id = 0; id < Saved.ownedGear.Count; id++) Saved.ownedGear[id] = true;
        Saved.legendaryGearLevels[relic.id] = 4;
        Saved.curGear[0] = relic;
        (Saved.ownedSpells[SpellId.MagicMissile], Saved.ownedUseItems[ItemId.WarriorsDrink], Saved.ownedSkills[SkillId.Sprints],
            Saved.PetInfo.petLevels[PetId.Dragon], Saved.PetInfo.petOrbs) = (3, 9, 2, 4, 30);
        (Saved.MapInfo.nodeStatus[2], Saved.MapInfo.prizesCollected[5], Saved.MapInfo.curNode) = (6, 1, 9);
        Saved.staticAttribs[(int)E.Attribs.MaxUseItems] = 15;

        Game.PrestigeM.Prestige();

        Assert.Equal(5, Saved.staticAttribs[(int)E.Attribs.MaxUseItems]);
        Assert.Equal((1, 0, 0, 0, 0, 77),
            (Saved.level, Saved.xp, Saved.skillPoints, Saved.skillPointsBonus, Saved.currentGold, Saved.currencyEpicCoins));
        Assert.Equal((1, 9, 30), (Saved.LegendInfo.legendLevel, Saved.LegendInfo.perkPoints, Saved.PetInfo.petOrbs));
        Assert.Equal((0, 0, 0, 0, -1), (Saved.ownedSpells[SpellId.MagicMissile], Saved.ownedUseItems[ItemId.WarriorsDrink],
            Saved.ownedSkills[SkillId.Sprints], Saved.PetInfo.petLevels[PetId.Dragon], Saved.PetInfo.curPet));
        Assert.Equal((Game.Data.mapNodeData.mapData[2].defaultStatus, 0, NodeId.VellsHouse),
            (Saved.MapInfo.nodeStatus[2], Saved.MapInfo.prizesCollected[5], Saved.MapInfo.curNode));
        Assert.Equal((true, 4), (Saved.ownedGear[relic.id], Saved.legendaryGearLevels[relic.id]));
        Assert.Equal([0, 50, null, 36, null], Saved.curGear.Select(gear => gear?.id));
        Assert.All(Game.Data.gear.gearData, gear =>
            Assert.Equal(gear.legendaryLevelCount > 0 || GameDetails.startingGear.Contains(gear.id), Saved.ownedGear[gear.id]));
    }

    [Fact]
    public void A_perk_is_bought_until_it_is_full()
    {
        var perk = Game.PrestigeM.GetPerkByID(PerkId.HealthyHabits);
        Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal(0, perk.GetLevel());
        Saved.LegendInfo.perkPoints = 1000;
        for (int i = 0; i <= perk.MaxLevel; i++) Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal((perk.MaxLevel, 1000 - perk.MaxLevel * perk.cost),
            (Saved.LegendInfo.perkLevels[PerkId.HealthyHabits], Saved.LegendInfo.perkPoints));
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);
        // As after an update that took levels away.
        Saved.LegendInfo.perkLevels[PerkId.HealthyHabits] = 99;
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);
    }

    [Fact]
    public void A_larger_bag_takes_more_at_once()
    {
        var packrat = Game.Data.perkData.data.First(perk => perk.attribs.Contains(E.Attribs.MaxUseItems));
        Saved.LegendInfo.perkPoints = packrat.cost;
        Game.PrestigeM.AddPerkLevel(packrat.id);
        Game.UseItemM.BoughtItem(Game.Data.useItems.useItemData[ItemId.Bomb], deductGold: false, 100);
        Assert.Equal(8, Saved.ownedUseItems[ItemId.Bomb]);

        var packing = Game.Data.skills.skillData.First(skill => skill.GetPropsAttrib() == E.Attribs.MaxUseItems);
        Saved.skillPoints = packing.cost;
        Game.SkillM.AcquiredSkill(packing);
        Game.UseItemM.BoughtItem(Game.Data.useItems.useItemData[ItemId.Bomb], deductGold: false, 100);
        Assert.Equal(13, Saved.ownedUseItems[ItemId.Bomb]);
    }

    [Fact]
    public void Each_legend_level_adds_one_bonus()
    {
        foreach (var (legend, health) in ((int, float)[])[(0, 0), (1, 50), (16, 50), (17, 225), (25, 225)])
        {
            Saved.LegendInfo.legendLevel = legend;
            Assert.Equal((legend, health), (legend, Game.PrestigeM.GetBonusValue(E.Attribs.MaxHP)));
        }
    }
}
