namespace Tormalyn;

/// <summary>
/// Stores unused objects for reuse. They are grouped by the name of their template, which is also their own name.
/// </summary>
public sealed class TemplatePool(SceneObject parent)
{
    readonly Dictionary<string, SceneObject?> templates = [];
    readonly Dictionary<string, Queue<SceneObject>> unusedObjects = [];

    /// <summary>The parent of all objects that the pool has created.</summary>
    public SceneObject Parent => parent;

    public bool IsRegistered(string name) => templates.ContainsKey(name);

    /// <summary>
    /// Registers a template, unless the name is already registered. A missing template is registered as null, so that
    /// the game doesn't search for it again.
    /// </summary>
    public void Register(string name, SceneObject? template) => templates.TryAdd(name, template);

    /// <summary>Returns an unused or new object. Returns null if there is no template with this name.</summary>
    public SceneObject? Take(string name, Vector3 position, Quaternion rotation)
    {
        if (!unusedObjects.TryGetValue(name, out var queue))
        {
            queue = [];
            unusedObjects[name] = queue;
        }
        while (queue.TryDequeue(out var sceneObject))
        {
            if (!sceneObject.Exists())
            {
                Game.LogError("[GetEffect] A pooled object came back null from the inactive queue! This should not happen. "
                    + $"Something's destroying the effect when it's not supposed to. Effect Name: {name}");
                continue;
            }
            sceneObject.Get<PooledObject>()!.IsInPool = false;
            sceneObject.Transform.Position = position;
            sceneObject.Transform.Rotation = rotation;
            sceneObject.SetActive(true);
            return sceneObject;
        }

        var template = templates.GetValueOrDefault(name);
        return template is not null ? Create(template, position, rotation, name) : null;
    }

    public SceneObject Create(SceneObject template, Vector3 position, Quaternion rotation, string name)
    {
        var sceneObject = World.Clone(template, position, rotation, parent.Transform);
        sceneObject.Name = name;
        return sceneObject;
    }

    /// <summary>
    /// Hides an object and stores it for reuse. Returns false if the pool has never created an object with this name.
    /// In this case, the caller must destroy the object.
    /// </summary>
    public bool Return(SceneObject sceneObject, string name)
    {
        if (!sceneObject.Exists()) return true;
        sceneObject.SetActive(false);
        if (!unusedObjects.TryGetValue(name, out var queue)) return false;

        var pooledObject = sceneObject.GetOrAdd<PooledObject>();
        if (pooledObject.IsInPool) return true;
        pooledObject.IsInPool = true;
        pooledObject.UseCount++;
        queue.Enqueue(sceneObject);
        return true;
    }

    /// <summary>Destroys all objects, including those that are in use. The templates stay registered.</summary>
    public void DestroyAll(SceneObject newParent)
    {
        Game.ZelkDestroy(parent);
        parent = newParent;
        unusedObjects.Clear();
    }
}

/// <summary>
/// Counts how often a pooled object was used, so that the timer of an earlier use doesn't return it to the pool too
/// early.
/// </summary>
public sealed class PooledObject : Component
{
    public bool IsInPool;
    public int UseCount;
}
