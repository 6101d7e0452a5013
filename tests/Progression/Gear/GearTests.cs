using Tormalyn;

namespace Tests.Progression;

public class GearTests : BetweenRunsTestBase
{
    static GearDef Legendary(E.GearTypes type, int not = -1) =>
        Game.GearM.CreateLegendaryList().First(gear => gear.gearType == type && gear.id != not);
    static GearDef[] Accessories =>
        [.. Game.Data.gear.gearData.Where(gear => gear is { gearType: E.GearTypes.Accessory, legendaryLevelCount: 0 })];

    /// <summary>Of something that is worth 100 when it is new.</summary>
    static readonly (E.GearTypes Type, E.Attribs Attrib, int Level, float Gives)[] growth =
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
    public void Legendary_gear_grows_with_its_level()
    {
        foreach (var row in growth)
        {
            var gear = new GearDef(0, row.Type, "", 0, 0, 0) { legendaryLevelCount = 10, nextLevelIncrements = [5, 7] };
            gear.SetAttrib(row.Attrib, 100);
            Hero.legendaryGearLevels[GearId.TrainingSword] = row.Level;
            Assert.Equal(row, row with { Gives = MathF.Round(Game.GearM.GetStatValue(row.Attrib, [null, gear]), 3) });
            Assert.Equal(0, Game.GearM.GetStatValue(E.Attribs.Dodge, [null, gear]));
        }
    }

    [Fact]
    public void A_purchase_is_paid_owned_and_counted()
    {
        var epic = Game.Data.gear.gearData.First(gear => gear is { costType: 1, legendaryLevelCount: 0, enabled: true });
        (Hero.currencyEpicCoins, Hero.currentGold) = (epic.cost + 3, 70);
        Hero.ownedGear[epic.id] = false;
        Game.GearM.BoughtGear(epic, deductGold: true);
        Assert.Equal((3, 70, true), (Hero.currencyEpicCoins, Hero.currentGold, Game.GearM.OwnsGear(epic.id)));
        Game.GearM.BoughtGear(epic, deductGold: false);
        Assert.Equal(3, Hero.currencyEpicCoins);

        var counted = Game.Data.achievements.achievementData.First(row => row.GetGoalType() == (int)AchievementGoal.BuyEpicGear);
        Hero.achievementRewarded[counted.id] = 0;
        Game.GearM.BoughtGear(epic, deductGold: true);
        Assert.Equal(1, Hero.achievementRewarded[counted.id]);
    }

    [Fact]
    public void A_legendary_piece_has_ten_levels()
    {
        var gear = Legendary(E.GearTypes.Weapon);
        for (int i = 0; i < 11; i++) Game.GearM.BoughtGear(gear, deductGold: false);
        Assert.Equal((true, 10), (Hero.ownedGear[gear.id], Hero.legendaryGearLevels[gear.id]));
        for (int i = 0; i < 11; i++) Game.GearM.DowngradeLegendaryGear(gear.id);
        Assert.Equal((false, 0), (Hero.ownedGear[gear.id], Hero.legendaryGearLevels[gear.id]));
    }

    [Fact]
    public void There_are_two_places_for_accessories()
    {
        var (first, second, third) = (Accessories[0], Accessories[1], Accessories[2]);
        Hero.curGear = new GearDef?[5];
        Game.GearM.EquipGear(first);
        Game.GearM.EquipGear(second);
        Assert.Equal((3, 4), (Game.GearM.GetEquippedGearSlot(first), Game.GearM.GetEquippedGearSlot(second)));
        Game.GearM.EquipGear(third);
        Assert.Equal((-1, 3, 4), (Game.GearM.GetEquippedGearSlot(first), Game.GearM.GetEquippedGearSlot(third),
            Game.GearM.GetEquippedGearSlot(second)));
    }

    [Fact]
    public void Only_one_legendary_piece_is_worn_and_never_no_weapon()
    {
        var (sword, mail) = (Legendary(E.GearTypes.Weapon), Legendary(E.GearTypes.Armor));
        Hero.curGear[0] = sword;
        Game.GearM.EquipGear(mail);
        RunSeconds(0.3f);
        Assert.NotSame(mail, Hero.curGear[2]);
        Finger.Tap(PopupManager.activeOtherUI[^1].GetChild("containerBG/buttonYes"));
        RunSeconds(0.5f);
        Assert.Equal((GearId.TrainingSword, mail.id), (Hero.curGear[0]!.id, Hero.curGear[2]!.id));
    }

    [Fact]
    public void Shelves_are_sorted_and_filtered()
    {
        var all = Game.GearM.CreateGearList();
        Assert.Equal(Game.Data.gear.gearData.Count(gear => gear.enabled), all.Count);
        Assert.Equal(all.OrderBy(gear => gear.gearType).ThenBy(gear => gear.reqLevel).ThenBy(gear => gear.cost).Select(gear => gear.id),
            all.Select(gear => gear.id));
        Assert.Empty(Game.GearM.CreateGearList(null, []));
        Assert.All(Game.GearM.CreateGearList([E.GearTypes.Armor], [1]),
            gear => Assert.Equal((E.GearTypes.Armor, 1), (gear.gearType, gear.costType)));
    }
}
