namespace Tormalyn;

/// <summary>
/// Offers to revive the hero for epic coins or for watching an ad. The run ends if the player doesn't choose within a
/// few seconds.
/// </summary>
public sealed class PopupRevive : Component
{
    const int price = 100;
    const float slideTime = 0.25f, bulgeScale = 1.2f, bulgeTime = 0.2f, bonusHiddenOffsetY = 420, disabledAlpha = 0.5f;

    public static ReviveBonus bonus;
    public static Label desc;
    public static int secsLeft;

    /// <summary>True after the popup has slid in.</summary>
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

    /// <summary>True once the player has chosen or the time has run out. The buttons do nothing from then on.</summary>
    bool isCountdownStopped;

    bool areButtonsEnabled;
    AccidentalTapGuard tapGuard;
    Transform main, bonusPanel;

    protected override void OnCreate()
    {
        buds = Buddy.GetBuds(Transform);
        main = buds["Main"]!.t;
        bonusPanel = buds["Bonus"]!.t;
        main.LocalPosition = startPosition;
        var bonusPosition = bonusPanel.LocalPosition;
        bonusMainPosition = new Vector3(bonusPosition.X, -552.8f, 0);
        bonusHiddenPosition = bonusPosition + new Vector3(0, bonusHiddenOffsetY, 0);
        bonusPanel.LocalPosition = bonusHiddenPosition;
        bonusPanel.Object.SetActive(false);

        labelCountDown = GetByName<Label>("labelCountDown");
        spriteCountDown = GetByName<Picture>("spriteCountDown");
        desc = GetByName<Label>("Bonus_Desc");
        buttonPay = GetByName<ButtonOvi>("Main_buttonPay");
        buttonPayLabel = GetByName<Label>("Main_buttonPay_label");
        buttonPayLabel.Text = $"{price} TO REVIVE";
        buttonYes = GetByName<ButtonOvi>("Main_buttonYes");
        buttonYesSprite = GetByName<Picture>("Main_buttonYes");
        buttonClose = GetByName<ButtonOvi>("Main_buttonClose");
        buttonPay.ClickCallback = TransitionOutPayEpic;
        buttonYes.ClickCallback = TryWatchAd;
        buttonClose.ClickCallback = Close;
        deadPlayer = GetByName<SpriteRenderer>("Main_PlayerDead");
        deadPlayer.Sprite = Game.GetPlayerAnimSprite("death_5");
    }

    /// <summary>Returns the component on the scene object with this name, which is unique in the popup.</summary>
    T GetByName<T>(string name) where T : Component => buds[name]!.Get<T>()!;

    protected override void OnEnable() => Init(GameDetails.playerRevivePopUpTime);

    public void Init(int secsLeft)
    {
        canWatchAd = false;
        canClickClose = true;
        curTime = 0;
        bonus = (ReviveBonus)Rng.Range(0, (int)ReviveBonus.COUNT);
        PopupRevive.secsLeft = secsLeft;
        totalSecs = secsLeft;
        tapGuard = new(maxSeconds: 3);
        SetButtonsEnabled(false);
        SetBonus(display: true);
        UpdateTime();
        StartRoutine(TransitionInCR());
    }

    /// <summary>Describes the bonus for revived heroes, or gives it to the hero.</summary>
    /// <param name="display">True to describe the bonus, false to give it.</param>
    public static void SetBonus(bool display)
    {
        if (display) desc.Text = ReviveBonuses.Describe(bonus);
        else ReviveBonuses.Apply(bonus);
    }

    protected override void OnFrame()
    {
        if (isCountdownStopped) return;

        curTime += Game.Clock.deltaTime;
        tapGuard.Advance(Game.Clock.deltaTime);
        bool hasShownFirstSecond = secsLeft < totalSecs;
        if (!areButtonsEnabled && tapGuard.HasEnded && hasShownFirstSecond) SetButtonsEnabled(true);

        if (curTime >= 1)
        {
            curTime = 0;
            secsLeft--;
            if (secsLeft < 0) StartOutcome(TransitionOutCR());
            else UpdateTime();
        }
        spriteCountDown.FillAmount = (secsLeft - curTime) / totalSecs;
    }

    /// <summary>Stops the countdown, and revives the hero or ends the run.</summary>
    void StartOutcome(IEnumerator<Wait> outcome)
    {
        isCountdownStopped = true;
        canClickClose = false;
        StartRoutine(outcome);
    }

    /// <summary>Shows the remaining seconds. The color changes from green to red.</summary>
    public void UpdateTime()
    {
        labelCountDown.Text = Invariant.Format(secsLeft);
        Game.BulgeMe(labelCountDown.Transform, bulgeScale, bulgeTime, bulgeOut, bulgeIn);
        float remaining = Math.Clamp((float)secsLeft / totalSecs, 0, 1);
        labelCountDown.Color = new Color(1 - remaining, remaining, 0, 1);
    }

    /// <summary>
    /// Enables or disables the buttons. At first, they are disabled for one to three seconds, so that the player doesn't
    /// press one by accident while still tapping to attack.
    /// </summary>
    void SetButtonsEnabled(bool isEnabled)
    {
        areButtonsEnabled = isEnabled;
        foreach (var button in new[] { buttonPay, buttonYes, buttonClose })
        {
            button.Get<TouchArea>()!.Enabled = areButtonsEnabled;
            button.Get<Widget>()!.Alpha = areButtonsEnabled ? 1 : disabledAlpha;
        }
    }

    /// <summary>Ends the countdown, so that the run ends in the next frame.</summary>
    public void Close()
    {
        if (!canClickClose) return;

        curTime = 1;
        secsLeft = 0;
        canClickClose = false;
    }

    /// <summary>Revives the hero for epic coins, or shows that he doesn't have enough.</summary>
    public void TransitionOutPayEpic()
    {
        if (isCountdownStopped) return;

        canClickClose = false;
        if (Game.PlayerM.HasCurrency(E.Currency.Epic, price))
        {
            StartOutcome(TransitionOutPayEpicCR());
            return;
        }
        if (cantAffordClicked) return;

        cantAffordClicked = true;
        buttonPayLabel.Color = Color.Red;
        Game.BulgeMe(buttonPayLabel.Transform, bulgeScale, bulgeTime, bulgeOut, bulgeIn);
    }

    public void TryWatchAd()
    {
        if (!canWatchAd || isCountdownStopped) return;

        if (ZelkADS.IsRewardedAdReady("default")) StartOutcome(TransitionOutPlusAdCR());
        else buttonYesSprite.Color = Color.Red;
    }

    IEnumerator<Wait> TransitionInCR()
    {
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, slideTime, transition));
        bonusPanel.Object.SetActive(true);
        canWatchAd = true;
        yield return Wait.For(
            ZelkUtils.Move(bonusPanel, bonusHiddenPosition, bonusMainPosition, slideTime, transition));
    }

    IEnumerator<Wait> SlideOut()
    {
        yield return Wait.For(
            ZelkUtils.Move(bonusPanel, bonusMainPosition, bonusHiddenPosition, slideTime, transition));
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

        // Continues the countdown, which then ends the run.
        isCountdownStopped = false;
        Game.PopupM.ShowNotice("ERROR", "No Ads Available at this moment, check back later.");
    }

    /// <summary>Revives the hero if the player has watched the whole ad. Otherwise, ends the run.</summary>
    public void onSuccess(bool ok)
    {
        if (ok)
        {
            Revive();
            return;
        }
        this.ClosePopup();
        Game.PlayerM.GameOverWipeNow();
    }

    void Revive()
    {
        this.ClosePopup();
        Game.PlayerM.deathAdCounts++;
        Game.PlayerM.Revive();
        SetBonus(display: false);
    }
}
