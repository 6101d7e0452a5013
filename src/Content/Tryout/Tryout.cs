namespace Tormalyn.Content;

/// <summary>
/// Opens any screen directly by its name, for example "popupInfo", "panelGameMode" or "cmpTip". Developers can use this
/// to check a screen, with <c>--screen popupInfo</c>.
/// </summary>
public static class Tryout
{
    const int legendLevel = 3;

    /// <summary>
    /// Functions for groups of screens whose names start with the same prefix. Each function receives the rest of the
    /// name, and returns false if no screen has this name.
    /// </summary>
    static readonly (string Prefix, Func<string, bool> TryShow)[] prefixedScreens =
    [
        ("panel",    TryShowPanel),
        ("popup",    TryShowPopup),
        ("area",     AreaTryout.TryStart),
        ("enemy",    EnemyTryout.TryStart),
        ("spell",    SpellTryout.TryStart),
        ("item",     ItemTryout.TryStart),
        ("pet",      ItemTryout.TryStartWithPet),
        ("boss",     number => TryStartBossFight(number, BossTryout.StartFight)),
        ("lastBlow", number => TryStartBossFight(number, BossTryout.StartFightWithWeakBoss)),
        ("map",      MapTryout.TryShowMap),
        ("node",     MapTryout.TryOpenNode),
        ("chest",    PrizeTryout.TryOpenChest),
        ("login",    PrizeTryout.TryShowDailyLogin),
    ];

    /// <summary>
    /// Functions for screens that would be empty or fail if they were opened without any preparation.
    /// </summary>
    static readonly Dictionary<string, Action> screens = new()
    {
        ["popupConfirmation"] = () => Game.PopupM.CreateConfirmation(["Need Gold", "Not enough Gold. Want to get some more?"]),
        ["popupNotice"] = () => Game.PopupM.ShowNotice("Sorry!", "Couldn't find active party quest."),
        ["popupDialog"] = () => Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[DialogId.GoblinKing], ignoreDialogOption: true),
        ["popupInfo"] = () => ShowExampleTip(E.PopupList.Info),
        ["popupPurchaseComplete"] = () => ShowExampleTip(E.PopupList.PurchaseComplete),
        ["popupLootOpen"] = () => PrizeTryout.TryOpenChest("2"),
        ["popupDailyLogin"] = () => PrizeTryout.TryShowDailyLogin("7"),
        ["popupDailyPrize"] = PrizeTryout.ShowDailyPrize,
        ["popupRuneEquip"] = PrizeTryout.ShowRuneSlots,
        ["popupPetCharm"] = PrizeTryout.ShowPetCharm,
        ["popupLegendBonus"] = () => ShowAsLegend(PopupManager.ShowLegendBonusPopup),
        ["popupLegendComplete"] = () => ShowAsLegend(() =>
            Game.PopupM.Open<PopupLegendComplete>(E.PopupList.LegendComplete)?.SetContents(legendLevel, points: 12)),
        ["popupDungeonMain"] = () => PopupManager.ShowDungeonPopup(DungeonPopupType.Main),
        ["popupDungeonClosed"] = () =>
        {
            Game.CurDungeonInfo.SetLastExitTime(Device.Now.AddMinutes(12));
            PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
        },
        ["popupDungeonMod"] = () => PopupManager.ShowDungeonPopup(DungeonPopupType.Mod),
        ["popupDungeonReward"] = () => PopupManager.ShowDungeonPrizePopup(130, firstPrize: false),
        ["popupDungeonTeaser"] = () => PopupManager.ShowDungeonPopup(DungeonPopupType.Teaser),
        ["popupDungeonFountain"] = () => PopupManager.ShowDungeonPopup(DungeonPopupType.Fountain),
        ["restPlace"] = DungeonTryout.ShowRestArea,
        ["popupDungeonShop"] = DungeonTryout.ShowShop,
        ["popupPartyQuest"] = () => PrizeTryout.OpenWithPartyQuest(PopupManager.ShowPartyQuestPopup),
        ["popupPartyPrize"] = () => PrizeTryout.OpenWithPartyQuest(PopupManager.ShowPartyPrize),
        ["popupQuest"] = PrizeTryout.ShowQuests,
        ["popupZelkPrize"] = () => PopupManager.ShowItemPrize(Game.Data.useItems.useItemData[ItemId.MagesJuice],
            10, "Congrats!", "You have completed a quest!"),
        ["popupNodeBattle"] = () => MapTryout.TryOpenNode("4"),
        ["popupNodeEndless"] = () => MapTryout.TryOpenNode("0"),
        ["popupNodeChallenge"] = () => MapTryout.TryOpenNode("48"),
        ["popupNodeMinigame"] = () => MapTryout.TryOpenNode("53"),
        ["popupNodeMerchant"] = () => MapTryout.TryOpenNode("59"),
        ["popupNodeStory"] = () => MapTryout.TryOpenNode("54"),
        ["popupItemShop"] = () =>
        {
            Game.CurPlayer.level = Math.Max(Game.CurPlayer.level, 40);
            Game.CurPlayer.currentGold = 34500;
            var node = Game.MapM.GetMapNodeByID(NodeId.GoblinHillsShop)!;
            Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)?.Init(node.mapShopInfo!);
        },
        ["popupChallengeOver"] = () => MapTryout.ShowChallengeResult(21400),
        ["popupConsolationPrize"] = () => MapTryout.ShowConsolationPrize(2),
        ["popupPrize"] = () => Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(Game.MapM.GetPrizeDefByID(126), playSound: true),
        ["cmpAchievementUnlocked"] = () =>
            Game.UI.ShowAchievementUnlocked(Game.Data.achievements.achievementData[AchievementId.OutForAStroll]),
        ["cmpQuestCompletion"] = () => Game.UI.ShowQuestCompletion(new CrusadeDef { name = "Slay 50 monsters" }),
        ["cmpItemFound"] = () => Game.UI.ShowItemFound(Game.Data.useItems.useItemData[ItemId.MagesJuice]),
        ["cmpTextSlideout"] = () => Game.UI.ShowTextSlideout("Elite Monster!"),
        ["cmpTip"] = () => Game.UI.ShowTipText(
            new MapNodeTipInfo("Hey Vell! Watch out for the bats in the cavern. They steal mana with every bite.", 60, "popUp_jebTip")),
        ["cmpHPBar"] = () =>
        {
            var bar = PlaceInHud(UIManager.GetEnemyHPBar());
            bar.Activate(2);
            bar.SetValue(27, 40);
        },
        ["cmpAttackSymbol"] = () => PlaceInHud(UIManager.GetEnemyAtkSymbol()).Activate(),
        ["CmpShoutoutOffer"] = () =>
        {
            Game.UI.ShowPanel(UIManager.Panels.HUD);
            var offer = Game.UI.hud.Get<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
            offer.SetContent(new Vector2(1, 6), "lootchest_icon_4_1",
                static () => { }, new BonusBoxDef { type = BonusBoxType.Mini, baseGold = 100 });
        },
        ["popupRevive"] = () => ShowInRun(() => PopupManager.ShowRevivePopUp()),
        ["panelGameOver"] = () => ShowInRun(() => Game.StopGame()),
        ["panelLevelEnd"] = () => ShowInRun(() => Game.UI.ShowPanel(UIManager.Panels.LevelEnd)),
        ["panelInstructions"] = () => ShowInRun(() => Game.UI.ShowPanel(UIManager.Panels.Instructions)),
        ["panelMinigame"] = () =>
        {
            Game.CurPlayer.sawTutorial = true;
            Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode is { gameType: E.GameModes.Minigame }));
        },
        ["advertCard"] = () => ZelkADS.ShowRewardedAd(null),
        ["cmpFade"] = () => Game.UI.AreaFade(0.5f, 0.2f, 1, Color.Black),
        ["cmpScreenWipe"] = () => Game.UI.EndAreaWipe(100, 1500, Color.Black),
    };

    /// <summary>Opens a screen after the game has started and has shown its first screens.</summary>
    public static void ShowAfterDelay(string name) => Game.DelayedFunction(0.5f, () =>
    {
        // Popups that the game shows at the start, for example for a sale, would cover the screen.
        Game.PopupM.activePopups.ToList().ForEach(Game.PopupM.RemovePopup);
        if (!Show(name))
        {
            Log.Error($"There is no screen {name}. Names are like popupOptions, panelPlayer or enemy5: "
                + "see Layouts.cs and Tryout.cs.");
        }
    });

    /// <summary>Opens a screen. Returns false if no screen has this name.</summary>
    public static bool Show(string name)
    {
        if (screens.TryGetValue(name, out var show) || OfferTryout.Screens.TryGetValue(name, out show))
        {
            show();
            return true;
        }

        foreach (var (prefix, tryShow) in prefixedScreens)
        {
            if (name.StartsWith(prefix) && tryShow(name[prefix.Length..])) return true;
        }
        return false;
    }

    static bool TryShowPanel(string name)
    {
        if (!Enum.TryParse<UIManager.Panels>(name, out var panel) || !Enum.IsDefined(panel)) return false;
        Game.UI.ShowPanel(panel);
        return true;
    }

    static bool TryShowPopup(string name) =>
        Enum.TryParse<E.PopupList>(name, out var popup) && Game.PopupM.SetActivePopup(popup) is not null;

    static bool TryStartBossFight(string number, Action<E.Boss> startFight)
    {
        if (!int.TryParse(number, out int boss) || boss < 0 || !Enum.IsDefined((E.Boss)boss)) return false;
        startFight((E.Boss)boss);
        return true;
    }

    /// <summary>Restores the hero's full health.</summary>
    public static void HealHero() => Game.PlayerM.stamina = Game.GetAttrib(E.Attribs.MaxHP);

    /// <summary>Starts a run first, for screens that need one.</summary>
    static void ShowInRun(Action show)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        show();
    }

    /// <summary>
    /// Moves a component that usually follows an enemy to a fixed position in the HUD, where it can be seen without an
    /// enemy.
    /// </summary>
    static T PlaceInHud<T>(T component) where T : Component
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        component.Transform.Position = TYUtils.WorldToOvi(new Vector3(0, 3, 0));
        return component;
    }

    /// <summary>Turns the hero into a legend first, for screens that only legends can open.</summary>
    static void ShowAsLegend(Action show)
    {
        Game.CurPlayer.LegendInfo.legendLevel = legendLevel;
        show();
    }

    /// <summary>Opens an info popup with the text of a tip, as an example.</summary>
    static void ShowExampleTip(E.PopupList popup)
    {
        var tip = Game.Data.tips.tipData[TipId.GearShop];
        var info = Game.PopupM.SetActivePopup(popup)?.Get<PopupInfo>();
        info?.SetValues(tip.title, tip.desc, tip.iconName, _showClose: true);
    }
}
