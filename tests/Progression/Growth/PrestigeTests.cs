using Tormalyn;

namespace Tests.Progression;

public class PrestigeTests : BetweenRunsTestBase
{
    [Fact]
    public void The_further_the_more_perk_points()
    {
        foreach (var (level, points) in ((int, int)[])[(59, 0), (60, 3), (69, 3), (70, 6), (85, 9), (199, 42)])
        {
            Hero.level = level;
            Assert.Equal((level, points), (level, Game.PrestigeM.GetPotentialPerkPoints()));
        }
    }

    [Fact]
    public void Nobody_begins_anew_too_early()
    {
        (Hero.level, Hero.currentGold) = (59, 500);
        Game.PrestigeM.Prestige();
        Assert.Equal((59, 500, 0), (Hero.level, Hero.currentGold, Hero.LegendInfo.legendLevel));
    }

    [Fact]
    public void A_legend_keeps_what_is_legendary()
    {
        var relic = Game.GearM.CreateLegendaryList()[0];
        (Hero.level, Hero.xp, Hero.skillPointsBonus, Hero.currentGold, Hero.currencyEpicCoins) = (85, 40, 3, 5000, 77);
        for (int id = 0; id < Hero.ownedGear.Count; id++) Hero.ownedGear[id] = true;
        Hero.legendaryGearLevels[relic.id] = 4;
        Hero.curGear[0] = relic;
        (Hero.ownedSpells[SpellId.MagicMissile], Hero.ownedUseItems[ItemId.WarriorsDrink], Hero.ownedSkills[SkillId.Sprints],
            Hero.PetInfo.petLevels[PetId.Dragon], Hero.PetInfo.petOrbs) = (3, 9, 2, 4, 30);
        (Hero.MapInfo.nodeStatus[2], Hero.MapInfo.prizesCollected[5], Hero.MapInfo.curNode) = (6, 1, 9);
        Hero.staticAttribs[(int)E.Attribs.MaxUseItems] = 15;

        Game.PrestigeM.Prestige();

        Assert.Equal(5, Hero.staticAttribs[(int)E.Attribs.MaxUseItems]);
        Assert.Equal((1, 0, 0, 0, 0, 77),
            (Hero.level, Hero.xp, Hero.skillPoints, Hero.skillPointsBonus, Hero.currentGold, Hero.currencyEpicCoins));
        Assert.Equal((1, 9, 30), (Hero.LegendInfo.legendLevel, Hero.LegendInfo.perkPoints, Hero.PetInfo.petOrbs));
        Assert.Equal((0, 0, 0, 0, -1), (Hero.ownedSpells[SpellId.MagicMissile], Hero.ownedUseItems[ItemId.WarriorsDrink],
            Hero.ownedSkills[SkillId.Sprints], Hero.PetInfo.petLevels[PetId.Dragon], Hero.PetInfo.curPet));
        Assert.Equal((Game.Data.mapNodeData.mapData[2].defaultStatus, 0, NodeId.VellsHouse),
            (Hero.MapInfo.nodeStatus[2], Hero.MapInfo.prizesCollected[5], Hero.MapInfo.curNode));
        Assert.Equal((true, 4), (Hero.ownedGear[relic.id], Hero.legendaryGearLevels[relic.id]));
        Assert.Equal([0, 50, null, 36, null], Hero.curGear.Select(gear => gear?.id));
        Assert.All(Game.Data.gear.gearData, gear =>
            Assert.Equal(gear.legendaryLevelCount > 0 || GameDetails.startingGear.Contains(gear.id),
                Hero.ownedGear[gear.id]));
    }

    [Fact]
    public void A_perk_is_bought_until_it_is_full()
    {
        var perk = Game.PrestigeM.GetPerkByID(PerkId.HealthyHabits);
        Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal(0, perk.GetLevel());
        Hero.LegendInfo.perkPoints = 1000;
        for (int i = 0; i <= perk.MaxLevel; i++) Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal((perk.MaxLevel, 1000 - perk.MaxLevel * perk.cost),
            (Hero.LegendInfo.perkLevels[PerkId.HealthyHabits], Hero.LegendInfo.perkPoints));
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);
        // As after an update that took levels away.
        Hero.LegendInfo.perkLevels[PerkId.HealthyHabits] = 99;
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);
    }

    [Fact]
    public void A_larger_bag_takes_more_at_once()
    {
        var packrat = Game.Data.perkData.data.First(perk => perk.attribs.Contains(E.Attribs.MaxUseItems));
        Hero.LegendInfo.perkPoints = packrat.cost;
        Game.PrestigeM.AddPerkLevel(packrat.id);
        Game.UseItemM.BoughtItem(Game.Data.useItems.useItemData[ItemId.Bomb], deductGold: false, 100);
        Assert.Equal(8, Hero.ownedUseItems[ItemId.Bomb]);

        var packing = Game.Data.skills.skillData.First(skill => skill.GetPropsAttrib() == E.Attribs.MaxUseItems);
        Hero.skillPoints = packing.cost;
        Game.SkillM.AcquiredSkill(packing);
        Game.UseItemM.BoughtItem(Game.Data.useItems.useItemData[ItemId.Bomb], deductGold: false, 100);
        Assert.Equal(13, Hero.ownedUseItems[ItemId.Bomb]);
    }

    [Fact]
    public void Each_legend_level_adds_one_bonus()
    {
        foreach (var (legend, health) in ((int, float)[])[(0, 0), (1, 50), (16, 50), (17, 225), (25, 225)])
        {
            Hero.LegendInfo.legendLevel = legend;
            Assert.Equal((legend, health), (legend, Game.PrestigeM.GetBonusValue(E.Attribs.MaxHP)));
        }
    }
}
