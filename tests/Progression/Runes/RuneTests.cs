/*
 * Checks rune values, stacking, equipping and the unlocking of slots. RuneManager works on the
 * current hero, so the tests prepare his inventory, statistics and key items, call it, and read
 * the slots back.
 */
using Tormalyn;
using static Tormalyn.RuneManager;

namespace Tests.Progression;

public class RuneTests : LootTestBase
{
    /// <summary>
    /// Uses the first common attribute of the definition, so the id must belong to a rune that has
    /// one.
    /// </summary>
    static RuneDef CreateRune(int id, RuneRarity rarity, int level, int count = 1) => new()
    {
        id = id,
        rarity = rarity,
        stackAmount = count,
        attribsApplied = [GetRuneDefOfId(id)!.attribsCommon!.Keys.First()],
        attribsAppliedLevel = [level],
    };

    [Fact]
    public void Runes_of_a_higher_level_or_rarity_have_higher_values()
    {
        foreach (var (rune, value, name) in new[]
        {
            (CreateRune(0, RuneRarity.Common, 1), 1f,    "Damage Rune +1"), (CreateRune(0, RuneRarity.Common, 10), 10,  "Damage Rune +10"),
            (CreateRune(5, RuneRarity.Epic, 3),   220,   "Health Rune +3"), (CreateRune(6, RuneRarity.Epic, 5),    95,  "Mana Rune +5"),
            (CreateRune(3, RuneRarity.Common, 9), 0.55f, "Critical Hit Damage +9"), (CreateRune(9, RuneRarity.Epic, 1), 12, "Air Stream Damage +1"),
        })
        {
            Assert.Equal(value, GetFinalAttrib(rune.attribsApplied![0], rune), 0.0001f);
            // An attribute that the rune doesn't carry gives 0.
            Assert.Equal((name, 0), (GetFinalName(rune), GetFinalAttrib(E.Attribs.Luck, rune)));
        }
    }

    [Fact]
    public void Equal_runes_share_a_stack_of_at_most_three()
    {
        for (int i = 0; i < 600; i++)
        {
            var stack = AddRuneToPlayerInventory(RuneRarity.Any);
            Assert.Contains(stack, InvSlots);
            Assert.Equal((lastRuneFound!.id, lastRuneFound.rarity, GetLevel(lastRuneFound)),
                (stack.id, stack.rarity, GetLevel(stack)));
        }
        Assert.All(InvSlots, stack => Assert.InRange(stack.stackAmount, 1, 3));
        Assert.Contains(InvSlots, stack => stack.stackAmount == 3);
        // A rune of the same kind, rarity and level has only one stack, so a full stack of three
        // doesn't spill over into a second.
        Assert.Equal(InvSlots.Count, InvSlots.DistinctBy(stack => (stack.id, stack.rarity, GetLevel(stack))).Count());
        Assert.Equal(InvSlots.OrderBy(stack => (stack.rarity, stack.id, GetLevel(stack))), InvSlots);
        Assert.All(InvSlots, stack => Assert.InRange(GetLevel(stack), 1, 10));
    }

    [Fact]
    public void Equipping_a_rune_removes_it_from_its_stack_in_the_inventory()
    {
        Hero.inventoryRunes = [CreateRune(0, RuneRarity.Common, 2, 2), CreateRune(5, RuneRarity.Common, 1)];
        // Both numbers are out of range and move to the nearest valid place: slot 7 becomes 3 and
        // stack -2 becomes 0. One rune of the two is taken.
        EquipRuneToSlot(7, -2);
        Assert.Equal((1, 1, 2), (EquipSlots[3]!.stackAmount, InvSlots[0].stackAmount, InvSlots.Count));
        // The rune in the slot goes back to the inventory. The new one was the last of its stack,
        // so that stack disappears and only rune 0 remains.
        EquipRuneToSlot(3, 1);
        Assert.Equal((5, 0), (EquipSlots[3]!.id, InvSlots.Single().id));
    }

    [Fact]
    public void Rune_slots_unlock_when_they_are_earned_and_the_first_one_comes_with_a_rune()
    {
        SetUnlockedRuneSlotStatus(0);
        // Here -1 means locked. An unlocked slot gets the status passed in, first 0 and later 1.
        Assert.Equal([-1, -1, -1, -1], EquipUnlockStatus);
        Game.KeyItemM.SetKeyItemStatus(KeyItemId.RuneTablet, 1);
        SetUnlockedRuneSlotStatus(1);
        Assert.Empty(InvSlots);
        Hero.statsOverall[(int)E.StatsOverall.TotalDistance] = 9999.5f;
        // The slot needs 10,000 meters, so 9999.5 leaves 0.5.
        Assert.Equal("Run [00FF00FF]0.5[-] more Meters to unlock this slot.", GetHowToUnlock(1));
        Hero.statsOverall[(int)E.StatsOverall.TotalDistance] = 10_000;
        Hero.achievementRewarded[AchievementId.TrueHero] = 1;
        // Repeated calls must not hand out the free rune again, so one stack is expected after
        // three of them.
        for (int i = 0; i < 3; i++) SetUnlockedRuneSlotStatus(0);
        Assert.Equal([0, 0, -1, 0], EquipUnlockStatus);
        Assert.Single(InvSlots);
        SetUnlockedRuneSlotStatus(1);
        Assert.Equal([1, 1, -1, 1], EquipUnlockStatus);
    }
}
