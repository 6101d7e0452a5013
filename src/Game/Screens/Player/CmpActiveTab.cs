namespace Tormalyn;

/// A tab of the player's panel.
public class CmpActiveTab : Component
{
    public PanelPlayer panelPlayer;

    /// Each time it is shown, or something in it has changed.
    public virtual void Init() { }

    public virtual void UpdateSelected(int id) { }
}
