namespace Tormalyn;

/// <summary>
/// The archery minigame. Targets slide along four rails, and each tap shoots an arrow. The game ends after a minute, or
/// after sixty arrows.
/// </summary>
public partial class TargetRange : Component
{
    const string arrowPath = "Prefabs/Minigame/TargetPractice/mini_TP_Arrow_metal";
    const string brokenArrowPath = arrowPath + "_broken_0";

    /// <summary>Seconds between two shots.</summary>
    public float AttackDelay = 0.5f;
    public float ArrowSpeed = 12;

    /// <summary>Seconds that the game lasts.</summary>
    public float GameDuration = 60;

    /// <summary>Seconds of the countdown before the game starts.</summary>
    public float GameStartWait = 3;

    /// <summary>Seconds that <see cref="GameOverRoutine"/> waits before the run ends.</summary>
    public float GameOverWait = 1;
    public int NumArrows = 60;

    /// <summary>Minimum and maximum seconds between the appearance of two targets in a round.</summary>
    public Vector2 SpawnWaitRange = new(1, 2);

    /// <summary>Seconds that the player gains for every five bullseyes in a row.</summary>
    public int BonusTime = 7;

    /// <summary>Arrows that the player gains for every five bullseyes in a row.</summary>
    public int BonusArrows = 5;

    public static TargetRange? Instance;

    int _ArrowsFired, _NumHits, _Score, _CurrentWaveIndex, _StreakMul, _PreviousGoTime, _PreviousTimeLeft;
    int _CurrentRound, _NumRoundTargets, _NumRoundMisses, _NumRoundBullsyes;

    /// <summary>Direction in which the last arrow bounced off the wall: 1 is right, -1 is left.</summary>
    int _ProjForceDir = 1;
    float _AttackTimer, _GameTimer, _ReadyTimer;

    /// <summary>Seconds since the game ended. Used to end the run even if a target gets stuck on its rail.</summary>
    float _GameOverHackTimer;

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

        _GameOver = false;
        _GameAboutOver = false;
        _GameTimer = 0;
        _ReadyTimer = 0;
        _AttackTimer = 0;
        _GameOverHackTimer = 0;
        _ArrowsFired = 0;
        _NumHits = 0;
        _Score = 0;
        _CurrentWaveIndex = 0;
        _CurrentRound = 0;
        _StreakMul = 1;
        _PreviousGoTime = -1;
        _PreviousTimeLeft = -1;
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

        bool isPlushMissing = Game.KeyItemM.GetKeyItemStatus(KeyItemId.GoblinKingPlush) == KeyItemStatus.NotFound;
        Find("GoblinPlush")?.SetActive(isPlushMissing);
    }

    /// <summary>Ends the run after the remaining targets have slid off their rails.</summary>
    public void GameOver()
    {
        if (_GameAboutOver) return;
        _GameAboutOver = true;
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameOver);
        _CachedUI?.SetTimeValue(0, (int)GameDuration);
        Hero.AnimCheer();
        Game.UI.hud.Hide();
    }

    /// <summary>Ends the run after a short wait, even if there are still targets on the rails.</summary>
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

    /// <summary>Spins an object faster and faster for one second, then restores its rotation.</summary>
    public static IEnumerator<Wait> SmoothRotate(Transform target, Vector3 around)
    {
        var startRotation = target.LocalRotation;
        for (var progress = new TweenProgress(1); progress.Advance();)
        {
            target.Rotate(around * progress.Fraction);
            yield return Wait.Frame;
        }
        target.LocalRotation = startRotation;
    }
}
