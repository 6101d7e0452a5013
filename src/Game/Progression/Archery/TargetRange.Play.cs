namespace Tormalyn;

/// <summary>A game from the first step to the last arrow.</summary>
public partial class TargetRange
{
    const float bowToHero = 0.5f, walkSpeed = 4, longestEnding = 3;
    const int lastSeconds = 10;

    /// <summary>Before him, at the height of his eyes.</summary>
    static readonly Vector3 bowInHand = new(0, 0.4f, 0);

    /// <summary>On the range, not on a button. The key that strikes elsewhere shoots here.</summary>
    static bool IsTapped => Touch.IsWorldPressed || Input.WasPressed(Key.D);

    protected override void OnFrame()
    {
        CarryBow();
        if (_GameOver || !Game.playerActive) return;
        if (_GameAboutOver)
        {
            End();
            return;
        }
        if (!IsHeroInPlace() || !IsReady()) return;

        _GameTimer += Game.Clock.deltaTime;
        if (_GameTimer > GameDuration)
        {
            GameOver();
            return;
        }
        ShowTime();
        if (AllGone) NextRound();
        foreach (var enemy in _Enemies) Advance(enemy);
        Shoot();
    }

    /// <summary>It comes and goes with him.</summary>
    void CarryBow()
    {
        if (_Bow is null) return;
        _Bow.Object.SetActive(Game.PlayerM.goPlayer.Exists());
        _Bow.Transform.Position = Game.PlayerPos + bowInHand;
    }

    void End()
    {
        _GameOverHackTimer += Time.DeltaTime;
        if (AllGone || _GameOverHackTimer > longestEnding)
        {
            EndRun();
            return;
        }
        foreach (var enemy in _Enemies)
            if (enemy.Alive && Slide(enemy, markedSpeed)) enemy.Kill();
    }

    bool IsHeroInPlace()
    {
        Game.PlayerM.SetTargetPos(_ShootStart.Position.Y + bowToHero, 1);
        bool isThere = Game.PlayerM.AtTargetPosition();
        if (isThere || Hero.IsStopped) (Hero.IsStopped, Hero.curSpeed) = (true, 0);
        else
        {
            Hero.AnimMoveSpeed(walkSpeed);
            Hero.curSpeed = walkSpeed;
        }
        return isThere;
    }

    /// <summary>Three, two, one. Who can't wait taps.</summary>
    bool IsReady()
    {
        if (_ReadyTimer >= GameStartWait) return true;
        _ReadyTimer = IsTapped ? GameStartWait : _ReadyTimer + Time.DeltaTime;
        if (_ReadyTimer >= GameStartWait)
        {
            _CachedUI?.SetTextForPeriod("GO!", 1, 1);
            Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart);
            return false;
        }
        int seconds = (int)(GameStartWait - _ReadyTimer) + 1;
        if (seconds == _PreviousGoTime) return false;
        _PreviousGoTime = seconds;
        _CachedUI?.SetTextFading(seconds.ToString(), 1);
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart, 1, 0.7f);
        return false;
    }

    void ShowTime()
    {
        int left = (int)(GameDuration - _GameTimer);
        if (left == _PreviousTimeLeft) return;
        _PreviousTimeLeft = left;
        if (left <= lastSeconds) Game.SoundM.Play2DSound(E.SoundList.MGArcheryGameStart, 1, 1.2f);
        if (_CachedUI is not { } display) return;
        display.SetTimeValue(left, (int)GameDuration);
        if (left <= lastSeconds)
        {
            display.PopTimeLabel();
            display.labelTime.Color = Color.Red;
        }
        else if (display.labelTime.Color == Color.Red) display.labelTime.Color = Color.White;
    }

    void Shoot()
    {
        _AttackTimer += Game.Clock.deltaTime;
        if (!IsTapped || _AttackTimer <= AttackDelay || _ArrowsFired >= NumArrows || _ProjectilePrefab is null) return;
        _AttackTimer = 0;
        _ArrowsFired++;
        ShowArrows();
        Game.SoundM.Play2DSound(E.SoundList.MGArcheryArrowShoot, Rng.Range(0.5f, 1.5f));
        Hero.AnimSlash();
        _Bow?.Play();

        var arrow = World.Clone(_ProjectilePrefab, _ShootStart.Position, _ShootStart.Rotation, Transform);
        arrow.Tag = "Projectile";
        arrow.GetOrAdd<TargetRangeArrow>().Velocity = _ShootStart.Up * ArrowSpeed;
        SetOrder(arrow, 10);
    }

    void ShowArrows()
    {
        _CachedUI?.SetArrowValue(NumArrows - _ArrowsFired);
        _CachedUI?.PopArrowLabel();
    }

    static void SetOrder(SceneObject thing, int order)
    {
        if (thing.GetBelow<SpriteRenderer>(inactive: true) is { } picture) picture.Order = order;
    }
}
