namespace Tormalyn;

/// <summary>
/// The part of a <see cref="BattleObject"/> that has health, status effects and attacks. Obstacles and pickups have it
/// too.
/// </summary>
public partial class Enemy : BattleObject
{
    public const float dotThreshold = 0.25f, attackSymbolBuffer = 0.2f;

    public float hp, maxHP;

    /// <summary>The number of times that the enemy has attacked since it spawned.</summary>
    public int attackCount;

    /// <summary>
    /// The number (<see cref="PlayerController.attackSeed"/>) of the last swing whose weapon bonuses were applied.
    /// </summary>
    public int lastAttackSeed;
    public float attackTimer, stunTimer;

    /// <summary>
    /// The time from which the airstream around the hero (<see cref="Derivavir"/>) can damage this enemy again.
    /// </summary>
    public double airstreamImmuneUntil;

    /// <summary>The strength of each status effect, by <see cref="E.StatusEffects"/>.</summary>
    public float[] statusAttribs = new float[GameDetails.statusEffectCount];
    public List<StatusEffectDef> curStatusEffects = [];

    /// <summary>Strength of the enemy's tint after each kind of damage, from 0 to 1.</summary>
    public float flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost;
    public bool glowing, phasing, frozen;

    public Transform? hpBarT, deathSpriteT, attackSymbolT;
    public cmpEnemyHPBar? hpBarUI;
    public CmpAttackSymbol? attackSymbolUI;
    public bool pooledUIElements, stoppedPlayer;

    public readonly Stack<EnemyDamageRequest> damageStack = [];
    public float poisonTimer, frostTimer, burnTimer, slowTimer;

    public override void Init(BattleObjectDef definition, int level)
    {
        enemy = this;
        bossCon = Get<BossController>();
        ResetForSpawn();
        base.Init(definition, level);
        ApplyLevel();
        if (!IsStationary && !IsBoss && this.definition.rarity != 0) AnnounceRareEnemy();

        this.definition.damData.source = this;
        this.definition.projDamData.source = this;
        if (deathSpriteT is not null)
        {
            deathSpriteT.Object.SetActive(false);
            sprite?.Object.SetActive(true);
        }

        if (attackSymbolT is not null && attackSymbolUI is null) attackSymbolUI = UIManager.GetEnemyAtkSymbol();

        moveIndex = 0;
        moveData = ZelkUtils.RandomElement(this.definition.movement);
        curMovePos = moveData.movePos;
        curTarget = curMovePos[0];
    }

    public override void Tick(bool isPlayerDead)
    {
        if (isAlive)
        {
            if (!Game.Clock.isPaused && damageStack.Count > 0) ProcessDamage();
            UpdateVisualEffects();
            UpdateWidgets();
        }

        if (IsStationary) TickObstacle();
        else TickMoving(isPlayerDead);
    }

    /// <summary>Returns the health bar and the attack symbol to their pools.</summary>
    public void PoolUIElements()
    {
        if (pooledUIElements) return;

        pooledUIElements = true;
        if (hpBarUI.Exists()) UIManager.PoolEnemyHPBar(hpBarUI);
        if (attackSymbolUI.Exists()) UIManager.PoolEnemyAtkSymbol(attackSymbolUI);
        hpBarUI = null;
        attackSymbolUI = null;
    }

    public override void OnDeath()
    {
        if (frozen) Unfreeze();
        PoolUIElements();
        base.OnDeath();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        hpBarT = sprite?.Find("dummyHPBar");
        attackSymbolT = sprite?.Find("attackSymbol");
        deathSpriteT = Transform.Find("sprite_death");
    }

    /// <summary>Resets the values of the enemy that used this object before.</summary>
    void ResetForSpawn()
    {
        damageStack.Clear();
        curStatusEffects.Clear();
        Array.Clear(statusAttribs);

        stoppedPlayer = false;
        pooledUIElements = false;
        stopMovement = false;
        didRangeAttack = false;
        isCountedAtHero = false;
        hasShownAttackSymbol = false;
        canMove = true;
        attackCount = 0;
        attackTimer = 0;
        moveTimer = 0;
        invincTimer = 0;
        stunTimer = 0;
        poisonTimer = 0;
        frostTimer = 0;
        burnTimer = 0;
        slowTimer = 0;
        OnDeathEvent = null;
        lastAttackSeed = -1;
        airstreamImmuneUntil = 0;
        ignoreLootDrop = false;
        ResetVisualEffects();
    }

    /// <summary>
    /// Calculates the enemy's attributes from its level. The level rises with each round of a run, and with each
    /// victory in a master stage.
    /// </summary>
    void ApplyLevel()
    {
        var mode = Game.ActiveGameMode;
        int completedRounds = Game.LevelM.completionLoops;
        int levelsPerRound = mode?.enemyLevelGrowth ?? 0;
        int roundCount = mode?.gameType switch
        {
            E.GameModes.Hero => completedRounds + 1,
            E.GameModes.DailyDungeon => 1,
            _ => completedRounds,
        };
        spawnedLevel += levelsPerRound * roundCount;

        if (mode is { isMaster: true })
        {
            // A stage has the status 1 after its first victory. Each victory in the master stage adds 1.
            int stageStatus = Game.ActiveMapNode?.GetStatus() ?? 0;
            int masterVictories = Math.Max(stageStatus - 1, 0);
            spawnedLevel += levelsPerRound * masterVictories;
        }

        for (int i = 0; i < definition.attribs.Length; i++)
        {
            definition.attribs[i] += definition.growthRates[i] * (spawnedLevel - 1);
        }

        SetLife(definition.AttribHP);
        definition.damData.damage = definition.AttribDamage;
    }

    void AnnounceRareEnemy()
    {
        ShowHealthBar();
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete, volume: 0.75f);
        Game.UI.ShowTextSlideout(definition.rarity == 1 ? "Elite Monster!" : "Rare Monster!");
    }

    void ShowHealthBar()
    {
        if (!hpBarUI.Exists()) hpBarUI = UIManager.GetEnemyHPBar();
        hpBarUI.Activate(definition.rarity);
        hpBarUI.SetValue(MathF.Max(hp, 1), maxHP);
    }

    /// <summary>Moves the health bar and the attack symbol along with the enemy.</summary>
    void UpdateWidgets()
    {
        if (hpBarUI is not null) UIManager.UIFollowTarget(hpBarUI.Transform, hpBarT ?? Transform, Vector3.Zero);
        if (attackSymbolT is null || attackSymbolUI is not { isActive: true }) return;

        attackSymbolUI.Tick();
        UIManager.UIFollowTarget(attackSymbolUI.Transform, attackSymbolT, Vector3.Zero);
    }
}
