namespace Tormalyn.Content;

/// <summary>Six lands above each other, the road through them, and whatever stands beside it.</summary>
static class PanelWorldMapLayout
{
    const int width = (int)WorldMapLayout.AreaWidth, height = (int)WorldMapLayout.AreaHeight;

    /// <summary>
    /// From the bottom: the land and its places, the hero, what belongs to the screen, and the dark before the first
    /// sight of it.
    /// </summary>
    const int map = LayerDepths.Panel + 1, bars = LayerDepths.Panel + 4, dark = LayerDepths.Panel + 5;

    /// <summary>In pixels; stages are the smallest.</summary>
    static readonly Dictionary<string, int> sizes = new()
    {
        ["nodeHouse"] = 340, ["nodeCamp"] = 250, ["nodeArena"] = 240, ["dungeonMap_0"] = 225, ["nodeMerchant"] = 220,
        ["nodeShop"] = 205, ["nodeBoss"] = 188, ["nodeGrave"] = 170,
    };
    const int stageSize = 156;

    static readonly string[] lands = ["GOBLIN HILLS", "DARK FOREST", "GLOOM CAVERNS", "DEADLY MARSH", "CASTLE", "DARK CASTLE"];

    public static Node Panel => new FullScreenPanel("panelWorldMap")
    {
        With<PanelWorldMap>(),
        new Scroll("containerMap", at: default, size: (width, height), depth: map)
        {
            Each(lands.Select((_, i) => new Image("land" + i, "worldMap_" + i, at: (0, i * height), size: (width, height), depth: -2))),
            new("PrefabMapNodes", at: (-width / 2f, -height / 2f))
            {
                Each(lands.Select(Sign)),
                new Image("spriteRays", "fxRays", size: (460, 460), color: UiColors.Gold, depth: -1, active: false)
                {
                    Showcase.ContinuousRotation(secondsPerTurn: 6),
                },
                Each(Game.Data.mapNodeData.mapData.OrderBy(Order).Select(Place)),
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
            With<Layer>(l => l.Depth = dark),
            With<AlphaTween>(t =>
            {
                t.From = 1;
                t.To = 0;
                t.Duration = 1.2f;
            }),
        },
    };

    /// <summary>From the house on; what is open at once comes last to light up.</summary>
    static int Order(MapNodeDef node) =>
        Array.IndexOf(GameDetails.mapNodePath, node.id) is var at and >= 0 ? at : GameDetails.mapNodePath.Length + node.id;

    /// <summary>Where each land begins. The first one makes room for the arena.</summary>
    static Node Sign(string land, int i) =>
        new Image("sign" + i, "notice", at: (i == 0 ? 320 : 390, i * height + (i == 0 ? 274 : 235)), size: (560, 118), depth: -1)
        {
            new Icon("spriteArea", "areaSprite_" + i, at: (-235, 0), size: 150, depth: -1),
            new Title("labelLand", land, at: (50, 0), size: 54, box: (400, 76), color: UiColors.Gold, depth: -1),
        };

    static Node Place(MapNodeDef node)
    {
        int size = sizes.GetValueOrDefault(node.spriteName, stageSize);
        bool isStage = node is { nodeType: E.NodeType.Battle, isBossBattle: false };
        return new Icon("node" + node.id, node.spriteName + (node.spriteChanges ? "_0" : ""), at: WorldMapLayout.GetNodePosition(node.id), size: size)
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
        With<Layer>(l => l.Depth = bars),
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
        With<Layer>(l => l.Depth = bars),
        new Icon("spriteComplete", "percentOrb", at: (-640, 0), size: 200)
        {
            new Box("spriteGlass", size: (200, 200)) { With<TouchArea>(), With<ButtonOvi>(b => b.popParentOnClick = true) },
        },
        new Title("labelComplete", "0%", at: (-640, 0), size: 56, box: (170, 80)),
        new Box("containerQuest", at: (310, 0))
        {
            new Icon("spriteQuest", "quest_Icon", size: 150)
            {
                With<TouchArea>(), With<ButtonCharQuest>(),
                new Icon("spriteNotif", "notifybig", at: (56, 56), size: 76, active: false),
            },
        },
        new Box("containerShop", at: (480, 0))
        {
            new RoundButton<ButtonGoPremiumShop>("buttonShop", "icon_storeGold", size: 140, sprite: "buttonMainGame_orange_round"),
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
