/*
 * Covers the ways to reach objects by name: InstaFinder with keys made of object name and
 * component type, Buddy with object names alone, child paths, and cached resources. The first two
 * are run on the same small screen, which is built anew for each test. Failed lookups are part of
 * the tests, which thereby settle whether a method returns null, logs an error or throws.
 */
using Tormalyn;

namespace Tests.Core;

public class ComponentLookupTests : RootTestBase
{
    /// <summary>
    /// Two objects are named "icon", the second one in an inactive parent. Both lookups return that
    /// later one. The suffix "(Clone)" is missing from the name under which they know the screen.
    /// </summary>
    static Node Screen => new("Offer (Clone)")
    {
        new Text("Title", "Sale"),
        new Box("Buy Button") { new Image("icon", "") },
        new("hidden", active: false) { new Image("icon", "") },
    };

    [Fact]
    public void InstaFinder_sets_fields_by_object_name_and_component_type_and_logs_missing_ones()
    {
        ExpectsErrors = true;
        var screen = Screen.Build();
        InstaFinderUtils.Dic(screen, out var components);
        Label? title = null;
        Widget? button = null;
        InstaFinderUtils.Set(ref title, "Title_Label", components);
        InstaFinderUtils.Set(ref button, "Buy Button_Widget", components);
        Assert.Equal(("Offer", "Sale", "Buy Button"), (screen.Name, title!.Text, button!.Object.Name));
        Assert.Same(screen.Find("hidden/icon"), components["icon_Picture"].Object);
        Assert.Empty(Errors);

        // A failed lookup overwrites the field with null instead of keeping the label found
        // before.
        InstaFinderUtils.Set(ref title, "Titel_Label", components);
        Assert.Null(title);
        Assert.Equal("[INSTAFINDER] -- Object: Title Didn't have key in components: Titel_Label", Errors.Single());
    }

    [Fact]
    public void Buddy_returns_only_components_of_exactly_the_requested_type()
    {
        ExpectsErrors = true;
        var buds = Buddy.GetBuds(Screen.Build().Transform);
        Assert.Equal("Sale", buds["Title"]!.Get<Label>()!.Text);
        Assert.Equal("hidden", buds["icon"]!.t.Parent!.Object.Name);
        Assert.NotNull(buds["Offer"]);
        Assert.Empty(Errors);

        // The object exists but holds a Label, so asking for a Widget logs an error just like the
        // unknown name below.
        Assert.Null(buds["Title"]!.Get<Widget>());
        Assert.Null(buds["Subtitle"]);
        Assert.Equal(2, Errors.Count);
    }

    [Fact]
    public void GetOrAddChildAtPath_creates_the_path_only_once()
    {
        var root = CreateObject("root");
        var b = ZelkUtils.GetOrAddChildAtPath(root, "a/b");
        Assert.Same(b, ZelkUtils.GetOrAddChildAtPath(root, "a/b"));
        Assert.Same(b, ZelkUtils.GetChildAtPath(root, "a/b"));
        Assert.Equal("root.a.b", ZelkUtils.GetLongName(b));

        Assert.Null(ZelkUtils.GetChildAtPath(root, "a/x", throwIfNotFound: false));
        Assert.Equal("child wasn't found at path `a/x`",
            Assert.Throws<InvalidOperationException>(() => ZelkUtils.GetChildAtPath(root, "a/x")).Message);
    }

    [Fact]
    public void Missing_resource_stays_missing_until_the_resource_cache_is_cleared()
    {
        GameResources.Clear();
        Assert.Null(GameResources.GetPrefab("Tests/late"));
        Resources.Add("Tests/late", () => new Node("late") { With<DestroyTime>() });
        // The failed lookup above is remembered, so the resource added since then is not seen.
        Assert.Null(GameResources.GetPrefab("Tests/late"));

        GameResources.Clear();
        Assert.Equal("late", GameResources.GetPrefab("Tests/late")!.Name);
        Assert.NotNull(GameResources.GetComponent<DestroyTime>("Tests/late"));
        Assert.Null(GameResources.GetComponent<CameraFollow>("Tests/late"));
    }
}
