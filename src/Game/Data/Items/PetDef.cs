namespace Tormalyn;

/// A companion. Its level runs from 0, not owned, to one more than it has upgrades.
public partial class PetDef : BaseItemDef
{
    public string prefab;

    /// What leads from each level to the next: Pet Orbs, or experience.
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
}

/// A trinket that makes a pet better at one thing.
public partial class PetCharmDef(int id, string name, string desc, int cost, int costType, int reqLevel)
{
    public int id = id;
    public string name = name, desc = desc;
    public int cost = cost, costType = costType, reqLevel = reqLevel;
    public bool isEnabled = true;
    public float effectTimeModifier;
    public float[] values = new float[4];
}
