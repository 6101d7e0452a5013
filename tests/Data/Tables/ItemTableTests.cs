/*
 * Checks that the rows of the item-like tables sit at the index equal to their id, and pins down
 * data derived from them, such as sort orders, perk values and a charm's description. Each test
 * creates the tables it needs, so the class itself holds no state and the tests can run in any
 * order. The expected counts and id lists are literals, so adding, removing or re-sorting rows
 * means updating them here.
 */
using Tormalyn;
using static Tormalyn.E;

namespace Tests.Data;

public class ItemTableTests
{
    [Fact]
    public void Ids_are_the_indexes_of_the_rows()
    {
        AssertIdsAreIndexes(new SkillData().skillData.Select(row => row.id), 85);
        AssertIdsAreIndexes(new SpellData().spellData.Select(row => row.id), 18);
        AssertIdsAreIndexes(new UseItemData().useItemData.Select(row => row.id), 77);
        AssertIdsAreIndexes(new KeyItemData().keyItemData.Select(row => row.id), 26);
        AssertIdsAreIndexes(new PetData().petData.Select(row => row.id), 5);
        AssertIdsAreIndexes(new PetCharmData().petCharmData.Select(row => row.id), 25);
        AssertIdsAreIndexes(new PerkData().data.Select(row => row.id), 25);
        AssertIdsAreIndexes(new BonusData().bonusData.Select(row => row.id), 3);
        AssertIdsAreIndexes(new StoreItemData().storeItemData.Select(row => row.id), 36);

        // Compares length and order, so with a count of 5 the ids must be exactly 0, 1, 2, 3, 4. A
        // swapped, duplicate, missing or extra row fails.
        static void AssertIdsAreIndexes(IEnumerable<int> ids, int count) =>
            Assert.Equal(Enumerable.Range(0, count), ids);
    }

    [Fact]
    public void Every_attribute_except_EnvironmentDamage_has_a_description()
    {
        var attributes = new AttributeData();
        Assert.Equal(145, attributes.attributeData.Length);
        Assert.Null(attributes.attributeData[(int)Attribs.EnvironmentDamage]);

        // The omitted 131 must be the value of EnvironmentDamage. Otherwise that attribute would
        // be in the sorted list, and the Same check below would compare its row with null.
        var describedIds = Enumerable.Range(0, 145).Where(id => id != 131);
        Assert.Equal(describedIds, attributes.sortedAttribs.Select(row => (int)row.attrib));
        Assert.All(attributes.sortedAttribs, row => Assert.Same(row, attributes.attributeData[(int)row.attrib]));

        // A description explains the name, so it is longer.
        var shownAttributes = attributes.sortedAttribs.Where(row => row.showInAttributes);
        Assert.All(shownAttributes, row => Assert.True(row.desc.Length > row.name.Length, row.name));
    }

    /// <summary>Rows with equal sort values keep the order of their ids.</summary>
    [Fact]
    public void Skills_spells_and_items_are_shown_in_the_expected_order()
    {
        int[] skills = [.. new SkillData().sortedList.Select(row => row.id)];
        // The list leaves out 5 of the 85 skills.
        Assert.Equal(80, skills.Length);
        Assert.Equal([0, 10, 1, 11], skills[..4]);
        Assert.Equal([82, 83, 84], skills[^3..]);

        int[] spells = [.. new SpellData().allSpells.Select(row => row.id)];
        Assert.Equal([0, 1, 2, 10, 3, 4, 5, 6, 7, 8, 9, 11, 13, 14, 15, 16, 12, 17], spells);

        int[] items = [.. new UseItemData().sortedItems.Select(row => row.id)];
        Assert.Equal(56, items.Length);
        Assert.Equal([66, 72, 73, 17, 0], items[..5]);
        Assert.Equal([24, 29, 21], items[^3..]);

        int[] keyItems = [.. new KeyItemData().keyItemsSorted.Select(row => row.id)];
        int[] expectedKeyItems =
            [14, 20, 9, 11, 23, 24, 25, 17, 1, 21, 22, 7, 8, 0, 2, 3, 6, 12, 13, 15, 16, 18, 19, 4, 5, 10];
        Assert.Equal(expectedKeyItems, keyItems);
    }

    [Fact]
    public void Prerequisites_are_available_by_the_level_of_the_skill()
    {
        var skills = new SkillData().skillData;
        foreach (var skill in skills)
        {
            // A skill without prerequisites needs an empty array, because Assert.All throws on
            // null. A prerequisite with the same required level as the skill is accepted.
            Assert.All(skill.skillsReq, CanBeLearnedInTime);

            void CanBeLearnedInTime(int id) => Assert.True(
                skills[id].enabled && skills[id].reqLevel <= skill.reqLevel,
                $"{skill.name} requires {skills[id].name}, which can't be learned at level {skill.reqLevel}");
        }
    }

    [Fact]
    public void Each_charm_belongs_to_exactly_one_pet_and_its_description_states_its_bonus()
    {
        var charms = new PetCharmData().petCharmData;
        // Joins the charms of all pets. A charm with two pets would appear twice and one without a
        // pet would leave a gap, so both fail.
        Assert.Equal(Enumerable.Range(0, 25), new PetData().petData.SelectMany(pet => pet.charmIds).Order());
        Assert.Equal("Adds [4CFF4C]Max HP +25[-].", charms[13].desc);
        Assert.Equal(25, charms[13].values[0]);
    }

    [Fact]
    public void Perk_values_grow_by_the_same_amount_at_each_level()
    {
        var perks = new PerkData().data;
        Assert.Equal(40, perks[0].MaxLevel);
        // The first index selects the value and the second the level: 200 at level 40 means 5 per
        // level when growing evenly from 0.
        Assert.Equal(200, perks[0].values[0, 40]);

        // This comparison has no tolerance, so a different rounding in the calculation can make it
        // fail.
        Assert.Equal(0.07f, perks[10].values[0, 7]);

        Assert.Equal(1, perks[18].MaxLevel);
        Assert.Equal(10, perks[18].values[0, 1]);
        Assert.Equal(1, perks[18].values[1, 1]);
    }
}
