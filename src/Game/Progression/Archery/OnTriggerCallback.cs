namespace Tormalyn;

/// <summary>Tells somebody else what touches this object.</summary>
public class OnTriggerCallback : Component
{
    /// <summary>This object, and what touched it.</summary>
    public Action<SceneObject, Collider>? Enter;

    protected override void OnEnter(Collider other) => Enter?.Invoke(Object, other);
}
