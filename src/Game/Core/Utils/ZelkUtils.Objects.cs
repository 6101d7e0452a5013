namespace Tormalyn;

/// <summary>Objects of the scene: switching, finding, moving and removing them.</summary>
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
    /// <summary>What is set already is not set again; the engine sees to that.</summary>
    public static void SetActiveIfNot(SceneObject go, bool value) => go.SetActive(value);
    public static void SetParentActive(Component component, bool value) => component.Transform.Parent!.Object.SetActive(value);

    /// <summary>There is but one.</summary>
    public static string GetCurrentSceneName() => "sceneGame";

    /// <summary>To its parent's middle, straight and in full size.</summary>
    public static void Reset(Transform transform) =>
        (transform.LocalPosition, transform.LocalRotation, transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static void SetParent(SceneObject go, Transform? parent) => go.Transform.SetParent(parent);

    /// <summary>Gives the first one the place, turn and size of the second.</summary>
    public static void CopyTo(Transform src, Transform dst) =>
        (src.LocalPosition, src.LocalRotation, src.LocalScale) = (dst.LocalPosition, dst.LocalRotation, dst.LocalScale);

    public static SceneObject? FindGO(SceneObject go, string childName) => go.Find(childName);
    public static SceneObject? FindGO(Transform transform, string childName) => transform.Object.Find(childName);

    public static T? GetComponentInChild<T>(SceneObject gameObject, string childName) where T : class =>
        gameObject.Find(childName)?.Get<T>();
    public static T? GetComponentInChild<T>(Transform root, string childName) where T : class =>
        GetComponentInChild<T>(root.Object, childName);

    public static Label? GetChildLabel(SceneObject go, string childName) => GetComponentInChild<Label>(go, childName);
    public static Label? GetChildLabel(Transform transform, string childName) => GetComponentInChild<Label>(transform, childName);
    public static Picture? GetChildSprite(SceneObject go, string childName) => GetComponentInChild<Picture>(go, childName);
    public static Picture? GetChildSprite(Transform transform, string childName) => GetComponentInChild<Picture>(transform, childName);
    public static ButtonOvi? GetChildButton(SceneObject go, string childName) => GetComponentInChild<ButtonOvi>(go, childName);
    public static ButtonOvi? GetChildButton(Transform transform, string childName) => GetComponentInChild<ButtonOvi>(transform, childName);

    public static T AddComponent<T>(Transform transform) where T : Component, new() => transform.Object.Add<T>();

    public static T GetOrAddComponent<T>(SceneObject go) where T : Component, new() => go.GetOrAdd<T>();
    public static T GetOrAddComponent<T>(Component c) where T : Component, new() => c.Object.GetOrAdd<T>();

    public static bool HasComponent<T>(SceneObject source) where T : class => source.Get<T>() is not null;
    public static bool HasComponent<T>(Transform source) where T : class => source.Object.Get<T>() is not null;

    public static SceneObject InstantiateNew(SceneObject source, Vector3 pos = default, Quaternion? rot = null) =>
        World.Clone(source, pos, rot ?? Quaternion.Identity);
    public static T InstantiateNew<T>(T source, Vector3 pos = default, Quaternion? rot = null) where T : Component =>
        World.Clone(source, pos, rot ?? Quaternion.Identity);

    /// <summary>Takes an object from its parent at once; it is gone with the end of the frame.</summary>
    public static void Destroy(Entity? entity)
    {
        if (!entity.Exists()) return;
        if (entity is SceneObject go) go.Transform.SetParent(null, keepWorld: false);
        World.Destroy(entity);
    }

    public static void SetX(Transform transform, float x) => transform.Position = transform.Position with { X = x };
    public static void SetY(Transform transform, float y) => transform.Position = transform.Position with { Y = y };
    public static void SetZ(Transform transform, float z) => transform.Position = transform.Position with { Z = z };
    public static void SetLocalX(Transform transform, float x) => transform.LocalPosition = transform.LocalPosition with { X = x };
    public static void SetLocalY(Transform transform, float y) => transform.LocalPosition = transform.LocalPosition with { Y = y };
    public static void SetLocalZ(Transform transform, float z) => transform.LocalPosition = transform.LocalPosition with { Z = z };
    public static void SetScaleZ(Transform transform, float z) => transform.LocalScale = transform.LocalScale with { Z = z };

    /// <summary>It stays tilted as it is: where its front points tells the two other angles.</summary>
    public static void SetLocalEulerZ(Transform transform, float degrees)
    {
        var front = Vector3.Transform(Vector3.UnitZ, transform.LocalRotation);
        float x = -MathF.Asin(Math.Clamp(front.Y, -1, 1)), y = MathF.Atan2(front.X, front.Z);
        transform.LocalRotation = Rotations.FromDegrees(float.RadiansToDegrees(x), float.RadiansToDegrees(y), degrees);
    }

    /// <summary>The first always mirrors a thing, the second only with -1.</summary>
    public static void InvertFacing(Transform transform) => SetFacing(transform, -1);
    public static void SetFacing(Transform transform, int facing) => transform.LocalScale *= new Vector3(facing, 1, 1);

    /// <summary>Turns the head of the one toward the other on the screen.</summary>
    public static void LookAtOnY(Transform transform, Transform target)
    {
        var way = target.Position - transform.Position;
        transform.Up = NormalizeOrZero(way with { Z = 0 });
    }

    public static void LookAtOnY(Transform transform, Vector3 target) => transform.Up = NormalizeOrZero(target - transform.Position);

    /// <summary>The same way with a length of 1, or none for what is as good as no way at all.</summary>
    internal static Vector3 NormalizeOrZero(Vector3 vector) => vector.Length() is var length and > 1e-5f ? vector / length : Vector3.Zero;

    public static void Bools(Animator animator, string name, bool value) => animator.Set(name, value);
    public static bool Bools(Animator animator, string name) => animator.Get(name) != 0;
    public static void Floats(Animator animator, string name, float value) => animator.Set(name, value);
    public static float Floats(Animator animator, string name) => animator.Get(name);
    public static void Ints(Animator animator, string name, int value) => animator.Set(name, value);
    public static int Ints(Animator animator, string name) => (int)animator.Get(name);

    /// <summary>How often the animation has gone through, and the share of the present time.</summary>
    public static int GetNumTimesPlayed(Animator animator, int layer = 0) => (int)animator.Progress;
    public static int GetNumTimesPlayed(Animator animator, string state, int layer = 0) =>
        IsInState(animator, state) ? GetNumTimesPlayed(animator) : 0;
    public static float GetProgress(Animator animator, int layer = 0) => animator.Progress % 1;
    public static float GetLength(Animator animator, int layer = 0) => animator.Length;
    public static bool IsInState(Animator animator, string state) => animator.State == state;
}
