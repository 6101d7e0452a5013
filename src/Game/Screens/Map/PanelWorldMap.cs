/*
 * Keeps the map's nodes, footer and currency display in step with the current player, and lets him
 * scroll to and tap his nodes. Init activates the panel, calls UpdateContents and then either
 * starts the flight over the map or scrolls to the current node. UpdateContents first lets the
 * nodes read their status, then places the arrow and fills in the labels. Refresh and closing node
 * popups come back through it, so it must be repeatable, and isShowingNewNodes keeps a repeat from
 * starting a second unlock animation.
 */
namespace Tormalyn;

/// <summary>The world map: a scrolling path through six areas, with nodes for stages, shops and stories.</summary>
public sealed partial class PanelWorldMap : Panel, IRefreshable
{
    /// <summary>
    /// The arrow's travel above its lowest point, in the local units of the map nodes.
    /// </summary>
    const float arrowBounce = 40;

    public Widget containerUpgrade, containerQuest;
    public Picture spriteQuest, spriteNotif, spriteComplete, spriteArrow, spriteSale;
    public AlphaTween spriteFade;
    public Transform containerMap, mapNodes;
    public Label labelChallengeTickets, labelComplete, labelGold, labelEpic, labelSkillPoints;
    public ButtonOvi buttonComplete;

    /// <summary>All nodes, in the order of the path.</summary>
    public ButtonNode[] nodes = [];

    /// <summary>The next node of the story, marked with an arrow. Null if the story is completed.</summary>
    public MapNodeDef? lastNode;

    /// <summary>
    /// Looked up on each use, so the map follows a change of the current player.
    /// </summary>
    static PlayerDef Player => PlayerManager.CurPlayer;

    /// <summary>
    /// Looks up children by name and path, so renaming one in the layout means changing the string
    /// here.
    /// </summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        containerMap = GetChild("containerMap").Transform;
        mapNodes = containerMap.GetChild("PrefabMapNodes").Transform;
        view = containerMap.Object.Get<ScrollView>()!;
        // Includes inactive nodes, because SetStatus deactivates those whose definition is
        // disabled. The order found here matters: GetHeroPosition takes the following element as
        // the next node on the path.
        nodes = [.. mapNodes.Object.All<ButtonNode>(inactive: true)];
        spriteArrow = mapNodes.Get<Picture>("spriteArrow");
        spriteRays = mapNodes.Get<Picture>("spriteRays");
        spriteHero = mapNodes.GetChild("spriteHero").Transform;
        spriteFade = Get<AlphaTween>("spriteFade");

        var header = GetChild("cmpHeader");
        labelChallengeTickets = header.Get<Label>("buttonTickets/label");
        labelGold = header.Get<Label>("containerGold/labelGold");
        labelEpic = header.Get<Label>("containerEpicCoins/labelAmount");

        var footer = GetChild("containerFooter");
        labelComplete = footer.Get<Label>("labelComplete");
        spriteComplete = footer.Get<Picture>("spriteComplete");
        buttonComplete = footer.Get<ButtonOvi>("spriteComplete/spriteGlass");
        buttonComplete.ClickCallback = CompletePopup;
        containerQuest = footer.Get<Widget>("containerQuest");
        spriteQuest = footer.Get<Picture>("containerQuest/spriteQuest");
        spriteNotif = footer.Get<Picture>("containerQuest/spriteQuest/spriteNotif");
        containerUpgrade = footer.Get<Widget>("containerUpgrade");
        containerUpgrade.Get<ButtonOvi>("buttonUpgrade").ClickCallback = GoChar;
        labelSkillPoints = footer.Get<Label>("containerUpgrade/spritePoints/labelPoints");
        spriteSale = footer.Get<Picture>("containerShop/spriteSale");
    }

    /// <summary>
    /// The panel must be active before UpdateContents runs, since neither the hero nor the unlock
    /// animation starts on an inactive map.
    /// </summary>
    public override void Init(Context? ctx = null)
    {
        Game.SoundM.SetMusicTrackFaded(E.MusicList.Worldmap, 1);
        Game.CheckTip(TipId.WorldMap);
        if (Game.MapM.GetNodeStatus(NodeId.FirstStage) == 1) Game.CheckTip(TipId.MasterMode);
        Object.SetActive(true);
        SetTouchEnabled(isEnabled: true);
        UpdateContents();
        MetricTicker.SendOverMetrics();

        // Judged by completed nodes, not by visits: the flight repeats on each opening until the
        // completed count reaches 1. It controls the scrolling itself, so GoToNode is left to the
        // other branch.
        bool isFirstVisit = Game.MapM.GetCompleteCount()[1] < 1;
        if (isFirstVisit)
        {
            spriteFade.Object.SetActive(true);
            spriteFade.Restart();
            StartRoutine(MapSweep());
        }
        else
        {
            GoToNode();
        }
    }

    public override void Hide()
    {
        // MapSweep turns touch off until it ends, so leaving during the flight must turn it on
        // again.
        SetTouchEnabled(isEnabled: true);
        Game.UI.CloseTipText("");
        Object.SetActive(false);
    }

    public void Refresh() => UpdateContents();

    public void UpdateContents()
    {
        // Has to come before PlaceArrow, because SetStatus is what fills in a node's nodeDef, and
        // PlaceArrow does nothing without it.
        SetNodeStatuses();
        lastNode = Game.MapM.GetLatestNode();
        spriteArrow.Object.SetActive(lastNode is not null);
        if (lastNode is not null) PlaceArrow(lastNode.id);

        float completion = GetCompletion();
        labelComplete.Text = Invariant.Format(ToPercentage(completion)) + "%";
        // The exact comparison works because equal counts divide to exactly 1.
        spriteComplete.SpriteName = completion == 1 ? "percentOrb_master" : "percentOrb";
        labelChallengeTickets.Text = Invariant.Format(Player.currencyChallengeTickets);
        labelGold.Text = Invariant.Format(Player.currentGold);
        labelEpic.Text = Invariant.Format(Player.currencyEpicCoins);
        labelSkillPoints.Text = Invariant.Format(Player.skillPoints);
        // Toggles the parent, so that the badge around the number disappears along with it.
        labelSkillPoints.Transform.Parent!.Object.SetActive(Game.SkillM.CanLearnSkill);
        spriteSale.Object.SetActive(Game.Server.IsSaleActive());

        // A hero with no coins left still sees the counter if he has the key item. Tickets follow
        // the same rule below.
        bool knowsEpicCoins = Player.currencyEpicCoins > 0 || Game.KeyItemM.GetKeyItemStatus(KeyItemId.EpicKey) > 0;
        labelEpic.Transform.Parent!.Object.SetActive(knowsEpicCoins);
        bool knowsTickets = Player.currencyChallengeTickets > 0
            || Game.KeyItemM.GetKeyItemStatus(KeyItemId.SpecialInvitation) > 0;
        labelChallengeTickets.Transform.Parent!.Object.SetActive(knowsTickets);

        spriteQuest.SpriteName = "quest_Icon";
        spriteQuest.Object.SetActive(Player.crusades.Count > 0);
        spriteNotif.Object.SetActive(CrusadeManager.CompletedAQuest());
    }

    /// <summary>
    /// Updates the nodes before looking for new ones, since SetStatus sets isNew. On an inactive
    /// map the animation doesn't start, but isNew stays set, so a later call can still play it.
    /// </summary>
    public void SetNodeStatuses()
    {
        foreach (var node in nodes) node.SetStatus();
        MoveHeroToCurrentNode();
        bool canShowNewNodes = Object.IsActive && !isShowingNewNodes;
        if (canShowNewNodes && nodes.Any(node => node.isNew)) StartRoutine(ShowNewNodes());
    }

    ButtonNode? FindNode(int id) => Array.Find(nodes, node => node.nodeID == id);

    /// <summary>
    /// Lets the arrow bounce above a node, starting at the definition's offset. With a node at Y
    /// 200 and an offset of 60, it moves between 260 and 300. An unknown ID leaves the arrow where
    /// it was.
    /// </summary>
    public void PlaceArrow(int nodeID)
    {
        if (FindNode(nodeID) is not { nodeDef: { } def } node) return;

        var lowestPosition = node.Transform.LocalPosition + new Vector3(0, def.spriteOffset, 0);
        var tween = spriteArrow.Get<PositionTween>()!;
        tween.From = lowestPosition;
        tween.To = lowestPosition + new Vector3(0, arrowBounce, 0);
        spriteArrow.Transform.LocalPosition = lowestPosition;
    }

    /// <summary>Returns the completed fraction of the map, from 0 to 1.</summary>
    internal static float GetCompletion()
    {
        // The first count is the total and the second the completed nodes. A total of 0 gives 0
        // instead of a division by zero.
        int[] counts = Game.MapM.GetCompleteCount();
        int total = counts[0];
        int completed = counts[1];
        return total > 0 ? (float)completed / total : 0;
    }

    /// <summary>Converts a fraction to a percentage with one decimal place.</summary>
    internal static float ToPercentage(float fraction) => MathF.Round(fraction * 1000) / 10;

    /// <summary>Explains the completion percentage in the corner of the map.</summary>
    public void CompletePopup()
    {
        if (GetCompletion() == 1)
        {
            Game.PopupM.ShowNotice("Congrats!",
                "You earned 100%. Compete in challenges while we work hard on new levels!");
        }
        else
        {
            Game.PopupM.ShowNotice("Completion", "This is your World Map completion progress. Try to get 100%");
        }
    }

    public void GoChar() => Game.UI.ShowPanel(UIManager.Panels.Player);

    /// <summary>
    /// Backing out of the map leads to the hero's panel, like the upgrade button.
    /// </summary>
    protected override void OnFrame()
    {
        if (Game.CanBackOutPanel(Object)) GoChar();
    }
}
