namespace Tormalyn;

/// <summary>A banner that shows the items and runes that the hero has just found.</summary>
public sealed class CmpItemFound : SlidingBanner<UseItemDef>
{
    /// <summary>Entries with this id or a higher one are runes. Lower ids are items.</summary>
    const int firstRuneId = 1000;

    public Label labelName;
    public Picture spriteIcon;

    protected override void OnCreate()
    {
        base.OnCreate();
        labelName = Get<Label>("labelName");
        spriteIcon = Get<Picture>("spriteIcon");
    }

    public void AddItemFound(UseItemDef def) => toDisplay.Add(def);

    protected override void ShowEntry(UseItemDef entry)
    {
        bool isRune = entry.id >= firstRuneId;
        labelName.Text = isRune ? "Rune Found!" : "Item Found!";
        spriteIcon.SpriteName = isRune ? RuneManager.GetRuneSprite(RuneManager.lastRuneFound) : "itemIcon_" + entry.id;
    }
}
