namespace Engine;

/// Takes over the game while it is on, for a film or an advert. Only the components on its object and below it get
/// `OnFrame` calls. Everything else stops: other components, all routines, animations and collisions, actions posted to
/// `MainLoop`, and `Time.Now`. Touch areas still work everywhere, so an interlude has to cover the whole screen.
public sealed class Interlude : Component
{
    /// Volatile because the audio thread reads it through `IsShown`.
    static volatile Interlude? current;

    public static bool IsShown => current is not null;

    internal static bool Includes(Component component) => component.Object.GetAbove<Interlude>() is not null;

    protected internal override void OnCreate() => Object.RunsWhilePaused = true;
    protected internal override void OnEnable() => current = this;

    protected internal override void OnDisable()
    {
        if (current == this) current = null;
    }
}
