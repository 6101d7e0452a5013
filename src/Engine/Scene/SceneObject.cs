namespace Engine;

/// <summary>A named object in the scene. Its components give it its looks and behavior.</summary>
public sealed class SceneObject : Entity
{
    internal readonly List<Component> ComponentList = [];
    internal List<Routine>? Routines;

    /// <summary>
    /// False while the object is being built, and for objects from <see cref="Node.BuildOutsideScene"/>.
    /// </summary>
    internal bool IsInScene;

    public string Name;
    public string Tag = "";
    public Transform Transform { get; }

    /// <summary>The template that this object was built from. <see cref="World.Clone"/> needs it.</summary>
    public Node? TemplateNode { get; internal set; }

    /// <summary>
    /// The value that was last passed to <see cref="SetActive"/>. <see cref="IsActive"/> is true only if all parents
    /// are active too.
    /// </summary>
    public bool ActiveSelf { get; private set; } = true;
    public bool IsActive { get; private set; }

    /// <summary>True if this object and its descendants keep running while the world is paused.</summary>
    public bool RunsWhilePaused { get => field || Transform.Parent is { Object.RunsWhilePaused: true }; set; }

    public SceneObject(string name, Transform? parent = null) : this(name, parent, isInScene: true) { }

    internal SceneObject(string name, Transform? parent, bool isInScene)
    {
        Name = name;
        Transform = new Transform(this);
        Transform.AttachTo(parent);
        if (isInScene) EnterScene();
    }

    public IReadOnlyList<Component> Components => ComponentList;

    public T Add<T>() where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.AttachTo(this);
        ComponentList.Add(component);
        if (IsInScene && IsActive) component.Activate();
        return component;
    }

    /// <summary>Returns the first component of type <typeparamref name="T"/> on this object, or null.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in ComponentList)
        {
            if (component is T found && !component.IsDestroyed) return found;
        }
        return null;
    }

    /// <summary>
    /// Returns a component of the child at <paramref name="path"/>. Throws an exception if there is none.
    /// </summary>
    public T Get<T>(string path) where T : class =>
        GetChild(path).Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name} at {path}.");

    public T GetOrAdd<T>() where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>
    /// Returns the first component of type <typeparamref name="T"/> on this object or its descendants, or null. The
    /// order is that of <see cref="All"/>.
    /// </summary>
    public T? GetBelow<T>(bool inactive = false) where T : class => All<T>(inactive).FirstOrDefault();

    /// <summary>
    /// Returns all components of type <typeparamref name="T"/> on this object and its descendants, depth first.
    /// <paramref name="inactive"/> includes those of inactive objects.
    /// </summary>
    public IEnumerable<T> All<T>(bool inactive = false) where T : class
    {
        if (!inactive && !IsActive) yield break;
        for (int i = 0; i < ComponentList.Count; i++)
        {
            if (ComponentList[i] is T found && !ComponentList[i].IsDestroyed) yield return found;
        }
        for (int i = 0; i < Transform.Count; i++)
        {
            foreach (var found in Transform[i].Object.All<T>(inactive)) yield return found;
        }
    }

    /// <summary>
    /// Returns the first component of type <typeparamref name="T"/> on this object or its nearest ancestor that has
    /// one, or null.
    /// </summary>
    public T? GetAbove<T>() where T : class
    {
        for (Transform? current = Transform; current is not null; current = current.Parent)
        {
            if (current.Object.Get<T>() is { } found) return found;
        }
        return null;
    }

    /// <summary>
    /// Returns the child at <paramref name="path"/>, or null. The path is a name, or several names separated by
    /// slashes, such as "child/grandchild". Inactive objects are found too.
    /// </summary>
    public SceneObject? Find(string path) => Transform.Find(path)?.Object;

    /// <summary>Returns the child at <paramref name="path"/>. Throws an exception if there is none.</summary>
    public SceneObject GetChild(string path) =>
        Find(path) ?? throw new InvalidOperationException($"{Name} has no {path}.");

    public void SetActive(bool active)
    {
        if (ActiveSelf == active || IsDestroyed) return;
        ActiveSelf = active;
        if (IsInScene) UpdateActive();
    }

    public void Destroy() => World.Destroy(this);

    public override string ToString() => Name;

    /// <summary>Adds the object to the scene, with all its children, and activates its components.</summary>
    internal void EnterScene()
    {
        MarkInScene();
        if (Transform.Parent is null) World.Roots.Add(this);
        UpdateActive();
    }

    void MarkInScene()
    {
        IsInScene = true;
        for (int i = 0; i < Transform.Count; i++) Transform[i].Object.MarkInScene();
    }

    /// <summary>
    /// Updates <see cref="IsActive"/> and the components of this object and its descendants. Called after a change of
    /// <see cref="ActiveSelf"/> or of the parent.
    /// </summary>
    internal void UpdateActive()
    {
        bool isActive = ActiveSelf && !IsDestroyed && Transform.Parent?.Object is not { IsActive: false };
        if (isActive == IsActive) return;
        IsActive = isActive;
        if (!isActive) World.StopRoutines(this);

        // A callback may call `SetActive` again. That call has then updated everything, and this one can stop.
        for (int i = 0; i < ComponentList.Count && IsActive == isActive; i++)
        {
            if (isActive) ComponentList[i].Activate();
            else ComponentList[i].Deactivate();
        }
        for (int i = 0; i < Transform.Count && IsActive == isActive; i++) Transform[i].Object.UpdateActive();
    }
}
