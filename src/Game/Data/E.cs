namespace Tormalyn;

/// <summary>
/// The enums that the whole game uses. Don't change their values, which are stored in saved games and dungeon files, or
/// their names, some of which are read from texts.
/// </summary>
public static partial class E
{
    /// <summary>The game modes. Events for <see cref="Any"/> can appear in all of them.</summary>
    public enum GameModes { Endless, Hero, Challenge, WorldMapBattle, Any, Minigame, DailyDungeon, Arena, Ultra }

    /// <summary>
    /// The state of a run. <see cref="Vell"/> means that the hero is running through waves of enemies.
    /// </summary>
    public enum LevelState { Inactive, Vell, Boss, ModeEnding, DailyDHub, Event }

    /// <summary>The types of nodes on the world map.</summary>
    public enum NodeType { Battle, Shop, Story, Gamemode, Challenge, Minigame, Endless, Dungeon }

    public enum Areas { Hills, Forest, Cavern, Marsh, Castle, Castle2 }

    /// <summary>The environments in which a level can take place.</summary>
    public enum LevelEnviro
    {
        GoblinHills, DarkForest, GloomCaverns, DeadlyMarsh, Castle, DarkCastle, Catacombs = 8, SunkenRuins, LavaTemple,
        DesertRuins, IceCavern, Cemetery, MountainPass, HighlandsBridge, GhostShip,
    }

    /// <summary>Seasonal events. The server's settings decide which one is active.</summary>
    public enum EventType { None, Christmas, Anniversary, Count }

    /// <summary>The rewards of an event during a run.</summary>
    public enum EventContents { Gold, XP, Gear, Spell, Item, KeyItem }

    /// <summary>Statistics about a hero's whole life. The names are sent to the server.</summary>
    public enum StatsOverall
    {
        BestGold, BestDistance, TotalGold, TotalDistance, TotalVellTime, DamageTaken, SpellsUsed, ItemsUsed,
        LoopsCompleted, FurthestLevel, MonsterKills, BossKills, HighestCombo, AreasCompleted, QuestsComplete, MaxLoops,
        PetActions,
    }

    /// <summary>The options that each hero has.</summary>
    public enum MoreOptions
    {
        AlwaysShowStory, ShowTutorial, ShowScreenFlash, ShowDebugInfo, HideDamageNumbers, HidePushNotifications, COUNT,
        END,
    }

    public enum Currency { Gold, Epic, Tickets, Orbs, Perks, XP, None }

    public enum Months
    {
        January = 1, Febuary, March, April, May, June, July, August, September, October, November, December,
    }

    public enum AdNetworks { First, Second, Third, Fourth, Any }

    /// <summary>The types of notifications that the device shows while the game is closed.</summary>
    public enum PNType
    {
        DailyDungeonTimeout, FutureSale, FuturePromo, NewDailyDungeon, NewFreeChest, NewPartyQuest, PartyQuestOver,
    }

    /// <summary>Colors for texts on buttons.</summary>
    public enum UIColors { Default, Blue, Red, Yellow, Teal, Purple }

    public enum Colors { DamageRed, HealGreen, ManaBlue, CautionYellow, Pink, Green, Red, DarkPurple, Brown, Grey }

    public enum MusicList
    {
        Intro, Menu, Victory, Death, Boss, Adv1, Adv2, Adv3, NewBoss, DarkCastle, LichBattle, Worldmap, Minigame,
    }

    public enum AnimatedSpriteType { Burst, Count }

    /// <summary>The popups. The name of a popup's template is "popup" and the name of the value.</summary>
    public enum PopupList
    {
        GearShop, Options, Skills, Pause, Items, Spells, Beastiary, Stats, Achievements, Confirmation, LevelUp,
        GoldShop, Attributes, Dialog, Quest, Credits, Info, MoreOptions, PetOrbShop, PetCharm, AllAttributes,
        NodeBattle, NodeChallenge, NodeEndless, Prize, NodeMinigame, NodeStory, TicketShop, ChallengeOver, ItemShop,
        NodeMerchant, Cheats, ConsolationPrize, Legend, News, LegendComplete, LegendBonus, PremiumShop,
        PurchaseComplete, SaleActive, Promo, DailyLogin, DailyPrize, DungeonMod, DungeonReward, DungeonMain,
        DungeonShop, DungeonLevSetDesc, DungeonFountain, BundleOffer, BundleInfo, Revive, RuneShop, RuneEquip, Birthday,
        MiniGames, PartyQuest, PartyPrize, HolidayShop, LootOpen, ZelkPrize, Squire, BoostIAP, BundleOfferII,
        BundlesOffer, VIP, GamePromo, Ranks,
    }

    public enum SoundList
    {
        None, Default, PlayerBlock, PlayerSwing, UIPurchase, UIClick, UINegative, PlayerDamage, PlayerDeath, UIHover,
        UIPlayButton, PlayerUseItem, PlayerUseSpell, UIEquip, EnemyDies, PlayerBluntHit, PlayerSharpHit, PlayerLevelUp,
        PlayerAttackCritical, EnemyDamage, PlayerResisted, PlayerChargeAttack, GoldPickup, PlayerHealed, PlayerMana,
        EnemyDeathBoney, EnemyDeath, EnemyDeathGooey, EnemyDeathSplooshy, AreaComplete, PlayerSpawned, UINewBest,
        UIAchievementComplete, Explosion, ItemAppeared, PlayerDodge, PlayerPickUpChest, PlayerPickUpPouch,
        PlayerPickUpXP, UIDialog, PlayerActionSuccess, PlayerBlockPressed, EnemyDodge, PlayerHitStaticObject,
        MagicDamage, PlayerSpellLightning, PlayerSpellAura, PlayerSpellRecover, PlayerSpellEnchant, PlayerSpellFireball,
        PlayerSpellMagicMissile, PlayerSpellFrostnova, LichLaugh, MGArcheryGameStart, MGArcheryGameOver,
        MGArcheryWallHit, MGArcheryArrowShoot, MGArcheryTargetHit, Cheer,
    }

    /// <summary>Events that are counted for the developers. The names are sent to the server.</summary>
    public enum MetricType
    {
        GameStartClassic, GameStartHero, GameStartStory, GameStartDailyDungeon, GameStartNew,
        DailyDungeonRefreshOpGiven, DailyDungeonRefreshGold, GameOverClassic, GameOverHero, GameOverDailyDungeon,
        WatchedAdGoldshop, WatchedAdReviveYes, WatchedAdReviveNo, PayedEpicToRevive, WatchedAdFirst, WatchedAdSecond,
        WatchedAdThird, WatchedAdFourth, BoughtGearGold, BoughtItemGold, BoughtSpellGold, BoughtPetGold,
        BoughtCharmGold, BoughtSpellEpic, BoughtGearEpic, BoughtItemEpic, BoughtHubItemEpic, BoughtHubItemGold,
        HubShopRefill, FountainUsed, FountainChestsBought, EpicEarnedHero, GoldEarnedClassic, GoldEarnedDungeon,
        BossKills, BossKill, MonsterKillsAll, MonsterKillsClassic, MonsterKillsHero, MonsterKillsDailyD,
        MonsterKillsWorldMap, MonsterKillsMiniGame, StorePurchase, Reserved43, Reserved44, Reserved45, Reserved46,
        Reserved47, PerkPointBonusYes, RunesFoundCommon, RunesFoundEpic, RunesEquipped, RunesDestroyed, RunePageOpened,
        BoughtSpellId, BoughtItemId, BoughtGearId, LegUpgradePay, LegUpgradePayed, MiniGamePlayed, MiniGameWindowOpened,
        MiniGameDuration, Sessions, DailyDLBEntry, FoundLootChestTier1, FoundLootChestTier2, FoundLootChestTier3,
        OpenedLootChestTier1, OpenedIAPLootChestTier1, OpenedIAPLootChestTier2, OpenedLootChestTier2,
        OpenedLootChestTier3, OpenedChestByPaying, OpenedChestPayed, NewFreeLootChest, BoughtBuff,
        PartyQuestWindowOpened, PartyPrizeWindowShown, PartyQuestTier1Rewarded, PartyQuestTier2Rewarded,
        PartyQuestTier3Rewarded, RewardedGlobal, HolidayShopOpened, ShowedBoxContents, WatchedBoxAd, BoxRewardsGiven,
        BoxBaseGoldGiven, COUNT,
    }
}
