namespace Tormalyn;

/// <summary>A place on the world map.</summary>
public partial class MapNodeDef(int id, string name, E.NodeType nodeType, int subTypeID, int subTypeIDMaster, int areaSprite)
{
    public int id = id;
    public string name = name;
    public string? desc;
    public E.NodeType nodeType = nodeType;

    /// <summary>The run that starts here, and the one for masters. -1 is none.</summary>
    public int subTypeID = subTypeID, subTypeIDMaster = subTypeIDMaster;
    public int areaSprite = areaSprite;
    public string? areaName;
    public string spriteName = "nodeBattle";
    public bool spriteChanges = true;
    public int spriteOffset = 85;

    /// <summary>Pairs: a place, and the least status that it must have.</summary>
    public int[,]? requiredNodes;
    public int[]? requiredKeyItems;
    public int defaultStatus;
    public bool isHidden, isSecret, isBossBattle;
    public bool enabled = true;
    public string[] lockedText = ["Locked", "This area hasn't been unlocked yet!"];
    public float difficulty = 0.2f;
    public int[,]? nodeAccess;
    public EventTrigger[]? eventTriggers;
    public MapNodeTipInfo[]? mapNodeTipInfo;
    public MapShopInfo? mapShopInfo;

    /// <summary>Prizes in the order in which they are won, and those for finding the place.</summary>
    public int[]? mapNodePrizes, mapFoundPrize;
    public int challengeTicketCost;
    public string? challengeIcon;

    /// <summary>For each step of consolation: the scores from and to, the prizes, and their weights.</summary>
    public int[,]? scoreNeeded, tierRewards, prizeChances;

    static MapInfo Map => PlayerManager.CurPlayer.MapInfo;

    public int GetStatus() => Map.nodeStatus[id];
    public bool GetIsUnlocked() => Game.MapM.GetIsNodeUnlocked(id);

    public PrizeDef? GetNextPrizeDef()
    {
        foreach (int prize in mapNodePrizes ?? [])
            if (Map.prizesCollected[prize] != 1) return Game.Data.prizeData.data[prize];
        return null;
    }

    /// <summary>How many there are, and how many of them the hero has.</summary>
    public int[] GetPrizesCollected() => [mapNodePrizes?.Length ?? 0, mapNodePrizes?.Count(prize => Map.prizesCollected[prize] == 1) ?? 0];
}

/// <summary>What the guide of the map says somewhere.</summary>
public class MapNodeTipInfo(string text, float time, string spriteName)
{
    public string text = text;
    public float time = time;
    public string spriteName = spriteName;
}

public class MapShopInfo(ShopItem[] items, string merchantSprite, bool hideOwnedGearAndSpells)
{
    public List<ShopItem> items = [.. items];
    public string merchantSprite = merchantSprite;
    public bool hideOwnedGearAndSpells = hideOwnedGearAndSpells;
}

public class ShopItem(E.ShopItemTypes itemType, int id)
{
    public E.ShopItemTypes itemType = itemType;
    public int id = id;
}
