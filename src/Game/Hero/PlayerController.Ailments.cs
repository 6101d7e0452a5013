namespace Tormalyn;

/// What the hero suffers from, how it shows, and how the player gets him out of the ice.
public partial class PlayerController
{
    const int tapsToBreakIce = 5;
    const float runFromIce = 4;

    /// The ice is not broken yet.
    bool isEncased;

    public bool IsPoisoned { get => isPoisoned; set => fxPoison.SetActive(isPoisoned = value); }
    public bool IsSlowed { get => isSlowed; set => fxSlow.SetActive(isSlowed = value); }
    public bool IsFreezing { get => isFreezing; set => fxFreezing.SetActive(isFreezing = value); }
    public bool IsBurning { get => isBurning; set => fxBurning.SetActive(isBurning = value); }
    public bool IsHaste { get => isHasted; set => fxHaste.SetActive(isHasted = value); }
    public bool IsDodge { get => isDodge; set => fxDodge.SetActive(isDodge = value); }

    public bool IsGooed
    {
        get => isGooed;
        set
        {
            fxGooed.SetActive(isGooed = value);
            Hud.SetGooedEffect(value);
        }
    }

    /// Who is brought to his senses has nothing left of the stun.
    public bool IsStunned
    {
        get => isStunned;
        set
        {
            fxStunned.SetActive(isStunned = value);
            if (value)
            {
                HitSomething(null, 0);
                StopAttack();
                return;
            }
            stunTimer = 0;
            if (CurrentState == PlayerState.Stunned) EndState();
        }
    }

    /// In a block of ice. Taking it away by other means breaks it as well.
    public bool IsFrozen
    {
        get => isFrozen;
        set
        {
            bool begins = value && !isFrozen && !isEncased;
            isFrozen = value;
            if (value || !isEncased) fxFreeze.SetActive(value);
            Hud.SetFrozenEffect(value);
            if (begins) FreezePlayer();
        }
    }

    public void FreezePlayer() => StartRoutine(Freeze());

    /// Out of the ice at once, without breaking it.
    public void Thaw()
    {
        animator.Enabled = true;
        fxFreeze.SetActive(false);
    }

    IEnumerator<Wait> Freeze()
    {
        Game.AddEffectPrefabToDic("fxAppearRear");
        Game.AddEffectPrefabToDic("fxFreezeBreak");
        Hero.useRelativeSpeed = false;
        isEncased = true;
        canAttack = false;
        DropCharge();
        fxFreeze.SetActive(true);
        animator.Enabled = false;
        ice.Sprite = freezeSprites[0];
        float curDmgTime = 0;
        for (int curClick = 0; curClick < tapsToBreakIce && isFrozen;)
        {
            curDmgTime += Game.Clock.deltaTime;
            if (curDmgTime > freezeTickTime)
            {
                curDmgTime = 0;
                Hero.TakeDamage(iceDamageDef);
            }
            curSpeed = 0;
            if (TappingInVell()) CrackIce(++curClick);
            yield return Wait.Frame;
        }

        Game.cameraFollow.CameraShake(10, 4);
        animator.Enabled = true;
        ice.Sprite = freezeSprites[^1];
        Game.GetEffect("fxFreezeBreak", Transform.Position, Quaternion.Identity);
        isEncased = false;
        canAttack = true;
        yield return Wait.Seconds(0.5f);
        fxFreeze.SetActive(false);
        curSpeed = runFromIce;
        Hero.useRelativeSpeed = !isStopped;
        if (Game.EnviroM.GetCurrentEnviroEffect().Exists()) EnviroEffect.curAmount = freezeBreakDecrease;
        IsFrozen = false;
    }

    void CrackIce(int taps)
    {
        var at = Camera.Main!.ScreenToWorld(Input.Pointer);
        Game.GetEffect("fxAppearRear", at with { Z = Transform.Position.Z }, Quaternion.Identity);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit, 1, 1);
        Game.cameraFollow.CameraShake(6, 4);
        ice.Sprite = freezeSprites[taps];
        if (taps == tapsToBreakIce) Game.SoundM.Play2DSound(E.SoundList.PlayerResisted, 1, 1);
    }

    /// Once a second for as long as he is close to death.
    IEnumerator<Wait> PumpHeart()
    {
        pumpingHeart = true;
        Hud.PopHeart(gainedHealth: false);
        flashAmountNormal = 0.5f;
        yield return Wait.Seconds(1);
        pumpingHeart = false;
    }
}
