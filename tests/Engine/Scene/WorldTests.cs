/*
 * Checks the rules that components rely on: the order of callbacks, contacts, routines, animation
 * clips, pausing and transforms. Tests build small scenes from nodes, advance them by an exact
 * number of frames, and read what happened. CallbackRecorder writes the callbacks of all its
 * instances into one static list, which shows their order across objects. The constructor empties
 * that list before each test, and AssertCallbacks empties it after each check, so every check
 * covers only what happened since the previous one.
 */
namespace Tests.Engine;

public class WorldTests : TestBase
{
    /// <summary>Records the callbacks that it gets, such as "hero created".</summary>
    sealed class CallbackRecorder : Component
    {
        public static readonly List<string> Lines = [];
        public string Name = "";

        protected override void OnCreate() => Record("created");
        protected override void OnEnable() => Record("on");
        protected override void OnStart() => Record("started");
        protected override void OnFrame() => Record("frame");
        protected override void OnDisable() => Record("off");
        protected override void OnDestroy() => Record("gone");
        protected override void OnEnter(Collider other) => Record($"met {other.Object.Name}");
        protected override void OnExit(Collider other) => Record($"left {other.Object.Name}");
        protected override void OnClipEvent(string call, int value) => Record($"{call} {value}");

        void Record(string callback) => Lines.Add($"{Name} {callback}");
    }

    /// <summary>Deactivates its object at the first contact or clip event, as pooled objects do.</summary>
    sealed class Deactivator : Component
    {
        protected override void OnEnter(Collider other) => Object.SetActive(false);
        protected override void OnClipEvent(string call, int value) => Object.SetActive(false);
    }

    /// <summary>
    /// The attribute marks a component whose failure must reach the caller of Add, as the last test
    /// expects.
    /// </summary>
    [RootComponent]
    sealed class FailingRoot : Component
    {
        protected override void OnCreate() => throw new InvalidOperationException();
    }

    public WorldTests() => CallbackRecorder.Lines.Clear();

    /// <summary>
    /// The name is set before OnCreate runs, which is why even the first line can read "a created".
    /// </summary>
    static Node Recorder(string name) => With<CallbackRecorder>(recorder => recorder.Name = name);

    /// <summary>Checks which callbacks were recorded since the last call of this method.</summary>
    static void AssertCallbacks(params string[] expectedLines)
    {
        Assert.Equal(expectedLines, CallbackRecorder.Lines);
        CallbackRecorder.Lines.Clear();
    }

    [Fact]
    public void Components_receive_their_lifecycle_calls_in_order()
    {
        var parent = new Node("parent")
        {
            Recorder("a"),
            new("child") { Recorder("b") },
            new("inactive", active: false) { Recorder("c") },
        }.Build();
        // Each object is created and enabled before its child is. The inactive child gets no
        // callback at all yet.
        AssertCallbacks("a created", "a on", "b created", "b on");
        RunFrames(1);
        // All OnStart calls come before the first OnFrame, so a component can rely on the others
        // having started.
        AssertCallbacks("a started", "b started", "a frame", "b frame");

        // The parent is already active, so this call must not record a second "a on".
        parent.SetActive(true);
        parent.GetChild("inactive").SetActive(true);
        AssertCallbacks("c created", "c on");

        parent.Destroy();
        // A destroyed object stops existing for callers at once, although its OnDestroy runs only
        // in the next frame.
        Assert.False(parent.Exists());
        Assert.False(parent.Find("child")?.Get<CallbackRecorder>()?.Exists() ?? false);
        // No frame has run since "c" was activated, so it is switched off without ever having
        // started.
        AssertCallbacks("a off", "b off", "c off");
        RunFrames(1);
        AssertCallbacks("a gone", "b gone", "c gone");
        Assert.Empty(World.Objects);
    }

    [Fact]
    public void Reenabled_collider_reports_its_contacts_again()
    {
        // The wall reaches from -1 to 1, so the sword at 0.5 overlaps it from the beginning.
        var wall = new Node("wall") { With<BoxCollider>(collider => collider.Size = new(2, 2)) }.Build();
        var sword = new Node("sword")
        {
            With<CircleCollider>(collider => collider.Radius = 0.2f),
            Recorder("sword"),
        }.Build(new(0.5f, 0, 0));
        RunFrames(2);
        // Two frames of overlap give a single report, because OnEnter marks the beginning of a
        // contact and does not repeat.
        Assert.Single(CallbackRecorder.Lines, "sword met wall");
        CallbackRecorder.Lines.Clear();

        sword.Get<CircleCollider>()!.Enabled = false;
        RunFrames(2);
        // Disabling the collider ends the contact silently, without a "left wall" line.
        Assert.DoesNotContain(CallbackRecorder.Lines, line => line.Contains("wall"));

        sword.Get<CircleCollider>()!.Enabled = true;
        RunFrames(1);
        // The wall now begins at x = 4, far beyond the sword, so the contact ends with a report
        // this time.
        wall.Transform.Position = new(5, 0, 0);
        RunFrames(1);
        Assert.Equal(["sword met wall", "sword left wall"],
            CallbackRecorder.Lines.Where(line => line.Contains("wall")));
    }

    [Fact]
    public void Routine_starts_immediately_and_ends_when_its_object_is_disabled()
    {
        var log = new List<string>();
        var host = new SceneObject("host").Add<CallbackRecorder>();

        host.StartRoutine(Outer());
        // StartRoutine runs the code up to its first real wait, including the nested routine,
        // before it returns.
        Assert.Equal(["outer", "inner"], log);
        // At 60 frames per second, half a second is 30 frames. Nothing may happen in the first 29.
        RunFrames(29);
        Assert.Equal(2, log.Count);
        RunFrames(1);
        // The outer routine continues in the same frame in which the inner one ends, without
        // losing a frame.
        Assert.Equal(["inner done", "outer continues"], log[2..]);
        RunFrames(1);
        Assert.Equal("next frame", log[^1]);

        // Deactivating the object ends the routine for good. Activating it again does not resume
        // it, even after more than the 10 seconds it was waiting for.
        host.Object.SetActive(false);
        host.Object.SetActive(true);
        RunSeconds(11);
        Assert.Equal("next frame", log[^1]);

        IEnumerator<Wait> Outer()
        {
            log.Add("outer");
            yield return Wait.For(Inner());
            log.Add("outer continues");
            yield return Wait.Frame;
            log.Add("next frame");
            yield return Wait.Seconds(10);
            log.Add("never");
        }

        IEnumerator<Wait> Inner()
        {
            log.Add("inner");
            yield return Wait.Seconds(0.5f);
            log.Add("inner done");
        }
    }

    [Fact]
    public void Stopping_a_routine_also_stops_the_routine_that_waits_for_it()
    {
        bool hasContinued = false;
        var host = new SceneObject("host").Add<CallbackRecorder>();
        // The inner call runs first, so WaitFor receives a routine that is already running.
        var waiting = host.StartRoutine(WaitFor(host.StartRoutine(WaitOneSecond())));
        host.StopRoutine(nameof(WaitOneSecond));
        // The waiting routine ends at once and does not continue as if the other had finished.
        Assert.False(waiting.IsRunning);
        RunSeconds(2);
        Assert.False(hasContinued);

        static IEnumerator<Wait> WaitOneSecond()
        {
            yield return Wait.Seconds(1);
        }

        IEnumerator<Wait> WaitFor(Routine other)
        {
            yield return other;
            hasContinued = true;
        }
    }

    [Fact]
    public void Animator_plays_a_triggered_clip_once_and_returns_to_idle()
    {
        var idle = new Clip("Idle", null, 1) { Loops = true };
        var hit = new Clip("Hit", null, 0.5f) { Trigger = "trigHit", Events = [(0.5f, "Strike", 7)] };
        var animator = new Node("body")
        {
            Recorder("body"),
            With<Animator>(animator => animator.Clips = [idle, hit]),
        }.Build().Get<Animator>()!;
        RunFrames(3);
        animator.Trigger("trigHit");
        RunFrames(2);
        // Two frames after the trigger the clip is still playing. After 40 more, about 0.7
        // seconds, it has ended.
        Assert.Equal("Hit", animator.State);
        RunFrames(40);
        Assert.Equal("Idle", animator.State);
        // The event must arrive exactly once, neither lost at the end of the clip nor repeated.
        Assert.Single(CallbackRecorder.Lines, "body Strike 7");
    }

    [Fact]
    public void Contacts_and_clip_events_reach_all_components_even_if_the_first_disables_the_object()
    {
        // The order of the components matters: Deactivator comes first and disables the object,
        // and the recorder behind it must still get the same call.
        new Node("chest") { With<Deactivator>(), With<BoxCollider>(), Recorder("chest") }.Build();
        new Node("hero") { With<BoxCollider>(), Recorder("hero") }.Build();
        var ring = new Clip("Ring", null, 1) { Events = [(0, "Dong", 1)] };
        new Node("bell")
        {
            With<Deactivator>(),
            Recorder("bell"),
            With<Animator>(animator => animator.Clips = [ring]),
        }.Build();
        RunFrames(3);

        // Contacts and clip events have three words, and all other callbacks two.
        Assert.Equal(["chest met hero", "hero met chest", "bell Dong 1"],
            CallbackRecorder.Lines.Where(line => line.Split(' ').Length == 3));
    }

    [Fact]
    public void Pause_stops_the_world_but_not_the_user_interface()
    {
        bool isPaused = false;
        World.PauseCondition = () => isPaused;
        List<(string Name, long Frame)> finished = [];
        // The button has no flag of its own and keeps running only because its parent has one.
        var screen = new SceneObject("screen") { RunsWhilePaused = true };
        new SceneObject("road").Add<Deactivator>().StartRoutine(WaitOneSecond("road"));
        new SceneObject("button", screen.Transform).Add<Deactivator>().StartRoutine(WaitOneSecond("button"));
        RunFrames(20);

        isPaused = true;
        new Node("a") { With<BoxCollider>(), Recorder("a") }.Build();
        new Node("b") { With<BoxCollider>() }.Build();
        RunFrames(100);
        // Objects built during a pause are created, enabled and started, but get no contacts and
        // no frames until it ends.
        AssertCallbacks("a created", "a on", "a started");

        isPaused = false;
        RunFrames(1);
        // In the first frame after the pause, contacts are reported before OnFrame.
        AssertCallbacks("a met b", "a frame");
        RunFrames(100);
        // The button needs 60 frames. The road runs for 20, stands still for 100 and needs 40
        // more, so it ends at 160. The frame counter goes on during a pause.
        Assert.Equal([("button", 60), ("road", 160)], finished);

        IEnumerator<Wait> WaitOneSecond(string name)
        {
            yield return Wait.Seconds(1);
            finished.Add((name, Time.FrameCount));
        }
    }

    [Fact]
    public void Child_transform_is_relative_to_its_parent()
    {
        var parent = new SceneObject("parent").Transform;
        parent.Position = new(1, 2, 0);
        parent.Angle = 90;
        parent.LocalScale = new(2);
        var child = new SceneObject("child", parent).Transform;
        child.LocalPosition = new(1, 0, 0);
        // The offset (1, 0) is scaled to (2, 0), turned by 90 degrees to (0, 2), and added to (1,
        // 2), which gives (1, 4).
        Assert.True(Vector3.Distance(child.Position, new(1, 4, 0)) < 1e-5f);

        // Leaving the parent keeps the place, angle and size in the world, so the local scale
        // takes over the parent's 2.
        child.SetParent(null);
        Assert.True(Vector3.Distance(child.Position, new(1, 4, 0)) < 1e-5f);
        Assert.Equal(90, child.Angle, 0.01f);
        Assert.Equal(2, child.LocalScale.X, 0.001f);
        child.Up = new(1, 0, 0);
        // Angles grow counterclockwise from up, and pointing right gives 270 rather than -90.
        Assert.Equal(270, child.Angle, 0.01f);
    }

    [Fact]
    public void Game_does_not_start_without_its_root_component() =>
        Assert.Throws<InvalidOperationException>(() => new SceneObject("game").Add<FailingRoot>());
}
