using Tormalyn;

namespace Tests.Enemies;

/// <summary>Describes what is visible, to find out whether a fight has left something behind.</summary>
static class VisibleObjects
{
    /// <summary>
    /// Returns a description of each visible object. Leaves out everything that depends on chance: the background,
    /// enemies, items on the road, and messages that slide in, such as new achievements.
    /// </summary>
    public static HashSet<string> Read()
    {
        HashSet<string> descriptions = [];
        foreach (var root in World.Objects)
        {
            if (root.Name == "_background") continue;
            foreach (var renderer in root.All<Renderer>())
            {
                var sceneObject = renderer.Object;
                bool isRandom = sceneObject.GetAbove<CollectItem>() is not null
                    || sceneObject.GetAbove<Enemy>() is not null;
                if (isRandom || DescribeLook(renderer) is not { } look) continue;

                string path = GetPath(renderer);
                bool isMessage = path.StartsWith("UI Root/Camera/panelComponents/");
                if (!isMessage) descriptions.Add($"{path} {look}");
            }
        }
        return descriptions;
    }

    /// <summary>Returns the objects that have appeared, disappeared or changed their look.</summary>
    public static IEnumerable<string> Compare(HashSet<string> before, HashSet<string> now) =>
    [
        .. now.Except(before).Select(description => "+ " + description),
        .. before.Except(now).Select(description => "- " + description),
    ];

    /// <summary>Returns null for an invisible object.</summary>
    static string? DescribeLook(Renderer renderer) => renderer switch
    {
        SpriteRenderer { Color.A: > 0 } sprite => $"{sprite.Color} {sprite.Transform.Scale:0.0}",

        // Some widgets blink, so only their color is compared.
        Widget { Opacity: > 0 } widget => $"{widget.Color.WithAlpha(1)}",
        _ => null,
    };

    static string GetPath(Renderer renderer)
    {
        string path = renderer.Object.Name;
        for (var parent = renderer.Transform.Parent; parent is not null; parent = parent.Parent)
        {
            path = $"{parent.Object.Name}/{path}";
        }
        return path;
    }
}
