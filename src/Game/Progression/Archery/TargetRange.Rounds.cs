namespace Tormalyn;

/// <summary>Starts the rounds of the minigame, and rewards rounds without a miss.</summary>
public partial class TargetRange
{
    public enum EnemyType { Ogre, Basic, Dummy, Bunny, Duck }

    readonly record struct Wave(float Speed, params EnemyType[] EnemyTypes);

    static readonly Wave[] waves =
    [
        new(5,     EnemyType.Basic, EnemyType.Dummy),
        new(5.25f, EnemyType.Ogre, EnemyType.Bunny),
        new(5.5f,  EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck),
        new(5.75f, EnemyType.Duck, EnemyType.Bunny, EnemyType.Ogre),
        new(6,     EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck, EnemyType.Bunny),
        new(6.5f,  EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck, EnemyType.Bunny),
        new(7,     EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck, EnemyType.Bunny, EnemyType.Ogre),
        new(7.5f,  EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck, EnemyType.Bunny, EnemyType.Ogre),
        new(8,     EnemyType.Basic, EnemyType.Dummy, EnemyType.Duck, EnemyType.Duck, EnemyType.Bunny, EnemyType.Ogre),
        new(8.5f,  EnemyType.Basic, EnemyType.Dummy, EnemyType.Dummy, EnemyType.Duck, EnemyType.Bunny, EnemyType.Bunny, EnemyType.Ogre),
    ];

    /// <summary>True if no target is on a rail or about to appear.</summary>
    bool AreAllTargetsGone => _Enemies.TrueForAll(static enemy => !enemy.Alive && enemy.AliveDelay <= 0);

    /// <summary>Starts the next wave. After the last wave, that wave is repeated.</summary>
    void StartNextRound()
    {
        _CurrentWaveIndex = Math.Min(_CurrentWaveIndex + 1, waves.Length - 1);
        SpawnWave(_CurrentWaveIndex);
    }

    void SpawnWave(int waveIndex)
    {
        _CurrentRound++;
        if (_CurrentRound > 1) RewardRound();
        _NumRoundMisses = 0;
        _NumRoundBullsyes = 0;
        _NumRoundTargets = 0;

        bool startsAtLeft = ZelkRandom.Bool();
        int railIndex = 0;
        float delay = 0;
        foreach (var type in waves[waveIndex].EnemyTypes)
        {
            var enemy = _Enemies.Find(enemy => enemy.Type == type && !enemy.Alive && enemy.AliveDelay <= 0);
            if (enemy is null)
            {
                // All targets of this type are in use. The new one is used from the next round on.
                AddCopy(type);
                continue;
            }

            enemy.MoveToStart(startsAtLeft);
            SetEnemyRail(enemy, railIndex);
            railIndex = (railIndex + 1) % rails.Length;
            startsAtLeft = !startsAtLeft;

            delay += SpawnWaitRange.Random2();
            enemy.ReviveRequest(delay);
            enemy.SpeedIncrement = GetRandomSpeedIncrement();
            _NumRoundTargets++;
        }
    }

    /// <summary>Shows the number of the new round. Gives a bonus if no arrow missed in the previous round.</summary>
    void RewardRound()
    {
        if (_CachedUI is { } display)
        {
            display.SetTextForPeriod($"Round {_CurrentRound}", showPeriod: 1, size: 0.5f);
            display.PopTextLabel();
            Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        }
        if (_NumRoundMisses > 0) return;

        var textPosition = _ShootStart.Position + Vector3.UnitY;
        bool isPerfect = _NumRoundBullsyes >= _NumRoundTargets;
        if (isPerfect)
        {
            Hero.AnimCheer();
            Game.UI.CreateScrollLabel(textPosition, "[00FF00]PERFECT[-]", fontModifier: 5);
            AddTimeAndArrows(seconds: 4, arrows: 2);
        }
        else
        {
            Game.UI.CreateScrollLabel(textPosition, "[FFFFFF]GOOD[-]", fontModifier: 2);
            AddTimeAndArrows(seconds: 2, arrows: 1);
        }
    }

    /// <summary>Gives the player more time and arrows, and flashes both displays.</summary>
    void AddTimeAndArrows(int seconds, int arrows)
    {
        const float flashSeconds = 0.6f;
        _GameTimer -= seconds;
        _ArrowsFired -= arrows;
        ShowRemainingArrows();
        if (_CachedUI is not { } display) return;

        display.SetTimeValue((int)(GameDuration - _GameTimer), (int)GameDuration);
        display.PopTimeLabel();
        display.SetTimeColorForPeriod(flashSeconds, Color.Green);
        display.SetArrowsColorForPeriod(flashSeconds, Color.Green);
    }
}
