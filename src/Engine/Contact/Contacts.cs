namespace Engine;

/// <summary>
/// Finds colliders that overlap, and calls the collision callbacks of the components on both objects.
/// </summary>
static class Contacts
{
    /// <summary>Two colliders that have overlapped in the last frame.</summary>
    struct Pair
    {
        public Collider A;
        public Collider B;
        public int LastFrame;               // the last frame in which they overlapped
    }

    static readonly List<Collider> colliders = [];

    /// <summary>The same colliders, sorted by their lower edges.</summary>
    static readonly List<Collider> sortedColliders = [];
    static readonly List<Pair> pairs = [];

    /// <summary>The position of each pair in <see cref="pairs"/>, by the ids of its colliders.</summary>
    static readonly Dictionary<(int, int), int> pairIndices = [];
    static int frame;

    public static void Register(Collider collider)
    {
        collider.ListIndex = colliders.Count;
        colliders.Add(collider);
    }

    /// <summary>
    /// Removes a collider that was disabled. Its contacts end without a call of <see cref="Component.OnExit"/>. If it
    /// is enabled again, <see cref="Component.OnEnter"/> is called again.
    /// </summary>
    public static void Unregister(Collider collider)
    {
        // Fill the gap in the list with the last collider, so that the others don't have to move.
        var last = colliders[^1];
        colliders[collider.ListIndex] = last;
        last.ListIndex = collider.ListIndex;
        colliders.RemoveAt(colliders.Count - 1);
        collider.ListIndex = -1;

        for (int i = pairs.Count - 1; i >= 0; i--)
        {
            if (pairs[i].A == collider || pairs[i].B == collider) RemovePair(i);
        }
    }

    public static void Reset()
    {
        colliders.Clear();
        sortedColliders.Clear();
        pairIndices.Clear();
        pairs.Clear();
    }

    /// <summary>Updates all contacts. Called once per frame.</summary>
    public static void Step()
    {
        if (World.IsPaused) return;
        frame++;
        UpdateColliders();

        for (int i = 0; i < sortedColliders.Count; i++)
        {
            // Since the list is sorted, the search ends at the first collider that lies completely above this one.
            var collider = sortedColliders[i];
            float top = collider.CurrentBounds.Max.Y;
            for (int j = i + 1; j < sortedColliders.Count && sortedColliders[j].CurrentBounds.Min.Y <= top; j++)
            {
                var other = sortedColliders[j];
                if (!CanCollide(collider, other) || !AreOverlapping(collider, other)) continue;

                HandleContact(collider, other);

                // A callback may have paused the game. The other contacts are handled when it continues.
                if (World.IsPaused) return;
            }
        }
        EndOldContacts();
    }

    static void UpdateColliders()
    {
        sortedColliders.Clear();
        foreach (var collider in colliders)
        {
            collider.CurrentBounds = collider.Bounds;
            collider.HasContactListener = HasContactListener(collider.Object);
            sortedColliders.Add(collider);
        }
        sortedColliders.Sort(static (a, b) =>
        {
            float bottomA = a.CurrentBounds.Min.Y;
            float bottomB = b.CurrentBounds.Min.Y;
            return bottomA != bottomB ? bottomA.CompareTo(bottomB) : a.Id.CompareTo(b.Id);
        });
    }

    static bool HasContactListener(SceneObject sceneObject)
    {
        foreach (var component in sceneObject.ComponentList)
        {
            if (component.Callbacks.HasContactCallbacks) return true;
        }
        return false;
    }

    static bool CanCollide(Collider a, Collider b)
    {
        bool hasListener = a.HasContactListener || b.HasContactListener;
        bool areInSameGroup = a.CollisionGroup != 0 && a.CollisionGroup == b.CollisionGroup;
        return hasListener && !areInSameGroup && a.Object != b.Object;
    }

    static bool AreOverlapping(Collider a, Collider b)
    {
        var (boundsA, boundsB) = (a.CurrentBounds, b.CurrentBounds);
        if (!boundsA.Overlaps(boundsB)) return false;
        return (a, b) switch
        {
            (CircleCollider, CircleCollider) =>
                Distance(boundsA.Center, boundsB.Center) <= boundsA.Extents.X + boundsB.Extents.X,
            (CircleCollider, _) => IsCircleTouching(circle: boundsA, box: boundsB),
            (_, CircleCollider) => IsCircleTouching(circle: boundsB, box: boundsA),
            _ => true,
        };
    }

    static bool IsCircleTouching(in Bounds circle, in Bounds box)
    {
        var nearestPoint = Vector3.Clamp(circle.Center, box.Min, box.Max);
        return Distance(circle.Center, nearestPoint) <= circle.Extents.X;
    }

    static float Distance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();

    /// <summary>
    /// Calls <see cref="Component.OnEnter"/> for a new contact, and <see cref="Component.OnStay"/> otherwise.
    /// </summary>
    static void HandleContact(Collider a, Collider b)
    {
        // An earlier callback in this frame may have disabled one of the colliders.
        if (a.ListIndex < 0 || b.ListIndex < 0) return;

        if (a.Id > b.Id) (a, b) = (b, a);
        bool isKnown = pairIndices.TryGetValue((a.Id, b.Id), out int index);
        if (isKnown)
        {
            pairs[index] = pairs[index] with { LastFrame = frame };
            Notify(a, b, static (component, other) => component.OnStay(other));
        }
        else
        {
            pairIndices[(a.Id, b.Id)] = pairs.Count;
            pairs.Add(new Pair { A = a, B = b, LastFrame = frame });
            Notify(a, b, static (component, other) => component.OnEnter(other));
        }
    }

    /// <summary>Calls <see cref="Component.OnExit"/> for colliders that don't overlap anymore.</summary>
    static void EndOldContacts()
    {
        for (int i = pairs.Count - 1; i >= 0; i--)
        {
            // A callback may have disabled colliders, which makes the list shorter.
            if (i >= pairs.Count) continue;

            var pair = pairs[i];
            if (pair.LastFrame == frame) continue;
            RemovePair(i);
            Notify(pair.A, pair.B, static (component, other) => component.OnExit(other));
        }
    }

    static void RemovePair(int index)
    {
        pairIndices.Remove((pairs[index].A.Id, pairs[index].B.Id));

        // Fill the gap in the list with the last pair, so that the others don't have to move.
        if (index != pairs.Count - 1)
        {
            pairs[index] = pairs[^1];
            pairIndices[(pairs[index].A.Id, pairs[index].B.Id)] = index;
        }
        pairs.RemoveAt(pairs.Count - 1);
    }

    /// <summary>Calls a callback on both objects, even if the first call disables one of them.</summary>
    static void Notify(Collider a, Collider b, Action<Component, Collider> callback)
    {
        ActiveComponents componentsOfA = a.HasContactListener ? new(a.Object) : default;
        ActiveComponents componentsOfB = b.HasContactListener ? new(b.Object) : default;
        componentsOfA.Notify(b, callback);
        componentsOfB.Notify(a, callback);
    }
}
