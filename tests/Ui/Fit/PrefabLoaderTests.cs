using Tormalyn;

namespace Tests.Ui;

public class PrefabLoaderTests : TestBase
{
    [Fact]
    public void Template_is_shown_only_once_even_if_it_is_loaded_again()
    {
        Resources.Add("UI/sign", () => new Node("sign"));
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
