namespace Tormalyn.Content;

/// <summary>
/// Items over and over against a crowd: <c>--screen item20</c>, or several together: <c>--screen item20+48+67</c>. And
/// a pet that is called all the time: <c>--screen pet4</c>.
/// </summary>
static class ItemTryout
{
    const int petLevel = 6;

    /// <summary>False when there is no such item.</summary>
    public static bool TryStart(string numbers)
    {
        int[] items = [.. numbers.Split('+').Select(number => int.TryParse(number, out int id) ? id : -1)];
        if (!items.All(id => (uint)id < (uint)Game.Data.useItems.useItemData.Length)) return false;
        SpellTryout.StartWithRepeatedAction(() =>
        {
            foreach (int item in items) Game.UseItemM.UseItem(item, forceUse: true);
        });
        return true;
    }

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
