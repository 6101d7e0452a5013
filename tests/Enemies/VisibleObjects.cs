using Tormalyn;

namespace Tests.Enemies;

/// <summary>Finds out whether a fight has changed permanently what the player sees.</summary>
sealed class VisibleObjects
{
    HashSet<string> descriptions = Describe();

    /// <summary>
    /// Returns the objects that have appeared (+), disappeared (-) or changed their look (both) since the last call.
    /// </summary>
    public string[] FindChanges()
    {
        var previousDescriptions = descriptions;
        descriptions = Describe();
        return
        [
            .. descriptions.Except(previousDescriptions).Select(description => "+ " + description),
            .. previousDescriptions.Except(descriptions).Select(description => "- " + description),
        ];
    }

    /// <summary>
    /// Describes each visible object. Leaves out everything that depends on chance: the background, enemies, items on
    /// the road, and messages that slide in, such as new achievements.
    /// </summary>
    static HashSet<string> Describe()
    {
        return
        [
            .. from root in World.Objects
               where root.Name != "_background"
               from renderer in root.All<Renderer>()
               where renderer.Object.GetAbove<CollectItem>() is null && renderer.Object.GetAbove<Enemy>() is null
               let path = GetPath(renderer.Transform)
               let look = DescribeLook(renderer)
               where look is not null && !path.StartsWith("UI Root/Camera/panelComponents/")
               select $"{path} {look}",
        ];
    }

    static string GetPath(Transform transform)
    {
        string name = transform.Object.Name;
        return transform.Parent is { } parent ? $"{GetPath(parent)}/{name}" : name;
    }

    /// <summary>Returns null for an invisible object.</summary>
    static string? DescribeLook(Renderer renderer) => renderer switch
    {
        SpriteRenderer { Color.A: > 0 } sprite => $"{sprite.Color} {sprite.Transform.Scale:0.0}",

        // Some widgets blink, so only their color is compared.
        Widget { Opacity: > 0 } widget => $"{widget.Color.WithAlpha(1)}",
        _ => null,
    };
}
