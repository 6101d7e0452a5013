namespace Tormalyn;

public enum DungeonPopupType { Main, Teaser, Mod, Final, LevelSetDesc, Fountain }

/// <summary>Methods that open a popup and fill it with content.</summary>
public partial class PopupManager
{
    const string dungeonFrame = "dungeon_OuterFrame";

    static SceneObject? Show(E.PopupList popup, bool atParent = false, bool pauses = false) =>
        Game.PopupM.SetActivePopup(popup, useParentInitialPos: atParent, pausesGame: pauses);

    static T? Show<T>(E.PopupList popup, bool atParent = false, bool pauses = false) where T : Component =>
        Show(popup, atParent, pauses)?.Get<T>();

    /// <summary>Opens the options and pauses the run.</summary>
    public static void ShowPauseMenu() => Show(E.PopupList.Options, atParent: true, pauses: true);

    public static SceneObject? ShowRevivePopUp() => Show(E.PopupList.Revive, pauses: true);
    public static void ShowMiniGameGallery() => Show(E.PopupList.MiniGames);
    public static void ShowRuneShop() => Show(E.PopupList.RuneShop);
    public static void ShowBirthdayPopup() => Show(E.PopupList.Birthday);
    public static void ShowHolidayShop() => Show(E.PopupList.HolidayShop);
    public static void ShowVIP() => Show(E.PopupList.VIP);
    public static void ShowGamePromo() => Show(E.PopupList.GamePromo);
    public static void ShowBoostIAP() => Show(E.PopupList.BoostIAP);

    public static void ShowRuneEquip()
    {
        if (PlayerManager.CurPlayer.inventoryRunes.Count > 0) Show(E.PopupList.RuneEquip, atParent: true);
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
        if (activePopup is null && promo.Active)
            Show<PopupPromo>(E.PopupList.Promo, atParent: true, pauses: Game.playerActive)?.SetContent(promo);
    }

    public static void ShowLegendBonusPopup()
    {
        if (Show<PopupLegendBonus>(E.PopupList.LegendBonus, atParent: true) is not { } popup) return;

        popup.Initialize();
        popup.SetContent();
    }

    // Prizes

    public static void ShowPopupLootOpen(List<Item> rewards, LootChestTier tier, params object?[] additionalObjects) =>
        Show<PopupLootOpen>(E.PopupList.LootOpen)?.SetContent(rewards, tier, additionalObjects);

    public static void ShowPopupBonusBoxOpen(BonusBoxDef def) => Show<PopupLootOpen>(E.PopupList.LootOpen, pauses: true)?.SetContent(def);

    public static void ShowCurrencyPrize(E.Currency currency, int amount, string title, string subtitle) =>
        Show<PopupZelkPrize>(E.PopupList.ZelkPrize)?.SetContentsCurrency(currency, amount, title, subtitle);

    public static void ShowItemPrize(UseItemDef def, int amount, string title, string subtitle) =>
        Show<PopupZelkPrize>(E.PopupList.ZelkPrize)?.SetContentsItem(def, amount, title, subtitle);

    // Party quest (a quest that all players work on together)

    public static void ShowPartyQuestPopup()
    {
        if (ServerManager.CurrentGlobalGoal is not null && Game.UI.panelPlayer?.containerLocked is not { IsActive: true })
            Show(E.PopupList.PartyQuest);
        else Sorry("Couldn't find active party quest.");
    }

    public static void ShowPartyPrize() => ShowPartyPrize(SaveDataManager.SaveData.goalInformation);

    public static void ShowPartyPrize(GlobalGoalInfo? own)
    {
        if (own?.oldGoal is not null) Show<PopupPartyPrize>(E.PopupList.PartyPrize)?.SetContent(own);
        else Sorry("Couldn't find quest participation.");
    }

    static void Sorry(string message) => Game.PopupM.ShowNotice("Sorry!", message);

    // Daily dungeon

    public static SceneObject? ShowDungeonConfirmation(string message, Action? callbackYes = null) =>
        Game.PopupM.CreateConfirmation(["CONFIRM", message], callBackYes: callbackYes, spriteBgName: dungeonFrame);

    public static void ShowDungeonSetDesc(string message, Action? onClose = null) =>
        Game.PopupM.ShowNotice(Game.DailyDungeon!.originalName, message, onClose, frameSprite: dungeonFrame);

    public static void ShowDungeonShop(DailyDungeonShop shop)
    {
        if (Show<PopupDungeonShop>(E.PopupList.DungeonShop, atParent: true) is not { } popup) return;

        popup.Initialize();
        popup.SetContent(shop);
    }

    public static void ShowDungeonPrizePopup(int prizeId, bool firstPrize)
    {
        if (Show<PopupDungeonReward>(E.PopupList.DungeonReward, atParent: true, pauses: true) is not { } popup) return;

        popup.Initialize();
        popup.ShowNonFinalPrize(Game.MapM.GetPrizeDefByID(prizeId), firstPrize);
    }

    public static void ShowDungeonPopup(DungeonPopupType type)
    {
        var dungeon = Game.DailyDungeon!;
        switch (type)
        {
            case DungeonPopupType.Main when Show<PopupDungeonMain>(E.PopupList.DungeonMain, atParent: true) is { } main:
                main.Initialize();
                main.SetContent(dungeon);
                break;
            case DungeonPopupType.Mod when Show<PopupDungeonMod>(E.PopupList.DungeonMod, atParent: true,
                pauses: Game.playerActive) is { } rules:
                rules.Initialize();
                rules.SetContent(dungeon);
                break;
            case DungeonPopupType.Teaser or DungeonPopupType.Final
                when Show<PopupDungeonReward>(E.PopupList.DungeonReward, atParent: true,
                    pauses: type == DungeonPopupType.Final) is { } reward:
                reward.Initialize();
                reward.ShowFinalPrize(dungeon, type == DungeonPopupType.Teaser);
                break;
            case DungeonPopupType.LevelSetDesc:
                Show(E.PopupList.DungeonLevSetDesc, atParent: true);
                break;
            case DungeonPopupType.Fountain:
                Show<PopupFountain>(E.PopupList.DungeonFountain, atParent: true)?.Init();
                break;
        }
    }
}
