namespace Tests.Engine;

public class WorldTests : TestBase
{
    /// <summary>Records the calls that it receives.</summary>
    sealed class Diary : Component
    {
        public static readonly List<string> Lines = [];
        public string Name = "";
        void Note(string what) => Lines.Add($"{Name} {what}");
        protected override void OnCreate() => Note("created");
        protected override void OnEnable() => Note("on");
        protected override void OnStart() => Note("started");
        protected override void OnFrame() => Note("frame");
        protected override void OnDisable() => Note("off");
        protected override void OnDestroy() => Note("gone");
        protected override void OnEnter(Collider other) => Note($"met {other.Object.Name}");
        protected override void OnExit(Collider other) => Note($"left {other.Object.Name}");
        protected override void OnClipEvent(string call, int value) => Note($"{call} {value}");
    }

    public WorldTests() => Diary.Lines.Clear();

    static void Wrote(params string[] lines)
    {
        Assert.Equal(lines, Diary.Lines);
        Diary.Lines.Clear();
    }

    [Fact]
    public void Components_receive_their_lifecycle_calls_in_order()
    {
        var thing = new Node("parent")
        {
            With<Diary>(d => d.Name = "a"),
            new("child") { With<Diary>(d => d.Name = "b") },
            new("sleeper", active: false) { With<Diary>(d => d.Name = "c") },
        }.Build();
        Wrote("a created", "a on", "b created", "b on");
        RunFrames(1);
        Wrote("a started", "b started", "a frame", "b frame");

        thing.SetActive(true);
        thing.GetChild("sleeper").SetActive(true);
        Wrote("c created", "c on");

        thing.Destroy();
        Assert.False(thing.Exists());
        Assert.False(thing.Find("child")?.Get<Diary>()?.Exists() ?? false);
        Wrote("a off", "b off", "c off");
        RunFrames(1);
        Wrote("a gone", "b gone", "c gone");
        Assert.Empty(World.Objects);
    }

    [Fact]
    public void Reenabled_collider_reports_its_contacts_again()
    {
        var wall = new Node("wall") { With<BoxCollider>(c => c.Size = new(2, 2)) }.Build();
        var sword = new Node("sword")
        {
            With<CircleCollider>(c => c.Radius = 0.2f),
            With<Diary>(d => d.Name = "sword"),
        }.Build(new(0.5f, 0, 0));
        RunFrames(2);
        Assert.Single(Diary.Lines, "sword met wall");
        Diary.Lines.Clear();

        sword.Get<CircleCollider>()!.Enabled = false;
        RunFrames(2);
        Assert.DoesNotContain(Diary.Lines, line => line.Contains("wall"));
        sword.Get<CircleCollider>()!.Enabled = true;
        RunFrames(1);
        wall.Transform.Position = new(5, 0, 0);
        RunFrames(1);
        Assert.Equal(["sword met wall", "sword left wall"], Diary.Lines.Where(line => line.Contains("wall")));
    }

    [Fact]
    public void Routine_starts_immediately_and_ends_when_its_object_is_disabled()
    {
        var log = new List<string>();
        var host = new SceneObject("host").Add<Diary>();

        IEnumerator<Wait> Inner()
        {
            log.Add("inner");
            yield return Wait.Seconds(0.5f);
            log.Add("inner done");
        }
        IEnumerator<Wait> Outer()
        {
            log.Add("outer");
            yield return Wait.For(Inner());
            log.Add("outer goes on");
            yield return Wait.Frame;
            log.Add("next frame");
            yield return Wait.Seconds(10);
            log.Add("never");
        }

        host.StartRoutine(Outer());
        Assert.Equal(["outer", "inner"], log);
        RunFrames(29);
        Assert.Equal(2, log.Count);
        RunFrames(1);
        Assert.Equal(["inner done", "outer goes on"], log[2..]);
        RunFrames(1);
        Assert.Equal("next frame", log[^1]);
        host.Object.SetActive(false);
        host.Object.SetActive(true);
        RunSeconds(11);
        Assert.Equal("next frame", log[^1]);
    }

    [Fact]
    public void Stopping_a_routine_also_stops_the_routine_that_waits_for_it()
    {
        bool went = false;
        var host = new SceneObject("host").Add<Diary>();
        IEnumerator<Wait> Long() { yield return Wait.Seconds(1); }
        IEnumerator<Wait> Waiting(Routine other) { yield return other; went = true; }
        var waiting = host.StartRoutine(Waiting(host.StartRoutine(Long())));
        host.StopRoutine("Long");
        Assert.False(waiting.IsRunning);
        RunSeconds(2);
        Assert.False(went);
    }

    [Fact]
    public void Animator_plays_a_triggered_clip_once_and_returns_to_idle()
    {
        var animator = new Node("body")
        {
            With<Diary>(d => d.Name = "body"),
            With<Animator>(a => a.Clips =
            [
                new("Idle", null, 1) { Loops = true },
                new("Hit", null, 0.5f) { Trigger = "trigHit", Events = [(0.5f, "Strike", 7)] },
            ]),
        }.Build().Get<Animator>()!;
        RunFrames(3);
        animator.Trigger("trigHit");
        RunFrames(2);
        Assert.Equal("Hit", animator.State);
        RunFrames(40);
        Assert.Equal("Idle", animator.State);
        Assert.Single(Diary.Lines, "body Strike 7");
    }

    /// <summary>Disables its object at the first contact or clip event, as pooled objects do.</summary>
    sealed class Shy : Component
    {
        protected override void OnEnter(Collider other) => Object.SetActive(false);
        protected override void OnClipEvent(string call, int value) => Object.SetActive(false);
    }

    [Fact]
    public void Contacts_and_clip_events_reach_all_components_even_if_the_first_disables_the_object()
    {
        new Node("chest") { With<Shy>(), With<BoxCollider>(), With<Diary>(d => d.Name = "chest") }.Build();
        new Node("hero") { With<BoxCollider>(), With<Diary>(d => d.Name = "hero") }.Build();
        new Node("bell")
        {
            With<Shy>(), With<Diary>(d => d.Name = "bell"),
            With<Animator>(a => a.Clips = [new("Ring", null, 1) { Events = [(0, "Dong", 1)] }]),
        }.Build();
        RunFrames(3);
        Assert.Equal(["chest met hero", "hero met chest", "bell Dong 1"], Diary.Lines.Where(line => line.Split(' ').Length == 3));
    }

    [Fact]
    public void Paused_world_continues_where_it_stopped_while_the_interface_keeps_running()
    {
        bool isPaused = false;
        World.PauseCondition = () => isPaused;
        List<(string, long)> done = [];
        IEnumerator<Wait> Second(string who) { yield return Wait.Seconds(1); done.Add((who, Time.FrameCount)); }
        new SceneObject("road").Add<Shy>().StartRoutine(Second("road"));
        new SceneObject("button", new SceneObject("screen") { RunsWhilePaused = true }.Transform).Add<Shy>().StartRoutine(Second("button"));
        RunFrames(20);
        isPaused = true;
        new Node("a") { With<BoxCollider>(), With<Diary>(d => d.Name = "a") }.Build();
        new Node("b") { With<BoxCollider>() }.Build();
        RunFrames(100);
        Wrote("a created", "a on", "a started");
        isPaused = false;
        RunFrames(1);
        Wrote("a met b", "a frame");
        RunFrames(100);
        Assert.Equal([("button", 60), ("road", 160)], done);
    }

    [Fact]
    public void Child_transform_is_combined_with_the_transform_of_its_parent()
    {
        var parent = new SceneObject("parent").Transform;
        (parent.Position, parent.Angle, parent.LocalScale) = (new(1, 2, 0), 90, new(2));
        var child = new SceneObject("child", parent).Transform;
        child.LocalPosition = new(1, 0, 0);
        Assert.True(Vector3.Distance(child.Position, new(1, 4, 0)) < 1e-5f);
        child.SetParent(null);
        Assert.True(Vector3.Distance(child.Position, new(1, 4, 0)) < 1e-5f);
        Assert.Equal(90, child.Angle, 0.01f);
        Assert.Equal(2, child.LocalScale.X, 0.001f);
        child.Up = new(1, 0, 0);
        Assert.Equal(270, child.Angle, 0.01f);
    }
}
