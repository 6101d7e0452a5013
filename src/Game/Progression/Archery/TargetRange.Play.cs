namespace Tormalyn;

/// <summary>Runs the minigame from the countdown to the last arrow.</summary>
public partial class TargetRange
{
    /// <summary>Distance from the hero to the point where his arrows start.</summary>
    const float bowToHero = 0.5f;
    const float walkSpeed = 4;

    /// <summary>Seconds after which the run ends even if there are still targets on the rails.</summary>
    const float maxEndingSeconds = 3;

    /// <summary>Remaining seconds from which on the time is red and each second makes a sound.</summary>
    const int lastSeconds = 10;

    /// <summary>Position of the bow relative to the hero: in front of him, at eye level.</summary>
    static readonly Vector3 bowOffset = new(0, 0.4f, 0);

    /// <summary>True if the player tapped the range (not a button) or pressed the attack key.</summary>
    static bool IsTapped => Touch.IsWorldPressed || Input.WasPressed(Key.D);

    protected override void OnFrame()
    {
        MoveBowWithHero();
        if (_GameOver || !Game.playerActive) return;
        if (_GameAboutOver)
        {
            UpdateEnding();
            return;
        }
        if (!MoveHeroToBow()) return;
        if (!UpdateCountdown()) return;

        _GameTimer += Game.Clock.deltaTime;
        if (_GameTimer > GameDuration)
        {
            GameOver();
            return;
        }

        ShowRemainingTime();
        if (AreAllTargetsGone) StartNextRound();
        foreach (var enemy in _Enemies) UpdateTarget(enemy);
        ShootIfTapped();
    }

    /// <summary>Keeps the bow next to the hero, and hides it while there is no hero.</summary>
    void MoveBowWithHero()
    {
        if (_Bow is null) return;
        _Bow.Object.SetActive(Game.PlayerM.goPlayer.Exists());
        _Bow.Transform.Position = Game.PlayerPos + bowOffset;
    }

    /// <summary>Slides the remaining targets off their rails, and ends the run when they are gone.</summary>
    void UpdateEnding()
    {
        _GameOverHackTimer += Time.DeltaTime;
        if (AreAllTargetsGone || _GameOverHackTimer > maxEndingSeconds)
        {
            EndRun();
            return;
        }

        foreach (var enemy in _Enemies)
        {
            if (!enemy.Alive) continue;
            bool reachedEnd = MoveAlongRail(enemy, hitTargetSpeed);
            if (reachedEnd) enemy.Kill();
        }
    }

    /// <summary>Moves the hero to the bow. Returns true if he has arrived.</summary>
    bool MoveHeroToBow()
    {
        Game.PlayerM.SetTargetPos(_ShootStart.Position.Y + bowToHero, speed: 1);
        bool hasArrived = Game.PlayerM.AtTargetPosition();
        if (hasArrived || Hero.IsStopped)
        {
            Hero.IsStopped = true;
            Hero.curSpeed = 0;
        }
        else
        {
            Hero.AnimMoveSpeed(walkSpeed);
            Hero.curSpeed = walkSpeed;
        }
        return hasArrived;
    }

    /// <summary>
    /// Counts down to the start of the game. A tap skips the countdown. Returns true if the game had already started
    /// before this frame.
    /// </summary>
    bool UpdateCountdown()
    {
        if (_ReadyTimer >= GameStartWait) return true;

        _ReadyTimer = IsTapped ? GameStartWait : _ReadyTimer + Time.DeltaTime;
        if (_ReadyTimer >= GameStartWait)
        {
            _CachedUI?.SetTextForPeriod("GO!", showPeriod: 1, size: 1);
            Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart);
            return false;
        }

        int secondsLeft = (int)(GameStartWait - _ReadyTimer) + 1;
        if (secondsLeft == _PreviousGoTime) return false;
        _PreviousGoTime = secondsLeft;
        _CachedUI?.SetTextFading(secondsLeft.ToString(), 1);
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart, pitch: 0.7f);
        return false;
    }

    void ShowRemainingTime()
    {
        int secondsLeft = (int)(GameDuration - _GameTimer);
        if (secondsLeft == _PreviousTimeLeft) return;
        _PreviousTimeLeft = secondsLeft;

        bool isAlmostOver = secondsLeft <= lastSeconds;
        if (isAlmostOver) Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart, pitch: 1.2f);
        if (_CachedUI is not { } display) return;

        display.SetTimeValue(secondsLeft, (int)GameDuration);
        if (isAlmostOver)
        {
            display.PopTimeLabel();
            display.labelTime.Color = Color.Red;
        }
        else if (display.labelTime.Color == Color.Red)
        {
            // The time was red, but the player has gained new seconds.
            display.labelTime.Color = Color.White;
        }
    }

    void ShootIfTapped()
    {
        _AttackTimer += Game.Clock.deltaTime;
        if (!IsTapped || _AttackTimer <= AttackDelay) return;
        if (_ArrowsFired >= NumArrows || _ProjectilePrefab is null) return;

        _AttackTimer = 0;
        _ArrowsFired++;
        ShowRemainingArrows();
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryArrowShoot, volume: Rng.Range(0.5f, 1.5f));
        Hero.AnimSlash();
        _Bow?.Play();

        var arrow = World.Clone(_ProjectilePrefab, _ShootStart.Position, _ShootStart.Rotation, Transform);
        arrow.Tag = "Projectile";
        arrow.GetOrAdd<TargetRangeArrow>().Velocity = _ShootStart.Up * ArrowSpeed;
        SetDrawOrder(arrow, 10);
    }

    void ShowRemainingArrows()
    {
        _CachedUI?.SetArrowValue(NumArrows - _ArrowsFired);
        _CachedUI?.PopArrowLabel();
    }

    static void SetDrawOrder(SceneObject arrow, int order)
    {
        if (arrow.GetBelow<SpriteRenderer>(inactive: true) is { } renderer) renderer.Order = order;
    }
}
