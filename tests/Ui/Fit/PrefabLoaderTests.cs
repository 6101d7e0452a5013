/*
 * Checks that a loader which already has a child ends up with one child after it shows its
 * template.
 */
using Tormalyn;

namespace Tests.Ui;

public class PrefabLoaderTests : TestBase
{
    [Fact]
    public void PrefabLoader_replaces_its_old_child_when_it_creates_the_template_again()
    {
        Resources.Add("UI/sign", () => new Node("sign"));
        // The node starts with a copy of the sign, so a loader that only added another would end
        // up with two.
        var node = new Node("place")
        {
            new Node("sign"),
            With<PrefabLoader>(l => l.prefab = "UI/sign"),
        };
        var loader = node.Build().Get<PrefabLoader>()!;
        loader.ShowPrefab();
        RunFrames(1);
        Assert.Same(loader.self, Assert.Single(loader.Transform.Children).Object);
    }
}
