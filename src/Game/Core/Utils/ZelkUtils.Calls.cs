namespace Tormalyn;

/// <summary>Calls delegates that may be null, and caches the results of functions.</summary>
public static partial class ZelkUtils
{
    public static void SafeInvoke(Action? del) => del?.Invoke();
    public static void SafeInvoke<A>(Action<A>? del, A a) => del?.Invoke(a);
    public static void SafeInvoke<A, B>(Action<A, B>? del, A a, B b) => del?.Invoke(a, b);
    public static void SafeInvoke<A, B, C>(Action<A, B, C>? del, A a, B b, C c) => del?.Invoke(a, b, c);
    public static void SafeInvoke<A, B, C, D>(Action<A, B, C, D>? del, A a, B b, C c, D d) => del?.Invoke(a, b, c, d);
    public static R? SafeInvoke<R>(Func<R>? del) => del is null ? default : del();
    public static R? SafeInvoke<A, R>(Func<A, R>? del, A a) => del is null ? default : del(a);
    public static R? SafeInvoke<A, B, R>(Func<A, B, R>? del, A a, B b) => del is null ? default : del(a, b);
    public static R? SafeInvoke<A, B, C, R>(Func<A, B, C, R>? del, A a, B b, C c) =>
        del is null ? default : del(a, b, c);
    public static R? SafeInvoke<A, B, C, D, R>(Func<A, B, C, D, R>? del, A a, B b, C c, D d) =>
        del is null ? default : del(a, b, c, d);

    public static bool HasHandler(Action? action, Action handler) =>
        action is not null && action.GetInvocationList().Contains(handler);

    /// <summary>
    /// Returns a function that calls <paramref name="getValue"/> only once and caches the result. If the call throws an
    /// exception, the next call tries again.
    /// </summary>
    public static Func<T> Memoize<T>(Func<T> getValue)
    {
        var value = new Lazy<T>(getValue, LazyThreadSafetyMode.PublicationOnly);
        return () => value.Value;
    }

    /// <summary>
    /// Returns a function that calls <paramref name="func"/> once for each argument and caches the results.
    /// </summary>
    public static Func<A, T> Memoize<A, T>(Func<A, T> func) where A : notnull
    {
        var cache = new Dictionary<A, T>();
        return argument =>
        {
            if (!cache.TryGetValue(argument, out var value))
            {
                value = func(argument);
                cache[argument] = value;
            }
            return value;
        };
    }
}
