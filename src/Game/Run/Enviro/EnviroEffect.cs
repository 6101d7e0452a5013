namespace Tormalyn;

/// <summary>
/// The weather of a level. Its strength increases with time and affects the hero. It also starts storms at random.
/// </summary>
public sealed class EnviroEffect : Component
{
    /// <summary>The HUD shows one skull for each fifth of a curse's maximum.</summary>
    const float skullFraction = 0.2f;

    /// <summary>Maximum number of sand particles if the hero wears goggles.</summary>
    const int maxParticlesWithGoggles = 50;

    /// <summary>The strength of the current weather. It doesn't change when the next level or weather starts.</summary>
    public static float curAmount;

    public EnviroEffectType type;
    public float maxAmount = 100;

    /// <summary>Seconds until the strength increases again.</summary>
    public float incrementSpeed = 1;

    /// <summary>Amount by which the strength increases each time.</summary>
    public float increment = 0.5f;

    /// <summary>Percent chance that a storm starts when the strength increases.</summary>
    public float prefabSpawnChance = 5;

    public float damageAtMax = 10;
    public Color hudColorStart = Color.Blue, hudColorEnd = Color.Blue;

    /// <summary>The value of the hero's slow attribute without the weather.</summary>
    public float baseSlow;
    public float currTime;
    public SceneObject? prefab;
    public DamageDef damageDef = new();
    public PlayerManager? player;

    /// <summary>
    /// True if <see cref="baseSlow"/> has been saved. Until then, the hero's attributes must not be restored from it.
    /// </summary>
    bool isInitialized;

    /// <summary>The strength as a fraction of its maximum.</summary>
    public float FillRatio => curAmount / maxAmount;

    /// <summary>
    /// True while an item disables this weather. Items can disable cold and heat, because these are rules of the
    /// dungeon, but not storms, fog or curses.
    /// </summary>
    bool IsDisabled
    {
        get
        {
            bool isRule = type is EnviroEffectType.Freeze or EnviroEffectType.Dehydrate;
            return isRule && Game.DailyDungeon is { areRulesDisabled: true };
        }
    }

    /// <summary>Number of skulls to show. The small constant compensates for rounding errors.</summary>
    int SkullCount => (int)(FillRatio / skullFraction + 0.0005f);

    public void Init()
    {
        damageDef = new DamageDef(damage: damageAtMax) { showDmgNumbers = true };
        string stormName = type switch
        {
            EnviroEffectType.Freeze => "SnowStorm",
            EnviroEffectType.Dehydrate => "SandStorm",
            EnviroEffectType.Cursed => "ThunderStorm",
            _ => "FogStorm",
        };
        prefab = GameResources.GetPrefab("Prefabs/" + stormName);

        // Curses don't increase with time, but with the attacks of certain enemies.
        if (type == EnviroEffectType.Cursed) increment = 0;
        Activate();
    }

    protected override void OnEnable()
    {
        if (isInitialized) Activate();
    }

    void Activate()
    {
        if (!Game.Instance.Exists()) return;
        isInitialized = true;
        player = Game.PlayerM;
        baseSlow = player.GetAttribValue(E.Attribs.Slow, includeStatus: false, returnBase: true);

        // The hero may already be cursed from the previous floor.
        if (type == EnviroEffectType.Cursed) ApplyEffectToPlayer(type);
        EnableHud(true);
    }

    protected override void OnDisable()
    {
        bool hasHud = Game.UI?.hud is not null;
        if (!isInitialized || !player.Exists() || !hasHud) return;
        player.finalAttribValues[E.Attribs.Slow] = baseSlow;
        if (type == EnviroEffectType.Cursed) player.damageAmplifier = 0;
        if (!player.isAlive) curAmount = 0;
        EnableHud(false);
    }

    protected override void OnDestroy()
    {
        if (isInitialized && player.Exists()) player.attribs[(int)E.Attribs.Slow] = baseSlow;
    }

    public void EnableHud(bool on)
    {
        var hud = Game.UI.hud;
        switch (type)
        {
            case EnviroEffectType.Freeze:
                hud.containerFrozen.SetActive(on);
                break;
            case EnviroEffectType.Dehydrate:
                hud.containerDehydrate.SetActive(on);
                break;
            case EnviroEffectType.Cursed:
                hud.containerCursed.SetActive(on);
                break;
        }
    }

    public void UpdateEnviroEffect()
    {
        if (Game.Clock.isPaused || player is not { isAlive: true }) return;
        currTime += Time.DeltaTime;
        if (currTime >= incrementSpeed)
        {
            currTime = 0;
            if (!IsDisabled) curAmount += increment;
            if (curAmount >= maxAmount)
            {
                curAmount = maxAmount;
                ApplyMaxEffectToPlayer(type);
            }
            else
            {
                ApplyEffectToPlayer(type);
            }
        }
        UpdateHud(type);
    }

    public void ApplyEffectToPlayer(EnviroEffectType type)
    {
        switch (type)
        {
            case EnviroEffectType.Dehydrate:
                var attributes = player!.finalAttribValues;
                attributes[E.Attribs.Slow] = attributes[E.Attribs.MoveSpeedMax] * (FillRatio / 1.2f);
                var sandStorm = TryStartStorm()?.Get<SandStorm>();
                bool hasGoggles = sandStorm is not null && Game.GetAttrib(E.Attribs.SandGoggle) != 0;
                if (hasGoggles) sandStorm!.maxParticles = maxParticlesWithGoggles;
                break;
            case EnviroEffectType.Cursed:
                player!.damageAmplifier = FillRatio + 1;
                break;
            default:
                TryStartStorm();
                break;
        }
    }

    /// <summary>
    /// Starts a storm at random, with the chance <see cref="prefabSpawnChance"/>. Returns null if no storm starts or if
    /// there already is one.
    /// </summary>
    SceneObject? TryStartStorm()
    {
        if (prefabSpawnChance <= Rng.Range(1, 101)) return null;
        if (Game.spawnedInEnviroEffectPrefab.Exists() || prefab is null) return null;
        var storm = World.Clone(prefab);
        Game.spawnedInEnviroEffectPrefab = storm;
        return storm;
    }

    public void ApplyMaxEffectToPlayer(EnviroEffectType type)
    {
        if (type == EnviroEffectType.Dehydrate) player!.TakeDamage(damageDef);
        if (type != EnviroEffectType.Freeze) return;
        if (player!.Controller is not { IsFrozen: false } controller) return;
        player.TakeDamage(damageDef);
        controller.IsFrozen = true;
    }

    public void UpdateHud(EnviroEffectType type)
    {
        var hud = Game.UI.hud;
        switch (type)
        {
            case EnviroEffectType.Freeze:
                UpdateBar(hud.frozenLabel);
                break;
            case EnviroEffectType.Dehydrate:
                UpdateBar(hud.dehydrateLabel);
                break;
            case EnviroEffectType.Cursed:
                for (int i = 0; i < hud.cursedSkulls.Length; i++)
                {
                    hud.cursedSkulls[i].Color = i < SkullCount ? Colors.UIPurple : Color.Clear;
                }
                break;
        }
    }

    void UpdateBar(Picture bar)
    {
        bar.FillAmount = FillRatio;
        bar.Color = Color.Lerp(hudColorStart, hudColorEnd, FillRatio);
    }

    /// <summary>
    /// Increases or reduces the strength, for example when an enemy curses the hero or an item heals him.
    /// </summary>
    public void CustomIncrement(float amount)
    {
        curAmount = MathF.Max(0, curAmount + amount);
        ApplyEffectToPlayer(type);
        UpdateHud(type);
        if (type == EnviroEffectType.Cursed) PopLastSkull();
    }

    void PopLastSkull()
    {
        const float seconds = 0.2f;
        var normalScale = Vector3.One;
        var largeScale = new Vector3(1.5f);

        var skulls = Game.UI.hud.cursedSkulls;
        int visibleCount = Math.Min(SkullCount, skulls.Length);
        if (visibleCount <= 0) return;
        var lastSkull = skulls[visibleCount - 1].Transform;
        Game.StartCR(ZelkUtils.Scale(lastSkull, normalScale, largeScale, seconds));
        Game.DelayedFunction(0, () => Game.StartCR(ZelkUtils.Scale(lastSkull, largeScale, normalScale, seconds)));
    }
}
