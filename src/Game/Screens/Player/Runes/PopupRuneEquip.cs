namespace Tormalyn;

/// <summary>Lets the player choose a slot for the rune that is selected in <see cref="PopupRuneShop"/>.</summary>
public sealed class PopupRuneEquip : OviPopup
{
    static PopupRuneShop Page => PopupRuneShop.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        var info = GetChild("containerInfo");
        var slots = GetChild("containerSlots");
        if (PopupRuneShop.Instance is not { clickedInvRuneDef: { } rune }) return;

        var name = info.Get<Label>("labelName");
        (name.Text, name.Color, info.Get<Label>("labelDesc").Text) =
            (RuneManager.GetFinalName(rune), RuneManager.GetTextColor(rune), RuneManager.GetDesc(rune));
        PopupRuneShop.ShowAttribs(rune, [info.Get<Label>("attrib0"), info.Get<Label>("attrib1")]);
        for (int i = 0; i < RuneManager.maxEquipSlots; i++)
        {
            int slot = i;
            var place = slots.GetChild("EquipSlot_" + i);
            bool isLocked = RuneManager.EquipUnlockStatus[i] == -1;
            var set = RuneManager.EquipSlots[i];
            place.GetChild("spriteLock").SetActive(isLocked);
            place.Get<Picture>("spriteRune").SpriteName = isLocked ? "" : RuneManager.GetRuneSprite(set);
            place.Get<Label>("labelLevel").Text = set is null ? "" : "Lv." + Invariant.Format(RuneManager.GetLevel(set));
            place.Get<ButtonOvi>()!.ClickCallback = () => HandleEquipSlotClick(slot);
        }
    }

    public void HandleEquipSlotClick(int index)
    {
        if (RuneManager.EquipUnlockStatus[index] == -1) return;

        if (RuneManager.EquipSlots[index] is null) Equip(index);
        else
            Game.PopupM.CreateConfirmation(["Warning", "This will [FF0000FF]destroy [-]the existing rune."],
                callBackYes: () => Equip(index));
    }

    void Equip(int slot)
    {
        RuneManager.EquipRuneToSlot(slot, Page.invClickIndex);
        SaveDataManager.SavePlayerData();
        Page.UpdateGridAndEquipped(0);
        this.ClosePopup();
    }
}
