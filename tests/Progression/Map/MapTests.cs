/*
 * Checks which map nodes are open, and which prizes a run wins on them. The tests write node
 * states, scores and prize flags straight into the current hero and the game data, then ask
 * Game.MapM for the outcome. Where a test needs a certain rule, it overwrites the score ranges,
 * prizes or chances of a node before the call. Consolation prizes are drawn at random, so those
 * tests either repeat the draw or leave only one likely result.
 */
using Tormalyn;

namespace Tests.Progression;

public class MapTests : GameTestBase
{
    static PlayerDef Hero => PlayerManager.CurPlayer;
    static MapInfo Map => Hero.MapInfo;
    static MapNodeDef[] Nodes => Game.Data.mapNodeData.mapData;

    [Fact]
    public void All_other_map_nodes_are_locked_until_the_first_one_is_completed()
    {
        // Status 0 means not completed. The first node must be open even then, as it is the one
        // from which the others are reached.
        Map.nodeStatus[NodeId.VellsHouse] = 0;
        Assert.True(Game.MapM.GetIsNodeUnlocked(NodeId.VellsHouse));
        Assert.DoesNotContain(Nodes, node => node.id != NodeId.VellsHouse && node.GetIsUnlocked());
        Assert.Equal(NodeId.VellsHouse, Game.MapM.GetLatestNode()?.id);
    }

    [Fact]
    public void Map_node_is_locked_until_its_required_nodes_are_completed_and_its_key_items_are_found()
    {
        const int nodeId = 5;
        // Each row pairs a node id with the lowest status that it needs. Here node 4 must have at
        // least status 3, so 2 keeps node 5 locked while 3 and 6 open it. The key item counts as
        // found at status 1 or 2, but not at 0.
        Nodes[nodeId].requiredNodes = new[,] { { 4, 3 } };
        Nodes[nodeId].requiredKeyItems = [KeyItemId.GladiatorsCoin];
        Map.nodeStatus[NodeId.VellsHouse] = 1;

        (int NodeStatus, int KeyItemStatus, bool IsUnlocked)[] expected =
            [(2, 1, false), (3, 1, true), (6, 1, true), (3, 0, false), (3, 2, true)];
        foreach (var (nodeStatus, keyItemStatus, isUnlocked) in expected)
        {
            Map.nodeStatus[4] = nodeStatus;
            Hero.KeyItemInfo.keyItems[KeyItemId.GladiatorsCoin] = keyItemStatus;
            Assert.Equal((nodeStatus, keyItemStatus, isUnlocked),
                (nodeStatus, keyItemStatus, Game.MapM.GetIsNodeUnlocked(nodeId)));
        }
    }

    [Fact]
    public void Run_wins_only_one_prize_of_its_map_node_even_if_the_score_is_enough_for_several()
    {
        // At least three prizes are needed to tell one award from several, because the score is
        // high enough for more than one.
        var node = Nodes.First(node => node.nodeType == E.NodeType.Challenge && node.mapNodePrizes?.Length > 2);
        Game.PlayerM.score = 10_000_000;
        Assert.True(Game.MapM.CheckNodePrize(node));
        // The pair holds the number of prizes and the number collected. One collected prize moves
        // the next index to 1.
        Assert.Equal([node.mapNodePrizes!.Length, 1], node.GetPrizesCollected());
        Assert.Equal(1, Game.MapM.GetNextPrizeIndex(node.id));

        // A prize that can't be awarded twice reports false the second time, and the gold must
        // have grown by a single prize value.
        var uniquePrize = Game.Data.prizeData.data
            .First(prize => prize is { prizeType: PrizeTypes.Gold, awardedMultipleTimes: false });
        int goldBefore = Hero.currentGold;
        Assert.True(Game.MapM.AwardPrize(uniquePrize.id, showPopup: false));
        Assert.False(Game.MapM.AwardPrize(uniquePrize.id, showPopup: false));
        Assert.Equal((int)uniquePrize.prizeValue, Hero.currentGold - goldBefore);
    }

    [Fact]
    public void Every_defined_prize_can_be_given()
    {
        foreach (var prize in Game.Data.prizeData.data) Assert.True(Game.MapM.AwardPrize(prize.id, showPopup: false));
        // Covers each entry of the list, so an entry that no prize definition fills would fail
        // here too.
        Assert.All(Map.prizesCollected, isCollected => Assert.Equal(1, isCollected));
    }

    [Fact]
    public void Consolation_prize_depends_on_the_score_and_is_never_the_same_twice_in_a_row()
    {
        var node = FindNodeWithConsolationPrizes();
        (int Score, bool HasPrize)[] expected = [(99, false), (100, true), (9999, true), (1_000_001, false)];
        // The score ranges of this node run from 100 to 1,000,000, both included, so 99 and
        // 1,000,001 fall just outside and win nothing.
        foreach (var (score, hasPrize) in expected)
        {
            for (int i = 0; i < 20; i++)
            {
                int previousPrize = Game.MapM.lastPrizeWon;
                Game.PlayerM.score = score;
                Assert.Equal((score, hasPrize), (score, Game.MapM.CheckForConsolationPrize(node)));
                // With a prize, the last prize must differ from the one before; without one, it
                // must stay as it was.
                Assert.Equal(hasPrize, previousPrize != Game.MapM.lastPrizeWon);
            }
        }
    }

    [Fact]
    public void Consolation_prize_is_given_again_if_no_other_prize_is_left()
    {
        var node = FindNodeWithConsolationPrizes();
        // One score range from 0 to 10 contains the score 5. The columns of the next two arrays
        // belong together: prize 3 has chance 1 and prize 4 has chance 0, so 3 is the only
        // candidate even right after it was won.
        node.scoreNeeded = new[,] { { 0, 10 } };
        node.tierRewards = new[,] { { 3, 4 } };
        node.prizeChances = new[,] { { 1, 0 } };
        Game.PlayerM.score = 5;
        Assert.True(Game.MapM.CheckForConsolationPrize(node) && Game.MapM.CheckForConsolationPrize(node));
        Assert.Equal(3, Game.MapM.lastPrizeWon);
    }

    [Fact]
    public void Consolation_prize_that_can_be_won_only_once_is_not_drawn_again()
    {
        const int uniquePrize = 170;
        const int repeatablePrize = 154;
        var node = FindNodeWithConsolationPrizes();
        node.scoreNeeded = new[,] { { 0, 10 } };
        node.tierRewards = new[,] { { uniquePrize, repeatablePrize } };
        // The unique prize holds 999 of 1000 parts of the chance. Since it is already awarded, it
        // must drop out of the draw; if it stayed in, it would win nearly every time and the last
        // check would fail.
        node.prizeChances = new[,] { { 999, 1 } };
        Game.MapM.AwardPrize(uniquePrize, showPopup: false);
        Game.MapM.CheckForConsolationPrize(node);
        Assert.Equal(repeatablePrize, Game.MapM.lastPrizeWon);
    }

    /// <summary>
    /// Returns a challenge whose normal prizes are all collected, so that it gives only consolation prizes.
    /// </summary>
    static MapNodeDef FindNodeWithConsolationPrizes()
    {
        // Looks for the lowest bound in the first row and the highest bound in the last row. The
        // score limits in the tests above rely on exactly these two numbers.
        var node = Nodes.First(node => node.scoreNeeded is { } scoreRanges
            && scoreRanges[0, 0] == 100
            && scoreRanges[scoreRanges.GetLength(0) - 1, 1] == 1_000_000);
        // Prize ids serve as indexes into the list of collected prizes.
        foreach (int prizeId in node.mapNodePrizes!) Map.prizesCollected[prizeId] = 1;
        return node;
    }

    [Fact]
    public void Each_victory_in_a_battle_increases_the_map_completion()
    {
        int[] before = Game.MapM.GetCompleteCount();
        var battle = Nodes.First(node => node is { enabled: true, nodeType: E.NodeType.Battle });
        Map.nodeStatus[battle.id] = 4;
        // The total in the first place stays the same, while the second grows by the status of the
        // node: status 4 adds four, not one.
        Assert.Equal([before[0], before[1] + 4], Game.MapM.GetCompleteCount());
    }
}
