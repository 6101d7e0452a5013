namespace Tormalyn;

/// <summary>The hero's animation states. While a timed state runs, the controller ignores the player's input.</summary>
public partial class PlayerController
{
    const float kAnimIgnoredDuration = -1, kStateTimerDone = -1;
    const float kUseSpellDuration = 0.25f, kCheerDuration = 0.5f, kChargeDuration = 0.25f, kHitDuration = 0.2f;

    /// <summary>
    /// The numbers of frames in the three parts of the block animation: the hero thrusts his shield forward, runs
    /// behind it, and lowers it.
    /// </summary>
    const int thrustFrames = 2, runFrames = 2, lowerFrames = 2, blockFrames = thrustFrames + runFrames + lowerFrames;

    /// <summary>
    /// Seconds in which the hero thrusts his shield forward at the start of a block, and lowers it at the end.
    /// </summary>
    const float thrustSeconds = 0.18f, lowerSeconds = 0.11f;

    /// <summary>Strides per unit of the road while the hero blocks. His usual strides are longer.</summary>
    const float stridesPerUnit = 1.5f;

    /// <summary>The minimum speed of the hero's legs while he blocks, even if he is slower or stands still.</summary>
    const float minBlockingSpeed = 2;

    const string hitEffect = "fxBurstShort", blockEffect = "fxBlock";

    /// <summary>The fraction of the attack's time for which the swing stops when the blade meets an enemy.</summary>
    const float swingPauseFraction = 0.2f;

    /// <summary>The progress of the hero's current stride while he blocks, from 0 to 1.</summary>
    float strideProgress;

    /// <summary>
    /// The time at which a stopped swing goes on, in seconds since the attack began, or 0 if it hasn't been stopped.
    /// </summary>
    float swingPauseEnd;

    /// <summary>The time until which a blocked hit pushes the hero back, in seconds since the block began.</summary>
    float recoilEnd;

    public PlayerState CurrentState { get; private set; }

    /// <summary>The duration of the current state in seconds, or -1 if it has no time limit.</summary>
    public float CurrentStateDuration { get; private set; } = kAnimIgnoredDuration;

    /// <summary>Seconds since the current timed state began, or -1 if no timed state is running.</summary>
    public float CurrentStateTimer { get; private set; } = kStateTimerDone;

    public bool StateInputDisabled { get; private set; }

    public void SetState(PlayerState NewState, float StateDuration, TransitionType Transition)
    {
        if (Transition == TransitionType.Normal && CurrentState == NewState) return;

        CurrentState = NewState;
        CurrentStateTimer = 0;
        CurrentStateDuration = StateDuration;
        switch (NewState)
        {
            case PlayerState.Default: AnimPlay(AnimatorCashe.anim_default); break;
            case PlayerState.Stunned: AnimPlay(AnimatorCashe.anim_stun); break;
            case PlayerState.Blocking or PlayerState.Charge: PlayBlock(); break;
            case PlayerState.AttackHack: PlaySwing(flip: false); break;
            case PlayerState.AttackSlash: PlaySwing(flip: true); break;
            case PlayerState.UseItem: AnimPlay(AnimatorCashe.anim_item); break;
            case PlayerState.UseSpell: AnimPlay(AnimatorCashe.anim_item, Flip: true); break;
            case PlayerState.Death: AnimPlay(AnimatorCashe.anim_death); break;
            case PlayerState.Cheer: AnimPlay(AnimatorCashe.anim_cheer); break;
            case PlayerState.Hit: AnimPlay(AnimatorCashe.anim_hit); break;
        }
    }

    public void SetDefaultState() => SetState(PlayerState.Default, kAnimIgnoredDuration, TransitionType.Normal);

    public void StopMoving()
    {
        CurrentState = PlayerState.NotMoving;
        CurrentStateTimer = 0;
        CurrentStateDuration = 0;
    }

    public void AnimMoveSpeed(float speed) => animator.Set(AnimatorCashe.floatMoveSpeed, speed);
    public void AnimSpeed(float speed) => animator.Speed = speed;

    /// <summary>Plays an animation at normal speed.</summary>
    /// <param name="Flip">If true, the hero is mirrored until the current state ends.</param>
    /// <param name="Progress">The point at which the animation starts, from 0 to 1.</param>
    public void AnimPlay(string Animation, bool Flip = false, float Progress = 0)
    {
        if (Flip) spriteRenderer.FlipX = true;
        AnimSpeed(1);
        animator.Play(Animation, Progress);
    }

    public void AnimSlash() => SetState(PlayerState.AttackSlash, attackDuration, TransitionType.Normal);
    public void AnimHack() => SetState(PlayerState.AttackHack, attackDuration, TransitionType.Normal);
    public void AnimBlock() => SetState(PlayerState.Blocking, blockDuration, TransitionType.Normal);
    public void AnimCharge() => SetState(PlayerState.Charge, kChargeDuration, TransitionType.Normal);
    public void AnimItem() => SetState(PlayerState.UseItem, kUseSpellDuration, TransitionType.Forced);
    public void AnimSpell() => SetState(PlayerState.UseSpell, kUseSpellDuration, TransitionType.Forced);
    public void AnimDeath() => SetState(PlayerState.Death, kAnimIgnoredDuration, TransitionType.Normal);

    /// <summary>
    /// Makes the hero cheer, unless he is dying: his body may still slide into a pickup, which would make him cheer.
    /// </summary>
    public void AnimCheer()
    {
        if (!Hero.isDying) SetState(PlayerState.Cheer, kCheerDuration, TransitionType.Normal);
    }

    /// <summary>
    /// Plays the hit animation, unless another timed state is running. This is the only timed state in which the player
    /// can still attack and block.
    /// </summary>
    public void AnimHit()
    {
        if (CurrentStateTimer == kStateTimerDone) SetState(PlayerState.Hit, kHitDuration, TransitionType.Normal);
    }

    void PlaySwing(bool flip)
    {
        AnimPlay(AnimatorCashe.anim_hack, flip);
        swingPauseEnd = 0;
        UpdateSwingSpeed();
    }

    /// <summary>Shows a flash where the blade meets an enemy, and stops the swing for a moment.</summary>
    public void ShowHit(Vector3 enemyPosition)
    {
        const float contactDistance = 0.65f;
        var position = Vector3.Lerp(Transform.Position, enemyPosition, contactDistance);
        Game.GetEffect(hitEffect, position, Quaternion.Identity);
        if (swingPauseEnd == 0) swingPauseEnd = CurrentStateTimer + swingPauseFraction * attackDuration;
    }

    /// <summary>Shows a burst where a hit meets the shield, and pushes the hero back for a moment.</summary>
    public void ShowBlockedHit()
    {
        const float shieldY = 0.6f;
        Game.GetEffect(blockEffect, Transform.Position + new Vector3(0, shieldY, 0), Quaternion.Identity);

        // The burst replaces the light around the shield.
        shieldAnimator.Play("Idle", startProgress: 1);

        // The hero may already use an item while his shield still protects him.
        if (CurrentState != PlayerState.Blocking) return;
        AnimPlay(AnimatorCashe.anim_recoil);
        recoilEnd = CurrentStateTimer + animator.Length;
    }

    /// <summary>
    /// Holds the first frame of a swing, and the current one after a hit. Otherwise, sets the speed so that the
    /// animation ends with the attack.
    /// </summary>
    void UpdateSwingSpeed()
    {
        bool isPaused = CurrentStateTimer <= swingPauseEnd;
        float secondsLeft = CurrentStateDuration - CurrentStateTimer;
        AnimSpeed(isPaused ? 0 : (1 - animator.Progress) * animator.Length / secondsLeft);
    }

    void PlayBlock()
    {
        strideProgress = 0;
        recoilEnd = 0;
        AnimPlay(AnimatorCashe.anim_block);
    }

    /// <summary>
    /// Chooses the frame of the block animation, except during a recoil. The hero's legs follow the speed of the road.
    /// </summary>
    void AnimateBlock(float deltaTime)
    {
        if (CurrentStateTimer < recoilEnd) return;

        // Keeps rounding errors from showing a neighboring frame.
        const float margin = 0.01f;
        float secondsLeft = CurrentStateDuration - CurrentStateTimer;
        float frame;
        if (CurrentStateTimer < thrustSeconds)
        {
            // The hero pushes quickly, and then settles slowly.
            frame = thrustFrames * MathF.Sqrt(CurrentStateTimer / thrustSeconds);
        }
        else if (secondsLeft < lowerSeconds)
        {
            frame = blockFrames - lowerFrames * secondsLeft / lowerSeconds;
        }
        else
        {
            strideProgress = (strideProgress + MathF.Max(curSpeed, minBlockingSpeed) * stridesPerUnit * deltaTime) % 1;
            frame = thrustFrames + runFrames * MathF.Min(strideProgress, 1 - margin);
        }

        animator.Play(AnimatorCashe.anim_block, (frame + margin) / blockFrames);
        AnimSpeed(0);
    }

    /// <summary>
    /// If the hero was stopped during a block or attack, returns him to his standing pose when its animation ends.
    /// Otherwise, he would freeze in the last pose of that animation.
    /// </summary>
    void EndStoppedAction()
    {
        if (animator.State == AnimatorCashe.anim_default || animator.Progress < 1) return;

        spriteRenderer.FlipX = false;
        AnimPlay(AnimatorCashe.anim_default);
    }

    void TickState()
    {
        if (CurrentStateTimer == kStateTimerDone) return;

        CurrentStateTimer += Time.DeltaTime;
        if (CurrentStateTimer >= CurrentStateDuration) EndState();
        else StateInputDisabled = CurrentState != PlayerState.Hit;
    }

    void EndState()
    {
        spriteRenderer.FlipX = false;
        StateInputDisabled = false;
        SetDefaultState();
        CurrentStateTimer = kStateTimerDone;
    }
}
