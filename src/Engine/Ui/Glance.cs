namespace Engine;

/// Tells a countdown when to write its text anew: at once, and then often enough that its seconds tick evenly.
public struct Glance
{
    const double Gap = 0.2;

    double next;

    public bool IsDue()
    {
        if (Time.Real < next) return false;
        next = Time.Real + Gap;
        return true;
    }
}
