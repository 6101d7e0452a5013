/*
 * Checks how labels read markup, fit text into a box, redraw changed text and reveal it letter by
 * letter. CreateLabel adds a label with a font size of 40, which is the size that the fitting
 * tests expect whenever no shrinking is needed. The typewriter test builds its own label, because
 * the effect is a component beside it that follows its text from frame to frame.
 */
namespace Tests.Engine;

public class LabelTests : WidgetTestBase
{
    /// <summary>
    /// A height of 0 sets no limit on the height, and the text then stays on one line unless it
    /// contains line breaks.
    /// </summary>
    Label CreateLabel(string text, int width = 0, int height = 0) =>
        Add(new Text("label", text, size: 40, box: (width, height))).Get<Label>()!;

    /// <summary>
    /// Only complete, known tags disappear. "[GG0000][12345][]" keeps all 17 characters, while
    /// "[[FF0000]]" loses the tag in the middle and keeps the 2 outer brackets. Spaces count as
    /// letters, but a line break does not: "two\nlines" gives 8.
    /// </summary>
    [Theory]
    [InlineData("plain", 5)]
    [InlineData("[FF0000]red[-]", 3)]
    [InlineData("[ff0000]a[00FF0080]b[-]c[-]d", 4)]
    [InlineData("[4CFF4C]never closed", 12)]
    [InlineData("one too many[-][-][/b][/s]", 12)]
    [InlineData("[b]bold[/b][B]BOLD[/B][s]gone[/S]", 12)]
    [InlineData("[value]", 7)]
    [InlineData("[GG0000][12345][]", 17)]
    [InlineData("open [", 6)]
    [InlineData("[[FF0000]]", 2)]
    [InlineData("two\nlines", 8)]
    [InlineData("", 0)]
    public void Markup_tags_are_hidden_and_all_other_text_is_shown(string text, int visibleLetterCount) =>
        Assert.Equal(visibleLetterCount, CreateLabel(text).Length);

    /// <summary>
    /// Without a limit, the layout of such a text takes gigabytes of memory, or never finishes.
    /// </summary>
    [Fact]
    public void Extremely_long_text_is_cut_off()
    {
        // Each bracket could open a tag but none does, so all of them remain as text to lay out.
        var label = CreateLabel(new string('[', 4_000_000));
        Assert.InRange(label.Length, 1, 100_000);
    }

    [Fact]
    public void Text_always_fits_into_its_box()
    {
        string[] texts =
        [
            "Okay", "Challenge Tickets", "A long story that goes on for quite a while, about a hero and his way.",
            "Unbreakable" + new string('x', 60), "a\nb\nc\nd\ne\nf", "1,234,567",
        ];
        (int, int)[] boxes = [(300, 60), (300, 0), (90, 400), (600, 200), (30, 30)];
        foreach (string text in texts)
        {
            foreach (var (width, height) in boxes)
            {
                var label = CreateLabel(text, width, height);
                // The tolerance of 0.1 allows for rounding in the measured size.
                bool fitsWidth = label.TextSize.X <= width + 0.1f;
                bool fitsHeight = height == 0 || label.TextSize.Y <= height + 0.1f;
                Assert.True(fitsWidth && fitsHeight, $"\"{text}\" is {label.TextSize} in {width} x {height}.");
                // Fitting must not succeed by shrinking the text to nothing, even in the box of 30
                // x 30.
                Assert.True(label.FittedFontSize > 0);
            }
        }
    }

    [Fact]
    public void Text_shrinks_only_if_it_does_not_fit_after_wrapping()
    {
        var shortText = CreateLabel("Some words", 600, 200);
        Assert.Equal(1, shortText.LineCount);
        Assert.Equal(40, shortText.FittedFontSize);

        // The text is too wide for 250, but the height leaves room for more lines, so it wraps and
        // keeps its size.
        var wrappedText = CreateLabel("Some words in a row", 250, 200);
        Assert.True(wrappedText.LineCount > 1);
        Assert.Equal(40, wrappedText.FittedFontSize);

        // With the same width but no height the text cannot wrap, so the font has to shrink.
        var singleLine = CreateLabel("Some words in a row", 250);
        Assert.Equal(1, singleLine.LineCount);
        Assert.True(singleLine.FittedFontSize < 40);

        singleLine.Text = "Some";
        // The size is fitted anew for each text, so an earlier shrinking does not remain.
        Assert.Equal(40, singleLine.FittedFontSize);
    }

    [Fact]
    public void Changed_text_replaces_the_old_one_on_the_screen()
    {
        var label = CreateLabel("");
        var list = new DrawList();
        // Both calls use the same label and draw list. Equal counts would mean that the second
        // text was not drawn in place of the first.
        Assert.NotEqual(CountCorners("old"), CountCorners("longer"));

        int CountCorners(string text)
        {
            // Most tests run without sprites for the letters, but the line through each letter is always drawn.
            label.Text = $"[s]{text}[/s]";
            list.Collect();
            return list.Corners.Length;
        }
    }

    [Fact]
    public void Typewriter_finishes_once_for_each_text_even_an_empty_one()
    {
        int finishedCount = 0;
        var label = Add(new Text("label", "Twenty letters long.")
        {
            With<Typewriter>(typewriter =>
            {
                typewriter.LettersPerSecond = 20;
                typewriter.Finished = () => finishedCount++;
            }),
        }).Get<Label>()!;
        var typewriter = label.Get<Typewriter>()!;
        RunSeconds(0.5f);
        // Half a second at 20 letters per second gives 10 letters, or 9 if the last one is just
        // about to appear.
        Assert.InRange(label.VisibleLetterCount, 9, 10);
        RunSeconds(0.6f);
        // After 1.1 seconds all 20 letters are out. The count of -1 then means that the label
        // shows its text without a limit.
        Assert.Equal((1, -1), (finishedCount, label.VisibleLetterCount));

        label.Text = "Another page";
        RunFrames(1);
        // A new text is noticed in the next frame, and the reveal starts again from zero.
        Assert.Equal(0, label.VisibleLetterCount);
        typewriter.Finish();
        // The second call must not report the same text again, so the count rises only from 1 to
        // 2.
        typewriter.Finish();
        Assert.Equal((2, -1), (finishedCount, label.VisibleLetterCount));

        label.Text = "";
        RunFrames(1);
        // An empty text has no letters to wait for, but it must still report its end, or code
        // waiting for Finished would hang.
        Assert.Equal(3, finishedCount);
    }
}
