namespace Tormalyn;

public enum PlayerState
{
    Default, NotMoving, Stunned, Blocking, AttackHack, AttackSlash,
    UseItem, UseSpell, Death, Cheer, Hit, Charge,
}

public enum TransitionType { Normal, Forced }

/// <summary>
/// Controls the hero during a run: turns the player's input into attacks, blocks and charged attacks, and moves him
/// along the road.
/// </summary>
public partial class PlayerController : Component
{
    public float blockDuration = 0.5f;

    /// <summary>
    /// The shortest possible duration of a swing, and of the pause between two swings, in seconds.
    /// </summary>
    public float minAttackRate = 0.05f, minAttackDelay = 0.08f;

    /// <summary>If the player holds attack for more than this many seconds, letting go stops the swing.</summary>
    public float minAttackDuration = 0.1f;

    /// <summary>Degrees that the weapon turns during a swing.</summary>
    public float rotateExtents = 90;

    /// <summary>The shortest possible time for a full charge, in seconds.</summary>
    public float minChargeTime = 0.5f;

    /// <summary>
    /// Seconds of charge at which the glow appears, and also the fraction of a full charge that triggers a charged
    /// attack.
    /// </summary>
    public float minChargeAmount = 0.5f;

    /// <summary>Speed that the hero loses for each enemy in contact with him.</summary>
    public float enemySpeedDamper = 1.85f;

    /// <summary>Fraction of the hero's top speed at which the damaging airstream appears.</summary>
    public float derivavirThreshold = 0.9f;

    public float freezeBreakDecrease = 25, freezeTickDamage = 50, freezeTickTime = 1;

    /// <summary>
    /// The duration of the attack animation, and also of the pause before the next attack, in seconds.
    /// </summary>
    public float attackDuration = 0.01f;

    /// <summary>False while the hero is trapped in ice or a scripted sequence has disabled input.</summary>
    public bool canPlayerInput
    {
        get => isInputEnabled && !isTrappedInIce;
        set
        {
            isInputEnabled = value;
            // While input is disabled, letting go of attack is not noticed and would not release the charge.
            if (!value) CancelCharge();
        }
    }

    /// <summary>
    /// Separate from <see cref="isTrappedInIce"/>, so that breaking the ice doesn't enable input that a scripted
    /// sequence has disabled.
    /// </summary>
    bool isInputEnabled = true;

    /// <summary>The foot under which the next smoke puff appears: 1 is right, -1 left.</summary>
    public int footSmoke = 1;

    /// <summary>
    /// The number of the current swing. A swing can touch an enemy several times, but applies its bonuses only once.
    /// </summary>
    public int attackSeed;
    public float curSpeed, targetSpeed, moveAccel;

    /// <summary>Seconds for which the current charge has been building up.</summary>
    public float curCharge;
    public bool canBlock, canAttack;

    /// <summary>
    /// Seconds for which the player has held attack, seconds since the last swing has ended, and seconds until letting
    /// go of attack can reset the first value.
    /// </summary>
    public float attackHeldTimers, canAttackTimer, attackResetTimer;

    /// <summary>Strength of the hero's tint after each kind of damage, from 0 to 1.</summary>
    public float flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost;
    public float stunTimer;
    public bool justBlocked, forceMoveSpeed, isCharging, isBlocking, isAttacking, isStopped;
    public bool isStunned, isPoisoned, isSlowed, isGooed, isBurning, isFreezing, isHasted, isDodge, isFrozen;

    /// <summary>The hero's tap area: the area around him in which a tap counts as a tap on him.</summary>
    public Rect clickRect;
    public float timerRunSmoke;

    /// <summary>Distances from the hero at which pickups start to fly to him, and at which he collects them.</summary>
    public float magnetRadius = 3, collectorRadius = 0.4f;
    public bool autoDamage;
    public float autoDamagerTimer;
    public bool pumpingHeart;
    public DamageDef iceDamageDef;

    public PlayerAnimation playerAnimation;

    /// <summary>The large slash of an attack with "Super Range".</summary>
    public AnimatedSprite weaponSprite;
    Animator animator, shieldAnimator;
    SpriteRenderer spriteRenderer;
    Weapon weapon;
    Transform weaponPivot;
    SceneObject weaponCol, shield, derivavir, derivavir2, runSmoke;

    /// <summary>
    /// The glow while the hero charges an attack: the normal one, and the one of the Sword Adornment.
    /// </summary>
    SceneObject charge, charge2;
    SceneObject fxStunned, fxPoison, fxFreezing, fxBurning, fxSlow, fxGooed, fxHaste, fxDodge, fxFreeze, fxCurse;
    SpriteRenderer ice;
    readonly Sprite?[] freezeSprites = new Sprite[6];
    SceneObject? blastTemplate, chargeTemplate, chargeTemplate2;

    static PlayerManager Hero => Game.PlayerM;
    static HUD Hud => Game.UI.hud;

    /// <summary>True while the hero stands still. The world, which scrolls at his speed, stops with him.</summary>
    public bool IsStopped
    {
        get => isStopped;
        set
        {
            isStopped = value;
            Hero.useRelativeSpeed = !value;
        }
    }

    public void Init()
    {
        FindChildObjects();
        Hero.useRelativeSpeed = !isStopped;
        UpdateTapArea();
        weaponCol.SetActive(false);
        weaponSprite.Object.SetActive(false);
        shield.SetActive(false);

        ShowStatusEffects();
        IsFrozen = false;
        iceDamageDef = new DamageDef(null, freezeTickDamage, DamageType.Frost) { showDmgNumbers = true };

        isBlocking = false;
        isAttacking = false;
        isCharging = false;
        isStunned = false;
        canBlock = true;
        canAttack = true;
        SetAttackDelays();
        canAttackTimer = 0;
        curSpeed = 0;
        curCharge = 0;
        stunTimer = 0;
        timerRunSmoke = 0;
        targetSpeed = Game.GetAttrib(E.Attribs.MoveSpeedMax);
        moveAccel = Game.GetAttrib(E.Attribs.MoveSpeedAccel);
        if (Game.UI.curPanel == UIManager.Panels.HUD) Hud.UpdateAll();

        blastTemplate = Resources.FindTemplate("Prefabs/Spells/PlayerBlast");
        chargeTemplate = Resources.FindTemplate("Prefabs/ChargeAttack");
        chargeTemplate2 = Resources.FindTemplate("Prefabs/ChargeAttack2");
        SetState(PlayerState.Default, kAnimIgnoredDuration, TransitionType.Normal);
        magnetRadius = 3;
        collectorRadius = 0.4f;
        derivavir.SetActive(false);
        derivavir2.SetActive(false);
    }

    public void SetAttackDelays() => attackDuration = MathF.Max(minAttackDelay, Game.GetAttrib(E.Attribs.AtkRate));

    /// <summary>For debugging: sets <see cref="autoDamage"/>, and returns its value.</summary>
    public bool ToggleAutoKill(bool isON)
    {
        if (Dbg.IsDebug) autoDamage = isON;
        return autoDamage;
    }

    /// <summary>Makes the hero attack immediately. Used by the cheat panel.</summary>
    public void ArenaAttack()
    {
        StopAttack();
        StartRoutine(SwingWeapon());
    }

    /// <summary>Makes the hero block immediately. Used by the cheat panel.</summary>
    public void ArenaBlock()
    {
        StopRoutine(nameof(BlockEffect));
        StartRoutine(BlockEffect());
    }

    /// <summary>
    /// Ends attacks, blocks and freezing when the hero is hidden, because his routines, which would end them later, are
    /// stopped.
    /// </summary>
    protected override void OnDisable()
    {
        if (weapon is null) return;

        bool wasFrozen = isFrozen || isTrappedInIce;
        canBlock = true;
        isBlocking = false;
        isBlockQueued = false;
        pumpingHeart = false;
        isTrappedInIce = false;
        isFrozen = false;
        shield.SetActive(false);
        StopAttack();

        if (!wasFrozen) return;

        RemoveIce();
        Hero.useRelativeSpeed = !isStopped;
        Hud.SetFrozenEffect(false);
    }

    void FindChildObjects()
    {
        derivavir = GetChild("derivavir");
        derivavir2 = GetChild("derivavir2");
        charge = GetChild("charge");
        charge2 = GetChild("charge2");
        shield = GetChild("shield");
        shieldAnimator = shield.Get<Animator>()!;
        runSmoke = GetChild("dummyFXRunSmoke");

        fxStunned = GetChild("fxStunned");
        fxPoison = GetChild("fxPoison");
        fxFreezing = GetChild("fxFreezing");
        fxBurning = GetChild("fxBurning");
        fxSlow = GetChild("fxSlow");
        fxGooed = GetChild("fxGooed");
        fxHaste = GetChild("fxHaste");
        fxDodge = GetChild("fxDodge");
        fxFreeze = GetChild("fxFreeze");
        fxCurse = GetChild("fxCurse");

        weaponPivot = GetChild("weaponPivot").Transform;
        weaponCol = GetChild("weaponPivot/weaponCol");
        weapon = weaponCol.Get<Weapon>()!;
        weaponSprite = Get<AnimatedSprite>("weaponSprite");

        ice = fxFreeze.Get<SpriteRenderer>()!;
        for (int i = 0; i < freezeSprites.Length; i++)
        {
            freezeSprites[i] = GameResources.GetSprite($"Sprites/FX/Freeze_FX_{i}");
        }

        var body = GetChild("playerAnimCont");
        animator = body.Get<Animator>()!;
        playerAnimation = body.Get<PlayerAnimation>()!;
        spriteRenderer = body.Get<SpriteRenderer>()!;
    }
}
