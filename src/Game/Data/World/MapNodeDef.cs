namespace Tormalyn;

/// <summary>A node on the world map: a stage, shop, camp or challenge.</summary>
public partial class MapNodeDef(
    int id, string name, E.NodeType nodeType, int subTypeID, int subTypeIDMaster, int areaSprite)
{
    public int id = id;
    public string name = name;
    public string? desc;
    public E.NodeType nodeType = nodeType;

    /// <summary>The id of the game mode that starts at this node, or -1.</summary>
    public int subTypeID = subTypeID;

    /// <summary>The id of the master mode that starts at this node, or -1.</summary>
    public int subTypeIDMaster = subTypeIDMaster;
    public int areaSprite = areaSprite;
    public string? areaName;
    public string spriteName = "nodeBattle";

    /// <summary>If true, the sprite depends on the status of the node.</summary>
    public bool spriteChanges = true;

    /// <summary>The height above the node at which an arrow can point to it.</summary>
    public int spriteOffset = 85;

    /// <summary>Pairs of a node's id and the status that this node must have at least.</summary>
    public int[,]? requiredNodes;
    public int[]? requiredKeyItems;
    public int defaultStatus;

    /// <summary>If true, the map doesn't show the node until it is unlocked.</summary>
    public bool isHidden;

    /// <summary>If true, the map shows the node half transparent until it is unlocked.</summary>
    public bool isSecret;
    public bool isBossBattle;
    public bool enabled = true;
    public string[] lockedText = ["Locked", "This area hasn't been unlocked yet!"];
    public float difficulty = 0.2f;
    public int[,]? nodeAccess;
    public EventTrigger[]? eventTriggers;
    public MapNodeTipInfo[]? mapNodeTipInfo;
    public MapShopInfo? mapShopInfo;

    /// <summary>The ids of the prizes for playing here, in the order in which the hero wins them.</summary>
    public int[]? mapNodePrizes;

    /// <summary>The ids of the prizes that the hero gets when he finds the node.</summary>
    public int[]? mapFoundPrize;
    public int challengeTicketCost;
    public string? challengeIcon;

    /// <summary>The score ranges for consolation prizes: a row with the lowest and the highest score of each.</summary>
    public int[,]? scoreNeeded;

    /// <summary>The ids of the consolation prizes: a row for each score range.</summary>
    public int[,]? tierRewards;

    /// <summary>
    /// The weight of each prize in <see cref="tierRewards"/>. Prizes with higher weights are more likely.
    /// </summary>
    public int[,]? prizeChances;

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
