namespace Engine;

/// <summary>
/// Replaces the game for a while, to show a film or an ad. Only the components on its object and the object's
/// descendants get <c>OnFrame</c> calls. Everything else stops: other components, all routines, animations and
/// collisions, actions posted to <see cref="MainLoop"/>, and <see cref="Time.Now"/>. Touch areas still work everywhere,
/// so an interlude has to cover the whole screen.
/// </summary>
public sealed class Interlude : Component
{
    /// <summary>
    /// The active interlude, or null. The field is volatile because the audio thread reads it through
    /// <see cref="IsShown"/>.
    /// </summary>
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
