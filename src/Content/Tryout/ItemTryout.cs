namespace Tormalyn.Content;

/// <summary>
/// Uses items repeatedly against a group of enemies, for debugging. For example, start the game with
/// <c>--screen item20</c>, or with <c>--screen item20+48+67</c> for several items at the same time. With
/// <c>--screen pet4</c>, a pet acts repeatedly.
/// </summary>
static class ItemTryout
{
    const int petLevel = 6;

    /// <summary>Returns false if one of the items doesn't exist.</summary>
    public static bool TryStart(string numbers)
    {
        int[] items = [.. numbers.Split('+').Select(number => int.TryParse(number, out int id) ? id : -1)];
        if (!items.All(id => id >= 0 && id < Game.Data.useItems.useItemData.Length)) return false;

        SpellTryout.StartWithRepeatedAction(() =>
        {
            // Otherwise, items that restore health or mana would have no visible effect.
            Game.PlayerM.ModifyStamina(-Game.GetAttrib(E.Attribs.MaxHP) / 2);
            Game.PlayerM.ModifyMagic(-Game.GetAttrib(E.Attribs.MaxMana) / 2);
            foreach (int item in items) Game.UseItemM.UseItem(item, forceUse: true);
        });
        return true;
    }

    /// <summary>Returns false if the pet doesn't exist.</summary>
    public static bool TryStartWithPet(string number)
    {
        if (!int.TryParse(number, out int pet) || Game.PetM.GetPetByID(pet) is null) return false;

        var pets = Game.CurPlayer.PetInfo;
        pets.petLevels[pet] = petLevel;
        pets.curPet = pet;
        SpellTryout.StartWithRepeatedAction(Game.PetM.DoPetAction);
        return true;
    }
}
