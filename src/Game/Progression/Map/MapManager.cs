namespace Tormalyn;

/// <summary>The world map: which places are open, what happens there, and how much of it is done.</summary>
public partial class MapManager
{
    /// <summary>The status of a stage that was won once and then five times as a master.</summary>
    public const int MasteredStatus = 6;

    static MapInfo Info => PlayerManager.CurPlayer.MapInfo;
    static MapNodeDef[] Nodes => Game.Data.mapNodeData.mapData;

    public MapNodeDef? GetMapNodeByID(int id)
    {
        if (Nodes.ElementAtOrDefault(id) is { } node) return node;
        Log.Error($"ERROR! No Node data found by id {id}");
        return null;
    }

    /// <summary>0 until it is done, then 1; battles rise to 6 with each victory as a master.</summary>
    public int GetNodeStatus(int id) => GetMapNodeByID(id) is { } node ? Info.nodeStatus[node.id] : 0;

    public void SetNodeStatus(int id, int value) => Info.SetNodeStatus(id, value);

    public bool GetIsNodeUnlocked(int id)
    {
        if (GetMapNodeByID(id) is not { } node || node.id != NodeId.VellsHouse && GetNodeStatus(NodeId.VellsHouse) == 0) return false;
        for (int i = 0; i < node.requiredNodes?.GetLength(0); i++)
            if (GetNodeStatus(node.requiredNodes[i, 0]) < node.requiredNodes[i, 1]) return false;
        foreach (int item in node.requiredKeyItems ?? [])
            if (!Game.KeyItemM.Owned(item)) return false;
        return true;
    }

    public void DoNodeAction(MapNodeDef? node)
    {
        // What the guide still says of another place would lie over what opens here.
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

    /// <summary>How much there is to do on the map, and how much of it is done.</summary>
    public int[] GetCompleteCount()
    {
        int possible = 0, achieved = 0;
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
            possible += counts[0];
            achieved += counts[1];
        }
        float percent = MathF.Round((float)achieved / possible * 100);
        Game.AchievementM.UpdateProgress(AchievementGoal.FinishWorldMap, percent, forceEqualValue: true);
        return [possible, achieved];
    }

    /// <summary>Where to go next. The last place of the path is never pointed at.</summary>
    public MapNodeDef? GetLatestNode()
    {
        foreach (int id in GameDetails.mapNodePath.AsSpan()[..^1])
            if (GetNodeStatus(id) == 0 && GetIsNodeUnlocked(id)) return Nodes[id];
        return null;
    }

    /// <summary>Puts all battles to one status, or with -1 everything back to the beginning.</summary>
    public void ResetMapInfo(int status)
    {
        foreach (var node in Nodes)
            SetNodeStatus(node.id, status == -1 || node.nodeType != E.NodeType.Battle ? node.defaultStatus : status);
        for (int id = 0; id < Info.prizesCollected.Count; id++) Info.prizesCollected[id] = 0;
        Game.PopupM.CreateConfirmation(["Confirm", "Unlock prizes as well?"], callBackYes: AwardAllPrizes);
    }
}
