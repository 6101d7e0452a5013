namespace Tormalyn;

/// <summary>Spawns the pet that accompanies the hero in a run, and calculates the pet's values.</summary>
public partial class PetManager
{
    /// <summary>The cooldown if there is no pet.</summary>
    const float neverReady = 999;

    public Vector3 spawnPos = new(-0.9f, -3, 0);
    public SceneObject? curPetGO;
    public Pet? curPet;
    public PetDef? curPetDef;

    public bool CanPetAct => curPet.Exists() && curPet.CanAct;

    /// <summary>Spawns the equipped pet, and replaces the current one. Returns null if no pet can appear.</summary>
    public Pet? SpawnPet()
    {
        if (Game.GetRule(ModeRules.NoPets)) return null;
        if (GetEquippedPetDef() is not { } pet || pet.GetLevel() <= 0) return null;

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
        curPetGO = null;
        curPet = null;
        curPetDef = null;
    }

    /// <summary>Uses the pet's ability when the player calls the pet.</summary>
    public void DoPetAction()
    {
        if (!curPet.Exists()) return;
        curPet.PlayAnimAndDoEffect(wasBonus: false);
        CrusadeManager.UpdateProgress(CrusadeType.PetAction, 1);
        PlayerManager.CurPlayer.statsOverall[(int)E.StatsOverall.PetActions]++;
        Game.AchievementM.UpdateProgress(AchievementGoal.UsePetAction, 1);
    }

    public bool GetDoesPetHaveAction() => curPet.Exists() && curPet.GetModifiedTriggerRate() > 0;

    /// <summary>Returns the seconds until the pet can act, or the whole length of its cooldown.</summary>
    public float GetPetCooldown(bool getMax)
    {
        if (!curPet.Exists()) return neverReady;
        return getMax ? curPet.GetModifiedTriggerRate() : curPet.GetActionCooldown();
    }

    /// <summary>
    /// Returns the bonus of the equipped pet for an attribute of the hero. If <paramref name="isStatic"/> is false, the
    /// bonus is 0 until the pet has been spawned.
    /// </summary>
    public float GetPetAttribValue(E.Attribs attrib, bool isStatic)
    {
        const int baseValueCount = 3;
        if (GetEquippedPetDef() is not { } pet || pet.GetLevel() <= 0 || pet.attribs is null) return 0;
        if (!isStatic && !curPet.Exists()) return 0;

        float sum = 0;
        for (int i = 0; i < pet.attribs.Length; i++)
        {
            if (pet.attribs[i] != attrib) continue;
            float baseValue = i < baseValueCount ? GetBaseValue(pet, i) : 0;
            sum += baseValue + GetCharmBonus(pet, i);
        }
        return sum;
    }

    /// <summary>
    /// Returns one of the pet's four values, including the bonus from its charms. The pet's type decides what each
    /// value means.
    /// </summary>
    public float GetPetValue(int id, int valueIndex)
    {
        if (GetPetByID(id) is not { } pet || pet.GetLevel() <= 0) return 0;
        return GetBaseValue(pet, valueIndex) + GetCharmBonus(pet, valueIndex);
    }

    static float GetBaseValue(PetDef pet, int index)
    {
        float[]? valuesPerLevel = index switch
        {
            0 => pet.values0,
            1 => pet.values1,
            2 => pet.values2,
            3 => pet.values3,
            _ => null,
        };
        return valuesPerLevel is { Length: > 0 } ? valuesPerLevel[pet.GetLevel() - 1] : 0;
    }

    /// <summary>Returns the bonus of all active charms for one of the pet's values.</summary>
    float GetCharmBonus(PetDef pet, int valueIndex)
    {
        const int isOn = 1;
        float sum = 0;
        foreach (int id in pet.charmIds)
        {
            if (GetPetCharmByID(id) is not { } charm || charm.GetStatus() != isOn) continue;
            if (valueIndex < charm.values.Length) sum += charm.values[valueIndex];
        }
        return sum;
    }
}
