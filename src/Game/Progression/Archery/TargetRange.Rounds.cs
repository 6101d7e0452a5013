namespace Tormalyn;

/// <summary>Who comes in each round, and what a clean one gives.</summary>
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

    bool AllGone => _Enemies.TrueForAll(static enemy => !enemy.Alive && enemy.AliveDelay <= 0);

    /// <summary>The last wave comes again and again.</summary>
    void NextRound()
    {
        _CurrentWaveIndex = Math.Min(_CurrentWaveIndex + 1, waves.Length - 1);
        SpawnWave(_CurrentWaveIndex);
    }

    void SpawnWave(int waveIndex)
    {
        if (++_CurrentRound > 1) JudgeRound();
        _NumRoundMisses = _NumRoundBullsyes = _NumRoundTargets = 0;
        bool fromLeft = ZelkRandom.Bool();
        int rail = 0;
        float delay = 0;
        foreach (var type in waves[waveIndex].EnemyTypes)
        {
            if (_Enemies.Find(enemy => enemy.Type == type && !enemy.Alive && enemy.AliveDelay <= 0) is not { } free)
            {
                // It takes part from a later round on.
                AddCopy(type);
                continue;
            }
            free.StartAt(fromLeft);
            SetEnemyRail(free, rail);
            rail = (rail + 1) % rails.Length;
            fromLeft = !fromLeft;
            free.ReviveRequest(delay += SpawnWaitRange.Random2());
            free.SpeedIncrement = GetRandomSpeedIncrement();
            _NumRoundTargets++;
        }
    }

    void JudgeRound()
    {
        if (_CachedUI is { } display)
        {
            display.SetTextForPeriod($"Round {_CurrentRound}", 1, 0.5f);
            display.PopTextLabel();
            Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        }
        if (_NumRoundMisses > 0) return;
        bool isPerfect = _NumRoundBullsyes >= _NumRoundTargets;
        if (isPerfect) Hero.AnimCheer();
        Game.UI.CreateScrollLabel(_ShootStart.Position + Vector3.UnitY, isPerfect ? "[00FF00]PERFECT[-]" : "[FFFFFF]GOOD[-]",
            fontModifier: isPerfect ? 5 : 2);
        GiveBack(isPerfect ? 4 : 2, isPerfect ? 2 : 1);
    }

    void GiveBack(int seconds, int arrows)
    {
        const float flash = 0.6f;
        _GameTimer -= seconds;
        _ArrowsFired -= arrows;
        ShowArrows();
        if (_CachedUI is not { } display) return;
        display.SetTimeValue((int)(GameDuration - _GameTimer), (int)GameDuration);
        display.PopTimeLabel();
        display.SetTimeColorForPeriod(flash, Color.Green);
        display.SetArrowsColorForPeriod(flash, Color.Green);
    }
}
