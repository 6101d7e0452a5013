namespace Tormalyn;

/// <summary>How the cards come and go, and what they start when they have gone.</summary>
public sealed partial class PanelGameMode
{
    static IEnumerator<Wait> In(Transform card, Vector3 hidden, Vector3 shown) =>
        ZelkUtils.Move(card, hidden, shown, windowTransSpeed, Curves.transIn);

    /// <summary>From where it is: it may still have been on its way in.</summary>
    static IEnumerator<Wait> Out(Transform card, Vector3 hidden) =>
        ZelkUtils.Move(card, card.LocalPosition, hidden, windowTransSpeed, Curves.transOut);

    static IEnumerator<Wait> EndlessOut() => Out(containerEndless, containerEndlessHiddenPos);
    static IEnumerator<Wait> ClassicOut() => Out(containerClassic, containerClassicHiddenPos);
    static IEnumerator<Wait> HeroOut() => Out(containerHeroMode, containerHeroHiddenPos);
    static IEnumerator<Wait> AdventureOut() => Out(containerAdventure, containerAdventureHiddenPos);
    static IEnumerator<Wait> DungeonOut() => Out(containerDailyDungeon, containerDungeonHiddenPos);
    static IEnumerator<Wait> MiniGamesOut() => Out(containerMiniGame, containerMiniGameHiddenPos);

    static IEnumerator<Wait> TransIn()
    {
        yield return Wait.For(In(containerEndless, containerEndlessHiddenPos, containerEndlessMainPos));
        yield return Wait.For(In(containerDailyDungeon, containerDungeonHiddenPos, containerDungeonMainPos));
        yield return Wait.For(In(containerAdventure, containerAdventureHiddenPos, containerAdventureMainPos));
        yield return Wait.For(In(containerMiniGame, containerMiniGameHiddenPos, containerMiniGameMainPos));
        // The player may have chosen something else while the cards slid in.
        if (showMiniGamesPopupOnFinish && PopupManager.AcceptsInput(Instance.Object)) PopupManager.ShowMiniGameGallery();
        showMiniGamesPopupOnFinish = false;
    }

    /// <summary>
    /// Only one card at a time can be taken, and nobody has to wait for the others to slide in. Those that lead to a
    /// run stay taken: the panel opens anew after it.
    /// </summary>
    static void Take(IEnumerator<Wait> slides)
    {
        if (!canClick) return;
        canClick = showMiniGamesPopupOnFinish = false;
        sliding?.Stop();
        sliding = Instance.StartRoutine(slides);
    }

    /// <summary>From then on there is no way back.</summary>
    static void TakeAndLeave(E.GameModes mode, Action start)
    {
        if (canClick) Instance.isClosing = true;
        Take(Leave(mode, start));
    }

    public static void TransInEndless() => Take(OpenEndless());
    public static void TransOutEndless() => Take(CloseEndless());
    public static void TransOutAndClassic() => TakeAndLeave(E.GameModes.Endless, static () => Game.StartGameMode(E.GameModes.Endless));
    public static void TransOutAndAdventure() =>
        TakeAndLeave(E.GameModes.Challenge, static () => Game.StartGameMode(E.GameModes.Challenge));
    public static void TransOutAndDungeon() => TakeAndLeave(E.GameModes.DailyDungeon, StartDungeon);

    /// <summary>One that can't be opened leaves the player with his cards.</summary>
    static void StartDungeon()
    {
        Game.StartDailyD();
        if (!Game.playerActive) Instance.Init();
    }

    /// <summary>Who has as much as his wallet holds hears first that he will earn nothing.</summary>
    public static void TransOutAndHero()
    {
        if (!canClick) return;
        if (Game.KeyItemM.GetKeyItemValue(KeyItemId.EpicWallet) > Game.CurPlayer.currencyEpicCoins) Start();
        else
            Tell("Dozu Voded", WalletFullMessage, "keyItemIcon_0", Start);

        static void Start() => TakeAndLeave(E.GameModes.Hero, static () => Game.StartGameMode(E.GameModes.Hero));
    }

    static void Tell(string title, string text, string icon, Action closed) =>
        Game.PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(title, text, icon, closed);

    static IEnumerator<Wait> OpenEndless()
    {
        ClickShield2.SetActive(true);
        // They may still have been on their way.
        containerDailyDungeon.LocalPosition = containerDungeonMainPos;
        containerAdventure.LocalPosition = containerAdventureMainPos;
        containerMiniGame.LocalPosition = containerMiniGameMainPos;
        canClick = true;
        yield return Wait.For(In(containerClassic, containerClassicHiddenPos, containerClassicMainPos));
        yield return Wait.For(In(containerHeroMode, containerHeroHiddenPos, containerHeroMainPos));
        var seen = Game.CurPlayer.tipsSeen;
        if (seen[TipId.HeroMode] == 0 && Game.GetHeroModeUnlocked() && PopupManager.AcceptsInput(Instance.Object))
        {
            seen[TipId.HeroMode] = 1;
            var tip = Game.Data.tips.tipData[TipId.HeroMode];
            Tell(tip.title, tip.desc, tip.iconName, Game.FireWorkShow);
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

    static IEnumerator<Wait> Leave(E.GameModes mode, Action start)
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
