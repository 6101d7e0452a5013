/*
 * Checks how gear is bought, levelled, equipped, listed and turned into attribute values. The
 * tests set up Hero directly, call the gear manager in Game.GearM and then read Hero again, where
 * ownership, legendary levels, currencies and the equipped gear are kept. Gear comes from the game
 * data, except in the attribute test, which builds its own so that the expected numbers do not
 * depend on the balancing of real items. In curGear, slot 0 holds the weapon, slot 2 the armor and
 * slots 3 and 4 the accessories.
 */
using Tormalyn;

namespace Tests.Progression;

public class GearTests : BetweenRunsTestBase
{
    /// <summary>
    /// First throws if the list has no gear of this type, so a test cannot go on without its item.
    /// </summary>
    static GearDef FindLegendary(E.GearTypes type) =>
        Game.GearM.CreateLegendaryList().First(gear => gear.gearType == type);

    static GearDef[] OrdinaryAccessories =>
        [.. Game.Data.gear.gearData.Where(gear => gear is { gearType: E.GearTypes.Accessory, legendaryLevelCount: 0 })];

    /// <summary>The expected attributes of legendary gear with a base value of 100.</summary>
    static readonly (E.GearTypes Type, E.Attribs Attrib, int Level, float Value)[] expectedValues =
    [
        (E.GearTypes.Weapon,    E.Attribs.Damage,       1,  100),
        (E.GearTypes.Weapon,    E.Attribs.Damage,       10, 145),
        (E.GearTypes.Weapon,    E.Attribs.Range,        7,  100),
        (E.GearTypes.Weapon,    E.Attribs.Luck,         3,  30),
        (E.GearTypes.Armor,     E.Attribs.MaxHP,        3,  114),
        (E.GearTypes.Armor,     E.Attribs.Defense,      3,  110),
        (E.GearTypes.Armor,     E.Attribs.MoveSpeedMax, 3,  100),
        (E.GearTypes.Armor,     E.Attribs.Luck,         10, 100),
        (E.GearTypes.Accessory, E.Attribs.Damage,       4,  40),
    ];

    [Fact]
    public void Attributes_of_legendary_gear_grow_with_its_level()
    {
        // Three rules explain the values. Weapon damage and armor defense add the first increment
        // for each level after the first, and armor health the second: 100 + 9 * 5 = 145 at level
        // 10, and 100 + 2 * 7 = 114 at level 3. Luck and accessory damage scale by level / 10, so
        // level 4 gives 40. Range and movement speed stay at 100.
        foreach (var expected in expectedValues)
        {
            // The gear has id 0, and its level is set below under TrainingSword, so that constant
            // must also be 0.
            var gear = new GearDef(0, expected.Type, "", 0, 0, 0)
            {
                legendaryLevelCount = 10,
                nextLevelIncrements = [5, 7],
            };
            gear.SetAttrib(expected.Attrib, 100);
            Hero.legendaryGearLevels[GearId.TrainingSword] = expected.Level;
            // The null stands for an empty slot, which has to be skipped. Rounding removes float
            // noise before the exact comparison.
            float value = MathF.Round(Game.GearM.GetStatValue(expected.Attrib, [null, gear]), 3);
            Assert.Equal(expected, expected with { Value = value });
            Assert.Equal(0, Game.GearM.GetStatValue(E.Attribs.Dodge, [null, gear]));
        }
    }

    [Fact]
    public void Buying_gear_deducts_its_price_and_counts_for_an_achievement()
    {
        var epicGear = Game.Data.gear.gearData
            .First(gear => gear is { costType: 1, legendaryLevelCount: 0, enabled: true });
        // The price plus 3 leaves exactly 3 coins, and the unchanged 70 gold shows that cost type
        // 1 is paid only in epic coins.
        Hero.currencyEpicCoins = epicGear.cost + 3;
        Hero.currentGold = 70;
        Hero.ownedGear[epicGear.id] = false;
        Game.GearM.BoughtGear(epicGear, deductGold: true);
        Assert.Equal((3, 70, true), (Hero.currencyEpicCoins, Hero.currentGold, Game.GearM.OwnsGear(epicGear.id)));
        // Despite its name, deductGold also decides whether epic coins are taken.
        Game.GearM.BoughtGear(epicGear, deductGold: false);
        Assert.Equal(3, Hero.currencyEpicCoins);

        var achievement = Game.Data.achievements.achievementData
            .First(achievement => achievement.GetGoalType() == (int)AchievementGoal.BuyEpicGear);
        // The purchases above may already have counted, so the entry is cleared and the 1 below
        // comes from the last purchase alone.
        Hero.achievementRewarded[achievement.id] = 0;
        Game.GearM.BoughtGear(epicGear, deductGold: true);
        Assert.Equal(1, Hero.achievementRewarded[achievement.id]);
    }

    [Fact]
    public void Legendary_gear_has_ten_levels()
    {
        var gear = FindLegendary(E.GearTypes.Weapon);
        // The eleventh purchase must not go past level 10, and the eleventh downgrade must not go
        // below 0. Ownership ends when the level reaches 0.
        for (int i = 0; i < 11; i++) Game.GearM.BoughtGear(gear, deductGold: false);
        Assert.Equal((true, 10), (Hero.ownedGear[gear.id], Hero.legendaryGearLevels[gear.id]));
        for (int i = 0; i < 11; i++) Game.GearM.DowngradeLegendaryGear(gear.id);
        Assert.Equal((false, 0), (Hero.ownedGear[gear.id], Hero.legendaryGearLevels[gear.id]));
    }

    [Fact]
    public void Hero_has_two_accessory_slots()
    {
        var (first, second, third) = (OrdinaryAccessories[0], OrdinaryAccessories[1], OrdinaryAccessories[2]);
        Hero.curGear = new GearDef?[5];
        Game.GearM.EquipGear(first);
        Game.GearM.EquipGear(second);
        Assert.Equal((3, 4), (Game.GearM.GetEquippedGearSlot(first), Game.GearM.GetEquippedGearSlot(second)));
        // With both slots taken, the third accessory replaces the one in slot 3 and leaves slot 4
        // alone. A slot of -1 means that the gear is not equipped.
        Game.GearM.EquipGear(third);
        Assert.Equal((-1, 3, 4), (Game.GearM.GetEquippedGearSlot(first), Game.GearM.GetEquippedGearSlot(third),
            Game.GearM.GetEquippedGearSlot(second)));
    }

    [Fact]
    public void Equipping_legendary_armor_replaces_a_legendary_weapon_with_the_training_sword()
    {
        var weapon = FindLegendary(E.GearTypes.Weapon);
        var armor = FindLegendary(E.GearTypes.Armor);
        // Written straight into the slot, so that only equipping the armor can bring up the
        // question.
        Hero.curGear[0] = weapon;
        Game.GearM.EquipGear(armor);
        RunSeconds(0.3f);
        // The armor must not be worn before the player confirms. Time has to pass first, so that
        // the popup is there to be tapped.
        Assert.NotSame(armor, Hero.curGear[2]);
        Finger.Tap(PopupManager.activeOtherUI[^1].GetChild("containerBG/buttonYes"));
        RunSeconds(0.5f);
        Assert.Equal((GearId.TrainingSword, armor.id), (Hero.curGear[0]!.id, Hero.curGear[2]!.id));
    }

    [Fact]
    public void Shop_tab_lists_gear_sorted_by_type_level_and_price()
    {
        var all = Game.GearM.CreateGearList();
        Assert.Equal(Game.Data.gear.gearData.Count(gear => gear.enabled), all.Count);
        // LINQ sorting is stable, so gear that ties on type, level and price keeps its order and
        // cannot fail the comparison.
        var sorted = all.OrderBy(gear => gear.gearType).ThenBy(gear => gear.reqLevel).ThenBy(gear => gear.cost);
        Assert.Equal(sorted.Select(gear => gear.id), all.Select(gear => gear.id));
    }

    [Fact]
    public void Shop_tab_lists_only_gear_with_the_requested_types_and_currencies()
    {
        const int epicCoins = (int)E.Currency.Epic;
        // An empty currency list allows no currency, rather than switching the filter off.
        Assert.Empty(Game.GearM.CreateGearList(null, []));
        Assert.All(Game.GearM.CreateGearList([E.GearTypes.Armor], [epicCoins]),
            gear => Assert.Equal((E.GearTypes.Armor, epicCoins), (gear.gearType, gear.costType)));
    }
}
