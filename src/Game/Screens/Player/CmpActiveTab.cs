namespace Tormalyn;

/// <summary>The base class of the tabs on the hero screen.</summary>
public class CmpActiveTab : Component
{
    public PanelPlayer panelPlayer;

    /// <summary>Called each time the tab is opened, and after something that it shows has changed.</summary>
    public virtual void Init() { }

    /// <summary>Selects the item with this id, in tabs whose items can be selected.</summary>
    public virtual void UpdateSelected(int id) { }
}
