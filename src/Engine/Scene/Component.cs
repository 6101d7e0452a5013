using System.Runtime.CompilerServices;

namespace Engine;

/// A part of a scene object's behaviour or appearance. Override only the callbacks you need:
/// a component type without `OnFrame` costs nothing per frame.
public abstract class Component : Entity
{
    bool enabled = true;
    bool isCreated;                         // `OnCreate` was called

    /// True once `OnStart` was called.
    internal bool IsStarted;
    internal readonly ComponentCallbacks Callbacks;

    protected Component() => Callbacks = ComponentCallbacks.GetFor(GetType());

    public SceneObject Object { get; private set; } = null!;
    public Transform Transform => Object.Transform;

    /// True if the component is enabled and its object is active in the scene.
    public bool IsOn { get; private set; }

    /// True if the component is on and its `OnStart`, if it has one, was called.
    public bool IsOnAndStarted => IsOn && (IsStarted || !Callbacks.HasOnStart);

    /// True if the component and its routines keep running while the world is paused. By default the object decides.
    protected virtual bool RunsWhilePaused => Object.RunsWhilePaused;

    /// True if the world is paused and this component has to wait.
    public bool IsPaused => World.IsPaused && !RunsWhilePaused;

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (value && Object is { IsInScene: true, IsActive: true }) Activate();
            else Deactivate();
        }
    }

    /// Called once, when the object is created or, if it is inactive then, when it first becomes active.
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }

    /// Called once, before the component's first frame. By then, the code that built the object has set it up.
    protected internal virtual void OnStart() { }
    protected internal virtual void OnFrame() { }

    /// Called every frame after the animations were updated.
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnEnter(Collider other) { }
    protected internal virtual void OnStay(Collider other) { }
    protected internal virtual void OnExit(Collider other) { }

    /// Called when an animation of this object reaches one of its events.
    protected internal virtual void OnClipEvent(string call, int value) { }

    /// Called when the world was paused or resumed. `isPaused` is always false for a component that runs while the
    /// world is paused.
    protected internal virtual void OnWorldPause(bool isPaused) { }

    /// Called when the player leaves the game's window, and when they come back to it.
    protected internal virtual void OnAppPause(bool paused) { }
    protected internal virtual void OnAppQuit() { }

    /// Returns the first component of that type on the same object, or null.
    public T? Get<T>() where T : class => Object.Get<T>();

    /// Returns a component of the child at `path`. Throws an exception if there is none.
    public T Get<T>(string path) where T : class => Object.Get<T>(path);

    /// Returns the child at `path`, or null.
    public SceneObject? Find(string path) => Object.Find(path);

    /// Returns the child at `path`. Throws an exception if there is none.
    public SceneObject GetChild(string path) => Object.GetChild(path);

    /// Removes this component from its object.
    public void Remove() => World.Destroy(this);

    /// Runs the routine up to its first wait, and continues it in later frames while the object is active.
    public Routine StartRoutine(IEnumerator<Wait> body, [CallerArgumentExpression(nameof(body))] string name = "") =>
        Routine.Start(this, body, name);

    /// Stops the routines of this component that were started from the method `name`.
    public void StopRoutine(string name)
    {
        if (Object.Routines is not { } routines) return;
        for (int i = routines.Count - 1; i >= 0; i--)
        {
            // Stopping a routine also stops the ones that wait for it, so the list may have become shorter.
            if (i < routines.Count && routines[i].Host == this && routines[i].IsNamed(name)) routines[i].Stop();
        }
    }

    /// Stops all routines of this component.
    public void StopRoutines()
    {
        if (Object.Routines is not { } routines) return;
        for (int i = routines.Count - 1; i >= 0; i--)
        {
            if (i < routines.Count && routines[i].Host == this) routines[i].Stop();
        }
    }

    internal void AttachTo(SceneObject owner) => Object = owner;

    internal void Activate()
    {
        if (IsDestroyed) return;
        if (!isCreated)
        {
            isCreated = true;
            World.Register(this);
            CallSafely(static component => component.OnCreate());
        }
        // `OnCreate` may have disabled the component or deactivated its object.
        if (!enabled || IsOn || IsDestroyed || !Object.IsActive) return;
        IsOn = true;
        RegisterActive();
        CallSafely(static component => component.OnEnable());
    }

    internal void Deactivate()
    {
        if (!IsOn) return;
        IsOn = false;
        UnregisterActive();
        CallSafely(static component => component.OnDisable());
    }

    /// Adds the component to the engine's list of active components of its type, such as colliders.
    private protected virtual void RegisterActive() { }
    private protected virtual void UnregisterActive() { }

    /// Called when the component is removed from the scene.
    internal void FinishDestroy()
    {
        if (isCreated) CallSafely(static component => component.OnDestroy());
    }

    /// Calls a callback of this component. An exception is logged and doesn't stop the game.
    internal void CallSafely(Action<Component> callback)
    {
        try { callback(this); }
        catch (Exception exception) { Log.Failure(this, exception); }
    }
}
