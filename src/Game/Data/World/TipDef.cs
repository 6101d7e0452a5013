namespace Tormalyn;

/// <summary>What is told once, when a part of the game opens.</summary>
public class TipDef(int id, string title, string desc, string iconName)
{
    public int id = id;
    public string title = title, desc = desc, iconName = iconName;
}
