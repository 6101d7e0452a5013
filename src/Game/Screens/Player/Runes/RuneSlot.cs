/*
 * Shows equipped runes in slots and stacks of runes in cells. A slot holds just its index and
 * looks up lock state and rune in RuneManager on each Show, so its index must be valid in both
 * arrays there. A cell keeps no rune either, only the inventoryIndex that links it to
 * PopupRuneShop for taps and for the highlight.
 */
namespace Tormalyn;

/// <summary>A slot for a rune.</summary>
sealed class RuneSlot
{
    readonly int index;
    readonly Picture lockIcon, runeIcon, explosion;
    readonly Label level;

    public readonly Picture Selected;

    public RuneSlot(ButtonOvi button, int index)
    {
        this.index = index;
        lockIcon = GetPart<Picture>("_Lock");
        runeIcon = GetPart<Picture>("_Rune");
        Selected = GetPart<Picture>("_Selected");
        explosion = GetPart<Picture>("_Explosion");
        level = GetPart<Label>("_LabelLvl");
        Selected.Object.SetActive(false);
        explosion.Object.SetActive(false);

        // Renaming the button's object breaks this lookup, because the name is the prefix of each
        // part, as in "slot2" and "slot2_Rune".
        T GetPart<T>(string nameSuffix) where T : Component => button.Get<T>(button.Object.Name + nameSuffix);
    }

    public static bool IsLocked(int index) => RuneManager.EquipUnlockStatus[index] == -1;

    public void Show()
    {
        bool isLocked = IsLocked(index);
        var equippedRune = RuneManager.EquipSlots[index];
        lockIcon.Object.SetActive(isLocked);
        runeIcon.SpriteName = isLocked ? "" : RuneManager.GetRuneSprite(equippedRune);
        // The level is written for locked slots too; only the icon depends on the lock.
        level.Text = ZelkUtils.ConvertIntToRomanNumeral(RuneManager.GetLevel(equippedRune));
    }

    public void PlayExplosion(Color color)
    {
        explosion.Color = color;
        explosion.Object.SetActive(true);
        // Restarting the tween lets the explosion play again even if its picture is still active
        // from the last time.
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
        Get<ButtonOvi>("buttonSelect").ClickCallback = () => PopupRuneShop.Instance?.HandleInvSlotClick(inventoryIndex);
    }

    public void SetContents(RuneDef rune)
    {
        // A single rune gets no count; a stack of 2 shows "x2".
        labelStack.Text = rune.stackAmount >= 2 ? "x" + Invariant.Format(rune.stackAmount) : "";
        labelLevel.Text = ZelkUtils.ConvertIntToRomanNumeral(RuneManager.GetLevel(rune));
        spriteFrame.Color = RuneManager.GetFrameColor(rune);
        runeIcon.SpriteName = RuneManager.GetRuneSprite(rune);
        // Compares inventoryIndex with the popup's selection, so the index must be set before the
        // contents.
        UpdateSelected();
    }

    public void UpdateSelected() =>
        spriteSelected.Object.SetActive(PopupRuneShop.Instance?.invClickIndex == inventoryIndex);
}
