namespace Tormalyn;

/// <summary>
/// The hero's ailments: their flags, their visual effects, and the ice that the player has to tap to break.
/// </summary>
public partial class PlayerController
{
    const int tapsToBreakIce = 5;
    const float speedAfterIce = 4;

    /// <summary>
    /// True from the moment the hero freezes until the ice breaks. <see cref="isFrozen"/> stays true a little longer,
    /// while the pieces fall.
    /// </summary>
    bool isTrappedInIce;

    public bool IsPoisoned { get => isPoisoned; set => SetAilment(ref isPoisoned, fxPoison, value); }
    public bool IsSlowed { get => isSlowed; set => SetAilment(ref isSlowed, fxSlow, value); }
    public bool IsFreezing { get => isFreezing; set => SetAilment(ref isFreezing, fxFreezing, value); }
    public bool IsBurning { get => isBurning; set => SetAilment(ref isBurning, fxBurning, value); }
    public bool IsHaste { get => isHasted; set => SetAilment(ref isHasted, fxHaste, value); }
    public bool IsDodge { get => isDodge; set => SetAilment(ref isDodge, fxDodge, value); }

    public bool IsGooed
    {
        get => isGooed;
        set
        {
            isGooed = value;
            fxGooed.SetActive(value);
            Hud.SetGooedEffect(value);
        }
    }

    /// <summary>Setting this to false also clears the remaining stun time.</summary>
    public bool IsStunned
    {
        get => isStunned;
        set
        {
            isStunned = value;
            fxStunned.SetActive(value);
            if (value)
            {
                HitSomething(enemy: null, slowRate: 0);
                StopAttack();
            }
            else
            {
                stunTimer = 0;
                if (CurrentState == PlayerState.Stunned) EndState();
            }
        }
    }

    /// <summary>True while the hero is in a block of ice. Setting this to false breaks the ice.</summary>
    public bool IsFrozen
    {
        get => isFrozen;
        set
        {
            bool startsFreezing = value && !isFrozen && !isTrappedInIce;
            isFrozen = value;
            // While the hero is trapped, the freeze routine hides the ice after showing it break.
            if (value || !isTrappedInIce) fxFreeze.SetActive(value);
            Hud.SetFrozenEffect(value);
            if (startsFreezing) FreezePlayer();
        }
    }

    /// <summary>
    /// Updates the flags and visual effects of the hero's status effects. Call this method after every change to the
    /// list of his status effects. The stun and the ice aren't in that list.
    /// </summary>
    public void ShowStatusEffects()
    {
        IsPoisoned = HasAilment(E.Attribs.Poison);
        IsSlowed = HasAilment(E.Attribs.Slow);
        IsGooed = HasAilment(E.Attribs.Gooed);
        IsFreezing = HasAilment(E.Attribs.Frost);
        IsBurning = HasAilment(E.Attribs.FireDamage);
        IsDodge = Hero.curStatusEffects.Exists(static effect => effect.attribs.Contains(E.Attribs.Dodge));
        IsHaste = Hero.curStatusEffects.Exists(static effect => effect.name == "Haste");
    }

    public void FreezePlayer() => StartRoutine(Freeze());

    /// <summary>Removes the ice immediately, without showing it break.</summary>
    public void RemoveIce()
    {
        animator.Enabled = true;
        fxFreeze.SetActive(false);
    }

    IEnumerator<Wait> Freeze()
    {
        Game.AddEffectPrefabToDic("fxAppearRear");
        Game.AddEffectPrefabToDic("fxFreezeBreak");
        Hero.useRelativeSpeed = false;
        isTrappedInIce = true;
        canAttack = false;
        CancelCharge();
        fxFreeze.SetActive(true);
        animator.Enabled = false;
        ice.Sprite = freezeSprites[0];

        float curDmgTime = 0;
        int curClick = 0;
        while (curClick < tapsToBreakIce && isFrozen)
        {
            curDmgTime += Game.Clock.deltaTime;
            if (curDmgTime > freezeTickTime)
            {
                curDmgTime = 0;
                Hero.TakeDamage(iceDamageDef);
            }

            curSpeed = 0;
            if (TappingInVell())
            {
                curClick++;
                CrackIce(curClick);
            }

            yield return Wait.Frame;
        }

        Game.cameraFollow.CameraShake(amount: 10, duration: 4);
        animator.Enabled = true;
        ice.Sprite = freezeSprites[^1];
        Game.GetEffect("fxFreezeBreak", Transform.Position, Quaternion.Identity);
        isTrappedInIce = false;
        canAttack = true;
        yield return Wait.Seconds(0.5f);

        fxFreeze.SetActive(false);
        curSpeed = speedAfterIce;
        Hero.useRelativeSpeed = !isStopped;
        if (Game.EnviroM.GetCurrentEnviroEffect().Exists()) EnviroEffect.curAmount = freezeBreakDecrease;
        IsFrozen = false;
    }

    void CrackIce(int tapCount)
    {
        var tapPosition = Camera.Main!.ScreenToWorld(Input.PointerPosition);
        Game.GetEffect("fxAppearRear", tapPosition with { Z = Transform.Position.Z }, Quaternion.Identity);
        Game.SoundM.Play2DSound(E.SoundList.PlayerBluntHit);
        Game.cameraFollow.CameraShake(amount: 6, duration: 4);
        ice.Sprite = freezeSprites[tapCount];
        if (tapCount == tapsToBreakIce) Game.SoundM.Play2DSound(E.SoundList.PlayerResisted);
    }

    /// <summary>
    /// Shrinks the heart on the HUD and flashes the hero. Runs once a second while his health is low.
    /// </summary>
    IEnumerator<Wait> PulseHeart()
    {
        pumpingHeart = true;
        Hud.PopHeart(gainedHealth: false);
        flashAmountNormal = 0.5f;
        yield return Wait.Seconds(1);
        pumpingHeart = false;
    }

    /// <summary>
    /// Returns true if a negative status effect has this attribute. Positive ones don't count, because the poison
    /// ampule also has the attribute <see cref="E.Attribs.Poison"/>, but lets the hero poison enemies.
    /// </summary>
    static bool HasAilment(E.Attribs attrib)
    {
        foreach (var effect in Hero.curStatusEffects)
        {
            if (effect.isNegative && effect.attribs.Contains(attrib)) return true;
        }

        return false;
    }

    static void SetAilment(ref bool flag, SceneObject visualEffect, bool value)
    {
        flag = value;
        visualEffect.SetActive(value);
    }
}
