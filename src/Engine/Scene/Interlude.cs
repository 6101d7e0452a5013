namespace Engine;

/// Has the screen for itself while it is on, as a film has. What hangs below it gets the pointer and its frame calls.
/// All else waits, unheard: frames, routines, animations, contacts, answers from outside and `Time.Now`.
public sealed class Interlude : Component
{
    static volatile Interlude? shown;

    /// The thread that plays the sounds may ask too.
    public static bool IsShown => shown is not null;

    internal static bool Includes(Component part) => part.Object.GetAbove<Interlude>() is not null;

    protected internal override void OnCreate() => Object.PlaysOn = true;
    protected internal override void OnEnable() => shown = this;

    protected internal override void OnDisable()
    {
        if (shown == this) shown = null;
    }
}
