namespace Tormalyn.Content;

/// <summary>
/// The map as it looks to a hero who has come so far: <c>--screen map24</c>. And what opens there, without the way to
/// it: <c>--screen node46</c>.
/// </summary>
static class MapTryout
{
    /// <summary>False when there is no such place.</summary>
    public static bool TryShowMap(string number)
    {
        if (!int.TryParse(number, out int last) || Array.IndexOf(GameDetails.mapNodePath, last) is not (>= 0 and var steps)) return false;
        var hero = Game.CurPlayer;
        var map = hero.MapInfo;
        for (int i = 0; i <= steps; i++) map.nodeStatus[GameDetails.mapNodePath[i]] = Math.Max(1, Math.Min(6, (steps - i) / 2));
        map.curNode = last;
        hero.sawTutorial = true;
        hero.currentGold = 3450;
        hero.skillPoints = 3;
        hero.currencyChallengeTickets = Math.Max(hero.currencyChallengeTickets, 7);
        hero.KeyItemInfo.keyItems[KeyItemId.WorldMap] = hero.KeyItemInfo.keyItems[KeyItemId.SpeakingStone] = 1;
        hero.tipsSeen[TipId.WorldMap] = hero.tipsSeen[TipId.MasterMode] = 1;
        Game.UI.ShowPanel(UIManager.Panels.WorldMap);
        return true;
    }

    /// <summary>Everything is open.</summary>
    public static bool TryOpenNode(string number)
    {
        if (!int.TryParse(number, out int place) || place < 0 || place >= Game.Data.mapNodeData.mapData.Length) return false;
        TryShowMap("45");
        Game.MapM.DoNodeAction(Game.Data.mapNodeData.mapData[place]);
        return true;
    }

    public static void ShowChallengeResult(int score)
    {
        TryShowMap("45");
        foreach (int prize in (int[])[102, 103]) Game.MapM.AwardPrize(prize, showPopup: false);
        PopupChallengeOver.Show(Game.Data.mapNodeData.mapData[NodeId.GoblinHorde], score);
    }

    public static void ShowConsolationPrize(int tier)
    {
        TryShowMap("45");
        Game.ActiveMapNode = Game.Data.mapNodeData.mapData[NodeId.GoblinHorde];
        Game.PopupM.Open<PopupConsolationPrize>(E.PopupList.ConsolationPrize)?.SetValue(Game.MapM.GetPrizeDefByID(154), tier);
    }
}
