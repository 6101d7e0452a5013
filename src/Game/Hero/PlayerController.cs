namespace Tormalyn;

public enum PlayerState { Default, NotMoving, Stunned, Blocking, AttackHack, AttackSlash, UseItem, UseSpell, Death, Cheer, Hit, Charge }

public enum TransitionType { Normal, Forced }

/// Turns what the player presses into blows, blocks and charges, and runs the hero along his road.
public partial class PlayerController : Component
{
    public float blockDuration = 0.5f;

    /// The fastest swing, the shortest pause before the next, and how long a press counts at least.
    public float minAttackRate = 0.05f, minAttackDelay = 0.08f, minAttackDuration = 0.1f;

    /// Degrees that a swing sweeps.
    public float rotateExtents = 90;

    /// Seconds of the fastest full charge; and what a charge needs to be seen, or to be let go as a small one.
    public float minChargeTime = 0.5f, minChargeAmount = 0.5f;

    /// How much each enemy that presses on him slows him down.
    public float enemySpeedDamper = 1.85f;

    /// The share of his top speed from which on the air behind him burns.
    public float derivavirThreshold = 0.9f;

    public float freezeBreakDecrease = 25, freezeTickDamage = 50, freezeTickTime = 1;
    public float attackDuration = 0.01f;
    public bool canPlayerInput
    {
        get => takesInput && !isEncased;
        set
        {
            takesInput = value;
            // Nobody would notice any more that the player lets go.
            if (!value) DropCharge();
        }
    }

    /// Apart from the ice, so that breaking out of it gives back nothing that a sequence has taken.
    bool takesInput = true;

    /// Which foot comes next.
    public int footSmoke = 1;

    /// Counts the swings, so that each earns its bonuses once.
    public int attackSeed;
    public float curSpeed, targetSpeed, moveAccel;

    /// Seconds of charge.
    public float curCharge;
    public bool canBlock, canAttack;
    public float attackHeldTimers, canAttackTimer, attackResetTimer;

    /// How strongly he is tinted by what hurt him last.
    public float flashAmountNormal, flashAmountPoison, flashAmountBurn, flashAmountFrost;
    public float stunTimer;
    public bool justBlocked, forceMoveSpeed, isCharging, isBlocking, isAttacking, isStopped;
    public bool isStunned, isPoisoned, isSlowed, isGooed, isBurning, isFreezing, isHasted, isDodge, isFrozen;
    public Rect clickRect;
    public float timerRunSmoke;

    /// From how far pickups are drawn in, and where they are his.
    public float magnetRadius = 3, collectorRadius = 0.4f;
    public bool autoDamage;
    public float autoDamagerTimer;
    public bool pumpingHeart;
    public DamageDef iceDamageDef;

    public PlayerAnimation playerAnimation;

    /// The trace of light that a blow leaves.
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

    /// A hero who is stopped stops the world.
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
        CentreClickRect();
        weaponCol.SetActive(false);
        weaponSprite.Object.SetActive(false);
        shield.SetActive(false);

        IsFrozen = IsFreezing = IsBurning = IsPoisoned = false;
        iceDamageDef = new DamageDef(null, freezeTickDamage, DamageType.Frost) { showDmgNumbers = true };
        (isBlocking, isAttacking, isCharging, isStunned, canBlock, canAttack) = (false, false, false, false, true, true);
        SetAttackDelays();
        (canAttackTimer, curSpeed, curCharge, stunTimer, timerRunSmoke) = (0, 0, 0, 0, 0);
        (targetSpeed, moveAccel) = (Game.Attrib(E.Attribs.MoveSpeedMax), Game.Attrib(E.Attribs.MoveSpeedAccel));
        if (Game.UI.curPanel == UIManager.Panels.HUD) Hud.UpdateAll();

        blastTemplate = Resources.Template("Prefabs/Spells/PlayerBlast");
        chargeTemplate = Resources.Template("Prefabs/ChargeAttack");
        chargeTemplate2 = Resources.Template("Prefabs/ChargeAttack2");
        SetState(PlayerState.Default, kAnimIgnoredDuration, TransitionType.Normal);
        (magnetRadius, collectorRadius) = (3, 0.4f);
        derivavir.SetActive(false);
        derivavir2.SetActive(false);
    }

    void FindParts()
    {
        (derivavir, derivavir2, charge, charge2, shield) =
            (Child("derivavir"), Child("derivavir2"), Child("charge"), Child("charge2"), Child("shield"));
        (fxStunned, fxPoison, fxFreezing, fxBurning, fxSlow) =
            (Child("fxStunned"), Child("fxPoison"), Child("fxFreezing"), Child("fxBurning"), Child("fxSlow"));
        (fxGooed, fxHaste, fxDodge, fxFreeze, fxCurse) =
            (Child("fxGooed"), Child("fxHaste"), Child("fxDodge"), Child("fxFreeze"), Child("fxCurse"));
        (weaponPivot, weaponCol) = (Child("weaponPivot").Transform, Child("weaponPivot/weaponCol"));
        weapon = weaponCol.Get<Weapon>()!;
        weaponSprite = Part<AnimatedSprite>("weaponSprite");
        runSmoke = Child("dummyFXRunSmoke");
        ice = fxFreeze.Get<SpriteRenderer>()!;
        for (int i = 0; i < freezeSprites.Length; i++) freezeSprites[i] = GameResources.GetSprite($"Sprites/FX/Freeze_FX_{i}");

        var rig = Child("playerAnimCont");
        (animator, playerAnimation, spriteRenderer) = (rig.Get<Animator>()!, rig.Get<PlayerAnimation>()!, rig.Get<SpriteRenderer>()!);
    }

    /// Out of sight he lets go of everything: what he was in the middle of would never end.
    protected override void OnDisable()
    {
        if (weapon is null) return;
        bool wasFrozen = isFrozen || isEncased;
        (canBlock, isBlocking, wantsBlock, pumpingHeart, isEncased, isFrozen) = (true, false, false, false, false, false);
        shield.SetActive(false);
        StopAttack();
        if (!wasFrozen) return;
        Thaw();
        Hero.useRelativeSpeed = !isStopped;
        Hud.SetFrozenEffect(false);
    }

    public void SetAttackDelays() => attackDuration = MathF.Max(minAttackDelay, Game.Attrib(E.Attribs.AtkRate));

    // For the cheat panel and the archery.

    public bool ToggleAutoKill(bool isON)
    {
        if (Dbg.IsDebug) autoDamage = isON;
        return autoDamage;
    }

    public void ArenaAttack()
    {
        StopAttack();
        StartRoutine(AttackRout());
    }

    public void ArenaBlock()
    {
        StopRoutine(nameof(BlockEffect));
        StartRoutine(BlockEffect());
    }
}
