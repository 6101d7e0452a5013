using Tormalyn;

namespace Tests.Core;

public class ComponentLookupTests : RootTestBase
{
    static Node Screen => new("Offer (Clone)")
    {
        new Text("Title", "Sale"),
        new Box("Buy Button") { new Image("icon", "") },
        new("hidden", active: false) { new Image("icon", "") },
    };

    [Fact]
    public void A_screen_is_wired_by_the_names_of_its_parts()
    {
        ExpectsErrors = true;
        var screen = Screen.Build();
        InstaFinderUtils.Dic(screen, out var parts);
        Label? title = null;
        Widget? button = null;
        InstaFinderUtils.Set(ref title, "Title_Label", parts);
        InstaFinderUtils.Set(ref button, "Buy Button_Widget", parts);
        Assert.Equal(("Offer", "Sale", "Buy Button"), (screen.Name, title!.Text, button!.Object.Name));
        Assert.Same(screen.Find("hidden/icon"), parts["icon_Picture"].Object);
        Assert.Empty(Errors);

        InstaFinderUtils.Set(ref title, "Titel_Label", parts);
        Assert.Null(title);
        Assert.Equal("[INSTAFINDER] -- Object: Title Didn't have key in components: Titel_Label", Errors.Single());
    }

    [Fact]
    public void A_buddy_gives_the_exact_kind_only()
    {
        ExpectsErrors = true;
        var buds = Buddy.GetBuds(Screen.Build().Transform);
        Assert.Equal("Sale", buds["Title"]!.Get<Label>()!.Text);
        Assert.Equal("hidden", buds["icon"]!.t.Parent!.Object.Name);
        Assert.NotNull(buds["Offer"]);
        Assert.Empty(Errors);
        Assert.Null(buds["Title"]!.Get<Widget>());
        Assert.Null(buds["Subtitle"]);
        Assert.Equal(2, Errors.Count);
    }

    [Fact]
    public void A_path_is_made_once_and_found_again()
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
    public void A_resource_that_was_missing_stays_so_until_a_new_start()
    {
        GameResources.Clear();
        Assert.Null(GameResources.GetPrefab("Tests/late"));
        Resources.Add("Tests/late", () => new Node("late") { With<DestroyTime>() });
        Assert.Null(GameResources.GetPrefab("Tests/late"));
        GameResources.Clear();
        Assert.Equal("late", GameResources.GetPrefab("Tests/late")!.Name);
        Assert.NotNull(GameResources.GetComponent<DestroyTime>("Tests/late"));
        Assert.Null(GameResources.GetComponent<CameraFollow>("Tests/late"));
    }
}
