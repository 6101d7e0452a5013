using Tormalyn;

namespace Tests.Core;

/// <summary>What highlights, masks and scrolling put into the draw list.</summary>
public class HighlightAndMaskTests : RootTestBase
{
    readonly Sprite picture = Sprites.CreateFromPixels(100, new uint[100 * 100]), mask = ZelkUtils.GetTexture(255, 0, 255, 128);

    SpriteRenderer Shown() => new Node("thing") { With<SpriteRenderer>(s => s.Sprite = picture) }.Build().Get<SpriteRenderer>()!;

    static Vertex[] Drawn(Page? page = null)
    {
        var list = new DrawList();
        list.Collect();
        var corners = list.Corners.ToArray();
        return [.. list.Batches.ToArray().Where(batch => page is null || batch.Page == page)
            .SelectMany(batch => corners.Skip(batch.FirstVertex).Take(batch.VertexCount))];
    }

    static (float, float, float, float) Outline(Vertex[] corners) =>
        (MathF.Round(corners.Min(c => c.X)), MathF.Round(corners.Min(c => c.Y)),
        MathF.Round(corners.Max(c => c.X)), MathF.Round(corners.Max(c => c.Y)));

    [Fact]
    public void A_background_runs_past_within_its_own_outline()
    {
        var shown = Shown();
        var still = Outline(Drawn(picture.Page));
        shown.Object.Add<BackgroundScroll>().SetSpeed(0.1f, isSideScroll: true);
        RunSeconds(1);
        var corners = Drawn(picture.Page);
        Assert.Equal(still, Outline(corners));
        Assert.Equal((10, 25), (MathF.Round(corners[0].U), MathF.Round(corners[0].V)));
        Assert.All(corners, corner => Assert.InRange(MathF.Max(corner.U, corner.V), 0, 100.01f));
    }

    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void A_mask_with_a_picture_lies_over_its_target(bool use, bool hasPicture, bool isSeen)
    {
        var sprite = new ZelkSprite();
        sprite.Init(Shown());
        sprite.UsePinkMask(use, new() { texture = hasPicture ? mask : null });
        RunFrames(10);
        Assert.Equal(isSeen, Drawn(mask.Page).Length > 0);
        if (isSeen) Assert.Equal(Outline(Drawn(picture.Page)), Outline(Drawn(mask.Page)));
    }

    [Fact]
    public void A_highlight_grows_in_a_label_and_only_the_last_one_ends()
    {
        static float Lit() => Drawn().Where(c => c.EffectColor == Color.Red.PackedRgba).Select(c => c.Effect - (int)Effect.Highlight).LastOrDefault();
        string ended = "";
        LoadLetters("letter_65 letters 0 0 10 10 5 5 0 1", "65 50");
        Game.UI.mainMenu.labelVersion.Text = "A";
        ExpectsErrors = true;                       // no other picture is there
        Assert.Equal(0, Lit());
        var sprite = new ZelkSprite();
        sprite.Init(Game.UI.mainMenu.labelVersion);
        sprite.Init((Widget?)null);
        sprite.Highlight(Color.Blue, 1, 0.2f, onFinished: () => ended += "first");
        sprite.Highlight(Color.Red, 0.8f, 1, onFinished: () => ended += "last");
        RunSeconds(0.5f);
        Assert.Equal(0.4f, Lit(), 0.02f);
        RunSeconds(0.6f);
        Assert.Equal((0, "last"), (Lit(), ended));
    }

    static void LoadLetters(string index, string widths)
    {
        File.WriteAllText(Path.Combine(Device.Folder, "index.txt"), index);
        File.WriteAllText(Path.Combine(Device.Folder, "letters.txt"), widths);
        Sprites.Load(Path.Combine(Device.Folder, "index.txt"));
    }

    public override void Dispose()
    {
        LoadLetters("", "");
        base.Dispose();
        GC.SuppressFinalize(this);
    }
}
