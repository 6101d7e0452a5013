namespace Tormalyn;

/// <summary>
/// How the map moves by itself: over the whole world when somebody sees it first, to where the hero stands, and to what
/// has opened.
/// </summary>
public sealed partial class PanelWorldMap
{
    const float sweepTime = 5, popTime = 0.45f, betweenPops = 0.3f;
    const float heroAside = 18, heroBelow = 0.42f, leapTime = 0.45f, leapHeight = 110, longestLeap = 700;

    /// <summary>It leaves the far end slowly, and comes to rest at the hero's house.</summary>
    static readonly Curve sweep = Curve.FromValues(0, 0.04f, 0.3f, 0.7f, 0.96f, 1);

    ScrollView view;
    Picture spriteRays;
    Transform spriteHero;
    bool isOpening;

    void SetTouchable(bool isTouchable)
    {
        foreach (var area in Object.All<TouchArea>(inactive: true)) area.Enabled = isTouchable;
    }

    public void GoToNode()
    {
        if (NodeOf(Player.MapInfo.curNode) is { } node) view.JumpTo(node.Transform);
    }

    /// <summary>He leaps to a place near by; elsewhere he is at once.</summary>
    public void MoveHeroToCurrentNode()
    {
        int at = Array.FindIndex(nodes, node => node.nodeID == Player.MapInfo.curNode);
        if (at < 0 || !Object.IsActive) return;
        // He leaves the way ahead free.
        var (here, ahead) = (nodes[at].Transform.LocalPosition, nodes[Math.Min(at + 1, nodes.Length - 1)].Transform.LocalPosition);
        var size = nodes[at].spriteIcon.Size;
        float aside = size.X / 2 + heroAside;
        var place = here + new Vector3(ahead.X < here.X ? aside : -aside, -size.Y * heroBelow, 0);
        float way = Vector3.Distance(spriteHero.LocalPosition, place);
        bool leaps = spriteHero.Object.IsActive && way is > 1 and < longestLeap;
        spriteHero.Object.SetActive(true);
        spriteHero.Object.Get<PlayerAnimation>()?.Init(-1);
        StopRoutine(nameof(Leap));
        if (leaps) StartRoutine(Leap(spriteHero.LocalPosition, place));
        else spriteHero.LocalPosition = place;
    }

    IEnumerator<Wait> Leap(Vector3 from, Vector3 to)
    {
        for (var way = new TweenProgress(leapTime); way.Advance();)
        {
            spriteHero.LocalPosition = Vector3.Lerp(from, to, way.Fraction) + new Vector3(0, leapHeight * MathF.Sin(way.Fraction * MathF.PI), 0);
            yield return Wait.Frame;
        }
        spriteHero.LocalPosition = to;
    }

    /// <summary>From the castle at the end of the world back to the house where it begins.</summary>
    IEnumerator<Wait> MapSweep()
    {
        SetTouchable(isTouchable: false);
        view.JumpTo(NodeOf(NodeId.VellsHouse)!.Transform);
        float near = view.Progress;
        view.JumpTo(NodeOf(GameDetails.mapNodePath[^1])!.Transform);
        float far = view.Progress;
        // Who is being told something could not watch.
        while (PopupManager.activePopup is not null) yield return Wait.Frame;
        for (var way = new TweenProgress(sweepTime); way.Advance();)
        {
            view.Progress = far + (near - far) * sweep.Evaluate(way.Fraction);
            yield return Wait.Frame;
        }
        SetTouchable(isTouchable: true);
        Game.CheckTip(TipId.WorldMap);
    }

    /// <summary>One after the other they light up where there was only shade.</summary>
    IEnumerator<Wait> ShowNewPlaces()
    {
        isOpening = true;
        try
        {
            while (PopupManager.activePopup is not null) yield return Wait.Frame;
            yield return Wait.Seconds(betweenPops);
            foreach (var node in nodes.Where(node => node.isNew).ToList())
            {
                view.CenterOn(node.Transform);
                yield return Wait.Seconds(betweenPops);
                node.isNew = false;
                node.SetStatus();
                spriteRays.Transform.LocalPosition = node.Transform.LocalPosition;
                spriteRays.Object.SetActive(true);
                Game.SoundM.Play2DSound(E.SoundList.ItemAppeared);
                yield return Wait.For(Coroutines.Scale(node.Transform, new Vector3(0.4f), Vector3.One, popTime, Game.curves.bulgeIn));
            }
            if (lastNode is not null) view.CenterOn(NodeOf(lastNode.id)!.Transform);
            yield return Wait.Seconds(betweenPops);
        }
        finally
        {
            // It may be left in the middle.
            foreach (var node in nodes) node.Transform.LocalScale = Vector3.One;
            spriteRays.Object.SetActive(false);
            isOpening = false;
        }
    }
}
