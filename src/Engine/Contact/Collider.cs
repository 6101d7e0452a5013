namespace Engine;

/// <summary>The shape with which an object touches others. All contacts are felt, none pushes.</summary>
public abstract class Collider : Component
{
    static int made;

    internal readonly int Id = ++made;
    internal Bounds CurrentBounds;                  // where it is in this step
    internal bool HasContactListener;                    // somebody on its object wants to know whom it touches
    internal int ListIndex = -1;

    public Vector2 Offset;

    /// <summary>Those of one crowd don't feel each other. Without a number everybody is felt.</summary>
    public int CollisionGroup;
    public string Tag => Object.Tag;

    public abstract Bounds Bounds { get; }

    private protected override void RegisterActive() => Contacts.Register(this);
    private protected override void UnregisterActive() => Contacts.Unregister(this);

    private protected Vector3 WorldCenter => Offset == default ? Transform.Position : Transform.LocalToWorld(new Vector3(Offset, 0));
}

public sealed class BoxCollider : Collider
{
    public Vector2 Size = Vector2.One;

    public override Bounds Bounds
    {
        get
        {
            var place = Transform.WorldMatrix;
            float width = Size.X / 2, height = Size.Y / 2;
            return new Bounds(WorldCenter, new Vector3(
                MathF.Abs(place.M11) * width + MathF.Abs(place.M21) * height,
                MathF.Abs(place.M12) * width + MathF.Abs(place.M22) * height, 0));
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
            var place = Transform.WorldMatrix;
            float size = MathF.Max(new Vector2(place.M11, place.M12).Length(), new Vector2(place.M21, place.M22).Length());
            return new Bounds(WorldCenter, new Vector3(Radius * size, Radius * size, 0));
        }
    }
}
