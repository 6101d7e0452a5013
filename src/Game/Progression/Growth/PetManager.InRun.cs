namespace Tormalyn;

/// <summary>The pet that runs along, and what it is worth to the hero.</summary>
public partial class PetManager
{
    const float neverReady = 999;

    public Vector3 spawnPos = new(-0.9f, -3, 0);
    public SceneObject? curPetGO;
    public Pet? curPet;
    public PetDef? curPetDef;

    public Pet? SpawnPet()
    {
        if (Game.GetRule(ModeRules.NoPets) || GetEquippedPetDef() is not { } pet || pet.GetLevel() <= 0) return null;
        DestroyPet();
        string path = "Prefabs/Pets/" + pet.prefab;
        if (Resources.FindTemplate(path) is not { } template)
        {
            Log.Error($"There is no pet {path}.");
            return null;
        }
        curPetDef = pet;
        curPetGO = World.Clone(template, spawnPos, Quaternion.Identity);
        curPet = curPetGO.Get<Pet>();
        Game.GetEffect("fxPetAppear", curPetGO.Transform.Position, Quaternion.Identity);
        return curPet;
    }

    public void DestroyPet()
    {
        Game.ZelkDestroy(curPetGO);
        (curPetGO, curPet, curPetDef) = (null, null, null);
    }

    /// <summary>The player calls it.</summary>
    public void DoPetAction()
    {
        if (!curPet.Exists()) return;
        curPet.PlayAnimAndDoEffect(wasBonus: false);
        CrusadeManager.UpdateProgress(CrusadeType.PetAction, 1);
        PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.PetActions]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.UsePetAction, 1);
    }

    public bool CanPetAct => curPet.Exists() && curPet.CanAct;

    public bool GetDoesPetHaveAction() => curPet.Exists() && curPet.GetModifiedTriggerRate() > 0;

    public float GetPetCooldown(bool getMax) =>
        !curPet.Exists() ? neverReady : getMax ? curPet.GetModifiedTriggerRate() : curPet.GetActionCooldown();

    /// <summary>
    /// What the pet that comes along adds to an attribute of the hero. In a run it has to be there;
    /// <paramref name="isStatic"/> asks outside of one.
    /// </summary>
    public float GetPetAttribValue(E.Attribs attrib, bool isStatic)
    {
        if (GetEquippedPetDef() is not { } pet || pet.GetLevel() <= 0 || pet.attribs is null || !isStatic && !curPet.Exists()) return 0;
        float sum = 0;
        for (int i = 0; i < pet.attribs.Length; i++)
            if (pet.attribs[i] == attrib) sum += (i < 3 ? OwnValue(pet, i) : 0) + CharmValue(pet, i);
        return sum;
    }

    /// <summary>One of the numbers that make the pet what it is, with its charms.</summary>
    public float GetPetValue(int id, int valueIndex) =>
        GetPetByID(id) is { } pet && pet.GetLevel() > 0 ? OwnValue(pet, valueIndex) + CharmValue(pet, valueIndex) : 0;

    static float OwnValue(PetDef pet, int index)
    {
        var values = index switch { 0 => pet.values0, 1 => pet.values1, 2 => pet.values2, 3 => pet.values3, _ => null };
        return values is { Length: > 0 } ? values[pet.GetLevel() - 1] : 0;
    }

    float CharmValue(PetDef pet, int index)
    {
        float sum = 0;
        foreach (int id in pet.charmIds)
            if (GetPetCharmByID(id) is { } charm && charm.GetStatus() == 1 && index < charm.values.Length) sum += charm.values[index];
        return sum;
    }
}
