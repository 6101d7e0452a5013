using System.Collections;

namespace Engine;

/// <summary>
/// A template: a tree of objects and their components, written as code. Each call of <see cref="Build"/> creates a new
/// copy.
/// <code>
/// new Node("Enemy_3", tag: "Enemy")
/// {
///     With&lt;Enemy&gt;(),
///     With&lt;CircleCollider&gt;(collider => collider.Radius = 0.4f),
///     new("sprite", at: (0, 0.2f)) { With&lt;SpriteRenderer&gt;(renderer => renderer.Sprite = "enemy_3_idle_0") },
/// }
/// </code>
/// </summary>
public class Node(string name, (float X, float Y) at = default, string tag = "", bool active = true,
    float angle = 0, float scale = 1) : IEnumerable
{
    /// <summary>Child objects and setup steps, in the order in which they are written.</summary>
    readonly List<Node> contents = [];

    public string Name => name;

    /// <summary>
    /// Set these properties instead of the parameters <c>at</c>, <c>angle</c> and <c>scale</c> if a template needs all
    /// three dimensions.
    /// </summary>
    public Vector3 Position { get; init; } = new(at.X, at.Y, 0);
    public Quaternion Rotation { get; init; } = Rotations.AroundZ(angle);
    public Vector3 Scale { get; init; } = new(scale);

    public void Add(Node node) => contents.Add(node);

    /// <summary>Adds a component to the object, and sets it up.</summary>
    public static Node With<T>(Action<T>? setUp = null) where T : Component, new() => new SetupStep(sceneObject =>
    {
        var component = new T();
        sceneObject.Add(component);
        setUp?.Invoke(component);
    });

    /// <summary>
    /// Runs code on the new object. Components and children that are written before this line exist by then.
    /// </summary>
    public static Node Do(Action<SceneObject> setUp) => new SetupStep(setUp);

    /// <summary>Adds all children and components of a list.</summary>
    public static Node Each(IEnumerable<Node> nodes) => new Group(nodes);

    /// <summary>
    /// Creates the object in the scene. The position and the rotation are in world coordinates, even if there is a
    /// parent. If they are null, the template's own values are used. <c>OnCreate</c> is called when the whole tree
    /// exists.
    /// </summary>
    public SceneObject Build(Vector3? position = null, Quaternion? rotation = null, Transform? parent = null)
    {
        var root = Assemble(null);
        if (position is { } worldPosition) root.Transform.LocalPosition = worldPosition;
        if (rotation is { } worldRotation) root.Transform.LocalRotation = worldRotation;
        root.Transform.SetParent(parent);
        root.EnterScene();
        return root;
    }

    /// <summary>
    /// Creates the object as a child of <paramref name="parent"/>. The template's position, rotation and scale are
    /// relative to it.
    /// </summary>
    public SceneObject BuildAsChildOf(Transform? parent)
    {
        var root = Assemble(parent);
        root.EnterScene();
        return root;
    }

    /// <summary>
    /// Creates the object without adding it to the scene, so that its values can be read. The callbacks of its
    /// components are never called.
    /// </summary>
    public SceneObject BuildOutsideScene() => Assemble(null);

    SceneObject Assemble(Transform? parent)
    {
        var sceneObject = new SceneObject(name, parent, isInScene: false) { Tag = tag, TemplateNode = this };
        sceneObject.Transform.LocalPosition = Position;
        sceneObject.Transform.LocalRotation = Rotation;
        sceneObject.Transform.LocalScale = Scale;
        sceneObject.SetActive(active);
        foreach (var node in contents) node.AddTo(sceneObject);
        return sceneObject;
    }

    private protected virtual void AddTo(SceneObject parent) => Assemble(parent.Transform);

    /// <summary>A node that creates no child, but adds a component to its parent or changes it.</summary>
    sealed class SetupStep(Action<SceneObject> apply) : Node("")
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

    IEnumerator IEnumerable.GetEnumerator() => contents.GetEnumerator();
}
