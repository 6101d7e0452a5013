namespace Tormalyn;

public class PetInfo
{
    public int curPet, petOrbs;
    public List<int> petLevels = [], petXP = [];

    /// 0 not owned, 1 on, 2 off.
    public List<int> petCharms = [];

    /// Setting this or the next saves the heroes.
    public int CurPet { get => curPet; set { curPet = value; SaveDataManager.SavePlayerData(false); } }
    public int PetOrbs { get => petOrbs; set { petOrbs = value; SaveDataManager.SavePlayerData(false); } }
}

public class KeyItemInfo
{
    /// 0 not found, 1 on, 2 off.
    public List<int> keyItems = [];
    public List<int> keyItemLevels = [];

    public bool IsOn(int id) => keyItems[id] == 1;
}

public class MapInfo
{
    public int curNode = 1;
    public List<int> nodeStatus = [], modeBest = [], prizesCollected = [], modeCompleted = [];

    public int CurNode { get => curNode; set { curNode = value; SaveDataManager.SavePlayerData(false); } }

    /// Being opened never takes back what was achieved there.
    public void SetNodeStatus(int id, int value)
    {
        if (value != 1 || nodeStatus[id] <= 1) nodeStatus[id] = value;
        SaveDataManager.SavePlayerData(false);
    }
}

public class LegendInfo
{
    public int legendLevel, legendXP, perkPoints;
    public List<int> perkLevels = [];
}
