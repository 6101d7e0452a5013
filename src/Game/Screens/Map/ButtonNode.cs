namespace Tormalyn;

/// <summary>A node on the world map. Shows the hero's progress there and opens the node's popup.</summary>
public sealed class ButtonNode : ButtonOvi
{
    static readonly Color lockedColor = new(0.3f, 0.3f, 0.3f, 1);

    public int nodeID;
    public MapNodeDef? nodeDef;
    public Picture spriteIcon;

    /// <summary>The node's status as text. Only visible in debug mode.</summary>
    public Label labelStatus;

    /// <summary>
    /// True if the node has been unlocked since the map was last shown. It still looks locked until the map has played
    /// the node's unlock animation.
    /// </summary>
    public bool isNew;

    SceneObject spriteLock;
    PlayerDef? lastPlayer;
    bool wasUnlocked;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteIcon = Get<Picture>()!;
        labelStatus = Get<Label>("labelStatus");
        spriteLock = GetChild("spriteLock");
    }

    public void SetStatus()
    {
        nodeDef ??= Game.MapM.GetMapNodeByID(nodeID);
        if (nodeDef is not { } node) return;

        int status = node.GetStatus();
        bool isUnlocked = node.GetIsUnlocked();
        bool hasJustUnlocked = !wasUnlocked && lastPlayer == PlayerManager.CurPlayer;
        isNew = isUnlocked && (isNew || hasJustUnlocked);
        wasUnlocked = isUnlocked;
        lastPlayer = PlayerManager.CurPlayer;

        Object.SetActive(node.enabled);
        SetButtonSprite(GetSpriteName(node, status));
        spriteIcon.Color = isUnlocked && !isNew ? Color.White : lockedColor;
        spriteLock.SetActive(!isUnlocked || isNew);
        if (!isUnlocked && (node.isHidden || node.isSecret)) spriteIcon.Alpha = node.isHidden ? 0 : 0.5f;
        labelStatus.Object.SetActive(Dbg.IsDebug);
        labelStatus.Text = isUnlocked ? "Status: " + Invariant.Format(status) : GetLockedStatus(node);
    }

    static string GetSpriteName(MapNodeDef node, int status)
    {
        bool isMastered = node.nodeType == E.NodeType.Battle && status >= MapManager.MasteredStatus;
        if (isMastered) return node.spriteName + "_6";
        return node.spriteChanges ? $"{node.spriteName}_{Math.Min(status, 2)}" : node.spriteName;
    }

    static string GetLockedStatus(MapNodeDef node)
    {
        if (node.isHidden) return "hidden";
        return node.isSecret ? "secret" : "Locked";
    }

    /// <summary>Opens the node, or explains why it is still locked.</summary>
    public override void OnClick()
    {
        if (nodeDef is not { } node) return;

        if (!node.GetIsUnlocked())
        {
            Game.PopupM.ShowNotice(node.lockedText[0], node.lockedText[1]);
            return;
        }
        BulgeCallback = OpenNode;
        base.OnClick();
    }

    void OpenNode()
    {
        PlayerManager.CurPlayer.MapInfo.CurNode = nodeDef!.id;
        Game.UI.panelWorldMap.MoveHeroToCurrentNode();
        Game.MapM.DoNodeAction(nodeDef);
    }
}
