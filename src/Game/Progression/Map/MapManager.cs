namespace Tormalyn;

/// <summary>Manages the nodes of the world map: which ones are unlocked, what they open, and their progress.</summary>
public partial class MapManager
{
    /// <summary>The status of a battle that was won once in normal mode and five times in master mode.</summary>
    public const int MasteredStatus = 6;

    static MapInfo Info => PlayerManager.CurPlayer.MapInfo;
    static MapNodeDef[] Nodes => Game.Data.mapNodeData.mapData;

    public MapNodeDef? GetMapNodeByID(int id)
    {
        if (Nodes.ElementAtOrDefault(id) is { } node) return node;
        Log.Error($"ERROR! No Node data found by id {id}");
        return null;
    }

    /// <summary>
    /// Returns 0 if a node isn't completed, and 1 if it is. The status of battles then goes up by 1 with each victory
    /// in master mode, to at most 6.
    /// </summary>
    public int GetNodeStatus(int id) => GetMapNodeByID(id) is { } node ? Info.nodeStatus[node.id] : 0;

    public void SetNodeStatus(int id, int value) => Info.SetNodeStatus(id, value);

    public bool GetIsNodeUnlocked(int id)
    {
        if (GetMapNodeByID(id) is not { } node) return false;

        // All nodes are locked until the player has visited the first one.
        if (node.id != NodeId.VellsHouse && GetNodeStatus(NodeId.VellsHouse) == 0) return false;

        for (int i = 0; i < node.requiredNodes?.GetLength(0); i++)
        {
            int requiredNodeId = node.requiredNodes[i, 0];
            int requiredStatus = node.requiredNodes[i, 1];
            if (GetNodeStatus(requiredNodeId) < requiredStatus) return false;
        }
        foreach (int keyItemId in node.requiredKeyItems ?? [])
        {
            if (!Game.KeyItemM.Owned(keyItemId)) return false;
        }
        return true;
    }

    /// <summary>Opens the popup of a map node, or starts its run.</summary>
    public void DoNodeAction(MapNodeDef? node)
    {
        // A tip about another node would cover the popup.
        Game.UI.CloseTipText("");

        switch (node?.nodeType)
        {
            case E.NodeType.Battle:
                Game.PopupM.Open<PopupNodeBattle>(E.PopupList.NodeBattle)?.SetValue(node);
                break;
            case E.NodeType.Shop:
                CheckForFoundItem(node);
                Game.PopupM.Open<PopupNodeMerchant>(E.PopupList.NodeMerchant)?.SetValue(node);
                break;
            case E.NodeType.Story:
                Game.PopupM.Open<PopupNodeStory>(E.PopupList.NodeStory)?.SetValue(node);
                break;
            case E.NodeType.Gamemode:
                Game.StartGame(Game.Data.gameModes.gameModeData[node.subTypeID], node);
                break;
            case E.NodeType.Challenge:
                Game.PopupM.Open<PopupNodeChallenge>(E.PopupList.NodeChallenge)?.SetValue(node);
                break;
            case E.NodeType.Minigame:
                Game.PopupM.Open<PopupNodeChallenge>(E.PopupList.NodeMinigame)?.SetValue(node);
                break;
            case E.NodeType.Endless:
                Game.PopupM.Open<PopupNodeEndless>(E.PopupList.NodeEndless)?.SetValue(node);
                break;
            case E.NodeType.Dungeon:
                PopupManager.ShowDungeonPopup(DungeonPopupType.Main);
                break;
        }
    }

    /// <summary>
    /// Returns the number of goals on the map and how many of them are achieved. Goals are prizes, victories and
    /// stories. Also updates the achievement for a complete map.
    /// </summary>
    public int[] GetCompleteCount()
    {
        int goalCount = 0;
        int achievedCount = 0;
        foreach (var node in Nodes)
        {
            if (!node.enabled) continue;
            int[] counts = node.nodeType switch
            {
                E.NodeType.Challenge or E.NodeType.Minigame => node.GetPrizesCollected(),
                E.NodeType.Battle => [MasteredStatus, node.GetStatus()],
                E.NodeType.Story => [1, node.GetStatus()],
                _ => [0, 0],
            };
            goalCount += counts[0];
            achievedCount += counts[1];
        }
        float percent = MathF.Round((float)achievedCount / goalCount * 100);
        Game.AchievementM.UpdateProgress(AchievementGoal.FinishWorldMap, percent, forceEqualValue: true);
        return [goalCount, achievedCount];
    }

    /// <summary>
    /// Returns the next node that the player should visit, or null. The last node of the path is never returned.
    /// </summary>
    public MapNodeDef? GetLatestNode()
    {
        foreach (int id in GameDetails.mapNodePath.AsSpan()[..^1])
        {
            if (GetNodeStatus(id) == 0 && GetIsNodeUnlocked(id)) return Nodes[id];
        }
        return null;
    }

    /// <summary>
    /// Sets the status of all battles, or resets all nodes to their default status if the value is -1.
    /// </summary>
    public void ResetMapInfo(int status)
    {
        foreach (var node in Nodes)
        {
            bool isReset = status == -1 || node.nodeType != E.NodeType.Battle;
            SetNodeStatus(node.id, isReset ? node.defaultStatus : status);
        }
        for (int id = 0; id < Info.prizesCollected.Count; id++) Info.prizesCollected[id] = 0;
        Game.PopupM.CreateConfirmation(["Confirm", "Unlock prizes as well?"], callBackYes: AwardAllPrizes);
    }
}
