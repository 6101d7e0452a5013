namespace Tormalyn;

/// Puts another template into this place of a screen.
public sealed class PrefabLoader : Component
{
    /// The path of the template.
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
