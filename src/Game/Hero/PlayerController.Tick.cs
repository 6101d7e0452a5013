namespace Tormalyn;

/// <summary>The controller's update in each frame of a run: movement, state and visual effects.</summary>
public partial class PlayerController
{
    const float tintFadePerSecond = 1.85f, distanceBetweenSmoke = 0.5f;

    /// <summary>The heart on the HUD pulses while the hero's health is below this fraction of its maximum.</summary>
    const float lowHealthFraction = 0.25f;

    public void Tick()
    {
        float deltaTime = Game.Clock.deltaTime;
        BufferPresses();
        if (CurrentState == PlayerState.NotMoving)
        {
            curSpeed = 0;
            AnimSpeed(1);
            AnimMoveSpeed(0);
            EndStoppedAction();
            derivavir.SetActive(false);
            derivavir2.SetActive(false);
            return;
        }

        TickState();
        if (CurrentState is PlayerState.AttackHack or PlayerState.AttackSlash) UpdateSwingSpeed();
        DerivavirCheck();
        UpdateTapArea();
        if (!pumpingHeart && Hero.GetStaminaPercent() < lowHealthFraction) StartRoutine(PulseHeart());
        FadeDamageTint(deltaTime);
        bool isCurseWeather = Game.EnviroM.GetCurrentEnviroEffect() is { type: EnviroEffectType.Cursed };
        fxCurse.SetActive(isCurseWeather && EnviroEffect.curAmount > 0);

        IsStunned = stunTimer > 0;
        if (isStunned)
        {
            stunTimer = MathF.Max(stunTimer - deltaTime, 0);
            return;
        }

        targetSpeed = GetTargetSpeed();
        curSpeed = ZelkUtils.IncrementTowards(curSpeed, targetSpeed, Game.GetAttrib(E.Attribs.MoveSpeedAccel));
        if (!StateInputDisabled) InputCheck();
        Game.ModifyDistance(curSpeed * deltaTime);
        Hero.relativeSpeed = curSpeed;
        SpawnRunSmoke(deltaTime);

        if (CurrentState is PlayerState.Blocking or PlayerState.Charge) AnimateBlock(deltaTime);
        if (CurrentState != PlayerState.Default) return;

        AnimSpeed(curSpeed <= 0.1f ? 1 : curSpeed * 0.25f);
        AnimMoveSpeed(forceMoveSpeed ? 1 : curSpeed);
    }

    public float GetTargetSpeed()
    {
        if (Game.instructionsActive || isStopped) return 0;

        float speed = Game.GetAttrib(E.Attribs.MoveSpeedMax) - Game.GetAttrib(E.Attribs.Slow);
        return MathF.Max(0, speed - enemySpeedDamper * Game.LevelM.enemiesAtPlayer);
    }

    /// <summary>Returns the hero's speed as a fraction of his top speed.</summary>
    public float GetSpeedPercent() => curSpeed / Game.GetAttrib(E.Attribs.MoveSpeedMax);

    /// <summary>Shows the damaging airstream around the hero if he has one and runs fast enough.</summary>
    public void DerivavirCheck()
    {
        bool hasAirstream = Game.GetAttrib(E.Attribs.DerIvavirDamage) > 0 && Hero.isAlive && !Hero.isDying;
        bool isFastEnough = GetSpeedPercent() >= derivavirThreshold;
        var airstream = Game.KeyItemM.OwnedAndOn(KeyItemId.DerivavirAdornment) ? derivavir2 : derivavir;
        airstream.SetActive(hasAirstream && isFastEnough);
    }

    /// <summary>
    /// Pushes the hero back and slows him down. Called when he runs into an obstacle, and while he is stunned.
    /// </summary>
    /// <param name="enemy">The obstacle, or null if the hero is stunned.</param>
    /// <param name="slowRate">The fraction of his speed that the hero loses, from 0 to 1.</param>
    public void HitSomething(SceneObject? enemy, float slowRate)
    {
        if (enemy.Exists()) Game.SoundM.Play2DSound(E.SoundList.PlayerHitStaticObject);
        Game.cameraFollow.CameraShake(0.75f * curSpeed, 0.75f * curSpeed);
        Hero.KnockBack();
        curSpeed *= 1 - Math.Clamp(slowRate, 0, 1);
        CheckCharge(knockedOut: true);
    }

    /// <summary>
    /// Tints the hero in the color of the damage he took, and fades the tint. With several kinds of damage, one color
    /// follows the other.
    /// </summary>
    void FadeDamageTint(float deltaTime)
    {
        if (flashAmountNormal > 0) Fade(ref flashAmountNormal, Colors.DamageColor);
        else if (flashAmountPoison > 0) Fade(ref flashAmountPoison, Colors.DamageColorPoison);
        else if (flashAmountBurn > 0) Fade(ref flashAmountBurn, Colors.DamageColorBurn);
        else if (flashAmountFrost > 0) Fade(ref flashAmountFrost, Colors.DamageColorFrost);

        void Fade(ref float amount, Color color)
        {
            amount = MathF.Max(amount - tintFadePerSecond * deltaTime, 0);
            spriteRenderer.Color = Color.Lerp(Color.White, color, amount);
        }
    }

    void SpawnRunSmoke(float deltaTime)
    {
        timerRunSmoke += curSpeed * deltaTime;
        if (timerRunSmoke < distanceBetweenSmoke) return;

        timerRunSmoke = 0;
        float x = footSmoke * 0.15f + Rng.Range(-0.05f, 0.05f);
        FXManager.SpawnFXRunSmoke(new Vector3(x, runSmoke.Transform.Position.Y, 0), Rotations.FromDegrees(-90, 0, 0));
        footSmoke = -footSmoke;
    }
}
