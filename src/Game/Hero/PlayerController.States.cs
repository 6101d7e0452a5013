namespace Tormalyn;

/// What the hero is seen doing. While something takes its time, the player's hand is not listened to.
public partial class PlayerController
{
    const float kAnimIgnoredDuration = -1, kStateTimerDone = -1;
    const float kUseSpellDuration = 0.25f, kCheerDuration = 0.5f, kChargeDuration = 0.25f, kHitDuration = 0.2f;

    public PlayerState CurrentState { get; private set; }

    /// In seconds; -1 is no length, and not running.
    public float CurrentStateDuration { get; private set; } = kAnimIgnoredDuration;
    public float CurrentStateTimer { get; private set; } = kStateTimerDone;
    public bool StateInputDisabled { get; private set; }

    public void SetState(PlayerState NewState, float StateDuration, TransitionType Transition)
    {
        if (Transition == TransitionType.Normal && CurrentState == NewState) return;
        (CurrentStateTimer, CurrentStateDuration, CurrentState) = (0, StateDuration, NewState);
        switch (NewState)
        {
            case PlayerState.Default: AnimPlay(AnimatorCashe.anim_default); break;
            case PlayerState.Stunned: AnimPlay(AnimatorCashe.anim_stun); break;
            case PlayerState.Blocking or PlayerState.Charge: AnimPlay(AnimatorCashe.anim_block); break;
            case PlayerState.AttackHack: Swing(false); break;
            case PlayerState.AttackSlash: Swing(true); break;
            case PlayerState.UseItem: AnimPlay(AnimatorCashe.anim_item); break;
            case PlayerState.UseSpell: AnimPlay(AnimatorCashe.anim_item, Flip: true); break;
            case PlayerState.Death: AnimPlay(AnimatorCashe.anim_death); break;
            case PlayerState.Cheer: AnimPlay(AnimatorCashe.anim_cheer); break;
            case PlayerState.Hit: AnimPlay(AnimatorCashe.anim_hit); break;
        }
    }

    /// The whole blow is seen, however fast it is.
    void Swing(bool flip)
    {
        AnimPlay(AnimatorCashe.anim_hack, flip, 0);
        AnimSpeed(animator.Length / attackDuration);
    }

    public void SetDefaultState() => SetState(PlayerState.Default, kAnimIgnoredDuration, TransitionType.Normal);

    public void StopMoving() => (CurrentState, CurrentStateTimer, CurrentStateDuration) = (PlayerState.NotMoving, 0, 0);

    public void AnimMoveSpeed(float speed) => animator.Set(AnimatorCashe.floatMoveSpeed, speed);
    public void AnimSpeed(float speed) => animator.Speed = speed;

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

    /// Whatever he slides into when he has fallen, he stays down.
    public void AnimCheer()
    {
        if (!Hero.isDying) SetState(PlayerState.Cheer, kCheerDuration, TransitionType.Normal);
    }

    /// He flinches only when he has nothing better to do, and can strike back at once.
    public void AnimHit()
    {
        if (CurrentStateTimer == kStateTimerDone) SetState(PlayerState.Hit, kHitDuration, TransitionType.Normal);
    }

    void TickState()
    {
        if (CurrentStateTimer == kStateTimerDone) return;
        CurrentStateTimer += Time.Frame;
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
