namespace Tormalyn.Content;

/// <summary>
/// Shows the map of a hero who has reached a certain map node (<c>--screen map24</c>), or opens a map node
/// (<c>--screen node46</c>).
/// </summary>
static class MapTryout
{
    /// <summary>Returns false if the map node doesn't exist.</summary>
    public static bool TryShowMap(string number)
    {
        if (!int.TryParse(number, out int node) || !GameDetails.mapNodePath.Contains(node)) return false;
        ShowMap(node);
        return true;
    }

    /// <summary>Returns false if the map node doesn't exist.</summary>
    public static bool TryOpenNode(string number)
    {
        var nodes = Game.Data.mapNodeData.mapData;
        if (!int.TryParse(number, out int id) || id < 0 || id >= nodes.Length) return false;
        ShowCompleteMap();
        Game.MapM.DoNodeAction(nodes[id]);
        return true;
    }

    /// <summary>Shows the result of a challenge in which the hero has already won the first two prizes.</summary>
    public static void ShowChallengeResult(int score)
    {
        ShowCompleteMap();
        var challenge = Game.Data.mapNodeData.mapData[NodeId.GoblinHorde];
        foreach (int prize in challenge.mapNodePrizes!.Take(2)) Game.MapM.AwardPrize(prize, showPopup: false);
        PopupChallengeOver.Show(challenge, score);
    }

    public static void ShowConsolationPrize(int tier)
    {
        const int fourBombs = 154;
        ShowCompleteMap();
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData[NodeId.GoblinHorde];
        var prize = Game.MapM.GetPrizeDefByID(fourBombs);
        Game.PopupM.Open<PopupConsolationPrize>(E.PopupList.ConsolationPrize)?.SetValue(prize, tier);
    }

    /// <summary>Shows the map of a hero who has reached the last map node.</summary>
    static void ShowCompleteMap() => ShowMap(GameDetails.mapNodePath[^1]);

    static void ShowMap(int reachedNode)
    {
        var hero = Game.CurPlayer;
        var map = hero.MapInfo;

        // The further back a map node is on the path, the more often the hero has already won there.
        int reachedIndex = Array.IndexOf(GameDetails.mapNodePath, reachedNode);
        for (int i = 0; i <= reachedIndex; i++)
        {
            int victories = (reachedIndex - i) / 2;
            int status = Math.Clamp(victories, 1, MapManager.MasteredStatus);
            map.nodeStatus[GameDetails.mapNodePath[i]] = status;
        }
        map.curNode = reachedNode;

        hero.sawTutorial = true;
        hero.currentGold = 3450;
        hero.skillPoints = 3;
        hero.currencyChallengeTickets = Math.Max(hero.currencyChallengeTickets, 7);
        hero.KeyItemInfo.keyItems[KeyItemId.WorldMap] = 1;
        hero.KeyItemInfo.keyItems[KeyItemId.SpeakingStone] = 1;
        hero.tipsSeen[TipId.WorldMap] = 1;
        hero.tipsSeen[TipId.MasterMode] = 1;
        Game.UI.ShowPanel(UIManager.Panels.WorldMap);
    }
}
