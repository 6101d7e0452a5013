namespace Tormalyn;

public static class PartExtensions
{
    /// A part of a screen by the way that leads to it. Whoever asks can't do without.
    public static T Part<T>(this SceneObject from, string path) where T : Component =>
        from.Find(path)?.Get<T>() ?? throw new InvalidOperationException($"{from.Name} has no {typeof(T).Name} at {path}.");
}
