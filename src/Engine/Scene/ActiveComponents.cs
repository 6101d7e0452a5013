namespace Engine;

/// <summary>
/// Remembers which components of an object were enabled when an event happened. All of them are notified, even if the
/// first one deactivates the object.
/// </summary>
readonly struct ActiveComponents
{
    /// <summary>
    /// The number of bits in <see cref="activeBits"/>, one for each component. Objects with colliders or animations
    /// have far fewer components.
    /// </summary>
    const int maxComponents = 64;

    readonly SceneObject sceneObject;
    readonly ulong activeBits;

    public ActiveComponents(SceneObject sceneObject)
    {
        this.sceneObject = sceneObject;
        for (int i = 0; i < Math.Min(sceneObject.ComponentList.Count, maxComponents); i++)
        {
            if (sceneObject.ComponentList[i].IsOn) activeBits |= 1UL << i;
        }
    }

    /// <summary>
    /// Calls <paramref name="callback"/> for each of the components that still exists. An exception in one doesn't stop
    /// the others.
    /// </summary>
    public void Notify<T>(T argument, Action<Component, T> callback)
    {
        if (activeBits == 0) return;
        for (int i = 0; i < Math.Min(sceneObject.ComponentList.Count, maxComponents); i++)
        {
            var component = sceneObject.ComponentList[i];
            bool wasActive = (activeBits & 1UL << i) != 0;
            if (!wasActive || component.IsDestroyed) continue;
            try { callback(component, argument); }
            catch (Exception exception) { Log.ErrorOnce(component, exception); }
        }
    }
}
