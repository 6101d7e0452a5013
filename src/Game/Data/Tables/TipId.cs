namespace Tormalyn;

/// <summary>The ids in <see cref="TipData"/>. They are stored in saved games and must not change.</summary>
public static class TipId
{
    public const int
        GearShop = 0, ItemShop = 1, MagicShop = 2, Quests = 3, LevelUp = 4, HeroMode = 5, EpicShop = 6, Pets = 7,
        KeyItems = 8, Bonuses = 9, GladiatorsGift = 10, SorcerorsSurplus = 11, WanderersWealth = 12, WorldMapFound = 13,
        WorldMap = 14, MasterMode = 15, LegendLevels = 16, LegendaryGear = 17;
}
