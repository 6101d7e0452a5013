namespace Tormalyn;

/// <summary>Pets between runs: who is owned, how far they have come, and which one comes along.</summary>
public partial class PetManager
{
    static PetInfo Info => PlayerManager.CurPlayer.PetInfo;

    public PetDef? GetPetByID(int id) => Game.Data.pets.petData.ElementAtOrDefault(id);
    public PetCharmDef? GetPetCharmByID(int id) => Game.Data.petCharms.petCharmData.ElementAtOrDefault(id);
    public PetDef? GetEquippedPetDef() => GetPetByID(Info.curPet);

    public int GetPetLevel(int id) => Info.petLevels[id];
    public int GetPetXP(int id) => Info.petXP[id];

    /// <summary>0 not owned, 1 on, 2 off.</summary>
    public int GetPetCharmStatus(int id) => Info.petCharms[id];
    public void SetPetCharmStatus(int id, int status) => Info.petCharms[id] = status;

    /// <summary>Whether the hero can pay is asked before, here as with levels.</summary>
    public void BuyPet(int id, bool removeGold)
    {
        if (removeGold && GetPetByID(id) is { } pet) Game.PlayerM.DecreaseCurrency(pet.GetCurrency(), pet.cost);
        AddPetLevel(id, removeOrbs: false);
    }

    /// <summary>The first level makes the pet the hero's, and it comes along at once.</summary>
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
        Info.CurPet = -1;
        if (Game.playerActive) DestroyPet();
    }

    /// <summary>What is still missing for the next level; -1 asks for the pet that comes along.</summary>
    public int GetXPNeeded(int id)
    {
        if (GetPetByID(id == -1 ? Info.curPet : id) is not { } pet || pet.GetIsMaxLevel() || pet.GetLevel() == 0) return 0;
        return pet.xpLevels[pet.GetLevel() - 1] - GetPetXP(pet.id);
    }

    /// <summary>Only the pet that comes along learns, and never more than this level can hold.</summary>
    public void AddXP(int amount, int id)
    {
        if (GetEquippedPetDef() is not { } pet)
        {
            Log.Error("Error, no pet equipped");
            return;
        }
        if (GetXPNeeded(-1) is var needed and > 0) Info.petXP[pet.id] += Math.Min(amount, needed);
    }

    public void RemovePetLevels()
    {
        UnequipPet();
        for (int id = 0; id < Info.petLevels.Count; id++) Info.petLevels[id] = Info.petXP[id] = 0;
        for (int id = 0; id < Info.petCharms.Count; id++) Info.petCharms[id] = 0;
    }
}
