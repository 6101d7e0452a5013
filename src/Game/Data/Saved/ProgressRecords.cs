namespace Tormalyn;

/// <summary>The hero's pets and charms.</summary>
public class PetInfo
{
    public int curPet, petOrbs;
    public List<int> petLevels = [], petXP = [];

    /// <summary>0 for charms that the hero doesn't own, 1 for active and 2 for inactive ones.</summary>
    public List<int> petCharms = [];

    /// <summary>The id of the current pet. Changing this property or the next one also saves the heroes.</summary>
    public int CurPet
    {
        get => curPet;
        set
        {
            curPet = value;
            SaveDataManager.SavePlayerData();
        }
    }

    public int PetOrbs
    {
        get => petOrbs;
        set
        {
            petOrbs = value;
            SaveDataManager.SavePlayerData();
        }
    }

    public PetInfo() => Init();

    public void Init()
    {
        PlayerDef.EnsureCount(ref petLevels, Game.Data.pets.petData.Length);
        PlayerDef.EnsureCount(ref petXP, Game.Data.pets.petData.Length);
        PlayerDef.EnsureCount(ref petCharms, Game.Data.petCharms.petCharmData.Length);
    }
}

/// <summary>The hero's key items.</summary>
public class KeyItemInfo
{
    /// <summary>The status of each key item, as in <see cref="KeyItemStatus"/>.</summary>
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

/// <summary>The hero's progress on the world map.</summary>
public class MapInfo
{
    public int curNode = 1;
    public List<int> nodeStatus = [], modeBest = [], prizesCollected = [], modeCompleted = [];

    public int CurNode
    {
        get => curNode;
        set
        {
            curNode = value;
            SaveDataManager.SavePlayerData();
        }
    }

    public MapInfo() => Init();

    public void Init()
    {
        var nodes = Game.Data.mapNodeData.mapData;
        PlayerDef.EnsureCount(ref nodeStatus, nodes.Length);
        PlayerDef.EnsureCount(ref modeBest, Game.Data.gameModes.gameModeData.Length);
        PlayerDef.EnsureCount(ref modeCompleted, Game.Data.gameModes.gameModeData.Length);
        PlayerDef.EnsureCount(ref prizesCollected, Game.Data.prizeData.data.Length);
        foreach (var node in nodes)
        {
            if (node.enabled) nodeStatus[node.id] = Math.Max(nodeStatus[node.id], node.defaultStatus);
        }
    }

    /// <summary>
    /// Changes the status of a map node and saves the heroes. Unlocking a node (1) doesn't change a node that the hero
    /// has already completed.
    /// </summary>
    public void SetNodeStatus(int id, int value)
    {
        const int unlocked = 1;
        bool isAlreadyCompleted = value == unlocked && nodeStatus[id] > unlocked;
        if (!isAlreadyCompleted) nodeStatus[id] = value;
        SaveDataManager.SavePlayerData();
    }
}

/// <summary>The hero's legend levels and perks.</summary>
public class LegendInfo
{
    public int legendLevel, legendXP, perkPoints;
    public List<int> perkLevels = [];

    public LegendInfo() => Init();

    public void Init() => PlayerDef.EnsureCount(ref perkLevels, Game.Data.perkData.data.Length);
}
