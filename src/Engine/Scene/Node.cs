using System.Collections;

namespace Engine;

/// A template: a tree of objects and their components, written as code. Building it again is how it is cloned.
///
///     new Node("Enemy_3", tag: "Enemy")
///     {
///         With&lt;Enemy&gt;(),
///         With&lt;CircleCollider&gt;(c => c.Radius = 0.4f),
///         new("sprite", at: (0, 0.2f)) { With&lt;SpriteRenderer&gt;(s => s.Sprite = "enemy_3_idle_0") },
///     }
public class Node(string name, (float X, float Y) at = default, string tag = "", bool active = true, float angle = 0, float scale = 1)
    : IEnumerable
{
    readonly List<Node> parts = [];

    public string Name => name;

    /// For places that are not flat on the screen.
    public Vector3 Position { get; init; } = new(at.X, at.Y, 0);
    public Quaternion Rotation { get; init; } = Turn.Z(angle);
    public Vector3 Scale { get; init; } = new(scale);

    public void Add(Node part) => parts.Add(part);

    /// A component and how it is set up.
    public static Node With<T>(Action<T>? setUp = null) where T : Component, new() => new Recipe(thing =>
    {
        var part = new T();
        thing.Add(part);
        setUp?.Invoke(part);
    });

    /// For what needs other parts of the tree; it runs when all above it in the text are there.
    public static Node Do(Action<SceneObject> setUp) => new Recipe(setUp);

    /// Children or components that come from a list.
    public static Node Each(IEnumerable<Node> parts) => new Group(parts);

    /// A new object in the scene, at a place in the world or where the template says. A parent takes it without moving it.
    /// The creation calls come when the whole tree is there.
    public SceneObject Build(Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
    {
        var thing = Assemble(null);
        if (position is { } place) thing.Transform.LocalPosition = place;
        if (rotation is { } turned) thing.Transform.LocalRotation = turned;
        thing.Transform.SetParent(parent);
        thing.Wake();
        return thing;
    }

    /// A new object under a parent, at the place and size that the template gives relative to it.
    public SceneObject BuildIn(Transform? parent)
    {
        var thing = Assemble(parent);
        thing.Wake();
        return thing;
    }

    /// An object to read from, outside the scene: none of its components is ever called.
    public SceneObject Preview() => Assemble(null);

    SceneObject Assemble(Transform? parent)
    {
        var thing = new SceneObject(name, parent, isLive: false) { Tag = tag, Source = this };
        thing.Transform.LocalPosition = Position;
        thing.Transform.LocalRotation = Rotation;
        thing.Transform.LocalScale = Scale;
        thing.SetActive(active);
        foreach (var part in parts) part.AddTo(thing);
        return thing;
    }

    private protected virtual void AddTo(SceneObject parent) => Assemble(parent.Transform);

    /// Not a child but a step in making the object.
    sealed class Recipe(Action<SceneObject> apply) : Node("")
    {
        private protected override void AddTo(SceneObject parent) => apply(parent);
    }

    sealed class Group(IEnumerable<Node> members) : Node("")
    {
        private protected override void AddTo(SceneObject parent)
        {
            foreach (var member in members) member.AddTo(parent);
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => parts.GetEnumerator();
}
