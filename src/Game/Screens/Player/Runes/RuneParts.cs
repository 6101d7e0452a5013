/*
 * Draws the widgets for runes. A slot reads the equip arrays of RuneManager by its number, while a
 * cell shows the stack handed to it. Neither watches for changes, so Show, SetContents and
 * UpdateSelected have to be called again when the state behind them changes. A tap on a cell goes
 * to the open PopupRuneShop, whose invClickIndex decides whether a cell looks selected.
 */
namespace Tormalyn;

/// <summary>A slot for a rune.</summary>
sealed class RuneSlot
{
    readonly int number;
    readonly Picture locked, rune, explosion;
    readonly Label level;

    public readonly Picture Selected;

    public RuneSlot(ButtonOvi button, int number)
    {
        this.number = number;
        locked = Part<Picture>("_Lock");
        rune = Part<Picture>("_Rune");
        Selected = Part<Picture>("_Selected");
        explosion = Part<Picture>("_Explosion");
        level = Part<Label>("_LabelLvl");
        Selected.Object.SetActive(false);
        explosion.Object.SetActive(false);

        // Part names start with the button's own name: under a button named "slot1", the lock is
        // "slot1_Lock".
        T Part<T>(string part) where T : Component => button.Get<T>(button.Object.Name + part);
    }

    public void Show()
    {
        // Only -1 means locked; 0 and other values show the rune.
        bool isLocked = RuneManager.EquipUnlockStatus[number] == -1;
        var set = RuneManager.EquipSlots[number];
        locked.Object.SetActive(isLocked);
        rune.SpriteName = isLocked ? "" : RuneManager.GetRuneSprite(set);
        level.Text = ZelkUtils.ConvertIntToRomanNumeral(RuneManager.GetLevel(set));
    }

    public void Burst(Color color)
    {
        explosion.Color = color;
        explosion.Object.SetActive(true);
        explosion.Get<AlphaTween>()!.Restart();
    }
}

/// <summary>A cell with a stack of identical runes.</summary>
public sealed class CmpRune : Component
{
    public int inventoryIndex;
    public Picture spriteSelected, spriteFrame, runeIcon;
    public Label labelLevel, labelStack;

    protected override void OnCreate()
    {
        spriteSelected = Get<Picture>("spriteSelected");
        spriteFrame = Get<Picture>("spriteFrame");
        runeIcon = Get<Picture>("runeIcon");
        labelLevel = Get<Label>("labelLevel");
        labelStack = Get<Label>("labelStack");
        // The index is read at the time of the tap, so it may be set after OnCreate.
        Get<ButtonOvi>("buttonSelect").ClickCallback = () => PopupRuneShop.Instance?.HandleInvSlotClick(inventoryIndex);
    }

    public void SetContents(RuneDef rune)
    {
        labelStack.Text = rune.stackAmount >= 2 ? "x" + Invariant.Format(rune.stackAmount) : "";
        labelLevel.Text = ZelkUtils.ConvertIntToRomanNumeral(RuneManager.GetLevel(rune));
        spriteFrame.Color = RuneManager.GetFrameColor(rune);
        runeIcon.SpriteName = RuneManager.GetRuneSprite(rune);
        UpdateSelected();
    }

    /// <summary>
    /// Without an open popup the left side is null, which equals no index, so the highlight is
    /// hidden.
    /// </summary>
    public void UpdateSelected() => spriteSelected.Object.SetActive(PopupRuneShop.Instance?.invClickIndex == inventoryIndex);
}
