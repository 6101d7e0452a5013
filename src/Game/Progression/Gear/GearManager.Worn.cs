/*
 * Decides which index of the hero's curGear array a piece of gear takes, and sums attributes over
 * gear. EquipGear writes ordinary gear at once, while legendary gear waits for a confirmation
 * whose callback, EquipLegendary, clears the other legendary piece before it places the new one.
 * Both get the index from PlaceFor, which turns to GetEmptyAccessorySlot for accessories without a
 * clicked place.
 */
namespace Tormalyn;

/// <summary>
/// What is worn: one weapon, one armor, two accessories, and no more than one legendary thing among them.
/// </summary>
public partial class GearManager
{
    const int weaponPlace = (int)E.GearTypes.Weapon, firstAccessory = 3, secondAccessory = 4;

    public GearDef?[] GetEquippedGear() => Hero.curGear;

    public bool IsGearEquipped(GearDef gear) => GetEquippedGearSlot(gear) >= 0;

    /// <summary>
    /// Compares ids, so another object with the same id counts as worn, and an empty place never
    /// matches.
    /// </summary>
    public int GetEquippedGearSlot(GearDef gear)
    {
        for (int place = 0; place < Hero.curGear.Length; place++)
            if (Hero.curGear[place]?.id == gear.id) return place;
        return -1;
    }

    /// <summary>
    /// With both places full this gives 3, so the accessory there is replaced.
    /// </summary>
    public int GetEmptyAccessorySlot() =>
        Hero.curGear[firstAccessory] is not null && Hero.curGear[secondAccessory] is null ? secondAccessory : firstAccessory;

    public E.GearSubType GetGearSubType(int slot) => Hero.curGear[slot]?.subType ?? E.GearSubType.None;

    public void UnEquipGear(int slot) => Hero.curGear[slot] = null;

    /// <summary>Wearing something legendary is asked first, and happens only with the answer.</summary>
    public void EquipGear(GearDef gear, PopupShopGear? popup = null)
    {
        int place = PlaceFor(gear, popup);
        if (!IsLegendary(gear))
        {
            Hero.curGear[place] = gear;
            return;
        }
        PopupManager.ShowDungeonConfirmation(
            $"You can only equip one legendary gear. Are you sure you want to equip the\n[FFC407]{gear.name}[-]?",
            () => EquipLegendary(gear, popup));
    }

    void EquipLegendary(GearDef gear, PopupShopGear? popup)
    {
        var worn = Hero.curGear;
        int other = Array.FindIndex(worn, piece => piece is not null && IsLegendary(piece));
        if (other >= 0) worn[other] = null;
        // Nobody goes out without a weapon.
        if (gear.gearType != E.GearTypes.Weapon) worn[weaponPlace] ??= gearData.gearData[GearId.TrainingSword];
        // The place is looked up again after the clearing. With ordinary gear in 3, the old
        // legendary in 4 and no clicked place, the new accessory goes to 4 instead of pushing out
        // the one in 3.
        worn[PlaceFor(gear, popup)] = gear;

        popup?.ClosePopup();
    }

    int PlaceFor(GearDef gear, PopupShopGear? popup) => gear.gearType != E.GearTypes.Accessory ? (int)gear.gearType
        : popup?.gearClickedIndex is firstAccessory or secondAccessory ? popup.gearClickedIndex
        : GetEmptyAccessorySlot();

    /// <summary>What all of it together adds to an attribute.</summary>
    public float GetStatValue(E.Attribs attrib, GearDef?[] gears)
    {
        float sum = 0;
        foreach (var gear in gears)
            if (gear is not null) sum += GetValue(attrib, gear);
        return sum;
    }

    float GetValue(E.Attribs attrib, GearDef gear)
    {
        // Legendary values depend on the hero's level of the piece, so the defined value alone
        // isn't enough.
        if (IsLegendary(gear)) return GetLegendaryGearAttribValue(attrib, gear);
        gear.TryGetValue(attrib, out float value);
        return value;
    }
}
