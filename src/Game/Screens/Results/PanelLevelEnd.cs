namespace Tormalyn;

/// <summary>Between two areas: how it went, how good that was, and what comes next on the way.</summary>
public sealed partial class PanelLevelEnd : Panel
{
    const int areas = 6, paths = 5, loopPictures = 4, lastLevelOfFirstLoop = 4, hurry = 80;

    static readonly Color
        dark = new(0.1f, 0.1f, 0.1f), green = new(0.23f, 1, 0.17f), amber = new(0.93f, 0.66f, 0.11f), red = new(0.95f, 0.18f, 0.18f);

    public bool isActive, shouldShowAd, doCompletionEffect, hasShownAd;

    /// <summary>The id of the area that is done.</summary>
    public int activePath = -1;
    public SceneObject containerStats, containerProgress;
    public Widget containerGold, containerEpic, containerKills, containerTime, containerLoops;
    public Label labelGold, labelEpic, labelKills, labelTime, labelTap, labelLoops, labelRating;
    public Picture spriteLichHead;
    public readonly Picture[] spriteArea = new Picture[areas], spriteAreaCheck = new Picture[areas],
        spritePath = new Picture[paths], spriteLoopIcons = new Picture[2];

    static LevelManager Levels => Game.LevelM;

    /// <summary>The one that he goes on in. The road counts a new one only when he has left this screen.</summary>
    int Loop => Levels.completionLoops + (doCompletionEffect ? 1 : 0);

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
        for (int i = 0; i < areas; i++)
            (spriteArea[i], spriteAreaCheck[i]) =
                (containerProgress.Get<Picture>("spriteAreaComplete" + i), containerProgress.Get<Picture>("spriteAreaCheck" + i));
        for (int i = 0; i < paths; i++) spritePath[i] = containerProgress.Get<Picture>("spritePath" + (i + 1));
        spriteLoopIcons[0] = labelTap.Get<Picture>("spriteLoopLeft");
        spriteLoopIcons[1] = labelTap.Get<Picture>("spriteLoopRight");
    }

    public override void Init(Context? ctx = null)
    {
        Object.SetActive(true);
        isActive = true;
        BeginAnimation();
        Game.PlayerM.Controller.IsStopped = true;

        var level = Levels.levelData[Levels.activeLevels![Levels.curLevelIndex]];
        activePath = level.id;
        doCompletionEffect = Levels.GetWillBeLoop();
        ShowFigures();
        SetLoop(Game.ActiveGameMode!.gameType == E.GameModes.Endless && level.id == lastLevelOfFirstLoop);
        ShowMap(level.id);
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete);
        shouldShowAd = IsAdvertDue();
    }

    void ShowFigures()
    {
        float[] stats = Game.PlayerM.GetCurrentAreaStats();
        labelTime.Text = Whole(stats[RunStat.Time]);
        labelKills.Text = Whole(stats[RunStat.Kills]);
        labelGold.Text = Whole(stats[RunStat.Gold]);
        labelEpic.Text = Whole(stats[RunStat.Epic]);
        labelLoops.Text = "LOOP " + Invariant.Format(Loop);
        bool paysGold = Game.ActiveGameMode!.currency == (int)E.Currency.Gold;
        containerGold.Object.SetActive(paysGold);
        containerEpic.Object.SetActive(!paysGold);

        int rating = Levels.GetAreaRating();
        labelRating.Text = GameDetails.areaRatings[rating];
        labelRating.Color = (rating switch { < 2 => green, 2 => amber, _ => red }).WithAlpha(0);
        isFast = rating < 2;
        static string Whole(float value) => Invariant.Format(MathF.Round(value));
    }

    void ShowMap(int done)
    {
        spriteLichHead.Object.SetActive(false);
        containerLoops.Alpha = Loop > 0 && !doCompletionEffect ? 1 : 0;
        for (int i = 0; i < areas; i++)
        {
            spriteArea[i].Alpha = i <= done ? 1 : 0;
            spriteAreaCheck[i].Alpha = i < done ? 1 : 0;
            spriteArea[i].Transform.LocalScale = spriteAreaCheck[i].Transform.LocalScale = Vector3.One;
        }
        for (int i = 0; i < paths; i++) spritePath[i].Color = i < done ? Color.White : dark;
    }

    /// <summary>Never for those who have done away with adverts.</summary>
    static bool IsAdvertDue()
    {
        int rate = Game.ServerSettings.Misc.AreaClearInsterstitialAdRate;
        if (rate <= 0 || Game.CurPlayer.statsOverall[(int)E.StatsOverall.AreasCompleted] % rate != 0) return false;
        return Subscriptions.active is not { noAdsAfterAreaComplete: true }
            && Game.KeyItemM.GetKeyItemStatus(KeyItemId.ShieldOfFavor) != KeyItemStatus.On;
    }

    public void SetLoop(bool forceOn)
    {
        int loops = Loop;
        foreach (var icon in spriteLoopIcons)
        {
            icon.Object.SetActive(loops > 0 || forceOn);
            icon.SpriteName = "loop" + Invariant.Format(Math.Clamp(loops, 1, loopPictures));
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
