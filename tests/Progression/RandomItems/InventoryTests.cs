/*
 * Checks the gear and items that Inventory generates at random. One test builds gear from each
 * definition at a given rarity, the other draws many items for heroes of different levels.
 */
using Tormalyn;

namespace Tests.Progression;

public class InventoryTests : GameTestBase
{
    [Theory]
    [InlineData(Rarity.Basic, 0)]
    [InlineData(Rarity.Magic, 1)]
    [InlineData(Rarity.Rare, 2)]
    public void Rarer_random_gear_has_more_special_attributes(Rarity rarity, int specialCount)
    {
        foreach (var gear in Game.Data.gear.gearData)
        {
            var item = Inventory.GenerateGearOfLevel(10, rarity, gear.gearType, gear.id);
            Assert.Same(gear, Inventory.GetItemDef([item], 0));
            Assert.Equal(specialCount, item.specialAttribs.Count);
            Assert.Contains(gear.name, item.name);
            // Special attributes change the name: it still contains the plain name, but equals it
            // only when there are none.
            Assert.Equal(specialCount == 0, item.name == gear.name);
            Assert.All(gear.attribsD.Keys,
                attrib => Assert.True(float.IsFinite(Inventory.FinalAttrib(attrib, item, gear))));
        }
    }

    [Theory]
    [InlineData(1, 1, 4)]
    [InlineData(50, 47, 53)]
    [InlineData(99, 96, 100)]
    [InlineData(150, 100, 100)]
    public void Level_of_random_items_is_close_to_the_level_of_the_hero(int heroLevel, int minLevel, int maxLevel)
    {
        Game.CurPlayer.level = heroLevel;
        InvItem[] items = [.. Enumerable.Range(0, 300).Select(_ => Inventory.GenRandItem(3))];
        // Levels lie within three of the hero's, cut to 1 through 100, so a hero of level 150 gets
        // only 100. With 300 draws both ends are all but certain to appear.
        Assert.Equal((minLevel, maxLevel), (items.Min(item => item.level), items.Max(item => item.level)));
        Assert.Equal(3, items.DistinctBy(item => item.type).Count());
    }
}
