namespace Tormalyn;

/// <summary>
/// Controls a run: spawns waves of enemies and event items, and ends levels. Everything depends on the distance that
/// the hero has run, not on time. The "timers" are distances in meters too.
/// </summary>
public partial class LevelManager : Component
{
    /// <summary>Meters before the end of a level at which its last section is prepared.</summary>
    const float exitAhead = 20;

    /// <summary>Distance in meters between the hero and a new event item.</summary>
    const float eventItemAhead = 10;

    /// <summary>Factor for the random extra speed of enemies.</summary>
    public float masterEnemySpeed = 2;
    public readonly Bounds[] spawnBounds = new Bounds[3];

    /// <summary>The position above the screen where enemies appear.</summary>
    public Vector3 spawnPos = new(0, 8.5f, 0.1f);

    /// <summary>The Y position of the hero during a run.</summary>
    public float spawnPosY = 0.5f;

    public int curLevelIndex, curWaveIndex;
    public int[]? activeLevels;

    /// <summary>Meters since the last enemies have appeared.</summary>
    public float spawnTimer;

    /// <summary>Meters since the last static object, such as a bush or a chest, has appeared.</summary>
    public float staticTimer;

    /// <summary>Meters between the last static object and the next one.</summary>
    public float staticNextTime;

    /// <summary>Number of static objects that have appeared in the current wave.</summary>
    public float staticWaveCount;

    /// <summary>Meters that the hero has run in the current wave.</summary>
    public float waveDistance;
    public bool shouldSpawn;

    /// <summary>Meters that the hero has run in the current level.</summary>
    public float levelDistance;

    /// <summary>The same distance as <see cref="levelDistance"/>. Only used to decide when the level ends.</summary>
    public float curLevelDistance;
    public bool createdFlag;

    /// <summary>Number of times that the levels of the game mode have restarted in this run.</summary>
    public int completionLoops;
    public int enemiesAtPlayer;
    public SceneObject? bestDistance;
    public int eventTriggerIndex;
    public readonly List<EventTrigger> eventTriggers = [];
    public WaveDef? curWaveDef;
    public LevelDef? curLevelDef;
    public readonly WaveDef[] waveData = new WaveData().waveData;
    public readonly LevelDef[] levelData = new LevelData().levelData;
    public bool lastWaveSet, killedBoss;
    public GameModeDef? gameMode;
    public E.LevelState activeState = E.LevelState.Inactive;
    public float bossHealth;
    public Boss? activeBoss;

    static PlayerManager Hero => Game.PlayerM;
    static HUD Hud => Game.UI.hud;
    static Enviro Background => Game.EnviroM.CurEnviro!;
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    bool IsDungeon => gameMode?.gameType == E.GameModes.DailyDungeon;

    /// <summary>
    /// True in challenges. They last until the hero dies, so their level restarts and has no last section.
    /// </summary>
    bool IsEndlessChallenge => gameMode?.gameType == E.GameModes.Challenge;

    protected override void OnCreate()
    {
        for (int i = 0; i < spawnBounds.Length; i++)
        {
            spawnBounds[i] = World.Get<BoxCollider>($"_spawners/spawner{i}").Bounds;
        }
    }

    /// <summary>Starts a run with the first level of a game mode.</summary>
    public void Init(GameModeDef gameMode)
    {
        this.gameMode = gameMode;
        if (gameMode.levelIds is not { Length: > 0 } levelIds)
        {
            Log.Error("Error! No levels assigned to the game mode.");
            return;
        }
        StopCoroutines();
        curLevelIndex = 0;
        completionLoops = 0;
        enemiesAtPlayer = 0;
        createdFlag = false;
        hasDoubledGold = false;
        activeLevels = levelIds;
        shouldSpawn = true;
        killedBoss = false;
        activeState = E.LevelState.Inactive;
        eventTriggers.Clear();
        SetLevel(increment: false, levelIds[0]);
    }

    public void Stop()
    {
        enemiesAtPlayer = 0;
        shouldSpawn = false;
        gameMode = null;
        if (bestDistance.Exists()) bestDistance.SetActive(false);
        StopCoroutines();
    }

    /// <summary>Adds the meters that the hero has just run, and spawns what follows at the new distance.</summary>
    public void UpdateSpawnTimer(float amount)
    {
        if (gameMode is null || gameMode.gameType == E.GameModes.Minigame) return;
        if (activeState is E.LevelState.ModeEnding or E.LevelState.DailyDHub) return;
        if (Game.Clock.isPaused || !Hero.isAlive || !Game.playerActive) return;

        if (IsDungeon && Game.DailyDungeon is not null) Dungeon.CheckPrizesAndSaveProgress();
        spawnTimer += amount;
        staticTimer += amount;
        waveDistance += amount;
        levelDistance += amount;
        curLevelDistance += amount;
        if (Game.UsingMiniGameTimer) Game.curMiniGameTimer += Time.DeltaTime;
        if (curWaveDef is null) return;

        if (GameDetails.EnviroEventsEnabled) Background.CheckForEvent(levelDistance);
        PrepareLastSection();
        if (!lastWaveSet && Background.ExitDone)
        {
            bool isEnding = StartLastWave();
            if (isEnding) return;
        }
        SpawnNextEventItem();
        if (!curWaveDef.isBossWave) UpdateWave(curWaveDef);
    }

    /// <summary>Shows the last section of the background when the hero is close to the end of the level.</summary>
    void PrepareLastSection()
    {
        if (IsEndlessChallenge || Background.exitSet) return;
        if (curLevelDistance + exitAhead <= curLevelDef!.totalDistance) return;
        bool endsWithBoss = IsLastWaveDefBoss();
        Background.SetExit(endsWithBoss);
        if (endsWithBoss) Hud.SetBossNear(true);
    }

    /// <summary>Starts the boss fight or the end of the level. Returns true if the level is ending.</summary>
    bool StartLastWave()
    {
        lastWaveSet = true;
        curWaveDef = GetLastWaveDef();
        Hud.SetBossNear(false);
        if (curWaveDef.isBossWave || curWaveDef.isBossWaveDD)
        {
            if (activeBoss.Exists() && activeState == E.LevelState.Boss) bossHealth = activeBoss.enemy.GetLife();
            Hud.EvaluateBossHPToggle(isBoss: true);
            shouldSpawn = false;
            if (activeState != E.LevelState.Boss) StartRoutine(StartBossSequence());
            return false;
        }

        if (curWaveDef.isEndWave && !gameMode!.loopAllowed) StartRoutine(EndLevelSequenceCR());
        else if (curWaveDef.isEndWaveDD) EndLevelSequenceDD();
        return activeState == E.LevelState.ModeEnding;
    }

    /// <summary>Spawns enemies and static objects of the wave, and starts the next wave or level at its end.</summary>
    void UpdateWave(WaveDef wave)
    {
        if (staticTimer >= staticNextTime) SpawnStatic(wave.staticIDS, wave.staticChances, Vector3.Zero);
        if (spawnTimer >= wave.GetRate() && shouldSpawn) Spawn();
        if (Dbg.IsDebug) Hud.UpdateWave();

        if (waveDistance < wave.GetDistance()) return;
        bool hasNextWave = curWaveIndex < curLevelDef!.waveIDs.Length - 1;
        if (hasNextWave) SetWaveData(increment: true, -1);
        else SetLevel(increment: true);
    }

    /// <summary>
    /// Starts the next wave, or the one with this index. If there is no next wave, starts the next level.
    /// </summary>
    public void SetWaveData(bool increment, int id)
    {
        if (gameMode?.gameType is null or E.GameModes.Minigame or E.GameModes.Arena) return;

        int previousIndex = IsDungeon ? Dungeon.curLevSet.curWaveDefIndex : curWaveIndex;
        if (increment || id == -1) id = GetNextWaveIndex();
        curWaveIndex = id;
        if (id == previousIndex)
        {
            SetLevel(increment: true);
            return;
        }

        if (!IsDungeon) curWaveDef = GetWaveData(curLevelDef!.id, id);
        else if (!lastWaveSet) curWaveDef = Dungeon.GetWaveDef();
        ResetWave();
    }

    int GetNextWaveIndex()
    {
        if (!IsDungeon) return Math.Clamp(curWaveIndex + 1, 0, curLevelDef!.waveIDs.Length - 1);
        Dungeon.UpdateWaveDefProgress();
        return Dungeon.curLevSet.curWaveDefIndex;
    }

    void ResetWave()
    {
        waveDistance = 0;
        shouldSpawn = true;
        staticWaveCount = 0;
        ChooseNextStaticDistance();
    }

    /// <summary>Chooses a random distance until the next static object.</summary>
    void ChooseNextStaticDistance()
    {
        float averageDistance = curWaveDef!.staticSpawnDetails[0];
        float maxDifference = curWaveDef.staticSpawnDetails[1];
        staticNextTime = MathF.Max(1, averageDistance + Rng.Range(-maxDifference, maxDifference));
    }

    public WaveDef GetWaveData(int level, int id) => waveData[levelData[level].waveIDs[id]];
    public WaveDef GetLastWaveDef() => IsDungeon ? Dungeon.GetLastWaveDef() : waveData[curLevelDef!.waveIDs[^1]];

    public bool IsLastWaveDefBoss()
    {
        var lastWave = GetLastWaveDef();
        return lastWave.isBossWave || lastWave.isBossWaveDD;
    }

    public void ModifyEnemiesAtPlayer(int amount) => enemiesAtPlayer = Math.Max(0, enemiesAtPlayer + amount);

    /// <summary>Returns the completed fraction of the level.</summary>
    public float GetLevelProgress()
    {
        if (curLevelDef is not { totalDistance: > 0 } level) return 0;
        return Math.Clamp(levelDistance / level.totalDistance, 0, 1);
    }

    public float GetWaveRemaining() => curWaveDef is { } wave ? MathF.Round(wave.GetDistance() - waveDistance) : 0;
    public float GetAreaProgress() => MathF.Min((curLevelIndex + 1f) / (activeLevels?.Length ?? 1), 1);
}
