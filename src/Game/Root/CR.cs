using System.Reflection;

namespace Tormalyn;

/// <summary>
/// Starts and stops routines of any component by the names of their methods. Only one routine with the same name can
/// run at a time.
/// </summary>
public static class CR
{
    public readonly record struct CREntry(Component Target, string Name);

    /// <summary>The routines that are running.</summary>
    public static List<CREntry> Entries = [];
    public static Component Root;

    public static void Init(Component root)
    {
        Root = root;
        Entries.Clear();
    }

    public static void Start(Component target, string name)
    {
        if (!CanRun(target, name)) return;
        if (!target.Object.IsActive)
        {
            Log.Error($"[CR] The routine {name} wasn't started, because {target.Object.Name} is not active.");
            return;
        }
        if (FindEntry(name) >= 0)
        {
            Log.Error($"[CR] The routine {name} wasn't started, because it is already running.");
            return;
        }
        if (CreateRoutine(target, name) is not { } body) return;

        Entries.Add(new CREntry(target, name));
        Root.StartRoutine(RemoveEntryAtEnd(target.StartRoutine(body, name), name));
    }

    public static int FindEntry(string name) => Entries.FindIndex(entry => entry.Name == name);

    public static void Stop(Component target, string name)
    {
        if (CanRun(target, name)) target.StopRoutine(name);
    }

    /// <summary>Returns false and logs an error if the component was destroyed.</summary>
    static bool CanRun(Component target, string name)
    {
        if (target.Exists() && target.Object.Exists()) return true;
        Log.Error($"[CR] The component of the routine {name} was destroyed.");
        return false;
    }

    /// <summary>Waits until a routine has ended, and then removes it from <see cref="Entries"/>.</summary>
    static IEnumerator<Wait> RemoveEntryAtEnd(Routine routine, string name)
    {
        while (routine.IsRunning) yield return Wait.Frame;
        Entries.RemoveAt(FindEntry(name));
    }

    /// <summary>
    /// Creates a routine from the component's method with this name, but doesn't start it yet. Returns null and logs an
    /// error if there is no such method.
    /// </summary>
    internal static IEnumerator<Wait>? CreateRoutine(Component target, string name)
    {
        const BindingFlags instanceMethods = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        var method = target.GetType().GetMethod(name, instanceMethods, Type.EmptyTypes);
        if (method?.Invoke(target, null) is IEnumerator<Wait> body) return body;

        Log.Error($"[CR] {target.GetType().Name} has no routine with the name {name}.");
        return null;
    }
}
