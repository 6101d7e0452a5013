namespace Tormalyn;

/// <summary>
/// The game's shared words for kinds, places and ids. Their numbers are stored in saved games and dungeon files, and
/// some of their names are read as texts, so both stay as they are.
/// </summary>
public static partial class E
{
    /// <summary>The kinds of run. An event for <see cref="Any"/> may appear in all of them.</summary>
    public enum GameModes { Endless, Hero, Challenge, WorldMapBattle, Any, Minigame, DailyDungeon, Arena, Ultra }

    /// <summary>What a run is busy with; <see cref="Vell"/> is running through waves.</summary>
    public enum LevelState { Inactive, Vell, Boss, ModeEnding, DailyDHub, Event }

    /// <summary>The places on the world map.</summary>
    public enum NodeType { Battle, Shop, Story, Gamemode, Challenge, Minigame, Endless, Dungeon }

    public enum Areas { Hills, Forest, Cavern, Marsh, Castle, Castle2 }

    /// <summary>The surroundings a level can have.</summary>
    public enum LevelEnviro
    {
        GoblinHills, DarkForest, GloomCaverns, DeadlyMarsh, Castle, DarkCastle, Catacombs = 8, SunkenRuins, LavaTemple, DesertRuins,
        IceCavern, Cemetery, MountainPass, HighlandsBridge, GhostShip,
    }

    /// <summary>The festive season that the settings switch on.</summary>
    public enum EventType { None, Christmas, Anniversary, Count }

    /// <summary>What an event on the road gives.</summary>
    public enum EventContents { Gold, XP, Gear, Spell, Item, KeyItem }

    /// <summary>What is counted over a hero's whole life. The names go into the player report.</summary>
    public enum StatsOverall
    {
        BestGold, BestDistance, TotalGold, TotalDistance, TotalVellTime, DamageTaken, SpellsUsed, ItemsUsed, LoopsCompleted, FurthestLevel,
        MonsterKills, BossKills, HighestCombo, AreasCompleted, QuestsComplete, MaxLoops, PetActions,
    }

    /// <summary>The switches of a hero slot.</summary>
    public enum MoreOptions
    {
        AlwaysShowStory, ShowTutorial, ShowScreenFlash, ShowDebugInfo, HideDamageNumbers, HidePushNotifications, COUNT, END,
    }

    public enum Currency { Gold, Epic, Tickets, Orbs, Perks, XP, None }

    public enum Months { January = 1, Febuary, March, April, May, June, July, August, September, October, November, December }

    public enum AdNetworks { First, Second, Third, Fourth, Any }

    /// <summary>Reminders that the device shows while the game is closed.</summary>
    public enum PNType { DailyDungeonTimeout, FutureSale, FuturePromo, NewDailyDungeon, NewFreeChest, NewPartyQuest, PartyQuestOver }

    /// <summary>The colors a button may start with.</summary>
    public enum UIColors { Default, Blue, Red, Yellow, Teal, Purple }

    public enum Colors { DamageRed, HealGreen, ManaBlue, CautionYellow, Pink, Green, Red, DarkPurple, Brown, Grey }

    public enum MusicList { Intro, Menu, Victory, Death, Boss, Adv1, Adv2, Adv3, NewBoss, DarkCastle, LichBattle, Worldmap, Minigame }

    public enum AnimatedSpriteType { Burst, Count }

    /// <summary>Each is made from the template "popup" + its name.</summary>
    public enum PopupList
    {
        GearShop, Options, Skills, Pause, Items, Spells, Beastiary, Stats, Achievements, Confirmation,
        LevelUp, GoldShop, Attributes, Dialog,
        Quest, Credits, Info, MoreOptions, PetOrbShop, PetCharm, AllAttributes, NodeBattle, NodeChallenge, NodeEndless, Prize, NodeMinigame,
        NodeStory, TicketShop, ChallengeOver, ItemShop, NodeMerchant, Cheats, ConsolationPrize, Legend, News, LegendComplete, LegendBonus,
        PremiumShop, PurchaseComplete, SaleActive, Promo, DailyLogin, DailyPrize, DungeonMod, DungeonReward, DungeonMain, DungeonShop,
        DungeonLevSetDesc, DungeonFountain, BundleOffer, BundleInfo, Revive, RuneShop, RuneEquip,
        Birthday, MiniGames, PartyQuest, PartyPrize,
        HolidayShop, LootOpen, ZelkPrize, Squire, BoostIAP, BundleOfferII, BundlesOffer, VIP, GamePromo, Ranks,
    }

    public enum SoundList
    {
        None, Default, PlayerBlock, PlayerSwing, UIPurchase, UIClick, UINegative, PlayerDamage, PlayerDeath, UIHover, UIPlayButton,
        PlayerUseItem, PlayerUseSpell, UIEquip, EnemyDies, PlayerBluntHit, PlayerSharpHit, PlayerLevelUp, PlayerAttackCritical, EnemyDamage,
        PlayerResisted, PlayerChargeAttack, GoldPickup, PlayerHealed, PlayerMana, EnemyDeathBoney, EnemyDeath, EnemyDeathGooey,
        EnemyDeathSplooshy, AreaComplete, PlayerSpawned, UINewBest, UIAchievementComplete, Explosion, ItemAppeared, PlayerDodge,
        PlayerPickUpChest, PlayerPickUpPouch, PlayerPickUpXP, UIDialog, PlayerActionSuccess, PlayerBlockPressed, EnemyDodge,
        PlayerHitStaticObject, MagicDamage, PlayerSpellLightning, PlayerSpellAura, PlayerSpellRecover, PlayerSpellEnchant,
        PlayerSpellFireball, PlayerSpellMagicMissile, PlayerSpellFrostnova, LichLaugh, MGArcheryGameStart, MGArcheryGameOver,
        MGArcheryWallHit, MGArcheryArrowShoot, MGArcheryTargetHit, Cheer,
    }

    /// <summary>What the game counts for its makers. The names are sent as they stand.</summary>
    public enum MetricType
    {
        GameStartClassic, GameStartHero, GameStartStory, GameStartDailyDungeon, GameStartNew, DailyDungeonRefreshOpGiven,
        DailyDungeonRefreshGold, GameOverClassic, GameOverHero, GameOverDailyDungeon, WatchedAdGoldshop, WatchedAdReviveYes,
        WatchedAdReviveNo, PayedEpicToRevive, WatchedAdFirst, WatchedAdSecond, WatchedAdThird, WatchedAdFourth, BoughtGearGold,
        BoughtItemGold, BoughtSpellGold, BoughtPetGold, BoughtCharmGold, BoughtSpellEpic, BoughtGearEpic, BoughtItemEpic, BoughtHubItemEpic,
        BoughtHubItemGold, HubShopRefill, FountainUsed, FountainChestsBought, EpicEarnedHero,
        GoldEarnedClassic, GoldEarnedDungeon, BossKills,
        BossKill, MonsterKillsAll, MonsterKillsClassic, MonsterKillsHero, MonsterKillsDailyD, MonsterKillsWorldMap, MonsterKillsMiniGame,
        StorePurchase, Reserved43, Reserved44, Reserved45, Reserved46, Reserved47, PerkPointBonusYes, RunesFoundCommon, RunesFoundEpic,
        RunesEquipped, RunesDestroyed, RunePageOpened, BoughtSpellId, BoughtItemId, BoughtGearId, LegUpgradePay, LegUpgradePayed,
        MiniGamePlayed, MiniGameWindowOpened, MiniGameDuration, Sessions, DailyDLBEntry, FoundLootChestTier1, FoundLootChestTier2,
        FoundLootChestTier3, OpenedLootChestTier1, OpenedIAPLootChestTier1, OpenedIAPLootChestTier2, OpenedLootChestTier2,
        OpenedLootChestTier3, OpenedChestByPaying, OpenedChestPayed, NewFreeLootChest, BoughtBuff, PartyQuestWindowOpened,
        PartyPrizeWindowShown, PartyQuestTier1Rewarded, PartyQuestTier2Rewarded, PartyQuestTier3Rewarded, RewardedGlobal, HolidayShopOpened,
        ShowedBoxContents, WatchedBoxAd, BoxRewardsGiven, BoxBaseGoldGiven, COUNT,
    }
}
