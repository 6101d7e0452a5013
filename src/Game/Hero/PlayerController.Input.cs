namespace Tormalyn;

/// The player's hand. D strikes and A blocks; a finger, or the mouse, does so on the right and the left half of the screen.
public partial class PlayerController
{
    const float clickSize = 1.5f;

    /// A or the left half was pressed, and nothing has come of it yet.
    bool wantsBlock;

    /// The finger went down on the road, not on a button.
    bool isTouching;

    static bool IsRight => Input.Pointer.X >= Camera.ScreenWidth / 2;

    bool IsInBlow => CurrentState is PlayerState.AttackHack or PlayerState.AttackSlash or PlayerState.Charge;

    /// What is pressed a moment too early still counts: the next blow if it is held, the shield in any case,
    /// whether a blow was not over or the shield itself was resting. A stun, or any other pose in which he is not heard, ends that.
    void ReadHand()
    {
        if (Input.PointerPressed) isTouching = !Touch.IsOverWidget;
        else if (!Input.PointerHeld) isTouching = false;
        if (Input.Pressed(Key.A) || Input.PointerPressed && isTouching && !IsRight) wantsBlock = true;
        else if (!Input.Held(Key.A) && !IsInBlow && (StateInputDisabled || isStunned || !canPlayerInput)) wantsBlock = false;
        if (Input.Pressed(Key.D) || Input.PointerPressed && isTouching && IsRight) attackHeldTimers = 0;
    }

    public void InputCheck()
    {
        float dt = Game.Clock.deltaTime;
        canAttackTimer += dt;
        if (attackResetTimer > 0) attackResetTimer -= dt;
        canAttack = attackHeldTimers <= 0 && !isAttacking && canAttackTimer >= attackDuration;
        if (!canPlayerInput) return;

        bool touches = isTouching && !Touch.IsOverWidget, touchesRight = touches && IsRight;
        bool strikes = Input.Held(Key.D) || touchesRight && !isBlocking && !justBlocked;
        bool blocks = wantsBlock || touches && !touchesRight && !isAttacking && !justBlocked;
        if (!touches) justBlocked = false;
        if (strikes) Hold(dt);
        if (blocks && canBlock && !isBlocking)
        {
            wantsBlock = false;
            StartRoutine(BlockEffect());
        }
        if (!strikes)
        {
            CheckCharge(knockedOut: false);
            Release();
        }
        else if (canAttack && !isAttacking && !isCharging && !justBlocked) StartRoutine(AttackRout());
    }

    /// Who keeps his finger down gathers a charge.
    void Hold(float dt)
    {
        // A press that still waits for its blow has not begun to count.
        if (attackHeldTimers <= 0 && (isAttacking || canAttackTimer < attackDuration)) return;
        attackHeldTimers += dt;
        if (Game.GetRule(ModeRules.NoCharge)) return;
        isCharging = curCharge > minChargeTime * 0.5f;
        var glow = Game.KeyItemM.OwnedAndOn(KeyItemId.SwordAdornment) ? charge2 : charge;
        var hum = glow.Get<Speaker>()!;
        if (isCharging && curCharge >= minChargeAmount && !glow.ActiveSelf)
        {
            glow.SetActive(true);
            hum.Play();
        }
        float full = MathF.Max(Game.Attrib(E.Attribs.ChargeTime), minChargeTime);
        if (curCharge >= full) return;
        curCharge += dt;
        float share = curCharge / full;
        glow.Transform.LocalScale = share >= 1 ? new Vector3(6, 6, 1) : new Vector3(4, 4, 1);
        hum.Volume = MathF.Max(share - 0.3f, 0);
    }

    void Release()
    {
        if (isAttacking && attackHeldTimers > minAttackDuration) StopAttack();
        if (attackResetTimer > 0) return;
        attackHeldTimers = 0;
        justBlocked = false;
        ResetWeapon(finished: false);
    }

    void CentreClickRect()
    {
        var at = Transform.Position;
        clickRect = new Rect(at.X - clickSize / 2, at.Y - 0.5f - clickSize / 2, clickSize, clickSize);
    }

    /// The player taps on the hero himself.
    public bool TappingInVell()
    {
        if (!Touch.PressedWorld) return false;
        var at = Camera.Main!.ScreenToWorld(Input.Pointer);
        return at.X >= clickRect.X && at.X < clickRect.X + clickRect.Width && at.Y >= clickRect.Y && at.Y < clickRect.Y + clickRect.Height;
    }

    public bool Intersects(Rect other) =>
        other.X < clickRect.X + clickRect.Width && clickRect.X < other.X + other.Width
        && other.Y < clickRect.Y + clickRect.Height && clickRect.Y < other.Y + other.Height;

    public bool Intersects(Bounds other) => Intersects(new Rect(other.Min.X, other.Min.Y, other.Size.X, other.Size.Y));
}
