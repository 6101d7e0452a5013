namespace Tormalyn.Content;

/// <summary>
/// Opens any screen by its name, without the way there: "popupInfo", "panelGameMode", "cmpTip". For those who draw or
/// check one.
/// </summary>
public static class Tryout
{
    const int legendLevel = 3;

    /// <summary>
    /// Names that begin alike. Each is handed the rest of the name, and answers false when it has no such thing.
    /// </summary>
    static readonly (string Prefix, Func<string, bool> Show)[] families =
    [
        ("panel",    ShowPanel),
        ("popup",    ShowPopup),
        ("area",     AreaTryout.TryStart),
        ("enemy",    EnemyTryout.TryStart),
        ("spell",    SpellTryout.TryStart),
        ("item",     ItemTryout.TryStart),
        ("pet",      ItemTryout.TryStartWithPet),
        ("boss",     number => MeetBoss(number, BossTryout.StartFight)),
        ("lastBlow", number => MeetBoss(number, BossTryout.StartFightWithWeakBoss)),
        ("map",      MapTryout.TryShowMap),
        ("node",     MapTryout.TryOpenNode),
        ("chest",    PrizeTryout.TryOpenChest),
        ("login",    PrizeTryout.TryShowDailyLogin),
    ];

    /// <summary>Screens that tell nothing until they are filled.</summary>
    static readonly Dictionary<string, Action> filled = new()
    {
        ["popupConfirmation"] = () => Game.PopupM.CreateConfirmation(["Need Gold", "Not enough Gold. Want to get some more?"]),
        ["popupNotice"] = () => Game.PopupM.ShowNotice("Sorry!", "Couldn't find active party quest."),
        ["popupDialog"] = () => Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[DialogId.GoblinKing], ignoreDialogOption: true),
        ["popupInfo"] = () => Tell(E.PopupList.Info),
        ["popupPurchaseComplete"] = () => Tell(E.PopupList.PurchaseComplete),
        ["popupLootOpen"] = () => PrizeTryout.TryOpenChest("2"),
        ["popupDailyLogin"] = () => PrizeTryout.TryShowDailyLogin("7"),
        ["popupDailyPrize"] = PrizeTryout.ShowDailyPrize,
        ["popupRuneEquip"] = PrizeTryout.ShowRuneSlots,
        ["popupPetCharm"] = PrizeTryout.ShowPetCharm,
        ["popupLegendBonus"] = () => AsLegend(PopupManager.ShowLegendBonusPopup),
        ["popupLegendComplete"] = () => AsLegend(() =>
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
            Game.PopupM.Open<PopupItemShop>(E.PopupList.ItemShop)?.Init(Game.MapM.GetMapNodeByID(NodeId.GoblinHillsShop)!.mapShopInfo!);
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
            var bar = OverRoad(UIManager.GetEnemyHPBar());
            bar.Activate(2);
            bar.SetValue(27, 40);
        },
        ["cmpAttackSymbol"] = () => OverRoad(UIManager.GetEnemyAtkSymbol()).Activate(),
        ["CmpShoutoutOffer"] = () =>
        {
            Game.UI.ShowPanel(UIManager.Panels.HUD);
            var offer = Game.UI.hud.Get<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
            offer.SetContent(new Vector2(1, 6), "lootchest_icon_4_1",
                static () => { }, new BonusBoxDef { type = BonusBoxType.Mini, baseGold = 100 });
        },
        ["popupRevive"] = () => InRun(() => PopupManager.ShowRevivePopUp()),
        ["panelGameOver"] = () => InRun(() => Game.StopGame()),
        ["panelLevelEnd"] = () => InRun(() => Game.UI.ShowPanel(UIManager.Panels.LevelEnd)),
        ["panelInstructions"] = () => InRun(() => Game.UI.ShowPanel(UIManager.Panels.Instructions)),
        ["panelMinigame"] = () =>
        {
            Game.CurPlayer.sawTutorial = true;
            Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode is { gameType: E.GameModes.Minigame }));
        },
        ["advertCard"] = () => ZelkADS.ShowRewardedAd(null),
        ["cmpFade"] = () => Game.UI.AreaFade(0.5f, 0.2f, 1, Color.Black),
        ["cmpScreenWipe"] = () => Game.UI.EndAreaWipe(100, 1500, Color.Black),
    };

    /// <summary>When the game has started, and shown what it begins with.</summary>
    public static void ShowAfterDelay(string name) => Game.DelayedFunction(0.5f, () =>
    {
        // A sale or the end of a party quest would lie over it.
        Game.PopupM.activePopups.ToList().ForEach(Game.PopupM.RemovePopup);
        if (!Show(name))
            Log.Error($"There is no screen {name}. Names are like popupOptions, panelPlayer or enemy5: see Layouts.cs and Tryout.cs.");
    });

    /// <summary>False when there is no such screen.</summary>
    public static bool Show(string name)
    {
        if (!filled.TryGetValue(name, out var show) && !OfferTryout.Screens.TryGetValue(name, out show))
            return families.Any(family => name.StartsWith(family.Prefix) && family.Show(name[family.Prefix.Length..]));
        show();
        return true;
    }

    static bool ShowPanel(string name)
    {
        if (!Enum.TryParse<UIManager.Panels>(name, out var panel) || !Enum.IsDefined(panel)) return false;
        Game.UI.ShowPanel(panel);
        return true;
    }

    static bool ShowPopup(string name) => Enum.TryParse<E.PopupList>(name, out var popup) && Game.PopupM.SetActivePopup(popup) is not null;

    static bool MeetBoss(string number, Action<E.Boss> begin)
    {
        if (!int.TryParse(number, out int boss) || boss < 0 || !Enum.IsDefined((E.Boss)boss)) return false;
        begin((E.Boss)boss);
        return true;
    }

    /// <summary>What a run leads to needs one.</summary>
    static void InRun(Action show)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        show();
    }

    /// <summary>No enemy is there to carry it into the picture.</summary>
    static T OverRoad<T>(T part) where T : Component
    {
        Game.UI.ShowPanel(UIManager.Panels.HUD);
        part.Transform.Position = TYUtils.WorldToOvi(new Vector3(0, 3, 0));
        return part;
    }

    static void AsLegend(Action show)
    {
        Game.CurPlayer.LegendInfo.legendLevel = legendLevel;
        show();
    }

    static void Tell(E.PopupList popup)
    {
        var tip = Game.Data.tips.tipData[TipId.GearShop];
        Game.PopupM.SetActivePopup(popup)?.Get<PopupInfo>()?.SetValues(tip.title, tip.desc, tip.iconName, _showClose: true);
    }
}
