namespace Engine;

/// <summary>
/// Contains all objects of the game, and updates them 60 times per second. There is only one world in a process, and
/// <see cref="Reset"/> starts a new one.
/// </summary>
public static class World
{
    // The components that need a callback, in the order in which they are called.
    static readonly List<Component> waitingForStart = [];
    static readonly List<Component> withOnFrame = [];
    static readonly List<Component> withOnLateFrame = [];

    /// <summary>All components whose <c>OnCreate</c> was called and that are still in the scene.</summary>
    static readonly List<Component> components = [];

    /// <summary>Objects and components that leave the scene at the end of the frame.</summary>
    static readonly List<Entity> destroyed = [];

    static bool wasPaused;

    internal static readonly List<SceneObject> Roots = [];

    /// <summary>The objects without a parent.</summary>
    public static IReadOnlyList<SceneObject> Objects => Roots;

    /// <summary>
    /// Returns true while the world is paused. Set by the game. A pause stops frame callbacks, collisions, routines,
    /// animations and looping sounds, except for objects and components with <c>RunsWhilePaused</c>.
    /// </summary>
    public static Func<bool>? PauseCondition;

    public static bool IsPaused => PauseCondition?.Invoke() == true;

    /// <summary>True while the game's window is minimized or another window has the focus.</summary>
    public static bool IsAppPaused { get; private set; }

    /// <summary>
    /// Set by the game to request a restart. The program's main loop then quits this world and starts a new one.
    /// </summary>
    public static bool IsRestartRequested;

    /// <summary>
    /// Empties the scene, the queues and the caches of the whole engine, and sets the seed for <see cref="Rng"/>.
    /// </summary>
    public static void Reset(int seed = 1)
    {
        PauseCondition = null;
        wasPaused = false;
        foreach (var root in Roots.ToArray()) Destroy(root);
        RemoveDestroyed();
        foreach (var list in new[] { waitingForStart, withOnFrame, withOnLateFrame, components }) list.Clear();
        Roots.Clear();
        IsAppPaused = false;
        IsRestartRequested = false;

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
        Rng.Seed(seed);
    }

    /// <summary>Runs one frame of the game.</summary>
    public static void Step(float seconds = Time.StepLength)
    {
        if (Interlude.IsShown)
        {
            StepInterlude(seconds);
            return;
        }
        Time.Advance(seconds);
        MainLoop.RunPosted();
        Input.Advance();
        Touch.Step();
        StartNewComponents();
        Contacts.Step();
        CallEach(withOnFrame, static component => component.OnFrame());
        Routine.StepAll();
        Animator.StepAll();
        CallEach(withOnLateFrame, static component => component.OnLateFrame());
        RemoveDestroyed();
        Routine.EndFrame();
        RemoveDestroyed();
        if (wasPaused != IsPaused) NotifyWorldPause();
    }

    /// <summary>Runs one frame while an interlude has taken over the game.</summary>
    static void StepInterlude(float seconds)
    {
        Time.Advance(seconds, isInterlude: true);
        Input.Advance();
        Touch.Step();
        StartNewComponents(filter: Interlude.Includes);
        CallEach(withOnFrame, static component =>
        {
            if (Interlude.Includes(component)) component.OnFrame();
        });
        RemoveDestroyed();
    }

    /// <summary>
    /// Returns an active object by its name, anywhere in the scene, or null. With a path such as "parent/child",
    /// <c>parent</c> can be anywhere.
    /// </summary>
    public static SceneObject? Find(string path)
    {
        int slash = path.IndexOf('/');
        string name = slash < 0 ? path : path[..slash];
        foreach (var root in Roots)
        {
            if (FindActive(root, name) is { } found) return slash < 0 ? found : found.Find(path[(slash + 1)..]);
        }
        return null;
    }

    /// <summary>Like <see cref="Find"/>, but throws an exception if there is no such object.</summary>
    public static SceneObject GetChild(string path) =>
        Find(path) ?? throw new InvalidOperationException($"The scene has no {path}.");

    /// <summary>
    /// Returns a component of the object that <see cref="Find"/> returns. Throws an exception if there is none.
    /// </summary>
    public static T Get<T>(string path) where T : class =>
        GetChild(path).Get<T>() ?? throw new InvalidOperationException($"The scene has no {typeof(T).Name} at {path}.");

    /// <summary>Returns the active objects with a tag, parents before their children.</summary>
    public static IEnumerable<SceneObject> FindTagged(string tag) =>
        Roots.ToArray().SelectMany(root => ActiveObjectsIn(root)).Where(found => found.Tag == tag);

    static SceneObject? FindActive(SceneObject root, string name)
    {
        if (!root.IsActive) return null;
        if (root.Name == name) return root;
        for (int i = 0; i < root.Transform.Count; i++)
        {
            if (FindActive(root.Transform[i].Object, name) is { } found) return found;
        }
        return null;
    }

    static IEnumerable<SceneObject> ActiveObjectsIn(SceneObject root)
    {
        if (!root.IsActive) yield break;
        yield return root;
        foreach (var child in root.Transform.Children.ToArray())
        {
            foreach (var found in ActiveObjectsIn(child.Object)) yield return found;
        }
    }

    /// <summary>
    /// Builds a new object from the template of <paramref name="original"/>. Changes that were made to
    /// <paramref name="original"/> are not copied.
    /// </summary>
    public static SceneObject Clone(SceneObject original,
        Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
    {
        var template = original.TemplateNode
            ?? throw new InvalidOperationException($"{original.Name} was not built from a template.");
        return template.Build(position, rotation, parent);
    }

    /// <summary>Clones the object that the component is on, and returns the same component of the new object.</summary>
    public static T Clone<T>(T original,
        Vector3? position = null, Quaternion? rotation = null, Transform? parent = null) where T : Component =>
        Clone(original.Object, position, rotation, parent).Get<T>()!;

    /// <summary>
    /// Destroys an object with all its children, or a single component. <c>Exists</c> returns false from now on; the
    /// entity leaves the scene at the end of the frame.
    /// </summary>
    public static void Destroy(Entity? entity)
    {
        if (!entity.Exists()) return;
        switch (entity)
        {
            case Component component:
                component.IsDestroyed = true;
                component.Deactivate();
                break;
            case SceneObject sceneObject:
                MarkDestroyed(sceneObject);
                sceneObject.UpdateActive();
                break;
            case Transform transform:
                Destroy(transform.Object);
                return;
        }
        destroyed.Add(entity);
    }

    static void MarkDestroyed(SceneObject sceneObject)
    {
        sceneObject.IsDestroyed = true;
        sceneObject.Transform.IsDestroyed = true;
        foreach (var component in sceneObject.ComponentList) component.IsDestroyed = true;
        foreach (var child in sceneObject.Transform.Children) MarkDestroyed(child.Object);
    }

    /// <summary>
    /// Call this when the player leaves the game's window, and when they come back to it. Notifies all active
    /// components.
    /// </summary>
    public static void SetAppPaused(bool isPaused)
    {
        IsAppPaused = isPaused;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsOn) continue;
            try { component.OnAppPause(isPaused); }
            catch (Exception exception) { Log.ErrorOnce(component, exception); }
        }
    }

    /// <summary>Notifies all running components that the game is about to end.</summary>
    public static void Quit()
    {
        for (int i = 0, count = components.Count; i < count; i++)
        {
            if (components[i].IsOnAndStarted) components[i].CallSafely(static component => component.OnAppQuit());
        }
    }

    internal static void Register(Component component)
    {
        var callbacks = component.Callbacks;
        components.Add(component);
        if (callbacks.HasOnStart) waitingForStart.Add(component);
        if (callbacks.HasOnFrame) withOnFrame.Insert(callbacks.IsRootComponent ? 0 : withOnFrame.Count, component);
        if (callbacks.HasOnLateFrame) withOnLateFrame.Add(component);
    }

    internal static void StopRoutines(SceneObject host)
    {
        // Stopping a routine also removes the ones that wait for it from the list.
        while (host.Routines is [.., var last]) last.Stop();
    }

    static void NotifyWorldPause()
    {
        wasPaused = IsPaused;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].IsOn) continue;
            components[i].CallSafely(static component => component.OnWorldPause(component.IsPaused));
        }
    }

    /// <summary>
    /// Calls <c>OnStart</c> for all waiting components that are on and that <paramref name="filter"/> accepts. The
    /// others continue to wait.
    /// </summary>
    static void StartNewComponents(Predicate<Component>? filter = null)
    {
        int keptCount = 0;
        for (int i = 0; i < waitingForStart.Count; i++)
        {
            var component = waitingForStart[i];
            if (component.IsOn && (filter is null || filter(component)))
            {
                component.IsStarted = true;
                component.CallSafely(static component => component.OnStart());
            }
            else if (component.Exists())
            {
                waitingForStart[keptCount] = component;
                keptCount++;
            }
        }
        waitingForStart.RemoveRange(keptCount, waitingForStart.Count - keptCount);
    }

    static void CallEach(List<Component> list, Action<Component> callback)
    {
        // Components that are added during this frame get their first call in the next one.
        for (int i = 0, count = list.Count; i < count; i++)
        {
            var component = list[i];
            if (!component.IsOnAndStarted || component.IsPaused) continue;
            try { callback(component); }
            catch (Exception exception) { Log.ErrorOnce(component, exception); }
        }
    }

    static void RemoveDestroyed()
    {
        if (destroyed.Count == 0) return;
        // The list can grow during the loop, since `OnDestroy` may destroy other objects.
        for (int i = 0; i < destroyed.Count; i++)
        {
            if (destroyed[i] is Component component)
            {
                component.Object.ComponentList.Remove(component);
                component.FinishDestroy();
            }
            else if (destroyed[i] is SceneObject sceneObject)
            {
                FinishDestroy(sceneObject);
                if (sceneObject.Transform.Parent is null) Roots.Remove(sceneObject);
                else sceneObject.Transform.AttachTo(null);
            }
        }
        destroyed.Clear();
        foreach (var list in new[] { components, withOnFrame, withOnLateFrame })
        {
            list.RemoveAll(static component => component.IsDestroyed);
        }
    }

    static void FinishDestroy(SceneObject sceneObject)
    {
        foreach (var component in sceneObject.ComponentList) component.FinishDestroy();
        foreach (var child in sceneObject.Transform.Children) FinishDestroy(child.Object);
    }
}
