using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>Routines of code that has no object of its own. They run on the root, which is always there.</summary>
public partial class Game
{
    public static Routine StartCR(IEnumerator<Wait> routine, [CallerArgumentExpression(nameof(routine))] string name = "") =>
        Instance.StartRoutine(routine, name);

    /// <summary>Starts the root's own routine of that name.</summary>
    public static Routine? StartCR(string name) => CR.Find(Instance, name) is { } routine ? Instance.StartRoutine(routine, name) : null;

    public static void StopCR(Routine? handle)
    {
        if (handle?.Host == Instance) handle.Stop();
    }

    public static void StopCR(string name) => Instance.StopRoutine(name);

    /// <summary>Stops what the variable holds and empties it.</summary>
    public static void StopCR(ref Routine? handle)
    {
        StopCR(handle);
        handle = null;
    }

    /// <summary>These wait in engine time: a pause of the game does not hold them up.</summary>
    public static void DelayedFunction(float delay, Action function) => StartCR(After(Wait.Seconds(delay), function));

    /// <summary>This one belongs to the run: a pause holds it up, and after the run's end it never comes.</summary>
    public static void DelayedFunctionInRun(float delay, Action function) => PlayerM.StartRoutine(After(Wait.Seconds(delay), function));

    /// <summary>
    /// For what an answer from outside opens. That may come at any moment, and waits while a run is on or about to
    /// begin.
    /// </summary>
    public static void RunWhenInMenu(Action action)
    {
        StartCR(Waiting());

        IEnumerator<Wait> Waiting()
        {
            while (!UI.IsInMenu) yield return Wait.Frame;
            action();
        }
    }

    public static void DelayedFunction(float delay, Action functionStart, Action functionEnd)
    {
        functionStart();
        DelayedFunction(delay, functionEnd);
    }

    public static void DelayedFunctionNull(Action functionStart, Action functionEnd)
    {
        functionStart();
        StartCR(After(Wait.Frame, functionEnd));
    }

    static IEnumerator<Wait> After(Wait wait, Action function)
    {
        yield return wait;
        function();
    }

    /// <summary>Out of sight at once, and gone when the next run begins.</summary>
    public static void DelayedDestroy(SceneObject go)
    {
        go.SetActive(false);
        cleanupDestroyList.Add(go);
    }

    public IEnumerator<Wait> Delayed(string desc, string icon = "icon_storeGold")
    {
        yield return Wait.Seconds(1);
        PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues("Congrats!", desc, icon);
    }
}
