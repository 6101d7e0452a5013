using Tormalyn;

namespace Tests.Progression;

public class InventoryTests : GameTestBase
{
    [Theory]
    [InlineData(Rarity.Basic, 0)]
    [InlineData(Rarity.Magic, 1)]
    [InlineData(Rarity.Rare, 2)]
    public void Any_gear_can_be_made_with_the_gifts_of_its_rarity(Rarity rarity, int gifts)
    {
        foreach (var gear in Game.Data.gear.gearData)
        {
            var item = Inventory.GenerateGearOfLevel(10, rarity, gear.gearType, gear.id);
            Assert.Same(gear, Inventory.GetItemDef([item], 0));
            Assert.Equal(gifts, item.specialAttribs.Count);
            Assert.Contains(gear.name, item.name);
            Assert.Equal(gifts == 0, item.name == gear.name);
            Assert.All(gear.attribsD.Keys,
                attrib => Assert.True(float.IsFinite(Inventory.FinalAttrib(attrib, item, gear))));
        }
    }

    [Theory]
    [InlineData(1, 1, 4)]
    [InlineData(50, 47, 53)]
    [InlineData(99, 96, 100)]
    [InlineData(150, 100, 100)]
    public void Things_of_chance_suit_the_heros_level(int level, int lowest, int highest)
    {
        Game.CurPlayer.level = level;
        InvItem[] made = [.. Enumerable.Range(0, 300).Select(_ => Inventory.GenRandItem(3))];
        Assert.Equal((lowest, highest), (made.Min(item => item.level), made.Max(item => item.level)));
        Assert.Equal(3, made.DistinctBy(item => item.type).Count());
    }
}
