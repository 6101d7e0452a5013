namespace Tormalyn;

/// <summary>A tip that is shown once, when the hero unlocks a part of the game.</summary>
public class TipDef(int id, string title, string desc, string iconName)
{
    public int id = id;
    public string title = title, desc = desc, iconName = iconName;
}
