namespace Engine;

/// Finds out once a step who touches whom, and tells the components on both objects.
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

    public static void Join(Collider collider)
    {
        collider.Slot = all.Count;
        all.Add(collider);
    }

    /// Its contacts end without a call; when it is back, they begin anew.
    public static void Leave(Collider collider)
    {
        var last = all[^1];
        all[collider.Slot] = last;
        last.Slot = collider.Slot;
        all.RemoveAt(all.Count - 1);
        collider.Slot = -1;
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
            collider.Reach = collider.Bounds;
            collider.Hears = Listens(collider.Object);
            sorted.Add(collider);
        }
        sorted.Sort(static (a, b) => a.Reach.Min.Y != b.Reach.Min.Y ? a.Reach.Min.Y.CompareTo(b.Reach.Min.Y) : a.Id.CompareTo(b.Id));

        for (int i = 0; i < sorted.Count; i++)
        {
            var low = sorted[i];
            float top = low.Reach.Max.Y;
            for (int j = i + 1; j < sorted.Count && sorted[j].Reach.Min.Y <= top; j++)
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
        if (a.Slot < 0 || b.Slot < 0) return;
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

    /// Both sides hear of it, whatever the first of them does about it.
    static void Tell(Collider a, Collider b, Action<Component, Collider> call)
    {
        ActiveComponents onA = a.Hears ? new(a.Object) : default, onB = b.Hears ? new(b.Object) : default;
        onA.Notify(b, call);
        onB.Notify(a, call);
    }

    static bool CanMeet(Collider a, Collider b) => (a.Hears || b.Hears) && (a.Crowd == 0 || a.Crowd != b.Crowd) && a.Object != b.Object;

    static bool Listens(SceneObject thing)
    {
        foreach (var part in thing.ComponentList)
            if (part.Callbacks.HasContactCallbacks) return true;
        return false;
    }

    static bool Touch(Collider a, Collider b)
    {
        if (!a.Reach.Touches(b.Reach)) return false;
        return (a, b) switch
        {
            (CircleCollider, CircleCollider) => Distance(a.Reach.Center, b.Reach.Center) <= a.Reach.Extents.X + b.Reach.Extents.X,
            (CircleCollider, _) => Distance(a.Reach.Center, Nearest(b.Reach, a.Reach.Center)) <= a.Reach.Extents.X,
            (_, CircleCollider) => Distance(b.Reach.Center, Nearest(a.Reach, b.Reach.Center)) <= b.Reach.Extents.X,
            _ => true,
        };
    }

    static float Distance(Vector3 a, Vector3 b) => new Vector2(a.X - b.X, a.Y - b.Y).Length();

    static Vector3 Nearest(in Bounds box, Vector3 point) => Vector3.Clamp(point, box.Min, box.Max);
}
