namespace Tormalyn;

/// <summary>Creates an object from another template as a child of this object.</summary>
public sealed class PrefabLoader : Component
{
    /// <summary>The path of the template.</summary>
    public string prefab = "";

    public SceneObject? self;

    protected override void OnCreate()
    {
        if (Resources.FindTemplate(prefab) is { } template) Find(template.Name)?.Destroy();
        ShowPrefab();
    }

    public void ShowPrefab()
    {
        self?.Destroy();
        self = Resources.FindTemplate(prefab)?.TemplateNode?.BuildAsChildOf(Transform);
        if (self is null) Log.Error($"{Object.Name} has no {prefab} to show.");
        else Object.Name = self.Name;
    }
}
