using Tests.Bot;
using Tormalyn;

namespace Tests.Routes;

/// <summary>
/// Follows a route through the screens of the game. A route is a text with steps that are separated by spaces:
/// <list type="bullet">
/// <item><c>buttonGear</c> or <c>Main/Close</c> waits until a button with this name, or with this parent and name,
/// can be tapped, and taps it.</item>
/// <item><c>[GearShop]</c> waits until this popup or panel is in front.</item>
/// <item><c>fight</c>, <c>idle</c> and <c>tap</c> decide what the player does while the next step waits: fight, do
/// nothing, or tap the middle of the screen.</item>
/// <item><c>fightHealed</c> is like <c>fight</c>, but the hero can't be defeated.</item>
/// <item><c>defeat</c> kills the hero.</item>
/// <item><c>attack</c>, <c>block</c> and <c>charge</c> are the moves of the tutorial.</item>
/// <item><c>shop</c> and <c>fountain</c> tap these objects in the resting place of a dungeon.</item>
/// </list>
/// </summary>
sealed class RouteWalker
{
    const int framesPerSecond = 60;
    const int timeoutFrames = 20 * framesPerSecond;
    const int fightTimeoutFrames = 600 * framesPerSecond;

    /// <summary>
    /// Lets the player fight or tap while the next step of the route has to wait. Called in each of these frames.
    /// </summary>
    Action? eachFrame;

    /// <summary>The number of frames for which the current step of the route has been waiting.</summary>
    int waitedFrames;

    /// <summary>
    /// The steps that had to wait for a screen or a button, and for how many frames. Doesn't include steps that begin
    /// during a run, because the length of a fight is random.
    /// </summary>
    public List<(string Step, int Frames)> Waits { get; } = [];

    /// <summary>The name of the popup in front or, without a popup, of the panel.</summary>
    static string FrontScreen => ScreenState.FindOpenPopup()?.Name["popup".Length..] ?? Game.UI.curPanel.ToString();

    static IEnumerable<SceneObject> Buttons
    {
        get
        {
            var screen = ScreenState.FindOpenPopup() ?? World.GetChild("UI Root");
            return screen.All<ButtonOvi>().Select(button => button.Object);
        }
    }

    /// <summary>Returns the names of all screens that a route visits.</summary>
    public static IEnumerable<string> GetScreens(string route) =>
        GetSteps(route).Where(step => step[0] == '[').Select(step => step[1..^1]);

    public void Follow(string route)
    {
        foreach (string step in GetSteps(route)) Execute(step);
    }

    /// <summary>
    /// Returns to the title screen with the back buttons of the panels. Fails if a popup is still open, since a route
    /// has to close all popups that it opens.
    /// </summary>
    public void ReturnToTitle()
    {
        WaitFor("\"close all popups\"", static () => ScreenState.FindOpenPopup() is null);
        for (int panel = 0; panel < 3 && FrontScreen != "MainMenu"; panel++) Execute("buttonBack");
        Execute("[MainMenu]");
    }

    static string[] GetSteps(string route) => route.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    void Execute(string step)
    {
        switch (step)
        {
            case ['[', .. var screen, ']']:
                WaitFor(step, () => FrontScreen == screen);
                return;
            case "fight":
                eachFrame = new Player(Skill.Careful, seed: 1).Play;
                return;
            case "fightHealed":
                eachFrame = new Player(Skill.Careful, seed: 1).Play;
                eachFrame += TestHelper.HealHero;
                return;
            case "idle":
                eachFrame = new Player(Skill.Asleep, seed: 1).Play;
                return;
            case "tap":
                eachFrame = TapOncePerSecond;
                return;
            case "defeat":
                Game.PlayerM.TakeDamage(new DamageDef(null, 100_000, DamageType.Magic));
                break;
            case "attack":
                Press(OnScreen(0.8f, 0.3f), delaySeconds: 3);
                break;
            case "block":
                Press(OnScreen(0.2f, 0.3f), delaySeconds: 3);
                break;
            case "charge":
                Press(OnScreen(0.8f, 0.3f), delaySeconds: 3, holdFrames: 3 * framesPerSecond);
                break;
            case "shop":
                Press(FindInWorld<DungeonShopTrigger>());
                break;
            case "fountain":
                Press(FindInWorld<FountainAccess>());
                break;
            default:
                WaitFor(step, () => FindButton(step) is not null);

                // Wait until the screen has stopped moving.
                TestBase.RunFrames(framesPerSecond);
                Finger.Tap(FindButton(step) ?? throw CreateError(step));
                break;
        }
        TestBase.RunFrames(framesPerSecond / 3);
    }

    void WaitFor(string step, Func<bool> condition)
    {
        bool isInRun = FrontScreen == nameof(UIManager.Panels.HUD);
        int timeout = eachFrame is null ? timeoutFrames : fightTimeoutFrames;
        for (waitedFrames = 0; !condition(); waitedFrames++)
        {
            if (waitedFrames > timeout) throw CreateError(step);
            eachFrame?.Invoke();
            World.Step();
        }
        eachFrame = null;
        if (!isInRun) Waits.Add((step, waitedFrames));
        Input.Release(Key.D);
    }

    void TapOncePerSecond()
    {
        if (waitedFrames % framesPerSecond == 0) Finger.TapAt(Finger.ScreenCenter);
    }

    static InvalidOperationException CreateError(string step)
    {
        string buttons = string.Join(", ", Buttons.Where(CanTap).Select(button => button.Name).Distinct());
        string? text = ScreenState.FindOpenPopup()?.GetBelow<Label>()?.Text;
        return new($"The step {step} isn't possible on the screen [{FrontScreen}] {text}. Its buttons are {buttons}.");
    }

    /// <summary>Returns a button that can be tapped, by "name" or "parent/name".</summary>
    static SceneObject? FindButton(string path) =>
        Buttons.FirstOrDefault(button => HasPath(button, path) && CanTap(button));

    static bool HasPath(SceneObject sceneObject, string path)
    {
        // Compare the end first, since that needs no new string.
        if (!path.EndsWith(sceneObject.Name)) return false;
        return path == sceneObject.Name || path == $"{sceneObject.Transform.Parent?.Object.Name}/{sceneObject.Name}";
    }

    static bool CanTap(SceneObject sceneObject)
    {
        var position = Finger.On(sceneObject);
        var screenSize = new Vector2(Camera.ScreenWidth, Camera.ScreenHeight);
        bool isOnScreen = position == Vector2.Clamp(position, Vector2.Zero, screenSize);
        return isOnScreen && Touch.At(position) == sceneObject;
    }

    /// <summary>Converts fractions of the screen to pixels.</summary>
    static Vector2 OnScreen(float x, float y) => new(x * Camera.ScreenWidth, y * Camera.ScreenHeight);

    /// <summary>Returns the position on the screen of the first object with this component.</summary>
    static Vector2 FindInWorld<T>() where T : Component
    {
        var component = World.Objects.SelectMany(root => root.All<T>()).First();
        return Camera.Main!.WorldToScreen(component.Get<Collider>()!.Bounds.Center);
    }

    /// <summary>
    /// Presses a position on the screen after a delay. The delay is needed because nothing on the screen shows when the
    /// game is ready for the press.
    /// </summary>
    static void Press(Vector2 position, int delaySeconds = 1, int holdFrames = 6)
    {
        TestBase.RunFrames(delaySeconds * framesPerSecond);
        Input.MovePointer(position);
        Input.PressPointer();
        TestBase.RunFrames(holdFrames);
        Input.ReleasePointer();
    }
}
