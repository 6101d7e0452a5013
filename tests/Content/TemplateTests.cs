using Tormalyn;
using Tormalyn.Content;

namespace Tests.Content;

/// <summary>
/// Creates every template. Components find other objects of their template by name, so a wrong name only causes an
/// error when the template is created.
/// </summary>
public class TemplateTests : GameTestBase
{
    [Fact]
    public void Every_template_can_be_created_without_errors()
    {
        var messages = new List<string>();
        foreach (string path in Resources.TemplatePaths.Order(StringComparer.Ordinal).ToArray())
        {
            Errors.Clear();
            var parent = path.StartsWith("UI/") ? World.GetChild("UI Root/Camera").Transform : null;
            var created = Resources.GetTemplateNode(path).BuildAsChildOf(parent);
            ActivateDescendants(created);
            created.Destroy();
            RunFrames(1);
            messages.AddRange(Errors.Select(error => $"{path}: {error.Split('\n')[0]}"));
        }
        Errors.Clear();
        Assert.True(messages.Count == 0, string.Join('\n', messages));
    }

    /// <summary>
    /// Activates all objects of a template, since components on inactive objects don't look for other objects yet.
    /// </summary>
    static void ActivateDescendants(SceneObject root)
    {
        foreach (var component in root.All<Component>(inactive: true).ToArray())
        {
            var current = component.Transform;
            while (current is not null)
            {
                current.Object.SetActive(true);
                current = current == root.Transform ? null : current.Parent;
            }
        }
    }

    /// <summary>
    /// An enemy without a template appears as a question mark, and players can't look up a creature that isn't in the
    /// bestiary.
    /// </summary>
    [Fact]
    public void Every_battle_object_has_a_template_and_every_creature_is_in_the_bestiary()
    {
        var rows = Game.Data.battleObjects.battleObjectData;
        Assert.Empty(
            from row in rows
            where Resources.FindTemplate(row.GetPrefabName()) is null
            select $"{row.GetName()}: not in EnemyTemplates");
        Assert.Empty(
            from row in rows
            where row.GetShowInBeastiary() && !PopupBeastiary.displayIDs.Contains(row.GetID())
            select $"{row.GetName()}: not in displayIDs");
    }

    [Fact]
    public void Every_animation_has_a_sprite_and_every_button_can_be_tapped()
    {
        Assert.Empty(
            from path in Resources.TemplatePaths
            from animator in Resources.FindTemplate(path)!.All<Animator>(inactive: true)
            where animator.Get<SpriteRenderer>() is null
            select $"{path}: {animator.Object.Name} has no sprite");

        // Scroll bars create their touch area themselves.
        Assert.Empty(
            from path in Resources.TemplatePaths
            from component in Resources.FindTemplate(path)!.All<Component>(inactive: true)
            where component is ITouchable and not ScrollBar && component.Get<TouchArea>() is null
            select $"{path}: {component.Object.Name} has no touch area");
    }

    /// <summary>Needs the sprites that <c>./test</c> and <c>./play</c> create.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void Every_sprite_used_in_a_template_exists()
    {
        var used = Resources.TemplatePaths
            .SelectMany(path => Resources.FindTemplate(path)!.All<Renderer>(inactive: true)
                .Select(renderer => (Path: path, renderer.Object.Name, Sprite: GetSpriteName(renderer))))
            .ToList();
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        var missing = used.Where(entry => entry.Sprite != "" && !Sprites.Has(entry.Sprite))
            .Select(entry => $"{entry.Path}: {entry.Name} wants \"{entry.Sprite}\"").Distinct().ToList();
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }

    static string GetSpriteName(Renderer renderer) => renderer switch
    {
        Picture picture => picture.SpriteName,
        SpriteRenderer spriteRenderer => spriteRenderer.Sprite?.Name ?? "",
        _ => "",
    };
}
