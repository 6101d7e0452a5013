namespace Tormalyn;

/// <summary>Activates, finds, moves and destroys scene objects, and reads their animators.</summary>
public static partial class ZelkUtils
{
    public static void SetActive(Transform transform, bool value) => transform.Object.SetActive(value);
    public static void SetActive<T>(T component, bool value) where T : Component => component.Object.SetActive(value);
    public static void Activate(SceneObject go) => go.SetActive(true);
    public static void Activate(Transform transform) => transform.Object.SetActive(true);
    public static void Deactivate(SceneObject go) => go.SetActive(false);
    public static void Deactivate(Transform transform) => transform.Object.SetActive(false);
    public static void Show(SceneObject go) => go.SetActive(true);
    public static void Show(Component component) => component.Object.SetActive(true);
    public static void Hide(SceneObject go) => go.SetActive(false);
    public static void Hide(Component component) => component.Object.SetActive(false);
    public static void ToggleActive(SceneObject go) => go.SetActive(!go.ActiveSelf);

    /// <summary>
    /// Does the same as <see cref="SetActive(Transform, bool)"/>, since the engine ignores calls that change nothing.
    /// </summary>
    public static void SetActiveIfNot(SceneObject go, bool value) => go.SetActive(value);
    public static void SetParentActive(Component component, bool value) =>
        component.Transform.Parent!.Object.SetActive(value);

    /// <summary>Returns the name of the game's only scene.</summary>
    public static string GetCurrentSceneName() => "sceneGame";

    /// <summary>Moves an object to the position of its parent, and resets its rotation and scale.</summary>
    public static void Reset(Transform transform)
    {
        transform.LocalPosition = Vector3.Zero;
        transform.LocalRotation = Quaternion.Identity;
        transform.LocalScale = Vector3.One;
    }

    public static void SetParent(SceneObject go, Transform? parent) => go.Transform.SetParent(parent);

    /// <summary>
    /// Copies the position, rotation and scale. Despite the names, <paramref name="dst"/> is the source and
    /// <paramref name="src"/> the destination.
    /// </summary>
    public static void CopyTo(Transform src, Transform dst)
    {
        src.LocalPosition = dst.LocalPosition;
        src.LocalRotation = dst.LocalRotation;
        src.LocalScale = dst.LocalScale;
    }

    public static SceneObject? FindGO(SceneObject go, string childName) => go.Find(childName);
    public static SceneObject? FindGO(Transform transform, string childName) => transform.Object.Find(childName);

    public static T? GetComponentInChild<T>(SceneObject gameObject, string childName) where T : class =>
        gameObject.Find(childName)?.Get<T>();
    public static T? GetComponentInChild<T>(Transform root, string childName) where T : class =>
        GetComponentInChild<T>(root.Object, childName);
    public static Label? GetChildLabel(SceneObject go, string childName) => GetComponentInChild<Label>(go, childName);
    public static Label? GetChildLabel(Transform transform, string childName) =>
        GetComponentInChild<Label>(transform, childName);
    public static Picture? GetChildSprite(SceneObject go, string childName) =>
        GetComponentInChild<Picture>(go, childName);
    public static Picture? GetChildSprite(Transform transform, string childName) =>
        GetComponentInChild<Picture>(transform, childName);
    public static ButtonOvi? GetChildButton(SceneObject go, string childName) =>
        GetComponentInChild<ButtonOvi>(go, childName);
    public static ButtonOvi? GetChildButton(Transform transform, string childName) =>
        GetComponentInChild<ButtonOvi>(transform, childName);

    public static T AddComponent<T>(Transform transform) where T : Component, new() => transform.Object.Add<T>();
    public static T GetOrAddComponent<T>(SceneObject go) where T : Component, new() => go.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(Component c) where T : Component, new() => c.Object.GetOrAdd<T>();
    public static bool HasComponent<T>(SceneObject source) where T : class => source.Get<T>() is not null;
    public static bool HasComponent<T>(Transform source) where T : class => source.Object.Get<T>() is not null;

    public static SceneObject InstantiateNew(SceneObject source, Vector3 pos = default, Quaternion? rot = null) =>
        World.Clone(source, pos, rot ?? Quaternion.Identity);
    public static T InstantiateNew<T>(T source, Vector3 pos = default, Quaternion? rot = null) where T : Component =>
        World.Clone(source, pos, rot ?? Quaternion.Identity);

    /// <summary>
    /// Removes an object from its parent immediately and destroys the object at the end of the frame.
    /// </summary>
    public static void Destroy(Entity? entity)
    {
        if (!entity.Exists()) return;
        if (entity is SceneObject go) go.Transform.SetParent(null, keepWorld: false);
        World.Destroy(entity);
    }

    public static void SetX(Transform transform, float x) => transform.Position = transform.Position with { X = x };
    public static void SetY(Transform transform, float y) => transform.Position = transform.Position with { Y = y };
    public static void SetZ(Transform transform, float z) => transform.Position = transform.Position with { Z = z };
    public static void SetLocalX(Transform transform, float x) =>
        transform.LocalPosition = transform.LocalPosition with { X = x };
    public static void SetLocalY(Transform transform, float y) =>
        transform.LocalPosition = transform.LocalPosition with { Y = y };
    public static void SetLocalZ(Transform transform, float z) =>
        transform.LocalPosition = transform.LocalPosition with { Z = z };
    public static void SetScaleZ(Transform transform, float z) =>
        transform.LocalScale = transform.LocalScale with { Z = z };

    /// <summary>
    /// Sets the rotation around the z axis, in degrees, and keeps the rotation around the other two axes.
    /// </summary>
    public static void SetLocalEulerZ(Transform transform, float degrees)
    {
        // The rotation around the z axis doesn't change the direction of this axis. So the direction depends only on the
        // other two angles, which can be calculated from it.
        var forward = Vector3.Transform(Vector3.UnitZ, transform.LocalRotation);
        float angleX = -MathF.Asin(Math.Clamp(forward.Y, -1, 1));
        float angleY = MathF.Atan2(forward.X, forward.Z);
        transform.LocalRotation =
            Rotations.FromDegrees(float.RadiansToDegrees(angleX), float.RadiansToDegrees(angleY), degrees);
    }

    /// <summary>Mirrors an object horizontally.</summary>
    public static void InvertFacing(Transform transform) => SetFacing(transform, -1);

    /// <summary>
    /// Mirrors an object horizontally if <paramref name="facing"/> is -1, and does nothing if it is 1.
    /// </summary>
    public static void SetFacing(Transform transform, int facing) => transform.LocalScale *= new Vector3(facing, 1, 1);

    /// <summary>Rotates an object on the screen so that its top points to the target.</summary>
    public static void LookAtOnY(Transform transform, Transform target)
    {
        var direction = target.Position - transform.Position;
        transform.Up = NormalizeOrZero(direction with { Z = 0 });
    }

    public static void LookAtOnY(Transform transform, Vector3 target) =>
        transform.Up = NormalizeOrZero(target - transform.Position);

    /// <summary>
    /// Returns a vector of length 1 with the same direction, or the zero vector if the original is almost zero.
    /// </summary>
    internal static Vector3 NormalizeOrZero(Vector3 vector)
    {
        const float minLength = 1e-5f;
        float length = vector.Length();
        return length > minLength ? vector / length : Vector3.Zero;
    }

    public static void Bools(Animator animator, string name, bool value) => animator.Set(name, value);
    public static bool Bools(Animator animator, string name) => animator.Get(name) != 0;
    public static void Floats(Animator animator, string name, float value) => animator.Set(name, value);
    public static float Floats(Animator animator, string name) => animator.Get(name);
    public static void Ints(Animator animator, string name, int value) => animator.Set(name, value);
    public static int Ints(Animator animator, string name) => (int)animator.Get(name);

    /// <summary>Returns how many times the current animation has played completely.</summary>
    public static int GetNumTimesPlayed(Animator animator, int layer = 0) => (int)animator.Progress;
    public static int GetNumTimesPlayed(Animator animator, string state, int layer = 0) =>
        IsInState(animator, state) ? GetNumTimesPlayed(animator) : 0;

    /// <summary>Returns how far the current animation has played, from 0 to 1.</summary>
    public static float GetProgress(Animator animator, int layer = 0) => animator.Progress % 1;
    public static float GetLength(Animator animator, int layer = 0) => animator.Length;
    public static bool IsInState(Animator animator, string state) => animator.State == state;
}
