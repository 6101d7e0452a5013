namespace Tormalyn;

/// <summary>The hero's state during a run, such as his health, his position and his statistics.</summary>
public partial class PlayerManager : Component
{
    /// <summary>The position below the lower edge of the screen at which the hero appears.</summary>
    static readonly Vector3 entryPos = new(0, -2, 0);

    /// <summary>The position that the hero walks to after he has appeared.</summary>
    public Vector3 spawnPos = new(0, 0.5f, 0);
    public bool atSpawn = true;

    public SceneObject goPlayer;
    public PlayerController Controller;

    /// <summary>Health and mana.</summary>
    public float stamina, magic;
    public bool isAlive, isDying, isInvisible;

    /// <summary>
    /// The height on the screen that the hero walks to while no enemy blocks him, and his speed in units per second.
    /// </summary>
    public float targetPos, targetPosSpeed = 1;

    /// <summary>If true, the world scrolls past the hero at his speed.</summary>
    public bool useRelativeSpeed = true;
    public float relativeSpeed;

    /// <summary>The distance covered in this run in meters, and the number of world units per meter.</summary>
    public float distance, distanceFactor = 2;

    /// <summary>Seconds since the run began.</summary>
    public float vellTime;
    public int score, enemyKills;

    /// <summary>The number of kills in the current combo.</summary>
    public int comboCur;

    /// <summary>
    /// The seconds left for the next kill of the combo, and the number of seconds to which each kill resets them.
    /// </summary>
    public float comboTimer, comboTimerReset = 0.25f;

    public float[] spellCooldowns = new float[3], itemCooldowns = new float[3];
    public float petCooldown;

    /// <summary>The item on the HUD's extra item button, or -1 for none.</summary>
    public int specialItemId = -1, specialItemParameter = 1;
    public float specialItemCooldown;

    /// <summary>
    /// Statistics of the run, by <see cref="RunStat"/>. In <see cref="areaStats"/>, the time counts from the start of
    /// the current area, and everything else from the start of the run.
    /// </summary>
    public float[] areaStats = new float[RunStat.Count], runStats = new float[RunStat.Count];

    /// <summary>The values of <see cref="areaStats"/> at the start of the current area.</summary>
    readonly float[] statsBeforeArea = new float[RunStat.Count];

    /// <summary>If true, pickups fly to the hero.</summary>
    public bool itemMagnetOn = true;
    public bool seenInstructions, didNewBestEffect, quitLast;
    public float startingQuestProgress;
    public bool atDailyDungeonHub, justSawTutorialDontResetLevelPos;

    /// <summary>Seconds between two updates of the currencies on the HUD, and seconds since the last update.</summary>
    public float UIUpdateTime = 1, CurUIUpdateTime;

    static HUD Hud => Game.UI.hud;

    /// <summary>The speed at which the world scrolls, in units per second. Very low speeds count as 0.</summary>
    public float RelativeSpeed
    {
        get
        {
            if (relativeSpeed < 0.1f) relativeSpeed = 0;
            return relativeSpeed;
        }
    }

    /// <summary>Resets the hero for a new run.</summary>
    public void Init()
    {
        SetBaseAttribs();
        Game.BonusM.CacheBonusStatus();
        curStatusEffects = [];
        stamina = GetAttribValue(E.Attribs.MaxHP);
        magic = GetAttribValue(E.Attribs.MaxMana);

        deathAdCounts = 0;
        reviveCount = 0;
        score = 0;
        enemyKills = 0;
        comboCur = 0;
        comboTimer = 0;
        hitByEnemyCount = 0;
        distance = 0;
        vellTime = 0;
        relativeSpeed = 0;

        blockCriticalBonus = 0;
        damageReduction = 0;
        damageAmplifier = 0;
        damageModifier = 0;
        poisonTimer = 0;
        frostTimer = 0;
        burnTimer = 0;

        gold = 0;
        goldGranted = 0;
        currencyEpicCoins = 0;
        currencyEpicCoinsGranted = 0;
        totaledGoldAccum = 0;
        totaledEpicAccum = 0;
        totaledScoreAccum = 0;
        PromoManager.ResetForNewRun();
        Game.UseItemM.ResetForNewRun();

        Array.Clear(spellCooldowns);
        Array.Clear(itemCooldowns);
        specialItemCooldown = 0;
        petCooldown = 0;
        startingQuestProgress = Game.QuestM.GetQuestProgress();

        didNewBestEffect = false;
        isDying = false;
        seenInstructions = false;
        quitLast = false;
        lowHpGhostKnight = false;
        isInvisible = false;
        isImmortal = false;
        itemMagnetOn = true;
        atSpawn = true;
        useRelativeSpeed = true;
        ResetAreaStats();
        damageStack.Clear();

        CacheStaticAttribs();
        SaveDataManager.SavePlayerData_V2();
    }

    /// <summary>Creates the hero's object at the start of a run.</summary>
    public void SpawnPlayer()
    {
        Game.BattleEffectM.ReorderDictionaries();
        Game.SpellM.ReoderDictionaries();

        Game.ZelkDestroy(goPlayer);
        isAlive = true;
        atSpawn = false;
        goPlayer = World.Clone(Resources.FindTemplate("Prefabs/Player")!, entryPos);
        Controller = goPlayer.Get<PlayerController>()!;
        Controller.Init();
        Controller.playerAnimation.Init(slotOverride: -1);
        SetScale();
        targetPosSpeed = 1;
        targetPos = spawnPos.Y;
        PlaySound(E.SoundList.PlayerSpawned);

        StartRoutine(SpawnPet());
        if (Game.UI.curPanel == UIManager.Panels.HUD)
        {
            Hud.UpdateAll();
            Hud.SetSpellsAndItems();
        }
    }

    public int GetDistance() => (int)MathF.Round(distance);

    /// <summary>Sets the height on the screen that the hero walks to.</summary>
    public void SetTargetPos(float newPos, float speed)
    {
        targetPos = newPos;
        targetPosSpeed = speed;
    }

    public void ForceMovePlayer(Vector3 newPos, bool setTarget, float newTargetPos)
    {
        goPlayer.Transform.Position = newPos;
        if (setTarget) targetPos = newTargetPos;
    }

    /// <summary>True if the hero has reached or passed his target position.</summary>
    public bool AtTargetPosition() => AtTargetPosition(0.01f);
    public bool AtTargetPosition(float accuracy) => targetPos - goPlayer.Transform.Position.Y <= accuracy;

    public void SetPlayerVisible(bool visible)
    {
        goPlayer.SetActive(visible);
        isInvisible = !visible;
    }

    public float GetStamina() => stamina;
    public float GetMagic() => magic;
    public int GetScore() => score;
    public float[] GetAreaStats() => areaStats;
    public float GetStaminaPercent() => stamina / GetAttribValue(E.Attribs.MaxHP);

    /// <summary>
    /// Starts the statistics of a new area. Only the time restarts at 0. The other values continue, because the bonus
    /// for a battle on the world map depends on all gold of the run.
    /// </summary>
    public void StartAreaStats()
    {
        areaStats[RunStat.Time] = 0;
        areaStats.CopyTo(statsBeforeArea, 0);
    }

    /// <summary>
    /// Returns the time, kills, gold and epic coins of the current area alone, by <see cref="RunStat"/>.
    /// </summary>
    public float[] GetCurrentAreaStats() => [.. areaStats.Select((total, i) => total - statsBeforeArea[i])];

    /// <summary>Resets the statistics of the whole run.</summary>
    public void ResetAreaStats()
    {
        Array.Clear(statsBeforeArea);
        Array.Clear(areaStats);
        Array.Clear(runStats);
    }

    protected override void OnStart() => Init();

    IEnumerator<Wait> SpawnPet()
    {
        yield return Wait.Seconds(GameDetails.petDelayedSpawnTime);
        if (!isAlive) yield break;

        Game.PetM.SpawnPet();
        yield return Wait.Seconds(1);
        Hud.buttonUsePet.Init();
    }

    static void PlaySound(E.SoundList sound) => Game.SoundM.Play2DSound(sound);
}
