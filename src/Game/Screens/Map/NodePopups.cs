namespace Tormalyn;

/// A place on the map, before the hero goes there.
public abstract class NodePopup : OviPopup
{
    public MapNodeDef? nodeDef;

    public virtual void SetValue(MapNodeDef node) => nodeDef = node;
}

public sealed class PopupNodeBattle : NodePopup;
public sealed class PopupNodeChallenge : NodePopup;
public sealed class PopupNodeEndless : NodePopup;
public sealed class PopupNodeMerchant : NodePopup;
public sealed class PopupNodeStory : NodePopup;

/// How a challenge went.
public sealed class PopupChallengeOver : OviPopup
{
    public MapNodeDef? nodeDef;
    public int score;

    public void SetValue(MapNodeDef? node, int score) => (nodeDef, this.score) = (node, score);
}
