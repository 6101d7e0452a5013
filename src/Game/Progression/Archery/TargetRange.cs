namespace Tormalyn;

/// <summary>
/// The archery range: targets slide along four rails, each tap shoots an arrow. A game is a minute, or sixty arrows.
/// </summary>
public partial class TargetRange : Component
{
    const string arrowPath = "Prefabs/Minigame/TargetPractice/mini_TP_Arrow_metal", brokenArrowPath = arrowPath + "_broken_0";

    public float AttackDelay = 0.5f, ArrowSpeed = 12;

    /// <summary>Seconds.</summary>
    public float GameDuration = 60, GameStartWait = 3, GameOverWait = 1;
    public int NumArrows = 60;

    /// <summary>The least and the most seconds between two targets of a round.</summary>
    public Vector2 SpawnWaitRange = new(1, 2);

    /// <summary>What a long streak gives back.</summary>
    public int BonusTime = 7, BonusArrows = 5;

    public static TargetRange? Instance;

    int _ArrowsFired, _NumHits, _Score, _CurrentWaveIndex, _StreakMul, _PreviousGoTime, _PreviousTimeLeft;
    int _CurrentRound, _NumRoundTargets, _NumRoundMisses, _NumRoundBullsyes;

    /// <summary>The side to which the next arrow bounces off.</summary>
    int _ProjForceDir = 1;
    float _AttackTimer, _GameTimer, _ReadyTimer, _GameOverHackTimer;
    bool _GameOver = true, _Initialized, _GameAboutOver;

    SceneObject? _ProjectilePrefab;
    SceneObject _RailsParent, _Backwall;
    Transform _ShootStart;
    AnimatedSprite? _Bow;
    CmpArrowGame? _CachedUI;

    static PlayerController Hero => Game.PlayerM.Controller;

    protected override void OnCreate()
    {
        Instance = this;
        _ShootStart = GetChild("ShootStart").Transform;
        _Bow = _ShootStart.Object.GetBelow<AnimatedSprite>(inactive: true);
        _Backwall = GetChild("Backwall");
        _Backwall.GetOrAdd<OnTriggerCallback>().Enter = OnTargetHit;
        _ProjectilePrefab = GameResources.GetPrefab(arrowPath);
        _RailsParent = GetChild("Tracks");
        FindTargets();
        _Initialized = true;
    }

    protected override void OnStart() => RestartGame();

    public void RestartGame()
    {
        if (!_Initialized) return;
        (_GameOver, _GameAboutOver) = (false, false);
        _GameTimer = _ReadyTimer = _AttackTimer = _GameOverHackTimer = 0;
        _ArrowsFired = _NumHits = _Score = _CurrentWaveIndex = _CurrentRound = 0;
        (_StreakMul, _PreviousGoTime, _PreviousTimeLeft) = (1, -1, -1);
        foreach (var enemy in _Enemies) enemy.Kill();
        foreach (var arrow in Object.All<TargetRangeArrow>(inactive: true).ToArray()) Game.ZelkDestroy(arrow.Object);

        _CachedUI = Game.UI.panelMinigame?.cmpArrowGame;
        _CachedUI?.Initialize();
        SpawnWave(0);
        if (_CachedUI is { } display)
        {
            display.ResetText();
            display.SetArrowValue(NumArrows);
            display.SetTimeValue((int)GameDuration, (int)GameDuration);
            display.SetScoreValue(0);
            display.labelTime.Color = Color.White;
        }
        Game.UI.hud.TurnOffAllExcept("FXUIParent");
        Game.UI.hud.Object.SetActive(true);
        Find("GoblinPlush")?.SetActive(Game.KeyItemM.GetKeyItemStatus(KeyItemId.GoblinKingPlush) == KeyItemStatus.NotFound);
    }

    /// <summary>The targets that are still there slide away, then the run is over.</summary>
    public void GameOver()
    {
        if (_GameAboutOver) return;
        _GameAboutOver = true;
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameOver);
        _CachedUI?.SetTimeValue(0, (int)GameDuration);
        Hero.AnimCheer();
        Game.UI.hud.Hide();
    }

    /// <summary>An end that does not wait for the targets.</summary>
    public IEnumerator<Wait> GameOverRoutine()
    {
        yield return Wait.Seconds(GameOverWait);
        _CachedUI?.SetTimeValue(0, (int)GameDuration);
        EndRun();
    }

    void EndRun()
    {
        _GameOver = true;
        Game.PlayerM.ModifyScore(_Score, set: true);
        Game.PlayerM.ForceGameOver();
    }

    public static int RandomAngle() => Rng.Range(0, 360);
    public static float RandomPitch() => Rng.Range(0.5f, 1.5f);
    public static bool RandomChance() => ZelkRandom.Bool();

    /// <summary>Spins it ever faster for a second, and puts it back.</summary>
    public static IEnumerator<Wait> SmoothRotate(Transform target, Vector3 around)
    {
        var start = target.LocalRotation;
        for (var way = new TweenProgress(1); way.Advance();)
        {
            target.Rotate(around * way.Fraction);
            yield return Wait.Frame;
        }
        target.LocalRotation = start;
    }
}
