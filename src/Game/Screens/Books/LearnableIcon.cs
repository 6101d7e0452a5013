namespace Tormalyn;

/// <summary>Base class for the tiles of skills and spells, which the hero can learn.</summary>
public abstract class LearnableIcon : Component
{
    /// <summary>The id of the skill or spell, or -1 before it is set.</summary>
    public int id = -1;
    public Picture spriteLock, spriteSelected, spriteBarFillBG, spriteFill, spriteDivider, spriteFlash;
    public Widget containerLevel;

    /// <summary>
    /// Returns the color for a text: red if the hero can't have what it describes, and white otherwise.
    /// </summary>
    public static Color GetTextColor(bool isUnavailable) =>
        isUnavailable ? GameDetails.GetColor(E.Colors.DamageRed) : Color.White;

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

    /// <summary>Makes the tile flash after the hero has learned the skill or spell.</summary>
    public void Flash() => Game.UI.StartRoutine(TYUtils.FlashWidgetAlpha(spriteFlash, 0.1f));

    /// <summary>
    /// Highlights the tile with this id and no other. Returns its index, or <paramref name="previousIndex"/> if there
    /// is no such tile.
    /// </summary>
    public static int SelectById<T>(List<T> icons, int id, int previousIndex) where T : LearnableIcon
    {
        foreach (var icon in icons) icon.SetSelect(icon.id == id);
        int index = icons.FindIndex(icon => icon.id == id);
        return index >= 0 ? index : previousIndex;
    }
}
