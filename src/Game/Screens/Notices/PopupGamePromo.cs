namespace Tormalyn;

/// Another game of the same makers, with a present for those who follow them.
public sealed class PopupGamePromo : Component
{
    /// The one that is open. The run waits until it has slid out.
    public static PopupGamePromo? instance;
    public bool active;
    public GamePromoDef? current;

    protected override void OnCreate()
    {
        (instance, active) = (this, true);
        current = Game.ServerSettings.GamePromoDef;
    }

    protected override void OnDestroy() => (instance, active) = (null, false);
}
