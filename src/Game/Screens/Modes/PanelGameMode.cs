namespace Tormalyn;

/// <summary>
/// The panel in which the player chooses the mode of the next run. The modes are on cards that slide in one after the
/// other, and slide out when the player has chosen one.
/// </summary>
public sealed partial class PanelGameMode : Panel
{
    const float hiddenX = 1800;

    /// <summary>If the next dungeon opens in fewer seconds than this, no notification is scheduled.</summary>
    const float notificationMinSeconds = 60;

    public static string WalletFullMessage
    {
        get
        {
            bool isMaxLevel = Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].GetIsMaxLevel();
            return "You have as many Dozu Voded as your wallet can hold. You can't earn any more until you "
                + (isMaxLevel ? "spend some." : "upgrade your wallet.");
        }
    }

    public static PanelGameMode Instance;
    public static float windowTransSpeed = 0.19f;

    /// <summary>Covers the first cards while the cards of the endless modes are shown.</summary>
    public static SceneObject ClickShield2;
    public static SceneObject heroModeLock;

    /// <summary>The description of hero mode. Hidden while the mode is locked.</summary>
    public static SceneObject labelDesc;

    public static Transform containerEndless, containerClassic, containerHeroMode, containerAdventure,
        containerDailyDungeon, containerMiniGame;

    /// <summary>Returns from the cards of the endless modes to the first cards.</summary>
    public static ButtonOvi buttonClose2;

    public static ButtonOvi buttonBack;
    public static Vector3 containerEndlessMainPos, containerClassicMainPos, containerHeroMainPos,
        containerAdventureMainPos, containerDungeonMainPos, containerMiniGameMainPos;
    public static Vector3 containerEndlessHiddenPos, containerClassicHiddenPos, containerHeroHiddenPos,
        containerAdventureHiddenPos, containerDungeonHiddenPos, containerMiniGameHiddenPos;
    public static bool isActive, showMiniGamesPopupOnFinish, pushedANotification;

    /// <summary>True if the player can choose a card. False while the cards slide out.</summary>
    public static bool canClick;

    /// <summary>The current animation of the cards, or the last one.</summary>
    static Routine? slideRoutine;

    public Label labelClassicBest, labelHeroBest, labelDailyDungeonBest, labelWorldProgress, labelDescDailyDungeon;
    public ButtonOvi buttonEndless, buttonClassic, buttonHeroMode, buttonAdventure, buttonMinigame;
    int lastShownSecond = -1;

    static Curves Curves => Game.curves;

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
        isActive = false;
        canClick = false;
        showMiniGamesPopupOnFinish = false;
        pushedANotification = false;
        ClickShield2 = GetChild("ClickShield2");
        buttonClose2 = Get<ButtonOvi>("cmpHeader/buttonBack2");
        buttonBack = Get<ButtonOvi>("cmpHeader/buttonBack");

        (containerEndless, containerEndlessMainPos, containerEndlessHiddenPos) = FindCard("containerEndless");
        (containerClassic, containerClassicMainPos, containerClassicHiddenPos) = FindCard("containerClassic");
        (containerHeroMode, containerHeroMainPos, containerHeroHiddenPos) = FindCard("containerHeroMode");
        (containerAdventure, containerAdventureMainPos, containerAdventureHiddenPos) = FindCard("containerAdventure");
        (containerDailyDungeon, containerDungeonMainPos, containerDungeonHiddenPos) = FindCard("containerDailyDungeon");
        (containerMiniGame, containerMiniGameMainPos, containerMiniGameHiddenPos) = FindCard("containerMiniGames");

        heroModeLock = containerHeroMode.GetChild("containerLocked");
        labelDesc = containerHeroMode.GetChild("labelDesc");
        labelClassicBest = containerClassic.Get<Label>("labelBest");
        labelHeroBest = containerHeroMode.Get<Label>("labelBest");
        labelDailyDungeonBest = containerDailyDungeon.Get<Label>("labelBest");
        labelWorldProgress = containerAdventure.Get<Label>("labelProgress");
        labelDescDailyDungeon = containerDailyDungeon.Get<Label>("labelDesc");
        buttonEndless = containerEndless.Get<ButtonOvi>("buttonGo");
        buttonClassic = containerClassic.Get<ButtonOvi>("buttonGo");
        buttonHeroMode = containerHeroMode.Get<ButtonOvi>("buttonGo");
        buttonAdventure = containerAdventure.Get<ButtonOvi>("buttonGo");
        buttonMinigame = containerMiniGame.Get<ButtonOvi>("buttonGo");
    }

    /// <summary>Finds a card. Returns the card and its positions inside and outside the screen.</summary>
    (Transform Card, Vector3 MainPosition, Vector3 HiddenPosition) FindCard(string name)
    {
        var card = GetChild(name).Transform;
        return (card, card.LocalPosition, new Vector3(hiddenX, card.LocalPosition.Y, 0));
    }

    public override void Init(Context? ctx = null)
    {
        canClick = true;
        isActive = true;
        isClosing = false;
        ClickShield2.SetActive(false);
        containerEndless.LocalPosition = containerEndlessHiddenPos;
        containerClassic.LocalPosition = containerClassicHiddenPos;
        containerHeroMode.LocalPosition = containerHeroHiddenPos;
        containerAdventure.LocalPosition = containerAdventureHiddenPos;
        containerDailyDungeon.LocalPosition = containerDungeonHiddenPos;
        containerMiniGame.LocalPosition = containerMiniGameHiddenPos;
        buttonClose2.Object.SetActive(false);
        Object.SetActive(true);

        bool isHeroModeUnlocked = Game.GetHeroModeUnlocked();
        containerHeroMode.Object.SetActive(true);
        containerClassic.Object.SetActive(true);
        labelDesc.SetActive(isHeroModeUnlocked);
        heroModeLock.SetActive(!isHeroModeUnlocked);
        buttonHeroMode.Get<TouchArea>()!.Enabled = isHeroModeUnlocked;

        buttonEndless.ClickCallback = TransInEndless;
        buttonClose2.ClickCallback = TransOutEndless;
        buttonAdventure.ClickCallback = TransOutAndAdventure;
        buttonHeroMode.ClickCallback = isHeroModeUnlocked ? TransOutAndHero : null;
        buttonClassic.ClickCallback = TransOutAndClassic;
        buttonMinigame.ClickCallback = PopupManager.ShowMiniGameGallery;
        ShowBestScores();
        slideRoutine = StartRoutine(TransIn());
    }

    void ShowBestScores()
    {
        var player = Game.CurPlayer;
        labelClassicBest.Text = Invariant.Format(player.highScore);
        labelHeroBest.Text = Invariant.Format(player.highScoreHero);
        labelHeroBest.Object.SetActive(player.highScoreHero > 0);
        labelDailyDungeonBest.Text = Invariant.Format(player.furthestDailyDungeonDist);

        labelWorldProgress.Text = Invariant.Format(PanelWorldMap.ToPercentage(PanelWorldMap.GetCompletion()));
    }

    public override void Hide()
    {
        isActive = false;
        Object.SetActive(false);
    }

    protected override void OnFrame()
    {
        UpdateDungeonCountdown();
        if (Game.CanBackOutPanel(Object)) buttonBack.OnClick();
    }

    /// <summary>
    /// Shows the time until the next dungeon opens, and schedules a notification for it. Changes the text only once per
    /// second.
    /// </summary>
    void UpdateDungeonCountdown()
    {
        float left = (float)Game.DungeonSettings.TimeRemaining.TotalSeconds - (float)Time.RealNow;
        int second = Math.Max(0, (int)left);
        if (second != lastShownSecond)
        {
            lastShownSecond = second;
            var time = TimeSpan.FromSeconds(second);
            labelDescDailyDungeon.Text = "Complete floors for Loot! Next Dungeon In: "
                + $"[4CFF4C]{time.Hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}[-]";
        }
        if (left <= notificationMinSeconds || pushedANotification) return;

        pushedANotification = true;
        ServerManager.PushNotif(second, E.PNType.NewDailyDungeon);
    }
}

/// <summary>Starts a run in a certain mode.</summary>
public sealed class ButtonSelectMode : ButtonOvi
{
    public E.GameModes gameMode;

    public override void OnClick()
    {
        if (!Game.playerActive) Game.StartGameMode(gameMode);
        base.OnClick();
    }
}
