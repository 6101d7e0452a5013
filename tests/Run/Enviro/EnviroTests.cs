/*
 * Drives the background directly through Scroll, which sets the speed of the hero and calls
 * UpdateSections, so that a test controls the exact distance per step. The constructor starts a
 * level and turns on the relative speed that Scroll relies on. Most tests then choose a background
 * with SetEnviroBG and watch currentSection, the lower one, and nextSection, the one above it.
 * Where the rest of the game has to run too, RunFrames is called in addition.
 */
using Tormalyn;

namespace Tests.Run;

/// <summary>Tests the scrolling background. Each test sets the speed of the hero, and no enemies stop him.</summary>
public class EnviroTests : GameTestBase
{
    const int arena = -2;

    /// <summary>
    /// Evaluated at each use, so it follows a change of the background by SetEnviroBG.
    /// </summary>
    static Enviro Background => Game.EnviroM.CurEnviro!;

    /// <summary>
    /// The ids 6 and 7 are not in this list.
    /// </summary>
    public static TheoryData<int> ScrollingBackgroundIds => [0, 1, 2, 3, 4, 5, 8, 9, 10, 11, 12, 13, 14, 15, 16, arena];

    public EnviroTests()
    {
        Game.CurPlayer.sawTutorial = true;
        Game.StartGame(SimulatedRun.CreateSingleLevelMode(0));
        RunFrames(1);
        Game.PlayerM.useRelativeSpeed = true;
    }

    /// <summary>
    /// Scrolls the background for one frame, without the rest of the game. The default distance is ten times as far as
    /// a hero can run in a frame.
    /// </summary>
    static void Scroll(float distance = 0.5f)
    {
        // Dividing by the duration of the frame turns a distance into a speed. With 60 frames per
        // second, a distance of 0.5 becomes a speed of 30.
        Game.PlayerM.relativeSpeed = distance / Game.Clock.deltaTime;
        Background.UpdateSections();
    }

    [Theory, MemberData(nameof(ScrollingBackgroundIds))]
    public void Background_has_no_gaps_and_repeats_its_sections_in_the_defined_order(int id)
    {
        Game.EnviroM.SetEnviroBG(id, resetPos: true);
        var seenSections = new List<EnviroSection> { Background.currentSection! };
        for (int frame = 0; frame < 800; frame++)
        {
            Scroll();
            var lower = Background.currentSection!;
            var upper = Background.nextSection!;
            Assert.True(lower.Object.IsActive && upper.Object.IsActive);
            Assert.Equal(lower.Bounds.Max.Y, upper.Bounds.Min.Y, 3);

            // The two sections together must cover the screen from its bottom to its top. The
            // tolerance at the bottom allows for rounding.
            bool fillsScreen = lower.Bounds.Min.Y <= Background.minScreenY + 0.01f
                && upper.Bounds.Max.Y >= Background.maxScreenY;
            Assert.True(fillsScreen, $"The background has a gap after {frame} frames.");
            if (seenSections[^1] != lower) seenSections.Add(lower);
        }
        // Makes sure that enough sections were seen to test the repetition. The 800 frames scroll
        // 400 units, so a section may be 16 units high on average.
        Assert.True(seenSections.Count > 25);

        int[] order = Background.CurEnviroDef.loopOrder;
        // A start section is shown once and isn't part of the loop. If there is one, the section
        // with index 1 is compared with order[0]; without it, index 0 is. The remainder makes the
        // expected order start over at its end.
        int firstLoopSection = seenSections[0].settings.type == SectionType.Start ? 1 : 0;
        for (int i = firstLoopSection; i < seenSections.Count; i++)
        {
            Assert.Equal(order[(i - firstLoopSection) % order.Length], seenSections[i].id);
        }
    }

    [Theory]
    [InlineData(true, SectionType.Boss)]
    [InlineData(false, SectionType.End)]
    public void Last_background_section_stops_when_its_top_reaches_the_top_of_the_screen(
        bool isBoss, SectionType expectedType)
    {
        Game.EnviroM.SetEnviroBG(4, resetPos: true);
        for (int i = 0; i < 5; i++) Scroll();
        Game.PlayerM.SetPlayerVisible(false);
        Background.SetExit(isBoss);
        // The limit of 400 frames, or 80 units, ends the loop if the exit never finishes, and the
        // assertion below then fails.
        for (int frame = 0; frame < 400 && !Background.ExitDone; frame++)
        {
            Scroll(0.2f);
            // The speed is cleared so that only Scroll moves the background, not the complete
            // frame that follows.
            Game.PlayerM.relativeSpeed = 0;
            RunFrames(1);
        }
        Assert.True(Background.ExitDone);
        Assert.False(Game.PlayerM.useRelativeSpeed);

        var section = isBoss ? Background.bossSection! : Background.endSection!;
        Assert.Equal(expectedType, section.settings.type);
        Assert.True(section.Object.IsActive);
        Assert.Equal(Background.maxScreenY, section.Bounds.Max.Y, 3);

        // A frozen hero starts running again when the ice breaks, but the section must not move.
        Game.PlayerM.useRelativeSpeed = true;
        Scroll();
        Assert.Equal(Background.maxScreenY, section.Bounds.Max.Y, 3);
    }

    [Fact]
    public void Event_section_appears_one_section_later_if_the_next_section_is_already_visible()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        // Replaces the definition with a small one that has a single event at distance 20.
        Background.CurEnviroDef = new EnviroDef
        {
            loopOrder = [0, 1], eventDistances = [20],
            eventDef = new([-1, 0], [0, 1], [EnviroEventType.None, EnviroEventType.RabbitsFollowVell]),
        };
        // Exactly 20 isn't far enough, the distance has to be exceeded.
        Background.CheckForEvent(20);
        Assert.Equal(SectionType.Loop, Background.nextSection!.settings.type);

        while (Background.nextSection.Bounds.Min.Y > Background.maxScreenY) Scroll();
        // The event is due now, but the next section is already on the screen, and replacing it
        // would be visible. The index stays 0 until an event section is really placed.
        Background.CheckForEvent(20.1f);
        Assert.Equal(SectionType.Loop, Background.nextSection.settings.type);
        Assert.Equal(0, Background.eventIndex);

        var visibleSection = Background.nextSection;
        while (Background.currentSection != visibleSection) Scroll();
        // When the visible section becomes the current one, a new section is chosen above it. This
        // is the first chance to place the event.
        var eventSection = Background.nextSection;
        Assert.Equal((SectionType.Event, EnviroEventType.RabbitsFollowVell, 1),
            (eventSection.settings.type, eventSection.eventType, Background.eventIndex));

        while (!eventSection.firedEvent) Scroll();
        // The event fires only after the lower edge of its section has passed camMinY. When the
        // section is switched off, its event data must be cleared, or it would fire again when
        // reused.
        Assert.True(eventSection.Bounds.Min.Y < eventSection.camMinY);
        while (eventSection.Object.IsActive) Scroll();
        Assert.Equal((EnviroEventType.None, false), (eventSection.eventType, eventSection.firedEvent));
    }

    [Fact]
    public void New_level_cancels_the_event_and_the_exit_that_the_previous_level_had_planned()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        // Sets by hand what a planned event and a finished exit leave behind. The detour over
        // background 1 makes the checks look at the id whose flags were set.
        Background.showEndSection = true;
        Background.showEventSection = true;
        Background.ExitDone = true;
        Background.exitSet = true;
        Game.EnviroM.SetEnviroBG(1, resetPos: true);
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        Assert.False(Background.showEndSection || Background.showEventSection);
        Assert.False(Background.ExitDone || Background.exitSet);
    }

    /// <summary>After the tutorial, for example, the hero continues from where he is.</summary>
    [Fact]
    public void Background_keeps_its_position_and_appearance_if_it_is_not_reset()
    {
        Game.EnviroM.SetEnviroBG(0, resetPos: true);
        // Moves the background by 25 units, since a reset at the starting position would go
        // unnoticed.
        for (int i = 0; i < 50; i++) Scroll();
        var before = DescribeSprites();
        Game.EnviroM.SetEnviroBG(0, resetPos: false);
        Assert.Equal(before, DescribeSprites());

        // Copies the values into a list at once. A lazy query would read the sprites only during
        // the comparison and find no difference.
        static List<(string?, Vector3, bool)> DescribeSprites() =>
            [.. Background.currentSection!.Object.All<SpriteRenderer>()
                .Select(renderer => (renderer.Sprite?.Name, renderer.Transform.Position, renderer.Enabled))];
    }

    [Fact]
    public void Scrolling_background_allocates_almost_no_memory()
    {
        Game.EnviroM.SetEnviroBG(13, resetPos: true);
        // Show all sections before measuring, because each section searches for its props when it first appears.
        for (int i = 0; i < 600; i++)
        {
            Scroll();
            RunFrames(1);
        }
        long allocatedBytes = MeasureAllocatedBytes(() =>
        {
            for (int i = 0; i < 600; i++) Scroll();
        });
        // The limit is about 3 bytes per call for 600 calls, less than the size of any object. One
        // allocation in each call would exceed it.
        Assert.InRange(allocatedBytes, 0, 2000);
    }
}
