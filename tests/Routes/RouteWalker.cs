using Tests.Bot;
using Tormalyn;

namespace Tests.Routes;

/// <summary>
/// Follows a route word by word, as patiently as a player does.
///
///     buttonGear, Main/Close    taps what has that name, as soon as a finger can reach it
///     [GearShop]                waits until that popup or panel is in front
///     fight, rest, knock        plays, lets himself be beaten, or taps the middle of the screen, until the next word has come
///     win                       plays and is healed meanwhile, where a lost fight would end the route
///     strike, block, charge     the hero's moves
///     stand, fountain           taps these in the dungeon's resting place
/// </summary>
sealed class RouteWalker
{
    const int second = 60, waits = 20 * second, plays = 600 * second;

    Action? meanwhile;
    int frame;

    /// <summary>The popup that lies on top, or else the panel.</summary>
    static string Front => ScreenState.FindOpenPopup()?.Name["popup".Length..] ?? Game.UI.curPanel.ToString();

    public static IEnumerable<string> GetScreens(string route) => Words(route).Where(word => word[0] == '[').Select(word => word[1..^1]);

    static string[] Words(string route) => route.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries);

    public void Follow(string route)
    {
        foreach (string word in Words(route)) Do(word);
    }

    /// <summary>Only the panels' own way back is taken, so a popup that the route has left open is found out.</summary>
    public void ReturnToTitle()
    {
        Until("end of the popups", static () => ScreenState.FindOpenPopup() is null);
        for (int panel = 0; panel < 3 && Front != "MainMenu"; panel++) Do("buttonBack");
        Do("[MainMenu]");
    }

    void Do(string word)
    {
        switch (word)
        {
            case ['[', .. var screen, ']']:
                Until(word, () => Front == screen);
                return;
            case "fight": meanwhile = new Player(Skill.Careful, seed: 1).Play; return;
            case "win": meanwhile = new Player(Skill.Careful, seed: 1).Play + (Action)TestHelper.HealHero; return;
            case "rest": meanwhile = new Player(Skill.Asleep, seed: 1).Play; return;
            case "knock": meanwhile = Knock; return;
            case "strike": Hold(OnScreen(0.8f, 0.3f), after: 3); break;
            case "block": Hold(OnScreen(0.2f, 0.3f), after: 3); break;
            case "charge": Hold(OnScreen(0.8f, 0.3f), after: 3, frames: 3 * second); break;
            case "stand": Hold(InWorld<DungeonShopTrigger>()); break;
            case "fountain": Hold(InWorld<FountainAccess>()); break;
            default:
                Until(word, () => Button(word) is not null);
                // What slides in is given time to arrive.
                TestBase.RunFrames(second);
                Finger.Tap(Button(word) ?? throw Lost(word));
                break;
        }
        TestBase.RunFrames(second / 3);
    }

    void Until(string word, Func<bool> hasCome)
    {
        for (frame = 0; !hasCome(); frame++)
        {
            if (frame > (meanwhile is null ? waits : plays)) throw Lost(word);
            meanwhile?.Invoke();
            World.Step();
        }
        meanwhile = null;
        Input.Release(Key.D);
    }

    void Knock()
    {
        if (frame % second != 0) return;
        Finger.TapAt(Finger.ScreenCenter);
    }

    static InvalidOperationException Lost(string word)
    {
        string keys = string.Join(", ", Buttons.Where(CanTap).Select(thing => thing.Name).Distinct());
        return new($"No {word}. In front is [{Front}] {ScreenState.FindOpenPopup()?.GetBelow<Label>()?.Text}, with {keys}.");
    }

    static bool IsCalled(SceneObject thing, string word) =>
        word.EndsWith(thing.Name) && (word == thing.Name || word == $"{thing.Transform.Parent?.Object.Name}/{thing.Name}");

    static IEnumerable<SceneObject> Buttons =>
        (ScreenState.FindOpenPopup() ?? World.GetChild("UI Root")).All<ButtonOvi>().Select(button => button.Object);

    static SceneObject? Button(string word) => Buttons.FirstOrDefault(thing => IsCalled(thing, word) && CanTap(thing));

    static bool CanTap(SceneObject thing) =>
        Finger.On(thing) is { X: >= 0, Y: >= 0 } at && at.X <= Camera.ScreenWidth && at.Y <= Camera.ScreenHeight && Touch.At(at) == thing;

    static Vector2 OnScreen(float x, float y) => new(x * Camera.ScreenWidth, y * Camera.ScreenHeight);

    static Vector2 InWorld<T>() where T : Component =>
        Camera.Main!.WorldToScreen(World.Objects.SelectMany(root => root.All<T>()).First().Get<Collider>()!.Bounds.Center);

    /// <summary>Nothing shows when such a touch is wanted, so he waits some seconds first.</summary>
    static void Hold(Vector2 at, int after = 1, int frames = 6)
    {
        TestBase.RunFrames(after * second);
        Input.MovePointer(at);
        Input.PressPointer();
        TestBase.RunFrames(frames);
        Input.ReleasePointer();
    }
}
