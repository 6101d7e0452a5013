namespace Engine;

/// A named thing in the scene: a place, a tag and the components that make it what it is.
public sealed class SceneObject : Entity
{
    internal readonly List<Component> Parts = [];
    internal bool IsLive;                   // false while a template is being put together
    internal List<Routine>? Routines;

    public string Name;
    public string Tag = "";
    public Transform Transform { get; }

    /// What this object was built from, so that it can be cloned.
    public Node? Source { get; internal set; }

    /// Its own switch. Only with all its parents on is it `IsActive`.
    public bool ActiveSelf { get; private set; } = true;
    public bool IsActive { get; private set; }

    /// It and all below it go on while the world is held.
    public bool PlaysOn { get => field || Transform.Parent is { Object.PlaysOn: true }; set; }

    public SceneObject(string name, Transform? parent = null) : this(name, parent, isLive: true) { }

    internal SceneObject(string name, Transform? parent, bool isLive)
    {
        Name = name;
        Transform = new Transform(this);
        Transform.Adopt(parent);
        if (isLive) Wake();
    }

    public IReadOnlyList<Component> Components => Parts;

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Join(this);
        Parts.Add(component);
        if (IsLive && IsActive) component.SwitchOn();
        return component;
    }

    /// Its first component of that kind.
    public T? Get<T>() where T : class
    {
        foreach (var part in Parts)
            if (part is T wanted && !part.IsDestroyed) return wanted;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// The first one on this object or below, depth first.
    public T? GetBelow<T>(bool inactive = false) where T : class => All<T>(inactive).FirstOrDefault();

    /// Every one on this object and below, depth first.
    public IEnumerable<T> All<T>(bool inactive = false) where T : class
    {
        if (!inactive && !IsActive) yield break;
        for (int i = 0; i < Parts.Count; i++)
            if (Parts[i] is T wanted && !Parts[i].IsDestroyed) yield return wanted;
        for (int i = 0; i < Transform.Count; i++)
            foreach (var found in Transform[i].Object.All<T>(inactive)) yield return found;
    }

    /// The first one on this object or its ancestors.
    public T? GetAbove<T>() where T : class
    {
        for (Transform? at = Transform; at is not null; at = at.Parent)
            if (at.Object.Get<T>() is { } found) return found;
        return null;
    }

    /// A child by its name, or a grandchild by "child/grandchild". Inactive ones are found too.
    public SceneObject? Find(string path) => Transform.Find(path)?.Object;

    /// A child that has to be there.
    public SceneObject Child(string path) => Find(path) ?? throw new InvalidOperationException($"{Name} has no {path}.");

    /// A component of such a child.
    public T Part<T>(string path) where T : class =>
        Child(path).Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name} at {path}.");

    /// Switching on what is on already calls nothing.
    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed) return;
        ActiveSelf = active;
        if (IsLive) Refresh();
    }

    public void Destroy() => World.Destroy(this);

    /// The moment a template, finished with all its children, enters the scene.
    internal void Wake()
    {
        MarkLive();
        if (Transform.Parent is null) World.Roots.Add(this);
        Refresh();
    }

    void MarkLive()
    {
        IsLive = true;
        for (int i = 0; i < Transform.Count; i++) Transform[i].Object.MarkLive();
    }

    /// Brings `IsActive` in line with the switches here and above, and tells the components.
    internal void Refresh()
    {
        bool active = ActiveSelf && !IsDestroyed && Transform.Parent?.Object is not { IsActive: false };
        if (active == IsActive) return;
        IsActive = active;
        if (!active) World.StopRoutines(this);
        for (int i = 0; i < Parts.Count && IsActive == active; i++)
            if (active) Parts[i].SwitchOn();
            else Parts[i].SwitchOff();
        for (int i = 0; i < Transform.Count && IsActive == active; i++) Transform[i].Object.Refresh();
    }

    public override string ToString() => Name;
}
