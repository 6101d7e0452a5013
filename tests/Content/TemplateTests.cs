using Tormalyn;
using Tormalyn.Content;

namespace Tests.Content;

/// <summary>Parts of a screen or a creature are found by name, so a wrong name shows only when it is made.</summary>
public class TemplateTests : GameTestBase
{
    [Fact]
    public void Every_template_has_all_that_its_parts_look_for()
    {
        var faults = new List<string>();
        foreach (string path in Resources.TemplatePaths.Order(StringComparer.Ordinal).ToArray())
        {
            Errors.Clear();
            var made = Resources.GetTemplateNode(path).BuildAsChildOf(path.StartsWith("UI/") ? World.GetChild("UI Root/Camera").Transform : null);
            // What is hidden looks for its parts when it is first seen.
            foreach (var part in made.All<Component>(inactive: true).ToArray())
                for (var at = part.Transform; at is not null; at = at == made.Transform ? null : at.Parent) at.Object.SetActive(true);
            made.Destroy();
            RunFrames(1);
            faults.AddRange(Errors.Select(error => $"{path}: {error.Split('\n')[0]}"));
        }
        Errors.Clear();
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// Without a template it comes down the road as a question mark, and without a page it can never be looked up.
    /// </summary>
    [Fact]
    public void Every_battle_object_has_a_template_and_every_creature_its_page_in_the_bestiary()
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

    /// <summary>Needs the pictures, which ./test and ./play have drawn.</summary>
    [Fact, Trait("Speed", "Slow")]
    public void Every_template_shows_only_pictures_that_are_drawn()
    {
        var shown = Resources.TemplatePaths.SelectMany(path => Resources.FindTemplate(path)!.All<Renderer>(inactive: true)
            .Select(part => (Path: path, part.Object.Name, Picture: part switch
        {
            Picture picture => picture.SpriteName,
            SpriteRenderer renderer => renderer.Sprite?.Name ?? "",
            _ => "",
        }))).ToList();
        Sprites.Load(Folders.GetBuildOutput("art/index.txt"));
        Names.Register();
        var missing = shown.Where(part => part.Picture != "" && !Sprites.Has(part.Picture))
            .Select(part => $"{part.Path}: {part.Name} wants \"{part.Picture}\"").Distinct().ToList();
        Sprites.Load(Path.GetTempFileName());
        Assert.True(missing.Count == 0, string.Join('\n', missing));
    }
}
