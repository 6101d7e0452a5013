/*
 * Gives each use item a fixed number, so that code can name the item while a saved game holds only
 * the integer. The class has no behaviour and no state.
 */
namespace Tormalyn;

/// <summary>The ids in <see cref="UseItemData"/>. They are stored in saved games and must not change.</summary>
public static class ItemId
{
    /// <summary>
    /// The numbers run from 0 to 76 without a gap, so the next free one is 77. Giving a new item a
    /// number from the middle would make an older save point to a different item. Being constants,
    /// they are copied into the code that uses them, so an assembly built against this class must
    /// be rebuilt after a change.
    /// </summary>
    public const int
        HPPotion = 0, WarriorsDrink = 1, ManaPot = 2, MagesJuice = 3, Elixir = 4, GrindStone = 5, ArmorPolish = 6,
        NRGDrink = 7, SmokeBomb = 8, CloverCookie = 9, Hourglass = 10, StarChunk = 11, TastyBait = 12,
        MagicAccordian = 13, HolyGel = 14, FunkyMushroom = 15, Antidote = 16, HPVial = 17, ManaVial = 18, Shuriken = 19,
        Bomb = 20, SkillPointPot = 21, MagicalApple = 22, MegaBomb = 23, DoomSkull = 24, Snowball = 25, PetTreat = 26,
        KnightsDraught = 27, WarlocksTonic = 28, HolyBomb = 29, Latte = 30, MagicMissileScroll = 31, BarrierScroll = 32,
        MagicTicket = 33, ThrowingAxes = 34, RecoverScroll = 35, FireballScroll = 36, ColossusPotion = 37,
        PoisonAmpule = 38, ChargedRelic = 39, Megalixir = 40, LightningScroll = 41, EnchantScroll = 42,
        GourmetPetTreat = 43, BombBrigade = 44, KnightsSoulShard = 45, ChanceScroll = 46, LuckyCharm = 47,
        DaggerFan = 48, ApprenticesBow = 49, BasicSlingshot = 50, WoodenBoomerang = 51, RulebreakersCharm = 52,
        EnchantedTorch = 53, QuicksilverShard = 54, GoodLuckSerum = 55, ShadowSolution = 56, FightersRemedy = 57,
        HerosBow = 58, HerosSlingshot = 59, HerosBoomerang = 60, WaterSkin = 61, WaterOfLife = 62, SunStone = 63,
        FlameStaff = 64, HerosFlameStaff = 65, GemOfXP = 66, SacredChime = 67, HerosSacredChime = 68, SacredCharm = 69,
        OrnamentBomb = 70, BottleONog = 71, EpicGemOfXP = 72, LegendaryGemOfXP = 73, SpiritStone = 74, WindRod = 75,
        HerosWindRod = 76;
}
