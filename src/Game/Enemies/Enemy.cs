namespace Tormalyn;

/// <summary>
/// A body on the road with a life to lose: ordinary enemies, bosses and obstacles, and pickups as well.
/// </summary>
public partial class Enemy : BattleObject
{
    public const float dotThreshold = 0.25f, attackSymbolBuffer = 0.2f;

    public float hp, maxHP;

    /// <summary>Blows struck in this life.</summary>
    public int attackCount;

    /// <summary>The last swing of the hero's weapon that counted in full.</summary>
    public int lastAttackSeed;
    public float attackTimer, stunTimer;

    /// <summary>The time until which the Derivavir, the hero's airstream, can't damage this enemy again.</summary>
    public double derivavirImmuneUntil;

    /// <summary>By <see cref="E.StatusEffects"/>.</summary>
    public float[] statusAttribs = new float[GameDetails.statusEffectCount];
    public List<StatusEffectDef> curStatusEffects = [];
    public float flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost;
    public bool glowing, phasing, frozen;
    public Transform? hpBarT, deathSpriteT, attackSymbolT;
    public cmpEnemyHPBar? hpBarUI;
    public CmpAttackSymbol? attackSymbolUI;
    public bool pooledUIElements, stoppedPlayer;
    public readonly Stack<EnemyDamageRequest> damageStack = [];
    public float poisonTimer, frostTimer, burnTimer, slowTimer;

    protected override void OnCreate()
    {
        base.OnCreate();
        hpBarT = sprite?.Find("dummyHPBar");
        attackSymbolT = sprite?.Find("attackSymbol");
        deathSpriteT = Transform.Find("sprite_death");
    }

    public override void Init(BattleObjectDef definition, int level)
    {
        enemy = this;
        bossCon = Get<BossController>();
        ForgetLastLife();
        base.Init(definition, level);
        Grow();
        if (!IsStationary && !IsBoss && this.definition.rarity != 0) Announce();

        this.definition.damData.source = this.definition.projDamData.source = this;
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

    /// <summary>Nothing of an earlier life of this body reaches into the new one.</summary>
    void ForgetLastLife()
    {
        damageStack.Clear();
        curStatusEffects.Clear();
        Array.Clear(statusAttribs);
        (stoppedPlayer, pooledUIElements, stopMovement, didRangeAttack, isPressing, hasWarned) = (false, false, false, false, false, false);
        (canMove, attackCount, attackTimer, moveTimer, invincTimer, stunTimer) = (true, 0, 0, 0, 0, 0);
        (poisonTimer, frostTimer, burnTimer, slowTimer) = (0, 0, 0, 0);
        (OnDeathEvent, lastAttackSeed, derivavirImmuneUntil) = (null, -1, 0);
        ignoreLootDrop = false;
        ClearLook();
    }

    /// <summary>Later rounds of a run, and mastered places, make everybody stronger.</summary>
    void Grow()
    {
        var mode = Game.ActiveGameMode;
        int loops = Game.LevelM.completionLoops, growth = mode?.enemyLevelGrowth ?? 0;
        spawnedLevel += growth * mode?.gameType switch
        {
            E.GameModes.Hero => loops + 1,
            E.GameModes.DailyDungeon => 1,
            _ => loops,
        };
        if (mode is { isMaster: true } && Game.ActiveMapNode?.GetStatus() is >= 2 and var status) spawnedLevel += growth * (status - 1);

        for (int i = 0; i < definition.attribs.Length; i++) definition.attribs[i] += definition.growthRates[i] * (spawnedLevel - 1);
        hp = maxHP = definition.AttribHP;
        definition.damData.damage = definition.AttribDamage;
    }

    void Announce()
    {
        ShowLife();
        Game.SoundM.Play2DSound(E.SoundList.AreaComplete, 0.75f, 1);
        Game.UI.ShowTextSlideout(definition.rarity == 1 ? "Elite Monster!" : "Rare Monster!");
    }

    void ShowLife()
    {
        if (!hpBarUI.Exists()) hpBarUI = UIManager.GetEnemyHPBar();
        hpBarUI.Activate(definition.rarity);
        hpBarUI.SetValue(MathF.Max(hp, 1), maxHP);
    }

    public override void Tick(bool isPlayerDead)
    {
        if (isAlive)
        {
            if (!Game.Clock.isPaused && damageStack.Count > 0) ProcessDamage();
            StepLook();
            PlaceWidgets();
        }
        if (IsStationary) TickObstacle();
        else TickMoving(isPlayerDead);
    }

    void PlaceWidgets()
    {
        if (hpBarUI is not null) UIManager.UIFollowTarget(hpBarUI.Transform, hpBarT ?? Transform, Vector3.Zero);
        if (attackSymbolT is null || attackSymbolUI is not { isActive: true }) return;
        attackSymbolUI.Tick();
        UIManager.UIFollowTarget(attackSymbolUI.Transform, attackSymbolT, Vector3.Zero);
    }

    /// <summary>Its widgets go back, once in a life.</summary>
    public void PoolUIElements()
    {
        if (pooledUIElements) return;
        pooledUIElements = true;
        if (hpBarUI.Exists()) UIManager.PoolEnemyHPBar(hpBarUI);
        if (attackSymbolUI.Exists()) UIManager.PoolEnemyAtkSymbol(attackSymbolUI);
        (hpBarUI, attackSymbolUI) = (null, null);
    }

    public override void OnDeath()
    {
        if (frozen) Thaw();
        PoolUIElements();
        base.OnDeath();
    }
}
