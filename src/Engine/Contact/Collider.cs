namespace Engine;

/// <summary>
/// The shape of an object for collisions. Overlapping objects get the callbacks <see cref="Component.OnEnter"/>,
/// <see cref="Component.OnStay"/> and <see cref="Component.OnExit"/>, but don't push each other away.
/// </summary>
public abstract class Collider : Component
{
    static int createdCount;

    /// <summary>
    /// Increases with each new collider. Decides the order of collision callbacks where nothing else does, so that the
    /// same seed always leads to the same game.
    /// </summary>
    internal readonly int Id = ++createdCount;

    /// <summary>The value of <see cref="Bounds"/> in the current frame.</summary>
    internal Bounds CurrentBounds;

    /// <summary>True if a component on the same object has a collision callback.</summary>
    internal bool HasContactListener;

    /// <summary>The collider's position in the list of all active colliders, or -1 if it is not active.</summary>
    internal int ListIndex = -1;

    public Vector2 Offset;

    /// <summary>Colliders of the same group ignore each other, except for group 0.</summary>
    public int CollisionGroup;
    public string Tag => Object.Tag;

    /// <summary>The smallest box around the shape, in world coordinates.</summary>
    public abstract Bounds Bounds { get; }

    private protected override void RegisterActive() => Contacts.Register(this);
    private protected override void UnregisterActive() => Contacts.Unregister(this);

    private protected Vector3 WorldCenter =>
        Offset == default ? Transform.Position : Transform.LocalToWorld(new Vector3(Offset, 0));
}

public sealed class BoxCollider : Collider
{
    public Vector2 Size = Vector2.One;

    public override Bounds Bounds
    {
        get
        {
            var matrix = Transform.WorldMatrix;
            var halfSize = Size / 2;
            var extents = new Vector3(
                MathF.Abs(matrix.M11) * halfSize.X + MathF.Abs(matrix.M21) * halfSize.Y,
                MathF.Abs(matrix.M12) * halfSize.X + MathF.Abs(matrix.M22) * halfSize.Y,
                0);
            return new Bounds(WorldCenter, extents);
        }
    }
}

public sealed class CircleCollider : Collider
{
    public float Radius = 0.5f;

    public override Bounds Bounds
    {
        get
        {
            var matrix = Transform.WorldMatrix;
            float scaleX = new Vector2(matrix.M11, matrix.M12).Length();
            float scaleY = new Vector2(matrix.M21, matrix.M22).Length();
            float worldRadius = Radius * MathF.Max(scaleX, scaleY);
            return new Bounds(WorldCenter, new Vector3(worldRadius, worldRadius, 0));
        }
    }
}
