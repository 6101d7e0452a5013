/*
 * Shows the rune selected in the rune shop above the hero's slots, and puts it into the slot that
 * the player taps. OnCreate fills in the texts and connects each slot to HandleEquipSlotClick,
 * which equips into an empty slot at once but asks first if a rune would be destroyed. Equip then
 * saves, refreshes the shop and closes this popup.
 */
namespace Tormalyn;

/// <summary>The popup for choosing a slot for the rune that is selected in <see cref="PopupRuneShop"/>.</summary>
public sealed class PopupRuneEquip : OviPopup
{
    /// <summary>
    /// PopupRuneShop clears Instance when it is disabled, so this may only be used while the shop
    /// is open.
    /// </summary>
    static PopupRuneShop RuneShop => PopupRuneShop.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        var info = GetChild("containerInfo");
        var slots = GetChild("containerSlots");
        // Without an open shop or a selected rune, the slots are left without click handlers.
        if (PopupRuneShop.Instance is not { clickedInvRuneDef: { } rune }) return;

        var name = info.Get<Label>("labelName");
        name.Text = RuneManager.GetFinalName(rune);
        name.Color = RuneManager.GetTextColor(rune);
        info.Get<Label>("labelDesc").Text = RuneManager.GetDesc(rune);
        PopupRuneShop.ShowAttribs(rune, [info.Get<Label>("attrib0"), info.Get<Label>("attrib1")]);

        for (int i = 0; i < RuneManager.maxEquipSlots; i++)
        {
            // The callback needs its own copy. All callbacks would share the loop variable i,
            // which equals maxEquipSlots by the time of a tap.
            int slot = i;
            var slotObject = slots.GetChild("EquipSlot_" + i);
            bool isLocked = RuneSlot.IsLocked(i);
            var equippedRune = RuneManager.EquipSlots[i];

            slotObject.GetChild("spriteLock").SetActive(isLocked);
            slotObject.Get<Picture>("spriteRune").SpriteName = isLocked ? "" : RuneManager.GetRuneSprite(equippedRune);
            slotObject.Get<Label>("labelLevel").Text = equippedRune is null
                ? ""
                : "Lv." + Invariant.Format(RuneManager.GetLevel(equippedRune));

            slotObject.Get<ButtonOvi>()!.ClickCallback = () => HandleEquipSlotClick(slot);
        }
    }

    public void HandleEquipSlotClick(int index)
    {
        if (RuneSlot.IsLocked(index)) return;

        if (RuneManager.EquipSlots[index] is null)
        {
            Equip(index);
            return;
        }

        Game.PopupM.CreateConfirmation(["Warning", "This will [FF0000FF]destroy [-]the existing rune."],
            callBackYes: () => Equip(index));
    }

    void Equip(int slot)
    {
        RuneManager.EquipRuneToSlot(slot, RuneShop.invClickIndex);
        SaveDataManager.SavePlayerData();
        // Comes after equipping, because the shop redraws from the current slots and inventory. A
        // delay of 0 adds the cells without pauses.
        RuneShop.UpdateGridAndEquipped(0);
        this.ClosePopup();
    }
}
