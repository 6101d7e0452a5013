namespace Tormalyn;

/// <summary>
/// The display during a run: health, items, progress and so on. The HUD doesn't notice when a value changes, so the
/// code that changes the value has to call the matching Update method.
/// </summary>
public partial class HUD : Panel
{
    static PlayerManager Hero => Game.PlayerM;
    static LevelManager LevelM => Game.LevelM;
    static PlayerDef CurPlayer => PlayerManager.CurPlayer;
    static E.GameModes? Mode => Game.ActiveGameMode?.gameType;

    protected override void OnCreate()
    {
        base.OnCreate();
        FindParts();
        CreateNumberLabels();
        CreateBuffIcons();
        shoutOutOffer.SetStatus(status: false);

        SceneObject[] hiddenAtStart =
        [
            containerPromo, containerDailyDLevel, containerDailyDHub, containerDehydrate,
            containerFrozen, containerCursed, tapVellContainer,
        ];
        foreach (var container in hiddenAtStart) container.SetActive(false);
        SetEventNear(turnOn: false, "");
    }

    /// <summary>Hides the HUD at the start, unless it was opened before its first frame.</summary>
    protected override void OnStart()
    {
        if (Game.UI.curPanel != UIManager.Panels.HUD) Hide();
    }

    public override void Init(Context? ctx = null)
    {
        base.Init();

        SceneObject[] shownAtStart =
        [
            Object, containerItems, containerSpells, containerGold, containerSpecialItem, containerStamina,
            containerProgress, containerLevelName.Object, containerPause,
            containerEffectText.Object, containerDebugText, containerDamageFlash, containerCheat,
            containerScreenSplats, containerUsePet, containerCurseFlash,

            // Only hidden by mini-games that use the whole screen.
            spriteScreenFlash.Object, containerOffer, GetChild("containerLoot"), FPS.Object,
        ];
        foreach (var container in shownAtStart) container.SetActive(true);
        containerPromo.SetActive(Game.ServerSettings.CurrentPromo.Active);

        // The next floor of the daily dungeon follows without a break, so the bonus continues.
        if (!Game.playerActive || Mode != E.GameModes.DailyDungeon) containerReviveBonus.SetActive(false);

        SetSpellsAndItems();

        spriteCurseFlash.Object.SetActive(false);
        UpdateEnemyHP(null, 0);

        EvaluateSkillButton();
        SetGuideBlock(false);
        SetBossNear(false);
        UpdateLoopIcon();
        ClearFlashes();

        ShowCountersOfMode();
        containerDailyDHub.SetActive(false);
        containerAreaComplete.SetActive(false);
        SetDebugText(Hero.GetSettingsValue(E.MoreOptions.ShowDebugInfo));
    }

    /// <summary>
    /// Shows the counters that matter in the current game mode: challenges only show the score, and only the daily
    /// dungeon has floors.
    /// </summary>
    void ShowCountersOfMode()
    {
        bool isChallenge = Mode == E.GameModes.Challenge;
        int? currency = Game.ActiveGameMode?.currency;
        containerGold.SetActive(currency == (int)E.Currency.Gold && !isChallenge);
        containerEpic.SetActive(currency == (int)E.Currency.Epic && !isChallenge);
        containerScore.SetActive(isChallenge);
        containerProgress.SetActive(!isChallenge);
        containerDistance.SetActive(!isChallenge);
        if (isChallenge) spriteLoopIcon.Object.SetActive(false);
        containerDailyDLevel.SetActive(Mode == E.GameModes.DailyDungeon);
    }

    public void UpdateAll()
    {
        UpdateDistance();
        UpdateScore();
        UpdateStamina();
        UpdateGold();
        UpdateMagic();
        UpdateProgress();
        CheckUseArrows();
    }

    /// <summary>Hides all parts of the HUD except one, for mini-games that use the whole screen.</summary>
    public void TurnOffAllExcept(string exception)
    {
        foreach (var child in Transform.Children)
        {
            if (child.Object.Name != exception) child.Object.SetActive(false);
        }
    }

    /// <summary>
    /// Moves a widget up. The array contains the widget, its start offset, the distance, the duration in seconds, and
    /// whether the widget is hidden at the end.
    /// </summary>
    public IEnumerator<Wait> SlideComponent(object[] parms)
    {
        var widget = (Widget)parms[0];
        var startOffset = (float)parms[1];
        var distance = (float)parms[2];
        var duration = (float)parms[3];
        var hidesAtEnd = (bool)parms[4];

        widget.Object.SetActive(true);
        float progress = 0;
        while (progress < 1)
        {
            progress += Time.DeltaTime / duration;
            widget.BottomAnchor.Offset = (int)(startOffset + progress * distance);
            yield return Wait.Frame;
        }

        if (hidesAtEnd) widget.Object.SetActive(false);
    }

    public void SetDebugText(bool isOn)
    {
        containerDebugText.SetActive(isOn);
        UpdateDebugText("[b]DEBUG INFO:[/b]");
    }

    public void UpdateDebugText(string text) => labelDebugText.Text = text;

    protected override void OnFrame()
    {
        if (Game.Clock.isPaused) return;

        float deltaTime = Game.Clock.deltaTime;
        FadeLevelName(deltaTime);
        BlinkReviveBonus(deltaTime);
        FlashAtLowHealth(deltaTime);
        FlashWhileCursed();
        FadeEffectText(deltaTime);
        FadeSplats(deltaTime);
    }
}
