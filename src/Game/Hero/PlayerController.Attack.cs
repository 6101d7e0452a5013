namespace Tormalyn;

/// <summary>Attacks, blocks and charged attacks.</summary>
public partial class PlayerController
{
    const float swingStartAngle = -50;
    const int slashFrameCount = 4;

    public void StopAttack()
    {
        canAttackTimer = 0;
        StopRoutine(nameof(SwingWeapon));
        ResetWeapon(finished: false);
    }

    public void ResetWeapon(bool finished)
    {
        weaponCol.SetActive(false);
        weaponPivot.LocalRotation = Quaternion.Identity;
        weapon.SetSize(Game.GetAttrib(E.Attribs.Range), isSuperRange: false);
        isAttacking = false;
        if (finished) canAttackTimer = 0;
        SetAttackDelays();
    }

    /// <summary>
    /// Ends the charging of the weapon, and triggers a charged attack if the charge is strong enough. Returns the
    /// strength of that attack: 0 is none, 1 a partial charge, 2 a full charge.
    /// </summary>
    /// <param name="knockedOut">
    /// True if the hero was interrupted. The attack is then triggered without its animation.
    /// </param>
    public int CheckCharge(bool knockedOut)
    {
        float chargeProgress = curCharge / MathF.Max(Game.GetAttrib(E.Attribs.ChargeTime), minChargeTime);
        int level = 0;
        if (chargeProgress >= 1) level = 2;
        else if (chargeProgress > minChargeAmount) level = 1;

        if (level > 0) ChargeAttack(level, knockedOut);
        CancelCharge();
        return level;
    }

    public void ChargeAttack(int amount, bool knockedOut)
    {
        if (!knockedOut) AnimCharge();
        var template = Game.KeyItemM.OwnedAndOn(KeyItemId.SwordAdornment) ? chargeTemplate2 : chargeTemplate;
        if (template is not null)
        {
            var wave = Game.MakeEffect(template, Transform.Position + new Vector3(0, 0.5f, 0));
            wave.Get<ChargeAttack>()!.SetChargeAmount(amount);
        }

        Game.SoundM.Play2DSound(E.SoundList.PlayerChargeAttack);
        if (amount > 1 && Game.UI.curPanel == UIManager.Panels.HUD) Hud.ScreenFlash(0.125f);
        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(2);
    }

    /// <summary>
    /// Starts the blast that damages and stuns all enemies. Called when the hero levels up or revives.
    /// </summary>
    public void PlayerBlast()
    {
        if (blastTemplate is not null) Game.MakeEffect(blastTemplate, Transform.Position);
        Hud.ScreenFlash(0.125f);
    }

    /// <summary>Swings the weapon once, from a random side.</summary>
    IEnumerator<Wait> SwingWeapon()
    {
        if (Game.GetRule(ModeRules.NoAttack)) yield break;

        attackResetTimer = minAttackDuration;
        attackSeed++;
        int dir = Rng.Range(0, 100) <= 50 ? 1 : -1;
        Game.SoundM.Play2DSound(E.SoundList.PlayerSwing, volume: 0.4f);
        canAttack = false;
        isAttacking = true;
        weaponCol.SetActive(true);
        var slashScale = weaponSprite.Transform.LocalScale;
        weaponSprite.Transform.LocalScale = slashScale with { X = MathF.Abs(slashScale.X) * dir };
        if (dir > 0) AnimSlash();
        else AnimHack();

        CheckAttackProcs();
        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(0);

        float attackRate = MathF.Max(Game.GetAttrib(E.Attribs.AtkRate), minAttackRate);
        float counter = 0;
        while (counter < attackRate)
        {
            counter += Game.Clock.deltaTime;
            float progress = counter / attackRate;
            weaponPivot.LocalAngle = dir * (rotateExtents * progress + swingStartAngle);
            int frame = (int)MathF.Round(slashFrameCount * progress);
            weaponSprite.SetSpriteIndex(Math.Clamp(frame, 0, slashFrameCount - 1));
            yield return Wait.Frame;
        }

        ResetWeapon(finished: true);
    }

    /// <summary>Raises the shield for a short time, and then waits until the hero can block again.</summary>
    IEnumerator<Wait> BlockEffect()
    {
        if (Game.GetRule(ModeRules.NoBlock)) yield break;

        canBlock = false;
        isBlocking = true;
        justBlocked = true;
        AnimBlock();
        Game.SoundM.Play2DSound(E.SoundList.PlayerBlockPressed);
        shield.SetActive(true);
        shieldAnimator.Play("Idle");
        yield return Wait.Seconds(blockDuration);

        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(1);
        shield.SetActive(false);
        isBlocking = false;
        yield return Wait.Seconds(Game.GetAttrib(E.Attribs.BlockRate));
        canBlock = true;
    }

    void CancelCharge()
    {
        curCharge = 0;
        charge.SetActive(false);
        charge2.SetActive(false);
        isCharging = false;
    }
}
