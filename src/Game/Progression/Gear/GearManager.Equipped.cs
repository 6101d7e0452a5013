namespace Tormalyn;

/// <summary>
/// Equips gear. The hero has slots for one weapon, one armor and two accessories. Only one of them can be legendary.
/// </summary>
public partial class GearManager
{
    const int weaponSlot = (int)E.GearTypes.Weapon;
    const int firstAccessorySlot = 3;
    const int secondAccessorySlot = 4;

    public GearDef?[] GetEquippedGear() => Hero.curGear;

    public bool IsGearEquipped(GearDef gear) => GetEquippedGearSlot(gear) >= 0;

    /// <summary>Returns the slot that contains the gear, or -1 if it isn't equipped.</summary>
    public int GetEquippedGearSlot(GearDef gear)
    {
        for (int slot = 0; slot < Hero.curGear.Length; slot++)
        {
            if (Hero.curGear[slot]?.id == gear.id) return slot;
        }
        return -1;
    }

    /// <summary>
    /// Returns the first empty slot for accessories. Intended: if both slots are full, returns the first one, so that a
    /// new accessory replaces the one in this slot.
    /// </summary>
    public int GetEmptyAccessorySlot()
    {
        bool isFirstFull = Hero.curGear[firstAccessorySlot] is not null;
        bool isSecondEmpty = Hero.curGear[secondAccessorySlot] is null;
        return isFirstFull && isSecondEmpty ? secondAccessorySlot : firstAccessorySlot;
    }

    public E.GearSubType GetGearSubType(int slot) => Hero.curGear[slot]?.subType ?? E.GearSubType.None;

    public void UnEquipGear(int slot) => Hero.curGear[slot] = null;

    /// <summary>Equips gear. If it is legendary, the player has to confirm it first.</summary>
    public void EquipGear(GearDef gear, PopupShopGear? popup = null)
    {
        if (!IsLegendary(gear))
        {
            Hero.curGear[GetSlotFor(gear, popup)] = gear;
            return;
        }
        PopupManager.ShowDungeonConfirmation(
            $"You can only equip one legendary gear. Are you sure you want to equip the\n[FFC407]{gear.name}[-]?",
            () => EquipLegendary(gear, popup));
    }

    /// <summary>Equips legendary gear, and removes other legendary gear.</summary>
    void EquipLegendary(GearDef gear, PopupShopGear? popup)
    {
        var equippedGear = Hero.curGear;
        int legendarySlot = Array.FindIndex(equippedGear, other => other is not null && IsLegendary(other));
        if (legendarySlot >= 0) equippedGear[legendarySlot] = null;

        // If the removed gear was the weapon, the hero gets his first sword back, because he needs a weapon.
        if (gear.gearType != E.GearTypes.Weapon) equippedGear[weaponSlot] ??= gearData.gearData[GearId.TrainingSword];
        equippedGear[GetSlotFor(gear, popup)] = gear;

        popup?.ClosePopup();
    }

    /// <summary>
    /// Returns the slot for gear. For accessories, this is the slot that the player clicked in the popup.
    /// </summary>
    int GetSlotFor(GearDef gear, PopupShopGear? popup)
    {
        if (gear.gearType != E.GearTypes.Accessory) return (int)gear.gearType;
        if (popup?.gearClickedIndex is firstAccessorySlot or secondAccessorySlot) return popup.gearClickedIndex;
        return GetEmptyAccessorySlot();
    }

    /// <summary>Returns the sum of an attribute over several pieces of gear.</summary>
    public float GetStatValue(E.Attribs attrib, GearDef?[] gears)
    {
        float sum = 0;
        foreach (var gear in gears)
        {
            if (gear is not null) sum += GetValue(attrib, gear);
        }
        return sum;
    }

    float GetValue(E.Attribs attrib, GearDef gear)
    {
        if (IsLegendary(gear)) return GetLegendaryGearAttribValue(attrib, gear);
        gear.TryGetValue(attrib, out float value);
        return value;
    }
}
