namespace Tormalyn;

public partial class PetInfo
{
    public int curPet, petOrbs;
    public List<int> petLevels = [], petXP = [];

    /// 0 not owned, 1 on, 2 off.
    public List<int> petCharms = [];
}

public partial class KeyItemInfo
{
    /// 0 not found, 1 on, 2 off.
    public List<int> keyItems = [];
    public List<int> keyItemLevels = [];
}

public partial class MapInfo
{
    public int curNode = 1;
    public List<int> nodeStatus = [], modeBest = [], prizesCollected = [], modeCompleted = [];
}

public partial class LegendInfo
{
    public int legendLevel, legendXP, perkPoints;
    public List<int> perkLevels = [];
}
