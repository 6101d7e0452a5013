namespace Tormalyn;

/// <summary>Manages the pets that the hero owns, and their levels. This part is used between runs.</summary>
public partial class PetManager
{
    /// <summary>Parameters with this id refer to the equipped pet.</summary>
    const int equippedPetId = -1;
    const int noPet = -1;

    static PetInfo Info => PlayerManager.CurPlayer.PetInfo;

    public PetDef? GetPetByID(int id) => Game.Data.pets.petData.ElementAtOrDefault(id);
    public PetCharmDef? GetPetCharmByID(int id) => Game.Data.petCharms.petCharmData.ElementAtOrDefault(id);
    public PetDef? GetEquippedPetDef() => GetPetByID(Info.curPet);

    public int GetPetLevel(int id) => Info.petLevels[id];
    public int GetPetXP(int id) => Info.petXP[id];

    /// <summary>Returns 0 if the hero doesn't own the charm, 1 if it is on, and 2 if it is off.</summary>
    public int GetPetCharmStatus(int id) => Info.petCharms[id];
    public void SetPetCharmStatus(int id, int status) => Info.petCharms[id] = status;

    /// <summary>Gives a pet to the hero. The caller must check that he can afford it.</summary>
    public void BuyPet(int id, bool removeGold)
    {
        if (removeGold && GetPetByID(id) is { } pet) Game.PlayerM.DecreaseCurrency(pet.GetCurrency(), pet.cost);
        AddPetLevel(id, removeOrbs: false);
    }

    /// <summary>
    /// Levels up a pet. The first level makes it the hero's pet and equips it. The caller must check that the hero has
    /// enough Pet Orbs.
    /// </summary>
    public void AddPetLevel(int id, bool removeOrbs)
    {
        if (GetPetByID(id) is not { } pet) return;
        int level = GetPetLevel(id);
        if (!pet.GetIsMaxLevel())
        {
            if (removeOrbs && level > 0) Info.PetOrbs -= pet.upgradeCost[level - 1];
            Game.AchievementM.UpdateProgress(level == 0 ? AchievementGoal.BuyPet : AchievementGoal.UpgradePet, 1);
            Info.petLevels[id] = level + 1;
            Info.petXP[id] = 0;
        }
        if (GetPetLevel(id) == 1) EquipPet(id);
        SaveDataManager.SavePlayerData();
    }

    public void EquipPet(int id)
    {
        if (GetPetLevel(id) > 0) Info.CurPet = id;
    }

    public void UnequipPet()
    {
        Info.CurPet = noPet;
        if (Game.playerActive) DestroyPet();
    }

    /// <summary>
    /// Returns the experience that a pet needs for its next level, or 0 if it has the maximum level. -1 is the id of
    /// the equipped pet.
    /// </summary>
    public int GetXPNeeded(int id)
    {
        if (GetPetByID(id == equippedPetId ? Info.curPet : id) is not { } pet) return 0;
        if (pet.GetIsMaxLevel() || pet.GetLevel() == 0) return 0;
        return pet.xpLevels[pet.GetLevel() - 1] - GetPetXP(pet.id);
    }

    /// <summary>
    /// Gives experience to the equipped pet. Ignores <paramref name="id"/>. The pet keeps only as much as it needs for
    /// its next level.
    /// </summary>
    public void AddXP(int amount, int id)
    {
        if (GetEquippedPetDef() is not { } pet)
        {
            Log.Error("Error, no pet equipped");
            return;
        }
        int xpNeeded = GetXPNeeded(equippedPetId);
        if (xpNeeded > 0) Info.petXP[pet.id] += Math.Min(amount, xpNeeded);
    }

    public void RemovePetLevels()
    {
        UnequipPet();
        for (int id = 0; id < Info.petLevels.Count; id++)
        {
            Info.petXP[id] = 0;
            Info.petLevels[id] = 0;
        }
        for (int id = 0; id < Info.petCharms.Count; id++) Info.petCharms[id] = 0;
    }
}
