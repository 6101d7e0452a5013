namespace Tormalyn;

/// <summary>
/// The world map: six chains of stages, each ending at its boss, with camps, shops and challenges beside the road.
/// Heroes save their way by these ids.
/// </summary>
public sealed partial class MapNodeData
{
    public readonly MapNodeDef[] mapData = new MapNodeDef[69];

    public MapNodeData()
    {
        AddBattles();
        AddPlaces();
        AddChallenges();
        AddShops();
        AddTexts();
        if (Dbg.IsDebug) CheckConsolations();
    }

    void AddBattles()
    {
        //      name              node mode  from  secrets             how hard each stage is
        Area(0, "Goblin Hills",    2,   2,    1,   secrets: 6..7,     0.1f, 0.1f, 0.1f, 0.1f, 0.1f);
        Area(1, "Dark Forest",     7,  12,   54,   secrets: 7..8,     0.2f, 0.2f, 0.2f, 0.3f, 0.3f, 0.3f);
        Area(2, "Gloom Caverns",  13,  24,   55,   secrets: 13..20,   0.4f, 0.4f, 0.4f, 0.5f, 0.5f, 0.5f, 0.5f);
        Area(3, "Deadly Marsh",   20,  38,   56,   secrets: 20..21,   0.6f, 0.6f, 0.6f, 0.6f, 0.7f, 0.7f, 0.7f, 0.7f);
        Area(4, "Castle",         28,  54,   57,   secrets: 28..29,   0.8f, 0.8f, 0.8f, 0.8f, 0.9f, 0.9f, 0.9f, 0.9f);
        Area(5, "Dark Castle",    36,  70,   58,   secrets: 36..37,   1, 1, 1, 1, 1, 1, 1, 1, 1, 1);
    }

    /// <summary>
    /// Each stage opens the next, the last one is the boss. The modes for masters follow those of the whole area.
    /// </summary>
    void Area(int area, string name, int firstNode, int firstMode, int entrance, Range secrets, params float[] difficulty)
    {
        int stages = difficulty.Length;
        for (int i = 0; i < stages; i++)
        {
            int id = firstNode + i;
            bool boss = i == stages - 1;
            var node = mapData[id] = new(id, $"{area + 1}-{i + 1}", E.NodeType.Battle, firstMode + i, firstMode + stages + i, area)
            {
                areaName = boss ? "Boss Battle" : name,
                isBossBattle = boss,
                isSecret = id >= secrets.Start.Value && id < secrets.End.Value,
                difficulty = difficulty[i],
                requiredNodes = new[,] { { i == 0 ? entrance : id - 1, 1 } },
            };
            if (boss) node.spriteName = "nodeBoss";
        }
    }

    void AddPlaces()
    {
        Place( 0, "Classic Arena",        E.NodeType.Endless, "nodeArena",    130, (1, 1), mode: 0, master: 1);
        Place( 1, "Vell's House",         E.NodeType.Story,   "nodeHouse",    200).mapFoundPrize = [5];
        Place(54, "Camp 1",               E.NodeType.Story,   "nodeCamp",     155, (6, 1)).isSecret = true;
        Place(55, "Camp 2",               E.NodeType.Story,   "nodeCamp",     155, (12, 1));
        Place(56, "Camp 3",               E.NodeType.Story,   "nodeCamp",     155, (19, 1));
        Place(57, "Camp 4",               E.NodeType.Story,   "nodeCamp",     155, (27, 1));
        Place(58, "Camp 5",               E.NodeType.Story,   "nodeCamp",     155, (35, 1));
        Place(68, "Daily Dungeon",        E.NodeType.Dungeon, "dungeonMap_0", 85,  mode: 25);

        var grave = Place(66, "Cemetary Secret Node", E.NodeType.Story, "nodeGrave", 85, (12, 2));
        grave.requiredKeyItems = [KeyItemId.GhostsLantern];
        grave.isHidden = true;
        grave.mapFoundPrize = [138, 139];

        var lastCamp = Place(67, "Camp 6", E.NodeType.Story, "nodeCamp", 155, (45, 1));
        lastCamp.isSecret = true;
        lastCamp.mapFoundPrize = [140, 141, 142];
    }

    /// <summary>
    /// A place with one picture. <paramref name="needs"/> names another place and the least status that it must have.
    /// </summary>
    MapNodeDef Place(int id, string name, E.NodeType type, string sprite, int arrow, (int Node, int Status)? needs = null,
        int mode = -1, int master = -1) =>
        mapData[id] = new(id, name, type, mode, master, 0)
        {
            spriteName = sprite, spriteChanges = false, spriteOffset = arrow,
            requiredNodes = needs is var (node, status) ? new[,] { { node, status } } : null,
        };

    void AddChallenges()
    {
        //        id  name              after  icon                               prizes                      a better band of consolations from
        Challenge(46, "Goblin Horde",       6, "challengeicon_goblinHorde",       [102, 103, 104, 105, 106],  [100, 10000, 40000, 75000]);
        Challenge(47, "Bat Battalion",     12, "challengeicon_batBattalion",      [107, 108, 109, 110, 111],  [100, 2500, 7000, 11000]);
        Challenge(48, "Ooze Army",         19, "challengeicon_oozeArmy",          [112, 113, 114, 115, 116],  [100, 9000, 25000, 60000]);
        Challenge(49, "Swamp Stomp",       27, "challengeicon_swampStomp",        [117, 118, 119, 120, 121],  [100, 2501, 10001, 40001]);
        Challenge(50, "Castle Crusade",    35, "challengeicon_castleCrusade",     [122, 123, 124, 125, 126],  [100, 2501, 10001, 40001]);
        Challenge(51, "Lich's Legion",     45, "challengeicon_lichsLegion",       [127, 128, 129, 130, 131],  [100, 2501, 10001, 40001]);
        Challenge(53, "Archery",            6, "challengeicon_target",            [0, 1, 2, 3, 4],            [100, 1000, 2500, 6000], E.NodeType.Minigame, "nodeMiniGame");

        var rush = Contest(52, "Boss Rush", E.NodeType.Challenge, "nodeChallenge", (44, 2), [0, 1, 2]);
        rush.isHidden = true;
        rush.enabled = false;
    }

    void Challenge(int id, string name, int boss, string icon, int[] prizes, int[] bands, E.NodeType type = E.NodeType.Challenge,
        string sprite = "nodeChallenge")
    {
        var node = Contest(id, name, type, sprite, (boss, 1), prizes);
        node.isSecret = true;
        node.challengeIcon = icon;
        node.scoreNeeded = new int[bands.Length, 2];
        for (int band = 0; band < bands.Length; band++)
        {
            node.scoreNeeded[band, 0] = bands[band];
            node.scoreNeeded[band, 1] = band + 1 < bands.Length ? bands[band + 1] - 1 : 1000000;
        }
        (node.tierRewards, node.prizeChances) = Consolations();
    }

    MapNodeDef Contest(int id, string name, E.NodeType type, string sprite, (int, int) needs, int[] prizes)
    {
        var node = Place(id, name, type, sprite, 85, needs, mode: id + 44);
        node.mapNodePrizes = prizes;
        node.challengeTicketCost = 1;
        return node;
    }

    /// <summary>
    /// Four bands of prizes, the frequent ones first; only the last two of a band break the even slope.
    /// </summary>
    static (int[,] Prizes, int[,] Chances) Consolations()
    {
        int[][] bands =
        [
            [143, 144, 145, 146, 147, 148, 149, 150, 151, 152, 153, 154, 155, 156, 157, 158, 159, 160, 161, 162, 243, 244, 245, 246, 247],
            [154, 155, 156, 157, 158, 163, 164, 243, 244, 245, 246, 165, 166, 167, 168, 169, 170, 171, 172, 173, 174, 175, 176, 177, 248],
            [243, 244, 245, 246, 177, 170, 174, 173, 175, 178, 179, 180, 181, 182, 183, 184, 185, 163, 164, 166, 154, 158, 186, 187, 249],
            [249, 182, 185, 186, 187, 178, 188, 189, 190, 170, 163, 164, 171, 172, 173, 175, 174, 194, 192, 193, 240, 241, 242, 191, 239],
        ];
        const int count = 25;
        int[,] prizes = new int[bands.Length, count], chances = new int[bands.Length, count];
        for (int band = 0; band < bands.Length; band++)
            for (int i = 0; i < count; i++)
                (prizes[band, i], chances[band, i]) = (bands[band][i], i switch { 23 => 10, 24 => 40, _ => 960 - 40 * i });
        return (prizes, chances);
    }

    void AddShops()
    {
        Shop(59, "Goblin Hills Shop",    "nodeShop",     (6, 1),  Gear(93, 42, 91), Items(44, 32, 35, 0, 2)).isSecret = true;
        Shop(60, "Traveling Merchant",   "nodeMerchant", (12, 1), Spells(15), Gear(5, 28, 41), Items(45, 26, 30, 34)).isSecret = true;
        Shop(63, "Marsh Shop",           "nodeShop",     (23, 1), KeyItem(KeyItemId.AncientGrimoire), Gear(30, 14, 62), Spells(16), Items(27, 28, 4)).isSecret = true;
        Shop(64, "Castle Shop",          "nodeShop",     (34, 1), KeyItem(KeyItemId.HPPotRecipe), Gear(56, 76, 70, 78), Items(41, 26, 29)).isSecret = true;
        Shop(65, "Dark Castle Merchant", "nodeMerchant", (44, 1), Gear(114, 115, 113, 82), Spells(13, 11), Items(37, 40)).isSecret = true;
        mapData[63].mapFoundPrize = [111];

        var closed = Shop(62, "Marsh Merchant", "nodeMerchant", (56, 1), KeyItem(KeyItemId.AncientGrimoire), Items(18));
        closed.isSecret = true;
        closed.enabled = false;

        // He waits for those who have mastered every stage of the caverns.
        var rumor = Shop(61, "Gloom Caverns Shop", "nodeShop", null, KeyItem(KeyItemId.MPPotRecipe),
            Gear(12, 33, 46), Items(33), Spells(3, 8, 9));
        rumor.isHidden = true;
        rumor.requiredNodes = new[,] { { 13, 2 }, { 14, 2 }, { 15, 2 }, { 16, 2 }, { 17, 2 }, { 18, 2 }, { 19, 2 } };
        rumor.mapFoundPrize = [126];
    }

    MapNodeDef Shop(int id, string name, string sprite, (int, int)? needs, params ShopItem[][] stock)
    {
        var node = Place(id, name, E.NodeType.Shop, sprite, 85, needs);
        node.mapShopInfo = new([.. stock.SelectMany(shelf => shelf)], "insert text here", false);
        return node;
    }

    static ShopItem[] Gear(params int[] ids) => Shelf(E.ShopItemTypes.Gear, ids);
    static ShopItem[] Items(params int[] ids) => Shelf(E.ShopItemTypes.Item, ids);
    static ShopItem[] Spells(params int[] ids) => Shelf(E.ShopItemTypes.Spell, ids);
    static ShopItem[] KeyItem(int id) => Shelf(E.ShopItemTypes.KeyItem, id);
    static ShopItem[] Shelf(E.ShopItemTypes type, params int[] ids) => Array.ConvertAll(ids, id => new ShopItem(type, id));

    void CheckConsolations()
    {
        foreach (var node in mapData)
            if (node.tierRewards?.GetLength(0) != node.prizeChances?.GetLength(0)
                || node.tierRewards?.GetLength(1) != node.prizeChances?.GetLength(1))
                Log.Error($"[MapNodeData] rewards and chances differ at node: {node.id}");
    }
}
