namespace Tormalyn;

/// <summary>
/// The last chance of a fallen hero. It runs out by itself, and the first thing that is chosen counts.
/// </summary>
public sealed class PopupRevive : Component
{
    const int price = 100;
    const float slideTime = 0.25f, bulge = 1.2f, bulgeTime = 0.2f, hiddenAbove = 420, asleep = 0.5f;

    public static ReviveBonus bonus;
    public static Label desc;
    public static int secsLeft;

    /// <summary>Both panels have come in.</summary>
    public static bool canWatchAd;

    public Vector3 mainPosition = Vector3.Zero, startPosition = new(1500, 0, 0), endPosition = new(-1500, 0, 0);
    public Vector3 bonusHiddenPosition, bonusMainPosition;
    public Curve? transition, bulgeIn, bulgeOut;
    public ButtonOvi buttonPay, buttonYes, buttonClose;
    public Label buttonPayLabel, labelCountDown;
    public Picture buttonYesSprite, spriteCountDown;
    public SpriteRenderer deadPlayer;
    public float curTime;
    public int totalSecs;
    public bool cantAffordClicked, canClickClose = true;
    public Buds buds;

    /// <summary>Something was chosen, so the time stands still and nothing else can be.</summary>
    bool isDecided, isAwake;
    AccidentalTapGuard attention;
    Transform main, bonusPanel;

    protected override void OnCreate()
    {
        buds = Buddy.GetBuds(Transform);
        main = buds["Main"]!.t;
        bonusPanel = buds["Bonus"]!.t;
        main.LocalPosition = startPosition;
        var place = bonusPanel.LocalPosition;
        bonusMainPosition = new Vector3(place.X, -552.8f, 0);
        bonusHiddenPosition = place + new Vector3(0, hiddenAbove, 0);
        bonusPanel.LocalPosition = bonusHiddenPosition;
        bonusPanel.Object.SetActive(false);

        labelCountDown = Named<Label>("labelCountDown");
        spriteCountDown = Named<Picture>("spriteCountDown");
        desc = Named<Label>("Bonus_Desc");
        buttonPay = Named<ButtonOvi>("Main_buttonPay");
        buttonPayLabel = Named<Label>("Main_buttonPay_label");
        buttonPayLabel.Text = $"{price} TO REVIVE";
        buttonYes = Named<ButtonOvi>("Main_buttonYes");
        buttonYesSprite = Named<Picture>("Main_buttonYes");
        buttonClose = Named<ButtonOvi>("Main_buttonClose");
        buttonPay.ClickCallback = TransitionOutPayEpic;
        buttonYes.ClickCallback = TryWatchAd;
        buttonClose.ClickCallback = Close;
        deadPlayer = Named<SpriteRenderer>("Main_PlayerDead");
        deadPlayer.Sprite = Game.GetPlayerAnimSprite("death_5");
    }

    T Named<T>(string name) where T : Component => buds[name]!.Get<T>()!;

    protected override void OnEnable() => Init(GameDetails.playerRevivePopUpTime);

    public void Init(int secsLeft)
    {
        canWatchAd = false;
        canClickClose = true;
        curTime = 0;
        bonus = (ReviveBonus)Rng.Range(0, (int)ReviveBonus.COUNT);
        PopupRevive.secsLeft = totalSecs = secsLeft;
        attention = new(maxSeconds: 3);
        SetAwake(false);
        SetBonus(true);
        UpdateTime();
        StartRoutine(TransitionInCR());
    }

    /// <summary>Tells what the hero will have, or gives it to him.</summary>
    public static void SetBonus(bool display)
    {
        if (display) desc.Text = ReviveBonuses.Describe(bonus);
        else ReviveBonuses.Apply(bonus);
    }

    protected override void OnFrame()
    {
        if (isDecided) return;
        curTime += Game.Clock.deltaTime;
        attention.Advance(Game.Clock.deltaTime);
        if (!isAwake && attention.HasEnded && secsLeft < totalSecs) SetAwake(true);
        if (curTime >= 1)
        {
            curTime = 0;
            secsLeft--;
            if (secsLeft < 0) Decide(TransitionOutCR());
            else UpdateTime();
        }
        spriteCountDown.FillAmount = (secsLeft - curTime) / totalSecs;
    }

    void Decide(IEnumerator<Wait> outcome)
    {
        isDecided = true;
        canClickClose = false;
        StartRoutine(outcome);
    }

    /// <summary>From green to red.</summary>
    public void UpdateTime()
    {
        labelCountDown.Text = Invariant.Format(secsLeft);
        Game.BulgeMe(labelCountDown.Transform, bulge, bulgeTime, bulgeOut, bulgeIn);
        float share = Math.Clamp((float)secsLeft / totalSecs, 0, 1);
        labelCountDown.Color = new Color(1 - share, share, 0, 1);
    }

    /// <summary>For its first second he can only read.</summary>
    void SetAwake(bool awake)
    {
        isAwake = awake;
        foreach (var button in new[] { buttonPay, buttonYes, buttonClose })
        {
            button.Get<TouchArea>()!.Enabled = isAwake;
            button.Get<Widget>()!.Alpha = isAwake ? 1 : asleep;
        }
    }

    public void Close()
    {
        if (canClickClose)
        {
            curTime = 1;
            secsLeft = 0;
            canClickClose = false;
        }
    }

    public void TransitionOutPayEpic()
    {
        if (isDecided) return;
        canClickClose = false;
        if (Game.PlayerM.HasCurrency(E.Currency.Epic, price)) Decide(TransitionOutPayEpicCR());
        else if (!cantAffordClicked)
        {
            cantAffordClicked = true;
            buttonPayLabel.Color = new Color(1, 0, 0, 1);
            Game.BulgeMe(buttonPayLabel.Transform, bulge, bulgeTime, bulgeOut, bulgeIn);
        }
    }

    public void TryWatchAd()
    {
        if (!canWatchAd || isDecided) return;
        if (ZelkADS.IsRewardedAdReady("default")) Decide(TransitionOutPlusAdCR());
        else buttonYesSprite.Color = new Color(1, 0, 0, 1);
    }

    IEnumerator<Wait> TransitionInCR()
    {
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, slideTime, transition));
        bonusPanel.Object.SetActive(true);
        canWatchAd = true;
        yield return Wait.For(ZelkUtils.Move(bonusPanel, bonusHiddenPosition, bonusMainPosition, slideTime, transition));
    }

    IEnumerator<Wait> SlideOut()
    {
        yield return Wait.For(ZelkUtils.Move(bonusPanel, bonusMainPosition, bonusHiddenPosition, slideTime, transition));
        bonusPanel.Object.SetActive(false);
        yield return Wait.For(ZelkUtils.Move(main, mainPosition, endPosition, slideTime, transition));
    }

    IEnumerator<Wait> TransitionOutCR()
    {
        ServerManager.ReportMetricV2(nameof(E.MetricType.WatchedAdReviveNo), 1);
        Game.PlayerM.deathAdCounts++;
        yield return Wait.For(SlideOut());
        this.ClosePopup();
        Game.PlayerM.GameOverWipeNow();
    }

    IEnumerator<Wait> TransitionOutPayEpicCR()
    {
        Game.PlayerM.DecreaseCurrency(E.Currency.Epic, price);
        yield return Wait.For(SlideOut());
        ServerManager.ReportMetricV2(nameof(E.MetricType.PayedEpicToRevive), 1);
        Revive();
    }

    IEnumerator<Wait> TransitionOutPlusAdCR()
    {
        yield return Wait.For(SlideOut());
        if (ZelkADS.IsRewardedAdReady("default"))
        {
            ServerManager.ReportMetricV2(nameof(E.MetricType.WatchedAdReviveYes), 1);
            ZelkADS.ShowRewardedAd(onSuccess, "default");
            yield break;
        }
        // The time runs again, and ends the offer.
        isDecided = false;
        Game.PopupM.ShowNotice("ERROR", "No Ads Available at this moment, check back later.");
    }

    public void onSuccess(bool ok)
    {
        if (ok) Revive();
        else
        {
            this.ClosePopup();
            Game.PlayerM.GameOverWipeNow();
        }
    }

    void Revive()
    {
        this.ClosePopup();
        Game.PlayerM.deathAdCounts++;
        Game.PlayerM.Revive();
        SetBonus(false);
    }
}
