namespace Tormalyn;

/// <summary>Calls a method of another component when a collider touches this object.</summary>
public class OnTriggerCallback : Component
{
    /// <summary>Called with this object and the collider that touched it.</summary>
    public Action<SceneObject, Collider>? Enter;

    protected override void OnEnter(Collider other) => Enter?.Invoke(Object, other);
}
