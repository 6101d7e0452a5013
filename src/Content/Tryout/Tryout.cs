namespace Tormalyn.Content;

/// Opens any screen by its name, without the way there: "popupInfo", "panelGameMode", "cmpTip". For those who draw or check one.
public static class Tryout
{
    /// Screens that tell nothing until they are filled.
    static readonly Dictionary<string, Action> filled = new()
    {
        ["popupConfirmation"] = () => Game.PopupM.CreateConfirmation(["Need Gold", "Not enough Gold. Want to get some more?"]),
        ["popupNotice"] = () => Game.PopupM.Notice("Sorry!", "Couldn't find active party quest."),
        ["popupDialog"] = () => Game.PopupM.CreateCharDialog(Game.Data.dialog.dialogData[0], ignoreDialogOption: true),
        ["popupInfo"] = () => Tell(E.PopupList.Info),
        ["popupPurchaseComplete"] = () => Tell(E.PopupList.PurchaseComplete),
        ["popupLootOpen"] = () => PrizeTrial.Open("2"),
        ["popupDailyLogin"] = () => PrizeTrial.ComeBack("7"),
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
        ["restPlace"] = PrizeTrial.Rest,
        ["popupDungeonShop"] = PrizeTrial.ShowStand,
        ["popupPartyQuest"] = () => PrizeTrial.ShowParty(PopupManager.ShowPartyQuestPopup),
        ["popupPartyPrize"] = () => PrizeTrial.ShowParty(PopupManager.ShowPartyPrize),
        ["popupQuest"] = PrizeTrial.ShowQuests,
        ["popupZelkPrize"] = () => PopupManager.ShowItemPrize(Game.Data.useItems.useItemData[3], 10, "Congrats!", "You have completed a quest!"),
        ["popupNodeBattle"] = () => MapTrial.Visit("4"),
        ["popupNodeEndless"] = () => MapTrial.Visit("0"),
        ["popupNodeChallenge"] = () => MapTrial.Visit("48"),
        ["popupNodeMinigame"] = () => MapTrial.Visit("53"),
        ["popupNodeMerchant"] = () => MapTrial.Visit("59"),
        ["popupNodeStory"] = () => MapTrial.Visit("54"),
        ["popupChallengeOver"] = () => MapTrial.ShowResult(21400),
        ["popupConsolationPrize"] = () => MapTrial.Comfort(2),
        ["popupPrize"] = () => Game.PopupM.Open<PopupPrize>(E.PopupList.Prize)?.SetValue(Game.MapM.GetPrizeDefByID(126), playSound: true),
        ["cmpAchievementUnlocked"] = () => Game.UI.ShowAchievementUnlocked(Game.Data.achievements.achievementData[0]),
        ["cmpQuestCompletion"] = () => Game.UI.ShowQuestCompletion(new CrusadeDef { name = "Slay 50 monsters" }),
        ["cmpItemFound"] = () => Game.UI.ShowItemFound(Game.Data.useItems.useItemData[3]),
        ["cmpTextSlideout"] = () => Game.UI.ShowTextSlideout("Elite Monster!"),
        ["cmpTip"] = () => Game.UI.ShowTipText(new MapNodeTipInfo("Hey Vell! Watch out for the bats in the cavern. They steal mana with every bite.", 60, "popUp_jebTip")),
        ["cmpHPBar"] = () =>
        {
            var bar = UIManager.GetEnemyHPBar();
            bar.Activate(2);
            bar.SetValue(27, 40);
        },
        ["cmpAttackSymbol"] = () => UIManager.GetEnemyAtkSymbol().Activate(),
        ["CmpShoutoutOffer"] = () =>
        {
            Game.UI.ShowPanel(UIManager.Panels.HUD);
            var offer = Game.UI.hud.Part<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
            offer.SetContent(new Vector2(1, 6), "lootchest_icon_4_1", static () => { }, new BonusBoxDef { type = BonusBoxType.Mini, baseGold = 100 });
        },
        ["panelGameOver"] = () => InRun(UIManager.Panels.GameOver),
        ["panelLevelEnd"] = () => InRun(UIManager.Panels.LevelEnd),
        ["panelInstructions"] = () => InRun(UIManager.Panels.Instructions),
        ["panelMinigame"] = () =>
        {
            Game.CurPlayer.sawTutorial = true;
            Game.StartGame(Game.Data.gameModes.gameModeData.First(mode => mode is { gameType: E.GameModes.Minigame }));
        },
        ["advertCard"] = () => ZelkADS.ShowRewardedAd(null),
        ["cmpFade"] = () => Game.UI.AreaFade(0.5f, 0.2f, 1, Color.Black),
        ["cmpScreenWipe"] = () => Game.UI.EndAreaWipe(100, 1500, Color.Black),
    };

    /// When the game has started, and shown what it begins with.
    public static void ShowSoon(string name) => Game.DelayedFunction(0.5f, () =>
    {
        if (!Show(name)) Log.Error($"There is no screen {name}.");
    });

    /// False when there is no such screen.
    public static bool Show(string name)
    {
        if (filled.TryGetValue(name, out var show) || OfferTrial.Screens.TryGetValue(name, out show)) show();
        else if (name.StartsWith("panel") && Enum.TryParse<UIManager.Panels>(name[5..], out var panel)) Game.UI.ShowPanel(panel);
        else if (name.StartsWith("popup") && Enum.TryParse<E.PopupList>(name[5..], out var popup)) return Game.PopupM.SetActivePopup(popup) is not null;
        else if (name.StartsWith("item") && ItemTrial.Begin(name[4..]) || name.StartsWith("pet") && ItemTrial.Send(name[3..])) return true;
        else if (name.StartsWith("map") && MapTrial.Travel(name[3..]) || name.StartsWith("node") && MapTrial.Visit(name[4..])) return true;
        else if (name.StartsWith("login")) return PrizeTrial.ComeBack(name[5..]);
        else if (name.StartsWith("chest")) return PrizeTrial.Open(name[5..]);
        else if (name.StartsWith("area") && AreaTrial.Begin(name[4..])) return true;
        else if (name.StartsWith("spell")) return SpellTrial.Begin(name[5..]);
        else if (name.StartsWith("boss") && int.TryParse(name[4..], out int boss) && Enum.IsDefined((E.Boss)boss)) BossTrial.Begin((E.Boss)boss);
        else if (name.StartsWith("lastBlow") && int.TryParse(name[8..], out int weak) && Enum.IsDefined((E.Boss)weak)) BossTrial.BeginWithLastBlow((E.Boss)weak);
        else return false;
        return true;
    }

    /// What a run leads to needs one.
    static void InRun(UIManager.Panels panel)
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(Game.Data.gameModes.gameModeData[0]);
        Game.UI.ShowPanel(panel);
    }

    static void Tell(E.PopupList popup)
    {
        var tip = Game.Data.tips.tipData[0];
        Game.PopupM.SetActivePopup(popup)?.Get<PopupInfo>()?.SetValues(tip.title, tip.desc, tip.iconName, _showClose: true);
    }
}
