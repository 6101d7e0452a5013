using Tormalyn;

namespace Tests.Hero;

public class ItemTests : HeroStage
{
    static readonly UseItemDef[] items = Game.Data.useItems.useItemData;

    public ItemTests()
    {
        Set(E.Attribs.MaxMana, 1000);
        (Vell.stamina, Vell.magic) = (500, 400);
    }

    static void Use(int id)
    {
        Saved.ownedUseItems[id] = 2;
        Game.UseItemM.UseItem(id, false, false);
    }

    [Theory]
    //          item health mana
    [InlineData(0,  25,  0)]
    [InlineData(1,  100, 0)]
    [InlineData(17, 10,  0)]
    [InlineData(27, 200, 0)]
    [InlineData(2,  0,   25)]
    [InlineData(3,  0,   50)]
    [InlineData(18, 0,   10)]
    [InlineData(28, 0,   100)]
    [InlineData(4,  100, 100)]
    [InlineData(30, 50,  50)]
    [InlineData(40, 250, 250)]
    [InlineData(71, 100, 100)]
    [InlineData(22, 0,   200)]
    public void What_a_drink_gives(int id, float health, float mana)
    {
        Use(id);
        Assert.Equal((500 + health, 400 + mana), (Vell.stamina, Vell.magic));
        Assert.Equal(1, Saved.ownedUseItems[id]);
    }

    [Theory]
    //          item attribute              gains   seconds
    [InlineData(5,  E.Attribs.Damage,        25,     10)]
    [InlineData(6,  E.Attribs.Defense,       25,     10)]
    [InlineData(9,  E.Attribs.Luck,          10,     10)]
    [InlineData(14, E.Attribs.Invincibility, 1,      5)]
    [InlineData(8,  E.Attribs.Dodge,         10,     10)]
    [InlineData(7,  E.Attribs.MoveSpeedMax,  2,      10)]
    [InlineData(37, E.Attribs.PlayerScale,   1,      10)]
    [InlineData(38, E.Attribs.PoisonDamage,  15,     10)]
    public void What_a_charm_lends_it_takes_back(int id, E.Attribs attrib, float gain, float seconds)
    {
        if (attrib is E.Attribs.Damage or E.Attribs.Defense) Set(attrib, 100);
        float before = Vell.GetAttribValue(attrib);
        Use(id);
        Assert.Equal(before + gain, Vell.GetAttribValue(attrib), 0.01f);
        Seconds(seconds - 0.5f);
        Assert.Equal(before + gain, Vell.GetAttribValue(attrib), 0.01f);
        Seconds(1);
        Assert.Equal(before, Vell.GetAttribValue(attrib), 0.01f);
    }

    [Theory]
    //          item least   most    reaches
    [InlineData(19, 500,     1000,   1)]       // Shuriken
    [InlineData(20, 100,     1200,   1)]       // Bomb
    [InlineData(23, 500,     6000,   4)]       // Mega Bomb
    [InlineData(29, 5000,    60000,  4)]       // Holy Bomb
    [InlineData(70, 250,     3000,   1)]       // Ornament Bomb
    [InlineData(24, 2500,    90000,  3)]       // Doom Skull
    [InlineData(25, 50,      200,    1)]       // Snowball
    [InlineData(11, 2000,    90000,  4)]       // Star Chunk
    [InlineData(34, 750,     27000,  1)]       // Throwing Axes
    [InlineData(39, 6250,    60000,  4)]       // Charged Relic
    [InlineData(44, 1000,    120000, 5)]       // Bomb Brigade
    [InlineData(48, 300,     10000,  2)]       // Dagger Fan
    [InlineData(49, 300,     1200,   1)]       // Apprentice's Bow
    [InlineData(58, 500,     3500,   1)]       // Hero's Bow
    [InlineData(50, 100,     150,    1)]       // Basic Slingshot
    [InlineData(59, 100,     450,    1)]       // Hero's Slingshot
    [InlineData(51, 500,     8000,   2)]       // Wooden Boomerang
    [InlineData(60, 900,     15000,  2)]       // Hero's Boomerang
    [InlineData(64, 500,     42000,  2)]       // Flame Staff
    [InlineData(65, 900,     110000, 2)]       // Hero's Flame Staff
    [InlineData(67, 750,     1050,   1)]       // Sacred Chime
    [InlineData(68, 2700,    3900,   2)]       // Hero's Sacred Chime
    [InlineData(75, 5,       120,    1)]       // Wind Rod
    [InlineData(76, 20,      600,    2)]       // Hero's Wind Rod
    public void What_a_weapon_does_to_a_crowd(int id, float least, float most, int reached)
    {
        var crowd = new Crowd();
        Use(id);
        Seconds(8);
        Assert.InRange(crowd.Damage, least, most);
        Assert.True(crowd.Reached >= reached, $"{items[id].name} has reached {crowd.Reached}");
        Assert.DoesNotContain(Game.GenericsParent.Transform.Children, thing => thing.Object.IsActive && thing.Object.Get<ThrownItem>() is not null);
    }
}
