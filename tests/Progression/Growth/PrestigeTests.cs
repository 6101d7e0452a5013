/*
 * Checks restarting as a legend, which trades the hero's progress for perk points, and the lasting
 * gains that follow from it. The tests set Hero to a known state, call Game.PrestigeM and compare
 * what was reset, kept or earned. Perk points, perk levels and the legend level are kept in
 * Hero.LegendInfo, from which the attribute and bonus values are worked out. One test also goes
 * through the skill and item managers, because perks and skills raise the same carrying limit.
 */
using Tormalyn;

namespace Tests.Progression;

public class PrestigeTests : BetweenRunsTestBase
{
    [Fact]
    public void Perk_points_for_restarting_as_a_legend_increase_with_the_level_of_the_hero()
    {
        (int Level, int PerkPoints)[] expected = [(59, 0), (60, 3), (69, 3), (70, 6), (85, 9), (199, 42)];
        // The values fit 3 points for each full ten levels from 60 on: level 85 gives 3 * (8 - 5)
        // = 9, and level 199 gives 3 * (19 - 5) = 42. Levels within a ten add nothing, so 69 still
        // gives 3.
        foreach (var (level, perkPoints) in expected)
        {
            Hero.level = level;
            Assert.Equal((level, perkPoints), (level, Game.PrestigeM.GetPotentialPerkPoints()));
        }
    }

    [Fact]
    public void Hero_below_the_minimum_level_cannot_restart_as_a_legend()
    {
        Hero.level = 59;
        Hero.currentGold = 500;
        // The call must leave level, gold and legend level as they are, rather than reset the hero
        // without a reward.
        Game.PrestigeM.Prestige();
        Assert.Equal((59, 500, 0), (Hero.level, Hero.currentGold, Hero.LegendInfo.legendLevel));
    }

    [Fact]
    public void Restarting_as_a_legend_resets_the_level_and_all_items_except_legendary_gear()
    {
        var legendaryGear = Game.GearM.CreateLegendaryList()[0];
        // Each value below differs from what a restart leaves behind, so a forgotten reset shows
        // up. Epic coins, pet orbs and the level of the legendary gear are set because they must
        // survive.
        Hero.level = 85;
        Hero.xp = 40;
        Hero.skillPointsBonus = 3;
        Hero.currentGold = 5000;
        Hero.currencyEpicCoins = 77;
        // Owning everything lets the check at the end of the test find any gear that is wrongly
        // kept or lost.
        for (int id = 0; id < Hero.ownedGear.Count; id++) Hero.ownedGear[id] = true;
        Hero.legendaryGearLevels[legendaryGear.id] = 4;
        Hero.curGear[0] = legendaryGear;
        Hero.ownedSpells[SpellId.MagicMissile] = 3;
        Hero.ownedUseItems[ItemId.WarriorsDrink] = 9;
        Hero.ownedSkills[SkillId.Sprints] = 2;
        Hero.PetInfo.petLevels[PetId.Dragon] = 4;
        Hero.PetInfo.petOrbs = 30;
        Hero.MapInfo.nodeStatus[2] = 6;
        Hero.MapInfo.prizesCollected[5] = 1;
        Hero.MapInfo.curNode = 9;
        Hero.staticAttribs[(int)E.Attribs.MaxUseItems] = 15;

        Game.PrestigeM.Prestige();

        Assert.Equal(5, Hero.staticAttribs[(int)E.Attribs.MaxUseItems]);
        Assert.Equal((1, 0, 0, 0, 0, 77),
            (Hero.level, Hero.xp, Hero.skillPoints, Hero.skillPointsBonus, Hero.currentGold, Hero.currencyEpicCoins));
        // Level 85 earns the 9 perk points.
        Assert.Equal((1, 9, 30), (Hero.LegendInfo.legendLevel, Hero.LegendInfo.perkPoints, Hero.PetInfo.petOrbs));
        Assert.Equal((0, 0, 0),
            (Hero.ownedSpells[SpellId.MagicMissile], Hero.ownedUseItems[ItemId.WarriorsDrink], Hero.ownedSkills[SkillId.Sprints]));
        Assert.Equal((0, -1), (Hero.PetInfo.petLevels[PetId.Dragon], Hero.PetInfo.curPet));
        Assert.Equal((Game.Data.mapNodeData.mapData[2].defaultStatus, 0, NodeId.VellsHouse),
            (Hero.MapInfo.nodeStatus[2], Hero.MapInfo.prizesCollected[5], Hero.MapInfo.curNode));
        Assert.Equal((true, 4), (Hero.ownedGear[legendaryGear.id], Hero.legendaryGearLevels[legendaryGear.id]));
        // The legendary gear is still owned but no longer worn; the hero is back in basic
        // equipment, with two slots empty.
        Assert.Equal([0, 50, null, 36, null], Hero.curGear.Select(gear => gear?.id));
        Assert.All(Game.Data.gear.gearData, gear =>
        {
            bool isKept = gear.legendaryLevelCount > 0 || GameDetails.startingGear.Contains(gear.id);
            Assert.Equal(isKept, Hero.ownedGear[gear.id]);
        });
    }

    [Fact]
    public void Perk_can_be_bought_up_to_its_maximum_level()
    {
        var perk = Game.PrestigeM.GetPerkByID(PerkId.HealthyHabits);
        // There are no perk points yet, so nothing may be bought.
        Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal(0, perk.GetLevel());

        Hero.LegendInfo.perkPoints = 1000;
        // One attempt more than the maximum, which must not cost any points.
        for (int i = 0; i <= perk.MaxLevel; i++) Game.PrestigeM.AddPerkLevel(PerkId.HealthyHabits);
        Assert.Equal((perk.MaxLevel, 1000 - perk.MaxLevel * perk.cost),
            (Hero.LegendInfo.perkLevels[PerkId.HealthyHabits], Hero.LegendInfo.perkPoints));
        // The first index is the position of the attribute in attribs, the second the perk level.
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);

        // A saved level can exceed the maximum if an update has reduced it.
        Hero.LegendInfo.perkLevels[PerkId.HealthyHabits] = 99;
        // The value of the highest defined level is used, since 99 would lie outside the table.
        Assert.Equal(perk.values[0, perk.MaxLevel], Game.PrestigeM.GetAttribValue(perk.attribs[0]), 0.001f);
    }

    [Fact]
    public void New_perk_or_skill_immediately_raises_the_number_of_items_the_hero_can_carry()
    {
        var bomb = Game.Data.useItems.useItemData[ItemId.Bomb];
        var perk = Game.Data.perkData.data.First(perk => perk.attribs.Contains(E.Attribs.MaxUseItems));
        // Exactly enough for one perk level, as are the skill points further down for one skill
        // level.
        Hero.LegendInfo.perkPoints = perk.cost;
        Game.PrestigeM.AddPerkLevel(perk.id);
        // Asking for 100 bombs goes beyond the limit, so the number owned afterwards is the limit
        // itself: 8 with the perk, and 13 once the skill adds 5 more.
        Game.UseItemM.BoughtItem(bomb, deductGold: false, 100);
        Assert.Equal(8, Hero.ownedUseItems[ItemId.Bomb]);

        var skill = Game.Data.skills.skillData.First(skill => skill.GetPropsAttrib() == E.Attribs.MaxUseItems);
        Hero.skillPoints = skill.cost;
        Game.SkillM.AcquiredSkill(skill);
        Game.UseItemM.BoughtItem(bomb, deductGold: false, 100);
        Assert.Equal(13, Hero.ownedUseItems[ItemId.Bomb]);
    }

    [Fact]
    public void Each_legend_level_adds_one_bonus()
    {
        (int LegendLevel, float HealthBonus)[] expected = [(0, 0), (1, 50), (16, 50), (17, 225), (25, 225)];
        // Health rises by 50 at legend level 1, is still 50 at level 16 and gains another 175 at
        // level 17, which makes 225.
        foreach (var (legendLevel, healthBonus) in expected)
        {
            Hero.LegendInfo.legendLevel = legendLevel;
            Assert.Equal((legendLevel, healthBonus), (legendLevel, Game.PrestigeM.GetBonusValue(E.Attribs.MaxHP)));
        }
    }
}
