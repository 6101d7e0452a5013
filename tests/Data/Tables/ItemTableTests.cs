using Tormalyn;
using static Tormalyn.E;

namespace Tests.Data;

public class ItemTableTests
{
    static void HasIdsInOrder(IEnumerable<int> ids, int count) => Assert.Equal(Enumerable.Range(0, count), ids);

    [Fact]
    public void Rows_are_found_by_id()
    {
        HasIdsInOrder(new SkillData().skillData.Select(row => row.id), 85);
        HasIdsInOrder(new SpellData().spellData.Select(row => row.id), 18);
        HasIdsInOrder(new UseItemData().useItemData.Select(row => row.id), 77);
        HasIdsInOrder(new KeyItemData().keyItemData.Select(row => row.id), 26);
        HasIdsInOrder(new PetData().petData.Select(row => row.id), 5);
        HasIdsInOrder(new PetCharmData().petCharmData.Select(row => row.id), 25);
        HasIdsInOrder(new PerkData().data.Select(row => row.id), 25);
        HasIdsInOrder(new BonusData().bonusData.Select(row => row.id), 3);
        HasIdsInOrder(new StoreItemData().storeItemData.Select(row => row.id), 36);
    }

    [Fact]
    public void Every_attribute_but_one_can_be_told()
    {
        var attributes = new AttributeData();
        Assert.Equal(145, attributes.attributeData.Length);
        Assert.Null(attributes.attributeData[(int)Attribs.EnvironmentDamage]);
        Assert.Equal(Enumerable.Range(0, 145).Where(id => id != 131), attributes.sortedAttribs.Select(row => (int)row.attrib));
        Assert.All(attributes.sortedAttribs, row => Assert.Same(row, attributes.attributeData[(int)row.attrib]));
    }

    /// <summary>Equals keep the order of their ids.</summary>
    [Fact]
    public void Lists_are_in_the_order_that_players_see()
    {
        int[] skills = [.. new SkillData().sortedList.Select(row => row.id)];
        Assert.Equal(80, skills.Length);
        Assert.Equal([0, 10, 1, 11], skills[..4]);
        Assert.Equal([82, 83, 84], skills[^3..]);

        Assert.Equal([0, 1, 2, 10, 3, 4, 5, 6, 7, 8, 9, 11, 13, 14, 15, 16, 12, 17], new SpellData().allSpells.Select(row => row.id));

        int[] items = [.. new UseItemData().sortedItems.Select(row => row.id)];
        Assert.Equal(56, items.Length);
        Assert.Equal([66, 72, 73, 17, 0], items[..5]);
        Assert.Equal([24, 29, 21], items[^3..]);

        Assert.Equal([14, 20, 9, 11, 23, 24, 25, 17, 1, 21, 22, 7, 8, 0, 2, 3, 6, 12, 13, 15, 16, 18, 19, 4, 5, 10], new KeyItemData().keyItemsSorted.Select(row => row.id));
    }

    [Fact]
    public void Skills_lead_somewhere()
    {
        var skills = new SkillData().skillData;
        foreach (var skill in skills)
            Assert.All(skill.skillsReq, id => Assert.True(skills[id].enabled && skills[id].reqLevel <= skill.reqLevel, $"{skill.name} cannot be reached at its level"));
    }

    [Fact]
    public void Pets_and_their_charms_belong_together()
    {
        var charms = new PetCharmData().petCharmData;
        Assert.Equal(Enumerable.Range(0, 25), new PetData().petData.SelectMany(pet => pet.charmIds).Order());
        Assert.Equal("Adds [4CFF4C]Max HP +25[-].", charms[13].desc);
        Assert.Equal(25, charms[13].values[0]);
    }

    [Fact]
    public void Perks_grow_by_even_steps()
    {
        var perks = new PerkData().data;
        Assert.Equal((40, 200), (perks[0].MaxLevel, perks[0].values[0, 40]));
        Assert.Equal(0.07f, perks[10].values[0, 7]);
        Assert.Equal((1, 10, 1), (perks[18].MaxLevel, perks[18].values[0, 1], perks[18].values[1, 1]));
    }
}
