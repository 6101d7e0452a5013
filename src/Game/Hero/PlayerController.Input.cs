namespace Tormalyn;

/// <summary>
/// The player's input. D attacks and A blocks. With a finger or the mouse, the right half of the screen attacks and the
/// left half blocks.
/// </summary>
public partial class PlayerController
{
    const float tapAreaSize = 1.5f;

    /// <summary>True if the player has pressed block and the block hasn't started yet.</summary>
    bool isBlockQueued;

    /// <summary>True if the player's current press or touch didn't begin on a button.</summary>
    bool isTouchingRoad;

    static bool IsPointerOnRight => Input.PointerPosition.X >= Camera.ScreenWidth / 2;

    /// <summary>
    /// True while the hero attacks or uses an item or a spell. If the player presses block during this time, the hero
    /// blocks as soon as the action has ended.
    /// </summary>
    bool IsActing => !isStunned && CurrentState
        is PlayerState.AttackHack or PlayerState.AttackSlash or PlayerState.Charge
        or PlayerState.UseItem or PlayerState.UseSpell;

    public void InputCheck()
    {
        float deltaTime = Game.Clock.deltaTime;
        canAttackTimer += deltaTime;
        if (attackResetTimer > 0) attackResetTimer -= deltaTime;
        canAttack = attackHeldTimers <= 0 && !isAttacking && canAttackTimer >= attackDuration;
        if (!canPlayerInput) return;

        bool isTouching = isTouchingRoad && !Touch.IsOverWidget;
        bool isTouchingRight = isTouching && IsPointerOnRight;
        bool isTouchingLeft = isTouching && !IsPointerOnRight;
        bool isAttackHeld = Input.IsHeld(Key.D) || isTouchingRight && !isBlocking && !justBlocked;
        bool shouldBlock = isBlockQueued || isTouchingLeft && !isAttacking && !justBlocked;
        if (!isTouching) justBlocked = false;

        if (isAttackHeld) HoldAttack(deltaTime);
        if (shouldBlock && canBlock && !isBlocking)
        {
            isBlockQueued = false;
            StartRoutine(BlockEffect());
        }

        if (!isAttackHeld)
        {
            CheckCharge(knockedOut: false);
            ReleaseAttack();
        }
        else if (canAttack && !isAttacking && !isCharging && !justBlocked)
        {
            StartRoutine(SwingWeapon());
        }
    }

    /// <summary>True if the player has just tapped the hero.</summary>
    public bool TappingInVell()
    {
        if (!Touch.IsWorldPressed) return false;

        var tap = Camera.Main!.ScreenToWorld(Input.PointerPosition);
        return tap.X >= clickRect.X && tap.X < clickRect.X + clickRect.Width
            && tap.Y >= clickRect.Y && tap.Y < clickRect.Y + clickRect.Height;
    }

    /// <summary>True if a rectangle overlaps the hero's tap area.</summary>
    public bool Intersects(Rect other) =>
        other.X < clickRect.X + clickRect.Width && clickRect.X < other.X + other.Width
        && other.Y < clickRect.Y + clickRect.Height && clickRect.Y < other.Y + other.Height;

    public bool Intersects(Bounds other) => Intersects(new Rect(other.Min.X, other.Min.Y, other.Size.X, other.Size.Y));

    /// <summary>
    /// Remembers presses that come slightly too early, while the hero is still acting or his shield is recharging. An
    /// early attack starts only if the button is still held. An early block always starts, unless the hero is stunned
    /// first or input is disabled in another way.
    /// </summary>
    void BufferPresses()
    {
        if (Input.WasPointerPressed) isTouchingRoad = !Touch.IsOverWidget;
        else if (!Input.IsPointerHeld) isTouchingRoad = false;

        bool hasTappedRoad = Input.WasPointerPressed && isTouchingRoad;
        bool isInputDisabled = StateInputDisabled || isStunned || !canPlayerInput;
        if (Input.WasPressed(Key.A) || hasTappedRoad && !IsPointerOnRight) isBlockQueued = true;
        else if (!Input.IsHeld(Key.A) && !IsActing && isInputDisabled) isBlockQueued = false;

        if (Input.WasPressed(Key.D) || hasTappedRoad && IsPointerOnRight) attackHeldTimers = 0;
    }

    /// <summary>Charges the weapon while the player holds attack.</summary>
    void HoldAttack(float deltaTime)
    {
        // If the player has pressed attack too early, the charge begins when the attack starts.
        bool isWaitingForAttack = attackHeldTimers <= 0 && (isAttacking || canAttackTimer < attackDuration);
        if (isWaitingForAttack) return;

        attackHeldTimers += deltaTime;
        if (Game.GetRule(ModeRules.NoCharge)) return;

        isCharging = curCharge > minChargeTime * 0.5f;
        var glow = Game.KeyItemM.OwnedAndOn(KeyItemId.SwordAdornment) ? charge2 : charge;
        var chargeSound = glow.Get<AudioSource>()!;
        if (isCharging && curCharge >= minChargeAmount && !glow.ActiveSelf)
        {
            glow.SetActive(true);
            chargeSound.Play();
        }

        float fullChargeTime = MathF.Max(Game.GetAttrib(E.Attribs.ChargeTime), minChargeTime);
        if (curCharge >= fullChargeTime) return;

        curCharge += deltaTime;
        float progress = curCharge / fullChargeTime;
        glow.Transform.LocalScale = progress >= 1 ? new Vector3(6, 6, 1) : new Vector3(4, 4, 1);
        chargeSound.Volume = MathF.Max(progress - 0.3f, 0);
    }

    void ReleaseAttack()
    {
        if (isAttacking && attackHeldTimers > minAttackDuration) StopAttack();
        if (attackResetTimer > 0) return;

        attackHeldTimers = 0;
        justBlocked = false;
        ResetWeapon(finished: false);
    }

    /// <summary>Moves the hero's tap area to his current position.</summary>
    void UpdateTapArea()
    {
        var center = Transform.Position - new Vector3(0, 0.5f, 0);
        clickRect = new Rect(center.X - tapAreaSize / 2, center.Y - tapAreaSize / 2, tapAreaSize, tapAreaSize);
    }
}
