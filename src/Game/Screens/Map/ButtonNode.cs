namespace Tormalyn;

/// <summary>A place on the map. It shows how far the hero has got there, and opens what there is to do.</summary>
public sealed class ButtonNode : ButtonOvi
{
    static readonly Color dark = new(0.3f, 0.3f, 0.3f, 1);

    public int nodeID;
    public MapNodeDef? nodeDef;
    public Picture spriteIcon;

    /// <summary>For debugging only.</summary>
    public Label labelStatus;

    /// <summary>
    /// It has opened since the hero last saw it, and stays in the dark until the map shows it to him.
    /// </summary>
    public bool isNew;

    SceneObject spriteLock;
    PlayerDef? shownTo;
    bool wasOpen;

    protected override void OnCreate()
    {
        base.OnCreate();
        spriteIcon = Get<Picture>()!;
        labelStatus = Get<Label>("labelStatus");
        spriteLock = GetChild("spriteLock");
    }

    public void SetStatus()
    {
        if ((nodeDef ??= Game.MapM.GetMapNodeByID(nodeID)) is not { } node) return;
        int status = node.GetStatus();
        bool isOpen = node.GetIsUnlocked();
        isNew = isOpen && (isNew || !wasOpen && shownTo == PlayerManager.CurPlayer);
        wasOpen = isOpen;
        shownTo = PlayerManager.CurPlayer;

        Object.SetActive(node.enabled);
        bool isMastered = node.nodeType == E.NodeType.Battle && status >= MapManager.MasteredStatus;
        SetButtonSprite(isMastered ? node.spriteName + "_6"
            : node.spriteChanges ? node.spriteName + "_" + Invariant.Format(Math.Min(status, 2)) : node.spriteName);
        spriteIcon.Color = isOpen && !isNew ? Color.White : dark;
        spriteLock.SetActive(!isOpen || isNew);
        if (!isOpen && (node.isHidden || node.isSecret)) spriteIcon.Alpha = node.isHidden ? 0 : 0.5f;
        labelStatus.Object.SetActive(Dbg.IsDebug);
        labelStatus.Text = isOpen ? "Status: " + Invariant.Format(status) : node.isHidden ? "hidden" : node.isSecret ? "secret" : "Locked";
    }

    /// <summary>Where it can't go yet the hero is told why, and stays.</summary>
    public override void OnClick()
    {
        if (nodeDef is not { } node) return;
        if (node.GetIsUnlocked())
        {
            BulgeCallback = Enter;
            base.OnClick();
        }
        else Game.PopupM.ShowNotice(node.lockedText[0], node.lockedText[1]);
    }

    void Enter()
    {
        PlayerManager.CurPlayer.MapInfo.CurNode = nodeDef!.id;
        Game.UI.panelWorldMap.MoveHeroToCurrentNode();
        Game.MapM.DoNodeAction(nodeDef);
    }
}
