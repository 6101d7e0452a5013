namespace Tormalyn;

/// <summary>
/// Objects that wait to be used again, by the name of the template they were made from. Each of them carries that name.
/// </summary>
public sealed class TemplatePool(SceneObject parent)
{
    readonly Dictionary<string, SceneObject?> templates = [];
    readonly Dictionary<string, Queue<SceneObject>> waiting = [];

    public SceneObject Parent => parent;

    public bool IsRegistered(string name) => templates.ContainsKey(name);

    /// <summary>The first template of a name stays; none is kept too, so that it isn't looked for again.</summary>
    public void Register(string name, SceneObject? template) => templates.TryAdd(name, template);

    /// <summary>The one that waits longest, or a new one. None when there is no template.</summary>
    public SceneObject? Take(string name, Vector3 position, Quaternion rotation)
    {
        if (!waiting.TryGetValue(name, out var queue)) waiting[name] = queue = [];
        while (queue.TryDequeue(out var thing))
        {
            if (!thing.Exists())
            {
                Game.LogError("[GetEffect] A pooled object came back null from the inactive queue! This should not happen. "
                    + $"Something's destroying the effect when it's not supposed to. Effect Name: {name}");
                continue;
            }
            thing.Get<PooledObject>()!.IsInPool = false;
            (thing.Transform.Position, thing.Transform.Rotation) = (position, rotation);
            thing.SetActive(true);
            return thing;
        }
        return templates.GetValueOrDefault(name) is { } template ? Create(template, position, rotation, name) : null;
    }

    public SceneObject Create(SceneObject template, Vector3 position, Quaternion rotation, string name)
    {
        var thing = World.Clone(template, position, rotation, parent.Transform);
        thing.Name = name;
        return thing;
    }

    /// <summary>Switches the object off and lets it wait. Returns false when there is no pool of that name.</summary>
    public bool Return(SceneObject thing, string name)
    {
        if (!thing.Exists()) return true;
        thing.SetActive(false);
        if (!waiting.TryGetValue(name, out var queue)) return false;
        var mark = thing.GetOrAdd<PooledObject>();
        if (mark.IsInPool) return true;
        mark.IsInPool = true;
        mark.UseCount++;
        queue.Enqueue(thing);
        return true;
    }

    /// <summary>Destroys what was made, in use or not, and goes on with a new parent. The templates stay.</summary>
    public void DestroyAll(SceneObject newParent)
    {
        Game.ZelkDestroy(parent);
        parent = newParent;
        waiting.Clear();
    }
}

/// <summary>
/// Tells the uses of a pooled object apart, so that the timer of an earlier one can't end a later one.
/// </summary>
public sealed class PooledObject : Component
{
    public bool IsInPool;
    public int UseCount;
}
