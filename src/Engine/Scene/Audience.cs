namespace Engine;

/// The components of an object that were on when something began. All of them are told, also when the first one switches the object off.
readonly struct Audience
{
    /// One bit for each component, by its place. No object that is touched or animated has as many.
    const int seats = 64;

    readonly SceneObject thing;
    readonly ulong present;

    public Audience(SceneObject thing)
    {
        this.thing = thing;
        for (int i = 0; i < Math.Min(thing.Parts.Count, seats); i++)
            if (thing.Parts[i].IsOn) present |= 1UL << i;
    }

    public void Tell<T>(T news, Action<Component, T> call)
    {
        int i = 0;
        for (ulong left = present; left != 0; left >>= 1, i++)
            if ((left & 1) != 0 && thing.Parts[i] is { IsDestroyed: false } part)
                try { call(part, news); }
                catch (Exception fault) { Log.Fault(part, fault); }
    }
}
