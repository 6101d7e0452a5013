namespace Engine;

/// <summary>
/// The position, rotation and scale of an object, and its parent and children. The coordinates are three-dimensional,
/// but only x and y are used for drawing.
/// </summary>
public sealed class Transform : Entity
{
    readonly List<Transform> children = [];
    Vector3 localPosition;
    Vector3 localScale = Vector3.One;
    Quaternion localRotation = Quaternion.Identity;
    Matrix4x4 worldMatrix = Matrix4x4.Identity;

    /// <summary>
    /// True if <see cref="worldMatrix"/> has to be calculated again. The children of a stale transform are always stale
    /// too.
    /// </summary>
    bool isStale = true;

    /// <summary>
    /// Changes whenever any object in the scene gets another parent, so that cached parents can be looked up again.
    /// </summary>
    internal static int HierarchyVersion { get; private set; }

    internal Transform(SceneObject owner) => Object = owner;

    public SceneObject Object { get; }
    public Transform? Parent { get; private set; }

    /// <summary>The number of children.</summary>
    public int Count => children.Count;
    public Transform this[int child] => children[child];
    public IReadOnlyList<Transform> Children => children;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set
        {
            if (localPosition == value) return;
            localPosition = value;
            MarkStale();
        }
    }

    public Quaternion LocalRotation
    {
        get => localRotation;
        set
        {
            if (localRotation == value) return;
            localRotation = value;
            MarkStale();
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (localScale == value) return;
            localScale = value;
            MarkStale();
        }
    }

    /// <summary>Converts local to world coordinates.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            if (isStale)
            {
                var localMatrix = Matrix4x4.CreateScale(localScale);
                if (!localRotation.IsIdentity) localMatrix *= Matrix4x4.CreateFromQuaternion(localRotation);
                localMatrix.Translation = localPosition;
                worldMatrix = Parent is null ? localMatrix : localMatrix * Parent.WorldMatrix;
                isStale = false;
            }
            return worldMatrix;
        }
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Parent is null ? value : Parent.WorldToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Parent is null ? localRotation : Quaternion.Normalize(Parent.Rotation * localRotation);
        set => LocalRotation = Parent is null
            ? value
            : Quaternion.Normalize(Quaternion.Conjugate(Parent.Rotation) * value);
    }

    /// <summary>The scale in the world, which includes the scales of all ancestors.</summary>
    public Vector3 Scale => Parent is null ? localScale : localScale * Parent.Scale;

    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Rotations.Between(Vector3.UnitY, value);
    }

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);
    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    /// <summary>The counterclockwise angle on the screen in degrees, from 0 up to 360.</summary>
    public float Angle
    {
        get => Rotations.AngleAroundZ(Rotation);
        set => Rotation = Rotations.AroundZ(value);
    }

    public float LocalAngle
    {
        get => Rotations.AngleAroundZ(localRotation);
        set => LocalRotation = Rotations.AroundZ(value);
    }

    public Vector3 LocalToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 WorldToLocal(Vector3 world) =>
        Matrix4x4.Invert(WorldMatrix, out var inverse) ? Vector3.Transform(world, inverse) : world - Position;

    /// <summary>
    /// Converts only x and y, so that it also works for objects without depth. Returns NaN if the object has no width
    /// or no height.
    /// </summary>
    public Vector2 WorldToLocal2D(Vector3 world)
    {
        var matrix = WorldMatrix;
        float determinant = matrix.M11 * matrix.M22 - matrix.M12 * matrix.M21;
        if (determinant == 0) return new(float.NaN);

        float x = world.X - matrix.M41;
        float y = world.Y - matrix.M42;
        return new Vector2(x * matrix.M22 - y * matrix.M21, y * matrix.M11 - x * matrix.M12) / determinant;
    }

    /// <summary>Moves the object along its own axes, or along those of the world.</summary>
    public void Translate(Vector3 distance, bool inWorld = false) =>
        Position += inWorld ? distance : Vector3.Transform(distance, Rotation);

    /// <summary>Rotates the object around its own axes.</summary>
    public void Rotate(Vector3 degrees) =>
        LocalRotation = Quaternion.Normalize(localRotation * Rotations.FromDegrees(degrees));

    /// <summary>
    /// Moves the object to another parent, or makes it a root object if <paramref name="parent"/> is null. With
    /// <paramref name="keepWorld"/>, the object stays where it is in the world. Otherwise, its local position, rotation
    /// and scale stay the same.
    /// </summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        if (parent == Parent) return;
        var position = Position;
        var rotation = Rotation;
        var scale = Scale;
        bool wasRoot = Parent is null;
        AttachTo(parent);
        if (keepWorld)
        {
            Position = position;
            Rotation = rotation;
            LocalScale = parent is null ? scale : Divide(scale, parent.Scale);
        }

        if (!Object.IsInScene) return;
        if (wasRoot) World.Roots.Remove(Object);
        if (parent is null) World.Roots.Add(Object);
        Object.UpdateActive();
    }

    /// <summary>Returns the child at <paramref name="path"/>. Throws an exception if there is none.</summary>
    public SceneObject GetChild(string path) => Object.GetChild(path);

    /// <summary>
    /// Returns a component of the child at <paramref name="path"/>. Throws an exception if there is none.
    /// </summary>
    public T Get<T>(string path) where T : class => Object.Get<T>(path);

    /// <summary>
    /// Returns the child at <paramref name="path"/>, or null. The path is a name, or several names separated by
    /// slashes, such as "child/grandchild".
    /// </summary>
    public Transform? Find(string path)
    {
        var current = this;
        foreach (var range in path.AsSpan().Split('/'))
        {
            var next = current.FindDirectChild(path.AsSpan(range));
            if (next is null) return null;
            current = next;
        }
        return current;
    }

    Transform? FindDirectChild(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
        {
            if (!child.IsDestroyed && name.SequenceEqual(child.Object.Name)) return child;
        }
        return null;
    }

    /// <summary>
    /// Changes only the parent. <see cref="SetParent"/> also updates the list of root objects and <c>IsActive</c>.
    /// </summary>
    internal void AttachTo(Transform? parent)
    {
        Parent?.children.Remove(this);
        Parent = parent;
        parent?.children.Add(this);
        if (Object.IsInScene) HierarchyVersion++;
        MarkStale();
    }

    void MarkStale()
    {
        if (isStale) return;
        isStale = true;
        foreach (var child in children) child.MarkStale();
    }

    /// <summary>Divides each coordinate. Division by 0 gives 0.</summary>
    static Vector3 Divide(Vector3 a, Vector3 b) => new(Divide(a.X, b.X), Divide(a.Y, b.Y), Divide(a.Z, b.Z));

    static float Divide(float a, float b) => b == 0 ? 0 : a / b;
}
