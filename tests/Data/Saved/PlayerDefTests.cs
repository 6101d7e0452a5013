using Tormalyn;

namespace Tests.Data;

public class PlayerDefTests : TestBase
{
    [Fact]
    public void Lists_grow_and_keep_what_they_hold()
    {
        var hero = new PlayerDef();
        hero.optionToggles = [true];
        hero.statsOverall = null!;
        hero.metricTrackers = [.. Enumerable.Range(1, 20)];
        hero.MapInfo = null!;

        hero.InitAll();

        Assert.Equal([true, false, false, false, false, false], hero.optionToggles);
        Assert.Equal(new float[17], hero.statsOverall);
        Assert.Equal(20, hero.metricTrackers.Count);
        Assert.Equal(NodeId.VellsHouse, hero.MapInfo.curNode);
    }

    [Fact]
    public void A_hero_from_an_older_build_knows_the_new_rows()
    {
        var hero = new PlayerDef { ownedGear = [.. new bool[200]], specialUnlocks = [1] };
        hero.curGear[3] = new GearDef { id = 99 };
        hero.curGear[4] = new GearDef { id = 9999 };

        hero.InitAll();

        Assert.Equal([0, 36, 50], Enumerable.Range(0, 225).Where(id => hero.ownedGear[id]));
        Assert.Equal([1, .. Enumerable.Repeat(-1, 22)], hero.specialUnlocks);
        Assert.Same(Game.Data.gear.gearData[GearId.CrackedOrb], hero.curGear[3]);
        Assert.Null(hero.curGear[4]);
    }

    [Fact]
    public void A_load_keeps_packs_that_were_taken_and_drops_the_old_quest()
    {
        var hero = new PlayerDef { curQuest = new QuestDef(), lastCrusadeTimeStamp = "" };
        hero.purhchasedBundles[1] = 1;

        hero.InitAll();

        Assert.Equal([0, 1, 0], hero.purhchasedBundles);
        Assert.Null(hero.curQuest);
        Assert.Equal("1/1/2000 12:00:00 PM", hero.lastCrusadeTimeStamp);
    }

    [Fact]
    public void Slots_for_chests_and_runes_are_only_made_once()
    {
        var hero = new PlayerDef { lootChests = [null], runesSlotsUnlocked = [1] };
        hero.InitAll();
        Assert.Equal((1, 1), (hero.lootChests.Count, hero.runesSlotsUnlocked.Count));

        var fresh = new PlayerDef();
        Assert.Equal([-1, -1, -1, -1], fresh.runesSlotsUnlocked);
        Assert.Equal((3, 4, 8), (fresh.lootChests.Count, fresh.equippedRunes.Count, fresh.curBuffs.Count));
    }
}
