/*
 * Builds the 69 nodes of the world map, in which the index of a node is also its id. Stages come
 * from AddStages, while the other nodes go through AddNode, which stores the node and returns it
 * so that callers can set further fields. Nodes refer to each other by id alone, through pairs of
 * a required node and its status, so a node may require one that is added later. AddTexts has to
 * follow the methods that create nodes, because it changes them in place. In debug mode a last
 * step compares the sizes of the prize tables.
 */
#pragma warning disable format // Keep the columns of the tables.
namespace Tormalyn;

/// <summary>
/// The nodes of the world map: six areas whose stages end with a boss, and camps, shops and challenges. Saved games
/// contain the ids, so they must not change.
/// </summary>
public sealed partial class MapNodeData
{
    /// <summary>
    /// The ids 0 to 68 are all taken, and each slot is filled by one of the four methods that add
    /// nodes. A new node needs a larger array, and a slot left empty would make the debug check
    /// throw.
    /// </summary>
    public readonly MapNodeDef[] mapData = new MapNodeDef[69];

    public MapNodeData()
    {
        AddBattles();
        AddOtherNodes();
        AddChallenges();
        AddShops();
        AddTexts();
        if (Dbg.IsDebug) CheckConsolationPrizeCounts();
    }

    /// <summary>
    /// The number of difficulties is the number of stages, so the first node and mode of an area
    /// depend on the areas before it. A sixth value for Goblin Hills would create node 7, which
    /// Dark Forest then overwrites, and its master modes would run into mode 12. Each area after
    /// the first starts from the camp that its boss opens: boss 6 opens camp 54, which opens stage
    /// 7.
    /// </summary>
    void AddBattles()
    {
        // The last numbers are the difficulty of each stage, from 0 to 1.
        AddStages(0, "Goblin Hills",  firstNode:  2, firstMode:  2, previousNode:  1, secretNodes: 6..7,   0.1f, 0.1f, 0.1f, 0.1f, 0.1f);
        AddStages(1, "Dark Forest",   firstNode:  7, firstMode: 12, previousNode: 54, secretNodes: 7..8,   0.2f, 0.2f, 0.2f, 0.3f, 0.3f, 0.3f);
        AddStages(2, "Gloom Caverns", firstNode: 13, firstMode: 24, previousNode: 55, secretNodes: 13..20, 0.4f, 0.4f, 0.4f, 0.5f, 0.5f, 0.5f, 0.5f);
        AddStages(3, "Deadly Marsh",  firstNode: 20, firstMode: 38, previousNode: 56, secretNodes: 20..21, 0.6f, 0.6f, 0.6f, 0.6f, 0.7f, 0.7f, 0.7f, 0.7f);
        AddStages(4, "Castle",        firstNode: 28, firstMode: 54, previousNode: 57, secretNodes: 28..29, 0.8f, 0.8f, 0.8f, 0.8f, 0.9f, 0.9f, 0.9f, 0.9f);
        AddStages(5, "Dark Castle",   firstNode: 36, firstMode: 70, previousNode: 58, secretNodes: 36..37, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1);
    }

    /// <summary>Adds the stages of an area. Each stage unlocks the next one, and the last one is the boss.</summary>
    void AddStages(
        int area, string name, int firstNode, int firstMode, int previousNode, Range secretNodes,
        params float[] difficulties)
    {
        const int completed = 1;
        int stageCount = difficulties.Length;
        for (int i = 0; i < stageCount; i++)
        {
            int id = firstNode + i;
            int mode = firstMode + i;
            // The normal modes of an area come first and its master modes follow in the same
            // order. Goblin Hills has five stages from mode 2 on, so stage 1-1 has modes 2 and 7,
            // and the boss 1-5 has modes 6 and 11. An area thus takes up twice as many modes as it
            // has stages.
            int masterMode = mode + stageCount;
            // The first stage has no stage before it in its area, so it depends on the node passed
            // in: the hero's house for the first area and a camp for the others.
            int requiredNode = i == 0 ? previousNode : id - 1;
            bool isBoss = i == stageCount - 1;
            // Areas and stages count from 0 in code but from 1 in names, so area 3 and index 3
            // give "4-4". The end of secretNodes is exclusive: 6..7 marks just node 6, and 13..20
            // marks nodes 13 to 19. Just the plain values of the range are read, so its ends must
            // not be counted from the end with ^.
            var node = new MapNodeDef(id, $"{area + 1}-{i + 1}", E.NodeType.Battle, mode, masterMode, area)
            {
                areaName = isBoss ? "Boss Battle" : name,
                isBossBattle = isBoss,
                isSecret = id >= secretNodes.Start.Value && id < secretNodes.End.Value,
                difficulty = difficulties[i],
                requiredNodes = new[,] { { requiredNode, completed } },
            };
            // Other stages keep the default sprite of MapNodeDef.
            if (isBoss) node.spriteName = "nodeBoss";
            mapData[id] = node;
        }
    }

    /// <summary>
    /// The pair at the end is the required node and its status, which AddNode turns into a table
    /// with one row. Without a pair requiredNodes is null, as for Vell's House and the Daily
    /// Dungeon. A mode that is left out becomes -1.
    /// </summary>
    void AddOtherNodes()
    {
        //      id  name                    type                sprite, offset       required node and status
        AddNode( 0, "Classic Arena",        E.NodeType.Endless, "nodeArena",    130, (1, 1), mode: 0, masterMode: 1);
        AddNode( 1, "Vell's House",         E.NodeType.Story,   "nodeHouse",    200);
        AddNode(54, "Camp 1",               E.NodeType.Story,   "nodeCamp",     155, (6, 1));
        AddNode(55, "Camp 2",               E.NodeType.Story,   "nodeCamp",     155, (12, 1));
        AddNode(56, "Camp 3",               E.NodeType.Story,   "nodeCamp",     155, (19, 1));
        AddNode(57, "Camp 4",               E.NodeType.Story,   "nodeCamp",     155, (27, 1));
        AddNode(58, "Camp 5",               E.NodeType.Story,   "nodeCamp",     155, (35, 1));
        AddNode(68, "Daily Dungeon",        E.NodeType.Dungeon, "dungeonMap_0", 85,  mode: 25);
        mapData[NodeId.VellsHouse].mapFoundPrize = [5];
        mapData[54].isSecret = true;

        // This node asks for two things: status 2 on node 12, the boss of the Dark Forest, and the
        // lantern as a key item.
        var grave = AddNode(66, "Cemetary Secret Node", E.NodeType.Story, "nodeGrave", 85, (12, 2));
        grave.requiredKeyItems = [KeyItemId.GhostsLantern];
        grave.isHidden = true;
        grave.mapFoundPrize = [138, 139];

        var lastCamp = AddNode(67, "Camp 6", E.NodeType.Story, "nodeCamp", 155, (45, 1));
        lastCamp.isSecret = true;
        lastCamp.mapFoundPrize = [140, 141, 142];
    }

    /// <summary>Adds a node whose sprite doesn't change.</summary>
    MapNodeDef AddNode(
        int id, string name, E.NodeType type, string sprite, int spriteOffset,
        (int Node, int Status)? requirement = null, int mode = -1, int masterMode = -1) =>
        mapData[id] = new(id, name, type, mode, masterMode, areaSprite: 0)
        {
            spriteName = sprite,
            spriteChanges = false,
            spriteOffset = spriteOffset,
            requiredNodes = requirement is var (node, status) ? new[,] { { node, status } } : null,
        };

    void AddChallenges()
    {
        //           id  name       required node  icon                               prizes                      scores for better consolation prizes
        AddChallenge(46, "Goblin Horde",       6, "challengeicon_goblinHorde",       [102, 103, 104, 105, 106],  [100, 10000, 40000, 75000]);
        AddChallenge(47, "Bat Battalion",     12, "challengeicon_batBattalion",      [107, 108, 109, 110, 111],  [100, 2500, 7000, 11000]);
        AddChallenge(48, "Ooze Army",         19, "challengeicon_oozeArmy",          [112, 113, 114, 115, 116],  [100, 9000, 25000, 60000]);
        AddChallenge(49, "Swamp Stomp",       27, "challengeicon_swampStomp",        [117, 118, 119, 120, 121],  [100, 2501, 10001, 40001]);
        AddChallenge(50, "Castle Crusade",    35, "challengeicon_castleCrusade",     [122, 123, 124, 125, 126],  [100, 2501, 10001, 40001]);
        AddChallenge(51, "Lich's Legion",     45, "challengeicon_lichsLegion",       [127, 128, 129, 130, 131],  [100, 2501, 10001, 40001]);
        AddChallenge(53, "Archery",            6, "challengeicon_target",            [0, 1, 2, 3, 4],            [100, 1000, 2500, 6000], E.NodeType.Minigame, "nodeMiniGame");

        // Boss Rush skips AddChallenge, so it has no icon, score ranges or consolation prizes. It
        // is added all the same, because its slot must not stay null.
        var bossRush = AddScoreNode(52, "Boss Rush", E.NodeType.Challenge, "nodeChallenge", (44, 2), [0, 1, 2]);
        bossRush.isHidden = true;
        bossRush.enabled = false;
    }

    void AddChallenge(
        int id, string name, int requiredNode, string icon, int[] prizes, int[] minScores,
        E.NodeType type = E.NodeType.Challenge, string sprite = "nodeChallenge")
    {
        const int maxScore = 1_000_000;
        var node = AddScoreNode(id, name, type, sprite, (requiredNode, 1), prizes);
        node.isSecret = true;
        node.challengeIcon = icon;
        // Each row is a tier with its lowest and highest score. Goblin Horde gets 100 to 9999,
        // 10000 to 39999, 40000 to 74999 and 75000 to 1000000. The minimum scores must rise, or a
        // range would end before it starts, and a score below the first one belongs to no tier.
        // There must be four of them, to match the four rows of consolation prizes.
        node.scoreNeeded = new int[minScores.Length, 2];
        for (int tier = 0; tier < minScores.Length; tier++)
        {
            bool isLastTier = tier == minScores.Length - 1;
            node.scoreNeeded[tier, 0] = minScores[tier];
            node.scoreNeeded[tier, 1] = isLastTier ? maxScore : minScores[tier + 1] - 1;
        }

        // Each call builds new arrays, so the challenges don't share their tables, although the
        // contents are equal.
        var (prizeIds, chances) = CreateConsolationPrizes();
        node.tierRewards = prizeIds;
        node.prizeChances = chances;
    }

    /// <summary>Adds a node with a game mode in which only the score counts.</summary>
    MapNodeDef AddScoreNode(
        int id, string name, E.NodeType type, string sprite, (int, int) requirement, int[] prizes)
    {
        // Adding 44 continues the numbering after the stages, whose last master mode is 89: node
        // 46 gets mode 90 and node 53 gets mode 97. Changing the number of stages would shift this
        // offset. There is no master mode, so that stays at -1.
        var node = AddNode(id, name, type, sprite, 85, requirement, mode: id + 44);
        node.mapNodePrizes = prizes;
        node.challengeTicketCost = 1;
        return node;
    }

    /// <summary>
    /// Returns the consolation prizes for each score tier, and how likely each prize is. The first prizes of a tier are
    /// the most likely ones.
    /// </summary>
    static (int[,] Prizes, int[,] Chances) CreateConsolationPrizes()
    {
        // The position in a row decides how likely a prize is, so the order matters. Prize 243 has
        // a chance of 160 in the first tier, at index 20, but 960 in the third, at index 0.
        int[][] prizeTiers =
        [
            [143, 144, 145, 146, 147, 148, 149, 150, 151, 152, 153, 154, 155, 156, 157, 158, 159, 160, 161, 162, 243, 244, 245, 246, 247],
            [154, 155, 156, 157, 158, 163, 164, 243, 244, 245, 246, 165, 166, 167, 168, 169, 170, 171, 172, 173, 174, 175, 176, 177, 248],
            [243, 244, 245, 246, 177, 170, 174, 173, 175, 178, 179, 180, 181, 182, 183, 184, 185, 163, 164, 166, 154, 158, 186, 187, 249],
            [249, 182, 185, 186, 187, 178, 188, 189, 190, 170, 163, 164, 171, 172, 173, 175, 174, 194, 192, 193, 240, 241, 242, 191, 239],
        ];
        // Each row must have at least this many prizes, or the loop below throws. Further ones
        // would be ignored.
        const int prizeCount = 25;
        int[,] prizes = new int[prizeTiers.Length, prizeCount];
        int[,] chances = new int[prizeTiers.Length, prizeCount];
        for (int tier = 0; tier < prizeTiers.Length; tier++)
        {
            for (int i = 0; i < prizeCount; i++)
            {
                prizes[tier, i] = prizeTiers[tier][i];
                // The chance falls by 40 per place, from 960 at index 0 to 80 at index 22. The
                // formula would give 40 and 0 for the last two places, so they have their own
                // values, and the last prize can still be won. A tier adds up to 12010, so these
                // are weights and not percentages.
                chances[tier, i] = i switch
                {
                    23 => 10,
                    24 => 40,
                    _ => 960 - 40 * i,
                };
            }
        }
        return (prizes, chances);
    }

    void AddShops()
    {
        //      id  name                    sprite          required node and status, items
        AddShop(59, "Goblin Hills Shop",    "nodeShop",     (6, 1),  Gear(93, 42, 91), Items(44, 32, 35, 0, 2));
        AddShop(60, "Traveling Merchant",   "nodeMerchant", (12, 1), Spells(15), Gear(5, 28, 41), Items(45, 26, 30, 34));
        AddShop(63, "Marsh Shop",           "nodeShop",     (23, 1), KeyItem(KeyItemId.AncientGrimoire), Gear(30, 14, 62), Spells(16), Items(27, 28, 4));
        AddShop(64, "Castle Shop",          "nodeShop",     (34, 1), KeyItem(KeyItemId.HPPotRecipe), Gear(56, 76, 70, 78), Items(41, 26, 29));
        AddShop(65, "Dark Castle Merchant", "nodeMerchant", (44, 1), Gear(114, 115, 113, 82), Spells(13, 11), Items(37, 40));
        mapData[63].mapFoundPrize = [111];
        // Shops 61 and 62 are added below and set their own flags. The cast gives the list a type,
        // which foreach needs.
        foreach (int id in (int[])[59, 60, 63, 64, 65]) mapData[id].isSecret = true;

        var marshMerchant = AddShop(62, "Marsh Merchant", "nodeMerchant", (56, 1), KeyItem(KeyItemId.AncientGrimoire), Items(18));
        marshMerchant.isSecret = true;
        marshMerchant.enabled = false;

        // This shop only appears after the hero has completed all stages of Gloom Caverns in master mode.
        var cavernShop = AddShop(61, "Gloom Caverns Shop", "nodeShop", null, KeyItem(KeyItemId.MPPotRecipe),
            Gear(12, 33, 46), Items(33), Spells(3, 8, 9));
        cavernShop.isHidden = true;
        cavernShop.requiredNodes = new[,] { { 13, 2 }, { 14, 2 }, { 15, 2 }, { 16, 2 }, { 17, 2 }, { 18, 2 }, { 19, 2 } };
        cavernShop.mapFoundPrize = [126];
    }

    MapNodeDef AddShop(int id, string name, string sprite, (int, int)? requirement, params ShopItem[][] items)
    {
        var node = AddNode(id, name, E.NodeType.Shop, sprite, 85, requirement);
        // The groups are joined in the order of the call, so the first shop lists its three pieces
        // of gear before its five items.
        ShopItem[] allItems = [.. items.SelectMany(group => group)];
        node.mapShopInfo = new(allItems, merchantSprite: "insert text here", hideOwnedGearAndSpells: false);
        return node;
    }

    /// <summary>
    /// These helpers return arrays, so that a row in AddShops can mix kinds of goods, each with its
    /// own list of ids.
    /// </summary>
    static ShopItem[] Gear(params int[] ids) => CreateShopItems(E.ShopItemTypes.Gear, ids);
    static ShopItem[] Items(params int[] ids) => CreateShopItems(E.ShopItemTypes.Item, ids);
    static ShopItem[] Spells(params int[] ids) => CreateShopItems(E.ShopItemTypes.Spell, ids);
    static ShopItem[] KeyItem(int id) => CreateShopItems(E.ShopItemTypes.KeyItem, id);

    static ShopItem[] CreateShopItems(E.ShopItemTypes type, params int[] ids) =>
        Array.ConvertAll(ids, id => new ShopItem(type, id));

    void CheckConsolationPrizeCounts()
    {
        foreach (var node in mapData)
        {
            // A node without prize tables passes, because null equals null here. If just one of
            // the tables is missing, a number is compared with null and the node is reported. The
            // error is logged and the game goes on.
            bool hasSameSize = node.tierRewards?.GetLength(0) == node.prizeChances?.GetLength(0)
                && node.tierRewards?.GetLength(1) == node.prizeChances?.GetLength(1);
            if (!hasSameSize) Log.Error($"[MapNodeData] rewards and chances differ at node: {node.id}");
        }
    }
}
