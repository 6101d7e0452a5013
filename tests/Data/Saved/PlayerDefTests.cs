/*
 * Checks how InitAll brings a loaded hero up to date with the current tables. Each test builds a
 * hero as an old save might contain him, with lists that are short or missing, calls InitAll and
 * compares the result. Some lists are extended, some must keep their length, and a new hero has
 * his full slots without the call.
 */
using Tormalyn;

namespace Tests.Data;

public class PlayerDefTests : TestBase
{
    [Fact]
    public void Loading_a_hero_extends_short_lists_and_keeps_their_values()
    {
        // Covers a short list, a missing one, one with 20 values that must not be cut, and a
        // missing object.
        var hero = new PlayerDef
        {
            optionToggles = [true],
            statsOverall = null!,
            metricTrackers = [.. Enumerable.Range(1, 20)],
            MapInfo = null!,
        };

        hero.InitAll();

        Assert.Equal([true, false, false, false, false, false], hero.optionToggles);
        Assert.Equal(new float[17], hero.statsOverall);
        Assert.Equal(20, hero.metricTrackers.Count);
        Assert.Equal(NodeId.VellsHouse, hero.MapInfo.curNode);
    }

    [Fact]
    public void Hero_from_an_older_version_gets_entries_for_new_gear_and_unlocks()
    {
        // The hero owns nothing in these 200 entries, not even the starting gear, so InitAll has
        // to set those three as well as add the 25 missing entries.
        var hero = new PlayerDef { ownedGear = [.. new bool[200]], specialUnlocks = [1] };
        hero.curGear[3] = new GearDef { id = 99 };
        hero.curGear[4] = new GearDef { id = 9999 };

        hero.InitAll();

        // The gear table has 225 rows, and every hero owns the three pieces of starting gear.
        int[] ownedIds = [.. Enumerable.Range(0, 225).Where(id => hero.ownedGear[id])];
        Assert.Equal([0, 36, 50], ownedIds);

        // There are 23 unlocks. New ones start with -1, which means locked.
        Assert.Equal([1, .. Enumerable.Repeat(-1, 22)], hero.specialUnlocks);

        // The loaded gear is replaced by the row with the same id, so the hero uses the values of
        // the table and not those he was saved with. No row has the id 9999, so that slot becomes
        // empty.
        Assert.Same(Game.Data.gear.gearData[GearId.CrackedOrb], hero.curGear[3]);
        Assert.Null(hero.curGear[4]);
    }

    [Fact]
    public void Loading_a_hero_keeps_his_purchased_bundles_and_removes_his_old_quest()
    {
        var hero = new PlayerDef { curQuest = new QuestDef(), lastCrusadeTimeStamp = "" };
        hero.purhchasedBundles[1] = 1;

        hero.InitAll();

        Assert.Equal([0, 1, 0], hero.purhchasedBundles);
        Assert.Null(hero.curQuest);
        Assert.Equal("1/1/2000 12:00:00 PM", hero.lastCrusadeTimeStamp);
    }

    [Fact]
    public void Loading_a_hero_adds_no_chest_or_rune_slots()
    {
        // One entry each, fewer than the 3 chests and 4 rune slots of a new hero. InitAll must not
        // fill these up like the lists in the tests above.
        var loadedHero = new PlayerDef { lootChests = [null], runesSlotsUnlocked = [1] };
        loadedHero.InitAll();
        Assert.Single(loadedHero.lootChests);
        Assert.Single(loadedHero.runesSlotsUnlocked);

        var newHero = new PlayerDef();
        Assert.Equal([-1, -1, -1, -1], newHero.runesSlotsUnlocked);
        Assert.Equal(3, newHero.lootChests.Count);
        Assert.Equal(4, newHero.equippedRunes.Count);
        Assert.Equal(8, newHero.curBuffs.Count);
    }
}
