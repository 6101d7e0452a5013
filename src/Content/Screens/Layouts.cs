/*
 * Connects the resource paths that the game asks for with the functions that build the node trees.
 * Three tables hold the rows: popups and panels are keyed by enum values, whose names become part
 * of the path, while templates spell out the whole path. Register walks through the tables once
 * and hands each path and function to Resources. Nothing is built here, so a row costs only a
 * delegate until its function is called.
 */
namespace Tormalyn.Content;

/// <summary>
/// The layouts of all popups, panels and templates. Each is created when it is first needed. To add a popup, add a
/// value to the end of <see cref="E.PopupList"/>, a component in src/Game/Screens, a layout in the same subfolder of
/// src/Content/Screens, and a row here.
/// </summary>
static class Layouts
{
    /// <summary>
    /// Each layout is wrapped in a lambda because a property such as PopupInfoLayout.Popup would
    /// otherwise be read, and its tree built, while this table is initialized. The enum value alone
    /// decides the path; the name of the layout class may differ, as with GearShop and
    /// PopupShopGearLayout. One class can also serve two rows: PopupNodeChallengeLayout supplies
    /// NodeChallenge and NodeMinigame, and PopupInfoLayout supplies Info and PurchaseComplete. The
    /// order of the rows has no effect on the paths.
    /// </summary>
    static readonly (E.PopupList Popup, Func<Node> Layout)[] popups =
    [
        (E.PopupList.Achievements,      () => PopupAchievementsLayout.Popup),
        (E.PopupList.AllAttributes,     () => PopupAllAttributesLayout.Popup),
        (E.PopupList.Attributes,        () => popupAttributesLayout.Popup),
        (E.PopupList.Beastiary,         () => PopupBeastiaryLayout.Popup),
        (E.PopupList.Birthday,          () => PopupBirthdayLayout.Popup),
        (E.PopupList.BoostIAP,          () => PopupBoostIAPLayout.Popup),
        (E.PopupList.BundleInfo,        () => PopupBundleInfoLayout.Popup),
        (E.PopupList.BundleOffer,       () => PopupBundleOfferLayout.Popup),
        (E.PopupList.BundleOfferII,     () => PopupBundleOfferIILayout.Popup),
        (E.PopupList.BundlesOffer,      () => PopupBundlesOfferLayout.Popup),
        (E.PopupList.ChallengeOver,     () => PopupChallengeOverLayout.Popup),
        (E.PopupList.Cheats,            () => PopupCheatsLayout.Popup),
        (E.PopupList.Confirmation,      () => PopupConfirmationLayout.Popup),
        (E.PopupList.ConsolationPrize,  () => PopupConsolationPrizeLayout.Popup),
        (E.PopupList.Credits,           () => PopupCreditsLayout.Popup),
        (E.PopupList.DailyLogin,        () => PopupDailyLoginLayout.Popup),
        (E.PopupList.DailyPrize,        () => PopupDailyPrizeLayout.Popup),
        (E.PopupList.Dialog,            () => DialogLayout.Popup),
        (E.PopupList.DungeonFountain,   () => PopupFountainLayout.Popup),
        (E.PopupList.DungeonLevSetDesc, () => PopupDungeonLevSetDescLayout.Popup),
        (E.PopupList.DungeonMain,       () => PopupDungeonMainLayout.Popup),
        (E.PopupList.DungeonMod,        () => PopupDungeonModLayout.Popup),
        (E.PopupList.DungeonReward,     () => PopupDungeonRewardLayout.Popup),
        (E.PopupList.DungeonShop,       () => PopupDungeonShopLayout.Popup),
        (E.PopupList.GamePromo,         () => PopupGamePromoLayout.Popup),
        (E.PopupList.GearShop,          () => PopupShopGearLayout.Popup),
        (E.PopupList.GoldShop,          () => GoldShopLayout.Popup),
        (E.PopupList.HolidayShop,       () => PopupHolidayShopLayout.Popup),
        (E.PopupList.Info,              () => PopupInfoLayout.Popup),
        (E.PopupList.Items,             () => PopupItemsLayout.Popup),
        (E.PopupList.ItemShop,          () => PopupItemShopLayout.Popup),
        (E.PopupList.Legend,            () => PopupLegendLayout.Popup),
        (E.PopupList.LegendBonus,       () => PopupLegendBonusLayout.Popup),
        (E.PopupList.LegendComplete,    () => PopupLegendCompleteLayout.Popup),
        (E.PopupList.LevelUp,           () => PopupLevelUpLayout.Popup),
        (E.PopupList.LootOpen,          () => PopupLootOpenLayout.Popup),
        (E.PopupList.MiniGames,         () => PopupMiniGamesLayout.Popup),
        (E.PopupList.MoreOptions,       () => PopupMoreOptionsLayout.Popup),
        (E.PopupList.News,              () => PopupNewsLayout.Popup),
        (E.PopupList.NodeBattle,        () => PopupNodeBattleLayout.Popup),
        (E.PopupList.NodeChallenge,     () => PopupNodeChallengeLayout.Popup),
        (E.PopupList.NodeEndless,       () => PopupNodeEndlessLayout.Popup),
        (E.PopupList.NodeMerchant,      () => PopupNodeMerchantLayout.Popup),
        (E.PopupList.NodeMinigame,      () => PopupNodeChallengeLayout.Minigame),
        (E.PopupList.NodeStory,         () => PopupNodeStoryLayout.Popup),
        (E.PopupList.Options,           () => OptionsLayout.Popup),
        (E.PopupList.PartyPrize,        () => PopupPartyPrizeLayout.Popup),
        (E.PopupList.PartyQuest,        () => PopupPartyQuestLayout.Popup),
        (E.PopupList.Pause,             () => PopupPauseLayout.Popup),
        (E.PopupList.PetCharm,          () => PopupPetCharmLayout.Popup),
        (E.PopupList.PetOrbShop,        () => PetOrbShopLayout.Popup),
        (E.PopupList.PremiumShop,       () => PopupPremiumShopLayout.Popup),
        (E.PopupList.Prize,             () => PopupPrizeLayout.Popup),
        (E.PopupList.Promo,             () => PopupPromoLayout.Popup),
        (E.PopupList.PurchaseComplete,  () => PopupInfoLayout.PurchaseComplete),
        (E.PopupList.Quest,             () => PopupQuestLayout.Popup),
        (E.PopupList.Ranks,             () => PopupRanksLayout.Popup),
        (E.PopupList.Revive,            () => PopupReviveLayout.Popup),
        (E.PopupList.RuneEquip,         () => PopupRuneEquipLayout.Popup),
        (E.PopupList.RuneShop,          () => PopupRuneShopLayout.Popup),
        (E.PopupList.SaleActive,        () => PopupSaleActiveLayout.Popup),
        (E.PopupList.Skills,            () => PopupSkillsLayout.Popup),
        (E.PopupList.Spells,            () => PopupSpellsLayout.Popup),
        (E.PopupList.Squire,            () => PopupSquireLayout.Popup),
        (E.PopupList.Stats,             () => PopupStatsLayout.Popup),
        (E.PopupList.TicketShop,        () => TicketShopLayout.Popup),
        (E.PopupList.VIP,               () => PopupVIPLayout.Popup),
        (E.PopupList.ZelkPrize,         () => PopupZelkPrizeLayout.Popup),
    ];

    /// <summary>
    /// Works like the popup table, but with the values of UIManager.Panels. These rows share the
    /// folder UI/Panels with the template panelComponents, so a panel value named Components would
    /// produce a path that is already taken by Banners.All. As with the popups, the class name is
    /// free: GameOver uses GameOverLayout, while GameMode uses PanelGameModeLayout.
    /// </summary>
    static readonly (UIManager.Panels Panel, Func<Node> Layout)[] panels =
    [
        (UIManager.Panels.GameMode,     () => PanelGameModeLayout.Panel),
        (UIManager.Panels.GameOver,     () => GameOverLayout.Panel),
        (UIManager.Panels.HUD,          () => HUDLayout.Panel),
        (UIManager.Panels.Instructions, () => InstructionsLayout.Panel),
        (UIManager.Panels.Intro,        () => PanelIntroLayout.Panel),
        (UIManager.Panels.LevelEnd,     () => PanelLevelEndLayout.Panel),
        (UIManager.Panels.MainMenu,     () => MainMenuLayout.Panel),
        (UIManager.Panels.Minigame,     () => PanelMinigameLayout.Panel),
        (UIManager.Panels.Player,       () => PanelPlayerLayout.Panel),
        (UIManager.Panels.WorldMap,     () => PanelWorldMapLayout.Panel),
    ];

    /// <summary>Templates that the game loads by path, such as list rows, tiles, banners and effects.</summary>
    static readonly (string Path, Func<Node> Layout)[] templates =
    [
        ("Prefabs/cmpBuff",                    () => HUDLayout.ActiveBuff),
        ("Prefabs/FX/fxUseBuff",               () => FxUseBuffLayout.Effect),
        ("Prefabs/prefabTapRing",              () => InstructionsLayout.TapRing),
        ("UI/Cmps/cmpAchievement",             () => PopupAchievementsLayout.Achievement),
        ("UI/Cmps/cmpAttackSymbol",            () => CmpAttackSymbolLayout.Symbol),
        ("UI/Cmps/cmpAttribute",               () => PopupAllAttributesLayout.Row),
        ("UI/Cmps/cmpBuffInfo",                () => PopupQuestLayout.Buff),
        ("UI/Cmps/cmpBuffOpen",                () => PopupBoostIAPLayout.Buff),
        ("UI/Cmps/CmpBundleItem",              () => CmpBundleItemLayout.Tile),
        ("UI/Cmps/cmpHPBar",                   () => cmpEnemyHPBarLayout.Bar),
        ("UI/Cmps/cmpKeyItemIcon",             () => CmpInventoryLayout.Tile),
        ("UI/Cmps/CmpLrgBundleOffer",          () => BundleCardsLayout.LargeCard),
        ("UI/Cmps/cmpPerkIcon",                () => CmpPrestigeLayout.Perk),
        ("UI/Cmps/cmpPremiumShopItem",         () => PopupPremiumShopLayout.Card),
        ("UI/Cmps/cmpQuestInfo",               () => PopupQuestLayout.Quest),
        ("UI/Cmps/cmpRune",                    () => PopupRuneShopLayout.Tile),
        ("UI/Cmps/cmpShopGearIcon",            () => PopupShopGearLayout.Tile),
        ("UI/Cmps/cmpShopIcon",                () => PopupItemShopLayout.Tile),
        ("UI/Cmps/cmpShopItemIcon",            () => PopupItemsLayout.Tile),
        ("UI/Cmps/cmpShopSpellIcon",           () => PopupSpellsLayout.Tile),
        ("UI/Cmps/cmpSkillIcon",               () => PopupSkillsLayout.Tile),
        ("UI/Cmps/CmpSmlBundleOffer",          () => BundleCardsLayout.SmallCard),
        ("UI/Cmps/CmpUIBit",                   () => CmpUIBitLayout.Coin),
        ("UI/Cmps/cmpUseInvItem",              () => cmpInvUseItemLayout.Tile),
        ("UI/Panels/panelComponents",          () => Banners.All),
        ("UI/Scene/cmpDebug",                  () => PopupCheatsLayout.ButtonBar),
        ("UI/Scene/cmpFade",                   () => RetroFadeLayout.Fade),
        ("UI/Scene/cmpScreenWipe",             () => UVShrinkerLayout.Wipe),
        ("UI/WorldMap/cmpContainerChestTier1", () => TapChestLayout.Chest(tier: 1)),
        ("UI/WorldMap/cmpContainerChestTier2", () => TapChestLayout.Chest(tier: 2)),
        ("UI/WorldMap/cmpContainerChestTier3", () => TapChestLayout.Chest(tier: 3)),
        ("UI/WorldMap/cmpContainerChestTier4", () => TapChestLayout.Chest(tier: 4)),
        ("zelkintro.mp4",                      () => OpeningFilmLayout.Film),
        ("zelkintro_android.mp4",              () => OpeningFilmLayout.Film),
        ("zelkintro_apple.mp4",                () => OpeningFilmLayout.Film),
    ];

    /// <summary>
    /// Has to run before the game asks for one of these paths. The first use of this class also
    /// fills the three static tables, which creates delegates but no nodes, so the call itself does
    /// little work. It keeps no record of having run: a second call would pass every path to
    /// Resources.Add again. A row added to one of the tables is picked up here without further
    /// changes.
    /// </summary>
    public static void Register()
    {
        // Joining the enum value to a string inserts its name, not its number, so
        // E.PopupList.Prize ends in "popupPrize" and E.PopupList.VIP in "popupVIP", with the
        // capitals kept. Renaming a value therefore changes the path without a compiler error, and
        // code or data that spells out the old path would no longer match. Reordering the values
        // leaves the paths as they are.
        foreach (var (popup, layout) in popups) Resources.Add(GameDetails.PATH_POPUPS + "popup" + popup, layout);
        // The name of the value is appended in the same way: UIManager.Panels.MainMenu becomes
        // "UI/Panels/panelMainMenu" and HUD becomes "UI/Panels/panelHUD". The folder is written
        // out here instead of coming from GameDetails, so a change to PATH_POPUPS moves the popups
        // but not the panels.
        foreach (var (panel, layout) in panels) Resources.Add("UI/Panels/panel" + panel, layout);
        // Template paths are passed on exactly as written, without a prefix, so a row must contain
        // the folder and the precise spelling; both "cmp" and "Cmp" occur. An extension is part of
        // the key too: the three film names ending in .mp4 lead to the same node tree,
        // OpeningFilmLayout.Film, and not to a video. The chest rows show how a layout with a
        // parameter is registered: each lambda fixes its own tier, from 1 to 4.
        foreach (var (path, layout) in templates) Resources.Add(path, layout);
    }
}
