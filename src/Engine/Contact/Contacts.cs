namespace Engine;

/// <summary>Finds out once a step who touches whom, and tells the components on both objects.</summary>
static class Contacts
{
    struct Pair
    {
        public Collider A, B;
        public int Met;                     // the last step in which they touched
    }

    static readonly List<Collider> all = [];
    static readonly List<Collider> sorted = [];
    static readonly Dictionary<(int, int), int> known = [];
    static readonly List<Pair> pairs = [];
    static int step;

    public static void Register(Collider collider)
    {
        collider.ListIndex = all.Count;
        all.Add(collider);
    }

    /// <summary>Its contacts end without a call; when it is back, they begin anew.</summary>
    public static void Unregister(Collider collider)
    {
        var last = all[^1];
        all[collider.ListIndex] = last;
        last.ListIndex = collider.ListIndex;
        all.RemoveAt(all.Count - 1);
        collider.ListIndex = -1;
        for (int i = pairs.Count - 1; i >= 0; i--)
            if (pairs[i].A == collider || pairs[i].B == collider) Forget(i);
    }

    public static void Reset()
    {
        all.Clear();
        sorted.Clear();
        known.Clear();
        pairs.Clear();
    }

    public static void Step()
    {
        if (World.IsPaused) return;
        step++;
        sorted.Clear();
        foreach (var collider in all)
        {
            collider.CurrentBounds = collider.Bounds;
            collider.HasContactListener = Listens(collider.Object);
            sorted.Add(collider);
        }
        sorted.Sort(static (a, b) => a.CurrentBounds.Min.Y != b.CurrentBounds.Min.Y ? a.CurrentBounds.Min.Y.CompareTo(b.CurrentBounds.Min.Y) : a.Id.CompareTo(b.Id));

        for (int i = 0; i < sorted.Count; i++)
        {
            var low = sorted[i];
            float top = low.CurrentBounds.Max.Y;
            for (int j = i + 1; j < sorted.Count && sorted[j].CurrentBounds.Min.Y <= top; j++)
            {
                if (!CanMeet(low, sorted[j]) || !Touch(low, sorted[j])) continue;
                Meet(low, sorted[j]);
                // The others meet when the world goes on.
                if (World.IsPaused) return;
            }
        }
        Part();
    }

    static void Meet(Collider a, Collider b)
    {
        // An earlier call of this step may have switched one of them off.
        if (a.ListIndex < 0 || b.ListIndex < 0) return;
        if (a.Id > b.Id) (a, b) = (b, a);
        bool isNew = !known.TryGetValue((a.Id, b.Id), out int at);
        if (isNew)
        {
            known[(a.Id, b.Id)] = pairs.Count;
            pairs.Add(new Pair { A = a, B = b, Met = step });
        }
        else pairs[at] = pairs[at] with { Met = step };
        if (isNew) Tell(a, b, static (part, other) => part.OnEnter(other));
        else Tell(a, b, static (part, other) => part.OnStay(other));
    }

    static void Part()
    {
        for (int i = pairs.Count - 1; i >= 0; i--)
        {
            if (i >= pairs.Count) continue;
            var pair = pairs[i];
            if (pair.Met == step) continue;
            Forget(i);
            Tell(pair.A, pair.B, static (part, other) => part.OnExit(other));
        }
    }

    static void Forget(int at)
    {
        known.Remove((pairs[at].A.Id, pairs[at].B.Id));
        if (at != pairs.Count - 1)
        {
            pairs[at] = pairs[^1];
            known[(pairs[at].A.Id, pairs[at].B.Id)] = at;
        }
        pairs.RemoveAt(pairs.Count - 1);
    }

    /// <summary>Both sides hear of it, whatever the first of them does about it.</summary>
    static void Tell(Collider a, Collider b, Action<Component, Collider> call)
    {
        ActiveComponents onA = a.HasContactListener ? new(a.Object) : default, onB = b.HasContactListener ? new(b.Object) : default;
        onA.Notify(b, call);
        onB.Notify(a, call);
    }

    static bool CanMeet(Collider a, Collider b) => (a.HasContactListener || b.HasContactListener) && (a.CollisionGroup == 0 || a.CollisionGroup != b.CollisionGroup) && a.Object != b.Object;

    static bool Listens(SceneObject thing)
    {
        foreach (var part in thing.ComponentList)
            if (part.Callbacks.HasContactCallbacks) return true;
        return false;
    }

    static bool Touch(Collider a, Collider b)
    {
        if (!a.CurrentBounds.Overlaps(b.CurrentBounds)) return false;
        return (a, b) switch
        {
            (CircleCollider, CircleCollider) => Distance(a.CurrentBounds.Center, b.CurrentBounds.Center) <= a.CurrentBounds.Extents.X + b.CurrentBounds.Extents.X,
            (CircleCollider, _) => Distance(a.CurrentBounds.Center, Nearest(b.CurrentBounds, a.CurrentBounds.Center)) <= a.CurrentBounds.Extents.X,
            (_, CircleCollider) => Distance(b.CurrentBounds.Center, Nearest(a.CurrentBounds, b.CurrentBounds.Center)) <= b.CurrentBounds.Extents.X,
            _ => true,
        };
    }

    static float Distance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();

    static Vector3 Nearest(in Bounds box, Vector3 point) => Vector3.Clamp(point, box.Min, box.Max);
}
