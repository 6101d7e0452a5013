namespace Tormalyn;

/// <summary>
/// The animations of the map: the flight over the whole map on the first visit, the hero's jumps between nodes, and the
/// unlocking of new nodes.
/// </summary>
public sealed partial class PanelWorldMap
{
    const float sweepTime = 5, popTime = 0.45f, secondsBetweenPops = 0.3f;

    /// <summary>The hero's horizontal distance from the edge of his node, in pixels.</summary>
    const float heroMargin = 18;

    /// <summary>The hero's distance below the center of his node, as a fraction of the node's height.</summary>
    const float heroDrop = 0.42f;

    const float leapTime = 0.45f, leapHeight = 110, maxLeapDistance = 700;

    /// <summary>
    /// The progress of the flight over the map, which starts slowly and stops gently at the hero's house.
    /// </summary>
    static readonly Curve sweepCurve = Curve.FromValues(0, 0.04f, 0.3f, 0.7f, 0.96f, 1);

    ScrollView view;
    Picture spriteRays;
    Transform spriteHero;
    bool isShowingNewNodes;

    void SetTouchEnabled(bool isEnabled)
    {
        foreach (var area in Object.All<TouchArea>(inactive: true)) area.Enabled = isEnabled;
    }

    public void GoToNode()
    {
        var node = FindNode(Player.MapInfo.curNode);
        if (node is not null) view.JumpTo(node.Transform);
    }

    /// <summary>
    /// Moves the hero to his current node. He leaps if the node is near, and appears there otherwise.
    /// </summary>
    public void MoveHeroToCurrentNode()
    {
        int index = Array.FindIndex(nodes, node => node.nodeID == Player.MapInfo.curNode);
        if (index < 0 || !Object.IsActive) return;

        var position = GetHeroPosition(index);
        float distance = Vector3.Distance(spriteHero.LocalPosition, position);
        bool shouldLeap = spriteHero.Object.IsActive && distance is > 1 and < maxLeapDistance;
        spriteHero.Object.SetActive(true);
        spriteHero.Object.Get<PlayerAnimation>()?.Init(-1);
        StopRoutine(nameof(Leap));
        if (shouldLeap) StartRoutine(Leap(spriteHero.LocalPosition, position));
        else spriteHero.LocalPosition = position;
    }

    /// <summary>
    /// Returns the hero's position beside a node, so that he doesn't cover the path to the next node.
    /// </summary>
    Vector3 GetHeroPosition(int nodeIndex)
    {
        var nodePosition = nodes[nodeIndex].Transform.LocalPosition;
        var nextNodePosition = nodes[Math.Min(nodeIndex + 1, nodes.Length - 1)].Transform.LocalPosition;
        var nodeSize = nodes[nodeIndex].spriteIcon.Size;
        float offsetX = nodeSize.X / 2 + heroMargin;
        bool isNextNodeOnTheLeft = nextNodePosition.X < nodePosition.X;
        return nodePosition + new Vector3(isNextNodeOnTheLeft ? offsetX : -offsetX, -nodeSize.Y * heroDrop, 0);
    }

    IEnumerator<Wait> Leap(Vector3 from, Vector3 to)
    {
        var progress = new TweenProgress(leapTime);
        while (progress.Advance())
        {
            float height = leapHeight * MathF.Sin(progress.Fraction * MathF.PI);
            spriteHero.LocalPosition = Vector3.Lerp(from, to, progress.Fraction) + new Vector3(0, height, 0);
            yield return Wait.Frame;
        }
        spriteHero.LocalPosition = to;
    }

    /// <summary>Scrolls over the whole map, from the castle at the end back to the hero's house at the start.</summary>
    IEnumerator<Wait> MapSweep()
    {
        SetTouchEnabled(isEnabled: false);
        view.JumpTo(FindNode(NodeId.VellsHouse)!.Transform);
        float houseProgress = view.Progress;
        view.JumpTo(FindNode(GameDetails.mapNodePath[^1])!.Transform);
        float castleProgress = view.Progress;

        // Waits until the player has closed the popup that explains the map, since it covers the animation.
        while (PopupManager.activePopup is not null) yield return Wait.Frame;

        var progress = new TweenProgress(sweepTime);
        while (progress.Advance())
        {
            view.Progress = castleProgress + (houseProgress - castleProgress) * sweepCurve.Evaluate(progress.Fraction);
            yield return Wait.Frame;
        }
        SetTouchEnabled(isEnabled: true);
        Game.CheckTip(TipId.WorldMap);
    }

    /// <summary>Scrolls to the newly unlocked nodes and reveals them one after the other.</summary>
    IEnumerator<Wait> ShowNewNodes()
    {
        isShowingNewNodes = true;
        try
        {
            while (PopupManager.activePopup is not null) yield return Wait.Frame;
            yield return Wait.Seconds(secondsBetweenPops);

            foreach (var node in nodes.Where(node => node.isNew).ToList())
            {
                view.CenterOn(node.Transform);
                yield return Wait.Seconds(secondsBetweenPops);
                node.isNew = false;
                node.SetStatus();
                spriteRays.Transform.LocalPosition = node.Transform.LocalPosition;
                spriteRays.Object.SetActive(true);
                Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
                yield return Wait.For(
                    Coroutines.Scale(node.Transform, new Vector3(0.4f), Vector3.One, popTime, Game.curves.bulgeIn));
            }

            if (lastNode is not null) view.CenterOn(FindNode(lastNode.id)!.Transform);
            yield return Wait.Seconds(secondsBetweenPops);
        }
        finally
        {
            // The player may leave the map during the animation, so the nodes get their normal size back here.
            foreach (var node in nodes) node.Transform.LocalScale = Vector3.One;
            spriteRays.Object.SetActive(false);
            isShowingNewNodes = false;
        }
    }
}
