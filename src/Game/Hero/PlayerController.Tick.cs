namespace Tormalyn;

/// The hero's frame: how fast he runs, and how he looks while he does.
public partial class PlayerController
{
    const float tintFade = 1.85f, smokeEvery = 0.5f, heartBeatsBelow = 0.25f;

    public void Tick()
    {
        float dt = Game.Clock.deltaTime;
        ReadHand();
        if (CurrentState == PlayerState.NotMoving)
        {
            curSpeed = 0;
            AnimSpeed(1);
            AnimMoveSpeed(0);
            derivavir.SetActive(false);
            derivavir2.SetActive(false);
            return;
        }
        TickState();
        DerivavirCheck();
        CentreClickRect();
        if (!pumpingHeart && Hero.GetStaminaPercent() < heartBeatsBelow) StartRoutine(PumpHeart());
        FadeTint(dt);
        fxCurse.SetActive(Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Cursed } && EnviroEffect.curAmount > 0);

        IsStunned = stunTimer > 0;
        if (isStunned)
        {
            stunTimer = MathF.Max(stunTimer - dt, 0);
            return;
        }
        targetSpeed = GetTargetSpeed();
        curSpeed = ZelkUtils.IncrementTowards(curSpeed, targetSpeed, Game.Attrib(E.Attribs.MoveSpeedAccel));
        if (!StateInputDisabled) InputCheck();
        Game.ModifyDistance(curSpeed * dt);
        Hero.relativeSpeed = curSpeed;
        PuffSmoke(dt);
        if (CurrentState != PlayerState.Default) return;
        AnimSpeed(curSpeed <= 0.1f ? 1 : curSpeed * 0.25f);
        AnimMoveSpeed(forceMoveSpeed ? 1 : curSpeed);
    }

    public float GetTargetSpeed() => Game.instructionsActive || isStopped ? 0 : MathF.Max(0,
        Game.Attrib(E.Attribs.MoveSpeedMax) - Game.Attrib(E.Attribs.Slow) - enemySpeedDamper * Game.LevelM.enemiesAtPlayer);

    public float GetSpeedPercent() => curSpeed / Game.Attrib(E.Attribs.MoveSpeedMax);

    /// The air behind him, when he is fast enough for it to hurt.
    public void DerivavirCheck()
    {
        bool burns = Game.Attrib(E.Attribs.DerIvavirDamage) > 0 && GetSpeedPercent() >= derivavirThreshold && Hero.isAlive && !Hero.isDying;
        (Game.KeyItemM.OwnedAndOn(KeyItemId.DerivavirAdornment) ? derivavir2 : derivavir).SetActive(burns);
    }

    /// The last thing that hurt him shows, one at a time.
    void FadeTint(float dt)
    {
        if (flashAmountNormal > 0) Tint(ref flashAmountNormal, Colors.DamageColor);
        else if (flashAmountPoison > 0) Tint(ref flashAmountPoison, Colors.DamageColorPoison);
        else if (flashAmountBurn > 0) Tint(ref flashAmountBurn, Colors.DamageColorBurn);
        else if (flashAmountFrost > 0) Tint(ref flashAmountFrost, Colors.DamageColorFrost);

        void Tint(ref float amount, Color color)
        {
            amount = MathF.Max(amount - tintFade * dt, 0);
            spriteRenderer.Color = Color.Lerp(Color.White, color, amount);
        }
    }

    void PuffSmoke(float dt)
    {
        timerRunSmoke += curSpeed * dt;
        if (timerRunSmoke < smokeEvery) return;
        timerRunSmoke = 0;
        FXManager.SpawnFXRunSmoke(new Vector3(footSmoke * 0.15f + Chance.Range(-0.05f, 0.05f), runSmoke.Transform.Position.Y, 0),
            Turn.Of(-90, 0, 0));
        footSmoke = -footSmoke;
    }

    /// He runs into something that doesn't give way, or is stunned.
    public void HitSomething(SceneObject? enemy, float slowRate)
    {
        if (enemy.Exists()) Game.SoundM.Play2DSound(E.SoundList.PlayerHitStaticObject, 1, 1);
        Game.cameraFollow.CameraShake(0.75f * curSpeed, 0.75f * curSpeed);
        Hero.KnockBack();
        curSpeed *= 1 - Math.Clamp(slowRate, 0, 1);
        CheckCharge(knockedOut: true);
    }
}
