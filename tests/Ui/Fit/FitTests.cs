/*
 * Checks three small components on nodes built for each test: a loader that replaces its template
 * copy, a frame rate label and a scaler. Frames are run before the results are read, because the
 * components do their work over time.
 */
using Tormalyn;

namespace Tests.Ui;

public class FitTests : TestBase
{
    [Fact]
    public void A_loader_shows_one_copy_of_its_template_however_often_it_is_asked()
    {
        Resources.Add("UI/sign", () => new Node("sign"));
        var loader = new Node("place") { new Node("sign"), With<PrefabLoader>(l => l.prefab = "UI/sign") }.Build().Get<PrefabLoader>()!;
        loader.ShowPrefab();
        RunFrames(1);
        // Assert.Single fails for zero or two children, so this line checks both their number and
        // that the loader knows the current one.
        Assert.Same(loader.self, Assert.Single(loader.Transform.Children).Object);
    }

    [Fact]
    public void The_frame_rate_is_told_twice_a_second()
    {
        var label = new Node("rate") { With<Label>(), With<FPSLabel>() }.Build().Get<Label>()!;
        RunSeconds(0.4f);
        Assert.Equal("", label.Text);
        RunSeconds(0.2f);
        Assert.Equal(("FPS 60.00", Color.Green), (label.Text, label.Color));
    }

    [Fact]
    public void Our_screen_counts_as_squat_and_makes_things_smaller()
    {
        var thing = new Node("thing") { With<SmallRezScaler>() }.Build();
        RunFrames(1);
        Assert.Equal(new Vector3(0.75f), thing.Transform.LocalScale);
    }
}
