using Tormalyn;

namespace Tests.Progression;

public class MapTests : GameTestBase
{
    static MapInfo Map => PlayerManager.CurPlayer.MapInfo;
    static MapNodeDef Node(int id) => Game.Data.mapNodeData.mapData[id];

    [Fact]
    public void The_house_comes_first()
    {
        Map.nodeStatus[NodeId.VellsHouse] = 0;
        Assert.True(Game.MapM.GetIsNodeUnlocked(NodeId.VellsHouse));
        Assert.DoesNotContain(Game.Data.mapNodeData.mapData,
            node => node.id != NodeId.VellsHouse && node.GetIsUnlocked());
        Assert.Equal(NodeId.VellsHouse, Game.MapM.GetLatestNode()?.id);
    }

    [Fact]
    public void A_place_opens_by_what_was_done_and_what_is_owned()
    {
        var node = Node(5);
        (node.requiredNodes, node.requiredKeyItems, Map.nodeStatus[NodeId.VellsHouse]) =
            (new[,] { { 4, 3 } }, [KeyItemId.GladiatorsCoin], 1);
        foreach (var (status, keyItem, opens) in ((int, int, bool)[])[(2, 1, false), (3, 1, true),
            (6, 1, true), (3, 0, false), (3, 2, true)])
        {
            (Map.nodeStatus[4], PlayerManager.CurPlayer.KeyItemInfo.keyItems[KeyItemId.GladiatorsCoin]) = (status, keyItem);
            Assert.Equal((status, keyItem, opens), (status, keyItem, Game.MapM.GetIsNodeUnlocked(5)));
        }
    }

    [Fact]
    public void A_run_wins_one_prize_and_each_only_once()
    {
        var node = Game.Data.mapNodeData.mapData.First(node => node.nodeType == E.NodeType.Challenge && node.mapNodePrizes?.Length > 2);
        Game.PlayerM.score = 10_000_000;
        Assert.True(Game.MapM.CheckNodePrize(node));
        Assert.Equal([node.mapNodePrizes!.Length, 1], node.GetPrizesCollected());
        Assert.Equal(1, Game.MapM.GetNextPrizeIndex(node.id));

        var once = Game.Data.prizeData.data.First(prize => prize is { prizeType: PrizeTypes.Gold, awardedMultipleTimes: false });
        int gold = PlayerManager.CurPlayer.currentGold;
        Assert.Equal((true, false),
            (Game.MapM.AwardPrize(once.id, showPopup: false), Game.MapM.AwardPrize(once.id, showPopup: false)));
        Assert.Equal((int)once.prizeValue, PlayerManager.CurPlayer.currentGold - gold);
    }

    [Fact]
    public void Every_prize_can_be_given()
    {
        foreach (var prize in Game.Data.prizeData.data) Assert.True(Game.MapM.AwardPrize(prize.id, showPopup: false));
        Assert.All(Map.prizesCollected, got => Assert.Equal(1, got));
    }

    [Fact]
    public void Consolation_is_drawn_by_score_and_never_twice_in_a_row()
    {
        var node = Consoling();
        foreach (var (score, comes) in ((int, bool)[])[(99, false), (100, true), (9999, true), (1_000_001, false)])
            for (int i = 0; i < 20; i++)
            {
                int last = Game.MapM.lastPrizeWon;
                Game.PlayerM.score = score;
                Assert.Equal((score, comes), (score, Game.MapM.CheckForConsolationPrize(node)));
                Assert.Equal(comes, last != Game.MapM.lastPrizeWon);
            }
    }

    [Fact]
    public void A_draw_with_a_single_prize_ends()
    {
        var node = Consoling();
        (node.scoreNeeded, node.tierRewards, node.prizeChances) = (new[,] { { 0, 10 } }, new[,] { { 3, 4 } }, new[,] { { 1, 0 } });
        Game.PlayerM.score = 5;
        Assert.True(Game.MapM.CheckForConsolationPrize(node) && Game.MapM.CheckForConsolationPrize(node));
        Assert.Equal(3, Game.MapM.lastPrizeWon);
    }

    [Fact]
    public void What_is_given_only_once_is_not_drawn_again()
    {
        const int once = 170, often = 154;
        var node = Consoling();
        (node.scoreNeeded, node.tierRewards, node.prizeChances) = (new[,] { { 0, 10 } }, new[,] { { once, often } }, new[,] { { 999, 1 } });
        Game.MapM.AwardPrize(once, showPopup: false);
        Game.MapM.CheckForConsolationPrize(node);
        Assert.Equal(often, Game.MapM.lastPrizeWon);
    }

    /// <summary>A challenge whose real prizes are all won.</summary>
    static MapNodeDef Consoling()
    {
        var node = Game.Data.mapNodeData.mapData.First(node =>
            node.scoreNeeded is { } bands && bands[0, 0] == 100 && bands[bands.GetLength(0) - 1, 1] == 1_000_000);
        foreach (int prize in node.mapNodePrizes!) Map.prizesCollected[prize] = 1;
        return node;
    }

    [Fact]
    public void The_map_counts_what_is_done()
    {
        int[] before = Game.MapM.GetCompleteCount();
        var battle = Game.Data.mapNodeData.mapData.First(node => node is { enabled: true, nodeType: E.NodeType.Battle });
        Map.nodeStatus[battle.id] = 4;
        Assert.Equal([before[0], before[1] + 4], Game.MapM.GetCompleteCount());
    }
}
