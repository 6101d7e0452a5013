namespace Tormalyn;

/// <summary>
/// A pet. Its level is 0 if the hero doesn't own it, 1 after he has bought it, and one more after each upgrade.
/// </summary>
public class PetDef : BaseItemDef
{
    public string prefab;

    /// <summary>The price of each upgrade in pet orbs, and the experience that each upgrade takes.</summary>
    public int[] upgradeCost = [5, 10, 20, 40, 75], xpLevels = [50, 150, 300, 450, 600];
    public string[] upgradeText = ["Upgrade 1", "Upgrade 2", "Upgrade 3", "Upgrade 4", "Upgrade 5"];
    public float[] effectTimes;
    public float[] values0 = [], values1 = [], values2 = [], values3 = [];
    public E.Attribs[] attribs = [];
    public int[] charmIds = [-1, -1, -1, -1, -1];

    public PetDef(int id, int cost, string name, string desc, string prefab, float[] effectTimes)
    {
        this.id = id;
        this.cost = cost;
        this.name = name;
        this.desc = desc;
        this.prefab = prefab;
        this.effectTimes = effectTimes;
        itemType = E.ShopItemTypes.Pet;
    }

    public int GetLevel() => Hero.PetInfo.petLevels[id];
    public bool GetIsMaxLevel() => GetLevel() == upgradeCost.Length + 1;

    /// <summary>Returns the pet's experience, the experience that its current level takes, and 0.</summary>
    public int[] GetXP()
    {
        int level = GetLevel();
        bool canLevelUp = level > 0 && !GetIsMaxLevel();
        int neededXP = canLevelUp ? xpLevels[level - 1] : 0;
        return [Hero.PetInfo.petXP[id], neededXP, 0];
    }

    public override bool GetIsOwned() => GetLevel() > 0;
    public override bool GetIsEquipped() => Hero.PetInfo.curPet == id;
    public override bool GetIsMaxed() => GetIsMaxLevel();
    public override bool CanBeBought() => !GetIsOwned() && base.CanBeBought();
    public override int GetCost() => GetIsOwned() ? upgradeCost[GetLevel() - 1] : cost;
}

/// <summary>A charm that improves a pet.</summary>
public class PetCharmDef(int id, string name, string desc, int cost, int costType, int reqLevel)
{
    public int id = id;
    public string name = name, desc = desc;
    public int cost = cost, costType = costType, reqLevel = reqLevel;
    public bool isEnabled = true;
    public float effectTimeModifier;
    public float[] values = new float[4];

    /// <summary>Returns 0 if the hero doesn't own the charm, 1 if it is on and 2 if it is off.</summary>
    public int GetStatus() => PlayerManager.CurPlayer.PetInfo.petCharms[id];
    public void SetStatus(int status) => PlayerManager.CurPlayer.PetInfo.petCharms[id] = status;
}
