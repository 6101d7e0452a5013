namespace Tormalyn.Content;

/// <summary>The world map: six areas on top of each other, with the map nodes along a path.</summary>
static class PanelWorldMapLayout
{
    const int areaWidth = (int)WorldMapLayout.AreaWidth, areaHeight = (int)WorldMapLayout.AreaHeight;

    // Layers from back to front. The hero's sprite is between the map and the bars.
    const int mapDepth = LayerDepths.Panel + 1, barDepth = LayerDepths.Panel + 4, fadeDepth = LayerDepths.Panel + 5;

    /// <summary>
    /// The size of each kind of map node, by the name of its sprite. All others have the size of a stage.
    /// </summary>
    static readonly Dictionary<string, int> nodeSizes = new()
    {
        ["nodeHouse"] = 340, ["nodeCamp"] = 250, ["nodeArena"] = 240, ["dungeonMap_0"] = 225, ["nodeMerchant"] = 220,
        ["nodeShop"] = 205, ["nodeBoss"] = 188, ["nodeGrave"] = 170,
    };
    const int stageSize = 156;

    static readonly string[] areaNames =
        ["GOBLIN HILLS", "DARK FOREST", "GLOOM CAVERNS", "DEADLY MARSH", "CASTLE", "DARK CASTLE"];

    public static Node Panel => new FullScreenPanel("panelWorldMap")
    {
        With<PanelWorldMap>(),
        new Scroll("containerMap", at: default, size: (areaWidth, areaHeight), depth: mapDepth)
        {
            Each(areaNames.Select((_, i) => new Image("land" + i, "worldMap_" + i, at: (0, i * areaHeight),
                size: (areaWidth, areaHeight), depth: -2))),
            new("PrefabMapNodes", at: (-areaWidth / 2f, -areaHeight / 2f))
            {
                Each(areaNames.Select(AreaSign)),
                new Image("spriteRays", "fxRays", size: (460, 460), color: UiColors.Gold, depth: -1, active: false)
                {
                    Showcase.ContinuousRotation(secondsPerTurn: 6),
                },
                Each(Game.Data.mapNodeData.mapData.OrderBy(GetOrder).Select(MapNode)),
                Each(Wildlife.All),
                CharacterSprite.Hero("spriteHero", at: default, size: 0.62f),
                new Image("spriteArrow", "guideArrow", size: (110, 126), pivot: Pivot.Bottom, depth: 1)
                {
                    With<PositionTween>(t =>
                    {
                        t.Duration = 0.45f;
                        t.RepeatMode = RepeatMode.PingPong;
                        t.Curve = Curve.FromValues(0, 0.5f, 0.85f, 1);
                    }),
                },
            },
        },
        Header,
        Footer,
        new Image("spriteFade", "white", size: (1600, 2100), color: UiColors.DarkPurple, active: false)
        {
            With<Layer>(l => l.Depth = fadeDepth),
            With<AlphaTween>(t =>
            {
                t.From = 1;
                t.To = 0;
                t.Duration = 1.2f;
            }),
        },
    };

    /// <summary>
    /// Returns a sort key that puts the nodes in the order of the path, so that newly unlocked nodes are revealed in
    /// this order. Nodes that aren't on the path come last.
    /// </summary>
    static int GetOrder(MapNodeDef node)
    {
        int pathIndex = Array.IndexOf(GameDetails.mapNodePath, node.id);
        return pathIndex >= 0 ? pathIndex : GameDetails.mapNodePath.Length + node.id;
    }

    /// <summary>The sign with the name of an area, at the lower end of the area.</summary>
    static Node AreaSign(string areaName, int area)
    {
        // In the first area, the sign is moved to make space for the arena.
        int x = area == 0 ? 320 : 390;
        int y = area == 0 ? 274 : 235;
        return new Image("sign" + area, "notice", at: (x, area * areaHeight + y), size: (560, 118), depth: -1)
        {
            new Icon("spriteArea", "areaSprite_" + area, at: (-235, 0), size: 150, depth: -1),
            new Title("labelLand", areaName, at: (50, 0), size: 54, box: (400, 76), color: UiColors.Gold, depth: -1),
        };
    }

    static Node MapNode(MapNodeDef node)
    {
        int size = nodeSizes.GetValueOrDefault(node.spriteName, stageSize);
        bool isStage = node is { nodeType: E.NodeType.Battle, isBossBattle: false };

        // If the sprite depends on the status of the node, its name ends in a number. ButtonNode sets the right one.
        string sprite = node.spriteChanges ? node.spriteName + "_0" : node.spriteName;
        return new Icon("node" + node.id, sprite, at: WorldMapLayout.GetNodePosition(node.id), size: size)
        {
            With<TouchArea>(),
            With<ButtonNode>(b => b.nodeID = node.id),
            new Icon("spriteLock", "icon_lock", at: (size * 0.27f, -size * 0.2f), size: 58),
            new Title("labelStatus", "", at: (0, -size / 2f - 10), size: 34, active: false),
            Each(isStage ? [new Title("labelName", node.name, at: (0, -size * 0.42f), size: 40)] : []),
        };
    }

    static Node Header => new Box("cmpHeader", at: (0, BackButton.HeaderY))
    {
        With<Layer>(l => l.Depth = barDepth),
        new BackButton(UIManager.Panels.Player),
        new Counter("containerGold", "icon_coin", "labelGold", at: (-340, 0), width: 360),
        new Counter("containerEpicCoins", "icon_epicCoin", "labelAmount", at: (70, 0), width: 320),
        new Counter("buttonTickets", "icon_challengeTickets", "label", at: (430, 0), width: 270)
        {
            CurrencyDisplay.ShopLink(E.PopupList.TicketShop, 270),
        },
    };

    static Node Footer => new Box("containerFooter", at: (0, -905))
    {
        With<Layer>(l => l.Depth = barDepth),
        new Icon("spriteComplete", "percentOrb", at: (-640, 0), size: 200)
        {
            new Box("spriteGlass", size: (200, 200))
            {
                With<TouchArea>(),
                With<ButtonOvi>(b => b.popParentOnClick = true),
            },
        },
        new Title("labelComplete", "0%", at: (-640, 0), size: 56, box: (170, 80)),
        new Box("containerQuest", at: (310, 0))
        {
            new Icon("spriteQuest", "quest_Icon", size: 150)
            {
                With<TouchArea>(),
                With<ButtonCharQuest>(),
                new Icon("spriteNotif", "notifybig", at: (56, 56), size: 76, active: false),
            },
        },
        new Box("containerShop", at: (480, 0))
        {
            new RoundButton<ButtonGoPremiumShop>("buttonShop", "icon_storeGold", size: 140,
                sprite: "buttonMainGame_orange_round"),
            new Icon("spriteSale", "notifybig", at: (56, 56), size: 76, active: false),
        },
        new Box("containerUpgrade", at: (650, 0))
        {
            new RoundButton<ButtonOvi>("buttonUpgrade", "tabiconHero", size: 140, sprite: "buttonMainGame_orange_round"),
            new Icon("spritePoints", "notifybig", at: (56, 56), size: 80, active: false)
            {
                new Title("labelPoints", "0", size: 40, box: (64, 50)),
            },
        },
    };
}
