namespace Tormalyn;

/// Whom something that flies has met. A hit pushes enemies up the road, and meeting them there again is no second hit.
public sealed class Touched
{
    readonly List<SceneObject> met = [];

    /// True for each of them once.
    public bool IsNew(Collider other)
    {
        if (met.Contains(other.Object)) return false;
        met.Add(other.Object);
        return true;
    }

    public void Clear() => met.Clear();
}
