/*
 * Verifies visual effects by the vertices that the game would draw, without looking at pixels.
 * GetDrawnVertices collects a new draw list and can restrict it to one texture page; since sprite
 * and mask lie on different pages, this tells their corners apart. GetOutline then reduces the
 * vertices to a rectangle for comparison. Highlights are found by their effect color instead, on a
 * label whose only letter comes from a sprite index that the test writes itself.
 */
using Tormalyn;

namespace Tests.Core;

/// <summary>Tests which vertices highlights, masks and scrolling sprites add to the draw list.</summary>
public class HighlightAndMaskTests : RootTestBase
{
    readonly Sprite sprite = Sprites.CreateFromPixels(100, new uint[100 * 100]);
    readonly Sprite mask = ZelkUtils.GetTexture(255, 0, 255, 128);

    SpriteRenderer CreateRenderer() =>
        new Node("thing") { With<SpriteRenderer>(s => s.Sprite = sprite) }.Build().Get<SpriteRenderer>()!;

    /// <summary>Returns all vertices that are drawn, or only those that use the given texture page.</summary>
    static Vertex[] GetDrawnVertices(Page? page = null)
    {
        var list = new DrawList();
        list.Collect();
        var corners = list.Corners.ToArray();
        return [.. list.Batches.ToArray().Where(batch => page is null || batch.Page == page)
            .SelectMany(batch => corners.Skip(batch.FirstVertex).Take(batch.VertexCount))];
    }

    /// <summary>
    /// Rounding hides tiny differences between two outlines. Min and Max throw on an empty array,
    /// so something must have been drawn.
    /// </summary>
    static (float Left, float Top, float Right, float Bottom) GetOutline(Vertex[] corners) =>
        (MathF.Round(corners.Min(c => c.X)), MathF.Round(corners.Min(c => c.Y)),
        MathF.Round(corners.Max(c => c.X)), MathF.Round(corners.Max(c => c.Y)));

    [Fact]
    public void Scrolling_background_moves_its_image_but_not_its_outline()
    {
        var renderer = CreateRenderer();
        var outline = GetOutline(GetDrawnVertices(sprite.Page));
        renderer.Object.Add<BackgroundScroll>().SetSpeed(0.1f, isSideScroll: true);
        RunSeconds(1);

        var corners = GetDrawnVertices(sprite.Page);
        Assert.Equal(outline, GetOutline(corners));
        // Speed 0.1 for one second shifts the image by a tenth of its 100 pixels, which is the U
        // of 10.
        Assert.Equal((10, 25), (MathF.Round(corners[0].U), MathF.Round(corners[0].V)));
        Assert.All(corners, corner => Assert.InRange(MathF.Max(corner.U, corner.V), 0, 100.01f));
    }

    [Theory]
    [InlineData(true, true, true)]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    public void Mask_covers_its_sprite_only_if_it_is_enabled_and_has_a_texture(
        bool isEnabled, bool hasTexture, bool isDrawn)
    {
        var target = new ZelkSprite();
        target.Init(CreateRenderer());
        target.UsePinkMask(isEnabled, new() { texture = hasTexture ? mask : null });
        RunFrames(10);

        Assert.Equal(isDrawn, GetDrawnVertices(mask.Page).Length > 0);
        if (isDrawn) Assert.Equal(GetOutline(GetDrawnVertices(sprite.Page)), GetOutline(GetDrawnVertices(mask.Page)));
    }

    [Fact]
    public void New_highlight_on_a_label_replaces_the_previous_one()
    {
        // The effect value is the kind of effect plus its strength, so subtracting
        // Effect.Highlight leaves the strength. Without a red vertex the result is 0.
        static float GetRedHighlight() => GetDrawnVertices()
            .Where(corner => corner.EffectColor == Color.Red.PackedRgba)
            .Select(corner => corner.Effect - (int)Effect.Highlight)
            .LastOrDefault();

        string finished = "";
        // 65 is the character code of A, the label's text below.
        LoadLetters("letter_65 letters 0 0 10 10 5 5 0 1", "65 50");
        Game.UI.mainMenu.labelVersion.Text = "A";
        ExpectsErrors = true;   // All other sprites are missing.
        Assert.Equal(0, GetRedHighlight());

        var target = new ZelkSprite();
        target.Init(Game.UI.mainMenu.labelVersion);
        // Null must leave the label as the target, or the highlights below would not be drawn.
        target.Init((Widget?)null);
        target.Highlight(Color.Blue, 1, 0.2f, onFinished: () => finished += "first");
        target.Highlight(Color.Red, 0.8f, 1, onFinished: () => finished += "last");
        RunSeconds(0.5f);
        // Halfway through its one second, the red highlight has half its strength of 0.8.
        Assert.Equal(0.4f, GetRedHighlight(), 0.02f);
        RunSeconds(0.6f);
        // The callback of the blue highlight is not called, although its 0.2 seconds are long
        // over.
        Assert.Equal((0, "last"), (GetRedHighlight(), finished));
    }

    /// <summary>Loads a sprite index that contains only letters, and the widths of these letters.</summary>
    static void LoadLetters(string index, string widths)
    {
        File.WriteAllText(Path.Combine(Device.Folder, "index.txt"), index);
        File.WriteAllText(Path.Combine(Device.Folder, "letters.txt"), widths);
        Sprites.Load(Path.Combine(Device.Folder, "index.txt"));
    }
}
