namespace Engine;

/// The scene and its sixty steps a second. One game runs in one process, so there is one world; `Reset` begins a new one.
public static class World
{
    static readonly List<Component> starting = [], framed = [], lateFramed = [];
    static readonly List<Entity> doomed = [];
    static readonly List<Component> created = [];

    internal static readonly List<SceneObject> Roots = [];

    public static IReadOnlyList<SceneObject> Objects => Roots;

    /// Asked whether the world has to hold still. Whatever does not play on then has no frame calls, contacts, routines, animations or
    /// looping sounds, and goes on afterwards from where it was.
    public static Func<bool>? HeldWhile;
    static bool wasHeld;

    public static bool IsHeld => HeldWhile?.Invoke() == true;

    /// The window is minimised, or another one is in front.
    public static bool IsAway { get; private set; }

    /// The game wants to begin anew. Whoever steps this world quits it then, and starts another.
    public static bool IsOver;

    /// Empties the scene, with everything that was drawn, heard or asked for, and seeds chance.
    public static void Reset(int seed = 1)
    {
        (HeldWhile, wasHeld) = (null, false);
        foreach (var root in Roots.ToArray()) Destroy(root);
        Bury();
        foreach (var list in new[] { starting, framed, lateFramed, created }) list.Clear();
        Roots.Clear();
        IsAway = IsOver = false;
        Routine.Reset();
        Contacts.Reset();
        Time.Reset();
        Input.Reset();
        Touch.Reset();
        MainLoop.Reset();
        Audio.Reset();
        Renderer.Reset();
        Sprites.Reset();
        Animator.All.Clear();
        Chance.Seed(seed);
    }

    public static void Step(float seconds = Time.StepLength)
    {
        if (Interlude.IsShown)
        {
            StepInterlude(seconds);
            return;
        }
        Time.Advance(seconds);
        MainLoop.Deliver();
        Input.Advance();
        Touch.Step();
        Start();
        Contacts.Step();
        Run(framed, static part => part.OnFrame());
        Routine.StepAll();
        Animator.StepAll();
        Run(lateFramed, static part => part.OnLateFrame());
        Bury();
        Routine.EndFrame();
        if (doomed.Count > 0) Bury();
        if (wasHeld != IsHeld) TellOfHold();
    }

    static void TellOfHold()
    {
        wasHeld = IsHeld;
        for (int i = 0; i < created.Count; i++)
            if (created[i].IsOn) created[i].Guard(static part => part.OnHold(part.IsHeld));
    }

    static void StepInterlude(float seconds)
    {
        Time.Advance(seconds, isHeld: true);
        Input.Advance();
        Touch.Step();
        Start(only: Interlude.Includes);
        Run(framed, static part =>
        {
            if (Interlude.Includes(part)) part.OnFrame();
        });
        Bury();
    }

    /// An object of that name that is active, wherever it is, or a path from such an object.
    public static SceneObject? Find(string path)
    {
        int slash = path.IndexOf('/');
        string name = slash < 0 ? path : path[..slash];
        foreach (var root in Roots)
            if (FindBelow(root, name) is { } found)
                return slash < 0 ? found : found.Find(path[(slash + 1)..]);
        return null;
    }

    /// The same for what has to be there, and a component of it.
    public static SceneObject Child(string path) => Find(path) ?? throw new InvalidOperationException($"The scene has no {path}.");
    public static T Part<T>(string path) where T : class =>
        Child(path).Get<T>() ?? throw new InvalidOperationException($"The scene has no {typeof(T).Name} at {path}.");

    static SceneObject? FindBelow(SceneObject at, string name)
    {
        if (!at.IsActive) return null;
        if (at.Name == name) return at;
        for (int i = 0; i < at.Transform.Count; i++)
            if (FindBelow(at.Transform[i].Object, name) is { } found) return found;
        return null;
    }

    /// The active objects that carry a tag, in the order they were made.
    public static IEnumerable<SceneObject> FindTagged(string tag) =>
        Roots.ToArray().SelectMany(root => Below(root)).Where(found => found.Tag == tag);

    static IEnumerable<SceneObject> Below(SceneObject at)
    {
        if (!at.IsActive) yield break;
        yield return at;
        foreach (var child in at.Transform.Children.ToArray())
            foreach (var found in Below(child.Object)) yield return found;
    }

    /// A new object like this one, built from the same template.
    public static SceneObject Clone(SceneObject original, Vector3? position = null,
        Quaternion? rotation = null, Transform? parent = null) =>
        (original.Source ?? throw new InvalidOperationException($"{original.Name} was not built from a template.")).Build(
            position, rotation, parent);

    /// A new object like the one this component is on; returns the component in its place.
    public static T Clone<T>(T original, Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
        where T : Component =>
        Clone(original.Object, position, rotation, parent).Get<T>()!;

    /// From now on it counts as none and does nothing. It leaves the scene at the end of the frame.
    public static void Destroy(Entity? entity)
    {
        if (!entity.Exists()) return;
        switch (entity)
        {
            case Component part:
                part.IsDestroyed = true;
                part.SwitchOff();
                break;
            case SceneObject thing:
                Doom(thing);
                thing.Refresh();
                break;
            case Transform place:
                Destroy(place.Object);
                return;
        }
        doomed.Add(entity);
    }

    static void Doom(SceneObject thing)
    {
        thing.IsDestroyed = thing.Transform.IsDestroyed = true;
        foreach (var part in thing.Parts) part.IsDestroyed = true;
        foreach (var child in thing.Transform.Children) Doom(child.Object);
    }

    /// Tells everybody that the player has turned away from the window, or is back.
    public static void Pause(bool paused)
    {
        IsAway = paused;
        for (int i = 0; i < created.Count; i++)
            if (created[i].IsOn)
                try { created[i].OnAppPause(paused); }
                catch (Exception fault) { Log.Fault(created[i], fault); }
    }

    public static void Quit()
    {
        for (int i = 0, count = created.Count; i < count; i++)
            if (created[i] is { IsOn: true } part && (part.IsStarted || !part.Kind.Starts)) part.Guard(static part => part.OnAppQuit());
    }

    internal static void Register(Component part)
    {
        created.Add(part);
        if (part.Kind.Starts) starting.Add(part);
        if (part.Kind.Frames) framed.Insert(part.Kind.GoesFirst ? 0 : framed.Count, part);
        if (part.Kind.LateFrames) lateFramed.Add(part);
    }

    internal static void StopRoutines(SceneObject host)
    {
        // One may take others with it that wait for it.
        while (host.Routines is [.., var last]) last.Stop();
    }

    static void Start(Predicate<Component>? only = null)
    {
        int waiting = 0;
        for (int i = 0; i < starting.Count; i++)
        {
            var part = starting[i];
            if (part.IsOn && only?.Invoke(part) != false) { part.IsStarted = true; part.Guard(static part => part.OnStart()); }
            else if (part.Exists()) starting[waiting++] = part;
        }
        starting.RemoveRange(waiting, starting.Count - waiting);
    }

    static void Run(List<Component> parts, Action<Component> call)
    {
        // Those that join in this frame begin with the next one.
        for (int i = 0, count = parts.Count; i < count; i++)
        {
            var part = parts[i];
            if (!part.IsOn || part.Kind.Starts && !part.IsStarted || part.IsHeld) continue;
            try { call(part); }
            catch (Exception fault) { Log.Fault(part, fault); }
        }
    }

    static void Bury()
    {
        if (doomed.Count == 0) return;
        for (int i = 0; i < doomed.Count; i++)
        {
            if (doomed[i] is Component part)
            {
                part.Object.Parts.Remove(part);
                part.Buried();
            }
            else if (doomed[i] is SceneObject thing)
            {
                Bury(thing);
                if (thing.Transform.Parent is null) Roots.Remove(thing);
                else thing.Transform.Adopt(null);
            }
        }
        doomed.Clear();
        foreach (var list in new[] { created, framed, lateFramed }) list.RemoveAll(static part => part.IsDestroyed);
    }

    static void Bury(SceneObject thing)
    {
        foreach (var part in thing.Parts) part.Buried();
        foreach (var child in thing.Transform.Children) Bury(child.Object);
    }
}
