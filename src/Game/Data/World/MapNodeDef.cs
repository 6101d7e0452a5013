namespace Tormalyn;

/// <summary>A node on the world map: a stage, shop, camp or challenge.</summary>
public partial class MapNodeDef(
    int id, string name, E.NodeType nodeType, int subTypeID, int subTypeIDMaster, int areaSprite)
{
    public int id = id;
    public string name = name;
    public string? desc;
    public E.NodeType nodeType = nodeType;

    /// <summary>
    /// The ids of the game modes that start here: the normal one and the one for masters. -1 means none.
    /// </summary>
    public int subTypeID = subTypeID, subTypeIDMaster = subTypeIDMaster;
    public int areaSprite = areaSprite;
    public string? areaName;
    public string spriteName = "nodeBattle";
    public bool spriteChanges = true;
    public int spriteOffset = 85;

    /// <summary>Pairs of a node's id and the status that this node must have at least.</summary>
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

    /// <summary>
    /// The ids of the prizes in the order in which they are won, and of the prizes for finding the node.
    /// </summary>
    public int[]? mapNodePrizes, mapFoundPrize;
    public int challengeTicketCost;
    public string? challengeIcon;

    /// <summary>
    /// Consolation prizes: a row for each score range with its lowest and highest score, the ids of the prizes, and how
    /// likely each prize is.
    /// </summary>
    public int[,]? scoreNeeded, tierRewards, prizeChances;

    static MapInfo Map => PlayerManager.CurPlayer.MapInfo;

    public int GetStatus() => Map.nodeStatus[id];
    public bool GetIsUnlocked() => Game.MapM.GetIsNodeUnlocked(id);

    public PrizeDef? GetNextPrizeDef()
    {
        foreach (int prizeId in mapNodePrizes ?? [])
        {
            if (!HasCollected(prizeId)) return Game.Data.prizeData.data[prizeId];
        }
        return null;
    }

    /// <summary>Returns the number of prizes of this node, and how many of them the hero has won.</summary>
    public int[] GetPrizesCollected() => [mapNodePrizes?.Length ?? 0, mapNodePrizes?.Count(HasCollected) ?? 0];

    static bool HasCollected(int prizeId) => Map.prizesCollected[prizeId] == 1;
}

/// <summary>A tip from the guide on the world map.</summary>
public class MapNodeTipInfo(string text, float time, string spriteName)
{
    public string text = text;
    public float time = time;
    public string spriteName = spriteName;
}

/// <summary>The items that a shop on the world map sells.</summary>
public class MapShopInfo(ShopItem[] items, string merchantSprite, bool hideOwnedGearAndSpells)
{
    public List<ShopItem> items = [.. items];
    public string merchantSprite = merchantSprite;
    public bool hideOwnedGearAndSpells = hideOwnedGearAndSpells;
}

/// <summary>An item that a shop on the world map sells.</summary>
public class ShopItem(E.ShopItemTypes itemType, int id)
{
    public E.ShopItemTypes itemType = itemType;
    public int id = id;
}
