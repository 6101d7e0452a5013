namespace Tormalyn;

/// <summary>
/// One of the things that can be learned, as a tile: its picture, whether it is locked, and how well it is known.
/// </summary>
public abstract class LearnableIcon : Component
{
    /// <summary>-1 until it is filled.</summary>
    public int id = -1;
    public Picture spriteLock, spriteSelected, spriteBarFillBG, spriteFill, spriteDivider, spriteFlash;
    public Widget containerLevel;

    /// <summary>For words about what the hero cannot have yet, and for all others.</summary>
    public static Color GetTextColor(bool isUnavailable) => isUnavailable ? GameDetails.GetColor(E.Colors.DamageRed) : Color.White;

    protected override void OnCreate()
    {
        spriteLock = Get<Picture>("spriteLock");
        spriteSelected = Get<Picture>("spriteSelected");
        spriteFlash = Get<Picture>("spriteFlash");
        containerLevel = Get<Widget>("containerLevel");
        spriteBarFillBG = Get<Picture>("containerLevel/spriteFillBG");
        spriteFill = Get<Picture>("containerLevel/spriteFillBG/spriteFill");
        spriteDivider = Get<Picture>("containerLevel/spriteFillBG/spriteDivider");
    }

    public virtual void SetSelect(bool on) => spriteSelected.Object.SetActive(on);

    /// <summary>Something was learned.</summary>
    public void Flash() => Game.UI.StartRoutine(TYUtils.FlashWidgetAlpha(spriteFlash, 0.1f));

    /// <summary>Marks the tile of that id alone. Its place in the list, or else the old one.</summary>
    public static int SelectById<T>(List<T> icons, int id, int previousIndex) where T : LearnableIcon
    {
        foreach (var icon in icons) icon.SetSelect(icon.id == id);
        int place = icons.FindIndex(icon => icon.id == id);
        return place >= 0 ? place : previousIndex;
    }
}
