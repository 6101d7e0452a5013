namespace Tormalyn;

public class PetInfo
{
    public int curPet, petOrbs;
    public List<int> petLevels = [], petXP = [];

    /// <summary>0 not owned, 1 on, 2 off.</summary>
    public List<int> petCharms = [];

    /// <summary>Setting this or the next saves the heroes.</summary>
    public int CurPet { get => curPet; set { curPet = value; SaveDataManager.SavePlayerData(); } }
    public int PetOrbs { get => petOrbs; set { petOrbs = value; SaveDataManager.SavePlayerData(); } }

    public PetInfo() => Init();

    public void Init()
    {
        PlayerDef.EnsureCount(ref petLevels, Game.Data.pets.petData.Length);
        PlayerDef.EnsureCount(ref petXP, Game.Data.pets.petData.Length);
        PlayerDef.EnsureCount(ref petCharms, Game.Data.petCharms.petCharmData.Length);
    }
}

public class KeyItemInfo
{
    /// <summary>0 not found, 1 on, 2 off.</summary>
    public List<int> keyItems = [];
    public List<int> keyItemLevels = [];

    public KeyItemInfo() => Init();

    public void Init()
    {
        PlayerDef.EnsureCount(ref keyItems, Game.Data.keyItems.keyItemData.Length);
        PlayerDef.EnsureCount(ref keyItemLevels, Game.Data.keyItems.keyItemData.Length);
    }

    public bool IsOn(int id) => keyItems[id] == KeyItemStatus.On;
}

public class MapInfo
{
    public int curNode = 1;
    public List<int> nodeStatus = [], modeBest = [], prizesCollected = [], modeCompleted = [];

    public int CurNode { get => curNode; set { curNode = value; SaveDataManager.SavePlayerData(); } }

    public MapInfo() => Init();

    public void Init()
    {
        var nodes = Game.Data.mapNodeData.mapData;
        PlayerDef.EnsureCount(ref nodeStatus, nodes.Length);
        PlayerDef.EnsureCount(ref modeBest, Game.Data.gameModes.gameModeData.Length);
        PlayerDef.EnsureCount(ref modeCompleted, Game.Data.gameModes.gameModeData.Length);
        PlayerDef.EnsureCount(ref prizesCollected, Game.Data.prizeData.data.Length);
        foreach (var node in nodes)
            if (node.enabled) nodeStatus[node.id] = Math.Max(nodeStatus[node.id], node.defaultStatus);
    }

    /// <summary>Being opened never takes back what was achieved there.</summary>
    public void SetNodeStatus(int id, int value)
    {
        if (value != 1 || nodeStatus[id] <= 1) nodeStatus[id] = value;
        SaveDataManager.SavePlayerData();
    }
}

public class LegendInfo
{
    public int legendLevel, legendXP, perkPoints;
    public List<int> perkLevels = [];

    public LegendInfo() => Init();

    public void Init() => PlayerDef.EnsureCount(ref perkLevels, Game.Data.perkData.data.Length);
}
