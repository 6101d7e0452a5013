using System.Runtime.CompilerServices;

namespace Tormalyn;

/// <summary>
/// Starts routines for code that has no component. They run on the root object, which is always active.
/// </summary>
public partial class Game
{
    public static Routine StartCR(
        IEnumerator<Wait> routine, [CallerArgumentExpression(nameof(routine))] string name = "") =>
        Instance.StartRoutine(routine, name);

    /// <summary>Starts the routine of this class that has this name. Returns null if there is none.</summary>
    public static Routine? StartCR(string name) =>
        CR.CreateRoutine(Instance, name) is { } routine ? Instance.StartRoutine(routine, name) : null;

    public static void StopCR(Routine? handle)
    {
        if (handle?.Host == Instance) handle.Stop();
    }

    public static void StopCR(string name) => Instance.StopRoutine(name);

    /// <summary>Stops the routine and sets the variable to null.</summary>
    public static void StopCR(ref Routine? handle)
    {
        StopCR(handle);
        handle = null;
    }

    /// <summary>Calls a function after some seconds, even while the game is paused.</summary>
    public static void DelayedFunction(float delay, Action function) =>
        StartCR(WaitAndCall(Wait.Seconds(delay), function));

    /// <summary>Calls one function now and the other one after some seconds, even while the game is paused.</summary>
    public static void DelayedFunction(float delay, Action functionStart, Action functionEnd)
    {
        functionStart();
        DelayedFunction(delay, functionEnd);
    }

    /// <summary>
    /// Calls a function after some seconds of the current run. Time in which the game is paused doesn't count. The
    /// function is not called if the run ends first.
    /// </summary>
    public static void DelayedFunctionInRun(float delay, Action function) =>
        PlayerM.StartRoutine(WaitAndCall(Wait.Seconds(delay), function));

    /// <summary>Calls one function now and the other one in the next frame.</summary>
    public static void DelayedFunctionNull(Action functionStart, Action functionEnd)
    {
        functionStart();
        StartCR(WaitAndCall(Wait.Frame, functionEnd));
    }

    static IEnumerator<Wait> WaitAndCall(Wait wait, Action function)
    {
        yield return wait;
        function();
    }

    /// <summary>
    /// Runs an action as soon as a menu is open. Use this for responses of the server that open a popup or change the
    /// heroes: they can arrive at any time, and must not disturb a run.
    /// </summary>
    public static void RunWhenInMenu(Action action)
    {
        StartCR(WaitForMenu());

        IEnumerator<Wait> WaitForMenu()
        {
            while (!UI.IsInMenu) yield return Wait.Frame;
            action();
        }
    }

    /// <summary>Hides an object, and destroys it when the next run begins.</summary>
    public static void DelayedDestroy(SceneObject go)
    {
        go.SetActive(false);
        cleanupDestroyList.Add(go);
    }

    /// <summary>Congratulates the player in a popup after one second.</summary>
    public IEnumerator<Wait> Delayed(string desc, string icon = "icon_storeGold")
    {
        yield return Wait.Seconds(1);
        PopupM.Open<PopupInfo>(E.PopupList.Info)?.SetValues("Congrats!", desc, icon);
    }
}
