namespace Tormalyn;

/// <summary>A tab of the player's panel.</summary>
public class CmpActiveTab : Component
{
    public PanelPlayer panelPlayer;

    /// <summary>Each time it is shown, or something in it has changed.</summary>
    public virtual void Init() { }

    public virtual void UpdateSelected(int id) { }
}
