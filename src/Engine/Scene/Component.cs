using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A part of a scene object's behavior or appearance. Override only the callbacks you need: a component type without
/// <see cref="OnFrame"/> costs nothing per frame.
/// </summary>
public abstract class Component : Entity
{
    bool enabled = true;
    bool isCreated;                         // `OnCreate` was called

    /// <summary>True once <see cref="OnStart"/> was called.</summary>
    internal bool IsStarted;
    internal readonly ComponentCallbacks Callbacks;

    protected Component() => Callbacks = ComponentCallbacks.GetFor(GetType());

    public SceneObject Object { get; private set; } = null!;
    public Transform Transform => Object.Transform;

    /// <summary>True if the component is enabled and its object is active in the scene.</summary>
    public bool IsOn { get; private set; }

    /// <summary>True if the component is on and its <see cref="OnStart"/>, if it has one, was called.</summary>
    public bool IsOnAndStarted => IsOn && (IsStarted || !Callbacks.HasOnStart);

    /// <summary>
    /// True if the component and its routines keep running while the world is paused. By default the object decides.
    /// </summary>
    protected virtual bool RunsWhilePaused => Object.RunsWhilePaused;

    /// <summary>True if the world is paused and this component has to wait.</summary>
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

    /// <summary>
    /// Called once, when the object is created or, if it is inactive then, when it first becomes active.
    /// </summary>
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }

    /// <summary>
    /// Called once, before the component's first frame. By then, the code that has created the object has also set its
    /// properties.
    /// </summary>
    protected internal virtual void OnStart() { }
    protected internal virtual void OnFrame() { }

    /// <summary>Called every frame after the animations were updated.</summary>
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnEnter(Collider other) { }
    protected internal virtual void OnStay(Collider other) { }
    protected internal virtual void OnExit(Collider other) { }

    /// <summary>Called when an animation of this object reaches one of its events.</summary>
    protected internal virtual void OnClipEvent(string call, int value) { }

    /// <summary>
    /// Called when the world was paused or resumed. <paramref name="isPaused"/> is always false for a component that
    /// runs while the world is paused.
    /// </summary>
    protected internal virtual void OnWorldPause(bool isPaused) { }

    /// <summary>Called when the player leaves the game's window, and when they come back to it.</summary>
    protected internal virtual void OnAppPause(bool paused) { }
    protected internal virtual void OnAppQuit() { }

    /// <summary>Returns the first component of type <typeparamref name="T"/> on the same object, or null.</summary>
    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>
    /// Returns a component of the child at <paramref name="path"/>. Throws an exception if there is none.
    /// </summary>
    public T Get<T>(string path) where T : class => Object.Get<T>(path);

    /// <summary>Returns the child at <paramref name="path"/>, or null.</summary>
    public SceneObject? Find(string path) => Object.Find(path);

    /// <summary>Returns the child at <paramref name="path"/>. Throws an exception if there is none.</summary>
    public SceneObject GetChild(string path) => Object.GetChild(path);

    /// <summary>Removes this component from its object.</summary>
    public void Remove() => World.Destroy(this);

    /// <summary>
    /// Runs the routine up to its first wait, and continues it in later frames while the object is active.
    /// </summary>
    public Routine StartRoutine(IEnumerator<Wait> body, [CallerArgumentExpression(nameof(body))] string name = "") =>
        Routine.Start(this, body, name);

    /// <summary>
    /// Stops the routines of this component that were started from the method <paramref name="name"/>.
    /// </summary>
    public void StopRoutine(string name)
    {
        if (Object.Routines is not { } routines) return;
        for (int i = routines.Count - 1; i >= 0; i--)
        {
            // Stopping a routine also stops the ones that wait for it, so the list may have become shorter.
            if (i < routines.Count && routines[i].Host == this && routines[i].IsNamed(name)) routines[i].Stop();
        }
    }

    /// <summary>Stops all routines of this component.</summary>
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
            if (Callbacks.IsRootComponent) OnCreate();
            else CallSafely(static component => component.OnCreate());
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

    /// <summary>Adds the component to the engine's list of active components of its type, such as colliders.</summary>
    private protected virtual void RegisterActive() { }
    private protected virtual void UnregisterActive() { }

    /// <summary>Called when the component is removed from the scene.</summary>
    internal void FinishDestroy()
    {
        if (isCreated) CallSafely(static component => component.OnDestroy());
    }

    /// <summary>Calls a callback of this component. An exception is logged and doesn't stop the game.</summary>
    internal void CallSafely(Action<Component> callback)
    {
        try { callback(this); }
        catch (Exception exception) { Log.ErrorOnce(this, exception); }
    }
}
