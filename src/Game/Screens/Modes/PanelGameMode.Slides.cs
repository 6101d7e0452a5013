namespace Tormalyn;

/// <summary>The animations of the cards, and the modes that start after the cards have slid out.</summary>
public sealed partial class PanelGameMode
{
    static IEnumerator<Wait> SlideIn(Transform card, Vector3 hiddenPosition, Vector3 mainPosition) =>
        ZelkUtils.Move(card, hiddenPosition, mainPosition, windowTransSpeed, Curves.transIn);

    /// <summary>
    /// Moves a card out of the screen. Starts at the card's current position, since the card may still be sliding in.
    /// </summary>
    static IEnumerator<Wait> SlideOut(Transform card, Vector3 hiddenPosition) =>
        ZelkUtils.Move(card, card.LocalPosition, hiddenPosition, windowTransSpeed, Curves.transOut);

    static IEnumerator<Wait> EndlessOut() => SlideOut(containerEndless, containerEndlessHiddenPos);
    static IEnumerator<Wait> ClassicOut() => SlideOut(containerClassic, containerClassicHiddenPos);
    static IEnumerator<Wait> HeroOut() => SlideOut(containerHeroMode, containerHeroHiddenPos);
    static IEnumerator<Wait> AdventureOut() => SlideOut(containerAdventure, containerAdventureHiddenPos);
    static IEnumerator<Wait> DungeonOut() => SlideOut(containerDailyDungeon, containerDungeonHiddenPos);
    static IEnumerator<Wait> MiniGamesOut() => SlideOut(containerMiniGame, containerMiniGameHiddenPos);

    static IEnumerator<Wait> TransIn()
    {
        yield return Wait.For(SlideIn(containerEndless, containerEndlessHiddenPos, containerEndlessMainPos));
        yield return Wait.For(SlideIn(containerDailyDungeon, containerDungeonHiddenPos, containerDungeonMainPos));
        yield return Wait.For(SlideIn(containerAdventure, containerAdventureHiddenPos, containerAdventureMainPos));
        yield return Wait.For(SlideIn(containerMiniGame, containerMiniGameHiddenPos, containerMiniGameMainPos));

        // Doesn't open the gallery if the player has opened another popup while the cards were sliding in.
        bool canShowGallery = PopupManager.AcceptsInput(Instance.Object);
        if (showMiniGamesPopupOnFinish && canShowGallery) PopupManager.ShowMiniGameGallery();
        showMiniGamesPopupOnFinish = false;
    }

    /// <summary>
    /// Plays the animation after the player has chosen a card. Stops the current animation, so that the player doesn't
    /// have to wait until all cards have slid in. No other card can be chosen until <see cref="canClick"/> is set
    /// again: by the animation, or when the panel is opened after a run.
    /// </summary>
    static void PlayCardAnimation(IEnumerator<Wait> animation)
    {
        if (!canClick) return;

        canClick = false;
        showMiniGamesPopupOnFinish = false;
        slideRoutine?.Stop();
        slideRoutine = Instance.StartRoutine(animation);
    }

    /// <summary>
    /// Slides the cards out and starts a mode. From then on, the panel's back button no longer works.
    /// </summary>
    static void StartMode(E.GameModes mode, Action start)
    {
        if (canClick) Instance.isClosing = true;
        PlayCardAnimation(SlideOutAndStart(mode, start));
    }

    public static void TransInEndless() => PlayCardAnimation(OpenEndless());
    public static void TransOutEndless() => PlayCardAnimation(CloseEndless());

    public static void TransOutAndClassic() =>
        StartMode(E.GameModes.Endless, static () => Game.StartGameMode(E.GameModes.Endless));

    public static void TransOutAndAdventure() =>
        StartMode(E.GameModes.Challenge, static () => Game.StartGameMode(E.GameModes.Challenge));

    public static void TransOutAndDungeon() => StartMode(E.GameModes.DailyDungeon, StartDungeon);

    /// <summary>Starts the daily dungeon. If the dungeon can't be opened, shows the cards again.</summary>
    static void StartDungeon()
    {
        Game.StartDailyD();
        if (!Game.playerActive) Instance.Init();
    }

    /// <summary>
    /// Starts hero mode. If the hero's wallet is full, explains first that he can't earn any epic coins in the run.
    /// </summary>
    public static void TransOutAndHero()
    {
        if (!canClick) return;

        float walletSize = Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet);
        if (Game.CurPlayer.currencyEpicCoins < walletSize) Start();
        else ShowInfo("Dozu Voded", WalletFullMessage, "keyItemIcon_0", Start);

        static void Start() => StartMode(E.GameModes.Hero, static () => Game.StartGameMode(E.GameModes.Hero));
    }

    static void ShowInfo(string title, string text, string icon, Action onClosed) =>
        Game.PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(title, text, icon, onClosed);

    /// <summary>Slides in the two cards for endless runs, in front of the other cards.</summary>
    static IEnumerator<Wait> OpenEndless()
    {
        ClickShield2.SetActive(true);

        // The animation of the first cards may have been stopped before they had all arrived.
        containerDailyDungeon.LocalPosition = containerDungeonMainPos;
        containerAdventure.LocalPosition = containerAdventureMainPos;
        containerMiniGame.LocalPosition = containerMiniGameMainPos;
        canClick = true;
        yield return Wait.For(SlideIn(containerClassic, containerClassicHiddenPos, containerClassicMainPos));
        yield return Wait.For(SlideIn(containerHeroMode, containerHeroHiddenPos, containerHeroMainPos));

        var tipsSeen = Game.CurPlayer.tipsSeen;
        bool isTipNeeded = tipsSeen[TipId.HeroMode] == 0 && Game.GetHeroModeUnlocked();
        if (isTipNeeded && PopupManager.AcceptsInput(Instance.Object))
        {
            tipsSeen[TipId.HeroMode] = 1;
            var tip = Game.Data.tips.tipData[TipId.HeroMode];
            ShowInfo(tip.title, tip.desc, tip.iconName, Game.FireWorkShow);
        }
        buttonClose2.Object.SetActive(true);
    }

    static IEnumerator<Wait> CloseEndless()
    {
        buttonClose2.Object.SetActive(false);
        Instance.StartRoutine(ClassicOut());
        yield return Wait.For(HeroOut());
        ClickShield2.SetActive(false);
        canClick = true;
    }

    static IEnumerator<Wait> SlideOutAndStart(E.GameModes mode, Action start)
    {
        yield return Wait.For(TransOutCR(mode));
        start();
    }

    public static IEnumerator<Wait> TransOutCR(E.GameModes mode)
    {
        Game.ClickEffect();
        switch (mode)
        {
            case E.GameModes.Endless:
                yield return Wait.For(ClassicOut());
                Instance.StartRoutine(HeroOut());
                Analytics.ReportEvent("Game Mode - Endless", "Endless mode started?", true);
                break;
            case E.GameModes.Hero:
                yield return Wait.For(HeroOut());
                Instance.StartRoutine(ClassicOut());
                Analytics.ReportEvent("Game Mode - Hero", "Hero mode started?", true);
                break;
            case E.GameModes.Challenge:
                yield return Wait.For(AdventureOut());
                Instance.StartRoutine(EndlessOut());
                Instance.StartRoutine(MiniGamesOut());
                yield return Wait.For(DungeonOut());
                Analytics.ReportEvent("Game Mode - Challenge", "Challenge mode started?", true);
                break;
            case E.GameModes.DailyDungeon:
                yield return Wait.For(DungeonOut());
                Instance.StartRoutine(EndlessOut());
                Instance.StartRoutine(MiniGamesOut());
                yield return Wait.For(AdventureOut());
                Analytics.ReportEvent("Game Mode - Dungeon", "Daily Dungoen started?", true);
                break;
        }
    }
}
