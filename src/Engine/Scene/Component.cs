using System.Runtime.CompilerServices;

namespace Engine;

/// What an object can do. Override only the calls you need: a kind without a frame call costs nothing per frame.
public abstract class Component : Entity
{
    bool enabled = true, created;
    internal bool IsStarted;
    internal readonly Kind Kind;

    protected Component() => Kind = Kind.Of(GetType());

    public SceneObject Object { get; private set; } = null!;
    public Transform Transform => Object.Transform;

    /// On, with its object active in the scene.
    public bool IsOn { get; private set; }

    /// Goes on, with its routines, while the world is held. Most do as their object does.
    protected virtual bool PlaysOn => Object.PlaysOn;

    /// It has to stand still now.
    public bool IsHeld => World.IsHeld && !PlaysOn;

    /// On, and past its first-frame call if it has one.
    public bool IsUnderWay => IsOn && (IsStarted || !Kind.Starts);

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (value && Object is { IsLive: true, IsActive: true }) SwitchOn();
            else SwitchOff();
        }
    }

    /// Once, inside the call that makes the object, or when it is first active.
    protected internal virtual void OnCreate() { }
    protected internal virtual void OnEnable() { }
    /// Once, before the first frame: whoever made the object has finished setting it up.
    protected internal virtual void OnStart() { }
    protected internal virtual void OnFrame() { }
    /// After the animations of this frame.
    protected internal virtual void OnLateFrame() { }
    protected internal virtual void OnDisable() { }
    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnEnter(Collider other) { }
    protected internal virtual void OnStay(Collider other) { }
    protected internal virtual void OnExit(Collider other) { }

    /// An animation on this object has reached a moment that means something.
    protected internal virtual void OnClipEvent(string call, int value) { }

    /// The world has begun to hold still, or goes on.
    protected internal virtual void OnHold(bool isHeld) { }

    /// The player has turned away from the window, or is back.
    protected internal virtual void OnAppPause(bool paused) { }
    protected internal virtual void OnAppQuit() { }

    public T? Get<T>() where T : class => Object.Get<T>();
    public SceneObject? Find(string path) => Object.Find(path);
    public SceneObject Child(string path) => Object.Child(path);
    public T Part<T>(string path) where T : class => Object.Part<T>(path);

    /// Takes this component off its object.
    public void Remove() => World.Destroy(this);

    /// Runs the routine up to its first wait, then goes on with it frame by frame while the object is active.
    public Routine StartRoutine(IEnumerator<Wait> body, [CallerArgumentExpression(nameof(body))] string name = "") =>
        Routine.Start(this, body, name);

    /// Stops every routine of this component that was started from a method of that name.
    public void StopRoutine(string name)
    {
        if (Object.Routines is { } routines)
            for (int i = routines.Count - 1; i >= 0; i--)
                if (i < routines.Count && routines[i].Host == this && routines[i].IsNamed(name)) routines[i].Stop();
    }

    public void StopRoutines()
    {
        if (Object.Routines is { } routines)
            for (int i = routines.Count - 1; i >= 0; i--)
                if (i < routines.Count && routines[i].Host == this) routines[i].Stop();
    }

    internal void Join(SceneObject home) => Object = home;

    internal void SwitchOn()
    {
        if (IsDestroyed) return;
        if (!created)
        {
            created = true;
            World.Register(this);
            Guard(static part => part.OnCreate());
        }
        // The creation call may have switched off the component or its object.
        if (!enabled || IsOn || IsDestroyed || !Object.IsActive) return;
        IsOn = true;
        Joined();
        Guard(static part => part.OnEnable());
    }

    internal void SwitchOff()
    {
        if (!IsOn) return;
        IsOn = false;
        Left();
        Guard(static part => part.OnDisable());
    }

    /// For the engine's own kinds, which keep lists of those that are on.
    private protected virtual void Joined() { }
    private protected virtual void Left() { }

    internal void Buried()
    {
        if (created) Guard(static part => part.OnDestroy());
    }

    /// A component that fails is logged with its name, and the game goes on.
    internal void Guard(Action<Component> call)
    {
        try { call(this); }
        catch (Exception fault) { Log.Fault(this, fault); }
    }
}
