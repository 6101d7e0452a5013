namespace Tormalyn;

/// <summary>
/// What the player sees of a run besides the run itself. It asks nobody: who changes a value tells it. By itself it
/// only fades, flashes and blinks.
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
        MakeFigures();
        MakeBuffIcons();
        shoutOutOffer.SetStatus(status: false);
        foreach (var hidden in new[]
        {
            containerPromo, containerDailyDLevel, containerDailyDHub, containerDehydrate,
            containerFrozen, containerCursed, tapVellContainer,
        })
            hidden.SetActive(false);
        SetEventNear(turnOn: false, "");
    }

    /// <summary>It may be wanted by the time it first runs.</summary>
    protected override void OnStart()
    {
        if (Game.UI.curPanel != UIManager.Panels.HUD) Hide();
    }

    public override void Init(Context? ctx = null)
    {
        base.Init();
        foreach (var shown in new[]
        {
            Object, containerItems, containerSpells, containerGold, containerSpecialItem, containerStamina,
            containerProgress, containerLevelName.Object, containerPause,
            containerEffectText.Object, containerDebugText, containerDamageFlash, containerCheat,
            containerScreenSplats, containerUsePet, containerCurseFlash,
            // A game that needed the whole screen has hidden these too.
            spriteScreenFlash.Object, containerOffer, GetChild("containerLoot"), FPS.Object,
        }) shown.SetActive(true);
        containerPromo.SetActive(Game.ServerSettings.CurrentPromo.Active);

        // In the dungeon the next floor follows at once, and the bonus goes on.
        if (!Game.playerActive || Mode != E.GameModes.DailyDungeon) containerReviveBonus.SetActive(false);
        SetSpellsAndItems();
        spriteCurseFlash.Object.SetActive(false);
        UpdateEnemyHP(null, 0);
        containerEffectText.Alpha = 0;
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

    /// <summary>A challenge is about the score alone. Only the daily dungeon has floors.</summary>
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

    /// <summary>For games that need the whole screen.</summary>
    public void TurnOffAllExcept(string exception)
    {
        foreach (var part in Transform.Children)
            if (part.Object.Name != exception) part.Object.SetActive(false);
    }

    /// <summary>Moves a widget up from below its place by a distance in a time, and hides it then if wanted.</summary>
    public IEnumerator<Wait> SlideComponent(object[] parms)
    {
        var (widget, start, distance, time, hides) = ((Widget)parms[0], (float)parms[1], (float)parms[2], (float)parms[3], (bool)parms[4]);
        widget.Object.SetActive(true);
        for (float t = 0; t < 1;)
        {
            t += Time.DeltaTime / time;
            widget.BottomAnchor.Offset = (int)(start + t * distance);
            yield return Wait.Frame;
        }
        if (hides) widget.Object.SetActive(false);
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
        float dt = Game.Clock.deltaTime;
        FadeLevelName(dt);
        BlinkReviveBonus(dt);
        FlashAtLowHealth(dt);
        FlashWhileCursed();
        FadeEffectText(dt);
        FadeSplats(dt);
    }
}
