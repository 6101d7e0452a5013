namespace Tormalyn;

/// Tells somebody else what touches this object.
public class OnTriggerCallback : Component
{
    /// This object, and what touched it.
    public Action<SceneObject, Collider>? Enter;

    protected override void OnEnter(Collider other) => Enter?.Invoke(Object, other);
}
