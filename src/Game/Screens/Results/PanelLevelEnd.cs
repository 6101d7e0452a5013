namespace Tormalyn;

/// <summary>The panel between two areas of a run, with the stats and rating of the last area and a map.</summary>
public sealed partial class PanelLevelEnd : Panel
{
    const int areaCount = 6, pathCount = 5, loopIconCount = 4, lastLevelOfFirstLoop = 4;

    /// <summary>The speed of the animation after the player has tapped the screen. The normal speed is 1.</summary>
    const int impatientSpeed = 80;

    static readonly Color lockedColor = new(0.1f, 0.1f, 0.1f);
    static readonly Color green = new(0.23f, 1, 0.17f);
    static readonly Color amber = new(0.93f, 0.66f, 0.11f);
    static readonly Color red = new(0.95f, 0.18f, 0.18f);

    public bool isActive, shouldShowAd, hasShownAd;

    /// <summary>True if the hero has just completed a whole loop of areas.</summary>
    public bool doCompletionEffect;

    /// <summary>The id of the completed area.</summary>
    public int activePath = -1;
    public SceneObject containerStats, containerProgress;
    public Widget containerGold, containerEpic, containerKills, containerTime, containerLoops;
    public Label labelGold, labelEpic, labelKills, labelTime, labelTap, labelLoops, labelRating;
    public Picture spriteLichHead;
    public readonly Picture[] spriteArea = new Picture[areaCount], spriteAreaCheck = new Picture[areaCount],
        spritePath = new Picture[pathCount], spriteLoopIcons = new Picture[2];

    static LevelManager LevelM => Game.LevelM;

    /// <summary>
    /// The number of the loop in which the run continues. A loop is one pass through all areas.
    /// <see cref="LevelManager.completionLoops"/> only increases after this panel has closed.
    /// </summary>
    int CurrentLoop => LevelM.completionLoops + (doCompletionEffect ? 1 : 0);

    protected override void OnCreate()
    {
        base.OnCreate();
        containerStats = GetChild("containerStats");
        containerProgress = GetChild("containerProgress");
        containerLoops = Get<Widget>("containerLoop");
        containerGold = containerStats.Get<Widget>("containerGold");
        containerEpic = containerStats.Get<Widget>("containerEpic");
        containerKills = containerStats.Get<Widget>("containerKills");
        containerTime = containerStats.Get<Widget>("containerTime");
        labelGold = containerGold.Get<Label>("labelGold");
        labelEpic = containerEpic.Get<Label>("labelEpic");
        labelKills = containerKills.Get<Label>("labelKills");
        labelTime = containerTime.Get<Label>("labelTime");
        labelRating = containerStats.Get<Label>("labelRate");
        labelTap = Get<Label>("labelTap");
        labelLoops = containerLoops.Get<Label>("labelLoops");
        spriteLichHead = containerProgress.Get<Picture>("spriteLichHead");
        for (int i = 0; i < areaCount; i++)
        {
            spriteArea[i] = containerProgress.Get<Picture>("spriteAreaComplete" + i);
            spriteAreaCheck[i] = containerProgress.Get<Picture>("spriteAreaCheck" + i);
        }
        for (int i = 0; i < pathCount; i++) spritePath[i] = containerProgress.Get<Picture>("spritePath" + (i + 1));
        spriteLoopIcons[0] = labelTap.Get<Picture>("spriteLoopLeft");
        spriteLoopIcons[1] = labelTap.Get<Picture>("spriteLoopRight");
    }

    public override void Init(Context? ctx = null)
    {
        Object.SetActive(true);
        isActive = true;
        StartAnimation();
        Game.PlayerM.Controller.IsStopped = true;

        var level = LevelM.levelData[LevelM.activeLevels![LevelM.curLevelIndex]];
        activePath = level.id;
        doCompletionEffect = LevelM.GetWillBeLoop();
        ShowStats();

        bool isEndless = Game.ActiveGameMode!.gameType == E.GameModes.Endless;
        SetLoop(forceOn: isEndless && level.id == lastLevelOfFirstLoop);
        ShowMap(level.id);
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete);
        shouldShowAd = IsAdDue();
    }

    void ShowStats()
    {
        float[] stats = Game.PlayerM.GetCurrentAreaStats();
        labelTime.Text = FormatRounded(stats[RunStat.Time]);
        labelKills.Text = FormatRounded(stats[RunStat.Kills]);
        labelGold.Text = FormatRounded(stats[RunStat.Gold]);
        labelEpic.Text = FormatRounded(stats[RunStat.Epic]);
        labelLoops.Text = "LOOP " + Invariant.Format(CurrentLoop);
        bool paysGold = Game.ActiveGameMode!.currency == (int)E.Currency.Gold;
        containerGold.Object.SetActive(paysGold);
        containerEpic.Object.SetActive(!paysGold);

        int rating = LevelM.GetAreaRating();
        labelRating.Text = GameDetails.areaRatings[rating];
        var ratingColor = rating switch
        {
            < 2 => green,
            2 => amber,
            _ => red,
        };
        labelRating.Color = ratingColor.WithAlpha(0);
        isGoodRating = rating < 2;

        static string FormatRounded(float value) => Invariant.Format(MathF.Round(value));
    }

    void ShowMap(int completedArea)
    {
        spriteLichHead.Object.SetActive(false);
        containerLoops.Alpha = CurrentLoop > 0 && !doCompletionEffect ? 1 : 0;
        for (int i = 0; i < areaCount; i++)
        {
            spriteArea[i].Alpha = i <= completedArea ? 1 : 0;
            spriteAreaCheck[i].Alpha = i < completedArea ? 1 : 0;
            spriteArea[i].Transform.LocalScale = Vector3.One;
            spriteAreaCheck[i].Transform.LocalScale = Vector3.One;
        }
        for (int i = 0; i < pathCount; i++) spritePath[i].Color = i < completedArea ? Color.White : lockedColor;
    }

    /// <summary>
    /// Returns true after every few areas, unless the player's subscription or the Shield of Favor removes the ads.
    /// </summary>
    static bool IsAdDue()
    {
        int areasPerAd = Game.ServerSettings.Misc.AreaClearInsterstitialAdRate;
        if (areasPerAd <= 0) return false;
        if (Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted] % areasPerAd != 0) return false;

        bool isSubscriptionAdFree = Subscriptions.active is { noAdsAfterAreaComplete: true };
        return !isSubscriptionAdFree && Game.KeyItemM.GetKeyItemStatus(KeyItemId.ShieldOfFavor) != KeyItemStatus.On;
    }

    /// <summary>
    /// Shows icons with the number of the current loop beside "TAP TO CONTINUE". During the first loop, the icons are
    /// hidden unless <paramref name="forceOn"/> is true.
    /// </summary>
    public void SetLoop(bool forceOn)
    {
        int loop = CurrentLoop;
        foreach (var icon in spriteLoopIcons)
        {
            icon.Object.SetActive(loop > 0 || forceOn);
            icon.SpriteName = "loop" + Invariant.Format(Math.Clamp(loop, 1, loopIconCount));
        }
    }

    public override void Hide()
    {
        isActive = false;
        labelTap.Object.SetActive(false);
        Object.SetActive(false);
        if (Game.PlayerM is { Controller: { } hero } && hero.Exists()) hero.IsStopped = false;
    }
}
