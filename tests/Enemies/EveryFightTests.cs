using Tests.Bot;
using Tormalyn;
using Tormalyn.Content;

namespace Tests.Enemies;

/// <summary>
/// Lets the hero meet every enemy, obstacle, pickup and boss, including those that are added later. Checks what all of
/// them have in common.
/// </summary>
public class EveryFightTests : GameTestBase
{
    const float manyHealthPoints = 1e6f;

    /// <summary>Seconds after which a sound has started, since the game starts several sounds together.</summary>
    const float soundDelay = 0.25f;

    static readonly E.Boss[] bosses = [.. Enum.GetValues<E.Boss>().Where(boss => boss != E.Boss.None)];

    /// <summary>States that no boss ever enters.</summary>
    static readonly Type[] unusedStates = [typeof(StateSwampMonster_Belch), typeof(StateOozeQueen_Taunt)];

    readonly IAudioDevice originalAudioDevice = Audio.Device;
    readonly List<string> problems = [];
    readonly SoundCounter sounds = new();
    AttackObserver observer = null!;

    static PlayerManager Hero => Game.PlayerM;

    public EveryFightTests()
    {
        // Load the sprites before the game starts, since the duration of some effects depends on them.
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        Restart();
        RunSeconds(1);
        Audio.Device = sounds;

        // Bonus boxes appear at random, and would look like something that a fight has left behind.
        Game.BonusBoxSettings.disableMiniBox = true;
        Game.BonusBoxSettings.disableMegaBox = true;
    }

    public override void Dispose()
    {
        Audio.Device = originalAudioDevice;
        base.Dispose();
    }

    [Fact]
    public void Everything_on_the_road_affects_the_hero_can_be_seen_and_heard_and_leaves_nothing_behind()
    {
        StartArena();
        var visibleObjects = new VisibleObjects();
        foreach (var definition in Game.Data.battleObjects.battleObjectData)
        {
            if (definition.IsBoss()) continue;

            StartObserving(seed: definition.GetID());
            Hero.Controller.IsStopped = false;
            var enemy = Game.LevelM.SpawnSpecific(definition.GetID(), level: 1, new Vector3(0, 8, 0), delay: 0)!.enemy!;
            if (enemy.IsStationary) MeetObject(enemy);
            else MeetEnemy(enemy);
            if (enemy.isAlive) Defeat(enemy);

            Hero.Controller.IsStopped = true;
            Run(seconds: 4);
            var changes = visibleObjects.FindChanges();
            observer.Problems.UnionWith(changes.Select(change => $"changes the screen permanently: {change}"));
            ReportProblems(definition.GetName());
        }
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    [Fact]
    public void Boss_leaves_nothing_behind_whatever_it_was_doing_when_it_died()
    {
        StartArena();
        Hero.isImmortal = true;

        // The arena has no boss of its own.
        Game.LevelM.curLevelDef!.bossIcon = "icon_bossLich";
        var visibleObjects = new VisibleObjects();
        foreach (var id in bosses)
        {
            int stateCount = 1;
            for (int state = 0; state < stateCount; state++)
            {
                var boss = Game.LevelM.SpawnSpecific((int)id, level: 1, new Vector3(0, 6, 0), delay: 0)!.Get<Boss>()!;
                RunFrames(2);
                stateCount = boss.states.Length;
                boss.SetState(state);
                RunWithHealthyHero(seconds: 3.2f);

                boss.enemy.TakeDamage(10 * manyHealthPoints, DamageType.TrueDamage);
                WaitFor(() => !boss.Exists(), timeoutSeconds: 10, SimulatedRun.ClosePopups);

                // Don't let the run end, because the next boss needs it.
                Game.LevelM.StopCoroutines();
                RunWithHealthyHero(seconds: 4);
                problems.AddRange(visibleObjects.FindChanges()
                    .Select(change => $"{id} changes the screen permanently if it dies in state {state}: {change}"));

                // Remove the pickups, since thousands of them would slow down the test.
                Game.CleanUp();
            }
        }
        Assert.True(problems.Count == 0, string.Join('\n', problems));

        static void RunWithHealthyHero(float seconds)
        {
            for (int frame = 0; frame < seconds * 60; frame++)
            {
                SimulatedRun.ClosePopups();
                TestHelper.HealHero();
                RunFrames(1);
            }
        }
    }

    [Fact]
    public void Every_boss_uses_all_its_states_and_hurts_an_idle_hero_again_and_again()
    {
        const int maxFights = 8;
        foreach (var id in bosses)
        {
            int heroLevel = BossTryout.GetHeroLevel(id);
            Assert.True(heroLevel > 0, $"Add the boss {id} to the table in {nameof(BossTryout)}.");
            HashSet<Type> states = [], enteredStates = [];
            for (int fight = 0; fight < 2 || fight < maxFights && !states.IsSubsetOf(enteredStates); fight++)
            {
                StartObserving(seed: fight, toleratedMisses: 2);
                CreateHero(heroLevel);
                BossTryout.StartFight(id);

                // Some bosses are only stunned if the hero blocks their first attack.
                var boss = RunToBoss();
                Fight(boss, isBlocking: fight % 2 == 1, enteredStates);
                states.UnionWith(boss.states.Select(state => state.GetType()).Except(unusedStates));
                Win(boss);
                ReportProblems($"{id} in fight {fight}");
            }
            foreach (var state in states.Except(enteredStates)) problems.Add($"{state.Name} is never used");
        }
        Assert.True(problems.Count == 0, string.Join('\n', problems));
    }

    void StartObserving(int seed, int toleratedMisses = 0)
    {
        Rng.Seed(seed + 1);
        sounds.Count = 0;
        observer = new AttackObserver(sounds, toleratedMisses);
    }

    /// <summary>Creates a hero without skills, because some of them would hurt the enemies.</summary>
    static void CreateHero(int level)
    {
        HeroSetup.CreateHero(level);
        ZelkUtils.Populate(Game.CurPlayer.ownedSkills, static _ => 0);
        ZelkUtils.Populate(Game.CurPlayer.dialogSeen, static _ => 1);
    }

    static void StartArena()
    {
        CreateHero(level: 60);
        Game.StartArena();

        // If the hero reached a new level, a popup would pause the run.
        Game.ActiveGameMode!.xpMultiple = 0;
        RunSeconds(8);
        Hero.Controller.IsStopped = true;
        RunSeconds(3);
    }

    void Run(float seconds, Enemy? attacker = null)
    {
        for (int frame = 0; frame < seconds * 60; frame++) observer.Step(attacker);
    }

    /// <summary>Checks that an enemy hits an idle hero three times, and that a player can hit the enemy.</summary>
    void MeetEnemy(Enemy enemy)
    {
        const int hitCount = 3;
        const int maxFrames = 20 * 60;

        enemy.SetLife(manyHealthPoints);
        for (int frame = 0; frame < maxFrames && observer.HitCount < hitCount; frame++) observer.Step(enemy);
        ReportIf(observer.HitCount < hitCount, $"hits an idle hero only {observer.HitCount} times");

        var player = new Player(Skill.Careful with { Casts = false, DrinksAt = 0 }, seed: 1);
        for (int frame = 0; frame < maxFrames && enemy.hp == manyHealthPoints; frame++)
        {
            player.Play();
            observer.Step(enemy);
        }
        Input.ReleaseAll();
        ReportIf(enemy.hp == manyHealthPoints, "can't be hit with a weapon");
        Run(seconds: 1, enemy);
    }

    /// <summary>Checks that an obstacle slows the hero down, and that he collects a pickup.</summary>
    void MeetObject(Enemy enemy)
    {
        const int maxFrames = 10 * 60;

        float maxSpeed = 0;
        bool isSlowed = false;
        for (int frame = 0; frame < maxFrames && enemy.isAlive && !isSlowed; frame++)
        {
            observer.Step();
            maxSpeed = MathF.Max(maxSpeed, Hero.RelativeSpeed);
            isSlowed = Hero.RelativeSpeed < maxSpeed / 2;
        }
        ReportIf(enemy.isAlive && !isSlowed, "has no effect on the hero");
        Run(soundDelay);
        ReportIf(sounds.Count == 0, "makes no sound when the hero touches it");
    }

    void Defeat(Enemy enemy)
    {
        int soundCount = sounds.Count;
        int score = Hero.score;
        string spritePrefix = GetSpritePrefix(enemy.renderer!);
        enemy.TakeDamage(10 * manyHealthPoints, DamageType.TrueDamage);
        Run(soundDelay);

        ReportIf(enemy.isAlive, "doesn't die");
        ReportIf(sounds.Count == soundCount, "dies silently");
        ReportIf(!enemy.IsStationary && Hero.score == score, "gives no points");

        // A dead enemy falls over, and an obstacle leaves its remains.
        var renderers = World.Objects.SelectMany(root => root.All<SpriteRenderer>());
        bool isVisible = renderers.Any(renderer => GetSpritePrefix(renderer) == spritePrefix);
        ReportIf(!isVisible, "vanishes suddenly when it dies");
    }

    /// <summary>Returns the part of the name that all sprites of an enemy share, such as "enemy_5".</summary>
    static string GetSpritePrefix(SpriteRenderer renderer) =>
        string.Join('_', (renderer.Sprite?.Name ?? "").Split('_').Take(2));

    Boss RunToBoss()
    {
        var player = new Player(Skill.Careful, seed: 1);
        WaitFor(() => Game.LevelM.activeBoss.Exists(), eachFrame: () =>
        {
            TestHelper.HealHero();
            player.Play();
        });
        Input.ReleaseAll();
        return Game.LevelM.activeBoss!;
    }

    /// <summary>Lets the hero stand still while the boss slowly loses its health.</summary>
    void Fight(Boss boss, bool isBlocking, HashSet<Type> enteredStates)
    {
        const int frameCount = 100 * 60;
        const int maxFramesWithoutDamage = 40 * 60;
        const int maxHiddenFrames = 60;

        var idlePlayer = new Player(Skill.Asleep, seed: 1);
        int maxPeacefulFrames = 0;
        int hiddenFrames = 0;
        for (int frame = 0; frame < frameCount; frame++)
        {
            // The boss enters its next phase when it is hit and has little enough health.
            if (frame % 60 == 0)
            {
                boss.enemy.maxHP = manyHealthPoints;
                boss.enemy.hp = manyHealthPoints * (1 - frame / (float)frameCount);
                boss.enemy.TakeDamage(1, DamageType.TrueDamage);
            }
            Hero.Controller.isBlocking = isBlocking;
            idlePlayer.Play();
            observer.Step(boss.enemy);
            enteredStates.Add(boss.activeState!.GetType());
            maxPeacefulFrames = Math.Max(maxPeacefulFrames, observer.FramesSinceDamage);

            var position = boss.Transform.Position.Vec2();
            var (min, max) = (new Vector2(Game.minX, Game.minY), new Vector2(Game.maxX, Game.maxY));
            bool isOnScreen = position == Vector2.Clamp(position, min, max);
            hiddenFrames = isOnScreen || Game.Clock.isPaused ? 0 : hiddenFrames + 1;
            ReportIf(hiddenFrames > maxHiddenFrames, $"leaves the screen in {boss.activeState}");
        }
        ReportIf(!isBlocking && maxPeacefulFrames > maxFramesWithoutDamage,
            $"doesn't hurt the hero for {maxPeacefulFrames / 60} seconds");
    }

    /// <summary>Defeats a boss, and waits for the end of the run.</summary>
    void Win(Boss boss)
    {
        boss.enemy.TakeDamage(10 * manyHealthPoints, DamageType.TrueDamage);
        var player = new Player(Skill.Usual, seed: 1);
        float lastOpacity = 1;
        WaitFor(() => !Game.playerActive && ScreenState.FindOpenPopup() is null, timeoutSeconds: 40, () =>
        {
            if (boss.Exists()) lastOpacity = boss.enemy.renderer!.Color.A;
            player.Play();
        });
        ReportIf(lastOpacity > 0.2f, "vanishes suddenly when it dies");
    }

    void ReportIf(bool isProblem, string problem)
    {
        if (isProblem) observer.Problems.Add(problem);
    }

    void ReportProblems(string name) => problems.AddRange(observer.Problems.Select(problem => $"{name} {problem}"));
}
