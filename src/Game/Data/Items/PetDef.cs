namespace Tormalyn;

/// <summary>A companion. Its level runs from 0, not owned, to one more than it has upgrades.</summary>
public class PetDef : BaseItemDef
{
    public string prefab;

    /// <summary>What leads from each level to the next: Pet Orbs, or experience.</summary>
    public int[] upgradeCost = [5, 10, 20, 40, 75], xpLevels = [50, 150, 300, 450, 600];
    public string[] upgradeText = ["Upgrade 1", "Upgrade 2", "Upgrade 3", "Upgrade 4", "Upgrade 5"];
    public float[] effectTimes;
    public float[] values0 = [], values1 = [], values2 = [], values3 = [];
    public E.Attribs[] attribs = [];
    public int[] charmIds = [-1, -1, -1, -1, -1];

    public PetDef(int id, int cost, string name, string desc, string prefab, float[] effectTimes)
    {
        (this.id, this.cost, this.name, this.desc, this.prefab, this.effectTimes) = (id, cost, name, desc, prefab, effectTimes);
        itemType = E.ShopItemTypes.Pet;
    }

    public int GetLevel() => Hero.PetInfo.petLevels[id];
    public bool GetIsMaxLevel() => GetLevel() == upgradeCost.Length + 1;

    /// <summary>What it has, what this level needs, and a 0.</summary>
    public int[] GetXP() => [Hero.PetInfo.petXP[id], GetLevel() is var level && level > 0 && !GetIsMaxLevel() ? xpLevels[level - 1] : 0, 0];

    public override bool GetIsOwned() => GetLevel() > 0;
    public override bool GetIsEquipped() => Hero.PetInfo.curPet == id;
    public override bool GetIsMaxed() => GetIsMaxLevel();
    public override bool CanBeBought() => !GetIsOwned() && base.CanBeBought();
    public override int GetCost() => GetIsOwned() ? upgradeCost[GetLevel() - 1] : cost;
}

/// <summary>A trinket that makes a pet better at one thing.</summary>
public class PetCharmDef(int id, string name, string desc, int cost, int costType, int reqLevel)
{
    public int id = id;
    public string name = name, desc = desc;
    public int cost = cost, costType = costType, reqLevel = reqLevel;
    public bool isEnabled = true;
    public float effectTimeModifier;
    public float[] values = new float[4];

    /// <summary>0 not owned, 1 on, 2 off.</summary>
    public int GetStatus() => PlayerManager.CurPlayer.PetInfo.petCharms[id];
    public void SetStatus(int status) => PlayerManager.CurPlayer.PetInfo.petCharms[id] = status;
}
