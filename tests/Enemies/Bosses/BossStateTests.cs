/*
 * Forces bosses into single states and checks the attacks, the summoned enemies, the reaction to
 * blocks and damage, and the state that comes next. SpawnIdleBoss prepares the hero and a resting
 * boss in the wanted phase, FindState looks up a state by name, and PlayState runs it to its end
 * with a callback after each frame. Tests that need input or damage at a certain moment set the
 * state themselves and step the time instead. All of them work on the shared game and hero, so the
 * boss has to be spawned before a state is played or the hero's health is compared.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Enemies;

/// <summary>
/// Tests the attacks of each boss state. If an attack's animation takes longer than the state, or if another
/// animation interrupts it, the attack is skipped without an error.
/// </summary>
public class BossStateTests : EnemyTestBase
{
    /// <summary>
    /// The aliases are constants because attribute arguments must be, and short so that the table
    /// columns stay aligned.
    /// </summary>
    const E.Boss king = E.Boss.GoblinKing, bat = E.Boss.MoBat, queen = E.Boss.OozeQueen, swamp = E.Boss.SwampMonster;
    const E.Boss knight = E.Boss.DemonKnight, lich = E.Boss.Lich, wraith = E.Boss.Wraith;
    const E.Boss dragon = E.Boss.RockDragon, captain = E.Boss.GhostCaptain;

    /// <summary>
    /// Expected numbers are sums over all repetitions, which default to 1. Two runs of "Attack
    /// Multi Bite" give 6 melee attacks rather than 10, and the wraith's "Charge" is expected to
    /// have fired once after two runs.
    /// </summary>
    [Theory]
    //          boss     state                phase melee shots summoned repetitions
    [InlineData(king,    "Move 1",            0,    1,    0,    0)]
    [InlineData(king,    "Move 1",            1,    1,    1,    0)]
    [InlineData(king,    "Charge Attack",     1,    1,    1,    0)]
    [InlineData(king,    "Throw Rock",        0,    0,    1,    0)]
    [InlineData(bat,     "Attack",            0,    1,    0,    0)]
    [InlineData(bat,     "Attack Multi Bite", 1,    5,    0,    0)]
    [InlineData(bat,     "Attack Multi Bite", 1,    6,    0,    0,      2)]
    [InlineData(bat,     "Screech Stun",      1,    0,    1,    0)]
    [InlineData(bat,     "Spawn Bats",        0,    0,    0,    5)]
    [InlineData(bat,     "Spawn Bats",        1,    0,    0,    10)]
    [InlineData(bat,     "Spit Attack",       0,    0,    2,    0)]
    [InlineData(bat,     "Spit Attack",       1,    0,    3,    0)]
    [InlineData(queen,   "Attack",            0,    1,    0,    0)]
    [InlineData(queen,   "Attack",            1,    1,    0,    0)]
    [InlineData(queen,   "Jump",              1,    0,    0,    6)]
    [InlineData(swamp,   "Attack",            0,    1,    0,    0)]
    [InlineData(swamp,   "Attack",            2,    1,    0,    0)]
    [InlineData(swamp,   "Belch",             0,    0,    2,    0)]
    [InlineData(swamp,   "Mudfling",          0,    0,    1,    0)]
    [InlineData(swamp,   "Ground Pound",      2,    0,    1,    0)]
    [InlineData(knight,  "Attack",            0,    1,    0,    0)]
    [InlineData(knight,  "Attack",            1,    2,    0,    0)]
    [InlineData(knight,  "Attack",            2,    3,    0,    0)]
    [InlineData(knight,  "Shield Bash",       0,    3,    0,    0)]
    [InlineData(knight,  "Shield Bash",       1,    5,    0,    0)]
    [InlineData(knight,  "Shield Bash",       2,    7,    0,    0)]
    [InlineData(knight,  "Move",              0,    0,    0,    0)]
    [InlineData(knight,  "Move",              1,    0,    1,    0)]
    [InlineData(knight,  "Move 2",            2,    0,    0,    0)]
    [InlineData(knight,  "Summon",            1,    0,    0,    5)]
    [InlineData(lich,    "Attack",            0,    1,    0,    0)]
    [InlineData(lich,    "Attack",            3,    1,    0,    0)]
    [InlineData(lich,    "Spell1",            0,    0,    1,    0)]
    [InlineData(lich,    "Spell 2",           2,    0,    2,    0)]
    [InlineData(lich,    "Summon",            2,    0,    0,    18)]
    [InlineData(wraith,  "Attack",            3,    1,    0,    0)]
    [InlineData(wraith,  "Summon",            0,    0,    0,    3)]
    [InlineData(wraith,  "Charge",            0,    0,    1,    0,      2)]
    [InlineData(dragon,  "Attack",            0,    1,    0,    0)]
    [InlineData(dragon,  "Attack2",           3,    1,    0,    0)]
    [InlineData(dragon,  "Range Attack",      3,    0,    1,    0)]
    [InlineData(captain, "Attack",            0,    1,    0,    0)]
    [InlineData(captain, "Attack2",           3,    1,    0,    0)]
    [InlineData(captain, "Ranged",            3,    0,    1,    0)]
    public void Boss_performs_all_attacks_and_summons_of_a_state_before_leaving_it(
        E.Boss bossId, string stateName, int phase, int meleeAttacks, int shots, int summoned, int repetitions = 1)
    {
        var boss = SpawnIdleBoss(bossId, phase);
        // Both sets outlive a single frame: the first holds the projectiles of the previous frame,
        // the second collects enemies over all repetitions.
        HashSet<object> flyingProjectiles = [], summonedEnemies = [];
        int shotCount = 0;
        for (int i = 0; i < repetitions; i++) PlayState(boss, stateName, CountAttacks);
        // The melee number comes from the boss's own counter, while shots and summoned enemies are
        // observed from outside by CountAttacks.
        Assert.Equal((meleeAttacks, shots, summoned), (boss.enemy.attackCount, shotCount, summonedEnemies.Count));

        void CountAttacks()
        {
            // This is a lazy query, evaluated again by the count and by the copy. That is harmless
            // because the game doesn't advance between the two lines.
            var projectiles = Game.GenericsParent.Transform.Children.Where(IsProjectileOfBoss);
            // A projectile that flies for many frames counts once, in the frame in which it first
            // appears. The set must be replaced only after this comparison, or no projectile would
            // ever look new.
            shotCount += projectiles.Count(projectile => !flyingProjectiles.Contains(projectile));
            flyingProjectiles = [.. projectiles];
            foreach (var enemy in Game.IterateEnemies())
            {
                // Excludes the boss himself and pickups. Adding an enemy again has no effect, so 5
                // summoned enemies remain 5 however long they live.
                if (enemy is { isAlive: true, IsBoss: false, IsPickup: false }) summonedEnemies.Add(enemy);
            }
        }

        // Accepts active projectiles whose damage comes from this boss, so that shots of summoned
        // enemies aren't attributed to him. For other objects the left side is null, which doesn't
        // equal his controller.
        bool IsProjectileOfBoss(Transform transform)
        {
            if (!transform.Object.IsActive) return false;
            return transform.Object.Get<EnemyProjectile>()?.damageData.source == boss.controller;
        }
    }

    /// <summary>
    /// The number of melee attacks shows whether a block also cuts the state short: "Shield Bash"
    /// in phase 2 drops from 7 to 1, but "Attack" in phase 2 keeps its 3.
    /// </summary>
    [Theory]
    //          boss    state                phase melee next state
    [InlineData(king,   "Move 1",            0,    1,    "Stunned")]
    [InlineData(king,   "Charge Attack",     1,    1,    "Stunned")]
    [InlineData(bat,    "Attack",            0,    1,    "Idle")]
    [InlineData(bat,    "Attack Multi Bite", 1,    1,    "Stunned")]
    [InlineData(queen,  "Attack",            0,    1,    "Stunned")]
    [InlineData(knight, "Attack",            2,    3,    "Idle")]
    [InlineData(knight, "Shield Bash",       2,    1,    "Idle")]
    public void Only_some_boss_attacks_stun_the_boss_when_the_hero_blocks_them(
        E.Boss bossId, string stateName, int phase, int meleeAttacks, string nextState)
    {
        var boss = SpawnIdleBoss(bossId, phase);
        // The callback raises the shield directly instead of pressing a key, so this test doesn't
        // depend on timing. It comes after each frame, so the block begins with the second one.
        PlayState(boss, stateName, () => Hero.Controller.isBlocking = true);
        // PlayState returns as soon as the state changes, so the active state is the one that
        // directly followed the attack.
        Assert.Equal((meleeAttacks, nextState), (boss.enemy.attackCount, boss.activeState!.stateName));
    }

    /// <summary>
    /// The seconds place the hit inside the state: the queen's "Grow" is hit after half a second,
    /// the other two after 2 seconds.
    /// </summary>
    [Theory]
    //          boss    state    after seconds
    [InlineData(queen,  "Grow",  0.5f)]
    [InlineData(queen,  "Jump",  2)]
    [InlineData(lich,   "Stare", 2)]
    public void Boss_returns_to_idle_when_enough_damage_interrupts_it(E.Boss bossId, string stateName, float seconds)
    {
        var boss = SpawnIdleBoss(bossId, 0);
        boss.SetState(FindState(boss, stateName));
        RunSeconds(seconds);
        // Makes sure that the state hasn't ended by itself. Otherwise the idle state after the hit
        // would prove nothing.
        Assert.Equal(stateName, boss.activeState!.stateName);

        // Tiny compared with the million health points from SpawnIdleBoss, so the boss is
        // interrupted but doesn't die.
        boss.enemy.TakeDamage(200, DamageType.TrueDamage);
        RunFrames(3);
        Assert.Equal("Idle", boss.activeState.stateName);
    }

    /// <summary>The times are measured from the moment when the king raises his arm and the hint disappears.</summary>
    [Theory, InlineData(0.15f), InlineData(0.5f)]
    public void Goblin_king_is_stunned_if_the_player_blocks_when_the_hint_disappears(float reactionSeconds)
    {
        var boss = SpawnIdleBoss(king, 0);
        var blockHint = Game.UI.hud.containerGuideBlock;
        boss.SetState(FindState(boss, "Move 1"));
        // The hint is hidden before the attack too. Without waiting for it to appear first, the
        // second wait could succeed immediately and the block would come too early.
        WaitFor(() => blockHint.IsActive);
        WaitFor(() => !blockHint.IsActive);

        RunSeconds(reactionSeconds);
        // A tap of two frames, not a held key: the block has to last beyond the release to catch
        // the blow.
        Input.Press(Key.A);
        RunFrames(2);
        Input.Release(Key.A);
        RunSeconds(0.6f);
        Assert.Equal((1, "Stunned"), (boss.enemy.attackCount, boss.activeState!.stateName));
    }

    [Fact]
    public void Hero_can_block_both_the_goblin_kings_rock_and_the_charge_that_follows()
    {
        var boss = SpawnIdleBoss(king, 1);
        boss.SetState(FindState(boss, "Charge Attack"));
        (string Animation, float SecondsToBlock)[] attacks = [("rangeAttack", 0.75f), ("chargeAttack", 0.3f)];
        foreach (var (animation, secondsToBlock) in attacks)
        {
            WaitFor(() => boss.controller.animator!.State == animation);
            RunSeconds(secondsToBlock);
            Input.Press(Key.A);
            RunFrames(5);
            Input.Release(Key.A);
        }

        RunSeconds(0.5f);
        // Unchanged health proves that both attacks were blocked. Only the charge is a melee
        // attack, so the counter is 1 although two attacks came.
        Assert.Equal((10_000, 1, "Stunned"), (Hero.stamina, boss.enemy.attackCount, boss.activeState!.stateName));
    }

    [Theory]
    //          size  expected damage
    [InlineData(0,    1)]
    [InlineData(3,    10)]
    public void Ooze_queen_deals_more_damage_by_touching_the_hero_when_she_is_larger(int size, float expectedDamage)
    {
        // The cast gives access to SetScale, which the test calls before it reads the health, so
        // that only the move itself is measured.
        var boss = (BossOozeQueen)SpawnIdleBoss(queen, 0);
        boss.SetScale(size, increment: false);
        float healthBefore = Hero.stamina;
        PlayState(boss, "Move 1", () => { });
        // Compares the loss with a tolerance, because subtracting two floats near 10,000 isn't
        // exact to the last digit.
        Assert.Equal(expectedDamage, healthBefore - Hero.stamina, 0.01f);
    }

    /// <summary>
    /// Spawns a boss, skips its introduction and gives the hero enough health to survive all attacks.
    /// </summary>
    static Boss SpawnIdleBoss(E.Boss bossId, int phase)
    {
        // Has to happen before the spawn, so that the boss's introduction finds its dialogs
        // already seen.
        for (int dialog = 0; dialog < PlayerManager.CurPlayer.dialogSeen.Count; dialog++) Hero.SawDialog(dialog);
        Hero.stamina = 10_000;
        SetAttrib(E.Attribs.MaxHP, Hero.stamina);
        SetAttrib(E.Attribs.Dodge, -1);

        var boss = SpawnEnemy(CopyDefinition((int)bossId)).Get<Boss>()!;
        // Enough health to outlast the tests, including the 200 damage of the interruption test.
        boss.enemy.SetLife(1e6f);
        RunFrames(2);
        // Time must run again before the loops below: first the phase is raised step by step until
        // it reaches the wanted one, then the boss rests in it.
        Game.Clock.Resume();
        while (boss.bossController.curPhase < phase) boss.bossController.UpdatePhase();

        // Lasts 240 frames, or four seconds. The last restart is at frame 220, so the boss has
        // been idle for 20 frames when the test receives him.
        for (int i = 0; i < 60 * 4; i++)
        {
            // Restart the idle state before it can choose another one.
            if (i % 20 == 0) boss.SetState(FindState(boss, "Idle"));
            RunFrames(1);
        }

        return boss;
    }

    /// <summary>
    /// Compares names exactly, including case. The result is null for an unknown name in spite of
    /// the exclamation mark, so the tables must use the names that the boss's states carry.
    /// </summary>
    static State FindState(Boss boss, string name) => Array.Find(boss.states, state => state.stateName == name)!;

    /// <summary>Starts a state and waits until the boss has left it.</summary>
    static void PlayState(Boss boss, string name, Action onEachFrame)
    {
        var state = FindState(boss, name);
        boss.SetState(state);
        // Compares references, so a state that is followed directly by itself counts as one long
        // run.
        for (int i = 0; boss.activeState == state; i++)
        {
            // Turns a state that doesn't end into a failure after 1200 frames, or 20 seconds,
            // instead of an endless loop.
            Assert.True(i < 60 * 20, $"{name} never ends");
            RunFrames(1);
            // Also called after the frame in which the boss has left the state, so that attacks in
            // that frame are still counted.
            onEachFrame();
        }
    }
}
