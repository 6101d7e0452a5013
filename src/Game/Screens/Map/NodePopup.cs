namespace Tormalyn;

/// <summary>What a place of the map opens.</summary>
public abstract class NodePopup : OviPopup
{
    public MapNodeDef? nodeDef;

    public void SetValue(MapNodeDef nodeDef)
    {
        this.nodeDef = nodeDef;
        Init();
    }

    public abstract void Init();

    /// <summary>Whatever lies about there, and a word from the guide for those who can hear him.</summary>
    protected void CollectItemAndShowTip()
    {
        Game.MapM.CheckForFoundItem(nodeDef!);
        if (nodeDef!.mapNodeTipInfo is { Length: > 0 } tips && Game.KeyItemM.GetKeyItemStatus(KeyItemId.SpeakingStone) == KeyItemStatus.On)
            Game.UI.ShowTipText(tips[Rng.Range(0, tips.Length)]);
    }

    /// <summary>The map shows what is new, and the guide goes.</summary>
    public virtual void CloseTip()
    {
        Game.UI.panelWorldMap.UpdateContents();
        Game.UI.CloseTipText("");
    }
}
