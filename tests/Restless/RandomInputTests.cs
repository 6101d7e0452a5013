using Tests.Bot;
using Tormalyn;

namespace Tests.Restless;

/// <summary>
/// Somebody who taps whatever a finger can reach, at any moment, on any day. TORMALYN_EVENINGS=500-599 plays other
/// evenings.
/// </summary>
public class RandomInputTests : GameTestBase
{
    const int stepsOfAnEvening = 1500, stepsBetweenWaysHome = 500, mostStepsHome = 400, remembered = 14;

    static readonly string[] waysOut = ["Quit", "Yes", "Okay", "Close", "Back", "Continue", "No", "Pause"];

    readonly Queue<string> diary = [];
    readonly GameInvariants soundness = new();
    Random mood = new();
    int seed;
    bool hasQuit;

    public static TheoryData<int> Seeds
    {
        get
        {
            int[] ends = [.. (Environment.GetEnvironmentVariable("TORMALYN_EVENINGS") ?? "1-24").Split('-').Select(int.Parse)];
            return [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)];
        }
    }

    public override void Dispose()
    {
        Device.Uptime = null;
        base.Dispose();
    }

    static Vector2 Screen => new(Camera.ScreenWidth, Camera.ScreenHeight);
    static bool IsAtTitle => Game.UI.curPanel == UIManager.Panels.MainMenu && ScreenState.FindOpenPopup() is null;

    Vector2 Anywhere => Screen * new Vector2(mood.NextSingle(), mood.NextSingle());

    [Theory, MemberData(nameof(Seeds)), Trait("Speed", "Slow")]
    public void An_evening_ends_well(int evening)
    {
        (seed, mood, ExpectsErrors) = (evening, new(evening), true);
        (Device.Quit, Device.Uptime) = (() => hasQuit = true, () => Now - DayWithoutEvents);
        RandomHeroes.Create(mood);
        Restart(timeAway: TimeSpan.FromDays(3 * 365 * mood.NextDouble()), seed);
        Pass(1);
        for (int step = 1; step <= stepsOfAnEvening; step++)
        {
            Fidget();
            if (hasQuit || World.IsRestartRequested) ComeBack();
            if (step % stepsBetweenWaysHome == 0) FindWayHome();
        }
        ComeBack();
    }

    void Fidget()
    {
        switch (mood.Next(1000))
        {
            case < 2: ComeBack(); break;
            case < 8: LookAway(TimeSpan.FromHours(mood.Next(2) * 30 * mood.NextDouble())); break;
            case < 40: Drag(); break;
            case < 90: PressEscape(); break;
            case < 160: Tap("anywhere", Anywhere); break;
            case < 500 when ScreenState.IsHeroAlive && !Game.Clock.isPaused: Fight(); break;
            default: TapOneOf(Buttons()); break;
        }
        // At leisure, or while the last button still pops.
        Pass(mood.Next(3) == 0 ? mood.Next(1, 8) : mood.Next(14, 40));
    }

    /// <summary>Wherever he is, some taps lead back to the title.</summary>
    void FindWayHome()
    {
        Note("looks for the way home");
        for (int step = 0; !IsAtTitle; step++)
        {
            Expect(step < mostStepsHome, "There is no way on.");
            var buttons = Buttons();
            var promising = buttons.FindAll(button => waysOut.Any(button.Name.Contains));
            // Lessons and archery can't be given up, only played to their end.
            if (Game.UI.curPanel is UIManager.Panels.Instructions or UIManager.Panels.Minigame && ScreenState.FindOpenPopup() is null)
                Tap("anywhere", Anywhere, held: mood.Next(2) * 150);
            else if (mood.Next(4) == 0) PressEscape();
            else TapOneOf(promising.Count > 0 && mood.Next(5) > 0 ? promising : buttons);
            Pass(30);
        }
    }

    /// <summary>What a finger can reach now.</summary>
    List<SceneObject> Buttons()
    {
        var buttons = Game.UI.uiCamera.Object.All<TouchArea>().Select(area => area.Object)
            .Where(thing => thing.Get<ITouchable>() is not null && Finger.On(thing) is var at
                && at == Vector2.Clamp(at, default, Screen) && Touch.At(at) == thing)
            .ToList();
        foreach (var button in buttons) Expect(GameInvariants.IsVisible(button), $"{button.Name} takes taps, but can't be seen.");
        return buttons;
    }

    void TapOneOf(List<SceneObject> buttons)
    {
        if (buttons.Count == 0) Tap("anywhere", Anywhere);
        else if (buttons[mood.Next(buttons.Count)] is var button) Tap(button.Name, Finger.On(button));
    }

    void Tap(string what, Vector2 at, int held = 0)
    {
        Note($"taps {what}");
        Input.MovePointer(at);
        Input.PressPointer();
        Pass(held + mood.Next(3));
        Input.ReleasePointer();
    }

    void Drag()
    {
        Note("drags");
        Finger.Drag(Anywhere, (Anywhere - Screen / 2) / 2, mood.Next(2, 12));
    }

    void PressEscape()
    {
        Note("presses Escape");
        Input.Press(Key.Escape);
        Input.Release(Key.Escape);
    }

    void Fight()
    {
        var skill = Skill.All[mood.Next(Skill.All.Length)];
        Note($"fights as one who is {skill}");
        var player = new Player(skill, mood.Next());
        for (int frames = mood.Next(30, 600); frames > 0 && ScreenState.IsHeroAlive && !Game.Clock.isPaused; frames--)
        {
            player.Play();
            Pass(1);
        }
        Input.Release(Key.D);
    }

    void LookAway(TimeSpan time)
    {
        Note($"looks away for {time.TotalHours:0.0} hours");
        Input.ReleaseAll();
        World.SetAppPaused(true);
        Now += time;
        World.SetAppPaused(false);
    }

    void ComeBack()
    {
        Note("closes the game and comes back");
        string[]? before = Game.playerActive ? null : RandomHeroes.DescribePossessions();
        Restart(timeAway: TimeSpan.FromHours(mood.Next(2) * 50 * mood.NextDouble()), seed: mood.Next());
        hasQuit = false;
        foreach (var (was, now) in before?.Zip(RandomHeroes.DescribePossessions()) ?? []) Expect(was == now, $"A restart has changed\n{was}\n{now}");
        Pass(1);
    }

    void Pass(int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            Now += TimeSpan.FromSeconds(Time.StepLength);
            World.Step();
            if ((Errors.FirstOrDefault() ?? soundness.FindViolation()) is { } fault) Expect(isSo: false, fault);
        }
    }

    void Note(string deed)
    {
        if (diary.Count == remembered) diary.Dequeue();
        diary.Enqueue($"{Time.FrameCount,7} {Place}: {deed}");
    }

    static string Place => $"{Game.UI.curPanel} {ScreenState.FindOpenPopup()?.Name}".Trim();

    void Expect(bool isSo, string otherwise)
    {
        if (!isSo)
            Assert.Fail(
                $"{otherwise}\nEvening {seed}, {Now:f}, hero {Game.CurPlayerIndex}, frame {Time.FrameCount}, at {Place}, after:\n{string.Join('\n', diary)}");
    }
}
