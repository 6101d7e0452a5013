namespace Tormalyn;

/// Blow, block and charge.
public partial class PlayerController
{
    const float swingFrom = -50;
    const int slashFrames = 4;

    /// One blow, to the one side or the other.
    IEnumerator<Wait> AttackRout()
    {
        if (Game.GetRule(ModeRules.NoAttack)) yield break;
        attackResetTimer = minAttackDuration;
        attackSeed++;
        int dir = Chance.Range(0, 100) <= 50 ? 1 : -1;
        Game.SoundM.Play2DSound(E.SoundList.PlayerSwing, 0.4f, 1);
        (canAttack, isAttacking) = (false, true);
        weaponCol.SetActive(true);
        weaponSprite.Object.SetActive(true);
        var size = weaponSprite.Transform.LocalScale;
        weaponSprite.Transform.LocalScale = size with { X = MathF.Abs(size.X) * dir };
        if (dir > 0) AnimSlash();
        else AnimHack();
        CheckAttackProcs();
        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(0);

        float attackRate = MathF.Max(Game.Attrib(E.Attribs.AtkRate), minAttackRate);
        for (float counter = 0; counter < attackRate;)
        {
            counter += Game.Clock.deltaTime;
            float share = counter / attackRate;
            weaponPivot.LocalAngle = dir * (rotateExtents * share + swingFrom);
            weaponSprite.SetSpriteIndex(Math.Clamp((int)MathF.Round(slashFrames * share), 0, slashFrames - 1));
            yield return Wait.Frame;
        }
        ResetWeapon(finished: true);
    }

    public void StopAttack()
    {
        canAttackTimer = 0;
        StopRoutine(nameof(AttackRout));
        ResetWeapon(finished: false);
    }

    public void ResetWeapon(bool finished)
    {
        weaponCol.SetActive(false);
        weaponPivot.LocalRotation = Quaternion.Identity;
        weapon.SetSize(Game.Attrib(E.Attribs.Range), isSuperRange: false);
        if (isAttacking) weaponSprite.Object.SetActive(false);
        isAttacking = false;
        if (finished) canAttackTimer = 0;
        SetAttackDelays();
    }

    IEnumerator<Wait> BlockEffect()
    {
        if (Game.GetRule(ModeRules.NoBlock)) yield break;
        (canBlock, isBlocking, justBlocked) = (false, true, true);
        AnimBlock();
        Game.SoundM.Play2DSound(E.SoundList.PlayerBlockPressed, 1, 1);
        shield.SetActive(true);
        yield return Wait.Seconds(blockDuration);
        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(1);
        shield.SetActive(false);
        isBlocking = false;
        yield return Wait.Seconds(Game.Attrib(E.Attribs.BlockRate));
        canBlock = true;
    }

    /// Lets go of what has gathered: 0 nothing, 1 a small wave, 2 a full one.
    public int CheckCharge(bool knockedOut)
    {
        float share = curCharge / MathF.Max(Game.Attrib(E.Attribs.ChargeTime), minChargeTime);
        int level = share >= 1 ? 2 : share > minChargeAmount ? 1 : 0;
        if (level > 0) ChargeAttack(level, knockedOut);
        DropCharge();
        return level;
    }

    void DropCharge()
    {
        curCharge = 0;
        charge.SetActive(false);
        charge2.SetActive(false);
        isCharging = false;
    }

    public void ChargeAttack(int amount, bool knockedOut)
    {
        if (!knockedOut) AnimCharge();
        var template = Game.KeyItemM.OwnedAndOn(KeyItemId.SwordAdornment) ? chargeTemplate2 : chargeTemplate;
        if (template is not null)
            Game.MakeEffect(template, Transform.Position + new Vector3(0, 0.5f, 0)).Get<ChargeAttack>()!.SetChargeAmount(amount);
        Game.SoundM.Play2DSound(E.SoundList.PlayerChargeAttack, 1, 1);
        if (amount > 1 && Game.UI.curPanel == UIManager.Panels.HUD) Hud.ScreenFlash(0.125f);
        if (Game.instructionsActive) Game.UI.instructions.DidInteraction(2);
    }

    /// The ring that clears the screen when he rises.
    public void PlayerBlast()
    {
        if (blastTemplate is not null) Game.MakeEffect(blastTemplate, Transform.Position);
        Hud.ScreenFlash(0.125f);
    }
}
