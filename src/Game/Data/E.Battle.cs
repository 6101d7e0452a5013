namespace Tormalyn;

/// <summary>
/// Enums for enemies and other objects in a run. The values of enemies, obstacles and pickups are ids in
/// <see cref="BattleObjectData"/>.
/// </summary>
public static partial class E
{
    public enum SpawnTypes { None, Enemy, Item, Event }

    public enum Enemies
    {
        None = -1, Shroom = 2, GoblinKnight, Snake, Goblin, Ghost, Spider, Thief, DarkElves, Bat, MudGolem, Ooze,
        Scorpion, Skeleton, Skulls, Wizards, Ogre, DarkKnight, Dragon, BabyBat = 40, RedOoze, GoldOoze, GoblinKing = 54,
        RedGoblin, AcidBat, BabyBat2, BlackWidow, MagmaGolem, SkeletonKnight, IceSkulls, Rat, FlyingEye, Mummy,
        Werewolf, Cyclops, MermanWarrior, MermanKnight, Anubis = 75, JackalWarrior, ScarabBeetle, PharaohsGhost,
        DesertScorpion, IceChunk = 84, AbominableSnowman, IceOgre, EskimoThief, Alligator = 91, PoisonToad, DarkJester,
        Acolyte = 95, GoblinGhost, InfernalKnight, ShadowCrawler, Satyr = 100, Wyvern, Harpy, Direwolf, SpiritWolf,
        SpiritBear, SpiritBird, GhostDiver = 109, GhostRunt, GhostRat,
    }

    public enum Boss
    {
        None = -1, GoblinKing = 20, MoBat, OozeQueen, SwampMonster, DemonKnight, Lich, Wraith = 99, RockDragon = 107,
        GhostCaptain,
    }

    public enum RareEnemies
    {
        None = -1, GoldenPigeon = 26, WereRabbit, WhiteSasquatch, MutantFrog, FlyingBooks, DemonCherub = 39,
    }

    /// <summary>Obstacles that the hero must break.</summary>
    public enum StaticEnemies
    {
        None = -1, Stump, Bush, Gem = 43, DarkBush, Rock, Barrier, Weed, Vines, BeigePot, ArmorSuit, Bones, PurplePot,
        MetalGate = 69, Chain, SpiderWeb, Urn, LongPipe, Chain2, Pyramid = 80, Grass, DesertUrn, IceRock = 88, IceBones,
        IceBlock, CemeteryRock = 94,
    }

    /// <summary>
    /// Pickups. The last two values are used only in the wave lists of dungeons: a pause, and the end of a level.
    /// </summary>
    public enum Misc
    {
        None = -1, GoldPouch = 31, GoldBag, XPPouch, XPBag, BronzeChest, SilverChest, GoldChest, EpicChest,
        ItemPouch = 53, buffer = 9999, Levelend = 99999,
    }

    public enum WaveType { None = -1, Enemy, StaticEnemy, Boss, Misc }

    /// <summary>Effects that an attack can have in addition to its damage. <see cref="MBurn"/> burns mana.</summary>
    public enum DamageAbilities { MBurn, Poison, Stun, Blind, Steal, Slow, Gooed, Burn, Frost, NONE }

    public enum StatusEffects { Slow, Poison, Burn, Frost, None }

    /// <summary>The rewards that a pickup can contain.</summary>
    public enum CollectItemTypes { Gold, XP, Item, HP, MP, EpicCoins, PetOrb, LootChestTier1, LootChestTier2 }

    public enum Weakness { Physical, PhysicalSlash, Magical }

    public enum DeathColors { Green, Red }
}
