/*
 * Drops pickups near the hero or far from him, lets the game run, and checks what he receives and
 * which objects are still active. The tests read the hero's state before the drop and compare it
 * afterwards, since only the difference matters. A gold bag goes through the enemy code instead,
 * so it is spawned as an enemy and counted as a kill.
 */
using Tormalyn;

namespace Tests.Enemies;

public class PickupTests : EnemyTestBase
{
    [Fact]
    public void Pickup_flies_to_the_hero_when_near_and_is_lost_when_it_leaves_the_screen()
    {
        // One pickup lies 1 unit ahead and the other 9, so within three seconds only the first is
        // near enough to be drawn in.
        var near = DropItem(new(1, 1, 0));
        var far = DropItem(new(1, 9, 0));
        RunSeconds(3);
        Assert.False(near.Object.IsActive);
        Assert.True(far.Object.IsActive);

        // The magnet is off so that the walking hero cannot attract the far pickup. It must become
        // inactive by leaving the screen.
        Hero.itemMagnetOn = false;
        Hero.Controller.IsStopped = false;
        RunSeconds(14);
        Assert.False(far.Object.IsActive);
    }

    [Theory]
    [InlineData(E.CollectItemTypes.Gold)]
    [InlineData(E.CollectItemTypes.XP)]
    [InlineData(E.CollectItemTypes.Item)]
    [InlineData(E.CollectItemTypes.HP)]
    [InlineData(E.CollectItemTypes.MP)]
    [InlineData(E.CollectItemTypes.EpicCoins)]
    [InlineData(E.CollectItemTypes.PetOrb)]
    public void Collected_pickup_gives_the_hero_what_it_contains(E.CollectItemTypes type)
    {
        // Raises the mana limit and lowers both pools to 5, which leaves room for a gain of 2.
        SetAttrib(E.Attribs.MaxMana, 100);
        Hero.stamina = 5;
        Hero.magic = 5;
        float amountBefore = GetAmount();
        DropItem(new(1, 1, 0), type);
        RunSeconds(3);

        // The value of each pickup is 2. This is the id of a single item, or the amount of anything else.
        Assert.Equal(type == E.CollectItemTypes.Item ? 1 : 2, GetAmount() - amountBefore);

        // An item pickup uses its value as an id, so slot 2 is read and grows by 1. The other
        // types add the value itself.
        float GetAmount() => type switch
        {
            E.CollectItemTypes.Gold => Hero.gold,
            E.CollectItemTypes.XP => Hero.xp,
            E.CollectItemTypes.Item => PlayerManager.CurPlayer.ownedUseItems[2],
            E.CollectItemTypes.HP => Hero.stamina,
            E.CollectItemTypes.MP => Hero.magic,
            E.CollectItemTypes.EpicCoins => Hero.currencyEpicCoins,
            E.CollectItemTypes.PetOrb => PlayerManager.CurPlayer.PetInfo.PetOrbs,
            _ => throw new ArgumentException($"{type}"),
        };
    }

    [Theory]
    [InlineData(E.CollectItemTypes.HP, 10)]
    [InlineData(E.CollectItemTypes.Item, 2)]
    public void Upgraded_pickup_gives_five_times_the_amount_unless_it_contains_an_item(
        E.CollectItemTypes type, float expectedValue)
    {
        var item = DropItem(new(0, 9, 0), type, upgradeChance: 100);
        // A chance of 100 makes the upgrade certain. HP goes from 2 to 2 * 5 = 10, but an item
        // keeps 2, because multiplying an id would select another item.
        Assert.Equal(expectedValue, item.collectItemDef.value);
        // Exactly one of the first nine sprites may be active, and its index is the number of the
        // type.
        Assert.Equal([(int)type], Enumerable.Range(0, 9).Where(i => item.sprites[i]!.Object.IsActive));
    }

    [Fact]
    public void Hero_collects_a_gold_bag_by_touching_it_but_it_does_not_count_toward_a_combo()
    {
        int kills = Hero.enemyKills;
        int combo = Hero.comboCur;
        var goldBag = SpawnEnemy(CopyDefinition((int)E.Misc.GoldBag), y: 1);
        RunFrames(2);
        Assert.False(goldBag.Object.IsActive);
        Assert.Equal(kills + 1, Hero.enemyKills);
        Assert.Equal(combo, Hero.comboCur);
    }

    /// <summary>Drops a pickup with a value of 2.</summary>
    static CollectItem DropItem(
        Vector3 position, E.CollectItemTypes type = E.CollectItemTypes.Gold, int upgradeChance = 0)
    {
        var item = Game.GetGeneric<CollectItem>("CollectItem", position, Quaternion.Identity)!;
        item.SetValue(new(type, 2, upgradeChance));
        return item;
    }
}
