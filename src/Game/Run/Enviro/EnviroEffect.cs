namespace Tormalyn;

/// <summary>
/// The weather of a level: an amount that rises and weighs on the hero, and storms that it sends now and then.
/// </summary>
public sealed class EnviroEffect : Component
{
    /// <summary>Every skull of the curse stands for a fifth of it.</summary>
    const float skullShare = 0.2f;

    /// <summary>With a goggle on, the hero sees through most of the sand.</summary>
    const int sandBehindGoggles = 50;

    /// <summary>One amount for all weathers; it outlives them.</summary>
    public static float curAmount;

    public EnviroEffectType type;
    public float maxAmount = 100, incrementSpeed = 1, increment = 0.5f, prefabSpawnChance = 5, damageAtMax = 10;
    public Color hudColorStart = Color.Blue, hudColorEnd = Color.Blue;

    /// <summary>How slow the hero was without it.</summary>
    public float baseSlow;
    public float currTime;
    public SceneObject? prefab;
    public DamageDef damageDef = new();
    public PlayerManager? player;

    /// <summary>The hero's own values are touched only after they were read.</summary>
    bool isReady;

    public float FillRatio => curAmount / maxAmount;

    /// <summary>
    /// Frost and thirst are among a dungeon's rules, and go with them. Storms, fog and curses are not.
    /// </summary>
    bool IsLifted => type is EnviroEffectType.Freeze or EnviroEffectType.Dehydrate && Game.DailyDungeon is { areRulesDisabled: true };

    public void Init()
    {
        damageDef = new DamageDef(damage: damageAtMax) { showDmgNumbers = true };
        prefab = GameResources.GetPrefab("Prefabs/" + type switch
        {
            EnviroEffectType.Freeze => "SnowStorm",
            EnviroEffectType.Dehydrate => "SandStorm",
            EnviroEffectType.Cursed => "ThunderStorm",
            _ => "FogStorm",
        });
        // A curse comes from enemies, not with time.
        if (type == EnviroEffectType.Cursed) increment = 0;
        Take();
    }

    protected override void OnEnable()
    {
        if (isReady) Take();
    }

    void Take()
    {
        if (!Game.Instance.Exists()) return;
        isReady = true;
        player = Game.PlayerM;
        baseSlow = player.GetAttribValue(E.Attribs.Slow, includeStatus: false, returnBase: true);
        // The curse comes along from the floor before.
        if (type == EnviroEffectType.Cursed) ApplyEffectToPlayer(type);
        EnableHud(true);
    }

    protected override void OnDisable()
    {
        if (!isReady || !player.Exists() || Game.UI is not { hud: not null }) return;
        player.finalAttribValues[E.Attribs.Slow] = baseSlow;
        if (type == EnviroEffectType.Cursed) player.damageAmplifier = 0;
        if (!player.isAlive) curAmount = 0;
        EnableHud(false);
    }

    protected override void OnDestroy()
    {
        if (isReady && player.Exists()) player.attribs[(int)E.Attribs.Slow] = baseSlow;
    }

    public void EnableHud(bool on)
    {
        var hud = Game.UI.hud;
        switch (type)
        {
            case EnviroEffectType.Freeze: hud.containerFrozen.SetActive(on); break;
            case EnviroEffectType.Dehydrate: hud.containerDehydrate.SetActive(on); break;
            case EnviroEffectType.Cursed: hud.containerCursed.SetActive(on); break;
        }
    }

    public void UpdateEnviroEffect()
    {
        if (Game.Clock.isPaused || player is not { isAlive: true }) return;
        currTime += Time.DeltaTime;
        if (currTime >= incrementSpeed)
        {
            currTime = 0;
            if (!IsLifted) curAmount += increment;
            if (curAmount >= maxAmount)
            {
                curAmount = maxAmount;
                ApplyMaxEffectToPlayer(type);
            }
            else ApplyEffectToPlayer(type);
        }
        UpdateHud(type);
    }

    public void ApplyEffectToPlayer(EnviroEffectType type)
    {
        switch (type)
        {
            case EnviroEffectType.Dehydrate:
                player!.finalAttribValues[E.Attribs.Slow] = player.finalAttribValues[E.Attribs.MoveSpeedMax] * (FillRatio / 1.2f);
                if (RollStorm()?.Get<SandStorm>() is { } sand && Game.GetAttrib(E.Attribs.SandGoggle) != 0)
                    sand.maxParticles = sandBehindGoggles;
                break;
            case EnviroEffectType.Cursed:
                player!.damageAmplifier = FillRatio + 1;
                break;
            default:
                RollStorm();
                break;
        }
    }

    /// <summary>There is never more than one.</summary>
    SceneObject? RollStorm()
    {
        if (prefabSpawnChance <= Rng.Range(1, 101) || Game.spawnedInEnviroEffectPrefab.Exists() || prefab is null) return null;
        return Game.spawnedInEnviroEffectPrefab = World.Clone(prefab);
    }

    public void ApplyMaxEffectToPlayer(EnviroEffectType type)
    {
        if (type == EnviroEffectType.Dehydrate) player!.TakeDamage(damageDef);
        if (type != EnviroEffectType.Freeze || player!.Controller is not { IsFrozen: false } hero) return;
        player.TakeDamage(damageDef);
        hero.IsFrozen = true;
    }

    public void UpdateHud(EnviroEffectType type)
    {
        var hud = Game.UI.hud;
        if (type == EnviroEffectType.Freeze) Fill(hud.frozenLabel);
        else if (type == EnviroEffectType.Dehydrate) Fill(hud.dehydrateLabel);
        else if (type == EnviroEffectType.Cursed)
            for (int i = 0; i < hud.cursedSkulls.Length; i++) hud.cursedSkulls[i].Color = i < Skulls ? Colors.UIPurple : Color.Clear;
    }

    void Fill(Picture bar)
    {
        bar.FillAmount = FillRatio;
        bar.Color = Color.Lerp(hudColorStart, hudColorEnd, FillRatio);
    }

    /// <summary>How many skulls are lit. Half a thousandth makes up for shares that are not exact.</summary>
    int Skulls => (int)(FillRatio / skullShare + 0.0005f);

    /// <summary>For attacks that curse and for what takes a curse away. A hero can't be less than free of it.</summary>
    public void CustomIncrement(float amount)
    {
        curAmount = MathF.Max(0, curAmount + amount);
        ApplyEffectToPlayer(type);
        UpdateHud(type);
        if (type != EnviroEffectType.Cursed || Math.Min(Skulls, Game.UI.hud.cursedSkulls.Length) is not (> 0 and var lit)) return;
        var last = Game.UI.hud.cursedSkulls[lit - 1].Transform;
        const float seconds = 0.2f;
        Vector3 small = Vector3.One, large = new(1.5f);
        Game.StartCR(ZelkUtils.Scale(last, small, large, seconds));
        Game.DelayedFunction(0, () => Game.StartCR(ZelkUtils.Scale(last, large, small, seconds)));
    }
}
