using System.Reflection;

namespace Tormalyn;

/// <summary>Routines of any component that are started and stopped by name, one of each name at a time.</summary>
public static class CR
{
    public readonly record struct CREntry(Component Target, string Name);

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
        if (!target.Object.IsActive) Log.Error($"[CR] {name} can't run on {target.Object.Name}, which is not active.");
        else if (FindEntry(name) >= 0) Log.Error($"[CR] {name} is running already.");
        else if (Find(target, name) is { } routine)
        {
            Entries.Add(new CREntry(target, name));
            Root.StartRoutine(Follow(target.StartRoutine(routine, name), name));
        }
    }

    public static int FindEntry(string name) => Entries.FindIndex(entry => entry.Name == name);

    public static void Stop(Component target, string name)
    {
        if (CanRun(target, name)) target.StopRoutine(name);
    }

    static bool CanRun(Component target, string name)
    {
        if (target.Exists() && target.Object.Exists()) return true;
        Log.Error($"[CR] {name} has nobody to run on any more.");
        return false;
    }

    static IEnumerator<Wait> Follow(Routine routine, string name)
    {
        while (routine.IsRunning) yield return Wait.Frame;
        Entries.RemoveAt(FindEntry(name));
    }

    /// <summary>A new run through the component's method of that name.</summary>
    internal static IEnumerator<Wait>? Find(Component target, string name)
    {
        var method = target.GetType()
            .GetMethod(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, Type.EmptyTypes);
        if (method?.Invoke(target, null) is IEnumerator<Wait> routine) return routine;
        Log.Error($"{target.GetType().Name} has no routine {name}.");
        return null;
    }
}
