namespace Tormalyn;

public enum PlayerState
{
    Default, NotMoving, Stunned, Blocking, AttackHack, AttackSlash,
    UseItem, UseSpell, Death, Cheer, Hit, Charge,
}

public enum TransitionType { Normal, Forced }

/// Controls the hero during a run: turns the player's input into attacks, blocks
/// and charged attacks, and moves him along the road.
public partial class PlayerController : Component
{
    public float blockDuration = 0.5f;

    /// Lower limits in seconds: of a swing, and of the pause between two swings.
    public float minAttackRate = 0.05f, minAttackDelay = 0.08f;

    /// If the player holds attack for more than this many seconds, letting go stops the swing.
    public float minAttackDuration = 0.1f;

    /// Degrees that the weapon turns during a swing.
    public float rotateExtents = 90;

    /// The shortest possible time for a full charge, in seconds.
    public float minChargeTime = 0.5f;

    /// Seconds of charge at which the glow appears, and also the fraction of
    /// a full charge that triggers a charged attack.
    public float minChargeAmount = 0.5f;

    /// Speed that the hero loses for each enemy in contact with him.
    public float enemySpeedDamper = 1.85f;

    /// Fraction of the hero's top speed at which the damaging airstream appears.
    public float derivavirThreshold = 0.9f;

    public float freezeBreakDecrease = 25, freezeTickDamage = 50, freezeTickTime = 1;

    /// Seconds of the attack animation, and of the pause before the next attack.
    public float attackDuration = 0.01f;

    /// False while the hero is trapped in ice or a scripted sequence has disabled input.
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

    /// Separate from `isTrappedInIce`, so that breaking the ice doesn't enable input
    /// that a scripted sequence has disabled.
    bool isInputEnabled = true;

    /// The foot under which the next smoke puff appears: 1 is right, -1 left.
    public int footSmoke = 1;

    /// Counts the swings. Enemies use it to apply bonuses only once per swing.
    public int attackSeed;
    public float curSpeed, targetSpeed, moveAccel;

    /// Seconds for which the current charge has been building up.
    public float curCharge;
    public bool canBlock, canAttack;
    public float attackHeldTimers, canAttackTimer, attackResetTimer;

    /// Strength of the hero's tint after each kind of damage, from 0 to 1.
    public float flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost;
    public float stunTimer;
    public bool justBlocked, forceMoveSpeed, isCharging, isBlocking, isAttacking, isStopped;
    public bool isStunned, isPoisoned, isSlowed, isGooed, isBurning, isFreezing, isHasted, isDodge, isFrozen;

    /// The area around the hero in which a tap counts as a tap on him.
    public Rect clickRect;
    public float timerRunSmoke;

    /// Distances from the hero at which pickups start to fly to him, and at which he collects them.
    public float magnetRadius = 3, collectorRadius = 0.4f;
    public bool autoDamage;
    public float autoDamagerTimer;
    public bool pumpingHeart;
    public DamageDef iceDamageDef;

    public PlayerAnimation playerAnimation;

    /// The slash effect that is drawn during an attack.
    public AnimatedSprite weaponSprite;
    Animator animator;
    SpriteRenderer spriteRenderer;
    Weapon weapon;
    Transform weaponPivot;
    SceneObject weaponCol, shield, charge, charge2, derivavir, derivavir2, runSmoke;
    SceneObject fxStunned, fxPoison, fxFreezing, fxBurning, fxSlow, fxGooed, fxHaste, fxDodge, fxFreeze, fxCurse;
    SpriteRenderer ice;
    readonly Sprite?[] freezeSprites = new Sprite[6];
    SceneObject? blastTemplate, chargeTemplate, chargeTemplate2;

    static PlayerManager Hero => Game.PlayerM;
    static HUD Hud => Game.UI.hud;

    /// Stopping the hero also stops the world, which scrolls at his speed.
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
        FindParts();
        Hero.useRelativeSpeed = !isStopped;
        UpdateClickRect();
        weaponCol.SetActive(false);
        weaponSprite.Object.SetActive(false);
        shield.SetActive(false);

        IsPoisoned = false;
        IsBurning = false;
        IsFreezing = false;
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

    /// For debugging.
    public bool ToggleAutoKill(bool isON)
    {
        if (Dbg.IsDebug) autoDamage = isON;
        return autoDamage;
    }

    /// For the cheat panel.
    public void ArenaAttack()
    {
        StopAttack();
        StartRoutine(AttackRout());
    }

    /// For the cheat panel.
    public void ArenaBlock()
    {
        StopRoutine(nameof(BlockEffect));
        StartRoutine(BlockEffect());
    }

    /// Resets everything that a routine was about to finish, because hiding the hero ends his routines.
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

    void FindParts()
    {
        derivavir = GetChild("derivavir");
        derivavir2 = GetChild("derivavir2");
        charge = GetChild("charge");
        charge2 = GetChild("charge2");
        shield = GetChild("shield");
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
