/*
 * Opens popups through static methods, so that callers need neither the manager nor the popup's
 * component. Most openers go through one of the two Show methods, which ask Game.PopupM to
 * activate the popup; plain messages and confirmations go to Game.PopupM directly. A popup that
 * needs data is opened first and filled afterwards through its component, and the filling is
 * skipped if no component comes back. Some openers check a condition beforehand and then either do
 * nothing or show a notice instead.
 */
namespace Tormalyn;

/// <summary>
/// The popups of the daily dungeon. <see cref="LevelSetDesc"/> describes the next floors, which are a set of levels.
/// </summary>
public enum DungeonPopupType { Main, Teaser, Mod, Final, LevelSetDesc, Fountain }

/// <summary>Methods that open a popup and fill it with content.</summary>
public partial class PopupManager
{
    const string dungeonFrame = "dungeon_OuterFrame";

    /// <summary>
    /// Returns what SetActivePopup returns, which can be null, so callers have to check the result
    /// before they use it. The game is only asked to pause if the caller says so.
    /// </summary>
    static SceneObject? Show(E.PopupList popup, bool atParentPosition = false, bool pausesGame = false) =>
        Game.PopupM.SetActivePopup(popup, useParentInitialPos: atParentPosition, pausesGame: pausesGame);

    /// <summary>
    /// The result is null if no popup came back, but also if the popup has no component of type T.
    /// In the second case the popup has been activated all the same, only without content.
    /// </summary>
    static T? Show<T>(E.PopupList popup, bool atParentPosition = false, bool pausesGame = false) where T : Component =>
        Show(popup, atParentPosition, pausesGame)?.Get<T>();

    /// <summary>Opens the options and pauses the run.</summary>
    public static void ShowPauseMenu() => Show(E.PopupList.Options, atParentPosition: true, pausesGame: true);

    public static SceneObject? ShowRevivePopUp() => Show(E.PopupList.Revive, pausesGame: true);
    public static void ShowMiniGameGallery() => Show(E.PopupList.MiniGames);
    public static void ShowRuneShop() => Show(E.PopupList.RuneShop);
    public static void ShowBirthdayPopup() => Show(E.PopupList.Birthday);
    public static void ShowHolidayShop() => Show(E.PopupList.HolidayShop);
    public static void ShowVIP() => Show(E.PopupList.VIP);
    public static void ShowGamePromo() => Show(E.PopupList.GamePromo);
    public static void ShowBoostIAP() => Show(E.PopupList.BoostIAP);

    public static void ShowRuneEquip()
    {
        // Without runes there is nothing to equip, so the call ends without a popup or a message.
        if (PlayerManager.CurPlayer.inventoryRunes.Count > 0) Show(E.PopupList.RuneEquip, atParentPosition: true);
    }

    public static void ShowBundleOffer()
    {
        if (BundleManager.CurrentBundleActive) Show(E.PopupList.BundleOffer);
    }

    public static void ShowBundleOfferII()
    {
        if (BundleManager.CurrentBundleActive) Show(E.PopupList.BundleOfferII);
    }

    public static void ShowBundlesOffer() => Show<PopupBundlesOffer>(E.PopupList.BundlesOffer)?.SetContent();
    public static void ShowSquire(string story) => Show<PopupSquire>(E.PopupList.Squire)?.SetContent(story);

    public static void ShowPromoPopup()
    {
        var promo = Game.ServerSettings.CurrentPromo;
        // A promo never replaces a popup that is already active. Only activePopup is checked, so
        // an open dialog in activeOtherUI doesn't hold the promo back.
        if (activePopup is not null || !promo.Active) return;

        // Asks for a pause only if a run is active; in the menus there is nothing to pause.
        Show<PopupPromo>(E.PopupList.Promo, atParentPosition: true, pausesGame: Game.playerActive)?.SetContent(promo);
    }

    public static void ShowLegendBonusPopup()
    {
        if (Show<PopupLegendBonus>(E.PopupList.LegendBonus, atParentPosition: true) is not { } popup) return;

        // Initialize comes before the content. The openers of the dungeon popups that have an
        // Initialize method keep the same order.
        popup.Initialize();
        popup.SetContent();
    }

    // Prizes

    public static void ShowPopupLootOpen(List<Item> rewards, LootChestTier tier, params object?[] additionalObjects) =>
        Show<PopupLootOpen>(E.PopupList.LootOpen)?.SetContent(rewards, tier, additionalObjects);

    /// <summary>
    /// Uses the same popup as the loot chests, but with another overload of SetContent and with the
    /// game paused.
    /// </summary>
    public static void ShowPopupBonusBoxOpen(BonusBoxDef def) =>
        Show<PopupLootOpen>(E.PopupList.LootOpen, pausesGame: true)?.SetContent(def);

    public static void ShowCurrencyPrize(E.Currency currency, int amount, string title, string subtitle) =>
        Show<PopupZelkPrize>(E.PopupList.ZelkPrize)?.SetContentsCurrency(currency, amount, title, subtitle);

    public static void ShowItemPrize(UseItemDef def, int amount, string title, string subtitle) =>
        Show<PopupZelkPrize>(E.PopupList.ZelkPrize)?.SetContentsItem(def, amount, title, subtitle);

    // Party quest (a quest that all players work on together)

    public static void ShowPartyQuestPopup()
    {
        // Counts as locked only if the panel and its lock container both exist and the container
        // is active. If panelPlayer is null, the pattern doesn't match, isLocked is false, and the
        // quest alone decides.
        bool isLocked = Game.UI.panelPlayer?.containerLocked is { IsActive: true };
        if (ServerManager.CurrentGlobalGoal is not null && !isLocked) Show(E.PopupList.PartyQuest);
        else ShowError("Couldn't find active party quest.");
    }

    public static void ShowPartyPrize() => ShowPartyPrize(SaveDataManager.SaveData.goalInformation);

    /// <summary>
    /// Missing progress and progress without an old goal are treated alike: both lead to the error
    /// message.
    /// </summary>
    public static void ShowPartyPrize(GlobalGoalInfo? progress)
    {
        if (progress?.oldGoal is not null) Show<PopupPartyPrize>(E.PopupList.PartyPrize)?.SetContent(progress);
        else ShowError("Couldn't find quest participation.");
    }

    static void ShowError(string message) => Game.PopupM.ShowNotice("Sorry!", message);

    // Daily dungeon

    public static SceneObject? ShowDungeonConfirmation(string message, Action? callbackYes = null) =>
        Game.PopupM.CreateConfirmation(["CONFIRM", message], callBackYes: callbackYes, spriteBgName: dungeonFrame);

    /// <summary>
    /// Needs a current daily dungeon, because the title is read from it without a check.
    /// </summary>
    public static void ShowDungeonSetDesc(string message, Action? onClose = null) =>
        Game.PopupM.ShowNotice(Game.DailyDungeon!.originalName, message, onClose, frameSprite: dungeonFrame);

    public static void ShowDungeonShop(DailyDungeonShop shop)
    {
        if (Show<PopupDungeonShop>(E.PopupList.DungeonShop, atParentPosition: true) is not { } popup) return;

        popup.Initialize();
        popup.SetContent(shop);
    }

    public static void ShowDungeonPrizePopup(int prizeId, bool firstPrize)
    {
        var popup = Show<PopupDungeonReward>(E.PopupList.DungeonReward, atParentPosition: true, pausesGame: true);
        if (popup is null) return;

        popup.Initialize();
        popup.ShowNonFinalPrize(Game.MapM.GetPrizeDefByID(prizeId), firstPrize);
    }

    /// <summary>
    /// Opens a popup of the daily dungeon, or shows an error message if there is no dungeon because the server's settings
    /// haven't arrived.
    /// </summary>
    public static void ShowDungeonPopup(DungeonPopupType type)
    {
        // This check comes before the switch, so it also applies to the types that don't use the
        // dungeon's data, such as Fountain.
        if (Game.DailyDungeon is not { } dungeon)
        {
            const string message = "Error starting dungeon, please check your connection and try again";
            Game.PopupM.ShowNotice("Whoops!", message);
            return;
        }

        // There is no default case, so a new type opens nothing until it gets a case here.
        switch (type)
        {
            case DungeonPopupType.Main:
                ShowDungeonMain(dungeon);
                break;
            case DungeonPopupType.Mod:
                ShowDungeonRules(dungeon);
                break;
            // Both types share one popup and differ only in the flag. Teaser gives isTeaser =
            // true, so the game isn't paused; Final gives false, so it is.
            case DungeonPopupType.Teaser or DungeonPopupType.Final:
                ShowDungeonFinalPrize(dungeon, isTeaser: type == DungeonPopupType.Teaser);
                break;
            case DungeonPopupType.LevelSetDesc:
                Show(E.PopupList.DungeonLevSetDesc, atParentPosition: true);
                break;
            case DungeonPopupType.Fountain:
                Show<PopupFountain>(E.PopupList.DungeonFountain, atParentPosition: true)?.Init();
                break;
        }
    }

    static void ShowDungeonMain(DailyDungeonDef dungeon)
    {
        if (Show<PopupDungeonMain>(E.PopupList.DungeonMain, atParentPosition: true) is not { } popup) return;

        popup.Initialize();
        popup.SetContent(dungeon);
    }

    static void ShowDungeonRules(DailyDungeonDef dungeon)
    {
        // The rules can be opened inside and outside a run, and only a run has to be paused.
        bool isInRun = Game.playerActive;
        var popup = Show<PopupDungeonMod>(E.PopupList.DungeonMod, atParentPosition: true, pausesGame: isInRun);
        if (popup is null) return;

        popup.Initialize();
        popup.SetContent(dungeon);
    }

    static void ShowDungeonFinalPrize(DailyDungeonDef dungeon, bool isTeaser)
    {
        var popup = Show<PopupDungeonReward>(E.PopupList.DungeonReward, atParentPosition: true, pausesGame: !isTeaser);
        if (popup is null) return;

        popup.Initialize();
        popup.ShowFinalPrize(dungeon, isTeaser);
    }
}
