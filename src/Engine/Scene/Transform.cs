namespace Engine;

/// Where an object is, how it is turned and how large it is, in three dimensions; drawing looks at x and y.
public sealed class Transform : Entity
{
    readonly List<Transform> children = [];
    Vector3 localPosition, localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 toWorld = Matrix4x4.Identity;
    bool isStale = true;                    // a stale transform has only stale children

    /// Grows whenever anything gets another parent.
    internal static int Moves { get; private set; }

    internal Transform(SceneObject home) => Object = home;

    public SceneObject Object { get; }
    public Transform? Parent { get; private set; }
    public int Count => children.Count;
    public Transform this[int child] => children[child];
    public IReadOnlyList<Transform> Children => children;

    public Vector3 LocalPosition { get => localPosition; set { if (localPosition != value) { localPosition = value; Touch(); } } }
    public Quaternion LocalRotation { get => localRotation; set { if (localRotation != value) { localRotation = value; Touch(); } } }
    public Vector3 LocalScale { get => localScale; set { if (localScale != value) { localScale = value; Touch(); } } }

    public Matrix4x4 ToWorld
    {
        get
        {
            if (isStale)
            {
                var own = localRotation.IsIdentity
                    ? Matrix4x4.CreateScale(localScale)
                    : Matrix4x4.CreateScale(localScale) * Matrix4x4.CreateFromQuaternion(localRotation);
                own.Translation = localPosition;
                toWorld = Parent is null ? own : own * Parent.ToWorld;
                isStale = false;
            }
            return toWorld;
        }
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Conjugate(Parent.Rotation) * value);
    }

    /// Its scale with those of all its parents.
    public Vector3 Scale => Parent is null ? localScale : localScale * Parent.Scale;

    public Vector3 Up { get => Vector3.Transform(Vector3.UnitY, Rotation); set => Rotation = Turn.FromTo(Vector3.UnitY, value); }
    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// The angle on the screen in degrees, counter-clockwise, from 0 up to 360.
    public float Angle { get => Turn.AngleOf(Rotation); set => Rotation = Turn.Z(value); }
    public float LocalAngle { get => Turn.AngleOf(localRotation); set => LocalRotation = Turn.Z(value); }

    public Vector3 ToLocal(Vector3 world) => Matrix4x4.Invert(ToWorld, out var back) ? Vector3.Transform(world, back) : world - Position;

    /// The same on the screen alone, which works also for what has no depth. Nowhere, when it has no width or height.
    public Vector2 ToFlat(Vector3 world)
    {
        var place = ToWorld;
        float turned = place.M11 * place.M22 - place.M12 * place.M21, x = world.X - place.M41, y = world.Y - place.M42;
        return turned == 0 ? new(float.NaN) : new Vector2(x * place.M22 - y * place.M21, y * place.M11 - x * place.M12) / turned;
    }

    public Vector3 FromLocal(Vector3 local) => Vector3.Transform(local, ToWorld);

    /// Moves along its own axes, or along those of the world.
    public void Translate(Vector3 by, bool inWorld = false) => Position += inWorld ? by : Vector3.Transform(by, Rotation);

    /// Turns by degrees about its own axes.
    public void Rotate(Vector3 degrees) => LocalRotation = Quaternion.Normalize(localRotation * Turn.Of(degrees));

    /// Moves under another parent: it stays where it is in the world, or keeps its place relative to the parent.
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (parent == Parent) return;
        var (position, rotation, scale) = (Position, Rotation, Scale);
        bool wasRoot = Parent is null;
        Adopt(parent);
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.Scale);
        }
        if (!Object.IsLive) return;
        if (wasRoot) World.Roots.Remove(Object);
        if (parent is null) World.Roots.Add(Object);
        Object.Refresh();
    }

    public int Order
    {
        get => Parent?.children.IndexOf(this) ?? World.Roots.IndexOf(Object);
        set
        {
            if (Parent is null) return;
            Parent.children.Remove(this);
            Parent.children.Insert(Math.Clamp(value, 0, Parent.children.Count), this);
        }
    }

    /// A child that has to be there, and a component of it.
    public SceneObject Child(string path) => Object.Child(path);
    public T Part<T>(string path) where T : class => Object.Part<T>(path);

    /// A child by its name, or a grandchild by "child/grandchild".
    public Transform? Find(string path)
    {
        var at = this;
        foreach (var part in path.AsSpan().Split('/'))
        {
            var name = path.AsSpan(part);
            Transform? next = null;
            foreach (var child in at.children)
                if (!child.IsDestroyed && name.SequenceEqual(child.Object.Name)) { next = child; break; }
            if (next is null) return null;
            at = next;
        }
        return at;
    }

    internal void Adopt(Transform? parent)
    {
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        if (Object.IsLive) Moves++;
        Touch();
    }

    void Touch()
    {
        if (isStale) return;
        isStale = true;
        foreach (var child in children) child.Touch();
    }

    static Vector3 Divide(Vector3 a, Vector3 b) => new(b.X == 0 ? 0 : a.X / b.X, b.Y == 0 ? 0 : a.Y / b.Y, b.Z == 0 ? 0 : a.Z / b.Z);
}
