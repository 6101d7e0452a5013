using Tormalyn;

namespace Tests.Enemies;

public class PickupTests : EnemyTestBase
{
    static CollectItem Drop(Vector3 place, E.CollectItemTypes type = E.CollectItemTypes.Gold, int upgrade = 0)
    {
        var item = Game.GetGeneric<CollectItem>("CollectItem", place, Quaternion.Identity)!;
        item.SetValue(new(type, 2, upgrade));
        return item;
    }

    [Fact]
    public void What_lies_near_flies_to_the_hero_and_what_lies_far_is_lost()
    {
        var near = Drop(new(1, 1, 0));
        var far = Drop(new(1, 9, 0));
        RunSeconds(3);
        Assert.False(near.Object.IsActive);
        Assert.True(far.Object.IsActive);
        Hero.itemMagnetOn = false;
        Hero.Controller.IsStopped = false;
        RunSeconds(14);
        Assert.False(far.Object.IsActive);
    }

    [Theory]
    [InlineData(E.CollectItemTypes.HP, 10)]
    [InlineData(E.CollectItemTypes.Item, 2)]
    public void With_luck_it_is_a_better_one_but_never_another_item(E.CollectItemTypes type, float value)
    {
        var item = Drop(new(0, 9, 0), type, 100);
        Assert.Equal(value, item.collectItemDef.value);
        Assert.Equal([(int)type], Enumerable.Range(0, 9).Where(i => item.sprites[i]!.Object.IsActive));
    }

    [Fact]
    public void A_chest_on_the_road_is_found_by_walking_into_it()
    {
        int kills = Hero.enemyKills, combo = Hero.comboCur;
        var chest = SpawnEnemy(CopyDefinition((int)E.Misc.GoldBag), y: 1);
        RunFrames(2);
        Assert.False(chest.Object.IsActive);
        Assert.Equal(kills + 1, Hero.enemyKills);
        Assert.Equal(combo, Hero.comboCur);
    }
}
