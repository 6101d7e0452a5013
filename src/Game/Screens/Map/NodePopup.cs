namespace Tormalyn;

/// <summary>Base class for the popups that open when the player taps a node on the world map.</summary>
public abstract class NodePopup : OviPopup
{
    public MapNodeDef? nodeDef;

    /// <summary>Sets the map node, and shows its contents.</summary>
    public void SetValue(MapNodeDef nodeDef)
    {
        this.nodeDef = nodeDef;
        Init();
    }

    public abstract void Init();

    /// <summary>
    /// Gives the hero the item that lies at this node, if any. If the hero has the Speaking Stone, shows one of the
    /// node's tips too.
    /// </summary>
    protected void CollectItemAndShowTip()
    {
        Game.MapM.CheckForFoundItem(nodeDef!);

        bool canHearTips = Game.KeyItemM.GetKeyItemStatus(KeyItemId.SpeakingStone) == KeyItemStatus.On;
        var tips = nodeDef!.mapNodeTipInfo;
        if (canHearTips && tips is { Length: > 0 }) Game.UI.ShowTipText(tips[Rng.Range(0, tips.Length)]);
    }

    /// <summary>Called when the popup closes. Updates the map and hides the tip.</summary>
    public virtual void CloseTip()
    {
        Game.UI.panelWorldMap.UpdateContents();
        Game.UI.CloseTipText("");
    }
}
