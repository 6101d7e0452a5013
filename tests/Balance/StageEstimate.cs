using Tormalyn;

namespace Tests.Balance;

/// <summary>
/// The estimated duration, difficulty and rewards of a level for a certain hero. Lost health is measured in health
/// bars: 1 is the hero's full health.
/// </summary>
sealed class StageEstimate(string stageName, TypicalHero hero)
{
    public const string TableHeader =
        "stage                    hero enemy damage    hp  meters   min enemies s each  slowest           bars   boss sec   bars      xp    gold  practice: runs  min  weapon";

    public readonly string StageName = stageName;
    public readonly int HeroLevel = hero.Level;
    readonly float heroDamage = hero.Damage, heroHealth = hero.Hp;
    readonly string weaponName = hero.Weapon.name;

    public int EnemyLevel;
    public float Meters, EnemyCount, FightSeconds, HealthBarsLost, BossSeconds, BossHealthBarsLost, Xp, Gold;

    /// <summary>The duration of the longest fight against a single enemy, and the name of that enemy.</summary>
    float slowestFightSeconds;
    string slowestEnemyName = "";

    /// <summary>The number of runs in other levels that the hero needed before he could survive this one.</summary>
    public int PracticeRuns;
    public float PracticeMinutes;

    public float Minutes => (Meters / hero.MetersPerSecond + FightSeconds + BossSeconds) / 60;
    public float TotalHealthBarsLost => HealthBarsLost + BossHealthBarsLost;

    public void AddEnemies(BattleObjectDef enemy, int level, float count)
    {
        var fight = FightEstimate.Estimate(hero, enemy, level);
        EnemyCount += count;
        FightSeconds += count * fight.Seconds;
        HealthBarsLost += count * fight.HealthLost / heroHealth;
        EnemyLevel = Math.Max(EnemyLevel, level);
        if (fight.Seconds > slowestFightSeconds)
        {
            slowestFightSeconds = fight.Seconds;
            slowestEnemyName = enemy.GetName();
        }
    }

    public void AddBoss(BattleObjectDef boss, int level)
    {
        var fight = FightEstimate.Estimate(hero, boss, level);
        BossSeconds += fight.Seconds;
        BossHealthBarsLost += fight.HealthLost / heroHealth;
    }

    /// <summary>Adds the estimate of a level that the hero plays directly after this one.</summary>
    public void Append(StageEstimate next)
    {
        Meters += next.Meters;
        FightSeconds += next.FightSeconds;
        HealthBarsLost += next.HealthBarsLost;
        BossSeconds += next.BossSeconds;
        BossHealthBarsLost += next.BossHealthBarsLost;
        Xp += next.Xp;
        Gold += next.Gold;
    }

    public override string ToString()
    {
        float secondsPerEnemy = FightSeconds / Math.Max(EnemyCount, 1);
        return FormattableString.Invariant($"{StageName,-24} {HeroLevel,4}  {EnemyLevel,4} ")
            + FormattableString.Invariant($"{heroDamage,6:0} {heroHealth,5:0} ")
            + FormattableString.Invariant($"{Meters,7:0} {Minutes,5:0.0} {EnemyCount,7:0} {secondsPerEnemy,6:0.0} ")
            + FormattableString.Invariant($"{slowestFightSeconds,5:0.0} {slowestEnemyName,-13} {HealthBarsLost,3:0.0} ")
            + FormattableString.Invariant($"{BossSeconds,10:0} {BossHealthBarsLost,6:0.0} {Xp,7:0} {Gold,7:0} ")
            + FormattableString.Invariant($"{PracticeRuns,15} {PracticeMinutes,4:0}  {weaponName}");
    }
}
