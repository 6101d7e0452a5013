/*
 * Checks what boss states do to a hero by running the real game frame by frame and counting blows,
 * shots and summoned enemies. Ready spawns a boss in the wanted phase and holds him at rest, then
 * Play forces one named state and calls back after each frame until the boss has left it. The
 * callback either counts what has appeared or holds up the shield. The tests of the king's timing
 * press the real key instead, and start the state themselves. Hero, boss and clock belong to the
 * shared game state, so Ready has to come before anything else in a test.
 */
using Tormalyn;

namespace Tests.Enemies;

/// <summary>
/// What each boss really deals out: a clip that is too long for its state, or is cut off by the next, loses a blow
/// without a sign.
/// </summary>
public class BossMoveTests : EnemyTestBase
{
    /// <summary>
    /// Short names keep the columns of the tables below narrow.
    /// </summary>
    const E.Boss king = E.Boss.GoblinKing, bat = E.Boss.MoBat, queen = E.Boss.OozeQueen, swamp = E.Boss.SwampMonster;
    const E.Boss knight = E.Boss.DemonKnight, lich = E.Boss.Lich, wraith = E.Boss.Wraith;
    const E.Boss dragon = E.Boss.RockDragon, captain = E.Boss.GhostCaptain;

    /// <summary>
    /// The counts are totals over all visits, not per visit. The bat's multi bite gives 5 blows in
    /// one visit but 6 after two, and the wraith's charge needs two visits for its one shot, so a
    /// second visit doesn't simply double the first.
    /// </summary>
    [Theory]
    //          boss     state                phase blows shots summons visits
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
    public void What_a_move_deals_to_a_hero_who_does_nothing(
        E.Boss who, string state, int phase, int blows, int shots, int summons, int visits = 1)
    {
        // One boss serves all visits, so whatever he carries over from the first visit affects the
        // second.
        var boss = Ready(who, phase);
        HashSet<object> flying = [], called = [];
        int fired = 0;
        for (int visit = 0; visit < visits; visit++) Play(boss, state, Count);
        Assert.Equal((blows, shots, summons), (boss.enemy.attackCount, fired, called.Count));

        void Count()
        {
            // The query is lazy and runs once for the count and once for the copy below; nothing
            // moves in between. Children without an EnemyProjectile yield null here and so don't
            // match the boss's controller.
            var now = Game.GenericsParent.Transform.Children
                .Where(thing => thing.Object.IsActive && thing.Object.Get<EnemyProjectile>()?.damageData.source == boss.controller);
            // Only shots that weren't there in the previous frame count. With a, then a and b,
            // then only b in flight, the frames add 1, 1 and 0, so two shots were fired.
            fired += now.Count(shot => !flying.Contains(shot));
            flying = [.. now];
            // A set, because the same enemy is met again in each frame. One that dies later stays
            // counted.
            foreach (var enemy in Game.IterateEnemies())
                if (enemy is { isAlive: true, IsBoss: false, IsPickup: false }) called.Add(enemy);
        }
    }

    /// <summary>
    /// Compare with the table above: a shield cuts the multi bite from 5 blows to 1 and the last
    /// shield bash from 7 to 1, while the knight's attack still deals all 3. The last column is the
    /// state that directly follows the move.
    /// </summary>
    [Theory]
    //          boss    state                phase blows then
    [InlineData(king,   "Move 1",            0,    1,    "Stunned")]
    [InlineData(king,   "Charge Attack",     1,    1,    "Stunned")]
    [InlineData(bat,    "Attack",            0,    1,    "Idle")]
    [InlineData(bat,    "Attack Multi Bite", 1,    1,    "Stunned")]
    [InlineData(queen,  "Attack",            0,    1,    "Stunned")]
    [InlineData(knight, "Attack",            2,    3,    "Idle")]
    [InlineData(knight, "Shield Bash",       2,    1,    "Idle")]
    public void What_a_shield_makes_of_a_move(E.Boss who, string state, int phase, int blows, string then)
    {
        var boss = Ready(who, phase);
        // Set again after each frame, so that the shield stays up whatever the game does with the
        // flag. The first frame of the move passes before the first call.
        Play(boss, state, () => Hero.Controller.isBlocking = true);
        Assert.Equal((blows, then), (boss.enemy.attackCount, boss.activeState!.stateName));
    }

    /// <summary>From the moment when his arm rises and the hint goes. The shield is up for half a second.</summary>
    [Theory, InlineData(0.15f), InlineData(0.5f)]
    public void Whoever_blocks_when_the_king_swings_stops_his_blow(float reaction)
    {
        var boss = Ready(king, 0);
        var hint = Game.UI.hud.containerGuideBlock;
        boss.SetState(Array.Find(boss.states, state => state.stateName == "Move 1")!);
        // Both waits are needed: before the move begins the hint is hidden too, so waiting only
        // for its absence could end at once.
        WaitFor(() => hint.IsActive);
        WaitFor(() => !hint.IsActive);
        RunSeconds(reaction);
        Input.Press(Key.A);
        RunFrames(2);
        Input.Release(Key.A);
        RunSeconds(0.6f);
        Assert.Equal((1, "Stunned"), (boss.enemy.attackCount, boss.activeState!.stateName));
    }

    [Fact]
    public void Whoever_blocks_the_kings_rock_has_his_shield_again_for_the_charge()
    {
        var boss = Ready(king, 1);
        boss.SetState(Array.Find(boss.states, state => state.stateName == "Charge Attack")!);
        // When the rock has nearly reached him, and as soon as he sees the spoon go up.
        foreach (var (act, moment) in new[] { ("rangeAttack", 0.75f), ("chargeAttack", 0.3f) })
        {
            // The animation is the clock here, not the state, because both attacks happen within
            // the one state "Charge Attack".
            WaitFor(() => boss.controller.animator!.State == act);
            RunSeconds(moment);
            Input.Press(Key.A);
            RunFrames(5);
            Input.Release(Key.A);
        }
        RunSeconds(0.5f);
        // Stamina is still the 10,000 that Ready gave him, so neither attack cost him anything.
        // The rock is a shot and doesn't count as a blow, hence 1.
        Assert.Equal((10_000, 1, "Stunned"), (Hero.stamina, boss.enemy.attackCount, boss.activeState!.stateName));
    }

    [Theory]
    //          size costs
    [InlineData(0,   1)]
    [InlineData(3,   10)]
    public void The_queen_brushes_the_hero_in_her_sweep(int size, float costs)
    {
        var boss = (BossOozeQueen)Ready(queen, 0);
        boss.SetScale(size, increment: false);
        float before = Hero.stamina;
        // Nothing to do per frame: the sweep only has to run to its end before the loss is
        // measured.
        Play(boss, "Move 1", () => { });
        Assert.Equal(costs, before - Hero.stamina, 0.01f);
    }

    /// <summary>Past its entrance, at rest and alone with a hero who can take it all.</summary>
    static Boss Ready(E.Boss who, int phase)
    {
        // Dialogs that count as seen don't open at the boss's entrance and hold up the frames
        // below.
        foreach (int dialog in Enumerable.Range(0, PlayerManager.CurPlayer.dialogSeen.Count)) Hero.SawDialog(dialog);
        // One assignment sets current and maximum health to the same value, so he starts full.
        SetAttrib(E.Attribs.MaxHP, Hero.stamina = 10_000);
        SetAttrib(E.Attribs.Dodge, -1);
        var boss = SpawnEnemy(CopyDefinition((int)who)).Get<Boss>()!;
        boss.enemy.SetLife(1e6f);
        RunFrames(2);
        // The clock has to run before the frames below can bring the boss to rest.
        Game.Clock.Resume();
        while (boss.bossController.curPhase < phase) boss.bossController.UpdatePhase();
        // Four seconds in which "Idle" is started anew every 20 frames, at frames 0, 20 and so on
        // up to 220, so that the boss doesn't choose a move of his own.
        for (int i = 0; i < 60 * 4; i++)
        {
            if (i % 20 == 0) boss.SetState(Array.Find(boss.states, state => state.stateName == "Idle")!);
            RunFrames(1);
        }
        return boss;
    }

    static void Play(Boss boss, string name, Action eachFrame)
    {
        // The name must match a state of this boss exactly; the exclamation mark only silences the
        // compiler and checks nothing.
        var state = Array.Find(boss.states, state => state.stateName == name)!;
        boss.SetState(state);
        for (int i = 0; boss.activeState == state; i++)
        {
            // Ends a move that hangs with a failed test after 1200 frames, or 20 seconds. The
            // callback below also runs for the frame in which the boss leaves the state, so a last
            // blow isn't missed.
            Assert.True(i < 60 * 20, $"{name} never ends");
            RunFrames(1);
            eachFrame();
        }
    }
}
