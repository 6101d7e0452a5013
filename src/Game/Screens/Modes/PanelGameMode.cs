namespace Tormalyn;

/// <summary>
/// Where the next run is chosen: a card for each way to play. They slide in one after the other, and out when one was
/// taken.
/// </summary>
public sealed partial class PanelGameMode : Panel
{
    const float hiddenX = 1800, oneMinute = 60;

    public static string WalletFullMessage => "You have as many Dozu Voded as your wallet can hold, you cannot earn any more until you "
        + (Game.Data.keyItems.keyItemData[KeyItemId.EpicWallet].GetIsMaxLevel() ? "spend some." : "upgrade your wallet.");

    public static PanelGameMode Instance;
    public static float windowTransSpeed = 0.19f;

    /// <summary>Lies over the first cards while those of the endless road are out.</summary>
    public static SceneObject ClickShield2;
    public static SceneObject heroModeLock, labelDesc;
    public static Transform containerEndless, containerClassic, containerHeroMode, containerAdventure,
        containerDailyDungeon, containerMiniGame;
    public static ButtonOvi buttonClose2, buttonBack;
    public static Vector3 containerEndlessMainPos, containerClassicMainPos, containerHeroMainPos, containerAdventureMainPos,
        containerDungeonMainPos, containerMiniGameMainPos;
    public static Vector3 containerEndlessHiddenPos, containerClassicHiddenPos, containerHeroHiddenPos, containerAdventureHiddenPos,
        containerDungeonHiddenPos, containerMiniGameHiddenPos;
    public static bool isActive, showMiniGamesPopupOnFinish, pushedANotification;

    /// <summary>The cards take touches. They do not while they slide out.</summary>
    public static bool canClick;

    /// <summary>What slides now, or slid last.</summary>
    static Routine? sliding;

    public Label labelClassicBest, labelHeroBest, labelDailyDungeonBest, labelWorldProgress, labelDescDailyDungeon;
    public ButtonOvi buttonEndless, buttonClassic, buttonHeroMode, buttonAdventure, buttonMinigame;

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

        (containerEndless, containerEndlessMainPos, containerEndlessHiddenPos) = Card("containerEndless");
        (containerClassic, containerClassicMainPos, containerClassicHiddenPos) = Card("containerClassic");
        (containerHeroMode, containerHeroMainPos, containerHeroHiddenPos) = Card("containerHeroMode");
        (containerAdventure, containerAdventureMainPos, containerAdventureHiddenPos) = Card("containerAdventure");
        (containerDailyDungeon, containerDungeonMainPos, containerDungeonHiddenPos) = Card("containerDailyDungeon");
        (containerMiniGame, containerMiniGameMainPos, containerMiniGameHiddenPos) = Card("containerMiniGames");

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

    (Transform Card, Vector3 Shown, Vector3 Hidden) Card(string name)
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

        bool isHeroOpen = Game.GetHeroModeUnlocked();
        containerHeroMode.Object.SetActive(true);
        containerClassic.Object.SetActive(true);
        labelDesc.SetActive(isHeroOpen);
        heroModeLock.SetActive(!isHeroOpen);
        buttonHeroMode.Get<TouchArea>()!.Enabled = isHeroOpen;

        buttonEndless.ClickCallback = TransInEndless;
        buttonClose2.ClickCallback = TransOutEndless;
        buttonAdventure.ClickCallback = TransOutAndAdventure;
        buttonHeroMode.ClickCallback = isHeroOpen ? TransOutAndHero : null;
        buttonClassic.ClickCallback = TransOutAndClassic;
        buttonMinigame.ClickCallback = PopupManager.ShowMiniGameGallery;
        ShowRecords();
        sliding = StartRoutine(TransIn());
    }

    void ShowRecords()
    {
        var player = Game.CurPlayer;
        labelClassicBest.Text = Invariant.Format(player.highScore);
        labelHeroBest.Text = Invariant.Format(player.highScoreHero);
        labelHeroBest.Object.SetActive(player.highScoreHero > 0);
        labelDailyDungeonBest.Text = Invariant.Format(player.furthestDailyDungeonDist);
        labelWorldProgress.Text = Game.MapM.GetCompleteCount() is [> 0 and var total, var completed]
            ? Invariant.Format(MathF.Round((float)completed / total * 1000) / 10) : "0";
    }

    public override void Hide()
    {
        isActive = false;
        Object.SetActive(false);
    }

    protected override void OnFrame()
    {
        CountDown();
        if (Game.CanBackOutPanel(Object)) buttonBack.OnClick();
    }

    int shownSecond = -1;

    /// <summary>Until the dungeon changes. The text is written anew once a second.</summary>
    void CountDown()
    {
        float left = (float)Game.DungeonSettings.TimeRemaining.TotalSeconds - (float)Time.RealNow;
        int second = Math.Max(0, (int)left);
        if (second != shownSecond)
        {
            shownSecond = second;
            var time = TimeSpan.FromSeconds(second);
            labelDescDailyDungeon.Text =
                $"Complete floors for Loot! Next Dungeon In: [4CFF4C]{time.Hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}[-]";
        }
        if (left <= oneMinute || pushedANotification) return;
        pushedANotification = true;
        ServerManager.PushNotif(second, E.PNType.NewDailyDungeon);
    }
}

public sealed class ButtonSelectMode : ButtonOvi
{
    public E.GameModes gameMode;

    public override void OnClick()
    {
        if (!Game.playerActive) Game.StartGameMode(gameMode);
        base.OnClick();
    }
}
