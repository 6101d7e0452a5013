namespace Tormalyn;

/// <summary>
/// Directs a run: what the hero has run becomes waves, finds on the road and at last the way out of the level. All
/// distances are his meters, also those of the "timers": while he stands, nothing comes.
/// </summary>
public partial class LevelManager : Component
{
    /// <summary>
    /// The way out is built this many meters before the end; finds are put on the road as far ahead as they are seen.
    /// </summary>
    const float exitAhead = 20, eventAhead = 10;

    /// <summary>Faster or slower by chance: by how much.</summary>
    public float masterEnemySpeed = 2;
    public readonly Bounds[] spawnBounds = new Bounds[3];

    /// <summary>Above the top of the view, and where the hero runs.</summary>
    public Vector3 spawnPos = new(0, 8.5f, 0.1f);
    public float spawnPosY = 0.5f;

    public int curLevelIndex, curWaveIndex;
    public int[]? activeLevels;
    public float spawnTimer, staticTimer, staticNextTime, staticWaveCount, waveDistance;
    public bool shouldSpawn;
    public float levelDistance, curLevelDistance;
    public bool createdFlag;

    /// <summary>How often the levels of the mode have begun again.</summary>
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
    static Enviro Scenery => Game.EnviroM.CurEnviro!;
    static DailyDungeonDef Dungeon => Game.DailyDungeon!;
    bool IsDungeon => gameMode?.gameType == E.GameModes.DailyDungeon;

    /// <summary>A challenge ends only with the hero. Its level begins again, while the road goes on.</summary>
    bool HasNoEnd => gameMode?.gameType == E.GameModes.Challenge;

    protected override void OnCreate()
    {
        for (int i = 0; i < spawnBounds.Length; i++) spawnBounds[i] = World.Get<BoxCollider>($"_spawners/spawner{i}").Bounds;
    }

    public void Init(GameModeDef gameMode)
    {
        this.gameMode = gameMode;
        if (gameMode.levelIds is not { Length: > 0 } levels)
        {
            Log.Error("Error! No levels assigned to the game mode.");
            return;
        }
        StopCoroutines();
        (curLevelIndex, completionLoops, enemiesAtPlayer, createdFlag, paidAgain) = (0, 0, 0, false, false);
        (activeLevels, shouldSpawn, killedBoss, activeState) = (levels, true, false, E.LevelState.Inactive);
        eventTriggers.Clear();
        SetLevel(increment: false, levels[0]);
    }

    public void Stop()
    {
        (enemiesAtPlayer, shouldSpawn, gameMode) = (0, false, null);
        if (bestDistance.Exists()) bestDistance.SetActive(false);
        StopCoroutines();
    }

    /// <summary>The hero went on by so many meters.</summary>
    public void UpdateSpawnTimer(float amount)
    {
        if (gameMode is null || gameMode.gameType == E.GameModes.Minigame
            || activeState is E.LevelState.ModeEnding or E.LevelState.DailyDHub)
            return;
        if (Game.Clock.isPaused || !Hero.isAlive || !Game.playerActive) return;

        if (IsDungeon && Game.DailyDungeon is not null) Dungeon.CheckPrizesAndSaveProgress();
        spawnTimer += amount;
        staticTimer += amount;
        waveDistance += amount;
        levelDistance += amount;
        curLevelDistance += amount;
        if (Game.UsingMiniGameTimer) Game.curMiniGameTimer += Time.DeltaTime;
        if (curWaveDef is null) return;

        if (GameDetails.EnviroEventsEnabled) Scenery.CheckForEvent(levelDistance);
        PrepareExit();
        if (!lastWaveSet && Scenery.ExitDone && BeginLastWave()) return;
        PlaceNextFind();
        if (!curWaveDef.isBossWave) Advance(curWaveDef);
    }

    void PrepareExit()
    {
        if (HasNoEnd || Scenery.exitSet || curLevelDistance + exitAhead <= curLevelDef!.totalDistance) return;
        bool leadsToBoss = IsLastWaveDefBoss();
        Scenery.SetExit(leadsToBoss);
        if (leadsToBoss) Hud.SetBossNear(true);
    }

    /// <summary>True when the level is over with it.</summary>
    bool BeginLastWave()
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

    void Advance(WaveDef wave)
    {
        if (staticTimer >= staticNextTime) SpawnStatic(wave.staticIDS, wave.staticChances, Vector3.Zero);
        if (spawnTimer >= wave.GetRate() && shouldSpawn) Spawn();
        if (Dbg.IsDebug) Hud.UpdateWave();
        if (waveDistance < wave.GetDistance()) return;
        if (curWaveIndex < curLevelDef!.waveIDs.Length - 1) SetWaveData(increment: true, -1);
        else SetLevel(increment: true);
    }

    /// <summary>Goes on to the next wave, or to the one of that number. After the last comes the next level.</summary>
    public void SetWaveData(bool increment, int id)
    {
        if (gameMode?.gameType is null or E.GameModes.Minigame or E.GameModes.Arena) return;
        int old = IsDungeon ? Dungeon.curLevSet.curWaveDefIndex : curWaveIndex;
        if (increment || id == -1)
        {
            if (IsDungeon) Dungeon.UpdateWaveDefProgress();
            id = IsDungeon ? Dungeon.curLevSet.curWaveDefIndex : Math.Clamp(curWaveIndex + 1, 0, curLevelDef!.waveIDs.Length - 1);
        }
        curWaveIndex = id;
        if (id == old)
        {
            SetLevel(increment: true);
            return;
        }
        if (!IsDungeon) curWaveDef = GetWaveData(curLevelDef!.id, id);
        else if (!lastWaveSet) curWaveDef = Dungeon.GetWaveDef();
        BeginWave();
    }

    void BeginWave()
    {
        (waveDistance, shouldSpawn, staticWaveCount) = (0, true, 0);
        RollNextStatic();
    }

    void RollNextStatic()
    {
        var details = curWaveDef!.staticSpawnDetails;
        staticNextTime = MathF.Max(1, details[0] + Rng.Range(-details[1], details[1]));
    }

    public WaveDef GetWaveData(int level, int id) => waveData[levelData[level].waveIDs[id]];
    public WaveDef GetLastWaveDef() => IsDungeon ? Dungeon.GetLastWaveDef() : waveData[curLevelDef!.waveIDs[^1]];
    public bool IsLastWaveDefBoss() => GetLastWaveDef() is { isBossWave: true } or { isBossWaveDD: true };

    public void ModifyEnemiesAtPlayer(int amount) => enemiesAtPlayer = Math.Max(0, enemiesAtPlayer + amount);

    /// <summary>How much of the level is behind the hero, from 0 to 1.</summary>
    public float GetLevelProgress() =>
        curLevelDef is { totalDistance: > 0 } level ? Math.Clamp(levelDistance / level.totalDistance, 0, 1) : 0;
    public float GetWaveRemaining() => curWaveDef is { } wave ? MathF.Round(wave.GetDistance() - waveDistance) : 0;
    public float GetAreaProgress() => MathF.Min((curLevelIndex + 1f) / (activeLevels?.Length ?? 1), 1);
}
